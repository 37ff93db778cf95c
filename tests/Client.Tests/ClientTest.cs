using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;
using Logic.Core;
using Logic.Tests;

namespace Client.Tests;

/// <summary>Shows views to a test without a window, in a process that was put back to new.</summary>
public abstract class ClientTest : LogicTest, IDisposable
{
    protected ClientTest()
    {
        EventHubs.Clear(typeof(Theme).Assembly);
        AudioEvents.PlaySFX += Sounds.Add;
    }

    protected HeadlessHost Host { get; } = new();

    /// <summary>Effects that were asked for, by id.</summary>
    protected List<uint> Sounds { get; } = [];

    /// <summary>Puts a component on an object of its own and runs a frame.</summary>
    protected T Show<T>(T component) where T : Component
    {
        Host.Show(new SceneObject(typeof(T).Name, component));
        return component;
    }

    public virtual void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }
}
