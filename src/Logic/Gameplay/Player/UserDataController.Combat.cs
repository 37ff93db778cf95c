/*
 * Counts kills, titans and clicks in the save, and holds the values from which click damage is
 * worked out. KillMonster is the entry point for a death: it handles boss rewards, counters,
 * achievements and the next rare spawn in that order. Changes to critical or click damage are
 * stored first and then followed by a recalculation, so other controllers see the new numbers. The
 * critical multiplier and the instant kill switch live in fields outside the save.
 */
using System.Globalization;
using Logic.Core;
using Logic.Progression;

namespace Logic.Gameplay;

/// <summary>Kills, clicks and what makes them stronger.</summary>
public sealed partial class UserDataController
{
    /// <summary>
    /// A cached product that UpdateCriticalHitMultiplier fills. It must be recalculated when the
    /// ancients' bonus or the saved multiplier changes, or GetTotalCriticalMultiplier returns the
    /// old value.
    /// </summary>
    private BigNumber _critMultiplier;
    private bool _instaClickKill;

    /// <summary>
    /// Takes the level from the current zone, not from the monster. With checkAchieves false the
    /// kill is still counted, but the achievements are not examined.
    /// </summary>
    public void KillMonster(MonsterModel monster, bool checkAchieves)
    {
        int level = _userData.currentZoneHeight;
        // Each fifth level counts as a boss level: 10 does, 12 does not. Primal rewards come on
        // top of the boss count, for those boss levels that are also primal.
        if (level % 5 == 0)
        {
            if (IsPrimalLevel(level))
                DoGetPrimalRewards(level);
            _userData.totalBossKills++;
        }
        if (monster.id == MonsterIds.TREASURE_CHEST)
            _userData.treasureChestsKilled++;
        // Counted before the check below, so an achievement due at this very kill sees the new
        // total.
        AddTotalKills(1);
        if (checkAchieves)
            Controllers.achievementsController.CheckAchievements(AchievementFlags.KILLS);

        // The next draw gives the next monster a new chance to be a rare one.
        Controllers.zoneController.rareSpawnRandom.Rand();
    }

    public void AddTotalKills(long killsToAdd) => _userData.totalKills += killsToAdd;
    public double GetTotalKills() => _userData.totalKills;
    public double GetTotalBossKills() => _userData.totalBossKills;
    public double GetTreasureChestKills() => _userData.treasureChestsKilled;
    public double GetTotalPrimalKills() => _userData.totalPrimalsKilled;

    /// <returns>The highest level of this titan that the player has beaten, 0 for none.</returns>
    public uint GetDefeatedTitan(uint monsterId) => _userData.titanTypesDefeated.GetValueOrDefault(monsterId);

    /// <summary>
    /// Keeps the highest level for each titan: after 20, a win at 15 is ignored and one at 25
    /// replaces it. Level 0 is never stored, as an absent titan already reads as 0.
    /// </summary>
    public void SetDefeatedTitan(uint monsterId, uint level)
    {
        if (level > GetDefeatedTitan(monsterId))
            _userData.titanTypesDefeated[monsterId] = level;
    }

    public void AddClicks(double numClicks) => _userData.totalClicks += numClicks;
    public void AddCritClicks(double numClicks) => _userData.totalCrits += numClicks;
    public double GetTotalClicks() => _userData.totalClicks;
    public double GetTotalCrits() => _userData.totalCrits;

    /// <summary>
    /// Keeps the peak: a rate of 8 after 12 leaves 12.
    /// </summary>
    public void UpdateMostClicksPerSecond(double clicks) =>
        _userData.mostClicksPerSecond = Math.Max(_userData.mostClicksPerSecond, clicks);

    public void UpdateMostCritsPerSecond(double crits) =>
        _userData.mostCritsPerSecond = Math.Max(_userData.mostCritsPerSecond, crits);

    public double GetMostClicksPerSecond() => _userData.mostClicksPerSecond;
    public double GetMostCritsPerSecond() => _userData.mostCritsPerSecond;

    public uint GetDarkRitualClicks() => _userData.darkRitualClicks;
    public uint GetLifetimeDarkRitualClicks() => _userData.lifetimeDarkRitualClicks;

    public void AddClickstormUse(int value) => _userData.totalClickstormsUsed += value;
    public int GetClickstormsUsed() => _userData.totalClickstormsUsed;

    /// <summary>
    /// Only a new record is stored, and only then are the damage achievements checked; an equal
    /// value returns early.
    /// </summary>
    public void UpdateMaxDps(BigNumber dps)
    {
        if (dps <= _userData.maxDps)
            return;
        _userData.maxDps = dps;
        Controllers.achievementsController.CheckAchievements(AchievementFlags.DAMAGE);
    }

    /// <summary>How many times as much as others critical clicks do.</summary>
    public BigNumber GetTotalCriticalMultiplier() => _critMultiplier;

    /// <summary>
    /// Turns the ancients' percentage into a factor and multiplies it by the saved multiplier. The
    /// event follows the assignment, so that listeners read the new product.
    /// </summary>
    public void UpdateCriticalHitMultiplier()
    {
        var ancients = Controllers.ancientsController.GetCriticalClickMultiplierPercent();
        _critMultiplier = ancients.PercentIncreaseToMultiplier() * _userData.criticalMultiplier;
        DamageEvents.CritClickDamageChanged();
    }

    /// <summary>
    /// The text is added to the saved multiplier, not multiplied with it: 10 and "2.5" give 12.5.
    /// The invariant culture makes the point a decimal sign on any device. Text that is not a
    /// number throws before anything changes.
    /// </summary>
    public void UpgradeCriticalDamage(string parameters)
    {
        _userData.criticalMultiplier += float.Parse(parameters, CultureInfo.InvariantCulture);
        UpdateCriticalHitMultiplier();
    }

    public float GetBaseCriticalClickChance() => _userData.baseCriticalClickChance;

    public BigNumber GetBaseClickDamage() => _userData.baseClickDamage;

    /// <summary>
    /// During an ascension only the saved base changes, and recalculating is left out. Otherwise
    /// the attributes come first and click damage after them. Code that adds damage while
    /// isAscending is set must see to the recalculation later.
    /// </summary>
    public void AddClickDamage(long clickDamageToAdd)
    {
        _userData.baseClickDamage += clickDamageToAdd;
        if (Controllers.isAscending)
            return;
        Controllers.attributes.Recalculate();
        Controllers.damageController.RecalculateClickDamage();
    }

    public float GetClickDpsPercent() => _userData.clickDpsPercent;
    public float GetAllDpsMultiplier() => _userData.allDpsMultiplier;
    public float GetClickMultiplier() => _userData.clickMultiplier;
    public bool HasRubyDamageMultiplier() => _userData.paidForRubyMultiplier;
    /// <summary>
    /// Gives 1 without the purchase, so that callers can multiply by it in either case.
    /// </summary>
    public float GetRubyDamageMultiple() => HasRubyDamageMultiplier() ? 2 : 1;

    /// <summary>The player is idle and has an ancient who rewards it.</summary>
    public bool HasIdleBonus() => ClickCounter.IsIdlenessRewarded() && Controllers.clickCounter.IsIdle();

    public bool FasterMonsterRespawnIsActive() => _userData.usingFasterMonsterRespawn;
    public void ToggleFasterMonsterRespawn(bool mode) => _userData.usingFasterMonsterRespawn = mode;
    public int GetFasterMonsterRespawns() => _userData.fasterMonsterRespawns;
    public void SetFasterMonsterRespawns(int value) => _userData.fasterMonsterRespawns = value;

    // For developers: the player's clicks kill at once, until the game is closed.

    public bool CanInstaClickKill() => _instaClickKill;
    /// <summary>
    /// Flips the switch, whereas the two methods below put it in a known state whatever it was
    /// before.
    /// </summary>
    public void ToggleInstaKill() => _instaClickKill = !_instaClickKill;
    public void SetInstaClickKill() => _instaClickKill = true;
    public void ClearInstaClickKill() => _instaClickKill = false;
}
