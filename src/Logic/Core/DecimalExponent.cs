namespace Logic.Core;

/// <summary>
/// The decimal exponent of a positive number, rounded as the saved mantissas need it: the divisor is one step below
/// ln 10, so that 0.1 counts as -2 and not as -1.
/// </summary>
internal static class DecimalExponent
{
    private const double Ln10 = 2.302585092994045;

    public static int Of(double size) => (int)Math.Floor(Math.Log(size) / Ln10);
}
