/*
 * Lists the sections of the statistics and writes those on the present state of the game. GetAll
 * pairs each heading with a method that yields its lines, and leaves out sections the player has
 * not reached. StatsPanel walks through GetAll when it builds its entries, but calls the line
 * methods again on each refresh. Values come straight from the controllers and nothing is kept
 * here between calls.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;
using static Client.Panels.StatsLines;

namespace Client.Panels;

/// <summary>What the statistics tell of the game as it is now. What was done over time is in the other half.</summary>
static partial class StatsSections
{
    /// <summary>
    /// This outsider's level decides whether GetTranscensions adds its extra line.
    /// </summary>
    private const uint OutsiderWithSecret = 5;
    private const int LevelOfSecret = 20;

    /// <summary>
    /// Looked up on each use instead of being stored, so the lines read whichever controller is in
    /// place at that moment.
    /// </summary>
    private static UserDataController Player => Controllers.userDataController;

    /// <summary>The sections that the player has come far enough for.</summary>
    public static IEnumerable<StatsSection> GetAll()
    {
        // The methods are passed, not called, so no value is read yet. The conditions in between
        // are tested while the list is walked through: a section that becomes due later appears
        // when the panel next builds its entries. The order here is the order on screen.
        yield return new(DTexts.damage, GetDamage);
        yield return new(CTexts.clicking, GetClicking);
        yield return new(GTexts.gold, GetGold);
        if (Controllers.ancientsController.CanSeeAncientsInGame())
            yield return new(HTexts.hero_souls, GetHeroSouls);
        yield return new(KTexts.kills, GetKills);
        yield return new(ATexts.ascensions, GetAscensions);
        if (Player.IsTranscendent())
            yield return new(TTexts.transcensions, GetTranscensions);
        yield return new(MTexts.mercenaries, GetMercenaries);
        yield return new(MTexts.mercenary_quests, GetQuests);
        yield return new(STexts.seasonal_events, GetSeasons);
        yield return new(OTexts.other, GetOther);
        // A time of 0 means that no damage was ever sent, and GetLastImmortal would have no fight
        // to describe.
        if (Player.GetUserDataModel().newImmortalResults.lastTimeDamageSent > 0)
            yield return new(LTexts.last_immortal_fought, GetLastImmortal);
    }

    private static IEnumerable<string> GetDamage()
    {
        // Uses the same condition as the section on hero souls, so souls aren't mentioned before
        // the player may know of them. Until then it is empty and the line on hero levels ends
        // without the addition.
        string worth = Controllers.ancientsController.CanSeeAncientsInGame()
            ? MiscTexts._worth_s_hero_souls_when_you_ascend.Localize(NumericFuncs.Shorten(Controllers.heroSoulsController.GetAscensionHeroSoulsFromHeroLevels()))
            : "";
        yield return AddAmount(DTexts.dps_s, Controllers.attributes.GetCurrentAttack());
        yield return AddText(TTexts.total_hero_levels_s, Controllers.heroesController.GetTotalHeroLevels(), worth);
        yield return AddText(DTexts.dark_rituals_used_this_world_s_times, Player.GetDarkRitualClicks());
    }

    private static IEnumerable<string> GetClicking()
    {
        // Read once and used twice, so the critical damage further down is worked out from the
        // same value that the first line shows.
        var damage = Controllers.damageController.GetClickDamage();
        yield return AddAmount(CTexts.click_damage_s, damage);
        yield return AddAmount(CTexts.clicks_s, Player.GetTotalClicks());
        yield return AddAmount(ATexts.auto_clicks_per_second_s, Controllers.autoClickController.GetAutoClicksPerSecond());
        yield return AddAmount(MTexts.most_clicks_per_second_s, Player.GetMostClicksPerSecond());
        // The product of click damage and total multiplier: 50 damage with a multiplier of 18
        // gives 900. The multiplier itself follows two lines below.
        yield return AddAmount(CTexts.critical_click_damage_s, damage * Player.GetTotalCriticalMultiplier());
        // Written as the controller returns it, without shortening, and it is the base chance,
        // while the multipliers beside it are totals.
        yield return AddText(CTexts.critical_click_chance_s, Player.GetBaseCriticalClickChance());
        yield return AddAmount(CTexts.critical_click_multiplier_s, Player.GetTotalCriticalMultiplier());
        yield return AddAmount(TTexts.total_critical_clicks_s, Player.GetTotalCrits());
        yield return AddAmount(MTexts.most_critical_clicks_per_second, Player.GetMostCritsPerSecond());
    }

    private static IEnumerable<string> GetGold()
    {
        yield return AddAmount(GTexts.gold_s, Controllers.goldController.GetCurrentGold());
        yield return AddAmount(GTexts.gold_gained_s, Controllers.goldController.GetTotalGold());
        yield return AddAmount(GTexts.gold_gained_in_last_60_seconds_s, Controllers.goldController.GetGoldInLastMinute());
    }

    /// <summary>
    /// Reached just when the ancients can be seen, as GetAll tests that before offering the
    /// section.
    /// </summary>
    private static IEnumerable<string> GetHeroSouls()
    {
        var souls = Controllers.heroSoulsController;
        yield return AddAmount(HTexts.hero_souls_s, souls.GetCurrentHeroSouls());
        yield return AddAmount(HTexts.hero_souls_spent_s, souls.GetTotalHeroSoulsSpent());
        yield return AddAmount(HTexts.hero_souls_from_ascensions_s, souls.GetTotalHeroSoulsFromAscensions());
        yield return AddAmount(PTexts.primal_hero_souls_s, souls.GetCurrentPrimalSouls());
    }

    private static IEnumerable<string> GetKills()
    {
        yield return AddAmount(MTexts.monster_kills_s, Player.GetTotalKills());
        yield return AddAmount(BTexts.boss_kills_s, Player.GetTotalBossKills());
        yield return AddAmount(TTexts.treasure_chest_kills_s, Player.GetTreasureChestKills());
    }

    private static IEnumerable<string> GetAscensions()
    {
        yield return AddAmount(WTexts.world_ascensions_s, Player.GetNumWorldResets());
        // Reads the same counter as the line on dark rituals in GetDamage. The upper limit belongs
        // to the text, so it must be changed there and not here.
        yield return AddText(DTexts.dark_rituals_used_this_ascension_s_out_of_20, Player.GetDarkRitualClicks());
        yield return AddText(RTexts.ruby_clickables_clicked_this_ascension_s, Controllers.rubiesController.GetRubyClickablesThisAscension());
        yield return AddText(HTexts.highest_zone_this_ascension_s, Player.GetHighestFinishedZone());
        // The start is a moment in milliseconds. AddTimeSince drops fractions of a second and
        // never goes below 0, so a start that lies ahead of the server's time shows as no time at
        // all.
        yield return AddTimeSince(TTexts.time_played_since_last_ascension_s, Player.GetStartTimestamp());
    }

    /// <summary>
    /// Offered just to transcendent players. Counts come from the ascension controller, while the
    /// zones, relics and timestamp come from the player's data.
    /// </summary>
    private static IEnumerable<string> GetTranscensions()
    {
        var ascensions = Controllers.ascensionController;
        yield return AddAmount(TTexts.total_ancient_souls_s, Controllers.ancientSoulsController.GetTotalAncientSouls());
        yield return AddText(WTexts.world_transcensions_s, ascensions.GetNumTranscensions());
        yield return AddText(WTexts.world_ascensions_this_transcension_s, ascensions.GetNumAscensionsThisTranscension());
        yield return AddText(HTexts.highest_zone_this_transcension_s, Player.GetHighestFinishedZonePersist());
        yield return AddText(TTexts.transcendent_highest_zone_ever_s, Player.GetTranscendentHighestFinishedZone());
        yield return AddText(RTexts.relics_found_this_transcension_s, Player.GetRelicsReceivedThisTranscension());
        // Both conditions must hold. The comparison is strict, so level 20 isn't enough and 21 is
        // the first that shows the line; in other languages it is left out at any level.
        if (Controllers.outsidersController.GetOutsiderLevel(OutsiderWithSecret) > LevelOfSecret && LanguageManager.IsInEnglish())
            yield return AddText(PTexts.rovedid_status_golden);
        yield return AddTimeSince(TTexts.time_played_since_last_transcension_s, Player.GetTranscensionTimestamp());
    }
}
