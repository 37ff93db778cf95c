namespace Server.Hosting;

/// <summary>Counts requests by who sends them, a minute at a time, and refuses what is too much.</summary>
public sealed class Throttle(ServerClock clock)
{
    // Leaves room for a game that sends ten thousand waiting events.
    private const int RequestsOfOneAddress = 3000;

    private readonly Dictionary<string, int> _counts = [];
    private readonly Lock _lock = new();
    private long _minute;

    public Task Handle(HttpContext context, RequestDelegate next)
    {
        Count("address " + context.Connection.RemoteIpAddress, RequestsOfOneAddress);
        return next(context);
    }

    public void Count(string who, int limit)
    {
        lock (_lock)
        {
            long minute = clock.Now / 60_000;
            if (minute != _minute)
                _counts.Clear();
            _minute = minute;

            int count = _counts.GetValueOrDefault(who) + 1;
            _counts[who] = count;
            if (count > limit)
                throw new Refusal(StatusCodes.Status429TooManyRequests, "That was too often. Please wait a minute.");
        }
    }
}
