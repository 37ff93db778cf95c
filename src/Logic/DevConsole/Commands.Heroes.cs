/*
 * Registers commands that level heroes, move gilds, buy upgrades and unlock skills. AddHeroes
 * binds the names, and the handlers work through heroesController, upgradesController and
 * skillsController. Only Cooldowns also touches the save directly.
 */
using Logic.Gameplay;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static void AddHeroes()
    {
        Add("levels", LevelUpHeroes);
        Add("heroCost", PrintCostToLevel);
        Add("getMaxHero", GetMaxHero);
        Add("allGilds", AllGilds);
        Add("quickGild", QuickGild);
        Add("upgrades", Upgrades);
        Add("unlockSkill", UnlockSkill);
        Add("cooldowns", Cooldowns);
    }

    private static void LevelUpHeroes()
    {
        // Each hero gets 100 separate calls of one level, not one call for 100.
        foreach (var hero in Controllers.heroesController.GetHeroesArray())
            for (int i = 0; i < 100; i++)
                Controllers.heroesController.LevelUpHero(hero, 1);
    }

    private static void PrintCostToLevel() =>
        Print("Cost is " + Controllers.heroesController.GetCostUpToLevel(Controllers.heroesController.GetHero(1), Read<long>(0)));

    private static void GetMaxHero() => Print(Controllers.heroesController.GetHeroName(Controllers.heroesController.GetHighestHeroSeen()));

    /// <summary>
    /// Gathers the gilds of all other heroes onto one. The target is skipped and keeps its own, so
    /// the total stays the same: with 1 on the target and 2 and 3 elsewhere, 5 are moved and it
    /// ends with 6. The loop relies on hero ids running from 1 to NumHeroes without gaps.
    /// </summary>
    private static void AllGilds()
    {
        var heroes = Controllers.heroesController;
        var target = heroes.GetHero(Read<uint>(0));
        long moved = 0;
        for (uint id = 1; id <= heroes.NumHeroes(); id++)
        {
            if (id == target.id)
                continue;
            var hero = heroes.GetHero(id);
            moved += hero.epicLevel;
            heroes.SetEpicLevel(hero, 0);
        }
        heroes.AddEpicLevel(target, moved);
    }

    private static void QuickGild() => Controllers.heroesController.GildSpecificHero(Controllers.heroesController.GetHero(Read<uint>(0)));

    private static void Upgrades() => Controllers.upgradesController.BuyAllAvailableUpgrades();

    private static void UnlockSkill() => Controllers.skillsController.UnlockSkill(Read<uint>(0));

    private static void Cooldowns()
    {
        // Drops the stored cooldowns first, then unlocks the skills.
        GetUserData().skillCooldowns.Clear();
        UnlockSkills();
    }

    private static void UnlockSkills()
    {
        // Only the length of skillUnlockOrder is used, not its contents, so skill ids are taken to
        // run from 1 up to that length.
        for (uint id = 1; id <= Controllers.skillsController.skillUnlockOrder.Length; id++)
            Controllers.skillsController.UnlockSkill(id);
    }
}
