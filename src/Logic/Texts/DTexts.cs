/*
 * Provides texts about damage, de-gilding, destroying items and the questions asked before a
 * reset, as GameText fields set once at class initialisation. Several are pieces and not whole
 * sentences, so the code that shows them has to choose between forms or join them to something
 * else. Percent signs need attention here: some belong to a %s mark and others are plain text the
 * player reads.
 */
namespace Logic.Texts;

public static class DTexts
{
    public static readonly GameText d = GameText.Add("d");
    public static readonly GameText damage = GameText.Add("Damage");
    public static readonly GameText damage_done = GameText.Add("Damage Done");
    public static readonly GameText damage_per_click = GameText.Add("Damage Per Click");
    public static readonly GameText damage_per_second_your_heroes_deal_this_much_damage_every_second_automatically = GameText.Add("Damage per second. Your heroes deal this much damage every second, automatically.");
    /// <summary>
    /// One value, shown against a limit of 20 that is fixed in the text: 7 reads "7 / 20". A
    /// changed limit has to be changed here too.
    /// </summary>
    public static readonly GameText dark_rituals_used_this_ascension_s_out_of_20 = GameText.Add("Dark Rituals Used This Ascension: %s / 20");
    public static readonly GameText dark_rituals_used_this_world_s_times = GameText.Add("Dark Rituals Used This World: +%s times");
    public static readonly GameText data_successfully_saved = GameText.Add("Data successfully saved.");
    /// <summary>
    /// Singular and plural are separate texts and neither looks at a number, so the caller chooses:
    /// this one for 1, days for 3.
    /// </summary>
    public static readonly GameText day = GameText.Add("day");
    public static readonly GameText days = GameText.Add("days");
    public static readonly GameText dead = GameText.Add("Dead!");
    /// <summary>
    /// The level 105 is written out, so this hint goes stale if the unlocking level moves.
    /// </summary>
    public static readonly GameText defeat_level_105_to_unlock_hero_souls = GameText.Add("Defeat level 105 to unlock Hero Souls.");
    public static readonly GameText defeated_excl = GameText.Add("Defeated!");
    public static readonly GameText degild = GameText.Add("De-gild");
    public static readonly GameText delete = GameText.Add("Delete");
    public static readonly GameText demigod = GameText.Add("Demigod");
    public static readonly GameText demigod_plus_s = GameText.Add("Demigod + %s");
    public static readonly GameText destroy_all_items_in_junk_pile_to_gain_forge_cores = GameText.Add("Destroy all items in Junk Pile to gain Forge Cores");
    /// <summary>
    /// Asks for consent and names the amount, whereas
    /// destroy_all_items_in_junk_pile_to_gain_forge_cores describes the action without a number.
    /// The amount shown should be the one paid out.
    /// </summary>
    public static readonly GameText destroy_all_relics_in_junk_pile_and_receive_s_forge_cores = GameText.Add("Destroy all Relics in Junk Pile and receive %s Forge Cores?");
    /// <summary>
    /// Takes two values: the Hero Souls given back, then the free respecs left. The 75% is plain
    /// text, so the first value has to be already reduced: 1,000 spent means passing 750.
    /// </summary>
    public static readonly GameText destroy_all_your_ancients_and_get_back_hero_souls = GameText.Add("Destroy all your ancients, and get back 75% (%s Hero Souls) spent on them. Free respecs: %s.");
    /// <summary>
    /// Unlike the text for ancients, this one names no percentage: %s is the full number of Ancient
    /// Souls spent on Outsiders.
    /// </summary>
    public static readonly GameText destroy_all_your_outsiders_and_get_back_the_ancient_souls_spent_on_them = GameText.Add("Destroy all your Outsiders, and get back the %s Ancient Souls spent on them.");
    public static readonly GameText disable_device_sleep = GameText.Add("Disable device sleep");
    public static readonly GameText disband = GameText.Add("Disband");
    public static readonly GameText dmg = GameText.Add("DMG");
    public static readonly GameText do_not_show_this_again = GameText.Add("Do not show this again.");
    /// <summary>
    /// Regular wording first, kid-friendly second. Both ask about the same action, so the answer
    /// means the same in either.
    /// </summary>
    public static readonly GameText do_you_want_to_bury_this_mercenary = GameText.AddForRegularAndKidFriendly(
        "Do you want to bury this mercenary?",
        "Do you want to lose this mercenary?");
    public static readonly GameText do_you_wish_to_ascend = GameText.Add("Do you wish to ascend?");
    public static readonly GameText do_you_wish_to_transcend = GameText.Add("Do you wish to transcend?");
    public static readonly GameText doubles_the_effect_of_the_next_skill_you_use = GameText.Add("Doubles the effect of the next skill you use.");
    /// <summary>
    /// "Doing so" points back to an earlier sentence, so this warning makes sense after a text that
    /// names the action.
    /// </summary>
    public static readonly GameText doing_so_will_overwrite_your_current_save_data = GameText.Add("Doing so will overwrite your current save data!");
    public static readonly GameText done = GameText.Add("Done");
    public static readonly GameText donezo = GameText.Add("Donezo!");
    /// <summary>
    /// One value, followed by a percent sign that is meant to be read: 40 should give "Downloading
    /// assets: 40% complete". Pass the number without a sign of its own.
    /// </summary>
    public static readonly GameText downloading_assets_s_complete = GameText.Add("Downloading assets: %s% complete");
    public static readonly GameText DPS = GameText.Add("DPS");
    /// <summary>
    /// Ends in a colon and a space, ready for a value to be joined on. Trimming the space would
    /// glue the two together; dps_s has the place for the value built in.
    /// </summary>
    public static readonly GameText dps_ = GameText.Add("DPS: ");
    public static readonly GameText dps_s = GameText.Add("DPS: %s");
    public static readonly GameText due_to_recent_changes_to_the_game_you_have_been_automatically_transcended = GameText.Add("Due to recent changes to the game, you have been automatically transcended.");
    public static readonly GameText duration = GameText.Add("Duration");
    /// <summary>
    /// The tail of a sentence, with a small first letter and a closing exclamation mark, so
    /// something has to be put in front of it.
    /// </summary>
    public static readonly GameText during_this_timelapse = GameText.Add("during this timelapse!");
    /// <summary>
    /// Names the layout of the value as well as the value: ninety minutes belongs beside it as
    /// 1:30:00.
    /// </summary>
    public static readonly GameText duration_hms = GameText.Add("Duration H:M:S");
    public static readonly GameText duration_s = GameText.Add("Duration: %s");
}
