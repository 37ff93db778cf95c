namespace TallowmereSdk;

/// <summary>
/// The one timer that says when to send: a while after the last event, now and then when nothing happens, and later
/// and later while the server can't be reached.
/// </summary>
public class FlushScheduler(TimeProvider clock, TimeSpan debounceInterval, TimeSpan heartbeatInterval)
{
    private static readonly TimeSpan _longestBackoff = TimeSpan.FromHours(1);

    private CancellationTokenSource? _timerCancel;
    private DateTimeOffset _lastCommunicationAt = clock.GetUtcNow();

    public event EventHandler? Flushed;

    /// <summary>How many attempts in a row have failed.</summary>
    public int FailedAttempts { get; private set; }

    public DateTimeOffset? NextFlushAt { get; private set; }
    public TimeSpan RetryTime { get; private set; }
    public bool IsHeartbeatDue => clock.GetUtcNow() - _lastCommunicationAt >= heartbeatInterval;

    public void Schedule(bool hasPendingEvents)
    {
        var untilHeartbeat = heartbeatInterval - (clock.GetUtcNow() - _lastCommunicationAt);
        ScheduleIn(hasPendingEvents ? debounceInterval : untilHeartbeat > TimeSpan.Zero ? untilHeartbeat : TimeSpan.Zero);
    }

    public void ScheduleRetry()
    {
        FailedAttempts++;
        RetryTime = GetExponentialBackoff(FailedAttempts);
        ScheduleIn(RetryTime);
    }

    public void RecordCommunication()
    {
        _lastCommunicationAt = clock.GetUtcNow();
        FailedAttempts = 0;
        RetryTime = TimeSpan.Zero;
    }

    public void Clear()
    {
        _timerCancel?.Cancel();
        _timerCancel = null;
        NextFlushAt = null;
    }

    private TimeSpan GetExponentialBackoff(int failedAttempts)
    {
        double seconds = Math.Pow(2, failedAttempts - 1) * debounceInterval.TotalSeconds;
        return TimeSpan.FromSeconds(Math.Min(seconds, _longestBackoff.TotalSeconds));
    }

    private void ScheduleIn(TimeSpan delay)
    {
        Clear();
        NextFlushAt = clock.GetUtcNow() + delay;
        _timerCancel = new CancellationTokenSource();
        _ = WaitAsync(delay, _timerCancel.Token);
    }

    private async Task WaitAsync(TimeSpan delay, CancellationToken cancelled)
    {
        // Each event cancels a timer: without exceptions that costs nothing.
        await Task.Delay(delay, clock, cancelled).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        if (!cancelled.IsCancellationRequested)
            Flushed?.Invoke(this, EventArgs.Empty);
    }
}
