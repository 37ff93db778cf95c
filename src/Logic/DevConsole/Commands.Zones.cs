/*
 * Registers the console commands that move the player between zones, and a few that act on
 * monsters or their display. AddZones ties each name to its callback. Unlock, goto and nextZone
 * all pass through Select, which checks the zone number before it raises the highest finished zone
 * and announces the choice.
 */
using Logic.Core;
using Logic.Gameplay;

namespace Logic.DevConsole;

public static partial class Commands
{
    /// <summary>A zone further than anybody gets, from which the rules can still count on.</summary>
    private const int LastZone = 1_000_000_000;

    private static void AddZones()
    {
        Add("unlock", Unlock);
        Add("goto", GotoZone);
        Add("nextZone", NextZone);
        Add("skip", SkipZone);
        Add("spawn", TestSpawn);
        Add("instakillStopZone", () => Log.Write(Controllers.userDataController.GetInstakillStopZone()));
        Add("tinyToggle", ToggleTinyMonsters);
        Add("monsterAnim", () => Controllers.settingsController.ToggleAnimatedMonsters());
    }

    private static void Unlock() => Select(Read(0, 300));

    private static void GotoZone()
    {
        // Read without a default, so goto with no argument fails here, before Unlock could fall
        // back to 300. Unlock then reads the same argument again.
        int height = Read<int>(0);
        Unlock();
        Controllers.zoneController.SetCurZoneByHeight(height, Game.Instance.currentZone);
    }

    private static void NextZone()
    {
        var zone = Game.Instance.currentZone;
        // Up to zone 5 the step is 5, above that 10: 5 leads to 10, and 10 to 20. On a zone that
        // isn't normal nothing happens.
        if (zone.isNormalZone)
            Select(zone.height + (zone.height <= 5 ? 5 : 10));
    }

    private static void Select(int zone)
    {
        if (zone is < 1 or > LastZone)
            throw new InvalidOperationException($"There is no zone {zone}.");
        Controllers.userDataController.UpdateHighestFinishedZone(zone);
        ZoneEvents.ZoneSelected(zone);
    }

    private static void SkipZone()
    {
        // Taken once and before CompleteZone, so all ten payments are for the monster that is
        // current now.
        var reward = Controllers.monsterController.GetGoldReward(Game.Instance.currentMonster);
        for (int i = 0; i < 10; i++)
            Controllers.goldController.AddGold(reward);
        Controllers.zoneController.CompleteZone(Game.Instance.currentZone);
    }

    private static void TestSpawn()
    {
        ZoneController.TEST_MONSTER = Read<uint>(0);
        GameConsole.Warning("WARNING! Make sure you are on the appropriate zone for this monster, otherwise you risk breaking the game!");
    }

    /// <summary>Switches there and back, to see both changes.</summary>
    private static void ToggleTinyMonsters()
    {
        Controllers.settingsController.ToggleTinyMonsters();
        GameEvents.QueueAction(() => Controllers.settingsController.ToggleTinyMonsters(), 1.3f);
    }
}
