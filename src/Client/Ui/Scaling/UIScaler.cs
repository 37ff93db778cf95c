/*
 * Picks a scale from the screen's width over height and applies it to the element's scale and
 * size, again only when the screen size changes.
 */
using System.Numerics;
using Engine.Scenes;

namespace Client.Ui;

/// <summary>Makes an element smaller on the wider ones of upright screens.</summary>
public sealed class UIScaler : Component
{
    private static readonly ScaleRange[] scaleRange = [new(0.5f, 1), new(0.66f, 0.9f), new(0.75f, 0.8f)];

    /// <summary>
    /// Size at creation. Every fit starts from it, so repeated resizes don't add up.
    /// </summary>
    private Vector2 originalRect;
    private int lastScreenWidth;
    private int lastScreenHeight;

    protected override void OnCreated()
    {
        originalRect = Object.Box.Size;
        Fit();
    }

    protected override void OnUpdate() => Fit();

    private void Fit()
    {
        var (width, height) = Stage.Camera.ScreenSize;
        if (width == lastScreenWidth && height == lastScreenHeight)
            return;
        (lastScreenWidth, lastScreenHeight) = (width, height);

        float scale = 1;
        // Ratios must ascend, as the last one reached wins: 768 by 1024 gives 0.75, hence 0.8.
        foreach (var range in scaleRange)
            if ((float)width / height >= range.ratio)
                scale = range.scale;
        Object.LocalScale = new Vector3(scale);
        EngineFuncs.SetSize(Object, originalRect * scale);
    }
}
