/*
 * Holds the fixed English texts whose member names begin with U, mainly about unlocking, updating
 * the game and using items. The static initializers create each GameText once, when the class is
 * initialized. One text goes to the appendix, and the others are added with GameText.Add.
 */
namespace Logic.Texts;

public static class UTexts
{
    public static readonly GameText ui_sounds_enabled = GameText.Add("UI sounds enabled");
    public static readonly GameText U_LOSE = GameText.Add("U LOSE");
    public static readonly GameText unable_to_save_due_to_previous_load_error = GameText.Add("Unable to save due to previous load error.");
    public static readonly GameText undecided = GameText.Add("Undecided");
    public static readonly GameText uncommon = GameText.Add("Uncommon");
    public static readonly GameText unexpected_error = GameText.Add("Unexpected Error");
    public static readonly GameText unknown = GameText.Add("Unknown");
    public static readonly GameText unlock = GameText.Add("Unlock");
    /// <summary>
    /// Ends in a space so that a level can be appended directly: 25 gives "Lvl 25" on the second
    /// line.
    /// </summary>
    public static readonly GameText unlock_n_lvl = GameText.Add("Unlock\nLvl ");
    public static readonly GameText unlocked_by_s = GameText.Add("Unlocked by %s");
    public static readonly GameText unlocked_by_upgrading_ = GameText.Add("Unlocked by upgrading ");
    /// <summary>
    /// The skill's name fills the quoted slot and its description follows after a blank line, so
    /// pass the name without quotes.
    /// </summary>
    public static readonly GameText unlocks_the_s_skill_n_n_s = GameText.Add("Unlocks the '%s' skill:\n\n%s");
    public static readonly GameText update_to_claim_s_more_rewards = GameText.Add("Update the game to claim %s more reward(s)!");
    public static readonly GameText update_the_game_to_enable_cloud_backups = GameText.Add("Update the game to enable cloud backups");
    public static readonly GameText update_the_game_to_load_this_save = GameText.AddToAppendix("Update the game to load this save.");
    public static readonly GameText unicorn_auto_zararid = GameText.Add("Unicorn Auto Clucker");
    public static readonly GameText updated_at_s = GameText.Add("Updated at: %s");
    /// <summary>
    /// The two %s slots come before the %d, which holds the number of forge cores, so the cost is
    /// the last value.
    /// </summary>
    public static readonly GameText upgrade_s_s_for_s_forge_cores = GameText.Add("Upgrade %s %s for %d forge cores?");
    public static readonly GameText upgrades_purchased_s = GameText.Add("Upgrades Purchased: %s");
    public static readonly GameText uploading_cloud_backup = GameText.Add("Uploading cloud backup...");
    public static readonly GameText USE = GameText.Add("USE");
    /// <summary>
    /// Takes the one to resurrect first and the number of canes held second.
    /// </summary>
    public static readonly GameText use_a_candy_can_to_resurrect_s = GameText.Add("Use a Candy Cane to resurrect %s?\n(Candy Canes: %s)");
    /// <summary>
    /// The 100% is fixed wording. The slots take the Hero Souls returned and then the free respecs:
    /// 500 and 2 give "(500 Hero Souls)" and "Free respecs: 2."
    /// </summary>
    public static readonly GameText use_a_free_respec_to_destroy_all_your_ancients = GameText.Add("Use a free respec to destroy all your ancients, and get back 100% (%s Hero Souls) spent on them. Free respecs: %s.");
    public static readonly GameText use_full_screen_mode = GameText.Add("Use full screen mode");
}
