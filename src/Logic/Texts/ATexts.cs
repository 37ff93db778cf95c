/*
 * Holds player-visible texts, such as labels, questions and notices, as ready-made GameText
 * values. One initialiser per field calls a GameText factory, in the order the fields stand, and
 * readonly keeps the result from being replaced later. With no static constructor, the runtime may
 * run these initialisers at or before the first use of a field, so nothing should depend on the
 * exact moment. Users name a field, as SaveTrouble does with one from ITexts, so wording can
 * change without touching them. A %s marks where a value belongs, and its number and order are a
 * contract with whoever fills it.
 */
namespace Logic.Texts;

public static class ATexts
{
    /// <summary>
    /// The text stops right after the pound sign, so a number has to be joined on by the user of
    /// the text; there is no %s to fill.
    /// </summary>
    public static readonly GameText a_pound = GameText.Add("A #");
    public static readonly GameText a_mercenary_completed_their_quest = GameText.Add("A mercenary completed their quest!");
    /// <summary>
    /// The first wording is the regular one and the second the kid-friendly one. Both describe the
    /// same event, so a change of meaning has to be made in both, and swapping the arguments would
    /// show death to the wrong audience.
    /// </summary>
    public static readonly GameText a_mercenary_died_on_their_quest = GameText.AddForRegularAndKidFriendly(
        "A mercenary died on their quest!",
        "A mercenary got lost on their quest!");
    /// <summary>
    /// Goes through AddToAppendix where its neighbours use Add. The two are separate entry points
    /// of GameText, so keep the call as it is when only the wording changes.
    /// </summary>
    public static readonly GameText a_new_mail_is_on_its_way = GameText.AddToAppendix("A new mail is on its way.");
    public static readonly GameText a_newer_version_of_this_save_exists_in_the_cloud = GameText.Add("A newer version of this save exists in the cloud. Open Cloud Saves to load the newer one.");
    /// <summary>
    /// The limit of 8 is written into the sentence and isn't filled in, so it has to be edited by
    /// hand if the accepted password length changes.
    /// </summary>
    public static readonly GameText a_password_needs_at_least_8_characters = GameText.AddToAppendix("A password needs at least 8 characters.");
    /// <summary>
    /// The color tags are markup inside the text, in two opening and closing pairs. An edit or a
    /// translation has to keep each pair whole, or the colour runs on or the tag shows up as
    /// letters.
    /// </summary>
    public static readonly GameText a_special_skin_from_gallowmarch = GameText.Add("A special skin from Gallowmarch (game) that you can acquire for free through Tallowmere <color=#00fff9>Points Shop</color>, by creating a <color=#00fff9>Tallowmere account</color> and stacking points.");
    /// <summary>
    /// States the whole rule for a user name: length 3 to 30, made of letters, digits, hyphen or
    /// underscore. By this wording "ab" is too short and "a_b" fits. The check that applies the
    /// rule has to agree with it.
    /// </summary>
    public static readonly GameText a_user_name_has_3_to_30_letters = GameText.AddToAppendix("A user name has 3 to 30 letters, digits, - or _.");
    public static readonly GameText accept = GameText.Add("Accept");
    public static readonly GameText accept_and_continue = GameText.Add("Accept and Continue");
    public static readonly GameText accept_and_play_now = GameText.Add("Accept and Play Now");
    public static readonly GameText ACHIEVEMENT = GameText.Add("ACHIEVEMENT:");
    public static readonly GameText achievements = GameText.Add("Achievements");
    public static readonly GameText acquired_from_present_during_the_merry_yulbright_event = GameText.Add("Acquired from a present during the \"Merry Yulbright\" event.");
    public static readonly GameText acquired_through_boxy_and_plimsy_auto_zararid_dlc_on_steam = GameText.Add("Acquired through the \"Boxy and Plimsy Auto Zararid\" DLC on Steam.");
    public static readonly GameText acquired_through_red_nose_hartwhisk_dlc_on_steam = GameText.Add("Acquired through the \"Red Nose Hartwhisk\" DLC on Steam.");
    public static readonly GameText acquired_through_turkey_auto_clucker_dlc_on_steam = GameText.Add("Acquired through the \"Turkey Auto Clucker\" DLC on Steam.");
    public static readonly GameText acquired_through_unicorn_auto_clucker_dlc_on_steam = GameText.Add("Acquired through the \"Unicorn Auto Clucker\" DLC on Steam.");
    public static readonly GameText acquired_through_whelpling_auto_clucker_dlc_on_steam = GameText.Add("Acquired through the \"Whelpling Auto Clucker\" DLC on Steam.");
    public static readonly GameText acquired_through_zombie_auto_zararid_dlc_on_steam = GameText.Add("Acquired through the \"Zombie Auto Zararid\" DLC on Steam.");
    /// <summary>
    /// The rate of 10 clicks per second is plain text, so it doesn't follow a change in game
    /// balance.
    /// </summary>
    public static readonly GameText activates_a_temporary_auto_zararid_which_automatically_performs_10_clicks_per_second = GameText.Add("Activates a temporary Auto Zararid, which automatically performs 10 clicks per second.");
    public static readonly GameText ads_available = GameText.Add("Ads Available");
    public static readonly GameText advanced_help = GameText.Add("Advanced Help");
    public static readonly GameText all_raids_completed_come_back_tomorrow = GameText.Add("All raids completed! Come back tomorrow.");
    public static readonly GameText all_skills_activated = GameText.Add("All skills activated");
    public static readonly GameText allow_auto_join = GameText.Add("Allow Auto Join");
    public static readonly GameText also_available_on_these_platforms = GameText.Add("Also available on these platforms:");
    public static readonly GameText always_use_scientific_notation = GameText.Add("Always use scientific notation");
    public static readonly GameText am_i_getting_sent_out_again = GameText.Add("Am I getting sent out again?");
    public static readonly GameText am_i_missing_any_limbs = GameText.Add("Am I missing any limbs?");
    /// <summary>
    /// Takes four values in this order: time of the last save, highest zone, activity count of the
    /// cloud save, activity count of the current game. Two of them are counts that look alike, so
    /// swapping them gives a believable but false comparison just before the player replaces a
    /// game.
    /// </summary>
    public static readonly GameText an_old_cloud_save_was_found = GameText.Add("An old cloud save was found.\n\nLast saved: %s\nHighest zone: %s\nActivity count: %s (current game: %s)\n\nRestoring will replace your current game.");
    public static readonly GameText ancients = GameText.Add("Ancients");
    public static readonly GameText ancient_level_s = GameText.Add("Ancient Level: %s");
    public static readonly GameText ancient_souls = GameText.Add("Ancient Souls");
    public static readonly GameText ancient_souls_are_gained_by_sacrificing_hero_souls = GameText.Add("Ancient Souls are gained by sacrificing Hero Souls.");
    public static readonly GameText ancient_souls_can_be_fed_to_outsiders = GameText.Add("Ancient Souls can be fed to Outsiders.");
    /// <summary>
    /// The field name says clickers while the player reads Zararids. The same holds for the
    /// auto_clickers fields further down, so look up a phrase seen on screen by its text and not by
    /// its field name.
    /// </summary>
    public static readonly GameText animated_auto_clickers = GameText.Add("Animated Auto Zararids");
    public static readonly GameText animated_monsters = GameText.Add("Animated monsters");
    public static readonly GameText announcement = GameText.Add("Announcement");
    public static readonly GameText another_of_your_games_has_claimed_this_reward = GameText.AddToAppendix("Another of your games has claimed this reward.");
    /// <summary>
    /// The name ends in "lost" but the player reads "reset". The string is what counts, and the
    /// name is just the handle that code uses.
    /// </summary>
    public static readonly GameText any_unspent_immortal_souls_and_uncollected_rewards_will_be_lost = GameText.Add("Any unspent immortal souls and uncollected rewards will reset.");
    public static readonly GameText append_current_date_and_time_to_saved_files = GameText.Add("Append current date and time to saved files");
    public static readonly GameText arcane = GameText.Add("Arcane");
    public static readonly GameText are_you_sure_you_want_to_ascend = GameText.Add("Are you sure you want to Ascend?");
    /// <summary>
    /// The one %s is the hero to be de-gilded. The price of 2 Hero Souls is fixed in the sentence
    /// and has to match what is charged.
    /// </summary>
    public static readonly GameText are_you_sure_you_want_to_degild = GameText.Add("Are you sure you want to de-gild %s, and get another random Gilded Hero for 2 Hero Souls?");
    public static readonly GameText are_you_sure_you_want_to_delete_this_cloud_save = GameText.Add("Are you sure you want to delete this cloud save?");
    public static readonly GameText are_you_sure_you_want_to_destroy_all_items_in_your_junk_pile = GameText.Add("Are you sure you want to destroy all items in your Junk Pile? You will get %s Forge Cores.");
    /// <summary>
    /// Here %s is the refund in Hero Souls, so it has to be worked out before the question is asked
    /// and equal what the player then receives.
    /// </summary>
    public static readonly GameText are_you_sure_you_want_to_destroy_your_ancients = GameText.Add("Are you sure you want to destroy your ancients? You will get back %s Hero Souls.");
    public static readonly GameText are_you_sure_you_want_to_disband_clan = GameText.Add("Are you sure you want to disband clan?");
    public static readonly GameText are_you_sure_you_want_to_hard_reset = GameText.Add("Are you sure you want to Hard Reset? You will NOT get any Hero Souls!");
    public static readonly GameText are_you_sure_you_want_to_leave_the_clan = GameText.Add("Are you sure you want to leave the clan?");
    public static readonly GameText are_you_sure_you_want_to_permanently_remove_s = GameText.Add("Are you sure you want to permanently remove %s?");
    public static readonly GameText are_you_sure_you_want_to_respec_your_class = GameText.Add("Are you sure you want to respec your class?");
    /// <summary>
    /// Mixes a fixed price with a filled-in name: 80 is part of the text, and %s is what gets
    /// boosted. A value for the price has no place to go.
    /// </summary>
    public static readonly GameText are_you_sure_you_want_to_spend_80_hero_souls_to_boost_s = GameText.Add("Are you sure you want to spend 80 Hero Souls to Boost %s?");
    /// <summary>
    /// The first wording is for desktop and the second for mobile, and they differ in more than
    /// style: the mobile one has a %s for the member while the desktop one has none. Code that
    /// fills in the name has to work with both.
    /// </summary>
    public static readonly GameText are_you_sure_you_would_like_to_kick_this_member = GameText.AddForDesktopAndMobile(
        "Are you sure you would like to kick this member?",
        "You are going to kick\n%s\nfrom the clan. Are you sure?");
    public static readonly GameText are_you_sure_you_would_like_to_promote_this_member_to_clan_leader = GameText.Add("Are you sure you would like to promote this member to clan leader?");
    /// <summary>
    /// The suffix keeps the name legal, since a bare "as" is a C# keyword and can't name a field
    /// without an @ in front.
    /// </summary>
    public static readonly GameText as_abbr = GameText.Add("As");
    /// <summary>
    /// The plus sign belongs to the text, so the value goes in without one: 12 reads "Ascend for
    /// +12", while "+12" would show two signs.
    /// </summary>
    public static readonly GameText ascend_for_s = GameText.Add("Ascend for +%s");
    public static readonly GameText ascend_to_unlock_mercenaries = GameText.Add("Ascend to unlock Mercenaries!");
    /// <summary>
    /// Ends at the pound sign and leaves the number to be appended, unlike
    /// ASCENSIONS_IN_TRANSCENSION_POUND_S, which has a %s after its own pound sign.
    /// </summary>
    public static readonly GameText ascension_pound = GameText.Add("Ascension #");
    public static readonly GameText ascensions = GameText.Add("Ascensions");
    public static readonly GameText ASCENSIONS_IN_TRANSCENSION_POUND_S = GameText.Add("ASCENSIONS IN TRANSCENSION #%s");
    public static readonly GameText assign_clan_master = GameText.Add("Assign Clan Master");
    public static readonly GameText ate_bad_food = GameText.Add("Ate bad food.");
    public static readonly GameText auto_zararid = GameText.Add("Auto Zararid");
    public static readonly GameText auto_zararid_default = GameText.Add("Auto Zararid (default)");
    public static readonly GameText auto_zararid_skins = GameText.Add("Auto-Zararid Skins:");
    public static readonly GameText auto_clickers = GameText.Add("Auto Zararids");
    /// <summary>
    /// Two values with a slash between them, the active count first: 3 and 5 read "Auto Zararids
    /// Active: 3 / 5".
    /// </summary>
    public static readonly GameText auto_clickers_active_s_s = GameText.Add("Auto Zararids Active: %s / %s");
    public static readonly GameText auto_clickers_are_permanent = GameText.Add("Auto Zararids are permanent.");
    public static readonly GameText auto_clickers_can_be_used_to = GameText.Add("Auto Zararids can be used to click on monsters, level up heroes, buy upgrades and activate skills for you.");
    public static readonly GameText auto_clickers_placed_on_monsters_stack_unlimitedly = GameText.Add("Auto Zararids placed on monsters stack unlimitedly.");
    public static readonly GameText auto_clicks_per_second_s = GameText.Add("Auto Clicks Per Second: %s");
    /// <summary>
    /// The gap needs a word for the state, already in the player's language. A bare bool would read
    /// "Auto-Progress is currently True."
    /// </summary>
    public static readonly GameText auto_progress_is_currently_s = GameText.Add("Auto-Progress is currently %s.");
    /// <summary>
    /// The wordings differ in "killing" against "defeating". Both also say that a click changes to
    /// farm, so they describe the state before the click and have to change together if the click
    /// does something else.
    /// </summary>
    public static readonly GameText automatically_try_to_go_to_the_highest_zone_after_killing_monsters = GameText.AddForRegularAndKidFriendly(
        "Automatically try to go to highest zone after killing monsters. Click to change to farm.",
        "Automatically try to go to highest zone after defeating monsters. Click to change to farm.");
}
