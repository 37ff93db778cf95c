using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Simulation;

namespace Logic.Tests.Gameplay;

/// <summary>A test that plays the whole game, from its start, on the test's clock.</summary>
public abstract class PlayedGameTest : LogicTest
{
    protected PlayedGameTest()
    {
        Rnd.Seed(1);
        Simulation = new SimulatedGame(milliseconds => Machine.Milliseconds += milliseconds);
    }

    protected SimulatedGame Simulation { get; }

    protected static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    /// <summary>Closes the game and opens it again after a while, in a new process.</summary>
    protected void Reopen(TimeSpan timeAway)
    {
        SaveManager.Save(false);
        long now = ServerTimeKeeper.instance.timestamp + (long)timeAway.TotalMilliseconds;
        Restart();
        Rnd.Seed(2);
        ServerTimeKeeper.synchronize(null, "", now, useLocal: false, null, 0);
        Simulation.Start();
    }

    protected void Frame(float seconds = 0.04f)
    {
        Machine.Milliseconds += (long)(seconds * 1000);
        Game.Instance.UpdateZoneReady(true);
        Game.Instance.Update(seconds);
    }

    protected void Click(int times)
    {
        for (int i = 0; i < times; i++)
        {
            Controllers.clickCounter.AddUserClick(Game.Instance.currentZone, 1);
            Frame();
        }
    }
}
