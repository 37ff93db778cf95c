using Engine.Graphics;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>A framed track that is filled from the left: life, progress, time. A new value costs no layout.</summary>
public sealed class FramedBar(string fill) : Graphic
{
    private const float Edge = 3;
    private const float ShortestFill = 14;

    private readonly Picture _back = UiPictures.Frame("bar-back");
    private readonly Picture _fill = UiPictures.Frame(fill);

    /// <summary>0 to 1. What is no number counts as nothing.</summary>
    public float Value { get; set => field = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); }

    protected override void Draw(Painter painter, SKRect area)
    {
        NineSlice.Draw(painter.Canvas, _back, area, painter.FillPicture(Alpha), area.Height / _back.Height);
        area.Inflate(-Edge, -Edge);
        float width = area.Width * Value;
        if (width <= 0)
            return;

        // Squeezed below its borders, the filling would lose its round ends.
        bool isShort = width < ShortestFill;
        int saved = isShort ? painter.Canvas.Save() : -1;
        if (isShort)
            painter.Canvas.ClipRect(SKRect.Create(area.Left, area.Top, width, area.Height));
        area.Right = area.Left + Math.Max(width, ShortestFill);
        NineSlice.Draw(painter.Canvas, _fill, area, painter.FillPicture(Alpha), area.Height / _fill.Height);
        if (isShort)
            painter.Canvas.RestoreToCount(saved);
    }
}
