using Logic.Core;

namespace Logic.Progression;

/// <summary>
/// Finds how many of the wanted levels the balance pays for. Levels can be astronomical, so the search looks at four
/// digits of them.
/// </summary>
/// <param name="getCostUpTo">The price of all levels from the current one.</param>
/// <param name="costPerLevel">An estimate of a level's price; worked out when left out.</param>
internal sealed class AncientLevelSearch(
    BigNumber level, BigNumber balance, Func<BigNumber, BigNumber> getCostUpTo, BigNumber? costPerLevel = null)
{
    private const int Digits = 4;

    /// <summary>The least that can be asked for.</summary>
    public BigNumber SmallestStep { get; } = GetStep(level.numPower);

    /// <summary>Whether the balance pays for the smallest step, or for the wanted levels when they are fewer.</summary>
    public bool IsAnyAffordable(BigNumber wanted)
    {
        var cost = getCostUpTo(level + BigNumber.Min(wanted, SmallestStep));
        // A few levels more are lost in the digits of a huge one, and cost nothing.
        return cost > 0 && cost <= balance;
    }

    /// <returns>0 when there is nothing to buy.</returns>
    public BigNumber FindAffordableLevels(BigNumber wanted)
    {
        if (!IsAnyAffordable(wanted))
            return 0;
        if (getCostUpTo(level + wanted) <= balance)
            return wanted;
        var step = BigNumber.Max(GetStep(FindAffordablePowerOfTen(wanted.numPower)), SmallestStep);
        var levels = FindLevel(step) - level;
        // The price of one and the same level can differ by a soul, as numbers are rounded.
        while (levels > SmallestStep && getCostUpTo(level + levels) > balance)
            levels -= step;
        return BigNumber.Max(levels, SmallestStep);
    }

    private static BigNumber GetStep(double power) => new BigNumber(10).Pow((int)Math.Max(0, power - Digits));

    /// <returns>The greatest power of ten above the current level that is affordable as a level, or 0.</returns>
    private double FindAffordablePowerOfTen(double highestToCheck)
    {
        double low = level.numPower;
        double high = highestToCheck + 1;
        while (high - low > 1)
        {
            double middle = Math.Floor((high - low) / 2) + low;
            if (getCostUpTo(new BigNumber(10).Pow((int)middle)) > balance)
                high = middle;
            else
                low = middle;
        }
        return low > level.numPower ? low : 0;
    }

    /// <returns>An affordable level, at most one step below the highest; the current one when there is none.</returns>
    private BigNumber FindLevel(BigNumber step)
    {
        var low = level;
        var high = BigNumber.Min(level + 100 * (balance / GetCostPerLevel()), step * 10_000_000);
        while (high - low > step)
        {
            var middle = low + ((high - low) / 2).Floor();
            var next = middle + step;
            if (getCostUpTo(middle) > balance)
                high = middle;
            // Each turn narrows the range, so the search ends even where the upper end is affordable.
            else if (next >= high || getCostUpTo(next) > balance)
                return middle;
            else
                low = next;
        }
        return low;
    }

    private BigNumber GetCostPerLevel()
    {
        var few = BigNumber.Max(level * 0.001, 1);
        return costPerLevel ?? getCostUpTo(level + few) / few;
    }
}
