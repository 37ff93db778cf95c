using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>What each hero gives.</summary>
public sealed partial class HeroesController
{
    /// <summary>Damage per second of one level, before all bonuses.</summary>
    public BigNumber GetBaseAttack(HeroModel hero) => FindRecord(hero.id) is { } record ? record.BaseAttack : 0;

    public BigNumber GetBaseClickDamage(HeroModel hero) => FindRecord(hero.id) is { } record ? record.BaseClickDamage : 0;

    public BigNumber GetCurrentAttack(HeroModel hero) => Formulas.HeroAttackFormula1(hero, hero.level);
    public BigNumber GetNextAttack(HeroModel hero) => Formulas.HeroAttackFormula1(hero, hero.level + 1);
    public BigNumber GetCurrentClickDamage(HeroModel hero) => Formulas.GetHeroClickDamageFormula1(hero, hero.level);
    public BigNumber GetNextClickDamage(HeroModel hero) => Formulas.GetHeroClickDamageFormula1(hero, hero.level + 1);
    public BigNumber GetCurrentGoldPerSecond(HeroModel hero) => Formulas.GetGoldPerSecond(hero, hero.level);

    public BigNumber GetCurrentAttribute(HeroModel hero, string attributeId) => attributeId switch
    {
        Attributes.ATTACK => GetCurrentAttack(hero),
        Attributes.CLICK_DAMAGE => GetCurrentClickDamage(hero),
        Attributes.GOLD_PER_SECOND => GetCurrentGoldPerSecond(hero),
        _ => 0,
    };

    /// <summary>The attack depends on the cost and has no base value here.</summary>
    public double GetBaseAttribute(HeroModel hero, string attributeId) => attributeId switch
    {
        Attributes.CLICK_DAMAGE => GetBaseClickDamage(hero).ToDouble(),
        Attributes.GOLD_PER_SECOND => FindRecord(hero.id)?.BaseGoldPerSecond ?? 0,
        _ => 0,
    };

    /// <returns>The name of the formula.</returns>
    public string? GetAttributeFormula(HeroModel hero, string attributeId) => attributeId switch
    {
        Attributes.ATTACK => FindRecord(hero.id)?.Data.attackFormula,
        Attributes.CLICK_DAMAGE => FindRecord(hero.id)?.Data.clickDamageFormula,
        Attributes.GOLD_PER_SECOND => FindRecord(hero.id)?.Data.goldPerSecondFormula,
        _ => "",
    };

    /// <summary>The damage per second of all heroes, of which one hero's is a share.</summary>
    public BigNumber GetDpsPercentOfTotal(HeroModel hero) => Controllers.attributes.GetCurrentAttackUnmodified();

    /// <summary>How many times stronger the hero's gilds make it.</summary>
    public BigNumber GetEpicBonus(HeroModel hero) =>
        1 + hero.epicLevel * (0.5 + Controllers.ancientsController.GetGildedDamageBonusPercent() * 0.01);

    /// <summary>By how many percent the hero's gilds make it stronger, for the player to read.</summary>
    public string GetGildBonusText(HeroModel hero) => NumericFuncs.Shorten((GetEpicBonus(hero) - 1) * 100);

    /// <summary>The gild factor in percent.</summary>
    public string GetDiscountString(HeroModel hero) => (GetEpicBonus(hero) * 100).ToFixed(0);
}
