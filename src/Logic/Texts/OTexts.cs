/*
 * Registers the texts filed under O, mostly button labels, settings and short notices. Their order
 * in the shared registry comes from their lines here and from the table's place in GameText's list
 * of tables. One entry goes to the appendix, and one brings a kid-friendly wording that is stored
 * directly after it.
 */
namespace Logic.Texts;

public static class OTexts
{
    public static readonly GameText off = GameText.Add("off");
    public static readonly GameText ok = GameText.Add("OK");
    public static readonly GameText ok_i_understand = GameText.Add("OK, I understand");
    public static readonly GameText ok_ill_keep_waiting = GameText.Add("OK, I'll keep waiting");
    public static readonly GameText okay = GameText.Add("Okay");
    public static readonly GameText on = GameText.Add("on");
    public static readonly GameText on_permanent_vacation = GameText.Add("On permanent vacation.");
    public static readonly GameText on_quest = GameText.Add("On Quest");
    public static readonly GameText once_per_day_an_individual_can_purchase_a_bonus_fight = GameText.Add("Once per day, an individual can purchase a bonus fight of the same level for the clan. This fight will reward rubies and immortal souls.");
    /// <summary>
    /// An appendix entry: it can be localized like the others but is reported by GetAppendix
    /// instead of GetAllText.
    /// </summary>
    public static readonly GameText only_the_clan_master_can_do_that = GameText.AddToAppendix("Only the clan master can do that.");
    public static readonly GameText only_your_best_score_will_count = GameText.Add("Only your best score will count.");
    public static readonly GameText open_all = GameText.Add("Open All");
    public static readonly GameText open_email_app = GameText.Add("Open email app");
    public static readonly GameText open_file_explorer_to_view_it = GameText.Add("Open file explorer to view it?");
    public static readonly GameText opens_a_menu_to_create_update_or_import_saves_from_cloud_online_saves_that_are_stored_online = GameText.Add("Opens a menu to create, update or import cloud saves (saves that are stored online).");
    public static readonly GameText options = GameText.Add("Options");
    public static readonly GameText or_select_a_save_to_import_overwrite = GameText.Add("Or select a save to import or overwrite:");
    /// <summary>
    /// Registered among these texts despite its first letter. Moving it to another table would
    /// change its index and its position in GetAllText.
    /// </summary>
    public static readonly GameText gallow_auto_zararid = GameText.Add("Gallow Auto Zararid");
    public static readonly GameText other = GameText.Add("Other");
    public static readonly GameText outsiders = GameText.Add("Outsiders");
    /// <summary>
    /// The second wording has no handle of its own; it is reached only through this one, while
    /// kid-friendly mode is on.
    /// </summary>
    public static readonly GameText OVERKILL = GameText.AddForRegularAndKidFriendly(
        "OVERKILL!",
        "OVEREASY!");
}
