using System.Runtime.CompilerServices;
using Logic.Core;
using Logic.Machine;

namespace Logic.Texts;

/// <summary>
/// Names one fixed text of the game. Turning it into a string gives the text in the player's language.
/// The texts themselves stand in the tables beside this file.
/// </summary>
public readonly partial struct GameText
{
    private static readonly Type[] _tables =
    [
        typeof(MiscTexts), typeof(ATexts), typeof(BTexts), typeof(CTexts), typeof(DTexts), typeof(ETexts),
        typeof(FTexts), typeof(GTexts), typeof(HTexts), typeof(ITexts), typeof(JTexts), typeof(KTexts),
        typeof(LTexts), typeof(MTexts), typeof(NTexts), typeof(OTexts), typeof(PTexts), typeof(QTexts),
        typeof(RTexts), typeof(STexts), typeof(TTexts), typeof(UTexts), typeof(VTexts), typeof(WTexts),
        typeof(XTexts), typeof(YTexts), typeof(ZTexts),
    ];

    private static readonly List<Entry> _registry = new(1250);

    private readonly int _index;

    private GameText(int index) => _index = index;

    public static implicit operator string(GameText text) => text.Localize();

    public string GetUntranslatedText()
    {
        var entry = _registry[_index];
        bool isReplaced = entry.Variant switch
        {
            Variant.Mobile => Platform.IsMobileDisplay(),
            Variant.KidFriendly => Platform.IsKidFriendlyModeEnabled(),
            _ => false,
        };
        return isReplaced ? _registry[_index + 1].English : entry.English;
    }

    public string GetDirectTranslation() => Localizer.GetTranslation(GetUntranslatedText());

    /// <summary>The text in the player's language, each placeholder filled by the next value.</summary>
    public string Localize(params ReadOnlySpan<object?> values) => Localizer.GetText(GetUntranslatedText(), values);

    /// <param name="rgb">A number as in 0xFF0000.</param>
    public string Colorize(int rgb) => StringFuncs.Colorize(Localize(), rgb);

    /// <param name="rgb">A text as in "#FF0000"; the sign may be missing.</param>
    public string Colorize(string rgb) => StringFuncs.Colorize(Localize(), rgb);

    public override string ToString() => Localize();

    internal static GameText Add(string text) => Register(text, Variant.None);

    /// <summary>For every new text. The catalogue itself is closed.</summary>
    internal static GameText AddToAppendix(string text) => Register(text, Variant.None, isInAppendix: true);

    internal static GameText AddForDesktopAndMobile(string desktopText, string mobileText) =>
        RegisterPair(desktopText, mobileText, Variant.Mobile);

    internal static GameText AddForRegularAndKidFriendly(string regularText, string kidFriendlyText) =>
        RegisterPair(regularText, kidFriendlyText, Variant.KidFriendly);

    // The order of the texts must not depend on which table the program happens to touch first.
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void RegisterTables()
    {
        foreach (var table in _tables)
            RuntimeHelpers.RunClassConstructor(table.TypeHandle);
    }

    private static GameText RegisterPair(string text, string variantText, Variant variant)
    {
        var handle = Register(text, variant);
        Add(variantText);
        return handle;
    }

    private static GameText Register(string text, Variant variant, bool isInAppendix = false)
    {
        _registry.Add(new Entry(text, variant, isInAppendix));
        return new GameText(_registry.Count - 1);
    }

    /// <summary>In which case a text is replaced by the one registered after it.</summary>
    private enum Variant { None, Mobile, KidFriendly }

    private readonly record struct Entry(string English, Variant Variant, bool IsInAppendix);
}
