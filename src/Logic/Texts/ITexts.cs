/*
 * Holds the handles of the texts filed under I, among them consent lines, mercenary remarks,
 * Immortal labels and upgrade descriptions. Each initializer appends to GameText's shared registry
 * and stores the index it gets back, so an entry inserted here moves the index of whatever is
 * registered later, in this table and in the tables after it. Two fields register a regular and a
 * kid-friendly wording together, and two go to the appendix, which GetAllText leaves out. Texts
 * with %s are meant for Localize with values, while the plain conversion to string passes none.
 */
namespace Logic.Texts;

public static class ITexts
{
    public static readonly GameText i_consent_to_my_data_being_stored_and_processed = GameText.Add("I consent to my data being processed and stored in the United States");
    public static readonly GameText i_hope_i_didnt_leave_anything_behind = GameText.Add("I hope I didn't leave anything behind.");
    public static readonly GameText i_am_at_least_16_years_of_age = GameText.Add("I am at least 16 years of age");
    public static readonly GameText i_hope_i_didnt_leave_the_oven_on = GameText.Add("I hope I didn't leave the oven on.");
    /// <summary>
    /// Takes two neighbouring registry entries: if the regular text gets index n, the kid-friendly
    /// one gets n + 1, and the handle points to n. GetUntranslatedText asks Platform at each
    /// conversion and reads n + 1 while kid-friendly mode is on, so one handle serves both modes.
    /// Both wordings are part of the catalogue and need a translation of their own.
    /// </summary>
    public static readonly GameText i_hope_i_dont_die = GameText.AddForRegularAndKidFriendly(
        "I hope I don't die...",
        "I hope I don't get lost...");
    public static readonly GameText i_made_it = GameText.Add("I made it!");
    public static readonly GameText i_thought_i_was_dead = GameText.AddForRegularAndKidFriendly(
        "I thought I was dead!",
        "I thought I wouldn't come back!");
    public static readonly GameText idle = GameText.Add("Idle");
    public static readonly GameText idle_your_way_through_the_mines = GameText.Add("Idle your way through the mines!");
    /// <summary>
    /// Sits in the appendix: it takes an index and is localized like its neighbours, but GetAllText
    /// and FindLazyDupes skip it and GetAppendix lists it instead. New texts belong there, because
    /// the catalogue is closed.
    /// </summary>
    public static readonly GameText if_there_is_an_account_with_that_address_a_mail_is_on_its_way = GameText.AddToAppendix("If there is an account with that address, a mail is on its way.");
    /// <summary>
    /// The url tags are part of the text and so of the wording used for the lookup. They enclose
    /// the words to be linked but carry no address, and EscapeCell passes them on to translators
    /// unchanged.
    /// </summary>
    public static readonly GameText i_give_tallowmere_and_its_partners_permission = GameText.Add("I give Tallowmere and its Partners permission to use my data as outlined in this <url>Privacy Policy</url>");
    public static readonly GameText i_have_read_and_agree_to_the_tallowmere_terms_of_use = GameText.Add("I have read and agree to the Tallowmere <url>Terms of Use</url>");
    public static readonly GameText ill_make_you_proud_boss = GameText.Add("I'll make you proud, boss!");
    public static readonly GameText im_back_baby = GameText.Add("I'm back, baby!");
    public static readonly GameText im_here_excl = GameText.Add("I'm here!");
    public static readonly GameText im_off_to_work = GameText.Add("I'm off to work!");
    public static readonly GameText im_ready_for_action = GameText.Add("I'm ready for action!");
    public static readonly GameText im_ready_for_adventures = GameText.Add("I'm ready for adventures!");
    public static readonly GameText im_still_alive = GameText.Add("I'm still alive!");
    public static readonly GameText im_the_best = GameText.Add("I'm the best!");
    public static readonly GameText im_unvincible = GameText.Add("I'm unvincible!");
    public static readonly GameText immortal_battle_excl = GameText.Add("Immortal Battle!");
    public static readonly GameText immortal_damage = GameText.Add("Immortal Damage");
    public static readonly GameText immortal_damage_s = GameText.Add("Immortal Damage: %s");
    public static readonly GameText immortal_defeated = GameText.Add("Immortal Defeated!");
    public static readonly GameText immortal_lvl = GameText.Add("Immortal Lvl");
    public static readonly GameText immortal_lvl_s = GameText.Add("Immortal Lvl %s");
    public static readonly GameText immortal_raids = GameText.Add("Immortal Raids");
    public static readonly GameText immortal_souls = GameText.Add("Immortal Souls");
    public static readonly GameText immortals = GameText.Add("Immortals");
    public static readonly GameText immortals_have_different_weaknesses_everyday = GameText.Add("Immortals have different weaknesses everyday so work with your clan to have a diversity of damage types.");
    public static readonly GameText import = GameText.Add("Import");
    public static readonly GameText in_order_to_edit_your_profile = GameText.Add("In order to edit your profile, you need to verify your e-mail first.");
    public static readonly GameText in_order_to_use_this_feature_s = GameText.Add("In order to use this feature, you need to verify your e-mail. Do you want to send a new verification link to %s?");
    /// <summary>
    /// Ends in two line breaks, which leave an empty line before whatever is appended. EscapeCell
    /// shows them as [br][br], and the commas make it put the whole cell in quotes.
    /// </summary>
    public static readonly GameText in_the_top_panel_you_will_see = GameText.Add("In the top panel you will see your current Hero Souls, followed in brackets by the Hero Souls you will get the next time you Ascend.\n\n");
    /// <summary>
    /// The percent sign after the placeholder is part of the text, so the value is passed without
    /// one: 25 gives "by 25%."
    /// </summary>
    public static readonly GameText increases_all_gold_found_by_s_perc = GameText.Add("Increases all gold found by %s%.");
    public static readonly GameText increases_dps_of_all_heroes_by_s_perc = GameText.Add("Increases DPS of all heroes by %s%.");
    /// <summary>
    /// Takes two values, filled in the order they are passed: the hero's name first, then the
    /// amount. "Alma" and 25 give "Increases Alma's Click Damage by 25%."; swapped values would end
    /// up in each other's place.
    /// </summary>
    public static readonly GameText increases_s_click_damage_by_s_perc = GameText.Add("Increases %s's Click Damage by %s%.");
    public static readonly GameText increases_s_dps_by_s_perc = GameText.Add("Increases %s's DPS by %s%.");
    public static readonly GameText increases_your_click_damage_by_s_perc_of_your_total_dps = GameText.Add("Increases your Click Damage by %s% of your total DPS.");
    public static readonly GameText increases_your_critical_click_chance_by_s_perc = GameText.Add("Increases your Critical Click Chance by %s%.");
    /// <summary>
    /// Has no percent sign after the placeholder, unlike the texts above, so the value appears
    /// without a unit unless the caller includes one.
    /// </summary>
    public static readonly GameText increases_your_critical_click_damage_multiplier_by_s_perc = GameText.Add("Increases your Critical Click Damage Multiplier by %s.");
    public static readonly GameText instantly_get_3_random_relics_without_having_to_hunt_for_them = GameText.Add("Instantly get 3 random relics without having to hunt for them!");
    /// <summary>
    /// The price is written out here and does not follow the one the shop charges; a new price
    /// needs a new text, and with it new translations.
    /// </summary>
    public static readonly GameText instantly_get_a_new_mercenary_for_400_rubies = GameText.Add("Instantly get a new mercenary for 400 Rubies.");
    public static readonly GameText invalid_save_data = GameText.Add("Invalid save data.");
    public static readonly GameText is_now_room_temperature = GameText.Add("Is now room temperature.");
    /// <summary>
    /// Another appendix entry, placed among catalogue texts without joining their list.
    /// </summary>
    public static readonly GameText it_stays_as_it_is_and_nothing_is_saved = GameText.AddToAppendix("It stays as it is, and nothing is saved until you import another save or start over.");
    public static readonly GameText it_was_so_dark_down_there = GameText.Add("It was so dark down there...");
    public static readonly GameText its_a_long_walk_home = GameText.Add("It's a long walk home.");
}
