using System.Numerics;

namespace Engine.Scenes;

/// <summary>
/// The one camera: it looks straight at the world and shows <see cref="Height"/> world units from bottom to top.
/// Screen points are real pixels from the bottom left, y upwards.
/// </summary>
public sealed class Camera
{
    public const float PixelsPerUnit = 100;

    private readonly Stage _stage;
    private (float X, float Y, float Width, float Height)? _chosenRect;

    internal Camera(Stage stage) => _stage = stage;

    /// <summary>Raised before each frame is drawn.</summary>
    public event Action? BeforeRender;

    /// <summary>The canvas size that views are designed for. Other window shapes get bars, never more or less to see.</summary>
    public Vector2 DesignSize { get; set; } = new(1136, 640);

    /// <summary>Middle of the view.</summary>
    public Vector2 Position { get; set; }

    public float Height => DesignSize.Y / PixelsPerUnit;
    public float Width => Height * PixelRect.Width / PixelRect.Height;

    /// <summary>Size of the view in canvas pixels.</summary>
    public Vector2 CanvasSize => new(Width * PixelsPerUnit, Height * PixelsPerUnit);

    /// <summary>Real pixels to a canvas pixel.</summary>
    public float Density => PixelRect.Height / DesignSize.Y;

    public (int Width, int Height) ScreenSize => _stage.Device.PixelSize;

    /// <summary>
    /// The part of the screen that shows the view. Found by itself from <see cref="DesignSize"/>; once set it holds,
    /// and a wider one shows more of the world.
    /// </summary>
    public (float X, float Y, float Width, float Height) PixelRect
    {
        get => _chosenRect ?? FindRect();
        set => _chosenRect = value;
    }

    public Vector3 ScreenToWorld(Vector2 screen)
    {
        var rect = PixelRect;
        float scale = Height / rect.Height;
        return new Vector3(
            Position.X + (screen.X - rect.X - rect.Width / 2) * scale,
            Position.Y + (screen.Y - rect.Y - rect.Height / 2) * scale, 0);
    }

    public Vector2 WorldToScreen(Vector3 world)
    {
        var rect = PixelRect;
        float scale = rect.Height / Height;
        return new Vector2(
            rect.X + rect.Width / 2 + (world.X - Position.X) * scale,
            rect.Y + rect.Height / 2 + (world.Y - Position.Y) * scale);
    }

    /// <summary>0, 0 is the bottom left of the view, 1, 1 its top right.</summary>
    public Vector3 ViewportToWorld(Vector2 point) =>
        new(Position.X + (point.X - 0.5f) * Width, Position.Y + (point.Y - 0.5f) * Height, 0);

    internal void AnnounceRender() => BeforeRender?.Invoke();

    private (float, float, float, float) FindRect()
    {
        var (width, height) = _stage.Device.PixelSize;
        float scale = Math.Min(width / DesignSize.X, height / DesignSize.Y);
        float wide = DesignSize.X * scale, high = DesignSize.Y * scale;
        return ((width - wide) / 2, (height - high) / 2, wide, high);
    }
}
