using Logic.Core;

namespace Logic.Machine;

/// <summary>
/// Milliseconds since the start, read once a frame so that everything within the frame happens at the same time.
/// While the machine sleeps they go on, but setting its date changes nothing.
/// </summary>
public sealed class FrameClock
{
    private readonly Func<long> _read;

    /// <param name="read">Where the time comes from; the machine's own counter when left out.</param>
    public FrameClock(Func<long>? read = null)
    {
        long start = MachineCounter.Milliseconds;
        _read = read ?? (() => MachineCounter.Milliseconds - start);
        Refresh();
        // Whoever leaves or enters the background asks for the time outside a frame.
        UserDataEvents.BackgroundModeChanged += _ => Refresh();
    }

    public long Milliseconds { get; private set; }

    /// <summary>The host calls this at the beginning of every frame.</summary>
    public void Refresh() => Milliseconds = _read();
}
