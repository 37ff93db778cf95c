/*
 * Keeps what each hero gives for each attribute and adds it up when a total is asked for. A change
 * comes in through Recalculate or one of its narrower variants, which fetch the heroes' values
 * into the cache and then mark the values in damageController as out of date. That controller
 * later reads the totals back through GetCurrentAttack and GetCurrentClickDamage. During an
 * ascension the Recalculate methods leave cache and damage untouched, so the values stay old until
 * one is called afterwards.
 */
using Logic.Core;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>What all heroes together give: damage per second, damage per click, gold per second.</summary>
public sealed class Attributes : BaseController
{
    public const string ATTACK = "1";
    public const string CLICK_DAMAGE = "2";
    public const string GOLD_PER_SECOND = "3";
    public const string GOLD_COMBO_BONUS = "4";

    /// <summary>
    /// Has no entry for GOLD_COMBO_BONUS: UpdateHeroAttributeCache would throw a
    /// KeyNotFoundException for it.
    /// </summary>
    private readonly Dictionary<string, HeroSum> _heroAttributeCache =
        HERO_ATTRIBUTES.ToDictionary(attribute => attribute, _ => new HeroSum());

    public static string[] HERO_ATTRIBUTES { get; } = [ATTACK, CLICK_DAMAGE, GOLD_PER_SECOND];
    public static string[] GENERAL_ATTRIBUTES { get; } = [GOLD_COMBO_BONUS];

    public override void Init() => Recalculate();

    public void Recalculate() => Recalculate(null);

    /// <param name="hero">The hero who has changed, or null for all.</param>
    public void Recalculate(HeroModel? hero)
    {
        if (Controllers.isAscending)
            return;
        foreach (string attribute in HERO_ATTRIBUTES)
            UpdateHeroAttribute(attribute, hero);
        // Only marks the damage; the cache is filled first so that the next GetDPS finds the new
        // totals.
        Controllers.damageController.RecalculateAllDamage();
    }

    /// <summary>
    /// Leaves gold per second as it is, unlike Recalculate.
    /// </summary>
    public void RecalculateAllDamage()
    {
        RecalculateDPS();
        RecalculateClickDamage();
        UpgradeEvents.AllHeroesUpgraded();
    }

    public void RecalculateDPS()
    {
        if (Controllers.isAscending)
            return;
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

    /// <param name="targetHero">The hero who has changed, or null for all.</param>
    public void UpdateHeroAttribute(string attribute, HeroModel? targetHero)
    {
        if (targetHero is not null)
            UpdateHeroAttributeCache(attribute, targetHero);
        else
            foreach (var hero in Controllers.heroesController.GetHeroes().Values)
                UpdateHeroAttributeCache(attribute, hero);

        // The record leaves out the skill's bonus, so a boost that lasts a while does not raise
        // it. Reading the total here also adds it up at once.
        if (attribute == ATTACK)
            Controllers.userDataController.UpdateMaxDps(GetCurrentAttackUnmodified());
    }

    /// <summary>
    /// Returns this hero's own value, not the new total.
    /// </summary>
    public BigNumber UpdateHeroAttributeCache(string attribute, HeroModel heroModel)
    {
        var value = Controllers.heroesController.GetCurrentAttribute(heroModel, attribute);
        _heroAttributeCache[attribute].Set(heroModel.id, value);
        return value;
    }

    /// <summary>
    /// The bonus is a fraction: 0.5 turns 200 into 300.
    /// </summary>
    public BigNumber GetCurrentAttack() =>
        GetCurrentAttackUnmodified() * (1 + Controllers.skillsController.GetSkillBonus(SkillType.DpsMultiplier));

    /// <summary>The damage per second without the skill that raises it for a while.</summary>
    public BigNumber GetCurrentAttackUnmodified() => _heroAttributeCache[ATTACK].Total;

    /// <summary>
    /// The base damage is kept outside the cache, so it counts even when no hero gives any.
    /// </summary>
    public BigNumber GetCurrentClickDamage() =>
        _heroAttributeCache[CLICK_DAMAGE].Total + Controllers.userDataController.GetBaseClickDamage();

    /// <summary>
    /// Holds only until a hero's click damage is next cached; then the sum of the heroes replaces
    /// it. The base damage still comes on top.
    /// </summary>
    public void SetCurrentClickDamage(BigNumber newValue) => _heroAttributeCache[CLICK_DAMAGE].Total = newValue;

    public BigNumber GetGoldPerSecond() => _heroAttributeCache[GOLD_PER_SECOND].Total;

    /// <summary>Always 0: nothing gives a combo for gold.</summary>
    public BigNumber GetGoldComboBonus() => 0;

    /// <summary>What the hero gives at a level, or would give.</summary>
    public BigNumber GetCurrentHeroAttribute(string attribute, HeroModel heroModel, long level) =>
        Formulas.ProcessHeroFormula(Controllers.heroesController.GetAttributeFormula(heroModel, attribute), heroModel, level, 1);

    // No upgrade raises an attribute directly.
    public BigNumber GetHeroUpgradeBonus(HeroModel heroModel, string attribute) => 0;
    public BigNumber GetGeneralUpgradeBonus(string attribute) => 0;

    /// <summary>What each hero gives, so that a change to one is worked out for this one only.</summary>
    private sealed class HeroSum
    {
        private readonly Dictionary<uint, BigNumber> _heroes = [];
        private BigNumber _total;
        private bool _isStale;

        public BigNumber Total
        {
            get
            {
                // The setter stores the sum and clears the flag, so further reads add nothing up.
                // If heroes give 5 and 7 and the first rises to 6, the next read turns 12 into 13.
                if (_isStale)
                    Total = AddUp();
                return _total;
            }
            set
            {
                _total = value;
                _isStale = false;
            }
        }

        public void Set(uint heroId, BigNumber value)
        {
            // Overwrites the hero's former value, so setting it twice does not count it twice.
            _heroes[heroId] = value;
            _isStale = true;
        }

        private BigNumber AddUp()
        {
            BigNumber total = 0;
            foreach (var value in _heroes.Values)
                total += value;
            return total;
        }
    }
}
