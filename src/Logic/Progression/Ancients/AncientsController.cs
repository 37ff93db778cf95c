using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Progression;

/// <summary>Ancients, summoned with hero souls. None is owned yet, so every bonus is 0.</summary>
public sealed class AncientsController : BaseController
{
    private readonly AncientsModel _model;

    public AncientsController(AncientsModel ancientsModel) => _model = ancientsModel;

    public bool CanSeeAncientsInGame() => false;
    public bool Has(uint id) => false;
    public bool HasAncient(uint id) => false;
    public bool HasAncientWithLevel(uint id, BigNumber level) => false;
    public AncientModel GetAncientByID(uint id) => new() { id = id, uid = id };
    public AncientModel GetAncient(uint id) => GetAncientByID(id);
    public int NumAncients() => 0;
    public uint GetTotalAncientsInGame() => 0;
    public uint GetNumAncientsRemaining() => 0;
    public bool HasAllAncients() => false;
    public BigNumber GetTotalAncientLevels() => 0;

    public BigNumber GetPriceToPurchase() => 0;
    public BigNumber GetPriceOfAllAncients() => 0;
    public bool CanAffordAllAncients() => false;
    public bool PurchaseAncient(uint ancientID) => false;
    public bool PurchaseAllRemainingAncients() => false;
    public Dictionary<uint, AncientModel> GetAncientsToChooseFrom() => [];
    public int GetAncientsToChooseFromCount() => 0;
    public BigNumber GetCostUpToLevel(AncientModel ancient, BigNumber targetLevel) => 0;
    public bool UpgradeAncientNumTimes(AncientModel ancient, BigNumber numLevels) => false;

    public BigNumber GetAncientBonus(uint ancientId) => 0;
    public BigNumber GetEffectiveLevel(AncientModel ancient) => 0;
    public BigNumber GetLevelFromItems(AncientModel ancient) => 0;
    public void ResetCachedAncientValues() { }
    public BigNumber GetPrimalHeroSoulPercent() => 0;
    public BigNumber GetIdleGoldPercent() => 0;
    public BigNumber GetIdleDpsPercent() => 0;
    public BigNumber GetAscendGold() => 0;
    public BigNumber GetTreasureChestLifePercent() => 0;
    public BigNumber GetGoldPercent() => 0;
    public BigNumber GetTreasureChestGoldPercent() => 0;
    public BigNumber GetGoldenClicksPercent() => 0;
    public BigNumber GetHeroLevelCostPercent() => 0;
    public BigNumber GetTenXGoldChance() => 0;
    public BigNumber GetPrimalBossSpawnPercent() => 0;
    public BigNumber GetTreasureChestSpawnPercent() => 0;
    public BigNumber GetCriticalClickMultiplierPercent() => 0;
    public BigNumber GetDpsPercent() => 0;
    public BigNumber GetBossTimerSeconds() => 0;
    public BigNumber GetBossLifePercent() => 0;
    public BigNumber GetClickDamagePercent() => 0;
    public BigNumber GetSkillCooldownPercent() => 0;
    public BigNumber GetMonsterLevelRequirement() => 0;
    public BigNumber GetClickstormSeconds() => 0;
    public BigNumber GetSuperClicksSeconds() => 0;
    public BigNumber GetPowersurgeSeconds() => 0;
    public BigNumber GetLuckyStrikesSeconds() => 0;
    public BigNumber GetGoldenClicksSeconds() => 0;
    public BigNumber GetMetalDetectorSeconds() => 0;
    public BigNumber GetGildedDamageBonusPercent() => 0;
    public BigNumber GetComboClickPercent() => 0;
    public BigNumber GetStartingAscensionLevel() => 0;
    public BigNumber GetDoubleRubyPercent() => 0;
    public BigNumber GetIdleUnassignedAutoclickerBonusPercent() => 0;

    public uint GetAncientIdAtIndex(uint index, bool sortByName) => 0;
    public AncientModel? GetAncientByOrderOfPurchase(int order) => null;
    public uint GetAncientIDByOrderOfPurchase(int order) => 0;
    public bool IsAncientNontranscendent(uint ancientId) => false;
    public BigNumber GetNewLevelForOldCap(uint ancientId) => -1;
    public void AddArtificiallyRaisedAncient(uint ancientId) { }

    public BigNumber GetAncientBonusAmount(AncientModel ancient) => 0;
    public BigNumber GetBonusAmountForLevel(AncientModel ancient, BigNumber level) => 0;
    public double GetMaxLevel(AncientModel ancient) => 0;
    public double GetEffectiveMaxLevel(AncientModel ancient) => double.PositiveInfinity;
    public string GetAncientName(AncientModel ancient) => "";
    public int GetAncientIconId(AncientModel ancient) => 0;
    public string GetFlavorText(AncientModel ancient) => "";
    public string PrettyEffectDisplay(AncientModel ancient) => "";
    public string GetProcessedEffectDescription(AncientModel ancient) => "";
    public string GetNextLevelEffectDescription(AncientModel ancient) => "";
    public string GetPercentageText(AncientModel ancient) => "";
    public string GetProcessedPercentageText(AncientModel ancient) => "";
    public string GetUpgradeDescription(AncientModel ancient) => "";
    public string GetAncientBonusForItemLevels(uint ancientId, BigNumber currentItemLevels, BigNumber addedItemLevels) => "";
    public string GetProcessedEffectDescriptionForItem(AncientModel ancient, BigNumber currentItemLevels, BigNumber addedItemLevels) => "";

    /// <summary>Decides which ancients are on offer. Each transcension starts it anew.</summary>
    public Persistence.Random GetAncientsRoller()
    {
        if (_model.ancientsRoller.seed == 0)
            _model.ancientsRoller.SRand(GetNewSeed());
        return _model.ancientsRoller;
    }

    private static uint GetNewSeed()
    {
        var player = Controllers.userDataController;
        uint seed = unchecked((uint)player.GetNumTranscensions() * (uint)player.GetCreationTimestamp()) % Persistence.Random.RAND_MAX;
        return seed == 0 ? Rnd.ToUnisgnedInteger(1, Persistence.Random.RAND_MAX) : seed;
    }
}
