using Logic.Content;
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Progression;

/// <summary>What heroes offer beside their levels, each once: more damage, more gold, a skill.</summary>
public sealed partial class UpgradesController : BaseController
{
    /// <summary>The upgrade that stands for ascending; it is never bought.</summary>
    public const uint ASCENSION_ID = UpgradeData.ASCENSION_ID;

    /// <summary>The upgrade that stands for transcending; it is never bought.</summary>
    public const uint ASCENSION2_ID = UpgradeData.ASCENSION2_ID;

    private static UpgradeTable? _table;

    private readonly UpgradeTable _staticUpgrades = _table ??= new UpgradeTable();

    /// <summary>Which upgrades are bought, by id, as the save holds them.</summary>
    private readonly Dictionary<uint, bool> _upgrades;

    /// <summary>The bought upgrades once more, as an array for those who ask all the time.</summary>
    private readonly bool[] _fastUpgradeStatus;

    private HeroUpgradeChain[] _heroUpgradeChains = [];

    static UpgradesController() => FreshProcess.OnReset(() => _table = null);

    public UpgradesController(Dictionary<uint, bool> upgrades)
    {
        _upgrades = upgrades;
        _fastUpgradeStatus = new bool[_staticUpgrades.Length];
        foreach (var upgrade in _staticUpgrades.All)
        {
            _upgrades.TryAdd(upgrade.id, false);
            _fastUpgradeStatus[upgrade.id] = _upgrades[upgrade.id];
        }
    }

    public override void Init()
    {
        _heroUpgradeChains = Array.ConvertAll(
            Controllers.heroesController.GetHeroesArray(),
            hero => new HeroUpgradeChain(hero, _staticUpgrades.GetUpgradesOf(hero.id)));
        foreach (var chain in _heroUpgradeChains)
            chain.Init();
    }

    /// <summary>The hero's upgrades in the order in which they open up.</summary>
    public UpgradeData[] GetUpgradesForHeroWithID(uint heroId) => [.. _staticUpgrades.GetUpgradesOf(heroId)];

    public bool HasUpgrade(uint upgradeId) => upgradeId < _fastUpgradeStatus.Length && _fastUpgradeStatus[upgradeId];
    public bool HasUpgrade(UpgradeData upgrade) => HasUpgrade(upgrade.id);

    public BigNumber GetCost(UpgradeData upgrade) => _staticUpgrades.GetCost(upgrade);
    public bool CanAffordUpgrade(UpgradeData upgrade) => Controllers.goldController.GetCurrentGold() >= GetCost(upgrade);

    public bool CanSeeUpgrade(UpgradeData upgrade) =>
        upgrade.heroId == 0 || upgrade.heroLevelRequired == 0 || IsHeroReady(upgrade);

    public bool IsEligibleUpgrade(UpgradeData upgrade) =>
        !HasUpgrade(upgrade)
        && (upgrade.upgradeRequired == 0 || HasUpgrade(upgrade.upgradeRequired))
        && IsHeroReady(upgrade);

    public bool CanDoUpgrade(UpgradeData upgrade) =>
        CanAffordUpgrade(upgrade) && CanSeeUpgrade(upgrade) && !HasUpgrade(upgrade);

    public bool CanDoUpgrade(uint upgradeId) => _staticUpgrades.Find(upgradeId) is { } upgrade && CanDoUpgrade(upgrade);

    private static bool IsHeroReady(UpgradeData upgrade) =>
        Controllers.heroesController.HasHeroWithLevel(upgrade.heroId, upgrade.heroLevelRequired);

    /// <returns>False, and nothing is bought, when the gold, the hero's level or the need is missing.</returns>
    public bool PurchaseUpgrade(UpgradeData upgrade)
    {
        if (!CanDoUpgrade(upgrade))
            return false;
        if (IsForSale(upgrade))
        {
            Buy(upgrade);
            Controllers.attributes.Recalculate();
            UpgradeEvents.UpgradePurchased(upgrade);
            Controllers.achievementsController.CheckAchievements(AchievementFlags.UPGRADES);
        }
        else
        {
            InvokeUpgrade(upgrade);
        }
        AudioEvents.PlaySFX(SoundIds.Deal);
        return true;
    }

    /// <summary>Hero by hero, each as far as the gold goes.</summary>
    public void BuyAllAvailableUpgrades()
    {
        bool hasBought = false;
        foreach (var chain in _heroUpgradeChains)
            hasBought |= BuyUpgradesInChain(chain);
        if (!hasBought)
            return;
        Controllers.attributes.Recalculate();
        Controllers.achievementsController.CheckAchievements(AchievementFlags.UPGRADES);
        UpgradeEvents.MultipleUpgradesPurchased();
    }

    private bool BuyUpgradesInChain(HeroUpgradeChain chain)
    {
        bool hasBought = false;
        while (chain.CanSeeNextUpgrade())
        {
            var upgrade = chain.GetNextUpgrade()!;
            if (IsForSale(upgrade) && !HasUpgrade(upgrade))
            {
                if (!CanAffordUpgrade(upgrade))
                    break;
                Buy(upgrade);
                hasBought = true;
            }
            chain.IncrementIndex();
        }
        return hasBought;
    }

    private static bool IsForSale(UpgradeData upgrade) => upgrade.id is not (ASCENSION_ID or ASCENSION2_ID);

    private void Buy(UpgradeData upgrade)
    {
        _upgrades[upgrade.id] = _fastUpgradeStatus[upgrade.id] = true;
        Controllers.goldController.AddGold(-GetCost(upgrade));
        Controllers.userDataController.IncrementUpgradeCount();
        InvokeUpgrade(upgrade);
    }
}
