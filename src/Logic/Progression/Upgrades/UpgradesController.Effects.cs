/*
 * Carries out what an upgrade promises, by changing the save or a hero and telling the listeners.
 * InvokeUpgrade picks the effect by the function name in the content and hands on the parameter
 * text, which the helpers at the end parse. Buy calls it after marking the upgrade as bought and
 * taking the gold; PurchaseUpgrade calls it directly for ascending and transcending. The effects
 * add to or multiply what is there, so a second call for the same upgrade would count it twice.
 */
using System.Globalization;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>What upgrades do. Multipliers of the save are kept in single precision.</summary>
public sealed partial class UpgradesController
{
    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    /// <summary>Applies the effect, whether the upgrade is bought or not.</summary>
    public void InvokeUpgrade(UpgradeData upgrade)
    {
        string parameters = upgrade.upgradeParams;
        // A function name without a case, such as upgradePerLevel, changes nothing here and raises
        // no error.
        switch (upgrade.upgradeFunction)
        {
            case "upgradeHeroPercent":
                UpgradeHeroDamage(parameters);
                break;
            case "upgradeClickPercent":
                UpgradeClickPercent(parameters, upgrade.heroId);
                break;
            case "upgradeEveryonePercent":
                UpgradeEveryHeroDamage(parameters);
                break;
            case "upgradeGoldFoundPercent":
                Save.goldMultiplier *= ToFactor(parameters);
                break;
            // Adds percentage points instead of multiplying: "0.5" raises the value by 0.5.
            case "upgradeClickDpsPercent":
                Save.clickDpsPercent += ToFloat(parameters);
                break;
            case "upgradeCriticalChance":
                Save.baseCriticalClickChance += ToFloat(parameters);
                UserDataEvents.CritDamageChanceChanged();
                break;
            case "upgradeCriticalDamage":
                Controllers.userDataController.UpgradeCriticalDamage(parameters);
                break;
            case "upgradeGetSkill":
                UnlockSkill(uint.Parse(parameters, CultureInfo.InvariantCulture));
                break;
            // Only asks for the ascension. IsForSale keeps this upgrade away from Buy, so no gold
            // is taken and it can be chosen again.
            case "finalUpgrade":
                GameEvents.PlayerRequestedAscension();
                break;
            case "finalUpgrade2":
                GameEvents.PlayerRequestedTranscension();
                break;
        }
    }

    private static void UpgradeHeroDamage(string parameters)
    {
        (uint heroId, string percent) = SplitHeroPercent(parameters);
        var hero = Controllers.heroesController.GetHero(heroId);
        hero.upgradeDamageMultiplier *= new BigNumber(percent).PercentIncreaseToMultiplier();
        // Comes before the event, so that listeners find the hero's multiplier already worked out.
        Controllers.heroesController.RecalculateDamageMultiplier(hero);
        UpgradeEvents.HeroUpgraded(hero);
    }

    /// <summary>
    /// The multiplier holds for clicks as a whole; the hero matters only for the event.
    /// </summary>
    private static void UpgradeClickPercent(string parameters, uint heroId)
    {
        Save.clickMultiplier *= ToFactor(parameters);
        Controllers.damageController.RecalculateClickDamage();
        UpgradeEvents.HeroUpgraded(Controllers.heroesController.GetHero(heroId));
    }

    private static void UpgradeEveryHeroDamage(string parameters)
    {
        Save.allDpsMultiplier *= ToFactor(parameters);
        Controllers.damageController.RecalculateDPS();
        UpgradeEvents.AllHeroesUpgraded();
    }

    private static void UnlockSkill(uint id)
    {
        // Overwrites whatever cooldown was stored under this id, so the skill starts with none.
        Save.skillCooldowns[id] = 0;
        Save.persistentVars.didPurchaseSkill = true;
        SkillEvents.SkillUnlocked(Controllers.skillsController.GetSkillData(id));
    }

    /// <summary>Reads "5,25": 25 percent for hero 5.</summary>
    private static (uint HeroId, string Percent) SplitHeroPercent(string parameters)
    {
        // The comma is required: without it there is no second part and the next line throws. The
        // percentage stays text, since the tooltip shows it as it is and UpgradeHeroDamage makes a
        // BigNumber of it.
        string[] parts = parameters.Split(',', StringSplitOptions.TrimEntries);
        return (uint.Parse(parts[0], CultureInfo.InvariantCulture), parts[1]);
    }

    /// <summary>
    /// "25" becomes 1.25. Factors multiply, so two such upgrades give 1.5625 and not 1.5.
    /// </summary>
    private static float ToFactor(string percent) => ToFloat(percent) / 100 + 1;

    /// <summary>
    /// The invariant culture reads the point in "0.5" as a decimal point whatever the language of
    /// the device.
    /// </summary>
    private static float ToFloat(string parameters) => float.Parse(parameters, CultureInfo.InvariantCulture);
}
