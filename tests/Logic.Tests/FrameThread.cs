using System.Collections.Concurrent;

namespace Logic.Tests;

/// <summary>Stands in for the thread that runs the game: the answers of servers come here, one after the other.</summary>
public sealed class FrameThread : SynchronizationContext
{
    private readonly BlockingCollection<(SendOrPostCallback Callback, object? State)> _queue = [];

    public override void Post(SendOrPostCallback d, object? state) => _queue.Add((d, state));

    public void RunUntil(Func<bool> isOver) => Run(() => { }, isOver);

    /// <summary>Does something on this thread and waits for what it has begun.</summary>
    public void Run(Action action, Func<bool> isOver)
    {
        var old = Current;
        SetSynchronizationContext(this);
        action();
        while (!isOver())
        {
            Assert.True(_queue.TryTake(out var next, TimeSpan.FromSeconds(30)), "Nothing answers.");
            next.Callback(next.State);
        }
        SetSynchronizationContext(old);
    }
}
