/*
 * Tests two limits per sender without a running server: open connections through
 * `Connections.Limit`, with contexts made by hand, and kept bytes through `Throttle`, with a clock
 * that the test moves.
 */
using System.Net;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;
using Server.Hosting;

namespace Server.Tests;

public sealed class LimitTests
{
    [Theory]
    [InlineData("10.0.0.1", 500)]
    [InlineData("127.0.0.1", 600)]
    public async Task One_sender_does_not_hold_all_connections_but_a_proxy_may(string address, int most)
    {
        // Every connection that is let in stays open until this is set, so all 600 compete at
        // once.
        var isOver = new TaskCompletionSource();
        int open = 0;
        var serve = new Connections().Limit(_ =>
        {
            open++;
            return isOver.Task;
        });
        Task[] connections = [.. Enumerable.Range(0, 600).Select(_ =>
            serve(new DefaultConnectionContext { RemoteEndPoint = new IPEndPoint(IPAddress.Parse(address), 1) }))];
        // Counted straight after the calls, so the limit has to let in or turn away before its
        // first await. The loopback address, where a proxy on the same machine appears, gets all
        // 600.
        Assert.Equal(most, open);
        isOver.SetResult();
        await Task.WhenAll(connections);
    }

    [Fact]
    public void One_sender_does_not_fill_up_the_disk()
    {
        var clock = new ServerClock();
        clock.Hold();
        var throttle = new Throttle(clock);
        HttpRequest NewRequest(string address) =>
            new DefaultHttpContext { Connection = { RemoteIpAddress = IPAddress.Parse(address) } }.Request;

        // Both addresses belong to one household.
        throttle.CountKept(NewRequest("2001:db8::1"), 99_000_000);
        // 99 + 2 million bytes go over the limit, because both addresses share their first 64
        // bits. The next address differs in the fourth group, within those 64 bits, and counts on
        // its own.
        Assert.Throws<Refusal>(() => throttle.CountKept(NewRequest("2001:db8::2"), 2_000_000));
        throttle.CountKept(NewRequest("2001:db8:0:1::2"), 2_000_000);
        // That is how old addresses look to a server that listens for both kinds.
        throttle.CountKept(NewRequest("::ffff:203.0.113.7"), 99_000_000);
        // Mapped IPv4 addresses all have the same first 64 bits. Grouped like the ones above,
        // these two would add up to 198 million and be refused.
        throttle.CountKept(NewRequest("::ffff:203.0.113.8"), 99_000_000);
        // After a day, the household that was refused has room again.
        clock.Advance(TimeSpan.FromDays(1));
        throttle.CountKept(NewRequest("2001:db8::2"), 2_000_000);
    }
}
