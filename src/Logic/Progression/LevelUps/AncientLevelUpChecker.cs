using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Progression;

public sealed class AncientLevelUpChecker() : LevelUpChecker<AncientModel>(-1)
{
    /// <summary>Every one of its levels costs the same.</summary>
    private const uint AncientOfDamage = 16;

    /// <summary>The player has typed the exact quantity.</summary>
    public bool ignoreNthLevelSetting;

    /// <summary>Buys all levels, or as many as the hero souls are good for.</summary>
    public override bool LevelUp(AncientModel ancient, BigNumber currentLevel, BigNumber numLevels)
    {
        if (numLevels <= 0)
            return false;
        if (!ignoreNthLevelSetting)
            numLevels = GetNumLevels(currentLevel, numLevels);

        var ancients = Controllers.ancientsController;
        var search = new AncientLevelSearch(
            ancient.level,
            Controllers.userDataController.GetUserDataModel().heroSouls,
            level => ancients.GetCostUpToLevel(ancient, level),
            ancient.id == AncientOfDamage ? Controllers.outsidersController.GetAncientCostModifier() : null);
        var levels = search.FindAffordableLevels(numLevels);
        return levels > 0 && ancients.UpgradeAncientNumTimes(ancient, levels);
    }
}
