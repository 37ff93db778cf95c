/*
 * Supplies texts about backups, boss fights, boosts and shop purchases, as static fields filled
 * when the class is initialised. Should one initialiser throw, the type fails to initialise and
 * none of its fields can be used. Line breaks and runs of spaces inside the strings are layout
 * that reaches the screen, so they need the same care as the words.
 */
namespace Logic.Texts;

public static class BTexts
{
    public static readonly GameText back_up_now = GameText.Add("Back up now");
    public static readonly GameText backing_up_your_current_game = GameText.Add("Backing up your current game...");
    public static readonly GameText bae_caught_me_slippin = GameText.Add("Bae caught me slippin'.");
    public static readonly GameText be_sure_to_back_up_your_current_data_first_before_importing = GameText.Add("Be sure to back up your current data first before importing!");
    public static readonly GameText before_proceeding_make_sure_that_you_have_quit_or_disbanded_your_clans = GameText.Add("Before proceeding, make sure that you have quit or disbanded your clans.");
    public static readonly GameText bit_the_dust = GameText.Add("Bit the dust.");
    /// <summary>
    /// Belongs to BTexts although its name starts with p, so users have to write
    /// BTexts.plimsy_coins_s.
    /// </summary>
    public static readonly GameText plimsy_coins_s = GameText.Add("Plimsy Coins: %s");
    public static readonly GameText BONUS = GameText.Add("BONUS");
    public static readonly GameText bonus_gold_excl = GameText.Add("Bonus Gold!");
    public static readonly GameText bonus_fight = GameText.Add("Bonus Fight");
    public static readonly GameText bonus_fight_completed_s = GameText.Add("Bonus Fight Completed: %s");
    public static readonly GameText boost = GameText.Add("Boost");
    /// <summary>
    /// Takes two values although the name hints at one: first the multiplier, then the cost in Hero
    /// Souls. With 4 and 320 it reads "Boost All to Boost 4x (cost 320 Hero Souls)".
    /// </summary>
    public static readonly GameText boost_all_to_boost_s = GameText.Add("Boost All to Boost %sx (cost %s Hero Souls)");
    public static readonly GameText boss_failure_notifications = GameText.Add("Boss failure notifications");
    /// <summary>
    /// The run of spaces sets the value apart from its label, and the x follows the value directly,
    /// so pass a bare number: 10 reads "10x".
    /// </summary>
    public static readonly GameText boss_health_s = GameText.Add("Boss Health:         %sx");
    /// <summary>
    /// Has the same label and the same nine spaces as boss_health_s, so the value keeps its place
    /// when the minimum is shown. The 5 is fixed text and has to agree with the real lower limit.
    /// </summary>
    public static readonly GameText boss_health_s_minimum_5x = GameText.Add("Boss Health:         %sx (minimum 5x)");
    /// <summary>
    /// Both wordings carry one %s, so the caller fills in the count the same way whichever is
    /// shown.
    /// </summary>
    public static readonly GameText boss_kills_s = GameText.AddForRegularAndKidFriendly(
        "Boss Kills: %s",
        "Bosses Defeated: %s");
    /// <summary>
    /// The unit is part of the text, so the value has to be in seconds: half a minute goes in as
    /// 30.
    /// </summary>
    public static readonly GameText boss_timer_s = GameText.Add("Boss Timer:           %s seconds");
    public static readonly GameText boss_zone = GameText.Add("Boss Zone");
    public static readonly GameText bought_the_farm = GameText.Add("Bought the farm.");
    public static readonly GameText boxy_and_plimsy_auto_zararid = GameText.Add("Boxy and Plimsy Auto Zararid");
    public static readonly GameText brb = GameText.Add("BRB!");
    /// <summary>
    /// The same single %s sits in both wordings, followed by an exclamation mark, so the inserted
    /// name should bring no punctuation of its own.
    /// </summary>
    public static readonly GameText buried_s_excl = GameText.AddForRegularAndKidFriendly(
        "Buried %s!",
        "Lost %s!");
    public static readonly GameText bury_mercenary_and_steal_its_gold = GameText.AddForRegularAndKidFriendly(
        "Bury mercenary and steal its gold.",
        "Lose mercenary and get its gold.");
    public static readonly GameText buy = GameText.Add("Buy");
    /// <summary>
    /// Differs from buy in case alone. C# treats them as two fields, and picking the wrong one
    /// compiles without a word and just shows other capitals.
    /// </summary>
    public static readonly GameText BUY = GameText.Add("BUY");
    public static readonly GameText buy_20_rubies_for_free = GameText.Add("Buy 20 Rubies for free");
    /// <summary>
    /// An _n_ in a name stands where the string has a line break, here after "3". The break splits
    /// the label over two lines, so a longer wording may need it elsewhere.
    /// </summary>
    public static readonly GameText buy_3_n_gilded_heroes = GameText.Add("Buy 3\nGilded Heroes");
    public static readonly GameText buy_3_random_n_gilded_heroes = GameText.Add("Buy 3 Random\nGilded Heroes");
    public static readonly GameText buy_available_upgrades = GameText.Add("Buy Available Upgrades");
    public static readonly GameText buy_exact_hero_quantities = GameText.Add("Buy exact hero quantities");
    public static readonly GameText buy_n_3_relics = GameText.Add("Buy\n3 Relics");
    public static readonly GameText buy_n_auto_zararid = GameText.Add("Buy\nAuto Zararid");
    public static readonly GameText buy_n_double_damage = GameText.Add("Buy\nDouble Damage");
    public static readonly GameText buy_n_quick_ascension = GameText.Add("Buy\nQuick Ascension");
    public static readonly GameText buy_n_timelapse = GameText.Add("Buy\nTimelapse");
    /// <summary>
    /// The age of 13 is part of a statement the player agrees to, so changing the number changes
    /// what is being certified.
    /// </summary>
    public static readonly GameText by_submitting_my_email_i_certify_that_i_am_at_least_13_years_old = GameText.Add("By submitting my email, I certify that I am at least 13 years old.");
    public static readonly GameText buy_faster_monster_respawns = GameText.Add("Buy Faster Monster Respawns");
}
