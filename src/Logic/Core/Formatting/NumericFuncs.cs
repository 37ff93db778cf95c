using System.Globalization;
using Logic.Gameplay;

namespace Logic.Core;

public static class NumericFuncs
{
    /// <summary>The format of a whole number with its digits in groups.</summary>
    public const string LOCAL_FORMAT = "N0";

    public static string Shorten(double value) => TextManager.ShortenNumber(value);

    public static string Shorten(BigNumber value) => TextManager.ShortenNumber(value);

    /// <summary>The life of a raid monster, which can be a small fraction of one.</summary>
    public static string ShortenForRaidHealth(BigNumber value)
    {
        if (value <= 0 || value >= 1)
            return Shorten(value);
        if (value < 0.0001)
            return "0.0001";

        string text = NumberText.Of(value.ToDouble());
        return text.Length > 6 ? text[..6] : text;
    }

    public static string ShortenForRaidDamageScore(BigNumber value)
    {
        if (value >= 10_000_000)
            return Shorten(value);

        double score = value.ToDouble();
        return score == Round(score) ? Shorten(score) : NumberText.Of(Math.Floor(score * 100) / 100);
    }

    /// <summary>Groups digits the way the player's language does it.</summary>
    public static string ToLocalFormat(long value) => value.ToString(LOCAL_FORMAT, PlayerCulture);

    public static string ToLocalFormat(ulong value) => value.ToString(LOCAL_FORMAT, PlayerCulture);

    private static CultureInfo PlayerCulture =>
        LanguageManager.GetCulture(Controllers.userDataController.GetLanguage());

    /// <summary>Rounds halves away from zero.</summary>
    public static double Round(double value, int digits = 0) =>
        Math.Round(value, digits, MidpointRounding.AwayFromZero);

    public static decimal Round(decimal value, int digits = 0) =>
        Math.Round(value, digits, MidpointRounding.AwayFromZero);

    /// <summary>Rounds halves to the even neighbour, and stops at the ends of a long.</summary>
    public static long ToLong(double value) => (long)Math.Round(value);
}
