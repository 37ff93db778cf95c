namespace Server.Hosting;

/// <summary>Counts requests by who sends them, a minute at a time, and refuses what is too much.</summary>
public sealed class Throttle(ServerClock clock)
{
    // Leaves room for a game that sends ten thousand waiting events.
    private const int RequestsOfOneSender = 3000;

    private readonly Dictionary<string, int> _counts = [];
    private readonly Lock _lock = new();
    private long _minute;

    public Task Handle(HttpContext context, RequestDelegate next)
    {
        Count("requests of " + context.Request.GetSender(), RequestsOfOneSender);
        return next(context);
    }

    public void Count(string what, int limit)
    {
        if (!TryCount(what, limit))
            throw Refusal.TooOften();
    }

    /// <summary>False when that was one too many.</summary>
    public bool TryCount(string what, int limit)
    {
        lock (_lock)
        {
            long minute = clock.Now / 60_000;
            if (minute != _minute)
                _counts.Clear();
            _minute = minute;

            int count = _counts.GetValueOrDefault(what) + 1;
            _counts[what] = count;
            return count <= limit;
        }
    }
}
