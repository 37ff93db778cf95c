using Engine.Scenes;
using Logic.Core;

namespace Client.App;

/// <summary>Raises <see cref="FrameCycle.Update"/>. Only the first one does, so that nobody is called twice in a frame.</summary>
public sealed class FrameUpdater : Component
{
    static FrameUpdater() => FreshProcess.OnReset(() => instance = null);

    public static FrameUpdater? instance { get; private set; }

    protected override void OnCreated()
    {
        if (instance != null)
            return;
        instance = this;
        Object.SetParent(Stage.Root); // Survives a change of scene there.
    }

    protected override void OnUpdate()
    {
        if (instance == this)
            FrameCycle.Update();
    }
}
