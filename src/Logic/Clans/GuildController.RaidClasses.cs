/*
 * Keeps the player's raid class, its level and the immortal souls in the user data, and works out
 * click damage from them. Prizes arrive as pending souls and rubies; CollectPendingRaidRewards
 * moves them to the player, while leaving a clan or a respec wipes the souls but still pays the
 * rubies. Some methods save and others leave that to their caller, so check before adding a call.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Clans;

/// <summary>The player's class against immortals, and the immortal souls that raise its level.</summary>
public sealed partial class GuildController
{
    public const float WEAKNESS_MULTIPLIER = 1.25f;
    public const uint NO_CLASS_ID = 0;
    public const uint ROGUE_CLASS_ID = 1;
    public const uint MAGE_CLASS_ID = 2;
    public const uint PRIEST_CLASS_ID = 3;

    /// <summary>
    /// Has no entry for NO_CLASS_ID, so GetClassData gives the default value for it and
    /// GetTooltipText says undecided.
    /// </summary>
    private static readonly Dictionary<uint, GuildClassData> _guildClassData = new()
    {
        [ROGUE_CLASS_ID] = new(ROGUE_CLASS_ID, 1, RTexts.rogue, RTexts.rogues_are_cunning_fighters_who_specialize_in_physical_damage),
        [MAGE_CLASS_ID] = new(MAGE_CLASS_ID, 2, MTexts.mage, MTexts.mages_are_masters_of_magic_who_specialize_in_arcane_damage),
        [PRIEST_CLASS_ID] = new(PRIEST_CLASS_ID, 3, PTexts.priest, PTexts.priests_are_divine_agents_who_specialize_in_holy_damage),
    };

    public GuildClassData GetClassData(uint classId) => _guildClassData.GetValueOrDefault(classId);

    public void SelectRaidClass(uint classId)
    {
        _userData.newClanRaidClassId = classId;
        // Saves but does not tell the server; the choice gets there with UpdatePlayerExtended.
        SaveManager.Save(false);
        GuildEvents.RaidClassSelected(classId);
    }

    public uint GetUserClanRaidClassId() => _userData.newClanRaidClassId;
    public uint GetNewClanRaidClassLevel() => _userData.newClanRaidClassLevel;
    public double GetCurrentImmortalSoulsCount() => _userData.immortalSouls;

    /// <returns>The price of the level after this one.</returns>
    public double GetImmortalSoulsToLevelUp(uint classLevel)
    {
        // The sum of 1 to three times the level, times 100. Level 1 costs 600 (1+2+3 = 6), level 2
        // costs 2,100 and level 3 costs 4,500.
        float step = 3f * classLevel;
        return MathF.Floor(step * 0.5f * (step + 1) * 100);
    }

    /// <returns>False, and nothing has changed, when the player has too few immortal souls.</returns>
    public bool AttemptRaidClassUpgrade()
    {
        // Taken before the level goes up, since the price depends on it. At level 2 with 2,500
        // souls, 400 are left and the level is 3. Having exactly the price is enough.
        double price = GetImmortalSoulsToLevelUp(_userData.newClanRaidClassLevel);
        if (price > _userData.immortalSouls)
            return false;
        _userData.immortalSouls -= price;
        // Nothing is saved or sent here; that is up to the caller.
        _userData.newClanRaidClassLevel++;
        return true;
    }

    public BigNumber GetNewImmortalDamagePerClick(uint classLevel) => RaidFormulas.GetClickDamage((int)classLevel);

    public BigNumber GetNewImmortalClickDamageForRaid(FightModel raidFight)
    {
        var damage = GetNewImmortalDamagePerClick(_userData.newClanRaidClassLevel);
        // A class that matches the immortal's weakness turns 100 damage into 125.
        return raidFight.weakness == _userData.newClanRaidClassId ? damage * WEAKNESS_MULTIPLIER : damage;
    }

    public double GetPendingImmortalSouls() => _userData.pendingImmortalSouls;
    public double GetPendingRaidRubies() => _userData.pendingRaidRubies;
    public bool HasPendingRaidRewards() => _userData.pendingImmortalSouls + _userData.pendingRaidRubies > 0;

    public void CollectPendingRaidRewards()
    {
        (double souls, double rubies) = (_userData.pendingImmortalSouls, _userData.pendingRaidRubies);
        // Works with the amounts read above, because both pending fields are emptied before the
        // event tells what was collected. The save comes last, so it holds the payment and the
        // emptied fields together.
        _userData.immortalSouls += souls;
        _userData.pendingImmortalSouls = 0;
        PayPendingRubies();
        GuildEvents.ImmortalRaidRewardsCollected(souls, rubies);
        SaveManager.Save(true);
    }

    /// <summary>Immortal souls are worth something only in the clan in which they were won; rubies are kept.</summary>
    public void ResetImmortalSoulsAndPendingRewards()
    {
        _userData.immortalSouls = 0;
        _userData.pendingImmortalSouls = 0;
        // Not saved here: ForfeitRaidCurrency and Respec save after calling this.
        PayPendingRubies();
    }

    public void ResetRaidClassProgress()
    {
        ResetImmortalSoulsAndPendingRewards();
        _userData.newClanRaidClassId = NO_CLASS_ID;
        // Levels start at 1; at 0 the formula would give the next level for nothing.
        _userData.newClanRaidClassLevel = 1;
    }

    public void Respec(GuildServerResult? callback)
    {
        ResetRaidClassProgress();
        SaveManager.Save(false);
        // Sent after the reset, so the server hears the cleared class. The list of members is
        // refreshed once it has accepted that.
        UpdatePlayerExtended(callback).DispatchOnSuccess(() => GuildEvents.RefreshGuildInfo());
    }

    private void PayPendingRubies()
    {
        double rubies = _userData.pendingRaidRubies;
        // Emptied before paying, so that nothing set off by AddRubies can find the same rubies
        // pending again.
        _userData.pendingRaidRubies = 0;
        if (rubies > 0)
            Controllers.rubiesController.AddRubies(rubies, RubiesOrigin.Raids);
    }
}
