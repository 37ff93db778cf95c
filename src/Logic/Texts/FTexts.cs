/*
 * Offers texts about fights, raids, clans, time skips and free items, as GameText fields created
 * once with the class. Some come in near-identical pairs that differ by capitals, an exclamation
 * mark or a trailing space, so check the string and not just the name before choosing one.
 */
namespace Logic.Texts;

public static class FTexts
{
    public static readonly GameText fabled = GameText.Add("Fabled");
    /// <summary>
    /// The full stop comes before the value, so the value should be a sentence of its own, with a
    /// capital and its own ending.
    /// </summary>
    public static readonly GameText failed_s = GameText.Add("Failed. %s");
    public static readonly GameText failed_raids_will_still_cause_tomorrows_raid_level_to_decrease_a_level = GameText.Add("Failed raids will still cause tomorrow's raid level to decrease a level.");
    public static readonly GameText failed_to_send = GameText.Add("Failed to send message");
    public static readonly GameText farm_mode = GameText.Add("Farm Mode");
    /// <summary>
    /// Names the four fixed lengths in hours, the last being seven days (7 × 24 = 168). For a
    /// single chosen length use fast_forward_s_hours_in_time, whose value is in hours too, so two
    /// days go in as 48.
    /// </summary>
    public static readonly GameText fast_forward_8_24_48_or_168_hours_in_time = GameText.Add("Fast-forward 8, 24, 48, or 168 hours in time.");
    public static readonly GameText fast_forward_s_hours_in_time = GameText.Add("Fast-forward %s hours in time.");
    public static readonly GameText FEED = GameText.Add("FEED");
    public static readonly GameText fight = GameText.Add("Fight");
    public static readonly GameText fight_excl = GameText.Add("Fight!");
    public static readonly GameText fight_again_instantly = GameText.Add("Fight Again Instantly");
    public static readonly GameText fight_again_instantly_excl = GameText.Add("Fight Again Instantly!");
    /// <summary>
    /// The full stop directly follows the file name: "save.txt" reads "File saved as save.txt."
    /// </summary>
    public static readonly GameText file_saved_as_s = GameText.Add("File saved as %s.");
    public static readonly GameText find_a_random_clan = GameText.Add("Find a random clan");
    public static readonly GameText find_clan = GameText.Add("Find Clan");
    public static readonly GameText finish_your_raid_excl = GameText.Add("Finish your raid!");
    /// <summary>
    /// Ends in two line breaks, which leave an empty line before any text joined on after it. The
    /// rate is fixed in the wording: 10,000 hero levels come to 5 hero souls.
    /// </summary>
    public static readonly GameText first_you_can_level_up_any_of_your_heroes = GameText.Add("First, you can level up any of your heroes. You will get 1 hero soul for every 2,000 hero levels once you Ascend.\n\n");
    public static readonly GameText for_just_enough_rubies = GameText.Add("For just enough rubies");
    public static readonly GameText for_the_best_value = GameText.Add("For the best value");
    public static readonly GameText forge_coals_collected_s = GameText.Add("Forge Coals Collected: %s");
    public static readonly GameText forgot_to_bring_water = GameText.Add("Forgot to bring water.");
    public static readonly GameText free = GameText.Add("Free");
    public static readonly GameText FREE = GameText.Add("FREE");
    /// <summary>
    /// Keeps a space after the colon so that a count can be appended directly; with 2 it reads
    /// "Free respecs: 2".
    /// </summary>
    public static readonly GameText free_respecs_ = GameText.Add("Free respecs: ");
    public static readonly GameText free_rubies = GameText.Add("Free Rubies");
    public static readonly GameText full_screen = GameText.Add("Full Screen");
    public static readonly GameText faster_monster_respawn = GameText.Add("Faster Monster Respawn");
}
