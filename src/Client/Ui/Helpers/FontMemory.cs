using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Ui;

/// <summary>Remembers the font that a text was designed with, and which of the game's texts it shows.</summary>
public sealed class FontMemory : Component
{
    public required Font originalFont { get; init; }

    /// <summary>The font stays the same in every language: for signs and decorative numbers.</summary>
    public bool alwaysUseOriginalFont { get; set; }

    /// <summary>The game's text that is shown; none when the words came from somewhere else.</summary>
    internal GameText? Shown { get; set; }

    /// <summary>The memory of a label or of the ink of a text field, begun now if there is none.</summary>
    internal static FontMemory Of(Graphic text) =>
        text.Object.Get<FontMemory>() ?? text.Object.Add(new FontMemory { originalFont = StyleOf(text).Font });

    internal static void SetFont(Graphic text, Font font)
    {
        if (StyleOf(text).Font == font)
            return;
        if (text is Label label)
            label.Font = font;
        else if (text is TextFieldInk ink)
            ink.Style = ink.Style with { Font = font };
    }

    private static TextStyle StyleOf(Graphic text) => text is Label label ? label.Style : ((TextFieldInk)text).Style;
}
