using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Progression;

public sealed class HeroLevelUpChecker() : LevelUpChecker<HeroModel>(LevelUpController.HERO_MAX_LEVEL)
{
    /// <summary>
    /// Buys all levels. When they are too dear, a phone buys none and the desktop as many as the gold is good for.
    /// </summary>
    public override bool LevelUp(HeroModel hero, BigNumber currentLevel, BigNumber numLevels)
    {
        var heroes = Controllers.heroesController;
        if (!heroes.CanAfford(hero))
            return false;

        uint levels = GetNumLevels(currentLevel, numLevels).ToUInt();
        if (heroes.LevelUpHero(hero, levels))
            return true;
        return levels > 1 && MayBuyFewer(levels) && heroes.LevelUpHero(hero, FindAffordableLevels(hero, levels));
    }

    private static bool MayBuyFewer(uint levels) => Platform.IsDesktopDisplay()
        && (levels == LevelUpController.HERO_MAX_LEVEL || !Controllers.settingsController.IsBuyExactQuantityEnabled());

    /// <summary>How many levels the gold pays for: one at least, but not all. May be one less than the most.</summary>
    private static uint FindAffordableLevels(HeroModel hero, uint tooMany)
    {
        uint affordable = 1;
        uint limit = tooMany - 1;
        while (limit - affordable > 1)
        {
            uint middle = affordable + (limit - affordable) / 2;
            if (Controllers.heroesController.CanAffordLevel(hero, hero.level + middle))
                affordable = middle;
            else
                limit = middle;
        }
        return affordable;
    }
}
