using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Texts;

namespace Client.Ui;

/// <summary>Sets the texts of the client, each in the font that its language needs.</summary>
public static class TextFuncs
{
    private const int MostLetters = 5000;

    /// <param name="langCode">The current language when it is left out.</param>
    public static void SetText(Label? text, string? value, string? langCode = null)
    {
        if (text == null)
            return;
        if (!string.IsNullOrEmpty(value))
            SetupForLang(text, langCode);
        text.Object.Get<FontMemory>()?.Shown = null;
        text.Text = value ?? "";
    }

    /// <summary>The text follows a change of the language by itself.</summary>
    public static void SetText(Label? text, GameText value)
    {
        if (text == null)
            return;
        SetText(text, value.Localize());
        FontMemory.Of(text).Shown = value;
    }

    /// <summary>After a change of the language: all texts that are shown as the game has them.</summary>
    public static void Retranslate(Stage stage)
    {
        foreach (var memory in stage.FindAll<FontMemory>(withInactive: true))
            if (memory.Shown is { } text)
                SetText(memory.Get<Label>(), text);
    }

    public static void SetText(TextField input, string? value)
    {
        if (!string.IsNullOrEmpty(value))
            SetupForLang(input.Ink, null);
        input.Text = value ?? "";
    }

    /// <summary>
    /// For what players and servers wrote: its colours and links are shown as the letters that they are, and nobody
    /// reads on for ever.
    /// </summary>
    public static string AsWritten(string text)
    {
        if (text.Length > MostLetters)
            text = text[..(char.IsHighSurrogate(text[MostLetters - 1]) ? MostLetters - 1 : MostLetters)];
        return text.Replace("<", "<\u200B");
    }

    /// <summary>What the server says, in the player's language when the game knows it.</summary>
    public static string FromServer(string text) => AsWritten(Localizer.GetTranslation(text));

    /// <summary>Writes a single line in letters that are small enough for the width.</summary>
    /// <param name="size">The size of the letters where there is room enough.</param>
    public static void FitWidth(Label text, float size, float width)
    {
        text.Style = text.Style with { Size = size, Wraps = false };
        float natural = text.Object.Box.NaturalSize.X;
        if (natural > width)
            text.Size = MathF.Floor(size * width / natural * 2) / 2;
    }

    /// <summary>Chooses the field's font anew after a change of language.</summary>
    public static void Refresh(TextField input) => SetText(input, input.Text);

    public static void UseLocalFont(Label text)
    {
        if (!LanguageManager.IsInEnglish())
            SetupForLang(text, null);
    }

    public static void UseLocalFont(TextField input)
    {
        if (!LanguageManager.IsInEnglish())
            SetupForLang(input.Ink, null);
    }

    /// <summary>Keeps the designed font in every language.</summary>
    public static void AlwaysUseOriginalFont(Label text) => FontMemory.Of(text).alwaysUseOriginalFont = true;

    private static void SetupForLang(Graphic text, string? langCode)
    {
        var memory = FontMemory.Of(text);
        bool isForeign = !LanguageManager.IsInEnglish() && !memory.alwaysUseOriginalFont;
        var font = isForeign || langCode != null ? Fonts.GetFont(langCode ?? LanguageManager.GetLangCode()) : memory.originalFont;
        if (font != null)
            FontMemory.SetFont(text, font);
    }
}
