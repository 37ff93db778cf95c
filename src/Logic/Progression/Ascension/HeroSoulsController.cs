using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Progression;

/// <summary>Hero souls, the currency of ascensions. Until ascending works nobody has any.</summary>
public sealed class HeroSoulsController : BaseController
{
    public HeroSoulsController(UserDataModel userData) { }

    public BigNumber GetCurrentHeroSouls() => 0;
    public BigNumber AddSouls(BigNumber value, bool recalculateDamage, bool dispatchEvent) => 0;
    public bool DeductHeroSouls(BigNumber amountToDeduct) => false;
    public void BuySouls(BigNumber value) { }
    public BigNumber GetNumSoulsRecentlyPurchased() => 0;
    public void ClearSoulsPurchaseLog() { }

    public BigNumber GetCurrentPrimalSouls() => 0;
    public BigNumber GetTotalHeroSoulsSacrificed() => 0;
    public BigNumber GetTotalHeroSoulsFromAscensions() => 0;
    public BigNumber GetTotalHeroSoulsSpent() => 0;

    public BigNumber GetAscensionHeroSoulsFromHeroLevels() => 0;
    public BigNumber GetAscensionHeroSouls() => 0;
    public BigNumber GetPurchaseAscensionHeroSouls(bool isZoneCapped) => 0;
    public BigNumber GetPurchaseAscensionHeroSoulsAtLevel(int zone, BigNumber solomonMultiplier, BigNumber transcendentPowerMultiplier, double primalBossChance) => 0;

    public BigNumber GetHeroSoulWorldDamageBonus() => 0;
    public BigNumber GetAscendHeroSoulWorldDamageBonus() => 0;
    public BigNumber GetHeroSoulCooldownBonus() => 0;
    public BigNumber GetHeroSoulGoldBonus() => 0;
    public BigNumber GetTranscendentPrimalHeroSoulCap() => 0;
    public BigNumber GetHeroSoulsToNextAncientSoul() => 0;
    public string GetHeroSoulBonusText() => "";
    public string GetHeroSoulTooltipText() => "";
    public bool ShouldShowHeroSouls() => false;

    public BigNumber OldGetPurchaseAscensionHeroSouls() => 0;
}
