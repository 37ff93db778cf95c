using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Progression;

/// <summary>Turns the levels that the player asks for into a purchase.</summary>
/// <param name="maxLevel">The levels of the greatest purchase step, or -1 where that has no end.</param>
public abstract class LevelUpChecker<T>(BigNumber maxLevel)
{
    /// <returns>Whether any levels were bought.</returns>
    public abstract bool LevelUp(T model, BigNumber currentLevel, BigNumber numLevels);

    /// <summary>The level that a purchase reaches: with the setting for it, the next multiple of the step.</summary>
    public BigNumber GetTargetLevel(BigNumber currentLevel, BigNumber levelIncrement)
    {
        var target = currentLevel + levelIncrement;
        if (Controllers.settingsController.IsLevelToNthEnabled() && levelIncrement > 1)
            target = ((target + 0.1) / levelIncrement).Floor() * levelIncrement;
        return target.Round();
    }

    protected BigNumber GetNumLevels(BigNumber currentLevel, BigNumber numLevels) =>
        numLevels > 1 && RestrictToNthLevel(numLevels)
            ? (GetTargetLevel(currentLevel, numLevels) - currentLevel).Round()
            : numLevels;

    /// <summary>On the desktop the greatest step means as much as possible, not a multiple.</summary>
    private bool RestrictToNthLevel(BigNumber numLevels) =>
        Controllers.settingsController.IsLevelToNthEnabled() && (Platform.IsMobileDisplay() || numLevels != maxLevel);
}
