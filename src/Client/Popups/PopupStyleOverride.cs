using Engine.Graphics;
using Engine.Scenes;
using SkiaSharp;

namespace Client.Popups;

/// <summary>Put it on the root of a popup's content to give the frame another look.</summary>
public sealed class PopupStyleOverride : Component
{
    public enum CloseButtonMode { Default, Show, Hide }

    /// <summary>Another ground; it stretches between its borders.</summary>
    public Picture? backgroundSprite;

    /// <summary>Tint of that ground; transparent for none.</summary>
    public SKColorF backgroundColor;

    public CloseButtonMode closeButton;
}
