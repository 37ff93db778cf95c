using System.Runtime.CompilerServices;

namespace Engine.Scenes;

/// <summary>Lets an async method wait for a moment of the frame loop.</summary>
public readonly struct FrameAwaiter(Action<Action> schedule) : INotifyCompletion
{
    public bool IsCompleted => false;
    public FrameAwaiter GetAwaiter() => this;
    public void OnCompleted(Action continuation) => schedule(continuation);
    public void GetResult() { }
}
