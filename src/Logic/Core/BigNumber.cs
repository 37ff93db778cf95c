using System.Runtime.CompilerServices;

namespace Logic.Core;

/// <summary>
/// A number worth <see cref="numBase"/> x 10^<see cref="numPower"/>, for everything that outgrows a double:
/// gold, damage, life, costs. Its text form is what saves hold.
/// </summary>
public partial struct BigNumber : IEquatable<BigNumber>
{
    /// <summary>Beyond this many digits apart the smaller of two summands no longer counts.</summary>
    private const double SumDigits = 10;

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
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Normalize()
    {
        double size = Math.Abs(numBase);
        if (!(size >= 1 && size < 10))
            this = Normalized(numBase, numPower);
    }

    private static BigNumber Normalized(double numBase, double numPower)
    {
        if (double.IsInfinity(numBase) || double.IsInfinity(numPower) || double.IsNaN(numBase))
            return new(numBase, numPower);
        if (numBase == 0)
            return new(numBase, 0);

        int exponent = DecimalExponent.Of(Math.Abs(numBase));
        return exponent > 0
            ? new(numBase / PowerOfTen.Get(exponent), numPower + exponent)
            : new(numBase * PowerOfTen.Get(-exponent), numPower + exponent);
    }

    public static BigNumber operator +(BigNumber a, BigNumber b)
    {
        double digits = a.numPower - b.numPower;
        if (digits > SumDigits || double.IsNaN(digits))
            return a;
        if (digits < -SumDigits)
            return b;

        BigNumber sum = digits >= 0
            ? new(b.numBase + a.numBase * PowerOfTen.Get(digits), b.numPower)
            : new(a.numBase + b.numBase * PowerOfTen.Get(-digits), a.numPower);
        sum.Normalize();
        return sum;
    }

    public static BigNumber operator -(BigNumber a, BigNumber b) => a + -b;

    public static BigNumber operator -(BigNumber a) => new(-a.numBase, a.numPower);

    public static BigNumber operator *(BigNumber a, BigNumber b)
    {
        BigNumber product = new(a.numBase * b.numBase, a.numPower + b.numPower);
        product.Normalize();
        return product;
    }

    public static BigNumber operator /(BigNumber a, BigNumber b)
    {
        double quotient = a.numBase / b.numBase;
        BigNumber result = quotient < 10000
            ? new(quotient * 10000, a.numPower - 4 - b.numPower)
            : new(quotient, a.numPower - b.numPower);
        result.Normalize();
        return result;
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

        BigNumber square = exponent < 0 ? result / this : this;
        for (long left = Math.Abs((long)exponent); left > 1; left /= 2)
        {
            if (left % 2 == 1)
                result = square * result;
            square *= square;
        }

        return square * result;
    }

    public static BigNumber Sqrt(BigNumber a)
    {
        BigNumber root = a.numPower % 2 == 0
            ? new(Math.Sqrt(a.numBase), a.numPower * 0.5)
            : new(Math.Sqrt(a.numBase * 10), (a.numPower - 1) * 0.5);
        root.Normalize();
        return root;
    }

    /// <summary>The small extra keeps a product such as 2.9999999999999996 from coming out as 2.</summary>
    public readonly BigNumber Floor() => MayHaveFraction ? new(Math.Floor(ToDouble() + 0.00000000001)) : this;

    public readonly BigNumber Ceiling() => MayHaveFraction ? new(Math.Ceiling(ToDouble())) : this;

    /// <summary>To the nearest whole number, an exact half down.</summary>
    public readonly BigNumber Round()
    {
        BigNumber floor = Floor();
        return this - floor > 0.5 ? Ceiling() : floor;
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
