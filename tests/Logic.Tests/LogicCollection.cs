using Logic.Core;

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
    protected LogicTest() => FreshProcess.Reset();
}
