using Engine.Widgets;

namespace Client.Ui;

/// <summary>Sets the texts of the client, each in the font that its language needs.</summary>
public static class TextFuncs
{
    /// <param name="langCode">The current language when it is left out.</param>
    public static void SetText(Label? text, string? value, string? langCode = null)
    {
        if (text == null) return;
        if (!string.IsNullOrEmpty(value)) SetupForLang(text, langCode);
        text.Text = value ?? "";
    }

    public static void AlwaysUseOriginalFont(Label text) => MemoryOf(text).alwaysUseOriginalFont = true;

    private static void SetupForLang(Label text, string? langCode)
    {
        var memory = MemoryOf(text);
        var font = memory.originalFont;
        if (text.Font != font) text.Font = font;
    }

    private static FontMemory MemoryOf(Label text) =>
        text.Object.Get<FontMemory>() ?? text.Object.Add(new FontMemory { originalFont = text.Font });
}
