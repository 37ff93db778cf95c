/*
 * Gathers texts about effective levels, codes and errors, exporting, and what a reset takes away.
 * The fields are set in their written order when the class is initialised and are read-only from
 * then on. Some texts state rules of the game in words, and nothing here ties them to the code
 * that applies those rules, so the two have to be kept in step by hand.
 */
namespace Logic.Texts;

public static class ETexts
{
    /// <summary>
    /// The +10% is plain text with no mark to fill, so it has to be edited if the bonus per Hero
    /// Soul changes.
    /// </summary>
    public static readonly GameText each_hero_soul_gives_you_plus_10_perc_to_all_damage = GameText.Add("Each Hero Soul gives you +10% to all damage.");
    public static readonly GameText earn_free_rubies_from_offers_in_shop = GameText.Add("Earn free Rubies from offers in Shop");
    public static readonly GameText eaten_in_the_dark = GameText.Add("Eaten in the dark.");
    public static readonly GameText edit_profile = GameText.Add("Edit profile");
    public static readonly GameText effective_level_s = GameText.Add("Effective Level: %s");
    /// <summary>
    /// The leading (*) makes this a footnote. effective_level_s has no such mark, so whatever shows
    /// the note has to put one beside the value. By its rule, an ancient at level 10 with 3 levels
    /// from relics has an effective level of 13.
    /// </summary>
    public static readonly GameText effective_level_is_the_sum_of_ancient_and_relic_levels_for_this_ancient = GameText.Add("(*) Effective Level is the sum of ancient and relic levels for the ancient.");
    public static readonly GameText email = GameText.Add("Email:");
    public static readonly GameText email_customer_support = GameText.Add("Email customer support");
    public static readonly GameText EMPTY = GameText.Add("EMPTY");
    public static readonly GameText empty_code = GameText.Add("Empty code.");
    public static readonly GameText enable_razer_chroma_effects = GameText.Add("Enable Razer Chroma effects");
    public static readonly GameText ends_in_s = GameText.Add("Ends in %s");
    public static readonly GameText energize = GameText.Add("Energize");
    public static readonly GameText encountered_an_immortal = GameText.Add("Encountered an Immortal.");
    public static readonly GameText ENTER = GameText.Add("ENTER");
    public static readonly GameText enter_an_alias_to_your_cloud_save_below = GameText.Add("Enter an alias to your cloud save below:");
    public static readonly GameText enter_text_below = GameText.Add("Enter text below:");
    public static readonly GameText enter_your_redemption_code_below = GameText.Add("Enter your redemption code below");
    public static readonly GameText entering_s = GameText.Add("Entering %s");
    public static readonly GameText epic = GameText.Add("Epic");
    public static readonly GameText equipped_relics = GameText.Add("Equipped Relics");
    /// <summary>
    /// Already includes the "Error:" prefix. Placed into error_s it would read "Error: Error:
    /// Invalid code.", so show it by itself.
    /// </summary>
    public static readonly GameText error_invalid_code = GameText.Add("Error: Invalid code.");
    public static readonly GameText error_message_copied_excl = GameText.Add("Error message copied!");
    /// <summary>
    /// Adds the prefix for messages that lack one, so the value should be the bare reason.
    /// </summary>
    public static readonly GameText error_s = GameText.Add("Error: %s");
    public static readonly GameText eternal = GameText.Add("Eternal");
    /// <summary>
    /// Lists what an ascension takes: Gold, Damage, Heroes and Zone Progress. The player decides on
    /// the strength of this list, so it has to follow any change in what the reset clears.
    /// </summary>
    public static readonly GameText everything_else_will_be_lost_ascension = GameText.Add("Everything else will be lost. This includes Gold, Damage, Heroes and Zone Progress.");
    /// <summary>
    /// The counterpart for transcension, with a different list: Zone Gilds, Hero Souls, Relics and
    /// Ancients join Zone Progress. Mixing up the two fields would promise the player the wrong
    /// loss.
    /// </summary>
    public static readonly GameText everything_else_will_be_lost_transcension = GameText.Add("Everything else will be lost. This includes Zone Gilds, Hero Souls, Relics, Ancients, and Zone Progress.");
    public static readonly GameText expert = GameText.Add("Expert");
    public static readonly GameText export = GameText.Add("Export");
    public static readonly GameText exported_successfully = GameText.Add("Exported successfully!");
    public static readonly GameText extend_your_bonus_gold_time = GameText.Add("Extend your Bonus Gold Time!");
    public static readonly GameText extra_lives_s = GameText.Add("Extra Lives: %s");
}
