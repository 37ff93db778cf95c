using System.Globalization;

namespace Logic.Core;

public partial struct BigNumber
{
    /// <summary>Reads the text form back: "1500", "1.5e20".</summary>
    /// <exception cref="FormatException">The text is no number.</exception>
    public BigNumber(string s)
    {
        int e = s.IndexOf('e');
        numBase = Parse(e < 0 ? s : s.AsSpan(0, e));
        numPower = e < 0 ? 0 : Parse(s.AsSpan(e + 1));
        Normalize();
    }

    private static double Parse(ReadOnlySpan<char> piece) =>
        double.Parse(piece, NumberStyles.Float, CultureInfo.InvariantCulture);

    public override readonly string ToString() => ToText(15);

    public readonly string ToString16() => ToText(16);

    public readonly string ToString17() => ToText(17);

    private readonly string ToText(int digits)
    {
        if (!IsWrittenPlain)
            return $"{NumberText.Of(numBase, digits)}e{NumberText.Of(numPower, digits)}";

        // One step at a time: a single power would round otherwise.
        double plain = numBase;
        for (int power = 0; power < numPower; power++)
            plain *= 10;
        for (int power = 0; power > numPower; power--)
            plain /= 10;
        return NumberText.Of(plain, digits);
    }

    private readonly bool IsWrittenPlain => numPower is > -5 and < 5;

    /// <summary>The text form with the fraction padded or cut (not rounded) to so many digits; whole numbers stay.</summary>
    public readonly string ToFixed(int digits)
    {
        string text = ToString();
        int point = text.IndexOf('.');
        if (point < 0)
            return text;

        int e = text.IndexOf('e');
        int end = e < 0 ? text.Length : e;
        string fraction = text[(point + 1)..end].PadRight(digits, '0')[..digits];
        string whole = text[..point];
        return (digits == 0 ? whole : $"{whole}.{fraction}") + text[end..];
    }

    /// <summary>
    /// The damage as the clan server reads it, in exact decimals. A killing blow is rounded up a little, so that the
    /// server's sum cannot end just short of the monster's life.
    /// </summary>
    public readonly string ToRaidDamageString(bool killedMonster)
    {
        if (IsNotANumber())
            return ToString17();

        decimal amount = decimal.Parse(
            NumberText.Of(numBase, 17), NumberStyles.Float, CultureInfo.InvariantCulture);
        if (IsWrittenPlain)
        {
            for (int power = 0; power < numPower; power++)
                amount *= 10;
            for (int power = 0; power > numPower; power--)
                amount /= 10;
            return decimal.Ceiling(amount).ToString(CultureInfo.InvariantCulture);
        }

        if (numPower > 0 && killedMonster)
            amount += new decimal(1, 0, 0, false, (byte)Math.Min(8, numPower));
        return string.Create(CultureInfo.InvariantCulture, $"{amount}e{numPower:F0}");
    }
}
