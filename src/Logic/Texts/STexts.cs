/*
 * Holds the game's fixed English texts whose member names begin with S, from sale banners and save
 * messages to sign-in, settings and ancient summoning. Each field is filled by a static
 * initializer, so the texts are created once, in the order written, when the runtime initializes
 * the class. Most go through GameText.Add, while other factory methods take two wordings for one
 * text or put the text in an appendix. TranslatorEntry.GetAll reads the fixed texts back from
 * GameText by their wording, without the member names.
 */
namespace Logic.Texts;

/// <summary>
/// Renaming a member affects just the code that refers to it, but editing a string changes the
/// English entry the translators work from. Keep the number and order of placeholders when
/// rewording, because %s has no name and two values can be told apart by position alone.
/// </summary>
public static class STexts
{
    /// <summary>
    /// The text is the bare letter s, not a %s placeholder, so there is no slot to fill.
    /// </summary>
    public static readonly GameText s = GameText.Add("s");
    public static readonly GameText sale_excl = GameText.Add("Sale!");
    /// <summary>
    /// The wording has no unit, so the value must bring its own: 2h 5m gives "Sale ends in 2h 5m",
    /// while a bare 5 would say nothing about hours or minutes.
    /// </summary>
    public static readonly GameText sale_ends_in_s = GameText.Add("Sale ends in %s");
    public static readonly GameText salvage = GameText.Add("Salvage");
    public static readonly GameText salvage_all_junk = GameText.Add("Salvage All Junk");
    public static readonly GameText salvage_junk_pile = GameText.Add("Salvage Junk Pile");
    public static readonly GameText save = GameText.Add("Save");
    /// <summary>
    /// Reports two actions at once, the clipboard copy and the download, so it fits only a flow
    /// that does both.
    /// </summary>
    public static readonly GameText save_copied_to_clipboard_and_downloading = GameText.Add("Save copied to clipboard and downloading...");
    /// <summary>
    /// As with the sale countdown, the unit has to come with the value.
    /// </summary>
    public static readonly GameText save_duration_s = GameText.Add("Save duration: %s");
    public static readonly GameText save_updated_succesfully = GameText.Add("Save updated successfully!");
    public static readonly GameText saved_from_s = GameText.Add("Saved from: %s");
    public static readonly GameText saving_is_currently_disabled = GameText.Add("Saving is currently disabled.");
    public static readonly GameText search = GameText.Add("Search");
    public static readonly GameText searching_for_old_cloud_save = GameText.Add("Searching for an old cloud save...");
    public static readonly GameText seasonal_events = GameText.Add("Seasonal Events");
    public static readonly GameText seasonal_quest = GameText.Add("Seasonal Quest");
    /// <summary>
    /// The unit exists as three separate texts because a wording cannot inflect itself: "sec" is
    /// the short form, "second" fits a count of 1 and "seconds" fits 5.
    /// </summary>
    public static readonly GameText sec = GameText.Add("sec");
    public static readonly GameText second = GameText.Add("second");
    public static readonly GameText seconds = GameText.Add("seconds");
    /// <summary>
    /// One passage of a longer explanation, as its opening word shows. The closing line breaks
    /// leave a blank line before whatever is appended, and without them the next passage would run
    /// straight on.
    /// </summary>
    public static readonly GameText second_you_can_find_the_rare_primal_bosses = GameText.Add("Second, you can find the rare Primal Bosses. Every boss after zone 100 has a chance to be Primal, and each one you defeat adds Hero Souls to your next Ascension.\n\n");
    /// <summary>
    /// The capitals are part of the string, so the English appears in upper case without the caller
    /// converting it.
    /// </summary>
    public static readonly GameText SELECT = GameText.Add("SELECT");
    public static readonly GameText select_a_duration = GameText.Add("Select a duration:");
    public static readonly GameText select_a_save_to_load_rename_or_delete = GameText.Add("Select a save to load, rename or delete.");
    public static readonly GameText send = GameText.Add("Send");
    public static readonly GameText server_timed_out_try_again_later = GameText.Add("Server timed out, try again later");
    public static readonly GameText settings = GameText.Add("Settings");
    public static readonly GameText show_browser_notifications_for_mercenary_updates_failed_zones_and_completed_clan_raids = GameText.Add("Show browser notifications for mercenary updates, failed zones and completed clan raids");
    public static readonly GameText shift = GameText.Add("Shift");
    public static readonly GameText shop = GameText.Add("Shop");
    public static readonly GameText shop_connection_failed = GameText.Add("Shop connection failed.");
    public static readonly GameText show_attention_icon_on_clan_tab = GameText.Add("Show attention icon on clan tab");
    public static readonly GameText show_damage_text = GameText.Add("Show damage text");
    public static readonly GameText show_entering_zone_text = GameText.Add("Show entering zone text");
    public static readonly GameText show_primal_souls_text = GameText.Add("Show primal souls text");
    public static readonly GameText show_relic_found_popups = GameText.Add("Show relic found popups");
    public static readonly GameText show_gold_text = GameText.Add("Show gold text");
    public static readonly GameText show_hze_on_roster = GameText.Add("Show HZE on Roster");
    public static readonly GameText show_individual_hero_dps = GameText.Add("Show individual hero DPS");
    public static readonly GameText show_zone_complete_text = GameText.Add("Show zone complete text");
    public static readonly GameText sign_in_failed = GameText.Add("Sign in failed.");
    public static readonly GameText sign_me_up = GameText.Add("Sign me up!");
    /// <summary>
    /// The sign-in texts come in pairs, one for progress and one for a timeout: general, Game
    /// Center and Play Store. The service is written into the sentence instead of being filled in,
    /// so a further service needs its own pair.
    /// </summary>
    public static readonly GameText signing_in = GameText.Add("Signing in...");
    public static readonly GameText signing_in_timed_out = GameText.Add("Signing in timed out.");
    public static readonly GameText signing_in_to_game_center = GameText.Add("Signing in to Game Center...");
    public static readonly GameText signing_in_to_game_center_timed_out = GameText.Add("Signing in to Game Center timed out.");
    public static readonly GameText signing_in_to_play_store = GameText.Add("Signing in to Play Store...");
    public static readonly GameText signing_in_to_play_store_timed_out = GameText.Add("Signing in to Play Store timed out.");
    public static readonly GameText signup_or_login = GameText.Add("Signup or Login");
    public static readonly GameText signup_to_receive_email_updates_about_vellmoor_and_other_tallowmere_games = GameText.Add("Signup to receive email updates about Vellmoor and other Tallowmere games!");
    public static readonly GameText skill_quests_completed_s = GameText.Add("Skill Quests Completed: %s");
    public static readonly GameText skins = GameText.Add("Skins");
    public static readonly GameText snowman_auto_zararid = GameText.Add("Snowman Auto Zararid");
    /// <summary>
    /// Appendix texts are read separately from the main list: TranslatorEntry.GetAll appends
    /// GameText.GetAppendix after GameText.GetAllText, so this text reaches the translators' table
    /// behind the main ones.
    /// </summary>
    public static readonly GameText somebody_else_has_that_user_name = GameText.AddToAppendix("Somebody else has that user name.");
    public static readonly GameText something_went_wrong_on_the_server = GameText.AddToAppendix("Something went wrong on the server. Please try again later.");
    public static readonly GameText sorry_ads_are_not_available_to_play_on_this_device = GameText.Add("Sorry, ads are not available to play on this device.");
    public static readonly GameText sorry_clans_are_currently_under_maintenance_right_now = GameText.Add("Sorry! Clans are currently under maintenance right now. Please try again later!");
    /// <summary>
    /// The first wording is for desktop and the second for mobile, and they differ only in the
    /// version they name, 1.0e12 against 2.7.1. Swapping the arguments would name the other
    /// platform's version. WTexts.weve_detected_a_save_file_from_flash_version pairs the same two
    /// versions, so change both texts together.
    /// </summary>
    public static readonly GameText sorry_we_could_not_detect_a_save_file_from_flash_version = GameText.AddForDesktopAndMobile(
        "Sorry, we could not detect a save file from version 1.0e12 on your device",
        "Sorry, we could not detect a save file from version 2.7.1 on your device");
    public static readonly GameText sort_by_unlock_order = GameText.Add("Sort by unlock order");
    public static readonly GameText sound = GameText.Add("Sound");
    public static readonly GameText sound_effects_enabled = GameText.Add("Sound effects enabled");
    /// <summary>
    /// The player sees "Confirm" although the member is called submit, so search for the member
    /// name when tracing the visible word back to its uses.
    /// </summary>
    public static readonly GameText submit = GameText.Add("Confirm");
    public static readonly GameText space = GameText.Add("Space");
    public static readonly GameText spend_s_rubies = GameText.Add("Spend %s Rubies?");
    /// <summary>
    /// The price comes first and the thing bought second: 50 and Skins give "Spend 50 Rubies on
    /// Skins?". Swapped values would still fill both slots but give nonsense.
    /// </summary>
    public static readonly GameText spend_s_rubies_on_s = GameText.Add("Spend %s Rubies on %s?");
    /// <summary>
    /// The regular wording comes first and the kid-friendly one second, so the drink's alcoholic
    /// name must stay in the first argument.
    /// </summary>
    public static readonly GameText spiked_nog = GameText.AddForRegularAndKidFriendly(
        "Spiked Nog",
        "Eggnog");
    /// <summary>
    /// Both wordings need exactly one %s, because the same value has to fit whichever is shown: 3
    /// gives "Spiked Nog: 3" or "Eggnog: 3".
    /// </summary>
    public static readonly GameText spiked_nog_s = GameText.AddForRegularAndKidFriendly(
        "Spiked Nog: %s",
        "Eggnog: %s");
    public static readonly GameText start_quest = GameText.Add("Start Quest");
    public static readonly GameText start_import = GameText.Add("Start Import");
    public static readonly GameText starting_game = GameText.Add("Starting game...");
    /// <summary>
    /// Kept apart from the longer "Statistics" so that the short form can have a translation of its
    /// own length.
    /// </summary>
    public static readonly GameText stats = GameText.Add("Stats");
    public static readonly GameText statistics = GameText.Add("Statistics");
    public static readonly GameText subscribe = GameText.Add("Subscribe");
    public static readonly GameText success = GameText.Add("Success!");
    public static readonly GameText summer_sale = GameText.Add("Summer Sale!");
    public static readonly GameText summon_a_new_ancient = GameText.Add("Summon a new Ancient");
    public static readonly GameText summon_all = GameText.Add("Summon All");
    public static readonly GameText summon_all_ancients = GameText.Add("Summon All Ancients");
    public static readonly GameText summon_all_remaining_ancients_for_s_hero_souls = GameText.Add("Summon all remaining ancients for %s Hero Souls.");
    /// <summary>
    /// Differs from the next text only by the word "New". They are still two entries for the
    /// translators, since entries are told apart by their full wording.
    /// </summary>
    public static readonly GameText summon_ancient = GameText.Add("Summon Ancient");
    public static readonly GameText summon_new_ancient = GameText.Add("Summon New Ancient");
    public static readonly GameText super_clicks = GameText.Add("Super Clicks");
    public static readonly GameText support_info_copied_to_clipboard = GameText.Add("Support info copied to clipboard.");
    public static readonly GameText swap = GameText.Add("Swap");
    public static readonly GameText switch_focus = GameText.Add("Switch Focus");
}
