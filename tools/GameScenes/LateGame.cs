using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace GameScenes;

/// <summary>
/// As far as anybody gets, where every number is long: for views that must have room for all of it.
/// <code>
/// using var game = new GameScene(LateGame.MakeUp);
/// LateGame.Play();
/// </code>
/// </summary>
public static class LateGame
{
    private const int Zone = 1_000_000;

    public static void MakeUp(UserDataModel save)
    {
        save.currentZoneHeight = save.highestFinishedZone = save.highestFinishedZonePersist = Zone;
        save.shouldShowHeroDps = true;
        save.numWorldResets = 9_999;
        save.heroSouls = save.totalHeroSouls = save.primalSouls = new BigNumber("7.316e16543");
        save.transcendent = true;
    }

    /// <summary>Hires everybody, summons all ancients and keeps on clicking for a long time.</summary>
    public static void Play()
    {
        Controllers.ancientsController.PurchaseAllRemainingAncients();
        foreach (var hero in Controllers.heroesController.GetHeroesArray())
        {
            hero.damageMultiplier = new BigNumber("1.604e68880");
            hero.epicLevel = 12_345;
            Controllers.goldController.SetGold(new BigNumber("1e90000"));
            Controllers.heroesController.LevelUpHero(hero, 12_345);
        }
        Controllers.upgradesController.BuyAllAvailableUpgrades();
        foreach (uint skill in Controllers.skillsController.skillUnlockOrder)
            Controllers.skillsController.UnlockSkill(skill);
        Controllers.rubiesController.AddRubies(1_234_567, RubiesOrigin.None);
        Controllers.goldController.SetGold(new BigNumber("2.718e68901"));
        Controllers.comboer.SetClickCombo(12_345);
    }
}
