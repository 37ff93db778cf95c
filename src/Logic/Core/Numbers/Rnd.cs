namespace Logic.Core;

/// <summary>
/// Draws that nobody needs to repeat. What must come out the same after a reload draws from the saved
/// generator instead.
/// </summary>
public static class Rnd
{
    private static System.Random _generator = new();

    static Rnd() => FreshProcess.OnReset(() => _generator = new System.Random());

    /// <summary>Makes the draws repeatable, for tests and simulations.</summary>
    internal static void Seed(int seed) => _generator = new System.Random(seed);

    /// <summary>At least 0 and below 1.</summary>
    public static double ToDouble() => _generator.NextDouble();

    public static double ToDouble(double max) => ToDouble(0, max);

    /// <summary>At least <paramref name="min"/> and below <paramref name="max"/>.</summary>
    public static double ToDouble(double min, double max) => (max - min) * ToDouble() + min;

    public static float ToFloat() => (float)ToDouble();

    public static float ToFloat(float max) => ToFloat(0, max);

    public static float ToFloat(float min, float max) => (max - min) * ToFloat() + min;

    /// <summary>True with the given chance: never for 0, always for 1.</summary>
    public static bool ToBoolean(double chance) => ToDouble() < chance;

    public static int ToSign(double chance) => ToBoolean(chance) ? 1 : -1;

    public static int ToBit(double chance) => ToBoolean(chance) ? 1 : 0;

    public static int ToInteger(int max) => ToInteger(0, max);

    /// <summary>At least <paramref name="min"/> and below <paramref name="max"/>.</summary>
    public static int ToInteger(int min, int max) => (int)Math.Floor(ToDouble(min, max));

    public static uint ToUnisgnedInteger(uint max) => ToUnisgnedInteger(0, max);

    public static uint ToUnisgnedInteger(uint min, uint max) => (uint)Math.Floor(ToDouble(min, max));

    /// <summary>The value moved up or down by at most the given share of it: 0.1 means 10 %.</summary>
    public static double PercentageRange(double baseValue, double percentage) =>
        baseValue + baseValue * ToDouble(-percentage, percentage);
}
