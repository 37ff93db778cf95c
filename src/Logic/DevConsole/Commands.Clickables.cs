/*
 * Registers commands that spawn clickables and floaters, start a feeding frenzy or minigame, and
 * clear the minigame's start time. Nearly all are one-line calls into clickablesController,
 * GameEvents or the save.
 */
using Logic.Core;
using Logic.Gameplay;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static void AddClickables()
    {
        Add("spawnClickable", SpawnClickable);
        Add("spawnPromoClickable", () => Controllers.clickablesController.DebugForceSpawnPromoClickable(),
            "Force-spawns the limited-time promo clickable for testing (grants 10 rubies on click regardless of date).");
        Add("spawnFloater", () => Controllers.clickablesController.SpawnFloater());
        Add("spawnFeedingFrenzy", () => Controllers.clickablesController.StartFeedingFrenzy(1000));
        Add("startMinigameFight", () => GameEvents.PlayMinigame());
        Add("resetMinigameTimer", () => GetUserData().lastMiniGameStartTime = 0);
    }

    private static void SpawnClickable()
    {
        // An argument picks the clickable by number; without one the controller chooses at random.
        if (Args.Length > 0)
            Controllers.clickablesController.SpawnClickable(Read<uint>(0));
        else
            Controllers.clickablesController.SpawnRandomClickable();
    }
}
