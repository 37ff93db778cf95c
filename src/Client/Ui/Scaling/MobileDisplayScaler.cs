using System.Numerics;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>Phone layout: fits battlefield, background and interface to an upright screen.</summary>
public sealed class MobileDisplayScaler : Component
{
    private const float MAX_WIDTH_MULTIPLIER = 1.96f;

    private static readonly Vector3 originalScale = new(1.1f, 1.1f, 1);

    private int lastScreenWidth;
    private int lastScreenHeight;

    public Image? backgroundSprite;
    public SceneObject? uiLayer;

    protected override void OnStarted() => Fit();
    protected override void OnUpdate() => Fit();

    private void Fit()
    {
        var (width, height) = Stage.Camera.ScreenSize;
        if (height < width || width == lastScreenWidth && height == lastScreenHeight)
            return;
        (lastScreenWidth, lastScreenHeight) = (width, height);

        Stage.Camera.PixelRect = (0, 0, width, height);
        float aspect = (float)width / height;
        Object.LocalScale = originalScale * ScaleFor(aspect);
        if (backgroundSprite?.Picture is { } picture)
            backgroundSprite.Object.Scale = Math.Max(aspect * picture.Height / picture.Width, 1);
        if (uiLayer != null)
            uiLayer.Box.Anchors = AnchorsFor(width, height, Stage.Device.SafeArea);
    }

    internal static float ScaleFor(float aspect) => aspect switch
    {
        <= 0.5625f => 1,
        <= 0.625f => 1.1f,
        <= 0.6666667f => 1.3f,
        <= 0.75f => 1.4f,
        _ => 1,
    };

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
