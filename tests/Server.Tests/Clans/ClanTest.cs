/*
 * Gives the clan tests their players, a ready clan and a way to the next day, on top of the server
 * that ServerTest provides.
 */
namespace Server.Tests;

public abstract class ClanTest : ServerTest
{
    protected ClanPlayer NewClanPlayer(string name) => new(Server, NewPlayer(name));

    /// <summary>A clan "Owls" with a master and as many members more.</summary>
    protected async Task<ClanPlayer[]> NewClan(params string[] names)
    {
        ClanPlayer[] players = [.. names.Select(NewClanPlayer)];
        await players[0].Try("createGuild", ("guildName", "Owls"));
        await players[0].Try("acceptGuildAutoJoin");
        foreach (var player in players[1..])
            Assert.Null(await player.Try("requestToAutoJoinGuild", ("guildName", "Owls")));
        return players;
    }

    /// <summary>
    /// Counts calendar days and lands at nine in the morning, so one day on from 23:59 is about
    /// nine hours later.
    /// </summary>
    protected void GoToNextDay(int days = 1) => Server.Clock.MoveTo(
        new DateTimeOffset(Server.Clock.Time.Date, TimeSpan.Zero).AddDays(days).AddHours(9));
}
