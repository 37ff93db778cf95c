using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

public sealed class OutsiderLevelUpChecker() : LevelUpChecker<OutsiderModel>(LevelUpController.OUTSIDER_MAX_LEVEL)
{
    /// <summary>Buys as many of the levels as the ancient souls pay for.</summary>
    public override bool LevelUp(OutsiderModel outsider, BigNumber currentLevel, BigNumber numLevels) =>
        Controllers.outsidersController.UpgradeOutsiderNumTimes(outsider, GetNumLevels(currentLevel, numLevels).ToUInt());
}
