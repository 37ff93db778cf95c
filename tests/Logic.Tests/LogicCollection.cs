using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests;

/// <summary>
/// The game's rules live behind static entry points, so their tests run one after the other,
/// each in a process that was put back to new: <c>[Collection("Logic")] class MyTests : LogicTest</c>.
/// </summary>
[CollectionDefinition("Logic", DisableParallelization = true)]
public sealed class LogicCollection;

[Collection("Logic")]
public abstract class LogicTest
{
    protected LogicTest()
    {
        Restart();
        Begin(TestBridge.StartTime);
    }

    /// <summary>The machine that the rules believe to run on.</summary>
    protected TestBridge Machine { get; } = new();

    /// <summary>Ends the process, so to speak, and begins another one on the same machine.</summary>
    protected void Restart()
    {
        FreshProcess.Reset();
        Log.Write = Log.WriteError = _ => { };
        Platform.Install(Machine);
    }

    /// <summary>What every process does before it loads a save.</summary>
    protected static void Begin(long time)
    {
        ServerTimeKeeper.synchronize(null, "", time, useLocal: false, null, 0);
        ContentTables.Load();
        HeroPrices.Set();
        AncientNumbers.Set();
    }

    /// <summary>Builds all controllers over a save.</summary>
    protected static UserDataModel Play(UserDataModel save)
    {
        Assert.True(Controllers.Init(save, dispatchInitializationEvent: true, isAscending: false));
        return save;
    }

    protected static void AssertNear(string expected, BigNumber actual)
    {
        double ratio = (actual / new BigNumber(expected)).ToDouble();
        Assert.True(Math.Abs(ratio - 1) < 1e-9, $"{actual} instead of {expected}");
    }
}
