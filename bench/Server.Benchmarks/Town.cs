using Server.Data;
using Server.Hosting;

namespace Server.Benchmarks;

/// <summary>Everybody who plays on the server.</summary>
internal static class Town
{
    // One member of each clan has signed in and keeps a cloud save.
    private const int ClanSize = 10;

    public static async Task<LoadPlayer[]> SettleAsync(string folder, int count)
    {
        LoadPlayer[] players = [.. Enumerable.Range(0, count).Select(number => new LoadPlayer(number))];
        // Passwords that cost nothing: signing in is not what is measured.
        await using var server = await ServerHost.StartAsync(new() { DataFolder = folder, PasswordRounds = 1 });
        await Parallel.ForEachAsync(players.Chunk(ClanSize), async (clan, _) =>
        {
            await clan[0].RegisterAsync(server);
            foreach (var player in clan)
                await player.JoinAsync(server.Address, "Clan " + clan[0].Number);
        });
        return players;
    }

    /// <summary>Each player asks again and again, evenly, whether the last answer has come in time or not.</summary>
    public static async Task PlayAsync(LoadPlayer[] players, string address, int rate, Meter meter, CancellationToken end)
    {
        var pause = TimeSpan.FromSeconds((double)players.Length / rate);
        await Task.WhenAll(players.Select(player => player.PlayAsync(address, pause, meter, end)));
    }

    public static async Task<int> CountLostAsync(LoadPlayer[] players, string address, string folder)
    {
        using var data = new Database(Path.Combine(folder, "server.db"));
        using var session = data.Open();
        var events = session.Query(
            $"SELECT session_id, count(*) AS count FROM events GROUP BY session_id", row => (Id: row.Text("session_id"), Count: row.Int("count")))
            .ToDictionary(one => Guid.Parse(one.Id), one => one.Count);
        int lost = 0;
        await Parallel.ForEachAsync(players, async (player, _) =>
        {
            if (!await player.HasEverythingAsync(address, events))
                Interlocked.Increment(ref lost);
        });
        return lost;
    }
}
