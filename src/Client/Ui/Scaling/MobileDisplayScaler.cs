using System.Numerics;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>
/// Phone layout: fits the picture to the screen. It is always upright and at least as wide as it was designed. On a longer
/// screen it shows more from top to bottom, on a tablet more from side to side, and a window that is wider than high gets bars.
/// </summary>
public sealed class MobileDisplayScaler : Component
{
    /// <summary>The view as it is designed, in canvas pixels.</summary>
    public const int Width = 480, Height = 854;

    private const float MAX_WIDTH_MULTIPLIER = 1.96f;

    private int lastScreenWidth;
    private int lastScreenHeight;
    private float _coveredHeight;

    /// <summary>Covers the screen, cropped around its middle.</summary>
    public Image? backgroundSprite;

    /// <summary>The layer that keeps free of notches.</summary>
    public SceneObject? uiLayer;

    protected override void OnCreated() => Fit();

    protected override void OnUpdate()
    {
        Fit();
        CoverScreen();
    }

    private void Fit()
    {
        var (width, height) = Stage.Camera.ScreenSize;
        if (width == lastScreenWidth && height == lastScreenHeight)
            return;
        (lastScreenWidth, lastScreenHeight) = (width, height);

        int upright = width <= height ? width : height * Width / Height;
        Stage.Camera.PixelRect = ((width - upright) / 2, 0, upright, height);
        Stage.Camera.DesignSize = new Vector2(Width, Math.Max(Height, (float)Width * height / upright));
        uiLayer?.Box.Anchors = width <= height ? AnchorsFor(width, height, Stage.Device.SafeArea) : Anchors.Fill;
    }

    private void CoverScreen()
    {
        float height = Stage.Camera.CanvasSize.Y;
        if (height == _coveredHeight || backgroundSprite?.Picture is not { } picture)
            return;
        _coveredHeight = height;
        backgroundSprite.Object.Scale = height / picture.Height;
    }

    /// <summary>The safe area, or a band across the middle of a very long screen.</summary>
    internal static Anchors AnchorsFor(int width, int height, (float X, float Y, float Width, float Height) safe)
    {
        float cap = Math.Min(height, width * MAX_WIDTH_MULTIPLIER);
        if (safe.Height <= cap)
            return new(safe.X / width, safe.Y / height, (safe.X + safe.Width) / width, (safe.Y + safe.Height) / height);
        float below = (height - cap) / 2;
        return new(0, below / height, 1, (below + cap) / height);
    }
}
