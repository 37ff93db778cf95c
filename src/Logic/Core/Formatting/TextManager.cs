using System.Globalization;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>Writes large numbers short: with the letter of a power of 1000, or as 1.234e6.</summary>
public static class TextManager
{
    private const int ExactDigits = 15;

    /// <summary>The letter for 1000, for 1000 x 1000 and so on.</summary>
    private const string _chars = "KMBTqQsSONdUD!@#$%^&*";

    /// <summary>The digits that a number can have before it gets a letter.</summary>
    private const int LongestPlain = 5;

    private const int LongestWithLetter = LongestPlain + 3 * 21;

    /// <param name="foreignSpace">Groups digits by spaces instead of commas.</param>
    public static string ShortenNumber(double num, bool foreignSpace = false)
    {
        if (!double.IsFinite(num))
            return NumberText.Of(num);

        string text = WholeDigits(num);
        bool isScientific = Controllers.settingsController.IsShowScientificNotationOn();
        return isScientific || text.Length > LongestWithLetter ? ToScientific(text) : ToLetter(text, foreignSpace);
    }

    /// <inheritdoc cref="ShortenNumber(double, bool)"/>
    public static string ShortenNumber(BigNumber num, bool foreignSpace = false)
    {
        double value = num.ToDouble();
        if (double.IsFinite(value) || num.IsNotANumber())
            return ShortenNumber(value, foreignSpace);

        string[] parts = num.ToString().Split('e', 2);
        string sign = num < 0 ? "-" : "";
        string mantissa = parts[0][sign.Length..];
        if (!mantissa.Contains('.'))
            mantissa += ".";
        return $"{sign}{mantissa.PadRight(5, '0')[..5]}e{parts[1]}";
    }

    /// <summary>Colour tags around a text. The sign before "FF0000" may be missing.</summary>
    public static string Colorize(string text, string rgb) =>
        $"<color={(rgb.StartsWith('#') ? "" : "#")}{rgb}>{text}</color>";

    public static string Colorize(string text, int rgb) => Colorize(text, rgb.ToString("X6"));

    public static string Colorize(string text, uint rgb) => Colorize(text, rgb.ToString("X6"));

    /// <summary>All digits of the rounded number; those beyond what a double is good for are zeros.</summary>
    private static string WholeDigits(double num)
    {
        double whole = NumericFuncs.Round(num);
        if (Math.Abs(whole) < 1e15)
            return ((long)whole).ToString(CultureInfo.InvariantCulture);

        string[] parts = whole.ToString("E" + (ExactDigits - 1), CultureInfo.InvariantCulture).Split("E+");
        string digits = parts[0].Replace(".", "");
        return digits + new string('0', int.Parse(parts[1]) - (ExactDigits - 1));
    }

    private static string ToLetter(string text, bool foreignSpace)
    {
        int powerOfThousand = Math.Max(0, (text.Length - LongestPlain + 2) / 3);
        long shown = long.Parse(text.AsSpan(0, text.Length - 3 * powerOfThousand), CultureInfo.InvariantCulture);
        string grouped = shown.ToString("N0", CultureInfo.InvariantCulture);
        if (foreignSpace)
            grouped = grouped.Replace(',', ' ');
        return powerOfThousand == 0 ? grouped : grouped + _chars[powerOfThousand - 1];
    }

    private static string ToScientific(string text)
    {
        string sign = text.StartsWith('-') ? "-" : "";
        string digits = text[sign.Length..];
        return digits.Length <= LongestPlain
            ? text
            : $"{sign}{digits[0]}.{digits[1..4]}e{digits.Length - 1}";
    }
}
