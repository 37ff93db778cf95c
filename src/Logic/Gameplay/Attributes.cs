/*
 * Sums what each hero contributes to an attribute and keeps the totals for the damage code to
 * read. A change enters through one of the Recalculate methods, which refresh the cached share of
 * one hero or of all, add up the cache into _current and then have the damage controller work out
 * its own figures. The getters only read _current and add what lies outside the heroes, such as
 * the skill bonus or base click damage. During an ascension the Recalculate methods do nothing, so
 * the totals stay as they were until a later call.
 */
using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

/// <summary>What all heroes together give: damage per second, damage per click, gold per second.</summary>
public sealed class Attributes : BaseController
{
    public const string ATTACK = "1";
    public const string CLICK_DAMAGE = "2";
    public const string GOLD_PER_SECOND = "3";
    public const string GOLD_COMBO_BONUS = "4";

    /// <summary>
    /// Attack and click damage start at 0 because their getters index the dictionary directly,
    /// which would throw on a missing key.
    /// </summary>
    private readonly Dictionary<string, BigNumber> _current = new() { [ATTACK] = 0, [CLICK_DAMAGE] = 0 };

    /// <summary>By attribute and hero, so that a change to one hero is worked out for this one only.</summary>
    private readonly Dictionary<string, Dictionary<uint, BigNumber>> _heroAttributeCache =
        HERO_ATTRIBUTES.ToDictionary(attribute => attribute, _ => new Dictionary<uint, BigNumber>());

    public static string[] HERO_ATTRIBUTES { get; } = [ATTACK, CLICK_DAMAGE, GOLD_PER_SECOND];
    public static string[] GENERAL_ATTRIBUTES { get; } = [GOLD_COMBO_BONUS];

    public override void Init() => Recalculate();

    public void Recalculate() => Recalculate(null);

    /// <param name="hero">The one who has changed, or null for all.</param>
    public void Recalculate(HeroModel? hero)
    {
        if (Controllers.isAscending)
            return;
        // The totals must be new before the damage controller is called below.
        foreach (string attribute in HERO_ATTRIBUTES)
            UpdateHeroAttribute(attribute, hero);
        foreach (string attribute in GENERAL_ATTRIBUTES)
            UpdateGeneralAttribute(attribute);
        Controllers.damageController.RecalculateAllDamage();
    }

    public void RecalculateAllDamage()
    {
        RecalculateDPS();
        RecalculateClickDamage();
    }

    public void RecalculateDPS()
    {
        if (Controllers.isAscending)
            return;
        // Null refreshes all heroes, since a change such as a moved autoclicker is not tied to one
        // of them.
        UpdateHeroAttribute(ATTACK, null);
        Controllers.damageController.RecalculateDPS();
    }

    public void RecalculateClickDamage()
    {
        if (Controllers.isAscending)
            return;
        UpdateHeroAttribute(CLICK_DAMAGE, null);
        Controllers.damageController.RecalculateClickDamage();
    }

    /// <param name="targetHero">The one who has changed, or null for all.</param>
    public void UpdateHeroAttribute(string attribute, HeroModel? targetHero)
    {
        // Either way the sum below runs over the whole cache. With shares of 5 and 7, a hero going
        // from 7 to 10 has only its own share worked out again, and the total becomes 15.
        if (targetHero is not null)
        {
            UpdateHeroAttributeCache(attribute, targetHero);
        }
        else
        {
            foreach (HeroModel hero in Controllers.heroesController.GetHeroes().Values)
                UpdateHeroAttributeCache(attribute, hero);
        }

        BigNumber total = 0;
        // Only the names in HERO_ATTRIBUTES have a cache; another name throws here or in
        // UpdateHeroAttributeCache.
        foreach (BigNumber value in _heroAttributeCache[attribute].Values)
            total += value;
        _current[attribute] = total;
        // The record takes the total without the skill bonus, which is added only in
        // GetCurrentAttack.
        if (attribute == ATTACK)
            Controllers.userDataController.UpdateMaxDps(total);
    }

    public BigNumber UpdateHeroAttributeCache(string attribute, HeroModel heroModel) =>
        _heroAttributeCache[attribute][heroModel.id] = Controllers.heroesController.GetCurrentAttribute(heroModel, attribute);

    public void UpdateGeneralAttribute(string attribute) => _current[attribute] = 0;

    /// <summary>
    /// The bonus is a fraction on top: 0.5 gives one and a half times the attack, 0 leaves it
    /// unchanged.
    /// </summary>
    public BigNumber GetCurrentAttack() =>
        GetCurrentAttackUnmodified() * (1 + Controllers.skillsController.GetSkillBonus(SkillType.DpsMultiplier));

    /// <summary>Without the skill that raises it for a while.</summary>
    public BigNumber GetCurrentAttackUnmodified() => _current[ATTACK];

    public BigNumber GetCurrentClickDamage() => _current[CLICK_DAMAGE] + Controllers.userDataController.GetBaseClickDamage();
    /// <summary>
    /// Replaces only the heroes' part, and only until the next recalculation of click damage;
    /// GetCurrentClickDamage still adds the base to it.
    /// </summary>
    public void SetCurrentClickDamage(BigNumber newValue) => _current[CLICK_DAMAGE] = newValue;

    public BigNumber GetGoldPerSecond() => _current.GetValueOrDefault(GOLD_PER_SECOND);
    public BigNumber GetGoldComboBonus() => _current.GetValueOrDefault(GOLD_COMBO_BONUS);

    /// <summary>What the hero gives at a level, or would give.</summary>
    public BigNumber GetCurrentHeroAttribute(string attribute, HeroModel heroModel, long level) =>
        Formulas.ProcessHeroFormula(Controllers.heroesController.GetAttributeFormula(heroModel, attribute), heroModel, level, 1);

    // No upgrade raises an attribute directly.
    public BigNumber GetHeroUpgradeBonus(HeroModel heroModel, string attribute) => 0;
    public BigNumber GetGeneralUpgradeBonus(string attribute) => 0;
}
