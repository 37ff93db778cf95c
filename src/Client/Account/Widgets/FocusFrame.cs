using Client.Ui;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Account;

/// <summary>A line around the control that the keyboard has come to.</summary>
internal sealed class FocusFrame : Graphic
{
    private const float Width = 2;

    public FocusFrame() => Color = Theme.TextGold;

    protected override void Draw(Painter painter, SKRect area) =>
        painter.Canvas.DrawRoundRect(area, Theme.Radius, Theme.Radius, painter.Stroke(Color, Width));
}
