namespace Server.Hosting;

/// <summary>The time that everything on the server goes by. Tests move it; it runs on from there, unless they hold it.</summary>
public sealed class ServerClock
{
    private readonly Lock _lock = new();
    private bool _isHeld;

    // The time itself while the clock is held, else how far it is ahead of the machine's.
    private long _offset;

    /// <summary>Unix milliseconds.</summary>
    public long Now
    {
        get
        {
            lock (_lock)
                return _isHeld ? _offset : MachineTime + _offset;
        }
    }

    public DateTimeOffset Time => DateTimeOffset.FromUnixTimeMilliseconds(Now);

    private static long MachineTime => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    public void Advance(TimeSpan time)
    {
        lock (_lock)
            _offset += (long)time.TotalMilliseconds;
    }

    public void MoveTo(DateTimeOffset time) => Advance(time - Time);

    /// <summary>From now on only <see cref="Advance"/> and <see cref="MoveTo"/> move the clock.</summary>
    public void Hold()
    {
        lock (_lock)
        {
            if (!_isHeld)
                _offset += MachineTime;
            _isHeld = true;
        }
    }
}
