/*
 * Registers the texts filed under N, such as dialog answers, notices and previews of what comes
 * next. Nothing here has a variant, so a handle leads to the same English text on every display
 * and in either mode. Two entries belong to the appendix and are interleaved with the catalogue
 * texts; they share the run of indexes but not the list that GetAllText returns.
 */
namespace Logic.Texts;

public static class NTexts
{
    public static readonly GameText name = GameText.Add("Name");
    public static readonly GameText name_cannot_be_blank = GameText.Add("Name cannot be blank.");
    /// <summary>
    /// States the limit as fixed wording and enforces nothing; if the permitted length changes,
    /// this text must change too.
    /// </summary>
    public static readonly GameText name_cannot_exceed_30_characters = GameText.Add("Name cannot exceed 30 characters.");
    public static readonly GameText new_mercenary = GameText.Add("New Mercenary");
    public static readonly GameText news = GameText.Add("News");
    /// <summary>
    /// The two spaces before the placeholder are part of the wording. EscapeCell marks spaces only
    /// at the edges of a text, so translators see these as ordinary spaces.
    /// </summary>
    public static readonly GameText next_ancient_soul_s = GameText.Add("Next AS:  %s");
    /// <summary>
    /// Lays itself out over several lines: a heading, an indented amount and an empty line at the
    /// end. Translators get "Next Ancient Soul:[br]    %s Hero Souls[br][br]", with the indent left
    /// as four plain spaces because it is not at an edge.
    /// </summary>
    public static readonly GameText next_ancient_soul_s_hero_souls = GameText.Add("Next Ancient Soul:\n    %s Hero Souls\n\n");
    public static readonly GameText next_fight_in_s = GameText.Add("Next fight in %s");
    public static readonly GameText next_level_ = GameText.Add("Next Level: ");
    /// <summary>
    /// Registered in the appendix, so it is absent from GetAllText although catalogue texts
    /// surround it.
    /// </summary>
    public static readonly GameText next_tab = GameText.AddToAppendix("Next Tab");
    public static readonly GameText NICE_TRY = GameText.Add("NICE TRY");
    public static readonly GameText no = GameText.Add("No");
    public static readonly GameText no_cloud_backup_yet = GameText.Add("No cloud backup yet");
    public static readonly GameText no_old_cloud_save_was_found = GameText.Add("No old cloud save was found for this account.");
    public static readonly GameText note_this_setting_may_drain_your_devices_battery_faster = GameText.Add("Note: This setting may drain your device's battery faster.");
    public static readonly GameText no_automatic_advance_click_to_change_to_progression_mode = GameText.Add("No automatic advance. Click to change to Progression Mode.");
    public static readonly GameText no_clan_was_found = GameText.AddToAppendix("No clan was found.");
    public static readonly GameText no_maximum_level = GameText.Add("No maximum level");
    public static readonly GameText no_raid_completed = GameText.Add("No raid completed.");
    public static readonly GameText no_rewards_to_claim = GameText.Add("No rewards to claim right now.");
    public static readonly GameText none = GameText.Add("None");
    public static readonly GameText noob = GameText.Add("Noob");
    public static readonly GameText NOPE = GameText.Add("NOPE");
    public static readonly GameText normal_quest_rewards = GameText.Add("Normal quest rewards");
    public static readonly GameText normal_zone = GameText.Add("Normal Zone");
    public static readonly GameText not_enough_rubies = GameText.Add("Not enough rubies.");
    public static readonly GameText not_enough_souls = GameText.Add("Not Enough Souls!");
    public static readonly GameText not_today = GameText.Add("Not today!");
    /// <summary>
    /// The zone number is fixed wording, and its commas cause EscapeCell to put the cell in quotes.
    /// </summary>
    public static readonly GameText note_quick_ascensions_do_not_grant_hero_souls_for_bosses_after_zone_1000000 = GameText.Add("Note: Quick Ascensions do not grant Hero Souls for bosses after zone 1,000,000.");
    public static readonly GameText notifications = GameText.Add("Notifications");
    public static readonly GameText notifications_do_not_appear_to_be_supported_on_this_browser = GameText.Add("Notifications do not appear to be supported on this browser.");
    public static readonly GameText now = GameText.Add("now");
}
