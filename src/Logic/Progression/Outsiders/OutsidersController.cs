using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>Outsiders, raised with ancient souls. Each makes one thing better for good, transcensions included.</summary>
public sealed class OutsidersController : BaseController
{
    private const int ZoneOfFirstSight = 160;
    private const int ZoneOfAccess = 300;

    private readonly OutsidersModel _model;

    public OutsidersController(OutsidersModel outsidersModel) => _model = outsidersModel;

    public override void Init()
    {
        foreach (var outsider in _model.outsiders.Values)
            outsider.level = Math.Min(outsider.level, GetEffectiveMaxLevel(outsider));
    }

    public bool CanSeeOutsidersTabInGame() => HasComeTo(ZoneOfFirstSight);
    public bool CanAccessOutsiders() => HasComeTo(ZoneOfAccess);

    private static bool HasComeTo(int zone) =>
        Controllers.userDataController.GetHighestFinishedZonePersist() >= zone || Controllers.userDataController.IsTranscendent();

    public OutsiderModel GetOutsider(uint outsiderId)
    {
        if (!_model.outsiders.TryGetValue(outsiderId, out var outsider))
            _model.outsiders[outsiderId] = outsider = CreateOutsider(outsiderId);
        return outsider;
    }

    private static OutsiderModel CreateOutsider(uint id) => new() { id = id, uid = id };

    public double GetOutsiderLevel(uint outsiderId) =>
        _model.outsiders.TryGetValue(outsiderId, out var outsider) ? outsider.level : 0;

    /// <summary>0 when the outsider has no highest level.</summary>
    public double GetMaxLevel(OutsiderModel outsider) => StaticData.GetData<OutsiderData>(outsider.id)?.maxLevel ?? 0;

    public double GetEffectiveMaxLevel(OutsiderModel outsider) =>
        GetMaxLevel(outsider) is > 0 and var maxLevel ? maxLevel : double.PositiveInfinity;

    /// <summary>The ancient souls for the next level.</summary>
    public BigNumber GetUpgradeCost(OutsiderModel model) => GetUpgradeCostForLevel(model, model.level + 1);

    /// <summary>The ancient souls for all levels from the current one.</summary>
    public BigNumber GetUpgradeCostForLevel(OutsiderModel model, BigNumber targetLevel)
    {
        string formula = GetData(model).levelCostFormula;
        BigNumber cost = 0;
        for (double level = model.level + 1; level <= targetLevel; level++)
            cost += model.Calc(level, formula, "");
        // The sum can come out a trace too large for somebody who has exactly as many souls.
        return cost.Round();
    }

    public bool UpgradeOutsider(uint outsiderId) => UpgradeOutsiderNumTimes(GetOutsider(outsiderId), 1);

    /// <summary>Buys as many of the levels as the ancient souls pay for.</summary>
    /// <returns>Whether any was bought.</returns>
    public bool UpgradeOutsiderNumTimes(OutsiderModel outsider, uint numLevels)
    {
        double levelBefore = outsider.level;
        double lastLevel = Math.Min(levelBefore + numLevels, GetEffectiveMaxLevel(outsider));
        while (outsider.level < lastLevel)
        {
            // As a double a price of 110 comes out a trace above it.
            double price = Math.Round(GetUpgradeCost(outsider).ToDouble());
            if (!Controllers.ancientSoulsController.DeductAncientSouls(price))
                break;
            outsider.level++;
            outsider.spentAncientSouls += price;
        }
        if (outsider.level == levelBefore)
            return false;

        Controllers.ancientsController.ResetCachedAncientValues();
        Controllers.attributes.RecalculateAllDamage();
        OutsiderEvents.OutsiderLeveledUp(outsider);
        Controllers.heroesController.RecalculateBaseCosts();
        return true;
    }

    /// <summary>Gives all ancient souls back and starts every outsider anew. Whoever asks for it works out the damage.</summary>
    public void RespecOutsiders()
    {
        double spent = Controllers.ancientSoulsController.GetRespecAncientSouls();
        if (spent <= 0)
            return;
        // The souls come back without counting as earned once more.
        var save = Controllers.userDataController.GetUserDataModel();
        save.ancientSoulsTotal = save.ancientSouls;
        Controllers.ancientSoulsController.AddAncientSouls(spent);

        _model.outsiders.Clear();
        foreach (uint id in StaticData.GetAllIDs<OutsiderData>())
            _model.outsiders[id] = CreateOutsider(id);
    }

    // All bonuses are percentages.

    public BigNumber GetBonusAmount(OutsiderModel outsider) =>
        outsider.Calc(outsider.level, GetData(outsider).levelAmountFormula, "0");

    public BigNumber GetOutsiderBonus(uint outsiderId)
    {
        var outsider = GetOutsider(outsiderId);
        if (outsider.cachedLevel != outsider.level)
        {
            outsider.cachedBonus = GetBonusAmount(outsider);
            outsider.cachedLevel = outsider.level;
        }
        return outsider.cachedBonus;
    }

    public BigNumber GetIdleBonus() => GetOutsiderBonus(1);

    /// <summary>What is left of the price of an ancient's levels, as a factor.</summary>
    public BigNumber GetAncientCostModifier() => 1 - GetOutsiderBonus(2) * 0.01;

    public BigNumber GetAncientSoulDamageBonus() => GetOutsiderBonus(3);
    public BigNumber GetTranscendentRewardCapBonus() => GetOutsiderBonus(4);
    public BigNumber GetPrimalSoulPercent() => GetOutsiderBonus(5);
    public BigNumber GetFewfolkBonus() => GetOutsiderBonus(6);
    public BigNumber GetOldroarBonus() => GetOutsiderBonus(7);
    public BigNumber GetMeekmakerBonus() => GetOutsiderBonus(8);
    public BigNumber GetTarryglassBonus() => GetOutsiderBonus(9);
    public BigNumber GetChestwinBonus() => GetOutsiderBonus(10);

    public string GetProcessedEffectDescription(OutsiderModel model) =>
        StringFuncs.Localize(GetData(model).effectDescription).Replace("%1", GetBonusAmount(model).ToFixed(2));

    public string GetNextLevelEffectDescription(OutsiderModel outsider)
    {
        outsider.level++;
        string text = GetProcessedEffectDescription(outsider);
        outsider.level--;
        return text;
    }

    private static OutsiderData GetData(OutsiderModel outsider) =>
        StaticData.GetData<OutsiderData>(outsider.uid)
        ?? throw new KeyNotFoundException($"There is no outsider {outsider.uid}.");
}
