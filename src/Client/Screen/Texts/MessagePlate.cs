using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>Lies behind a text and a little around it, so that it can be read over monsters and flying numbers.</summary>
public sealed class MessagePlate : Graphic
{
    /// <summary>How far the plate reaches beyond the text, in canvas pixels.</summary>
    public const float SideEdge = 12, Edge = 3;

    private const float Radius = 12;

    protected override void Draw(Painter painter, SKRect area)
    {
        area.Inflate(SideEdge, Edge);
        painter.Canvas.DrawRoundRect(area, Radius, Radius, painter.Fill(ShownColor));
    }
}
