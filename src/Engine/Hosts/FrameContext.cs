using System.Collections.Concurrent;
using Engine.Scenes;

namespace Engine.Hosts;

/// <summary>Brings what was awaited back to the frame thread: a queue that is emptied once a frame.</summary>
internal sealed class FrameContext(Stage stage) : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _queue = [];
    private readonly int _thread = Environment.CurrentManagedThreadId;

    public override void Post(SendOrPostCallback d, object? state) => _queue.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (Environment.CurrentManagedThreadId == _thread)
        {
            d(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        Post(_ =>
        {
            try
            {
                d(state);
            }
            finally
            {
                done.Set();
            }
        }, null);
        done.Wait();
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Runs what has come in until now; what that posts waits for the next frame.</summary>
    public void Pump()
    {
        for (int count = _queue.Count; count > 0 && _queue.TryDequeue(out var work); count--)
        {
            try
            {
                work.Callback(work.State);
            }
            catch (Exception failure)
            {
                stage.Report("Work that was waited for failed.", failure);
            }
        }
    }
}
