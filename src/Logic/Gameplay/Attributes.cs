using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class Attributes : BaseController
{
    public const string ATTACK = "1";
    public const string CLICK_DAMAGE = "2";
    public const string GOLD_PER_SECOND = "3";
    public const string GOLD_COMBO_BONUS = "4";

    public void Recalculate() => throw new NotImplementedException();
    public void Recalculate(HeroModel? hero) => throw new NotImplementedException();
    public void RecalculateDPS() => throw new NotImplementedException();
    public void RecalculateClickDamage() => throw new NotImplementedException();
    public void RecalculateAllDamage() => throw new NotImplementedException();
    public void UpdateHeroAttribute(string attribute, HeroModel? targetHero) => throw new NotImplementedException();
    public BigNumber UpdateHeroAttributeCache(string attribute, HeroModel heroModel) => throw new NotImplementedException();
    public void UpdateGeneralAttribute(string attribute) => throw new NotImplementedException();
    public BigNumber GetCurrentAttack() => throw new NotImplementedException();
    public BigNumber GetCurrentAttackUnmodified() => throw new NotImplementedException();
    public BigNumber GetCurrentClickDamage() => throw new NotImplementedException();
    public void SetCurrentClickDamage(BigNumber newValue) => throw new NotImplementedException();
    public BigNumber GetGoldPerSecond() => throw new NotImplementedException();
    public BigNumber GetGoldComboBonus() => throw new NotImplementedException();
    public BigNumber GetCurrentHeroAttribute(string attribute, HeroModel heroModel, long level) => throw new NotImplementedException();
    public BigNumber GetHeroUpgradeBonus(HeroModel heroModel, string attribute) => throw new NotImplementedException();
    public BigNumber GetGeneralUpgradeBonus(string attribute) => throw new NotImplementedException();
}
