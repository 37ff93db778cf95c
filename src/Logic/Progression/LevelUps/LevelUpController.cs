using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>
/// Every purchase of levels passes here. Keeps the purchase step that the player has chosen for heroes, ancients and
/// outsiders, until the next start or reset.
/// </summary>
public sealed class LevelUpController : BaseController
{
    public const uint HERO_MAX_LEVEL = 10000;
    public const uint OUTSIDER_MAX_LEVEL = 9999;

    /// <summary>These flags tell whom a step is for, not which step it is.</summary>
    private const int KindFlags = LevelScaleFlags.HERO_FLAG | LevelScaleFlags.ANCIENT_FLAG | LevelScaleFlags.OUTSIDER_FLAG;

    private readonly HeroLevelUpChecker _heroLevelUpChecker = new();
    private readonly AncientLevelUpChecker _ancientLevelUpChecker = new();
    private readonly OutsiderLevelUpChecker _outsiderLevelUpChecker = new();

    private int _heroLevelScaleFlag = LevelScaleFlags.LEVEL_SCALE_1;
    private int _ancientLevelScaleFlag = LevelScaleFlags.LEVEL_SCALE_1;
    private int _outsiderLevelScaleFlag = LevelScaleFlags.LEVEL_SCALE_1;
    private int _heroAutoclickerScaleFlag;

    public void SetLevelFlagForHeroes(int levelFlag) =>
        Set(ref _heroLevelScaleFlag, levelFlag, GameEvents.HeroLevelScalingChanged);

    public void SetLevelFlagForAncients(int levelFlag) =>
        Set(ref _ancientLevelScaleFlag, levelFlag, GameEvents.AncientLevelScalingChanged);

    public void SetLevelFlagForOutsiders(int levelFlag) =>
        Set(ref _outsiderLevelScaleFlag, levelFlag, GameEvents.OutsiderLevelScalingChanged);

    public void SetAutoclickerLevelFlagForHeroes(int levelFlag) => _heroAutoclickerScaleFlag = levelFlag;

    public bool IsHeroMaxLevelToggled() => _heroLevelScaleFlag.HasAnyFlags(LevelScales.heroMaxLevelFlags);
    public bool IsAncientMaxLevelToggled() => _ancientLevelScaleFlag.HasAnyFlags(LevelScales.ancientMaxLevelFlags);
    public bool IsOutsiderMaxLevelToggled() => _outsiderLevelScaleFlag.HasAnyFlags(LevelScales.outsiderMaxLevelFlags);

    public uint GetHeroLevelIncrement() => GetHeroLevelPurchaseQuantityForFlag(_heroLevelScaleFlag);
    public uint GetHeroLevelPurchaseQuantityForFlag(int flag) => GetLevelIncrement(LevelScales.heroLevelScales, flag, 1);

    /// <summary>On the desktop autoclickers have a step of their own.</summary>
    public uint GetHeroAutoclickerLevelIncrement() => GetHeroLevelPurchaseQuantityForFlag(
        Platform.IsDesktopDisplay() ? _heroAutoclickerScaleFlag : _heroLevelScaleFlag);

    /// <summary>The power of ten of the levels to buy.</summary>
    public uint GetAncientLevelIncrement() => GetAncientLevelIncrement(_ancientLevelScaleFlag);
    public uint GetAncientLevelIncrement(int flags) => GetLevelIncrement(LevelScales.ancientLevelScales, flags, 0);
    public int GetCurrentAncientLevelScaleFlag() => _ancientLevelScaleFlag;

    public uint GetOutsiderLevelIncrement() => GetLevelIncrement(LevelScales.outsiderLevelScales, _outsiderLevelScaleFlag, 1);

    /// <summary>Which of the steps the chosen one is, from 1.</summary>
    public uint GetCurrentHeroLevelUpType()
    {
        uint chosen = GetHeroLevelIncrement();
        return (uint)LevelScales.heroLevelScales.Count(scale => scale.levelScale <= chosen);
    }

    public long GetTargetLevelForHero(HeroModel heroModel, uint levelIncrement) =>
        _heroLevelUpChecker.GetTargetLevel(heroModel.level, levelIncrement).ToLong();

    public BigNumber GetTargetLevelForAncient(AncientModel ancientModel, BigNumber levelIncrement) =>
        _ancientLevelUpChecker.GetTargetLevel(ancientModel.level, levelIncrement);

    public BigNumber GetTargetLevelForOutsider(OutsiderModel outsiderModel, BigNumber levelIncrement) =>
        _outsiderLevelUpChecker.GetTargetLevel(outsiderModel.level, levelIncrement);

    // The methods for buying levels answer whether any was bought.

    public bool LevelUpHero(uint heroId, uint numLevels) =>
        LevelUpHero(Controllers.heroesController.GetHero(heroId), numLevels);

    public bool LevelUpHero(HeroModel heroModel, uint numLevels) =>
        _heroLevelUpChecker.LevelUp(heroModel, heroModel.level, numLevels);

    /// <summary>For the autoclicker on a hero, who tries all the time and mostly lacks the gold.</summary>
    public bool LevelHeroInBackground(uint heroId)
    {
        var hero = Controllers.heroesController.GetHero(heroId);
        return Controllers.heroesController.CanAfford(hero) && LevelUpHero(hero, GetHeroAutoclickerLevelIncrement());
    }

    /// <summary>Whether a purchase with this step brings any levels.</summary>
    public bool CanLevelUpAncient(AncientModel ancientModel, BigNumber levelIncrement) =>
        _ancientLevelUpChecker.CanLevelUp(ancientModel, levelIncrement);

    /// <param name="ignoreNthLevelSetting">Buys exactly so many, whatever the player prefers at the buttons.</param>
    public bool LevelUpAncient(AncientModel ancientModel, BigNumber numLevels, bool ignoreNthLevelSetting)
    {
        _ancientLevelUpChecker.ignoreNthLevelSetting = ignoreNthLevelSetting;
        return _ancientLevelUpChecker.LevelUp(ancientModel, ancientModel.level, numLevels);
    }

    public bool LevelUpOutsider(OutsiderModel outsiderModel, BigNumber numLevels) =>
        _outsiderLevelUpChecker.LevelUp(outsiderModel, outsiderModel.level, numLevels);

    private static void Set(ref int flag, int newFlag, Action changed)
    {
        if (flag == newFlag)
            return;
        flag = newFlag;
        changed();
    }

    private static uint GetLevelIncrement(LevelUpScale[] scales, int flags, uint otherwise)
    {
        foreach (var scale in scales)
        {
            if (scale.flags.RemoveFlags(KindFlags).HasAnyFlags(flags))
                return scale.levelScale;
        }
        return otherwise;
    }
}
