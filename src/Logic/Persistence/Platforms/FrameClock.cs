using System.Diagnostics;
using Logic.Core;

namespace Logic.Persistence;

/// <summary>
/// Milliseconds since the start, read once a frame so that everything within the frame happens at the same time.
/// The machine's counter stands still while it sleeps, so the clock on the wall tells how long that was.
/// </summary>
public sealed class FrameClock
{
    private readonly Func<long> _read;
    private readonly Func<long> _readWall;
    private readonly long _wallAtStart;
    private long _slept;

    /// <param name="read">Where the time comes from; the machine's monotonic clock when left out.</param>
    /// <param name="readWall">The machine's date in milliseconds. Left out, it goes with <paramref name="read"/>.</param>
    public FrameClock(Func<long>? read = null, Func<long>? readWall = null)
    {
        var watch = Stopwatch.StartNew();
        _readWall = readWall ?? read ?? Funcs.GetCurrentUTCInMilliseconds;
        _read = read ?? (() => watch.ElapsedMilliseconds);
        _wallAtStart = _readWall() - _read();
        Refresh();
        // Whoever leaves or enters the background asks for the time outside a frame.
        UserDataEvents.BackgroundModeChanged += _ => Refresh();
    }

    public long Milliseconds { get; private set; }

    /// <summary>The host calls this at the beginning of every frame.</summary>
    public void Refresh()
    {
        long now = _read();
        // Never less, so a date that was set back takes no time away, and setting it forth again gives none twice.
        _slept = Math.Max(_slept, _readWall() - _wallAtStart - now);
        Milliseconds = now + _slept;
    }
}
