/*
 * Registers the texts filed under R: raids, relics, respecs, rewards, rubies and the revival of
 * mercenaries. Running the initializers appends the texts to GameText's registry in line order,
 * and each field keeps the index of its entry. The fields on reviving take two entries, because a
 * kid-friendly wording about lost mercenaries follows the regular one. Several texts come both
 * with a placeholder and as a bare label or prefix, and those are separate entries, each looked up
 * by its own wording.
 */
namespace Logic.Texts;

public static class RTexts
{
    public static readonly GameText raid_completed_s = GameText.Add("Raid Completed: %s");
    public static readonly GameText raid_progress_is_locked = GameText.Add("Raid Progression is Locked");
    public static readonly GameText random_auto_zararid = GameText.Add("Random Auto Zararid");
    public static readonly GameText random_skill_activations = GameText.Add("Random Skill Activations");
    public static readonly GameText random_skill_activation_excl = GameText.Add("Random Skill Activation!");
    /// <summary>
    /// The wording speaks of an Auto Zararid where the field name says autoclicker; the translation
    /// is looked up by the wording, so the name plays no part in it.
    /// </summary>
    public static readonly GameText randomly_selects_an_owned_autoclicker_skin = GameText.Add("Randomly selects an owned Auto Zararid skin.");
    public static readonly GameText rare = GameText.Add("Rare");
    public static readonly GameText rarest_mercenary_ever_s = GameText.Add("Rarest Mercenary Ever: %s");
    public static readonly GameText read_the_advanced_help_below_to_see_how_ascension_and_hero_souls_work = GameText.Add("Read the Advanced Help below to see how Ascension and Hero Souls work.");
    /// <summary>
    /// Zone 300 is fixed here, while the next text takes the zone as a value. Given 300, both read
    /// the same in English, yet they are looked up by different wordings and need a translation
    /// each.
    /// </summary>
    public static readonly GameText reach_zone_300_to_unlock_transcendence = GameText.Add("Reach zone 300 to unlock Transcendence!");
    public static readonly GameText reach_zone_s_to_unlock_transcendence = GameText.Add("Reach zone %s to unlock Transcendence!");
    public static readonly GameText rebind = GameText.Add("Rebind");
    /// <summary>
    /// The factor is part of the wording, so the text says 2x whatever multiplier the game applies.
    /// </summary>
    public static readonly GameText receive_a_2x_multiplier_to_all_your_damage_forever = GameText.Add("Receive a 2x multiplier to all your damage, forever!");
    /// <summary>
    /// Needs the number of waiting Hero Souls as a value, which the field name does not show: 12
    /// gives "(12 Hero Souls)" in the middle of the sentence.
    /// </summary>
    public static readonly GameText receive_all_the_hero_souls_you_are_waiting_for_without_having_to_ascend = GameText.Add("Receive all the hero souls you are waiting for (%s Hero Souls) without having to Ascend! This will not reset them, so you can still ascend later to get them.");
    public static readonly GameText receive_an_auto_zararid_that_can = GameText.Add("Receive an Auto Zararid that can click on monsters, level up heroes, buy upgrades and activate skills for you.");
    public static readonly GameText recover_save_data = GameText.Add("Recover Save Data");
    public static readonly GameText recruit_ready_in_s = GameText.Add("Recruit ready in %s");
    public static readonly GameText red_nosed_hartwhisk = GameText.Add("Red-Nosed Hartwhisk");
    public static readonly GameText redeem = GameText.Add("Redeem");
    public static readonly GameText redeem_code = GameText.Add("Redeem code");
    public static readonly GameText reduce_render_quality = GameText.Add("Reduce render quality");
    public static readonly GameText rename = GameText.Add("Rename");
    public static readonly GameText restore = GameText.Add("Restore");
    public static readonly GameText restore_anyway = GameText.Add("Restore anyway");
    public static readonly GameText rewards = GameText.Add("Rewards");
    public static readonly GameText rewards_hub = GameText.Add("Rewards Hub");
    /// <summary>
    /// The hour is fixed wording, not a value taken from the skill.
    /// </summary>
    public static readonly GameText reduce_the_cooldown_of_the_last_skill_you_used_by_1_hour = GameText.Add("Reduce the cooldown of the last skill you used by 1 hour.");
    public static readonly GameText registering_or_logging_in_to_a_tallowmere_account_enables_cloud_saves = GameText.Add("Registering or logging in to a Tallowmere account enables cloud saves.");
    /// <summary>
    /// The plus sign stands before the placeholder, so the level is passed without one: 3 gives
    /// "Relic Level: +3".
    /// </summary>
    public static readonly GameText relic_level_s = GameText.Add("Relic Level: +%s");
    public static readonly GameText relic_quests_completed_s = GameText.Add("Relic Quests Completed: %s");
    public static readonly GameText relics = GameText.Add("Relics");
    public static readonly GameText relics_found_this_transcension_s = GameText.Add("Relics Found This Transcension: %s");
    public static readonly GameText reload = GameText.Add("Reload");
    public static readonly GameText rekt = GameText.Add("Rekt!");
    /// <summary>
    /// The quotation marks around Allow are part of the text. In the translators' table they are
    /// doubled and the cell is quoted: "Remove bad ads by tapping ""Allow""".
    /// </summary>
    public static readonly GameText remove_bad_ads_by_tapping_allow = GameText.Add("Remove bad ads by tapping \"Allow\"");
    public static readonly GameText removed_s_excl = GameText.Add("Removed %s!");
    public static readonly GameText reroll = GameText.Add("Reroll");
    public static readonly GameText reroll_choices = GameText.Add("Reroll Choices");
    public static readonly GameText request_to_join = GameText.Add("Request to Join");
    public static readonly GameText requesting_ad = GameText.Add("Requesting Ad...");
    /// <summary>
    /// Ends in a line break, so text appended to it starts on a new line. Translators see the break
    /// as [br] and have to keep it.
    /// </summary>
    public static readonly GameText requires_hero_level_s_n = GameText.Add("Requires hero level: %s\n");
    public static readonly GameText reset = GameText.Add("Reset");
    public static readonly GameText reset_bindings_confirmation = GameText.Add("Are you sure you want to reset all controller bindings to their defaults?");
    public static readonly GameText respec = GameText.Add("Respec");
    public static readonly GameText respec_ancients = GameText.Add("Respec Ancients");
    public static readonly GameText respec_class = GameText.Add("Respec Class");
    public static readonly GameText respec_on_transcension = GameText.Add("Respec on Transcension");
    public static readonly GameText respec_outsiders = GameText.Add("Respec Outsiders");
    public static readonly GameText retry_bonus_fight = GameText.Add("Retry Bonus Fight");
    public static readonly GameText retry_fight = GameText.Add("Retry Fight");
    /// <summary>
    /// Each wording has one placeholder, for the price, so the same call works in both modes. With
    /// 50 it reads "Revive mercenary costs 50 rubies." or, in kid-friendly mode, "To find lost
    /// mercenary costs 50 rubies."
    /// </summary>
    public static readonly GameText revive_mercenary_costs_s_rubies = GameText.AddForRegularAndKidFriendly(
        "Revive mercenary costs %s rubies.",
        "To find lost mercenary costs %s rubies.");
    /// <summary>
    /// A full text of its own, not an ending for the one above. The price is still the only value;
    /// the extra life is fixed wording, so whoever shows the text has to know that paying with one
    /// is possible.
    /// </summary>
    public static readonly GameText revive_mercenary_costs_s_rubies_or_one_of_their_extra_lives = GameText.AddForRegularAndKidFriendly(
        "Revive mercenary costs %s rubies or one of their extra lives",
        "To find lost mercenary costs %s rubies or one of their extra lives");
    /// <summary>
    /// The value is the mercenary's name, and it must fit both wordings: "Revived Alma!" and "Found
    /// Alma!".
    /// </summary>
    public static readonly GameText revived_s_excl = GameText.AddForRegularAndKidFriendly(
        "Revived %s!",
        "Found %s!");
    /// <summary>
    /// The mode is asked for when the text is read, not when it is registered, so a string made
    /// earlier keeps its old wording after the mode changes.
    /// </summary>
    public static readonly GameText reviving_mercenary = GameText.AddForRegularAndKidFriendly(
        "Reviving Mercenary",
        "Searching Mercenary");
    public static readonly GameText reward_box = GameText.Add("Reward Box:");
    /// <summary>
    /// A prefix ending in a space, for callers that append the reward themselves; the next text
    /// takes it as a value instead.
    /// </summary>
    public static readonly GameText reward_ = GameText.Add("Reward: ");
    public static readonly GameText reward_s = GameText.Add("Reward: %s");
    public static readonly GameText reward_s_souls = GameText.Add("Reward: %s souls");
    /// <summary>
    /// Made to be continued: the count goes in front of the x, and the trailing space separates it
    /// from the name of the reward. With 5 it gives "Reward: 5x ", and translators see the end as
    /// x[nbsp].
    /// </summary>
    public static readonly GameText reward_s_x_ = GameText.Add("Reward: %sx ");
    public static readonly GameText reward_type_not_found = GameText.Add("Reward type not found");
    public static readonly GameText rise_and_shine = GameText.Add("Rise and shine!");
    public static readonly GameText rogue = GameText.Add("Rogue");
    public static readonly GameText rogues_are_cunning_fighters_who_specialize_in_physical_damage = GameText.Add("Rogues are cunning fighters who specialize in physical damage.");
    public static readonly GameText rookie = GameText.Add("Rookie");
    public static readonly GameText rubies = GameText.Add("Rubies");
    public static readonly GameText reset_controller_bindings = GameText.Add("Reset Controller Bindings");
    public static readonly GameText ruby_balance = GameText.Add("Ruby balance:");
    public static readonly GameText ruby_clickables_clicked_this_ascension_s = GameText.Add("Ruby Clickables Clicked This Ascension: %s");
    public static readonly GameText ruby_prices_are_now_the_same_on_desktop_and_mobile = GameText.Add("Ruby prices are now the same on desktop and mobile.");
    public static readonly GameText ruby_quests_completed_s = GameText.Add("Ruby Quests Completed: %s");
}
