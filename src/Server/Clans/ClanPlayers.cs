using Logic.Texts;
using Server.Accounts;
using Server.Data;

namespace Server.Clans;

/// <summary>The players that the clan server knows. A game makes up its player's id and credential by itself.</summary>
internal static class ClanPlayers
{
    private const int LongestText = 100;

    /// <summary>The first request of a new player registers it.</summary>
    public static void SignIn(Session session, string uid, string credential)
    {
        // In the chat a semicolon ends the writer's id. A master's game can't name somebody with a zero in it, to kick him.
        if (uid.Length is 0 or > LongestText || uid.AsSpan().ContainsAny(';', '\0') || credential.Length is 0 or > LongestText)
            throw new ClanRefusal();
        string? known = session.Text($"SELECT credential FROM players WHERE uid = {uid}");
        if (known is null)
            session.Execute($"INSERT INTO players (uid, credential) VALUES ({uid}, {Secret.Hash(credential)})");
        else if (!Secret.Matches(credential, known))
            throw new ClanRefusal(TTexts.the_clan_server_does_not_recognize_your_game);
    }

    public static void UpdateZone(ClanRequest request) => request.Session.Execute(
        $"UPDATE players SET highest_zone = {request.ReadNumber("highestZone")} WHERE uid = {request.Uid}");

    public static void UpdateClass(ClanRequest request) => request.Session.Execute(
        $"""
        UPDATE players
        SET raid_class = {ReadCount(request, "chosenClass")}, class_level = {ReadCount(request, "classLevel")},
            last_reward = {request.ReadSeconds("lastRewardTimestamp")},
            last_bonus_reward = {request.ReadSeconds("lastBonusRewardTimestamp")}
        WHERE uid = {request.Uid}
        """);

    public static void Rename(ClanRequest request) => request.Session.Execute(
        $"UPDATE players SET nickname = {request.ReadName("newNickname")} WHERE uid = {request.Uid}");

    private static long ReadCount(ClanRequest request, string field) => Math.Min(request.ReadNumber(field), int.MaxValue);
}
