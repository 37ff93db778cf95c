using System.Globalization;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Texts;
using static Client.Panels.StatsLines;

namespace Client.Panels;

static partial class StatsSections
{
    private static IEnumerable<string> GetMercenaries()
    {
        string rarest = AddText(MercenaryController.rarities[Player.GetRarestMercenaryEver()].name);
        yield return AddText(RTexts.rarest_mercenary_ever_s, rarest);
        yield return AddCount(HTexts.highest_mercenary_level_ever_s, Player.GetHighestMercenaryLevelEver());
        yield return AddCount(CTexts.current_mercenary_count_s, Player.GetMercenaryCount());
        yield return AddCount(MTexts.mercenaries_revived_s, Player.GetTotalMercenariesRevived());
        yield return AddCount(MTexts.mercenaries_buried_s, Player.GetTotalMercenariesBuried());
        yield return AddCount(LTexts.rushwick_buried_s, Player.GetRushwickBuried());
    }

    private static IEnumerable<string> GetQuests()
    {
        yield return AddCount(RTexts.ruby_quests_completed_s, Player.GetRubyQuestsCompleted());
        yield return AddCount(HTexts.hero_soul_quests_completed_s, Player.GetHeroSoulQuestsCompleted());
        yield return AddCount(RTexts.relic_quests_completed_s, Player.GetRelicQuestsCompleted());
        yield return AddCount(GTexts.gold_quests_completed_s, Player.GetGoldQuestsCompleted());
        yield return AddCount(STexts.skill_quests_completed_s, Player.GetSkillQuestsCompleted());
        yield return AddCount(MiscTexts.x_5_minute_quests_completed_s, Player.GetTotal5MinuteQuests());
    }

    private static IEnumerable<string> GetSeasons()
    {
        yield return AddCount(TTexts.total_presents_opened_s, Player.GetNumOpenedYulbrightPresents());
        yield return AddCount(CTexts.candy_canes_s, Player.GetNumCandyCanes());
        yield return AddCount(STexts.spiked_nog_s, Player.GetNumSpikedNog());
        yield return AddCount(LTexts.label_makers_s, Player.GetNumLabelMakers());
        yield return AddCount(FTexts.forge_coals_collected_s, Player.GetNumForgeCoals());
    }

    private static IEnumerable<string> GetOther()
    {
        yield return AddCount(PTexts.pretranscendent_highest_zone_ever_s, Player.GetPretranscendentHighestFinishedZone());
        yield return AddAmount(ITexts.immortal_damage_s, Controllers.guildController.GetTitanDamage());
        yield return AddCount(LTexts.lifetime_dark_rituals_used_s_times, Player.GetLifetimeDarkRitualClicks());
        yield return AddCount(BTexts.plimsy_coins_s, Player.GetPlimsyCoins());
        yield return AddCount(TTexts.total_relics_found_s, Player.GetTotalRelicsReceived());
        yield return AddCount(UTexts.upgrades_purchased_s, Player.GetTotalUpgrades());
        yield return AddTimeSince(TTexts.time_played_since_first_click_s, Player.GetCreationTimestamp());
    }

    private static IEnumerable<string> GetLastImmortal()
    {
        var last = Player.GetUserDataModel().newImmortalResults;
        string time = DateTimeOffset.FromUnixTimeMilliseconds(last.lastTimeDamageSent).ToLocalTime().ToString("G", CultureInfo.CurrentCulture);
        yield return AddCount(LTexts.last_level_of_immortal_fought_s, last.level);
        yield return AddText(LTexts.last_time_immortal_fought_s, time);
        yield return AddText(LTexts.last_damage_dealt_to_immortal_s, last.lastDamageDealt.ToString());
        yield return AddText(MTexts.most_damage_dealt_to_last_immortal_s, last.mostDamageDealt.ToString());
        yield return AddText(RTexts.raid_completed_s, GetRaidResult(last.result));
        yield return AddText(PTexts.participated_in_bonus_fight_s, last.didBonusFight ? YTexts.yes : NTexts.no);
        if (last.didBonusFight)
            yield return AddText(BTexts.bonus_fight_completed_s, GetRaidResult(last.bonusResult));
    }

    private static string GetRaidResult(int result) => result switch
    {
        0 => NTexts.no,
        1 => YTexts.yes,
        _ => UTexts.unknown,
    };
}
