using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Progression;

/// <summary>Hero souls, the currency of ascensions: every change of the balance passes here.</summary>
public sealed partial class HeroSoulsController : BaseController
{
    private const uint HeroWhoTalksAboutSouls = 20;
    private const int PercentPerSoul = 10;

    private static BigNumber _numSoulsPurchased;

    private readonly UserDataModel _userData;

    static HeroSoulsController() => FreshProcess.OnReset(() => _numSoulsPurchased = 0);

    public HeroSoulsController(UserDataModel userData) => _userData = userData;

    public override void Init()
    {
        _userData.heroSouls = _userData.heroSouls.Round();
        UserDataEvents.HeroSoulsAmountChanged(_userData.heroSouls);
    }

    public BigNumber GetCurrentHeroSouls() => _userData.heroSouls;

    /// <param name="value">Below 0 to take some away.</param>
    /// <returns>The new balance.</returns>
    /// <exception cref="InvalidOperationException">There are fewer than are to be taken; nothing has changed.</exception>
    public BigNumber AddSouls(BigNumber value, bool recalculateDamage, bool dispatchEvent)
    {
        if (_userData.heroSouls + value < 0)
            throw new InvalidOperationException("Not enough Hero Souls");

        _userData.heroSouls = (_userData.heroSouls + value).Round();
        _userData.totalHeroSouls = (_userData.totalHeroSouls + value).Round();
        if (recalculateDamage)
        {
            Controllers.attributes.RecalculateClickDamage();
            Controllers.attributes.RecalculateDPS();
        }
        if (dispatchEvent)
            UserDataEvents.HeroSoulsAmountChanged(_userData.heroSouls);
        return _userData.heroSouls;
    }

    /// <returns>False, and nothing is paid, when there are not enough.</returns>
    public bool DeductHeroSouls(BigNumber amountToDeduct)
    {
        if (_userData.heroSouls < amountToDeduct)
            return false;
        AddSouls(-amountToDeduct, recalculateDamage: true, dispatchEvent: true);
        return true;
    }

    public void BuySouls(BigNumber value)
    {
        _numSoulsPurchased += value;
        AddSouls(value, recalculateDamage: true, dispatchEvent: true);
    }

    public BigNumber GetNumSoulsRecentlyPurchased() => _numSoulsPurchased;
    public void ClearSoulsPurchaseLog() => _numSoulsPurchased = 0;

    /// <summary>The hero souls of primal bosses, paid at the next ascension.</summary>
    public BigNumber GetCurrentPrimalSouls() => _userData.primalSouls;

    /// <summary>The hero souls given up at transcensions.</summary>
    public BigNumber GetTotalHeroSoulsSacrificed() => _userData.heroSoulsSacrificed;

    public BigNumber GetTotalHeroSoulsFromAscensions() => _userData.totalHeroSoulsFromAscensions;

    /// <summary>The hero souls spent on ancients and on new offers of them.</summary>
    public BigNumber GetTotalHeroSoulsSpent()
    {
        BigNumber spent = 0;
        foreach (var ancient in _userData.ancients.ancients.Values)
            spent += ancient.spentHeroSouls;
        // The sum of whole prices can come out a trace too small, and a free respec would keep a soul.
        return (spent + _userData.ancients.rerollSoulsSpent).Round();
    }

    /// <summary>By how many percent souls and the ancient Gulpsoul together make heroes stronger.</summary>
    public BigNumber GetHeroSoulWorldDamageBonus() =>
        _userData.heroSouls * PercentPerSoul + Controllers.ancientsController.GetDpsPercent();

    /// <summary>By how many percent the souls that ascending now brings would make heroes stronger.</summary>
    public BigNumber GetAscendHeroSoulWorldDamageBonus() => GetAscensionHeroSouls() * PercentPerSoul;

    public BigNumber GetHeroSoulCooldownBonus() => BigNumber.Min(_userData.heroSouls, 75);
    public BigNumber GetHeroSoulGoldBonus() => BigNumber.Min(_userData.heroSouls * 2, 50);

    /// <summary>A cap for what one primal boss pays. No rule applies it.</summary>
    public BigNumber GetTranscendentPrimalHeroSoulCap() =>
        _userData.heroSoulsSacrificed / 20
        * Controllers.outsidersController.GetTranscendentRewardCapBonus().PercentIncreaseToMultiplier();

    public string GetHeroSoulBonusText()
    {
        string text = PTexts.plus_s_damage_plus_10_perc_each.Localize(NumericFuncs.Shorten(_userData.heroSouls * PercentPerSoul));
        var ofAncient = Controllers.ancientsController.GetDpsPercent();
        return ofAncient > 0
            ? text + MiscTexts.n_plus_s_damage_from_gulpsoul.Localize(NumericFuncs.Shorten(ofAncient))
            : text;
    }

    public string GetHeroSoulTooltipText() => YTexts.you_have_s_hero_souls_n_n_bonus_s.Localize(
        NumericFuncs.Shorten(_userData.heroSouls), GetHeroSoulBonusText());

    public bool ShouldShowHeroSouls() =>
        _userData.heroSouls > 0
        || Controllers.heroesController.GetHeroLevel(HeroWhoTalksAboutSouls) > 0
        || GetAscensionHeroSouls() > 0;
}
