/*
 * Holds the fixed English texts whose member names begin with Y, mostly sentences that tell the
 * player what they have, gained, need or will keep. Static initializers create each GameText once,
 * in the order written, when the class is initialized. Nearly all use GameText.Add; the exceptions
 * give a kid-friendly or a mobile wording as a second argument. Some are whole sentences with %s
 * slots, and others are openings that the caller completes, so spaces and punctuation at the ends
 * matter.
 */
namespace Logic.Texts;

public static class YTexts
{
    public static readonly GameText yay_excl = GameText.Add("Yay!");
    public static readonly GameText yay_excl_excl = GameText.Add("Yay!!");
    /// <summary>
    /// The value stands between two exclamation marks that belong to the wording, so pass it
    /// without punctuation: "Level up" gives "Yay! Level up!"
    /// </summary>
    public static readonly GameText yay_excl_s_excl = GameText.Add("Yay! %s!");
    public static readonly GameText yes = GameText.Add("Yes");
    /// <summary>
    /// A separate entry from "Yes", because the exclamation mark makes it a different wording for
    /// the translators.
    /// </summary>
    public static readonly GameText yes_excl = GameText.Add("Yes!");
    public static readonly GameText yesterdays_raid = GameText.Add("Yesterday's Raid");
    public static readonly GameText yesterdays_legacy_raid_was_successful_collect_your_reward = GameText.Add("Yesterday's Legacy Raid was successful! Collect your rewards!");
    public static readonly GameText you_are_considered_to_be_idle_when_timelapsing = GameText.Add("You are considered to be idle when timelapsing.");
    public static readonly GameText you_can_only_disband_the_clan_if_you_kick_everyone = GameText.Add("You can only disband the clan if you kick everyone and respond to all invites.");
    /// <summary>
    /// What the member name calls auto clickers is shown to the player as Auto Zararids, as in
    /// you_received_s_auto_clickers. Keep the two in step if the visible name changes.
    /// </summary>
    public static readonly GameText you_currently_have_no_auto_clickers = GameText.Add("You currently have no Auto Zararids.");
    /// <summary>
    /// The slot sits before the drink's name in both wordings, so the same count fits either: 3
    /// gives "3 Spiked Nog" or "3 Eggnog".
    /// </summary>
    public static readonly GameText you_currently_have_s_spiked_nog = GameText.AddForRegularAndKidFriendly(
        "You currently have: %s Spiked Nog",
        "You currently have: %s Eggnog");
    /// <summary>
    /// The slot takes the name of the hero that lost its gild. "Once" is fixed, so the text fits a
    /// single de-gilding and not a batch.
    /// </summary>
    public static readonly GameText you_degilded_s_once_and_received_a_new_gilded_hero = GameText.Add("You de-gilded %s once, and receive a new random Gilded Hero!");
    public static readonly GameText you_do_not_have_enough_forge_cores_to_upgrade_this_relic = GameText.Add("You do not have enough forge cores to upgrade this relic.");
    public static readonly GameText you_earned = GameText.Add("You earned");
    public static readonly GameText you_failed_to_defeat_the_boss_at_zone_s = GameText.Add("You failed to defeat the boss at zone %s.");
    public static readonly GameText you_get_more_rubies_while_playing_the_game = GameText.Add("You get more rubies while playing the game.");
    public static readonly GameText you_got_it_boss = GameText.Add("You got it, boss!");
    /// <summary>
    /// Ends at the colon with no space, so a value put on the same line needs its own separator.
    /// </summary>
    public static readonly GameText you_have = GameText.Add("You Have:");
    public static readonly GameText you_have_free_rubies_come_back_to_claim_them = GameText.Add("You have free rubies come back to claim them!");
    public static readonly GameText you_have_no_requests_to_join_your_clan = GameText.Add("You have no requests to join your clan.\nWhen players request to join, you will see their requests here.");
    /// <summary>
    /// The trailing space lets the reward be appended directly.
    /// </summary>
    public static readonly GameText you_have_received_ = GameText.Add("You have received ");
    /// <summary>
    /// The 10 is part of the sentence, so it must be edited if the daily reward changes.
    /// </summary>
    public static readonly GameText you_have_received_10_rubies_keep_playing_to_find_more_orange_fish_totems_daily = GameText.Add("You have received 10 Rubies, keep playing to find more Orange Fish totems daily");
    public static readonly GameText you_have_received_s_gilded_heroes = GameText.Add("You have received %s Gilded Heroes!");
    /// <summary>
    /// The closing line breaks leave a blank line for a further paragraph; dropping them would
    /// attach that paragraph to this sentence.
    /// </summary>
    public static readonly GameText you_have_s_ancient_souls_n_n = GameText.Add("You have %s Ancient Souls.\n\n");
    public static readonly GameText you_have_s_hero_souls = GameText.Add("You have %s Hero Souls.");
    /// <summary>
    /// The first slot is the number of Hero Souls and the second is the bonus they give. The rules
    /// that follow are plain text: at one soul for every 2000 hero levels, 4000 levels give 2. If
    /// those figures change in the game, this text will not follow by itself.
    /// </summary>
    public static readonly GameText you_have_s_hero_souls_n_n_bonus_s = GameText.Add("You have %s Hero Souls.\n\nBonus: %s\n\nYou will receive 1 Hero Soul for every 2000 hero levels through a World Ascension (an upgrade provided by the hero Sphinxley). You can add to this number by defeating centurion bosses (every 100 zones), or by finding the rare Primal Bosses after zone 100.");
    public static readonly GameText you_have_s_rubies = GameText.Add("You have %s Rubies.");
    /// <summary>
    /// The percent sign is already in the wording, so pass the bare number: 5 is meant to read as
    /// 5%.
    /// </summary>
    public static readonly GameText you_have_s_transcendent_power_n_n = GameText.Add("You have %s% Transcendent Power.\n\n");
    public static readonly GameText you_have_this_many_hero_souls_gain_hero_souls_by_defeating_primals = GameText.Add("You have this many Hero Souls. Gain Hero Souls by defeating Primals.");
    public static readonly GameText you_gained_double_damage = GameText.Add("You gained Double Damage!");
    public static readonly GameText you_gained_s_gold_excl = GameText.Add("You gained: %s Gold!");
    public static readonly GameText you_gained_s_hero_souls = GameText.Add("You gained: %s Hero Souls");
    /// <summary>
    /// Differs from the text above only by the final period, which makes it a separate entry.
    /// Choose by whether the line stands as a full sentence.
    /// </summary>
    public static readonly GameText you_gained_s_hero_souls_period = GameText.Add("You gained: %s Hero Souls.");
    /// <summary>
    /// "Double gold" is the same rate as the +100% that the ad texts in WTexts promise, so a change
    /// of rate touches both places.
    /// </summary>
    public static readonly GameText youll_receive_double_gold_for_the_next_s_hours = GameText.Add("You'll receive double gold for the next %s hours!");
    public static readonly GameText you_multiplied_your_offline_gold_excl = GameText.Add("You multiplied your offline gold!");
    public static readonly GameText you_must_have_chosen_a_class_to_respec = GameText.Add("You must have chosen a class to respec!");
    public static readonly GameText you_must_promote_a_new_leader_to_leave_the_clan = GameText.Add("You must promote a new leader to leave the clan.");
    public static readonly GameText you_must_salvage_all_relics_in_your_junk_pile_in_order_to_ascend = GameText.Add("You must salvage all relics in your Junk Pile in order to ascend.");
    public static readonly GameText you_need_more_hero_souls = GameText.Add("You need more Hero Souls.");
    public static readonly GameText you_need_more_rubies_excl = GameText.Add("You need more Rubies!");
    public static readonly GameText you_need_more_rubies_would_you_like_to_buy_some = GameText.Add("You need more Rubies. Would you like to buy some?");
    /// <summary>
    /// The price of the revival comes first and the player's balance second: 50 and 20 tell the
    /// player that 50 are needed and 20 are held. Swapped, the text would claim that the player has
    /// enough.
    /// </summary>
    public static readonly GameText you_need_s_rubies_to_revive_this_mercenary_would_you_like_to_buy_some = GameText.Add("You need %s Rubies to revive this mercenary.\n\nYou currently have %s Rubies.\n\nWould you like to buy some?");
    public static readonly GameText you_need_to_verify_your_email_first = GameText.Add("You need to verify your email first.");
    public static readonly GameText you_ran_out_of_time_for_the_boss_fight = GameText.Add("You ran out of time for the boss fight! Level up your heroes, then try the boss again.");
    public static readonly GameText you_received_a_new_auto_zararid_skin = GameText.Add("You received a new Auto Zararid skin!");
    public static readonly GameText you_received_s_auto_clickers = GameText.Add("You received %s Auto Zararids!");
    public static readonly GameText you_received_s_gold = GameText.Add("You received %s Gold!");
    public static readonly GameText you_received_s_hero_souls = GameText.Add("You received %s Hero Souls!");
    public static readonly GameText you_received_s_rubies = GameText.Add("You received %s Rubies!");
    public static readonly GameText you_received_s_rubies_for_completing_an_offer = GameText.Add("You received %s Rubies for completing an offer!");
    /// <summary>
    /// The quotation marks around the clan name are in the wording, so pass the name without them.
    /// </summary>
    public static readonly GameText you_sent_a_request_to_join_the_clan_s = GameText.Add("You sent a request to join the clan \"%s\". We're waiting for a response from the clan master.");
    public static readonly GameText you_should_see_a_prompt_to_enable_notifications_in_your_browser = GameText.Add("You should see a prompt to enable notifications in your browser.");
    /// <summary>
    /// The space after the colon belongs to the text, so the name of what was summoned can follow
    /// at once.
    /// </summary>
    public static readonly GameText you_summoned_ = GameText.Add("You summoned: ");
    /// <summary>
    /// An opening without a colon, like "You will keep" below. "You will receive:" has one and
    /// suits a list under it.
    /// </summary>
    public static readonly GameText you_will_gain = GameText.Add("You will gain");
    /// <summary>
    /// Both the plus and the percent sign are supplied here, so 10 stands for "+10%". A value
    /// formatted with its own signs would show them twice.
    /// </summary>
    public static readonly GameText you_will_gain_s_to_all_damage_from_hero_souls = GameText.Add("You will gain +%s% to all damage from Hero Souls.");
    public static readonly GameText you_will_keep = GameText.Add("You will keep");
    public static readonly GameText you_will_keep_your_purchased_dlc_autoclickers = GameText.Add("You will keep your purchased DLC autoclickers.");
    /// <summary>
    /// The capitals carry the warning, since this is the opposite of the texts about what the
    /// player keeps.
    /// </summary>
    public static readonly GameText you_will_not_keep_your_rubies = GameText.Add("You will NOT keep your Rubies!");
    public static readonly GameText you_will_receive = GameText.Add("You will receive:");
    /// <summary>
    /// The +1 is fixed, so the text is true only when the skin comes with exactly one Auto Zararid.
    /// </summary>
    public static readonly GameText you_will_receive_this_skin_and_also_plus_one_autoclicker = GameText.Add("You will receive this skin and also +1 Auto Zararid!");
    public static readonly GameText you_wont_regret_it_boss = GameText.Add("You won't regret it, boss!");
    /// <summary>
    /// Names the game and asks the player to open it, so it also makes sense when read outside the
    /// game.
    /// </summary>
    public static readonly GameText your_bonus_gold_is_about_to_expire = GameText.Add("Your Bonus Gold is about to expire. Open Vellmoor now to extend it!");
    public static readonly GameText your_clan_completed_the_raid_without_you = GameText.Add("Your clan completed the raid without you! You can still check-in to get the rewards.");
    public static readonly GameText your_clan_leader_has_locked_raid_progression = GameText.Add("Your clan leader has locked raid progression. Unless they unlock it, tomorrow's raid will not auto-progress.");
    public static readonly GameText your_cookies_are_disabled = GameText.Add("Your cookies are disabled. Enable them to save your progress.");
    /// <summary>
    /// The slot stands in brackets for the cause of the failure: "timeout" gives "to the cloud
    /// (timeout)." The last sentence warns of data loss, so show this before the restore starts,
    /// not after.
    /// </summary>
    public static readonly GameText your_current_game_could_not_be_backed_up_to_the_cloud = GameText.Add("Your current game could not be backed up to the cloud (%s). If you restore now, it will be lost.");
    /// <summary>
    /// The hours are those just added, not the total left: with 2 hours remaining and 4 added, the
    /// value is 4.
    /// </summary>
    public static readonly GameText your_gold_bonus_has_been_extended_for_another_s_hours = GameText.Add("Your gold bonus has been extended for another %s hours!");
    public static readonly GameText you_have_already_redeemed_that_code = GameText.Add("You have already redeemed that code.");
    public static readonly GameText your_heroes_have_farmed_a_lot_for_you_come_and_get_it = GameText.Add("Your heroes have farmed a lot for you, come and get it!");
    /// <summary>
    /// Desktop says "name" and mobile says "nickname". Both put the value on a second line, so
    /// either wording accepts the same argument.
    /// </summary>
    public static readonly GameText your_name_is = GameText.AddForDesktopAndMobile(
        "Your name is\n%s",
        "Your nickname is\n%s");
    public static readonly GameText your_request_has_been_sent = GameText.Add("Your request has been sent.");
    public static readonly GameText your_rubies_will_be_delivered_shortly = GameText.Add("Your Rubies will be delivered shortly.");
    public static readonly GameText your_purchases_contribute_to_the_continued_development_of_this_game = GameText.Add("Your purchases contribute to the continued development of this game.");
    public static readonly GameText your_save_cannot_be_imported_into_this_version_of_the_game = GameText.Add("Your save cannot be imported into this version of the game!");
    public static readonly GameText your_score_could_not_be_submitted_because = GameText.Add("Your score could not be submitted because the next day's raid has already started.");
    /// <summary>
    /// Takes the percentage first and the hero's name second: 5 and Sphinxley stand for 5% more DPS
    /// each time Sphinxley levels up. The percent sign is in the wording, so the number comes
    /// without one.
    /// </summary>
    public static readonly GameText your_team_gains_an_additional_s_perc_dps_each_time_s_levels_up = GameText.Add("Your team gains an additional %s% DPS each time %s levels up. The effect is applied to your current DPS when you level up, not to future DPS.");
    /// <summary>
    /// The member name goes on about waiting and catching up, but the player sees only the short
    /// greeting. If the wait has to be explained, another text must do it.
    /// </summary>
    public static readonly GameText youve_been_gone_for_a_while_please_wait_while_we_catch_up_to_where_you_should_be = GameText.Add("You've been gone for a while!");
    public static readonly GameText youve_defeated_a_relic_ooze_and_found_a_new_relic = GameText.Add("You've defeated a Relic Ooze, and found a new Relic! Relic Oozes only spawn once per Ascension.");
    /// <summary>
    /// The unit is fixed as "min", so a duration held in seconds has to be converted first: 300
    /// seconds are passed as 5.
    /// </summary>
    public static readonly GameText you_received_s_min_tapstorm = GameText.Add("You received %s min tapstorm!");
    public static readonly GameText your_tapstorm_just_ran_out_and_you_lost_your_temporary_autotapper = GameText.Add("Your Tapstorm just ran out and you lost your temporary autotapper...");
}
