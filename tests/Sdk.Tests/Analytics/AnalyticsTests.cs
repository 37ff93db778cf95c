/*
 * Checks how analytics events are gathered, sent in portions, kept while offline and grouped into
 * sessions. Time is a fake Clock that moves only when a test advances it, while requests really
 * travel to the test server, so tests advance the clock and then wait with Until for the result.
 * Sent shows what arrived, request by request. The constructor switches analytics on and counts
 * unanswered requests, which LetTimePassUntil needs; tests without a connection begin with
 * GoOffline, which also fills _retries.
 */
using System.Text.Json.Nodes;

namespace Sdk.Tests.Analytics;

public sealed class AnalyticsTests : SdkTest
{
    private static readonly TimeSpan _debounce = TimeSpan.FromSeconds(15);

    private readonly List<TimeSpan> _retries = [];
    /// <summary>
    /// Goes up when a request leaves and down when its response is in; zero means the clock may
    /// move.
    /// </summary>
    private int _unanswered;

    public AnalyticsTests()
    {
        Config.Analytics = new() { Enabled = true };
        Tallowmere.RequestSending += (_, _) => _unanswered++;
        Tallowmere.ResponseReceived += (_, _) => _unanswered--;
    }

    /// <summary>For each request the names of its events.</summary>
    private string[] Sent
    {
        get
        {
            // The server adds requests while the test is reading, hence the lock. A request
            // without events gives an empty string.
            lock (Server.Requests)
                return [.. Server.Requests.Select(request => string.Join(' ', ReadEvents(request).Select(item => item!["name"])))];
        }
    }

    /// <summary>
    /// The events come 10 seconds apart and each starts the 15 seconds of quiet anew, so 30 seconds
    /// pass with nothing sent. The last event is stamped 05:06:37 and the request leaves 15 seconds
    /// later, at 05:06:52.
    /// </summary>
    [Fact]
    public void Events_wait_until_it_is_quiet() => Play(async () =>
    {
        for (int i = 0; i < 3; i++)
        {
            Clock.Advance(TimeSpan.FromSeconds(10));
            Tallowmere.Analytics.SendEvent("e" + i, new { Zone = i });
        }
        // Gives work that is already due a chance to run; without it, an early sending could be
        // missed.
        await Task.Yield();
        Assert.Empty(Sent);

        Clock.Advance(_debounce);
        await Until(() => Sent.Length == 1);
        Assert.Equal(["session_started e0 e1 e2"], Sent);
        var body = LastRequest.Json;
        Assert.Equal(["ts", "events", "session"], body.AsObject().Select(member => member.Key));
        Assert.Equal("{\"Zone\":2}", body["events"]![3]!["properties"]!.ToJsonString());
        Assert.Equal("{}", body["events"]![0]!["properties"]!.ToJsonString());
        Assert.Equal("2026-03-04T05:06:37Z", body["events"]![3]!["t"]!.GetValue<string>());
        Assert.Equal("2026-03-04T05:06:52+00:00", body["ts"]!.GetValue<string>());
        Assert.Equal("en", body["session"]!["game_locale"]!.GetValue<string>());
    });

    [Fact]
    public void Many_events_go_at_once_and_in_portions() => Play(async () =>
    {
        // With session_started there are 45 events, and at most 20 go in one request, which makes
        // three. The first must leave without the clock moving.
        SendMany(44);
        await Until(() => Sent.Length == 1);
        await LetTimePassUntil(() => Sent.Length == 3);
        Assert.Equal("session_started " + Names(0, 44), string.Join(' ', Sent));
        Assert.All(Sent, names => Assert.InRange(names.Split(' ').Length, 1, 20));
    });

    /// <summary>
    /// The 60 waiting events make three portions: session_started to e18, e19 to e38, e39 to e58.
    /// The second is refused. After 503 sending stops, a retry is planned and the portion is kept;
    /// after 422 it is dropped and the third still goes.
    /// </summary>
    [Theory]
    [InlineData(503, 2, "15")]
    [InlineData(422, 3, "")]
    public void Only_what_may_succeed_later_is_kept(int status, int requests, string retryAfter) => Play(async () =>
    {
        await GoOffline();
        SendMany(59);
        int count = 0;
        Server.Answers = _ => new("{}", ++count == 2 ? status : 200);
        Tallowmere.FakeIsOnline = true;
        // Going offline has already planned a retry, which must not be counted with those that
        // follow.
        _retries.Clear();

        // Whoever fails starts to wait for longer; a success has put that back to the start.
        await Tallowmere.Analytics.FlushAsync();
        Assert.Equal(requests, Sent.Length);
        Assert.Equal(retryAfter == "" ? 0 : 1, _retries.Count);

        Tallowmere.Analytics.SendEvent("late");
        Clock.Advance(TimeSpan.FromHours(1));
        await Until(() => Sent.Last().EndsWith("late"));
        // Leaves out the second request, the refused one. What remains must run on from e19 after
        // 503, but from e39 after 422.
        string delivered = string.Join(' ', Sent.Where((_, i) => i != 1));
        Assert.Equal($"session_started {Names(0, 19)} {(status == 503 ? Names(19, 59) : Names(39, 59))} late", delivered);
    });

    [Fact]
    public void While_the_server_is_away_it_is_asked_less_and_less() => Play(async () =>
    {
        await GoOffline();
        for (int i = 0; i < 9; i++)
        {
            // Advances by exactly the latest wait, so each round sets off one attempt. GoOffline
            // recorded the first wait, which is why round i ends with i + 2 of them.
            Clock.Advance(_retries[^1]);
            await Until(() => _retries.Count == i + 2);
        }
        // The wait doubles from 15 seconds; after 1920 it would be 3840, but an hour is the limit.
        Assert.Equal([15, 30, 60, 120, 240, 480, 960, 1920, 3600, 3600], _retries.Select(time => time.TotalSeconds));
        Assert.Empty(Sent);
    });

    [Fact]
    public void Ten_thousand_events_from_a_journey_arrive_once_and_in_order() => Play(async () =>
    {
        await GoOffline();
        SendMany(10_000);
        Tallowmere.FakeIsOnline = true;
        Clock.Advance(TimeSpan.FromHours(1));
        // 10,001 events with session_started, 20 to a request: 500 full requests and one with a
        // single event.
        await Until(() => Server.Requests.Count == 501);
        Assert.Equal("session_started " + Names(0, 10_000), string.Join(' ', Sent));
        Assert.Equal(10_001, Server.Requests.SelectMany(ReadEvents).Select(item => item!["id"]!.GetValue<string>()).Distinct().Count());
    });

    [Fact]
    public void A_quiet_game_gives_a_sign_of_life_every_ten_minutes() => Play(async () =>
    {
        // Requests with no events are the signs of life, hence the empty names.
        await LetTimePassUntil(() => Sent.Length == 3);
        Assert.Equal(["session_started", "", ""], Sent);
        DateTime[] times = [.. Server.Requests.Select(request => request.Json["ts"]!.GetValue<DateTime>())];
        Assert.All(times.Zip(times.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, TimeSpan.FromMinutes(10), TimeSpan.FromMinutes(11)));
    });

    [Fact]
    public void After_the_end_of_a_session_the_next_event_opens_another() => Play(async () =>
    {
        // The language changes while the first session is running. That session still reports
        // "en", with which it began; only the next one reports "de".
        Tallowmere.Locale = "de";
        await Tallowmere.Analytics.EndSessionAsync();
        Assert.Null(Tallowmere.Analytics.CurrentSession);
        Tallowmere.Analytics.SendEvent("x", bag => bag.Add("a", 1));
        Clock.Advance(_debounce);
        await Until(() => Sent.Length == 2);

        Assert.Equal(["session_started locale_changed session_ended", "session_started x"], Sent);
        Assert.Equal(["en", "de"], Server.Requests.Select(request => request.Json["session"]!["game_locale"]!.GetValue<string>()));
        Assert.Equal(2, Server.Requests.Select(request => request.Json["session"]!["id"]!.GetValue<string>()).Distinct().Count());
    });

    [Theory]
    [InlineData("""{"v":2,"sessions":[{"id":"0197a1b2-0000-7000-8000-000000000001","user_id":null}]}""")]
    [InlineData("""{"v":1,"sessions":[{}]}""")]
    [InlineData("""{"v":2,"sessions":[{"device_type":"toaster"}]}""")]
    [InlineData("""{"v":2,"sessions":null}""")]
    [InlineData("garbage")]
    public void What_an_earlier_run_left_behind_does_no_harm(string stored)
    {
        // Must be stored before Play, so that it is there when the SDK starts. Whether the text is
        // of another version, incomplete, of unknown values or no JSON at all, the new session
        // must start as usual.
        Preferences.Texts["tallowmere_analytics_sessions"] = stored;
        Play(async () =>
        {
            await Tallowmere.Analytics.FlushAsync();
            Assert.Equal(["session_started"], Sent);
        });
    }

    private static JsonArray ReadEvents(SentRequest request) => request.Json["events"]!.AsArray();

    private static string Names(int from, int to) => string.Join(' ', Enumerable.Range(from, to - from).Select(i => "e" + i));

    private static void SendMany(int count)
    {
        for (int i = 0; i < count; i++)
            Tallowmere.Analytics.SendEvent("e" + i);
    }

    /// <summary>Not while a request is on its way: on a busy machine the answer could come minutes later.</summary>
    private Task LetTimePassUntil(Func<bool> condition) => Until(() =>
    {
        if (_unanswered == 0)
            Clock.Advance(TimeSpan.FromSeconds(5));
        return condition();
    });

    /// <summary>
    /// Listens before the flush, so that the wait planned by this first failed attempt is already
    /// in _retries when the method returns. Call it once per test, or each wait is recorded twice.
    /// </summary>
    private async Task GoOffline()
    {
        Tallowmere.Analytics.RetryScheduled += (_, e) => _retries.Add(e.RetryAfter);
        Tallowmere.FakeIsOnline = false;
        await Tallowmere.Analytics.FlushAsync();
    }
}
