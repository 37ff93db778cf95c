/*
 * Holds the fixed English texts whose member names begin with W, chiefly welcome messages,
 * warnings, world counters and questions that offer an ad or a purchase. Each GameText is created
 * once by a static initializer when the class is initialized. Plain texts use GameText.Add, and a
 * few use the factory methods for platform wordings, kid-friendly wordings or the appendix. Values
 * are left as %s slots, so a caller has to know their order and whether a unit or sign is already
 * in the sentence.
 */
namespace Logic.Texts;

public static class WTexts
{
    /// <summary>
    /// No unit follows the slot, so the waiting time must be passed complete, for example "5 min".
    /// </summary>
    public static readonly GameText watch_more_ads_in_s = GameText.Add("Watch more ads in %s");
    public static readonly GameText wait_until_tomorrow_for_the_next_raid_excl = GameText.Add("Wait until tomorrow for the next raid!");
    public static readonly GameText waiting_for_signin = GameText.Add("Waiting for signin...");
    /// <summary>
    /// Begins with a space so that it can follow another sentence directly; trimming it would join
    /// the two.
    /// </summary>
    public static readonly GameText warning_if_you_are_in_a_clan_do_not_share_this_save_game = GameText.Add(" WARNING: If you are in a clan, DO NOT share this save game.");
    public static readonly GameText was_immortality_challanged = GameText.Add("Was immortality-challenged.");
    /// <summary>
    /// The slot takes a bare number, since "hours" is in the wording: 4 gives "for 4 hours."
    /// </summary>
    public static readonly GameText watch_an_ad_for_gold = GameText.Add("Watch an ad! +100% gold for %s hours.");
    public static readonly GameText watch_an_ad_to_double_your_offline_gold = GameText.Add("Watch an ad to double your offline gold!");
    public static readonly GameText we_highly_recommend_to_back_up_your_game_data_first_excl = GameText.Add("We highly recommend to back up your game data first!");
    public static readonly GameText we_value_your_privacy_preferences = GameText.Add("We value your privacy preferences");
    public static readonly GameText weak_to_s = GameText.Add("Weak to %s");
    public static readonly GameText welcome_back_excl = GameText.Add("Welcome back!");
    /// <summary>
    /// Three slots in a fixed order: zones, gold, Hero Souls. Thus 12, 3000 and 40 report 12 zones,
    /// 3000 gold and 40 souls, and a mix-up would show believable but false gains.
    /// </summary>
    public static readonly GameText welcome_back_while_you_were_away_your_heroes_beat_s_zones = GameText.Add("Welcome Back!  While you were away, your heroes beat %s Zones gaining %s Gold and %s Hero Souls for you!");
    /// <summary>
    /// The counterpart with a single slot, for when gold is the only gain to report.
    /// </summary>
    public static readonly GameText welcome_back_while_you_were_away_your_heroes_farmed_s_gold = GameText.Add("Welcome Back! While you were away, your heroes farmed %s Gold just for you!");
    /// <summary>
    /// The line break puts the name on a line of its own.
    /// </summary>
    public static readonly GameText welcome_s = GameText.Add("Welcome, \n%s");
    /// <summary>
    /// The amount is written into the sentence and has to equal what is granted. Another amount
    /// needs another text, as the one for 500 shows.
    /// </summary>
    public static readonly GameText welcome_back_you_gained_200_rubies = GameText.Add("Welcome back, you gained 200 Rubies");
    public static readonly GameText welcome_back_you_gained_500_rubies = GameText.Add("Welcome back, you gained 500 Rubies");
    public static readonly GameText went_to_a_better_place = GameText.Add("Went to a better place.");
    /// <summary>
    /// Desktop comes first and mobile second. Besides the version, the noun differs: "system" on
    /// desktop and "device" on mobile.
    /// </summary>
    public static readonly GameText weve_detected_a_save_file_from_flash_version = GameText.AddForDesktopAndMobile(
        "We've detected a save file from version 1.0e12 on your system. Would you like to recover this data?",
        "We've detected a save file from version 2.7.1 on your device. Would you like to recover this data?");
    public static readonly GameText what_chu_wan_do = GameText.Add("What chu wan do?");
    public static readonly GameText what_do_you_need_boss = GameText.Add("What do you need, boss?");
    /// <summary>
    /// The second, kid-friendly wording is a different sentence, not a softened copy, so translate
    /// each by itself.
    /// </summary>
    public static readonly GameText what_a_lie_in_that_was = GameText.AddForRegularAndKidFriendly(
        "What a lie-in that was.",
        "What a long way back.");
    /// <summary>
    /// The slot takes the number of Forge Cores gained in place of things that did not fit. The
    /// text is kept in the appendix, not the main list.
    /// </summary>
    public static readonly GameText what_found_no_room_became_s_forge_cores = GameText.AddToAppendix("What found no room became %s Forge Cores.");
    public static readonly GameText whelpling_auto_zararid = GameText.Add("Whelpling Auto Clucker");
    public static readonly GameText when_you_respec_your_class_level_and_immortal_souls_will_reset = GameText.Add("When you respec, your class level and immortal souls will reset.");
    /// <summary>
    /// Starts in lower case because it is the tail of a sentence whose opening comes from
    /// elsewhere.
    /// </summary>
    public static readonly GameText while_you_were_away = GameText.Add("while you were away!");
    public static readonly GameText world_ascensions_s = GameText.Add("World Ascensions: %s");
    /// <summary>
    /// Covers the current Transcension alone, whereas the text above names no period, so the two
    /// counts are not interchangeable.
    /// </summary>
    public static readonly GameText world_ascensions_this_transcension_s = GameText.Add("World Ascensions This Transcension: %s");
    public static readonly GameText world_transcensions_s = GameText.Add("World Transcensions: %s");
    public static readonly GameText work_tea_work = GameText.Add("Work, tea, work.");
    public static readonly GameText would_you_like_to_receive_emails_about_vellmoor_and_other_tallowmere_games = GameText.Add("Would you like to receive emails about Vellmoor and other Tallowmere games?");
    public static readonly GameText would_you_like_to_receive_emails_when_we_have_news_and_updates = GameText.Add("Would you like to receive emails when we have news and updates?");
    public static readonly GameText would_you_like_to_try_to_improve_your_score_for_s_rubies = GameText.Add("Would you like to try to improve your score for %s Rubies?");
    public static readonly GameText would_you_like_to_try_to_purchase_a_bonus_fight_for_your_clan_for_s_rubies = GameText.Add("Would you like to try to purchase a bonus fight for your clan for %s rubies?");
    /// <summary>
    /// The blank line separates the question from the notice about the delay, which tells players
    /// not to expect the rubies at once.
    /// </summary>
    public static readonly GameText would_you_like_to_view_offers_to_earn_rewards = GameText.Add("Would you like to view offers to earn ruby rewards?\n\nIt may take several minutes to receive rubies after completing the offer.");
    public static readonly GameText would_you_like_to_watch_an_ad = GameText.Add("Would you like to watch an Ad to earn rewards?");
    /// <summary>
    /// The wording has no percent sign, so the value must carry it: "50%" gives "an additional 50%
    /// gold", but a bare 50 would read as fifty gold.
    /// </summary>
    public static readonly GameText would_you_like_to_watch_an_ad_to_gain_an_additional_s_perc_gold = GameText.Add("Would you like to watch an ad to gain an additional %s gold?");
    /// <summary>
    /// Here the +100% is fixed and the slot is the number of hours, the reverse of the text above.
    /// </summary>
    public static readonly GameText would_you_like_to_watch_an_ad_to_gain_plus_100_perc_gold_bonus = GameText.Add("Would you like to watch an ad to gain +100% gold bonus for the next %s hours?");
    /// <summary>
    /// For adding hours to a bonus that is already running, where the text above offers a new one.
    /// </summary>
    public static readonly GameText would_you_like_to_watch_an_ad_to_gain_plus_100_perc_gold_bonus_for_an_additional_s_hours = GameText.Add("Would you like to watch an ad to gain +100% gold bonus for an additional %s hours?");
    /// <summary>
    /// The plus sign and "min" are in the wording, so pass only the number of minutes: 5 gives "+ 5
    /// min".
    /// </summary>
    public static readonly GameText would_you_like_to_watch_an_ad_to_gain_plus_5_min_tapstorm_bonus = GameText.Add("Would you like to watch an ad to gain + %s min tapstorm bonus?");
}
