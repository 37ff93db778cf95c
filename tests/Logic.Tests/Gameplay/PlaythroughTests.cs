/*
 * Plays whole stretches of the game and checks how far they get in kills, finished zones and gold.
 * Each test starts the simulation, then moves it on by frames, clicks or simulated time, where
 * needed with a ScriptedPlayer acting for the user. The outcome is read from the save, the
 * controllers and the events, which the tests subscribe to before they start the game.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Simulation;

namespace Logic.Tests.Gameplay;

public sealed class PlaythroughTests : PlayedGameTest
{
    [Fact]
    public void Ten_clicks_kill_the_first_monster_and_ten_kills_finish_the_zone()
    {
        int deaths = 0;
        MonsterEvents.MonsterDied += _ => deaths++;
        Simulation.Start();
        Frame();

        Click(9);
        Assert.Equal(0, deaths);
        Click(1);
        Assert.Equal(1, deaths);

        // The first kill is made above, so the loop makes kills 2 to 10. The zone is checked
        // before each of them and may count as finished only after the tenth.
        for (int kill = 2; kill <= 10; kill++)
        {
            Assert.Equal(0, Save.highestFinishedZone);
            // The next monster takes half a second to come.
            Simulation.Run(TimeSpan.FromSeconds(0.6));
            Click(10);
            Assert.Equal(kill, deaths);
        }
        Assert.Equal(1, Save.highestFinishedZone);
    }

    [Fact]
    public void Bosses_take_more_than_bare_hands()
    {
        int failures = 0;
        ZoneEvents.ZoneFailed += _ => failures++;
        Simulation.Start();
        // The clicker is disposed before the buyer is made, but the game goes on, so the buyer
        // starts where bare clicks got stuck.
        using (var clicker = new ScriptedPlayer(10) { BuysHeroes = false })
            Simulation.Run(TimeSpan.FromMinutes(10), clicker);
        Assert.InRange(Save.highestFinishedZone, 4, 9);
        Assert.True(failures > 0);

        using var buyer = new ScriptedPlayer(10);
        Simulation.Run(TimeSpan.FromMinutes(10), buyer);
        Assert.True(Save.highestFinishedZone > 10, $"Only zone {Save.highestFinishedZone} is finished.");
    }

    [Fact]
    public void The_same_seed_plays_the_same_game()
    {
        var first = PlayFor(TimeSpan.FromMinutes(15));
        Restart();
        Machine.Save = "";
        // Clock, random seed and server time start from fixed values again, because the two gold
        // totals are compared without a tolerance.
        Machine.Milliseconds = 1000;
        Rnd.Seed(1);
        ServerTimeKeeper.synchronize(null, "", TestBridge.StartTime, useLocal: false, null, 0);
        Assert.Equal(first, PlayFor(TimeSpan.FromMinutes(15)));
    }

    [Fact]
    public void Primal_bosses_stay_what_they_are_after_a_reload()
    {
        Simulation.Start();
        Save.highestFinishedZone = Save.highestFinishedZonePersist = 1009;
        var answers = new List<bool>();
        for (int zone = 1010; zone < 1060; zone += 5)
        {
            // Only the next boss gets a real answer, so the zone right below it is made the
            // highest finished one.
            Save.highestFinishedZone = zone - 1;
            bool isPrimal = Controllers.userDataController.IsPrimalLevel(zone);
            Reopen(TimeSpan.Zero);
            Assert.Equal(isPrimal, Controllers.userDataController.IsPrimalLevel(zone));
            answers.Add(isPrimal);
        }
        // With ten bosses asked, both answers have to occur, or a method that gives a constant
        // would pass.
        Assert.Contains(true, answers);
        Assert.Contains(false, answers);
    }

    private BigNumber PlayFor(TimeSpan time)
    {
        Simulation.Start();
        using var player = new ScriptedPlayer(5);
        Simulation.Run(time, player);
        return Save.totalGold;
    }
}
