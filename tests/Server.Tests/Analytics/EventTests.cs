/*
 * Sends analytics events in overlapping batches and reads the database directly to see that each
 * is stored once, in the order of sending.
 */
using Server.Data;

namespace Server.Tests;

public sealed class EventTests : ServerTest
{
    [Fact]
    public async Task Events_are_kept_once_and_in_order_though_batches_come_twice()
    {
        var ada = NewPlayer("ada");
        var session = Guid.NewGuid();
        var events = Enumerable.Range(0, 60).Select(i => new { id = Guid.NewGuid(), name = "event" + i, t = DateTime.UtcNow, properties = new { i } }).ToArray();
        // Batches of twenty by their start: the second comes twice in a row and the first again at
        // the end, so 100 events are sent and 60 must be kept.
        foreach (int start in (int[])[0, 20, 20, 40, 0])
        {
            var answer = await ada.Post("/v2/events", new { ts = DateTimeOffset.UtcNow, events = events[start..(start + 20)], session = new { id = session } });
            Assert.Equal(204, answer.Status);
        }
        // An empty batch, here even without a ts, is accepted like any other.
        Assert.Equal(204, (await ada.Post("/v2/events", new { events = Array.Empty<int>(), session = new { id = session } })).Status);

        using var data = new Database(Path.Combine(DataFolder, "server.db")).Open();
        Assert.Equal(events.Select(one => one.name), data.Query($"SELECT name FROM events ORDER BY number", row => row.Text("name")));
        Assert.Equal("""{"i":7}""", data.Text($"SELECT properties FROM events WHERE name = 'event7'"));
    }
}
