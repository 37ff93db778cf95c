using System.Globalization;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>Writes large numbers short: with the letter of a power of 1000, or as 1.234e6.</summary>
public static class TextManager
{
    /// <summary>The letter for 1000, for 1000 x 1000 and so on.</summary>
    private const string _chars = "KMBTqQsSONdUD!@#$%^&*";

    /// <summary>The digits that a number can have before it gets a letter.</summary>
    private const int LongestPlain = 5;

    private const int LongestWithLetter = LongestPlain + 3 * 21;

    /// <summary>Enough for the sign and all digits of a double.</summary>
    private const int RoomForDigits = 320;

    /// <param name="foreignSpace">Groups digits by spaces instead of commas.</param>
    public static string ShortenNumber(double num, bool foreignSpace = false)
    {
        if (!double.IsFinite(num))
            return NumberText.Of(num);

        var text = WriteWholeDigits(num, stackalloc char[RoomForDigits]);
        bool isScientific = Controllers.settingsController.IsShowScientificNotationOn();
        return isScientific || text.Length > LongestWithLetter ? ToScientific(text) : ToLetter(text, foreignSpace);
    }

    /// <inheritdoc cref="ShortenNumber(double, bool)"/>
    public static string ShortenNumber(BigNumber num, bool foreignSpace = false)
    {
        double value = num.ToDouble();
        if (double.IsFinite(value) || num.IsNotANumber())
            return ShortenNumber(value, foreignSpace);

        Span<char> mantissa = stackalloc char[RoomForDigits];
        Math.Abs(num.numBase).TryFormat(mantissa, out int length, "G15", CultureInfo.InvariantCulture);
        mantissa[length..].Fill('0');
        if (!mantissa[..length].Contains('.'))
            mantissa[length] = '.';
        return string.Create(CultureInfo.InvariantCulture, stackalloc char[RoomForDigits], $"{(num < 0 ? "-" : "")}{mantissa[..5]}e{num.numPower:G15}");
    }

    /// <summary>Colour tags around a text. The sign before "FF0000" may be missing.</summary>
    public static string Colorize(string text, string rgb) =>
        $"<color={(rgb.StartsWith('#') ? "" : "#")}{rgb}>{text}</color>";

    public static string Colorize(string text, int rgb) => Colorize(text, rgb.ToString("X6"));

    public static string Colorize(string text, uint rgb) => Colorize(text, rgb.ToString("X6"));

    /// <summary>All digits of the rounded number; those beyond what a double is good for are zeros.</summary>
    private static ReadOnlySpan<char> WriteWholeDigits(double num, Span<char> room)
    {
        double whole = NumericFuncs.Round(num);
        if (Math.Abs(whole) < 1e15)
        {
            ((long)whole).TryFormat(room, out int written, provider: CultureInfo.InvariantCulture);
            return room[..written];
        }

        // As -1.23456789012345E+020, of which the digits are kept.
        whole.TryFormat(room, out int length, "E14", CultureInfo.InvariantCulture);
        int point = room.IndexOf('.'), e = room.IndexOf('E');
        int end = point + int.Parse(room[(e + 1)..length], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);
        room[(point + 1)..e].CopyTo(room[point..]);
        room[(e - 1)..end].Fill('0');
        return room[..end];
    }

    private static string ToLetter(ReadOnlySpan<char> text, bool foreignSpace)
    {
        int powerOfThousand = Math.Max(0, (text.Length - LongestPlain + 2) / 3);
        long shown = long.Parse(text[..^(3 * powerOfThousand)], CultureInfo.InvariantCulture);
        var letter = powerOfThousand == 0 ? "" : _chars.AsSpan(powerOfThousand - 1, 1);
        string grouped = string.Create(CultureInfo.InvariantCulture, stackalloc char[RoomForDigits], $"{shown:N0}{letter}");
        return foreignSpace ? grouped.Replace(',', ' ') : grouped;
    }

    private static string ToScientific(ReadOnlySpan<char> text)
    {
        string sign = text.StartsWith('-') ? "-" : "";
        var digits = text[sign.Length..];
        return digits.Length <= LongestPlain
            ? text.ToString()
            : string.Create(CultureInfo.InvariantCulture, stackalloc char[RoomForDigits], $"{sign}{digits[0]}.{digits[1..4]}e{digits.Length - 1}");
    }
}
