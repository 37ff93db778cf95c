using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>Labels for numbers that change all the time: a new number costs no text work.</summary>
public static class Numbers
{
    public static NumberLabel Body(TextAlign align = TextAlign.Right) => new(Theme.Body, new Ink(Theme.Text)) { Align = align };

    public static NumberLabel Display(TextAlign align = TextAlign.Left) => new(Theme.Display, new Ink(Theme.TextGold)) { Align = align };

    /// <summary>For the play field and for bars.</summary>
    public static NumberLabel Outlined(float size = Theme.BodySize, TextAlign align = TextAlign.Center) =>
        new(Theme.Body with { Size = size }, new Ink(SKColors.White) { Outline = Theme.Ink, OutlineWidth = Labels.OutlineFor(size) }) { Align = align };
}
