/*
 * Registers the texts filed under M, from class descriptions and mercenary messages to settings
 * and statistics lines. The initializers run in line order and fill the registry that GameText
 * shares between the tables. Four fields about death or killing register a second, kid-friendly
 * wording right behind the regular one, and GameText picks between them whenever the text is read,
 * so callers use one handle and need not check the mode.
 */
namespace Logic.Texts;

public static class MTexts
{
    public static readonly GameText m = GameText.Add("m");
    public static readonly GameText mage = GameText.Add("Mage");
    public static readonly GameText mages_are_masters_of_magic_who_specialize_in_arcane_damage = GameText.Add("Mages are masters of magic who specialize in arcane damage.");
    public static readonly GameText manage = GameText.Add("Manage");
    public static readonly GameText manage_privacy_settings = GameText.Add("Manage Privacy");
    public static readonly GameText master = GameText.Add("Master");
    public static readonly GameText MAX = GameText.Add("MAX");
    public static readonly GameText maximum_level_ = GameText.Add("Maximum level: ");
    public static readonly GameText MAYBE_NEXT_TIME = GameText.Add("MAYBE NEXT TIME");
    public static readonly GameText member = GameText.Add("Member");
    public static readonly GameText members = GameText.Add("Members");
    public static readonly GameText merc_down = GameText.Add("Merc down!");
    public static readonly GameText mercenary_died_excl = GameText.AddForRegularAndKidFriendly(
        "Mercenary Died!",
        "Mercenary got lost!");
    public static readonly GameText mercenaries = GameText.Add("Mercenaries");
    /// <summary>
    /// Both wordings hold the same single placeholder. They have to agree on that, since the caller
    /// passes the same values without knowing which wording is chosen: 4 gives "Mercenaries Buried:
    /// 4" or "Mercenaries Lost: 4".
    /// </summary>
    public static readonly GameText mercenaries_buried_s = GameText.AddForRegularAndKidFriendly(
        "Mercenaries Buried: %s",
        "Mercenaries Lost: %s");
    public static readonly GameText mercenaries_revived_s = GameText.AddForRegularAndKidFriendly(
        "Mercenaries Revived: %s",
        "Mercenaries Returned: %s");
    public static readonly GameText mercenary_notifications = GameText.Add("Mercenary notifications");
    public static readonly GameText mercenary_quests = GameText.Add("Mercenary Quests");
    /// <summary>
    /// The quotation marks are part of the text. For the translators' table EscapeCell doubles them
    /// and wraps the cell, which gives """Merry Yulbright"" Event".
    /// </summary>
    public static readonly GameText merry_yulbright_event = GameText.Add("\"Merry Yulbright\" Event");
    public static readonly GameText message_board = GameText.Add("Message Board");
    public static readonly GameText metal_detector = GameText.Add("Metal Detector");
    /// <summary>
    /// The minus sign stands in the text, so the amount is passed as a positive number: 5 gives "-5
    /// Immortal Souls", while -5 would give two signs.
    /// </summary>
    public static readonly GameText minus_s_immortal_souls = GameText.Add("-%s Immortal Souls");
    public static readonly GameText minus_s_rubies = GameText.Add("-%s Rubies");
    /// <summary>
    /// Singular and plural are separate entries with no number in them; nothing here chooses
    /// between them, so the caller must do it by the count.
    /// </summary>
    public static readonly GameText minute = GameText.Add("minute");
    public static readonly GameText minutes = GameText.Add("minutes");
    public static readonly GameText mission_accomplished = GameText.Add("Mission accomplished!");
    public static readonly GameText mobile_saves_cannot_be_imported_into_this_version_of_the_game = GameText.Add("Mobile saves cannot be imported into this version of the game!");
    public static readonly GameText monster_kills_s = GameText.AddForRegularAndKidFriendly(
        "Monster Kills: %s",
        "Monsters Defeated: %s");
    public static readonly GameText monsters_are_stronger_now_that_youve_passed_zone_s = GameText.Add("Monsters are stronger now that you've passed zone %s!");
    public static readonly GameText monster_sounds_enabled = GameText.Add("Monster sounds enabled");
    public static readonly GameText most_clicks_per_second_s = GameText.Add("Most Clicks Per Second: %s");
    /// <summary>
    /// Expects a value although the field name lacks the s that marks the placeholder in the
    /// neighbouring statistics.
    /// </summary>
    public static readonly GameText most_critical_clicks_per_second = GameText.Add("Most Critical Clicks Per Second: %s");
    public static readonly GameText most_damage_dealt_to_last_immortal_s = GameText.Add("Most Damage Dealt to Last Immortal: %s");
    public static readonly GameText multi_level_to_every_nth_level = GameText.Add("Multi-level to every Nth level");
    public static readonly GameText multiply = GameText.Add("Multiply");
    /// <summary>
    /// The factor 1.05 and the limit of 20 are plain wording without placeholders. If the effect is
    /// rebalanced, this text has to be changed along with it.
    /// </summary>
    public static readonly GameText multiply_your_current_dps_by_1_05_for_the_duration_of_your_world = GameText.Add("Multiply your current DPS by 1.05 for the duration of your world. Stacks up to 20 times per Ascension.");
    public static readonly GameText music = GameText.Add("Music");
    public static readonly GameText music_enabled = GameText.Add("Music enabled");
    public static readonly GameText my_life_for_a_bun = GameText.Add("My life for a bun!");
    public static readonly GameText mythical = GameText.Add("Mythical");
}
