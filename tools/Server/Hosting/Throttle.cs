namespace Server.Hosting;

/// <summary>Counts requests by who sends them, a minute at a time, and refuses what is too much.</summary>
public sealed class Throttle(ServerClock clock)
{
    // Leaves room for a game that sends ten thousand waiting events.
    private const int RequestsOfOneSender = 3000;

    // A thousand times of what a player leaves on the server in a day without an account.
    private const int BytesOfOneSender = 100_000_000;

    private readonly Dictionary<string, int> _counts = [];
    private readonly Dictionary<string, int> _bytes = [];
    private readonly Lock _lock = new();
    private long _minute, _day;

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

    /// <summary>Counts what is kept for somebody whom nobody knows, a day at a time, so that the disk is not filled up.</summary>
    public void CountKept(HttpRequest request, int bytes)
    {
        lock (_lock)
        {
            long day = clock.Now / 86_400_000;
            if (day != _day)
                _bytes.Clear();
            _day = day;

            string sender = request.GetSender();
            int kept = _bytes.GetValueOrDefault(sender) + bytes;
            if (kept > BytesOfOneSender)
                throw new Refusal(StatusCodes.Status429TooManyRequests, "That is too much for one day. Please come back tomorrow.");
            _bytes[sender] = kept;
        }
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
