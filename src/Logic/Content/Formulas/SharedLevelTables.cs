using Logic.Core;

namespace Logic.Content;

/// <summary>Effects that grow by bands of levels, for ancients and for the relic bonuses that raise them.</summary>
internal static class SharedLevelTables
{
    /// <summary>What an ascension pays, by level.</summary>
    public static readonly int[] ASCENT_GOLD_VALUES =
        [0, 50, 250, 1000, 4000, 20000, 100000, 400000, 2500000, 15000000, 100000000, 800000000];

    /// <summary>25 a level at first, and one less with every ten levels.</summary>
    public static readonly int[] IDLE_VALUES = BuildIdleValues();

    public static BigNumber Idle(BigNumber level)
    {
        if (level < 10)
            return 25 * level;
        if (level >= 100)
            return 2025 + 15 * (level - 99);
        int whole = (int)level.ToDouble();
        return IDLE_VALUES[whole] + (25 - whole / 10) * (level - whole);
    }

    public static BigNumber PrimalSouls(BigNumber level)
    {
        if (level < 20)
            return 5 * level;
        if (level < 40)
            return 100 + 4 * (level - 20);
        if (level < 60)
            return 180 + 3 * (level - 40);
        if (level < 80)
            return 240 + 2 * (level - 60);
        return 280 + (level - 80);
    }

    public static BigNumber PrimalSoulsCost(BigNumber level)
    {
        double x = level.ToDouble();
        return x < 20
            ? NumericFuncs.Round(Math.Pow(x, 1.5))
            : NumericFuncs.Round(Math.Pow(20, 1.5)) + NumericFuncs.Round(Math.Pow(x - 20, 3));
    }

    private static int[] BuildIdleValues()
    {
        int[] values = new int[100];
        for (int level = 1; level < values.Length; level++)
            values[level] = values[level - 1] + 25 - level / 10;
        return values;
    }
}
