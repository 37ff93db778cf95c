/*
 * Looks powers of ten up in a table that Math.Pow fills once, and calls Math.Pow directly for
 * fractions and for whole exponents outside the table.
 */
namespace Logic.Core;

/// <summary>10^n out of a table, with exactly the results of <see cref="Math.Pow"/>.</summary>
internal static class PowerOfTen
{
    private const int Lowest = -323;
    private const int Highest = 308;

    private static readonly double[] _powers =
        [.. Enumerable.Range(Lowest, Highest - Lowest + 1).Select(n => Math.Pow(10, n))];

    public static double Get(int exponent)
    {
        // Below Lowest the difference wraps round, so one comparison checks both ends: -324 gives
        // 4294967295.
        uint index = (uint)(exponent - Lowest);
        return index < (uint)_powers.Length ? _powers[index] : Math.Pow(10, exponent);
    }

    public static double Get(double exponent)
    {
        int whole = (int)exponent;
        return whole == exponent ? Get(whole) : Math.Pow(10, exponent);
    }
}
