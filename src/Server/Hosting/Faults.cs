namespace Server.Hosting;

/// <summary>
/// Lets requests go wrong on purpose: <c>server.Faults.Add("/cloud-saves", Faults.LostAnswer, times: 1)</c>.
/// </summary>
public sealed class Faults
{
    private readonly List<Rule> _rules = [];

    /// <summary>Nothing is done, and the connection breaks.</summary>
    public static Fault CutConnection { get; } = (context, _) =>
    {
        context.Abort();
        return Task.CompletedTask;
    };

    /// <summary>Everything is done, but the connection breaks before the answer.</summary>
    public static Fault LostAnswer { get; } = async (context, next) =>
    {
        context.Response.Body = Stream.Null;
        await next(context);
        context.Abort();
    };

    /// <summary>The right answer, said to be a web page.</summary>
    public static Fault WrongType { get; } = (context, next) =>
    {
        context.Response.OnStarting(() =>
        {
            context.Response.ContentType = "text/html";
            return Task.CompletedTask;
        });
        return next(context);
    };

    /// <summary>What clan requests are answered with while somebody works on the clan server.</summary>
    public static Fault ClanMaintenance { get; } = Answer(
        200, """{"success":false,"reason":"Sorry! Clans are currently under maintenance right now. Please try again later!"}""");

    public static Fault Slow(TimeSpan time) => async (context, next) =>
    {
        await Task.Delay(time, context.RequestAborted).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        await next(context);
    };

    /// <summary>Nothing is done, and this is the answer.</summary>
    public static Fault Answer(int status, string body = "", string type = "application/json") => (context, _) =>
    {
        context.Response.StatusCode = status;
        context.Response.ContentType = type;
        return context.Response.WriteAsync(body);
    };

    /// <summary>Lets so many requests go wrong whose path contains the text. Rules added first come first.</summary>
    public void Add(string path, Fault fault, int times = int.MaxValue)
    {
        lock (_rules)
            _rules.Add(new Rule(path, fault) { TimesLeft = times });
    }

    public void Clear()
    {
        lock (_rules)
            _rules.Clear();
    }

    internal Task Handle(HttpContext context, RequestDelegate next) =>
        Take(context.Request.Path) is { } fault ? fault(context, next) : next(context);

    private Fault? Take(string path)
    {
        lock (_rules)
        {
            Rule? rule = _rules.Find(rule => rule.TimesLeft > 0 && path.Contains(rule.Path, StringComparison.Ordinal));
            if (rule is null)
                return null;
            rule.TimesLeft--;
            return rule.Fault;
        }
    }

    private sealed record Rule(string Path, Fault Fault)
    {
        public int TimesLeft { get; set; }
    }
}
