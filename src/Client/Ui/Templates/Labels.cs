using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>Texts in the four sizes. Words that change or are translated are set through <see cref="TextFuncs"/>.</summary>
public static class Labels
{
    /// <summary>For side remarks.</summary>
    public static Label Small(string text = "", TextAlign align = TextAlign.Start) => Make(text, Theme.Small, Theme.TextSoft, align);

    public static Label Body(string text = "", TextAlign align = TextAlign.Start) => Make(text, Theme.Body, Theme.Text, align);

    /// <summary>For headings, in gold.</summary>
    public static Label Title(string text = "", TextAlign align = TextAlign.Start) => Make(text, Theme.Title, Theme.TextGold, align);

    /// <summary>For the one large number or word of a place.</summary>
    public static Label Display(string text = "", TextAlign align = TextAlign.Start) => Make(text, Theme.Display, Theme.TextGold, align);

    /// <summary>For whole sentences.</summary>
    public static Label Sentence(string text = "", TextAlign align = TextAlign.Start) => Make(text, Theme.Sentence, Theme.Text, align);

    /// <summary>For what a popup tells the player: centred, a little larger than other sentences.</summary>
    public static Label Speech(string text = "") => Make(text, Theme.Speech, Theme.Text, TextAlign.Center);

    /// <summary>For text on the play field, readable on any ground.</summary>
    public static Label Outlined(string text = "", float size = Theme.TitleSize, TextAlign align = TextAlign.Center) => new()
    {
        Text = text,
        Style = Theme.Title with { Size = size, Align = align },
        OutlineColor = Theme.Ink,
        OutlineWidth = OutlineFor(size),
    };

    internal static float OutlineFor(float size) => size >= Theme.DisplaySize ? 3 : size >= Theme.TitleSize ? 2.5f : 1.5f;

    private static Label Make(string text, TextStyle style, SKColor color, TextAlign align) =>
        new() { Text = text, Style = align == TextAlign.Start ? style : style with { Align = align }, Color = color };
}
