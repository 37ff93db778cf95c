using SkiaSharp;
using Topten.RichTextKit;

namespace Engine.Typography;

/// <summary>Lets the layout library take its fonts from the <see cref="FontLibrary"/>.</summary>
internal sealed class LayoutFonts : FontMapper, ICharacterMatcher
{
    [ThreadStatic] private static string? _language;

    public static LayoutFonts Instance { get; } = new();

    private LayoutFonts() => FontFallback.CharacterMatcher = this;

    /// <summary>Language of the text that this thread lays out next: the library does not hand it through.</summary>
    public static string Language { set => _language = value; }

    public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) =>
        FontLibrary.Find(style.FontFamily, style.FontWeight);

    public SKTypeface? MatchCharacter(string familyName, int weight, int width, SKFontStyleSlant slant, string[]? bcp47, int character) =>
        FontLibrary.FindFor(character, weight, _language ?? "en-us");
}
