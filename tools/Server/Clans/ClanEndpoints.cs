/*
 * Answers the clan requests of games through one route, with a table that leads from the name in
 * the path to the code for it. Each request runs in one database session: the player is signed in,
 * the answer is made, and then all of it is committed. The reply is JSON with a success flag and
 * the server's time, plus a result or the reason for a refusal.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using Server.Data;
using Server.Hosting;

namespace Server.Clans;

/// <summary>Everything that games ask about clans, by the names that they ask with.</summary>
internal sealed class ClanEndpoints(Database database, ServerClock clock)
{
    /// <summary>
    /// Property names go out in camel case, and the encoder leaves letters such as "é" readable
    /// instead of escaping them.
    /// </summary>
    private static readonly JsonSerializerOptions _json = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>
    /// Entries wrapped in Do only act and reply without a result; the others return data for the
    /// reply. Names must match exactly, upper and lower case included.
    /// </summary>
    private static readonly Dictionary<string, Func<ClanRequest, object?>> _answers = new()
    {
        ["updatePlayer"] = Do(ClanPlayers.UpdateZone),
        ["updatePlayerExtended"] = Do(ClanPlayers.UpdateClass),
        ["changeNickname"] = Do(ClanPlayers.Rename),

        ["getGuildInfo"] = ClanInfo.DescribeOwn,
        ["findGuild"] = ClanSearch.Find,
        ["createGuild"] = Do(Membership.Create),
        ["requestToJoinGuild"] = Do(Membership.Ask),
        ["requestToAutoJoinGuild"] = Do(Membership.JoinAtOnce),
        ["cancelGuildRequest"] = Do(Membership.StopAsking),
        ["leaveGuild"] = Do(Membership.Leave),
        ["disbandGuild"] = Do(Membership.Disband),

        ["acceptGuildRequest"] = Do(Management.Accept),
        ["rejectGuildRequest"] = Do(Management.Reject),
        ["kickGuildMember"] = Do(Management.Kick),
        ["changeGuildMaster"] = Do(Management.HandOver),
        ["acceptGuildAutoJoin"] = Do(request => Management.SetAutoJoin(request, isAllowed: true)),
        ["cancelGuildAutoJoin"] = Do(request => Management.SetAutoJoin(request, isAllowed: false)),
        ["requestNewRaidLock"] = Do(Management.SetRaidLock),
        ["updateGuildRank"] = Do(Management.UpdateRank),

        ["getGuildMessages"] = Chat.GetPage,
        ["sendGuildMessage"] = Do(Chat.Send),

        ["getRaid"] = TitanRaids.Describe,
        ["getTitanHealth"] = TitanRaids.DescribeDamage,
        ["sendTitanDamage"] = Do(TitanRaids.ReportDamage),

        ["getNewRaid"] = ImmortalRaids.Describe,
        ["getNewRaidRewards"] = ImmortalRaids.GetPrizes,
        ["sendNewImmortalDamage"] = Do(ImmortalRaids.ReportDamage),
        ["requestBonusFight"] = Do(ImmortalRaids.OpenBonusFight),
    };

    /// <summary>
    /// A post to /clans/getRaid.php arrives with the name "getRaid".
    /// </summary>
    public void Map(IEndpointRouteBuilder site) => site.MapPost("/clans/{name}.php", Answer);

    private async Task<IResult> Answer(string name, HttpRequest request)
    {
        // Unknown names are refused before the body is read or a session begins.
        if (!_answers.TryGetValue(name, out var answer))
            throw Refusal.NotFound();
        var form = await request.ReadFieldsAsync();
        try
        {
            // A refusal thrown below skips the commit, so a request that fails halfway leaves no
            // part of its changes.
            using var session = database.Begin();
            string uid = form["uid"].ToString();
            // Must come before the answer, which relies on the uid having been checked against its
            // password hash.
            ClanPlayers.SignIn(session, uid, form["passwordHash"].ToString());
            object? result = answer(new ClanRequest(session, uid, form, clock.Time));
            session.Commit();
            // Without a result the field is left out altogether, not sent as null.
            return result is null
                ? Json(new { success = true, serverTime = clock.Now })
                : Json(new { success = true, serverTime = clock.Now, result });
        }
        catch (ClanRefusal refusal)
        {
            // Not an error by its status: games would not read the reason then.
            return Json(new { success = false, serverTime = clock.Now, reason = refusal.Message });
        }
    }

    /// <summary>
    /// Gives an action the shape of the table's functions. Its null stands for "done, nothing to
    /// tell", and refusals pass through to the caller.
    /// </summary>
    private static Func<ClanRequest, object?> Do(Action<ClanRequest> action) => request =>
    {
        action(request);
        return null;
    };

    private static IResult Json(object answer) => Results.Json(answer, _json);
}
