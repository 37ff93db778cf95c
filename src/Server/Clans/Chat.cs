/*
 * Keeps a short chat for each clan in clan_messages and gives it to games as a single page.
 * GetPage and Send both begin with Clan.OfMember, so whoever is in no clan, or only asks to join
 * one, is refused. Send trims the table after each message to what a page can hold, which is why
 * GetPage needs no way to ask for older ones.
 */
using System.Text.RegularExpressions;
using Logic.Texts;

namespace Server.Clans;

/// <summary>What the members of a clan tell each other.</summary>
internal static partial class Chat
{
    private const int PageLength = 50;
    // Whoever writes without end pushes out at most half of what the others wrote.
    private const int MostOfAMember = PageLength / 2;
    private const int LongestMessage = 1000;

    public static object GetPage(ClanRequest request)
    {
        var clan = Clan.OfMember(request);
        // The id after the dot keeps apart messages of the same second, because ToDictionary
        // throws on a repeated key: sent_at 5123 with id 42 gives "5.42".
        var page = request.Session.Query(
            $"""
            SELECT clan_messages.*, nickname FROM clan_messages JOIN players USING (uid)
            WHERE clan_id = {clan.Id} ORDER BY id DESC LIMIT {PageLength}
            """,
            row => (
                Time: $"{row.Number("sent_at") / 1000}.{row.Number("id")}",
                Uid: row.Text("uid"), Name: row.Text("nickname"), Text: Gap().Replace(row.Text("message"), " ")));
        // The query takes the newest first so that LIMIT cuts off the old ones; games get the
        // oldest first.
        page.Reverse();
        return new
        {
            guildName = clan.Name,
            messages = page.ToDictionary(message => message.Time, message => $"{message.Uid};{message.Text}"),
            names = page.DistinctBy(message => message.Uid).ToDictionary(message => message.Uid, message => message.Name),
        };
    }

    public static void Send(ClanRequest request)
    {
        var clan = Clan.OfMember(request);
        string message = request.Read("message");
        if (message.Length is 0 or > LongestMessage)
            throw new ClanRefusal(TTexts.this_message_is_too_long);
        request.Session.Execute(
            $"INSERT INTO clan_messages (clan_id, uid, message, sent_at) VALUES ({clan.Id}, {request.Uid}, {message}, {request.Now})");
        // This comes before the clan's own trimming. On a full page a writer's 26th message then
        // costs him his oldest; the other way round it could first push out somebody else's.
        request.Session.Execute(
            $"""
            DELETE FROM clan_messages WHERE clan_id = {clan.Id} AND uid = {request.Uid} AND id NOT IN
                (SELECT id FROM clan_messages WHERE clan_id = {clan.Id} AND uid = {request.Uid} ORDER BY id DESC LIMIT {MostOfAMember})
            """);
        request.Session.Execute(
            $"""
            DELETE FROM clan_messages WHERE clan_id = {clan.Id} AND id NOT IN
                (SELECT id FROM clan_messages WHERE clan_id = {clan.Id} ORDER BY id DESC LIMIT {PageLength})
            """);
    }

    /// <summary>Line breaks, and blanks that fill a line: what comes after them could pass for somebody else's message.</summary>
    [GeneratedRegex(@"[\s\p{Cc}]{2,}|[\p{Cc}\u2028\u2029]")]
    private static partial Regex Gap();
}
