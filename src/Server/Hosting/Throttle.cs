using Logic.Texts;

namespace Server.Hosting;

/// <summary>Counts requests by who sends them, and refuses what is too much.</summary>
public sealed class Throttle(ServerClock clock)
{
    // Leaves room for a game that sends ten thousand waiting events.
    private const int RequestsOfOneSender = 3000;

    // Hundreds of games, or what a thousand players report in a day.
    private const int BytesOfOneSender = 100_000_000;

    // Enough for a household that forgets every password, and little to pester strangers with.
    private const int MailsOfOneSender = 50;

    // A group of friends behind one address, and few of the many whom a code is for.
    private const int UsesOfACode = 20;

    private readonly Window _minute = new(TimeSpan.FromMinutes(1));
    private readonly Window _day = new(TimeSpan.FromDays(1));

    public Task Handle(HttpContext context, RequestDelegate next)
    {
        Count("requests of " + context.Request.GetSender(), RequestsOfOneSender);
        return next(context);
    }

    /// <param name="limit">The most in a minute.</param>
    public void Count(string what, int limit)
    {
        if (!TryCount(what, limit))
            throw Refusal.TooOften();
    }

    /// <summary>False when that was one too many.</summary>
    public bool TryCount(string what, int limit) => _minute.TryAdd(what, 1, limit, clock.Now);

    /// <summary>Counts by how much a request makes the data grow, so that nobody fills up the disk.</summary>
    public void CountKept(HttpRequest request, int bytes) => CountInDay("bytes of " + request.GetSender(), bytes, BytesOfOneSender);

    /// <summary>Counts what may send a mail, to whomever the request names.</summary>
    public void CountMail(HttpRequest request) => CountInDay("mails of " + request.GetSender(), 1, MailsOfOneSender);

    /// <summary>Counts who uses up a code that works only so often: anybody can make up players.</summary>
    public void CountUse(HttpRequest request, string code) => CountInDay($"uses of {code} by {request.GetSender()}", 1, UsesOfACode);

    private void CountInDay(string what, int amount, int limit)
    {
        if (!_day.TryAdd(what, amount, limit, clock.Now))
            throw new Refusal(StatusCodes.Status429TooManyRequests, TTexts.that_is_too_much_for_one_day);
    }

    /// <summary>Sums that begin anew after each length of time.</summary>
    private sealed class Window(TimeSpan length)
    {
        private readonly Dictionary<string, int> _sums = [];
        private readonly Lock _lock = new();
        private long _number;

        /// <summary>Leaves out what would make the sum larger than the limit, and answers false then.</summary>
        public bool TryAdd(string what, int amount, int limit, long now)
        {
            lock (_lock)
            {
                long number = now / (long)length.TotalMilliseconds;
                if (number != _number)
                    _sums.Clear();
                _number = number;

                int sum = _sums.GetValueOrDefault(what);
                if (amount > limit - sum)
                    return false;
                _sums[what] = sum + amount;
                return true;
            }
        }
    }
}
