namespace Logic.Core;

/// <summary>10^n out of tables, with exactly the results of <see cref="Math.Pow"/>.</summary>
internal static class PowerOfTen
{
    private const int Lowest = -323;
    private const int Highest = 308;

    private static readonly double[] _powers =
        [.. Enumerable.Range(Lowest, Highest - Lowest + 1).Select(n => Math.Pow(10, n))];

    /// <summary>10^n for exponents from -323 to 308.</summary>
    public static double Get(int exponent) => _powers[exponent - Lowest];

    public static double Get(double exponent)
    {
        int whole = (int)exponent;
        return whole == exponent && whole is >= Lowest and <= Highest ? Get(whole) : Math.Pow(10, exponent);
    }

    /// <summary>10^n, but 1 where n is negative; for -10 to 10.</summary>
    public static double AtLeastOne(int exponent) => AtLeastOnes[exponent + 10];

    private static ReadOnlySpan<double> AtLeastOnes =>
        [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1e1, 1e2, 1e3, 1e4, 1e5, 1e6, 1e7, 1e8, 1e9, 1e10];
}
