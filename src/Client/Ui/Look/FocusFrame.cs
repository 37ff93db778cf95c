using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>A line around the thing that is chosen, or that the keyboard or a game controller has come to.</summary>
public sealed class FocusFrame : Graphic
{
    private const float Margin = 1.5f;

    public FocusFrame() => Color = Theme.TextGold;

    public float Width { get; init; } = 2;

    /// <summary>With a dark rim, for a frame that goes everywhere: nothing is as light as the sky or as golden as a panel's edge then.</summary>
    public bool HasRim { get; init; }

    protected override void Draw(Painter painter, SKRect area)
    {
        if (HasRim)
            painter.Canvas.DrawRoundRect(area, Theme.Radius, Theme.Radius, painter.Stroke(Theme.Ink, Width + Margin * 2));
        painter.Canvas.DrawRoundRect(area, Theme.Radius, Theme.Radius, painter.Stroke(Color, Width));
    }
}
