/*
 * Writes the lines for mercenaries, quests, seasonal events, other totals and the last immortal
 * fought. The methods are iterators that GetAll hands out uncalled; they run when a section is
 * refreshed and its lines are joined, so each refresh reads the current values. The order of the
 * yields is the order on screen. Values that may grow very long go through AddAmount, which
 * shortens them, and the others through AddText.
 */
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
        // The stored rarity is an index into the table of rarities, so it must lie within that
        // table. Its name is translated first and then set as the value into the line below.
        string rarest = AddText(MercenaryController.rarities[Player.GetRarestMercenaryEver()].name);
        yield return AddText(RTexts.rarest_mercenary_ever_s, rarest);
        yield return AddText(HTexts.highest_mercenary_level_ever_s, Player.GetHighestMercenaryLevelEver());
        yield return AddText(CTexts.current_mercenary_count_s, Player.GetMercenaryCount());
        yield return AddText(MTexts.mercenaries_revived_s, Player.GetTotalMercenariesRevived());
        yield return AddText(MTexts.mercenaries_buried_s, Player.GetTotalMercenariesBuried());
        yield return AddText(LTexts.rushwick_buried_s, Player.GetRushwickBuried());
    }

    private static IEnumerable<string> GetQuests()
    {
        yield return AddText(RTexts.ruby_quests_completed_s, Player.GetRubyQuestsCompleted());
        yield return AddText(HTexts.hero_soul_quests_completed_s, Player.GetHeroSoulQuestsCompleted());
        yield return AddText(RTexts.relic_quests_completed_s, Player.GetRelicQuestsCompleted());
        yield return AddText(GTexts.gold_quests_completed_s, Player.GetGoldQuestsCompleted());
        yield return AddText(STexts.skill_quests_completed_s, Player.GetSkillQuestsCompleted());
        yield return AddText(MiscTexts.x_5_minute_quests_completed_s, Player.GetTotal5MinuteQuests());
    }

    private static IEnumerable<string> GetSeasons()
    {
        yield return AddText(TTexts.total_presents_opened_s, Player.GetNumOpenedYulbrightPresents());
        yield return AddText(CTexts.candy_canes_s, Player.GetNumCandyCanes());
        yield return AddText(STexts.spiked_nog_s, Player.GetNumSpikedNog());
        yield return AddText(LTexts.label_makers_s, Player.GetNumLabelMakers());
        yield return AddText(FTexts.forge_coals_collected_s, Player.GetNumForgeCoals());
    }

    private static IEnumerable<string> GetOther()
    {
        yield return AddText(PTexts.pretranscendent_highest_zone_ever_s, Player.GetPretranscendentHighestFinishedZone());
        // Comes from the guild controller, unlike the lines around it, and is shortened because
        // damage can have very many digits.
        yield return AddAmount(ITexts.immortal_damage_s, Controllers.guildController.GetTitanDamage());
        yield return AddText(LTexts.lifetime_dark_rituals_used_s_times, Player.GetLifetimeDarkRitualClicks());
        yield return AddText(BTexts.plimsy_coins_s, Player.GetPlimsyCoins());
        yield return AddText(TTexts.total_relics_found_s, Player.GetTotalRelicsReceived());
        yield return AddText(UTexts.upgrades_purchased_s, Player.GetTotalUpgrades());
        // AddTimeSince turns the moment into an elapsed time up to now, so this line grows with
        // each refresh.
        yield return AddTimeSince(TTexts.time_played_since_first_click_s, Player.GetCreationTimestamp());
    }

    /// <summary>
    /// GetAll offers this section just when lastTimeDamageSent is above 0. Without that condition a
    /// player who never fought would see the Unix epoch as the time of the fight.
    /// </summary>
    private static IEnumerable<string> GetLastImmortal()
    {
        var last = Player.GetUserDataModel().newImmortalResults;
        // The value counts milliseconds since the Unix epoch in UTC; it is moved to the player's
        // time zone and written as date and time in the manner of the current culture.
        string time = DateTimeOffset.FromUnixTimeMilliseconds(last.lastTimeDamageSent).ToLocalTime().ToString("G", CultureInfo.CurrentCulture);
        yield return AddText(LTexts.last_level_of_immortal_fought_s, last.level);
        yield return AddText(LTexts.last_time_immortal_fought_s, time);
        yield return AddText(LTexts.last_damage_dealt_to_immortal_s, last.lastDamageDealt.ToString());
        yield return AddText(MTexts.most_damage_dealt_to_last_immortal_s, last.mostDamageDealt.ToString());
        yield return AddText(RTexts.raid_completed_s, GetRaidResult(last.result));
        yield return AddText(PTexts.participated_in_bonus_fight_s, last.didBonusFight ? YTexts.yes : NTexts.no);
        // The result of the bonus fight is written just if there was one, so the section has six
        // or seven lines.
        if (last.didBonusFight)
            yield return AddText(BTexts.bonus_fight_completed_s, GetRaidResult(last.bonusResult));
    }

    /// <summary>
    /// Serves both the raid and the bonus fight. Any number besides 0 and 1, such as 2 or -1, is
    /// written as unknown instead of failing.
    /// </summary>
    private static string GetRaidResult(int result) => result switch
    {
        0 => NTexts.no,
        1 => YTexts.yes,
        _ => UTexts.unknown,
    };
}
