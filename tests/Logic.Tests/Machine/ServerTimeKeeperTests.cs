/*
 * Checks where the game clock gets its time, which is a server's JSON answer or, with useLocal,
 * the machine's date, and how days are derived from it. The first two tests go through
 * Synchronize, which restarts, begins a synchronization, lets the test answer the recorded request
 * and returns which callback ran last. The other two build a clock straight from a timestamp and
 * need no request.
 */
using Logic.Core;
using Logic.Machine;

namespace Logic.Tests.Machine;

public class ServerTimeKeeperTests : LogicTest
{
    private const long Morning = 1_709_629_622_000; // 5 March 2024, 09:07:02

    /// <summary>
    /// An extra number does no harm, but an extra text spoils the answer. The 19-digit number fits
    /// a long and is refused all the same.
    /// </summary>
    [Theory]
    [InlineData("""{"timestamp": 1709629622000}""", true)]
    [InlineData("""{"timestamp": 1709629622000, "zone": 3}""", true)]
    [InlineData("""{"timestamp": 1709629622000, "zone": "utc"}""", false)]
    [InlineData("""{"time": 1709629622000}""", false)]
    [InlineData("""{"timestamp": 0}""", false)]
    [InlineData("""{"timestamp": -5}""", false)]
    [InlineData("""{"timestamp": 1709629622000000000}""", false)]
    [InlineData("<html>busy</html>", false)]
    public void The_server_sets_the_clock_only_with_a_time(string answer, bool isTime)
    {
        string outcome = Synchronize(0, useLocal: false, request => request.Answer(answer));

        Assert.Equal(isTime ? "set" : "error", outcome);
        Assert.Equal(isTime, ServerTimeKeeper.isInitialized);
        if (isTime)
            Assert.Equal(Morning, ServerTimeKeeper.instance.timestamp);
    }

    [Fact]
    public void The_machines_date_serves_without_a_server()
    {
        Assert.Equal("error", Synchronize(0, useLocal: false, request => request.Fail()));
        Assert.Equal("set", Synchronize(0, useLocal: true, null));
        // The clock was set before the date is read here, so the difference cannot be positive.
        // Five seconds are left for a slow run.
        Assert.InRange(ServerTimeKeeper.instance.timestamp - Funcs.GetCurrentUTCInMilliseconds(), -5000, 0);
    }

    [Fact]
    public void The_clock_follows_the_counter_unless_pinned()
    {
        ServerTimeKeeper clock = new(Morning);
        Machine.Milliseconds += 10;
        clock.OverrideTimestamp(5000);
        var copy = clock.Clone();
        copy.Wait(1000);

        Assert.Equal((5000, Morning + 10), (clock.timestamp, clock.unmodifiedTimestamp));
        // The copy does not take over the pin: it shows the counter's 10 ms plus its own wait of
        // 1000 ms, which leaves the first clock alone.
        Assert.Equal(Morning + 1010, copy.timestamp);
        clock.ClearTimestampOverride();
        Assert.Equal(Morning + 10, clock.timestamp);
    }

    [Fact]
    public void Days_begin_at_midnight_utc()
    {
        ServerTimeKeeper clock = new(Morning);
        const long Day = ServerTimeKeeper.MS_IN_ONE_DAY;

        Assert.Equal(["2024-3-4", "2024-3-5", "2024-3-6"], [clock.yesterdayYmd, clock.todayYmd, clock.tomorrowYmd]);
        Assert.Equal("2024/3/5 9:7:2 (1709629622000)", clock.FormatTimestamp(Morning));
        long midnight = clock.todayStartTimestamp;
        Assert.Equal((true, false, true), (clock.IsToday(midnight), clock.IsToday(midnight - 1), clock.IsYesterday(midnight - 1)));
        // The last millisecond of today, then the first of tomorrow.
        Assert.Equal((false, true), (clock.IsTomorrow(midnight + Day - 1), clock.IsTomorrow(midnight + Day)));
        clock.OverrideTimestamp(2147483647);
        Assert.Equal(1u, clock.GetRandomSeed());
    }

    private string Synchronize(long manual, bool useLocal, Action<TestBridge.Request>? answer)
    {
        Restart();
        string outcome = "nothing";
        ServerTimeKeeper.synchronize(() => outcome = "set", "https://time", manual, useLocal, () => outcome = "error", 3000);
        if (answer is not null)
            answer(Machine.Requests[^1]);
        return outcome;
    }
}
