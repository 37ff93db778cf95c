namespace Logic.Core;

public static partial class Localizer
{
    // In this order: the longer words come before the words that they contain.
    private static readonly (string Click, string Tap)[] _tapWording =
    [
        ("Clicking", "Tapping"),
        ("clicking", "tapping"),
        ("Clickable", "Tappable"),
        ("clickable", "tappable"),
        ("Clicker", "Tapper"),
        ("clicker", "tapper"),
        ("Zararid", "Tapper"),
        ("zararid", "tapper"),
        ("Clicked", "Tapped"),
        ("clicked", "tapped"),
        ("Click", "Tap"),
        ("click", "tap"),
        ("CPS", "TPS"),
    ];

    /// <summary>The English text as a touch display words it. Translations for such displays stand under this wording.</summary>
    public static string ConvertTextForMobile(string text)
    {
        foreach ((string click, string tap) in _tapWording)
            text = text.Replace(click, tap, StringComparison.Ordinal);
        return text;
    }
}
