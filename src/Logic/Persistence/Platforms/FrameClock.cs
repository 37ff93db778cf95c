using System.Diagnostics;
using Logic.Core;

namespace Logic.Persistence;

/// <summary>
/// Milliseconds since the start, read once a frame so that everything within the frame happens at the same time.
/// </summary>
public sealed class FrameClock
{
    private readonly Func<long> _read;

    /// <param name="read">Where the time comes from; the machine's monotonic clock when left out.</param>
    public FrameClock(Func<long>? read = null)
    {
        var watch = Stopwatch.StartNew();
        _read = read ?? (() => watch.ElapsedMilliseconds);
        Refresh();
        // Whoever leaves or enters the background asks for the time outside a frame.
        UserDataEvents.BackgroundModeChanged += _ => Refresh();
    }

    public long Milliseconds { get; private set; }

    /// <summary>The host calls this at the beginning of every frame.</summary>
    public void Refresh() => Milliseconds = _read();
}
