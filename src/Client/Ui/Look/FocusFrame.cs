using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>A line around the thing that is chosen, or that the keyboard has come to.</summary>
public sealed class FocusFrame : Graphic
{
    private const float Width = 2;

    public FocusFrame() => Color = Theme.TextGold;

    protected override void Draw(Painter painter, SKRect area) =>
        painter.Canvas.DrawRoundRect(area, Theme.Radius, Theme.Radius, painter.Stroke(Color, Width));
}
