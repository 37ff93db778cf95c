using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Simulation;

/// <summary>Spends hero souls on the ancients, and ancient souls on the outsiders, that make the next world go fastest.</summary>
/// <param name="withoutAncient">The ancient that is never summoned; 0 for none.</param>
/// <param name="withoutOutsider">The outsider that is never raised; 0 for none.</param>
internal sealed class SoulBuyer(double clicksPerSecond, uint withoutAncient, uint withoutOutsider)
{
    /// <summary>Souls are spent in portions of this share of those that are left.</summary>
    private const double Portion = 0.04;

    /// <summary>What is left of all souls when it isn't worth thinking any longer.</summary>
    private const double SmallChange = 0.001;

    /// <summary>A new ancient with its first levels.</summary>
    private const double ShareForNewAncient = 0.3;

    private static readonly Dictionary<uint, double> _outsiderShares = new() { [3] = 1, [5] = 0.5, [1] = 0.2, [2] = 0.2 };

    private readonly NextWorldForecast _forecast = new(clicksPerSecond);

    private static AncientsController Ancients => Controllers.ancientsController;
    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    /// <summary>To be called before leaving a world.</summary>
    public void Remember() => _forecast.Remember();

    public void SpendHeroSouls()
    {
        var change = Save.heroSouls * SmallChange;
        while (Save.heroSouls > change && ChoosePurchase() is (AncientModel ancient, BigNumber levels))
        {
            if (!Ancients.Has(ancient.id))
                Ancients.PurchaseAncient(ancient.id);
            if (levels > 0 && !Ancients.UpgradeAncientNumTimes(Ancients.GetAncient(ancient.id), levels))
                return;
        }
    }

    /// <returns>What helps most for its price; null when keeping the souls is better.</returns>
    private (AncientModel, BigNumber)? ChoosePurchase()
    {
        var souls = Save.heroSouls;
        double now = _forecast.Estimate(souls);
        double bestValue = 0;
        (AncientModel, BigNumber)? best = null;

        var portion = BigNumber.Max(souls * Portion, 1);
        foreach (var ancient in Save.ancients.ancients.Values)
            Consider(ancient, CountLevels(ancient, portion), 0);
        var summon = Ancients.GetPriceToPurchase();
        foreach (var ancient in Ancients.GetAncientsToChooseFrom().Values.Where(ancient => ancient.id != withoutAncient))
            Consider(ancient, CountLevels(ancient, souls * ShareForNewAncient - summon), summon);
        return best;

        void Consider(AncientModel ancient, BigNumber levels, BigNumber summon)
        {
            var cost = summon + Ancients.GetCostUpToLevel(ancient, ancient.level + levels);
            if (cost > souls || cost <= 0)
                return;
            var level = ancient.level + levels + (summon > 0 ? 1 : 0);
            var bonus = Ancients.GetBonusAmountForLevel(ancient, level);
            double value = (_forecast.Estimate(souls - cost, ancient.id, bonus) - now) / (cost / souls).ToDouble();
            if (value <= bestValue)
                return;
            bestValue = value;
            best = (ancient, levels);
        }
    }

    private static BigNumber CountLevels(AncientModel ancient, BigNumber budget)
    {
        BigNumber levels = 0;
        BigNumber step = 1;
        while (Ancients.GetCostUpToLevel(ancient, ancient.level + step) <= budget)
            step *= 2;
        for (; step >= 1; step = (step / 2).Floor())
        {
            if (Ancients.GetCostUpToLevel(ancient, ancient.level + levels + step) <= budget)
                levels += step;
            if (step < levels * 0.01)
                break;
        }
        return levels;
    }

    /// <summary>All outsiders must be new.</summary>
    public void SpendAncientSouls()
    {
        var outsiders = Controllers.outsidersController;
        uint[] ids = [.. StaticData.GetAllIDs<OutsiderData>().Where(id => id != withoutOutsider)];
        double budget = Controllers.ancientSoulsController.GetCurrentAncientSouls();
        double shares = ids.Sum(GetOutsiderShare);
        foreach (uint id in ids)
        {
            var outsider = outsiders.GetOutsider(id);
            double left = budget * GetOutsiderShare(id) / shares;
            while (outsiders.GetUpgradeCost(outsider).ToDouble() is var price && price <= left && outsiders.UpgradeOutsider(id))
                left -= price;
        }
    }

    private static double GetOutsiderShare(uint id) => _outsiderShares.GetValueOrDefault(id, 0.04);
}
