/*
 * Puts an upgrade's tooltip together from its price, the hero level still missing, its effect and
 * its description. GetTooltip chooses between the short and the full form, and GetEffectText
 * writes the sentence on the effect for both. The caller's emphasize function is the only
 * difference between the two sentences: it returns the text unchanged for the short form and
 * colours it for the full one. The function names are those that InvokeUpgrade acts on, so a new
 * one needs a case in both methods.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Logic.Progression;

public sealed partial class UpgradesController
{
    private const string CostColor = "#ffff00";
    private const string ValueColor = "#00F462";
    private const string RequirementColor = "#FF3300";
    private const string DescriptionColor = "#FFCC66";

    /// <param name="shorten">Only what the upgrade does, without colours.</param>
    public string GetTooltip(UpgradeData upgrade, bool shorten)
    {
        if (shorten)
            return GetEffectText(upgrade, value => value);

        string cost = CTexts.cost_s_gold.Localize(NumericFuncs.Shorten(GetCost(upgrade)));
        string effect = GetEffectText(upgrade, value => TextManager.Colorize(value, ValueColor));
        // Stays empty once the hero has the level, so that the effect then starts right below the
        // price.
        string requirement = IsHeroReady(upgrade)
            ? ""
            : TextManager.Colorize(RTexts.requires_hero_level_s_n.Localize(upgrade.heroLevelRequired), RequirementColor);
        // The description comes straight from the content without being localized, so other
        // languages leave it out. Its blank line belongs to it and goes with it.
        string description = LanguageManager.IsInEnglish()
            ? "\n\n" + TextManager.Colorize(upgrade.description, DescriptionColor)
            : "";
        return $"{TextManager.Colorize(cost, CostColor)}\n{requirement}{effect}{description}";
    }

    /// <param name="emphasize">Applied to the hero's name and to the amount.</param>
    private static string GetEffectText(UpgradeData upgrade, Func<string, string> emphasize)
    {
        // The parameter text as a whole, which is an amount for most functions. For
        // upgradeHeroPercent it is a pair such as "5,25" and for upgradeGetSkill a skill id, so
        // those two cases parse it themselves.
        string amount = emphasize(upgrade.upgradeParams);
        string hero = GetHeroName(upgrade.heroId);
        switch (upgrade.upgradeFunction)
        {
            case "upgradeHeroPercent":
                (uint heroId, string percent) = SplitHeroPercent(upgrade.upgradeParams);
                // Names the hero from the parameters, who gets the damage and need not be the one
                // who offers the upgrade.
                return ITexts.increases_s_dps_by_s_perc.Localize(GetHeroName(heroId), emphasize(percent));
            case "upgradeClickPercent":
                return ITexts.increases_s_click_damage_by_s_perc.Localize(hero, amount);
            case "upgradeEveryonePercent":
                return ITexts.increases_dps_of_all_heroes_by_s_perc.Localize(amount);
            case "upgradeGoldFoundPercent":
                return ITexts.increases_all_gold_found_by_s_perc.Localize(amount);
            case "upgradeClickDpsPercent":
                return ITexts.increases_your_click_damage_by_s_perc_of_your_total_dps.Localize(amount);
            case "upgradeCriticalChance":
                return ITexts.increases_your_critical_click_chance_by_s_perc.Localize(amount);
            case "upgradeCriticalDamage":
                return ITexts.increases_your_critical_click_damage_multiplier_by_s_perc.Localize(amount);
            case "upgradeGetSkill":
                uint skill = uint.Parse(upgrade.upgradeParams);
                string name = emphasize(StringFuncs.Localize(Controllers.skillsController.GetSkillName(skill)));
                // Only the skill's name is emphasized; its description goes in as it is.
                return UTexts.unlocks_the_s_skill_n_n_s.Localize(name, Controllers.skillsController.GetSkillDescription(skill)) + "\n";
            case "upgradePerLevel":
                return YTexts.your_team_gains_an_additional_s_perc_dps_each_time_s_levels_up.Localize(amount, hero);
            case "finalUpgrade":
                // Worked out at each call, so the text follows what an ascension would bring at
                // that moment.
                string souls = NumericFuncs.Shorten(Controllers.heroSoulsController.GetAscensionHeroSouls());
                return MiscTexts.s_creates_a_new_universe_much_like_the_current_one.Localize(hero, souls);
            case "finalUpgrade2":
                return MiscTexts.s_creates_a_new_universe_better_than_the_current_one.Localize(hero);
            default:
                // Stricter than InvokeUpgrade, which passes over an unknown name: here even the
                // short form throws.
                throw new InvalidDataException($"Unknown upgrade function '{upgrade.upgradeFunction}'");
        }

        string GetHeroName(uint id) => emphasize(Controllers.heroesController.GetHeroName(id));
    }
}
