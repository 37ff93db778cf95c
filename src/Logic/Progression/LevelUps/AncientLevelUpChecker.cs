using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

public sealed class AncientLevelUpChecker() : LevelUpChecker<AncientModel>(-1)
{
    /// <summary>Every level of this ancient costs the same.</summary>
    private const uint AncientOfDamage = 16;

    /// <summary>The player has typed the exact quantity.</summary>
    public bool ignoreNthLevelSetting;

    /// <summary>Buys all levels, or as many as the hero souls are good for.</summary>
    public override bool LevelUp(AncientModel ancient, BigNumber currentLevel, BigNumber numLevels)
    {
        var search = Search(ancient);
        if (numLevels < search.SmallestStep)
            return false;
        // What is left to the next multiple may be less.
        if (!ignoreNthLevelSetting)
            numLevels = GetNumLevels(currentLevel, numLevels);

        var levels = search.FindAffordableLevels(numLevels);
        return levels > 0 && Controllers.ancientsController.UpgradeAncientNumTimes(ancient, levels);
    }

    /// <summary>Whether the button for so many levels buys any.</summary>
    public bool CanLevelUp(AncientModel ancient, BigNumber numLevels) =>
        Search(ancient).IsAnyAffordable(GetNumLevels(ancient.level, numLevels));

    private static AncientLevelSearch Search(AncientModel ancient) => new(
        ancient.level,
        Controllers.userDataController.GetUserDataModel().heroSouls,
        level => Controllers.ancientsController.GetCostUpToLevel(ancient, level),
        ancient.id == AncientOfDamage ? Controllers.outsidersController.GetAncientCostModifier() : null);
}
