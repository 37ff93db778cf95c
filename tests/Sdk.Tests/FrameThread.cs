/*
 * Pumps an async story on the calling thread. Run makes a FrameThread the current context and
 * starts the story; Post then queues its continuations, which Run calls one by one until the
 * story's task completes.
 */
using System.Collections.Concurrent;

namespace Sdk.Tests;

/// <summary>Runs everything on one thread, as the game does.</summary>
public sealed class FrameThread : SynchronizationContext
{
    private readonly BlockingCollection<(SendOrPostCallback Callback, object? State)> _queue = [];

    public static void Run(Func<Task> story)
    {
        var old = Current;
        var frames = new FrameThread();
        SetSynchronizationContext(frames);
        try
        {
            var end = story();
            while (!end.IsCompleted)
            {
                // The twenty seconds count anew for each callback, so a stuck story fails instead
                // of hanging.
                if (!frames._queue.TryTake(out var next, TimeSpan.FromSeconds(20)))
                    throw new TimeoutException("Nothing happens any more.");
                next.Callback(next.State);
            }
            // Rethrows the story's own exception, not wrapped in an AggregateException.
            end.GetAwaiter().GetResult();
        }
        finally
        {
            SetSynchronizationContext(old);
        }
    }

    public override void Post(SendOrPostCallback d, object? state) => _queue.Add((d, state));
}
