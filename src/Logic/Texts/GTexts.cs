/*
 * Registers the game's fixed English texts filed under G and keeps a handle to each. The field
 * initializers run from top to bottom when GameText.RegisterTables forces this class's constructor
 * at module start, and every call appends one entry to the registry the tables share, so the line
 * order here is the order in the catalogue. Turning a handle into a string asks Localizer for the
 * text at that moment, by its English wording. All entries here are plain ones, with neither a
 * mobile nor a kid-friendly variant.
 */
namespace Logic.Texts;

public static class GTexts
{
    /// <summary>
    /// The trailing space belongs to the text and to the wording its translation is looked up by,
    /// so a value can be appended directly. EscapeCell shows it to translators as Gained[nbsp].
    /// </summary>
    public static readonly GameText gained_ = GameText.Add("Gained ");
    public static readonly GameText gained_s = GameText.Add("Gained %s");
    public static readonly GameText game_center = GameText.Add("Game Center");
    public static readonly GameText game_data_loaded_initializing_controllers = GameText.Add("Game data loaded. Initializing controllers...");
    public static readonly GameText game_file_copied_to_system_clipboard = GameText.Add("Game file copied to system clipboard.");
    public static readonly GameText game_from_s = GameText.Add("Game from %s");
    public static readonly GameText game_version_s = GameText.Add("Game version: %s");
    public static readonly GameText gameplay = GameText.Add("Gameplay");
    /// <summary>
    /// Only the price is passed in; the 4 is fixed wording and has to be kept in step with the
    /// number of choices by hand.
    /// </summary>
    public static readonly GameText get_4_new_choices_for_s_hero_souls = GameText.Add("Get 4 new choices for %s Hero Souls.");
    public static readonly GameText get_more = GameText.Add("Get More");
    public static readonly GameText get_more_excl = GameText.Add("Get More!");
    public static readonly GameText get_more_rubies = GameText.Add("Get More Rubies");
    public static readonly GameText get_3_relics = GameText.Add("Get 3 Relics");
    public static readonly GameText get_3_more_relics_now_excl = GameText.Add("Get 3 more Relics now!");
    public static readonly GameText get_your_gold = GameText.Add("Get Your Gold!");
    public static readonly GameText gild_damage_bonus_ = GameText.Add("Gild Damage Bonus: ");
    public static readonly GameText gilded = GameText.Add("Gilded");
    /// <summary>
    /// Ends in a space that the field name does not show, ready for a value to follow.
    /// </summary>
    public static readonly GameText gilded_bonus = GameText.Add("Gilded Bonus ");
    public static readonly GameText gilded_heros_get_50_percent_more_damage = GameText.Add("Gilded Heroes get +50% more damage, and have a new look.");
    /// <summary>
    /// Needs one value, though the name does not say so: with 3 the text ends in (3 Remaining).
    /// </summary>
    public static readonly GameText give_this_mercenary_a_new_random_name = GameText.Add("Give this mercenary a new, random name? (%s Remaining)");
    public static readonly GameText go_visit_gallowmarch_and_play_the_demo = GameText.Add("Go visit Gallowmarch and play the demo!");
    public static readonly GameText gold = GameText.Add("Gold");
    public static readonly GameText gold_balance = GameText.Add("Gold balance:");
    public static readonly GameText gold_gain_gold_by_defeating_monsters = GameText.Add("Gold. Gain gold by defeating monsters.");
    public static readonly GameText gold_gained_s = GameText.Add("Gold Gained: %s");
    public static readonly GameText gold_gained_in_last_60_seconds_s = GameText.Add("Gold Gained in Last 60 Seconds: %s");
    public static readonly GameText gold_quests_completed_s = GameText.Add("Gold Quests Completed: %s");
    public static readonly GameText gold_s = GameText.Add("Gold: %s");
    public static readonly GameText gold_notifications = GameText.Add("Gold notifications");
    public static readonly GameText golden_clicks = GameText.Add("Golden Clicks");
    public static readonly GameText google_play = GameText.Add("Google Play");
    public static readonly GameText got_dysentery = GameText.Add("Got dysentery.");
    public static readonly GameText got_nothing_excl = GameText.Add("Got nothing!");
    public static readonly GameText grandmaster = GameText.Add("Grandmaster");
    public static readonly GameText graphics = GameText.Add("Graphics");
    public static readonly GameText great_success = GameText.Add("Great success!");
    public static readonly GameText greetings_and_salutations_to_you_the_controller_of = GameText.Add("Greetings and salutations to you, the controller of heroes!");
}
