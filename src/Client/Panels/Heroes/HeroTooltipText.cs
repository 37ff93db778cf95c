/*
 * Composes the tooltip of a hero from its present numbers. GetBody joins the parts: the current
 * level if the hero is hired, the next level, the coming marks, the description, and then key
 * hints and gild bonus. A part that does not apply yields an empty string. Nothing is stored, so
 * each call reads the numbers afresh, and HeroEntryController passes GetBody on as a function for
 * that reason.
 */
using System.Globalization;
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What a hero does at its level and at the next, and what else there is to know before buying.</summary>
public static class HeroTooltipText
{
    /// <summary>
    /// The highest hero seen must be above this, so shares appear from 4 on.
    /// </summary>
    private const uint HeroesBeforeShares = 3;
    /// <summary>
    /// HeroDetailsPopupView keeps the same pair of numbers for the phone; the two should change
    /// together.
    /// </summary>
    private const int FirstLevelWithMarks = 175, LevelsBetweenMarks = 25;
    private const int ZonesWithFewSteps = 500;

    private const string CurrentColor = "#ffffff";
    private const string EffectColor = "#00F462";
    private const string MarkColor = "#FF3333";
    private const string FlavorColor = "#FFCC66";

    public static string GetBody(HeroModel hero)
    {
        bool isHired = hero.level > 0;
        // A hero at level 0 gets no heading and no current part, only what level 1 would bring. At
        // level 10 the text gives level 10 as current and 11 as next.
        string next = (isHired ? $"{NTexts.next_level_}\n   " : "") + GetDamageAndShare(hero, hero.level + 1);
        string text = TextManager.Colorize(next, EffectColor) + GetMarks(hero) + GetDescription(hero);
        if (isHired)
            text = TextManager.Colorize($"{CTexts.current_level_}\n   {GetDamageAndShare(hero, hero.level)}", CurrentColor) + "\n\n" + text;
        string notes = GetKeyHints() + GetGildedBonus(hero);
        return notes.Length > 0 ? $"{text}\n\n{notes}" : text;
    }

    /// <summary>What the hero does, or would do, at a level.</summary>
    public static string GetDamage(HeroModel hero, long level) => hero.id == HeroRecord.ClickingHero
        ? CTexts.click_damage_s.Localize(NumericFuncs.Shorten(Controllers.attributes.GetCurrentHeroAttribute("2", hero, level) + 1))
        : DTexts.dps_s.Localize(NumericFuncs.Shorten(Controllers.attributes.GetCurrentHeroAttribute("1", hero, level)));

    /// <summary>
    /// The clicking hero gets no share, as its number is click damage and not part of the damage
    /// per second.
    /// </summary>
    private static string GetDamageAndShare(HeroModel hero, long level)
    {
        string text = GetDamage(hero, level);
        return hero.id != HeroRecord.ClickingHero && Controllers.heroesController.GetHighestHeroSeen() > HeroesBeforeShares
            ? $"{text}    ({GetShare(hero, level)}% {MiscTexts._of_total_dps})"
            : text;
    }

    /// <summary>Percent of what all heroes do now.</summary>
    private static string GetShare(HeroModel hero, long level)
    {
        var damage = Controllers.attributes.GetCurrentHeroAttribute("1", hero, level);
        var total = Controllers.heroesController.GetDpsPercentOfTotal(hero);
        // The total is asked for without a level, so the damage of the next level can exceed it;
        // the cap keeps the share at 100. A damage of 1 in a total of 3 gives 33.33, and a total
        // of 0 gives 0 instead of a division by zero.
        double share = total > 0 ? Math.Min((damage * 100 / total).ToDouble(), 100) : 0;
        // Cuts after two decimals and does not round up: 66.666 becomes 6666 / 100, shown as
        // 66.66. The invariant culture keeps the point in every language.
        return (Math.Truncate(share * 100) / 100).ToString("0.00", CultureInfo.InvariantCulture);
    }

    /// <summary>The next two levels at which the hero grows by leaps.</summary>
    private static string GetMarks(HeroModel hero)
    {
        if (hero.id == HeroRecord.ClickingHero || hero.level < FirstLevelWithMarks)
            return "";
        // The next multiple of 25 above the level: 180 / 25 is 7, so 8 * 25 = 200, then 225. A
        // hero exactly at 200 sees 225 and 250.
        long mark = (hero.level / LevelsBetweenMarks + 1) * LevelsBetweenMarks;
        return $"\n\n{GetMark(hero, mark)}\n{GetMark(hero, mark + LevelsBetweenMarks)}";
    }

    private static string GetMark(HeroModel hero, long level)
    {
        string factor = Controllers.heroesController.GetNextMultiplierForHeroLevel(hero, level).ToString(CultureInfo.InvariantCulture);
        return TextManager.Colorize(factor + "x", MarkColor) + MiscTexts._damage_at_level_ + level;
    }

    /// <summary>Jokes are shown in English only.</summary>
    private static string GetDescription(HeroModel hero) => LanguageManager.IsInEnglish()
        ? "\n\n" + TextManager.Colorize(Controllers.heroesController.GetHeroDescription(hero) ?? "", FlavorColor)
        : "";

    /// <summary>
    /// The order decides: without a desktop display there are no hints, a controller gets the one
    /// about its stick, and only then do the keys count.
    /// </summary>
    private static string GetKeyHints()
    {
        if (!Platform.IsDesktopDisplay())
            return "";
        if (InputModeManager.IsControllerMode)
            return TextManager.Colorize(PTexts.push_the_right_stick_left_or_right_to_cycle_level_multipliers, EffectColor);
        // Up to and including zone 500 the hint leaves out the key for x10000.
        string steps = Controllers.userDataController.GetHighestFinishedZonePersist() <= ZonesWithFewSteps
            ? HTexts.hold_shift_for_x10_z_for_x25_ctrl_for_x100
            : HTexts.hold_shift_for_x10_z_for_x25_ctrl_for_x100_q_for_x10000;
        return TextManager.Colorize($"{steps}\n\n{PTexts.press_t_to_toggle_between_the_modifiers}", EffectColor);
    }

    private static string GetGildedBonus(HeroModel hero)
    {
        // Heroes without gilds get no line at all, not one with a bonus of zero.
        if (hero.epicLevel < 1)
            return "";
        string percent = Controllers.heroesController.GetGildBonusText(hero);
        return "\n\n" + TextManager.Colorize($"{GTexts.gilded_bonus}({hero.epicLevel}x) : +{percent}{MiscTexts._percent_damage}", FlavorColor);
    }
}
