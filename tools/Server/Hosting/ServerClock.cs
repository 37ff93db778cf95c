namespace Server.Hosting;

/// <summary>The time that everything on the server goes by. Tests move it; it runs on from there.</summary>
public sealed class ServerClock
{
    private long _offset;

    /// <summary>Unix milliseconds.</summary>
    public long Now => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() + Volatile.Read(ref _offset);

    public DateTimeOffset Time => DateTimeOffset.FromUnixTimeMilliseconds(Now);

    public void Advance(TimeSpan time) => Interlocked.Add(ref _offset, (long)time.TotalMilliseconds);

    public void MoveTo(DateTimeOffset time) => Advance(time - Time);
}
