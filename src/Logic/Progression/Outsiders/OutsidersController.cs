using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Progression;

/// <summary>Outsiders, bought with ancient souls. None is owned yet, so every bonus is 0.</summary>
public sealed class OutsidersController : BaseController
{
    public OutsidersController(OutsidersModel outsidersModel) { }

    public bool CanSeeOutsidersTabInGame() => false;
    public bool CanAccessOutsiders() => false;
    public OutsiderModel GetOutsider(uint outsiderId) => new() { id = outsiderId, uid = outsiderId };
    public double GetOutsiderLevel(uint outsiderId) => 0;
    public double GetMaxLevel(OutsiderModel outsider) => 0;
    public double GetEffectiveMaxLevel(OutsiderModel outsider) => double.PositiveInfinity;
    public BigNumber GetUpgradeCost(OutsiderModel model) => 0;
    public BigNumber GetUpgradeCostForLevel(OutsiderModel model, BigNumber targetLevel) => 0;
    public bool UpgradeOutsider(uint outsiderId) => false;
    public bool UpgradeOutsiderNumTimes(OutsiderModel outsider, uint numLevels) => false;
    public void RespecOutsiders() { }

    public BigNumber GetBonusAmount(OutsiderModel outsider) => 0;
    public BigNumber GetOutsiderBonus(uint outsiderId) => 0;
    public BigNumber GetIdleBonus() => 0;
    public BigNumber GetAncientCostModifier() => 1;
    public BigNumber GetAncientSoulDamageBonus() => 0;
    public BigNumber GetTranscendentRewardCapBonus() => 0;
    public BigNumber GetSolomonPercent() => 0;
    public BigNumber GetKumaBonus() => 0;
    public BigNumber GetAtmanBonus() => 0;
    public BigNumber GetBubosBonus() => 0;
    public BigNumber GetChronosBonus() => 0;
    public BigNumber GetDoraBonus() => 0;

    public string GetProcessedEffectDescription(OutsiderModel model) => "";
    public string GetNextLevelEffectDescription(OutsiderModel outsider) => "";
}
