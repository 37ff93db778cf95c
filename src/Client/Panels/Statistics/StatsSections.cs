using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;
using static Client.Panels.StatsLines;

namespace Client.Panels;

/// <summary>What the statistics tell of the game as it is now. What was done over time is in the other half.</summary>
static partial class StatsSections
{
    private const uint OutsiderWithSecret = 5;
    private const int LevelOfSecret = 20;

    private static UserDataController Player => Controllers.userDataController;

    /// <summary>Those that the player has come far enough for.</summary>
    public static IEnumerable<StatsSection> GetAll()
    {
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
        if (Player.GetUserDataModel().newImmortalResults.lastTimeDamageSent > 0)
            yield return new(LTexts.last_immortal_fought, GetLastImmortal);
    }

    private static IEnumerable<string> GetDamage()
    {
        string worth = Controllers.ancientsController.CanSeeAncientsInGame()
            ? MiscTexts._worth_s_hero_souls_when_you_ascend.Localize(NumericFuncs.Shorten(Controllers.heroSoulsController.GetAscensionHeroSoulsFromHeroLevels()))
            : "";
        yield return AddText(DTexts.dps_s, Controllers.attributes.GetCurrentAttack());
        yield return AddText(TTexts.total_hero_levels_s, Controllers.heroesController.GetTotalHeroLevels(), worth);
        yield return AddText(DTexts.dark_rituals_used_this_world_s_times, Player.GetDarkRitualClicks());
    }

    private static IEnumerable<string> GetClicking()
    {
        var damage = Controllers.damageController.GetClickDamage();
        yield return AddText(CTexts.click_damage_s, damage);
        yield return AddText(CTexts.clicks_s, (BigNumber)Player.GetTotalClicks());
        yield return AddText(ATexts.auto_clicks_per_second_s, (BigNumber)Controllers.autoClickController.GetAutoClicksPerSecond());
        yield return AddText(MTexts.most_clicks_per_second_s, (BigNumber)Player.GetMostClicksPerSecond());
        yield return AddText(CTexts.critical_click_damage_s, damage * Player.GetTotalCriticalMultiplier());
        yield return AddText(CTexts.critical_click_chance_s, Player.GetBaseCriticalClickChance());
        yield return AddText(CTexts.critical_click_multiplier_s, Player.GetTotalCriticalMultiplier());
        yield return AddText(TTexts.total_critical_clicks_s, (BigNumber)Player.GetTotalCrits());
        yield return AddText(MTexts.most_critical_clicks_per_second, (BigNumber)Player.GetMostCritsPerSecond());
    }

    private static IEnumerable<string> GetGold()
    {
        yield return AddText(GTexts.gold_s, Controllers.goldController.GetCurrentGold());
        yield return AddText(GTexts.gold_gained_s, Controllers.goldController.GetTotalGold());
        yield return AddText(GTexts.gold_gained_in_last_60_seconds_s, Controllers.goldController.GetGoldInLastMinute());
    }

    private static IEnumerable<string> GetHeroSouls()
    {
        var souls = Controllers.heroSoulsController;
        yield return AddText(HTexts.hero_souls_s, souls.GetCurrentHeroSouls());
        yield return AddText(HTexts.hero_souls_spent_s, souls.GetTotalHeroSoulsSpent());
        yield return AddText(HTexts.hero_souls_from_ascensions_s, souls.GetTotalHeroSoulsFromAscensions());
        yield return AddText(PTexts.primal_hero_souls_s, souls.GetCurrentPrimalSouls());
    }

    private static IEnumerable<string> GetKills()
    {
        yield return AddText(MTexts.monster_kills_s, (BigNumber)Player.GetTotalKills());
        yield return AddText(BTexts.boss_kills_s, (BigNumber)Player.GetTotalBossKills());
        yield return AddText(TTexts.treasure_chest_kills_s, (BigNumber)Player.GetTreasureChestKills());
    }

    private static IEnumerable<string> GetAscensions()
    {
        yield return AddText(WTexts.world_ascensions_s, (BigNumber)Player.GetNumWorldResets());
        yield return AddText(DTexts.dark_rituals_used_this_ascension_s_out_of_20, Player.GetDarkRitualClicks());
        yield return AddText(RTexts.ruby_clickables_clicked_this_ascension_s, Controllers.rubiesController.GetRubyClickablesThisAscension());
        yield return AddText(HTexts.highest_zone_this_ascension_s, Player.GetHighestFinishedZone());
        yield return AddTimeSince(TTexts.time_played_since_last_ascension_s, Player.GetStartTimestamp());
    }

    private static IEnumerable<string> GetTranscensions()
    {
        var ascensions = Controllers.ascensionController;
        yield return AddText(TTexts.total_ancient_souls_s, (BigNumber)Controllers.ancientSoulsController.GetTotalAncientSouls());
        yield return AddText(WTexts.world_transcensions_s, ascensions.GetNumTranscensions());
        yield return AddText(WTexts.world_ascensions_this_transcension_s, ascensions.GetNumAscensionsThisTranscension());
        yield return AddText(HTexts.highest_zone_this_transcension_s, Player.GetHighestFinishedZonePersist());
        yield return AddText(TTexts.transcendent_highest_zone_ever_s, Player.GetTranscendentHighestFinishedZone());
        yield return AddText(RTexts.relics_found_this_transcension_s, Player.GetRelicsReceivedThisTranscension());
        if (Controllers.outsidersController.GetOutsiderLevel(OutsiderWithSecret) > LevelOfSecret && LanguageManager.IsInEnglish())
            yield return AddText(PTexts.rovedid_status_golden);
        yield return AddTimeSince(TTexts.time_played_since_last_transcension_s, Player.GetTranscensionTimestamp());
    }
}
