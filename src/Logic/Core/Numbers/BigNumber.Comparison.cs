/*
 * Orders and compares BigNumbers by exponent first and mantissa second, which is right only for
 * normalised values. The other ordering operators, Max and Min all lead back to the < operator,
 * which settles positive finite mantissas itself and leaves the rest to IsBelow. CompareTo has an
 * order of its own.
 */
using System.Runtime.CompilerServices;

namespace Logic.Core;

public partial struct BigNumber
{
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static bool operator <(BigNumber a, BigNumber b)
    {
        // One sum tests both mantissas for infinity, and a NaN already fails the comparison with
        // 0.
        bool areOrdinary = a.numBase > 0 && b.numBase > 0 && a.numBase + b.numBase < double.PositiveInfinity;
        if (!areOrdinary)
            return IsBelow(a, b);

        return a.numPower == b.numPower ? a.numBase < b.numBase : !(a.numPower > b.numPower);
    }

    private static bool IsBelow(BigNumber a, BigNumber b)
    {
        // Infinities come first, since one may sit in the exponent, where the mantissa tells
        // nothing.
        if (a.IsNotANumber() || b.IsNotANumber())
        {
            if (a.IsPositiveInfinity() != b.IsPositiveInfinity())
                return b.IsPositiveInfinity();
            if (a.IsNegativeInfinity() != b.IsNegativeInfinity())
                return a.IsNegativeInfinity();
        }

        // Zero has to be settled before the exponents: its exponent 0 would put it above 0.5,
        // which is 5 with exponent -1.
        if (a.numBase == 0)
            return b.numBase > 0;
        if (b.numBase == 0)
            return a.numBase < 0;
        if (a.numBase < 0 != b.numBase < 0 || a.numPower == b.numPower)
            return a.numBase < b.numBase;

        // For negative numbers the larger exponent is the lower value: -2e5 is below -3e2.
        return a.numBase > 0 ? !(a.numPower > b.numPower) : !(a.numPower < b.numPower);
    }

    public static bool operator >(BigNumber a, BigNumber b) => b < a;

    public static bool operator <=(BigNumber a, BigNumber b) => a == b || a < b;

    public static bool operator >=(BigNumber a, BigNumber b) => a == b || b < a;

    /// <summary>
    /// Compares the parts, not the worth: 10 with exponent 0 differs from 1 with exponent 1. A NaN
    /// part makes a value unequal even to itself.
    /// </summary>
    public static bool operator ==(BigNumber a, BigNumber b) => a.numBase == b.numBase && a.numPower == b.numPower;

    public static bool operator !=(BigNumber a, BigNumber b) => !(a == b);

    public static BigNumber Max(BigNumber a, BigNumber b) => a >= b ? a : b;

    public static BigNumber Min(BigNumber a, BigNumber b) => a <= b ? a : b;

    public readonly BigNumber Max(BigNumber other) => Max(this, other);

    /// <summary>
    /// Orders amounts of 1 and more. Zero has the exponent 0 and so comes after 0.5: use the operators where that
    /// matters.
    /// </summary>
    public readonly int CompareTo(BigNumber other)
    {
        if (numBase < 0 && other.numBase > 0)
            return -1;
        if (numBase > 0 && other.numBase < 0)
            return 1;
        // Reached with equal signs or a zero on one side; the exponent then decides without regard
        // to sign.
        if (numPower != other.numPower)
            return numPower < other.numPower ? -1 : 1;

        return numBase < other.numBase ? -1 : numBase > other.numBase ? 1 : 0;
    }

    public readonly bool Equals(BigNumber other) => this == other;

    public override readonly bool Equals(object? obj) => obj is BigNumber other && this == other;

    /// <summary>
    /// Built from the same two parts as ==, so equal values share a hash. Changing a part of a
    /// value changes its hash.
    /// </summary>
    public override readonly int GetHashCode() => HashCode.Combine(numBase, numPower);
}
