using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Logic.Core;

/// <summary>
/// A number worth <see cref="numBase"/> x 10^<see cref="numPower"/>, for everything that outgrows a double:
/// gold, damage, life, costs. Its text form is what saves hold.
/// </summary>
public partial struct BigNumber : IEquatable<BigNumber>
{
    /// <summary>Beyond this many digits apart the smaller of two summands no longer counts.</summary>
    private const int SumDigits = 10;

    /// <summary>From this many digits on a value counts as whole.</summary>
    private const double WholeDigits = 15;

    private static readonly BigNumber _hundredth = new(0.01);

    public double numBase;
    public double numPower;

    public BigNumber(double d)
    {
        numBase = d;
        numPower = 0;
        Normalize();
    }

    public BigNumber(BigNumber other) => this = other;

    private BigNumber(double numBase, double numPower)
    {
        this.numBase = numBase;
        this.numPower = numPower;
    }

    public static implicit operator BigNumber(int i) => new((double)i);

    public static implicit operator BigNumber(double d) => new(d);

    /// <summary>Exactly these parts, whether normalised or not.</summary>
    internal static BigNumber FromParts(double numBase, double numPower) => new(numBase, numPower);

    /// <summary>
    /// Brings the mantissa to 1 or more and below 10. Powers of ten below 1 come out with a mantissa of 10:
    /// the rounding of <see cref="DecimalExponent"/> decides, and saves rely on it.
    /// </summary>
    public void Normalize() => this = Normalized(numBase, numPower);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static BigNumber Normalized(double numBase, double numPower)
    {
        double size = Math.Abs(numBase);
        if (size is > 1e-300 and < 1e300 && double.IsFinite(numPower))
        {
            int exponent = DecimalExponent.Estimate(size);
            double mantissa = Shifted(numBase, exponent);
            if (DecimalExponent.IsClear(mantissa))
                return new(mantissa, numPower + exponent);
        }

        return NormalizedExactly(numBase, numPower);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static BigNumber NormalizedExactly(double numBase, double numPower)
    {
        double size = Math.Abs(numBase);
        if (size is >= 1 and < 10 || !double.IsFinite(size) || double.IsInfinity(numPower))
            return new(numBase, numPower);
        if (size == 0)
            return new(numBase, 0);

        int exponent = DecimalExponent.Of(size);
        return new(Shifted(numBase, exponent), numPower + exponent);
    }

    private static double Shifted(double numBase, int exponent) =>
        exponent >= 0 ? numBase / PowerOfTen.Get(exponent) : numBase * PowerOfTen.Get((double)-exponent);

    public static BigNumber operator +(BigNumber a, BigNumber b)
    {
        double gap = a.numPower - b.numPower;
        int digits = double.ConvertToIntegerNative<int>(gap);
        if (digits != gap || digits is > SumDigits or < -SumDigits)
            return SumOfUnlike(a, b);

        // Both numbers are brought to the smaller exponent, so one of the factors is 1.
        return Normalized(
            a.numBase * PowerOfTen.AtLeastOne(digits) + b.numBase * PowerOfTen.AtLeastOne(-digits),
            double.MinNative(a.numPower, b.numPower));
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static BigNumber SumOfUnlike(BigNumber a, BigNumber b)
    {
        double gap = a.numPower - b.numPower;
        if (gap > SumDigits || double.IsNaN(gap))
            return a;
        if (gap < -SumDigits)
            return b;

        // Only a text can hold an exponent with a fraction.
        return gap > 0
            ? Normalized(b.numBase + a.numBase * Math.Pow(10, gap), b.numPower)
            : Normalized(a.numBase + b.numBase * Math.Pow(10, -gap), a.numPower);
    }

    public static BigNumber operator -(BigNumber a, BigNumber b) => a + -b;

    public static BigNumber operator -(BigNumber a) => new(-a.numBase, a.numPower);

    public static BigNumber operator *(BigNumber a, BigNumber b)
    {
        double product = a.numBase * b.numBase;
        double power = a.numPower + b.numPower;
        double size = Math.Abs(product);
        if (!(size >= 1 && size < 99.9999999 && double.IsFinite(power)))
            return Normalized(product, power);

        // Whether a product has one digit or two is a coin toss, so no jump depends on it; and Pow waits for each
        // product, so the division doesn't wait for the answer.
        var hasTwoDigits = Vector128.GreaterThanOrEqual(Scalar(size), Scalar(10));
        return new(
            Vector128.ConditionalSelect(hasTwoDigits, Scalar(product / 10), Scalar(product)).ToScalar(),
            power + (hasTwoDigits & Scalar(1)).ToScalar());
    }

    private static Vector128<double> Scalar(double value) => Vector128.CreateScalarUnsafe(value);

    public static BigNumber operator /(BigNumber a, BigNumber b)
    {
        // The factor changes only the rounding, which saved values hold.
        double quotient = a.numBase / b.numBase;
        return quotient < 10000
            ? Normalized(quotient * 10000, a.numPower - 4 - b.numPower)
            : Normalized(quotient, a.numPower - b.numPower);
    }

    public readonly BigNumber Add(BigNumber other) => this + other;

    public readonly BigNumber Subtract(BigNumber other) => this - other;

    public readonly BigNumber Multiply(BigNumber other) => this * other;

    public readonly BigNumber Divide(BigNumber other) => this / other;

    public readonly BigNumber Negate() => this * -1;

    /// <summary>Uses the low 32 bits of the exponent.</summary>
    public readonly BigNumber Pow(long exponent) => Pow(unchecked((int)exponent));

    public readonly BigNumber Pow(int exponent)
    {
        BigNumber result = new(1, 0);
        if (exponent == 0)
            return result;

        var square = exponent < 0 ? result / this : this;
        for (long left = Math.Abs((long)exponent); left > 1; left /= 2)
        {
            if (left % 2 == 1)
                result = square * result;
            square *= square;
        }

        return square * result;
    }

    public static BigNumber Sqrt(BigNumber a) => a.numPower % 2 == 0
        ? Normalized(Math.Sqrt(a.numBase), a.numPower * 0.5)
        : Normalized(Math.Sqrt(a.numBase * 10), (a.numPower - 1) * 0.5);

    /// <summary>The small extra keeps a product such as 2.9999999999999996 from coming out as 2.</summary>
    public readonly BigNumber Floor() => MayHaveFraction ? new(Math.Floor(ToDouble() + 0.00000000001)) : this;

    public readonly BigNumber Ceiling() => MayHaveFraction ? new(Math.Ceiling(ToDouble())) : this;

    /// <summary>Rounds to the nearest whole number, an exact half down.</summary>
    public readonly BigNumber Round()
    {
        var floor = Floor();
        return ToDouble() - floor.ToDouble() > 0.5 ? Ceiling() : floor;
    }

    private readonly bool MayHaveFraction => numPower is > -WholeDigits and < WholeDigits;

    /// <summary>A bonus of 50 percent is a factor of 1.5.</summary>
    public readonly BigNumber PercentIncreaseToMultiplier() => this * _hundredth + 1;

    public readonly bool IsNotANumber() => !double.IsFinite(numBase) || !double.IsFinite(numPower);

    public readonly bool IsPositiveInfinity() =>
        double.IsPositiveInfinity(numBase) || double.IsPositiveInfinity(numPower);

    public readonly bool IsNegativeInfinity() =>
        double.IsNegativeInfinity(numBase) || double.IsNegativeInfinity(numPower);

    public readonly double ToDouble() => numBase * PowerOfTen.Get(numPower);

    public readonly float ToFloat() => (float)Math.Clamp(ToDouble(), -float.MaxValue, float.MaxValue);

    // The casts stop at the ends of the target type.
    public readonly int ToInt() => (int)Math.Round(ToDouble());

    public readonly uint ToUInt() => (uint)Math.Round(ToDouble());

    public readonly long ToLong() => (long)Math.Round(ToDouble());

    public readonly ulong ToULong() => (ulong)Math.Round(ToDouble());
}
