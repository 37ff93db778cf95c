using Client.Ui;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Popups;

/// <summary>Goes around what the keys have chosen, and hides nothing of it.</summary>
sealed class SelectionRing : Graphic
{
    public const float Width = 3;

    public SelectionRing() => Color = Theme.Text;

    protected override void Draw(Painter painter, SKRect area)
    {
        area.Inflate(-Width / 2, -Width / 2);
        // The dark rim lets it be seen before a bright sky, too.
        painter.Canvas.DrawRoundRect(area, Theme.Radius + Width, Theme.Radius + Width, painter.Stroke(Theme.Ink, Width + 3));
        painter.Canvas.DrawRoundRect(area, Theme.Radius + Width, Theme.Radius + Width, painter.Stroke(ShownColor, Width));
    }
}
