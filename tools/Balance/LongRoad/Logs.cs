using Logic.Core;

namespace Balance.LongRoad;

/// <summary>The long road reckons with decimal logarithms: amounts of thousands of digits become handy doubles.</summary>
internal static class Logs
{
    private const double Digits = 16;

    public const double Nothing = double.NegativeInfinity;

    public static double Of(BigNumber value) => value > 0 ? value.numPower + Math.Log10(value.numBase) : Nothing;

    /// <summary>The logarithm of the sum of two amounts.</summary>
    public static double Add(double a, double b)
    {
        (double less, double more) = a < b ? (a, b) : (b, a);
        return more - less > Digits || double.IsNegativeInfinity(less) ? more : more + Math.Log10(1 + Math.Pow(10, less - more));
    }

    /// <summary>Enough digits for formulas that want a real number.</summary>
    public static BigNumber ToNumber(double log) => double.IsNegativeInfinity(log)
        ? 0
        : new BigNumber { numBase = Math.Pow(10, log - Math.Floor(log)), numPower = Math.Floor(log) };

    /// <summary>The factor that a bonus of so many percent gives.</summary>
    public static double OfIncrease(BigNumber percent) => Of(percent.PercentIncreaseToMultiplier());
}
