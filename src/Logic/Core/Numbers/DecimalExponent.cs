namespace Logic.Core;

/// <summary>
/// The decimal exponent of a positive number, rounded as the saved mantissas need it: the divisor is one step below
/// ln 10, so that 0.1 counts as -2 and not as -1.
/// </summary>
internal static class DecimalExponent
{
    private const double Ln10 = 2.302585092994045;

    public static int Of(double size) => (int)Math.Floor(Math.Log(size) / Ln10);

    /// <summary>
    /// Finds the exponent without a logarithm, for 1e-300 to 1e300: right wherever the mantissa <see cref="IsClear"/>.
    /// Closer to a power of ten only the logarithm's own rounding can tell.
    /// </summary>
    public static int Estimate(double size)
    {
        int binaryExponent = (int)(BitConverter.DoubleToUInt64Bits(size) >> 52) - 1023;
        int exponent = (binaryExponent * 78913) >> 18; // x log10(2): right, or one too low

        // Adds 1 from the next power on; by the sign bit, because a jump would be guessed wrong half the time.
        double belowNext = size - PowerOfTen.Get(exponent + 1);
        return exponent + 1 - (int)(BitConverter.DoubleToUInt64Bits(belowNext) >> 63);
    }

    public static bool IsClear(double mantissa) => Math.Abs(mantissa) is > 1.000000000001 and < 9.99999999999;
}
