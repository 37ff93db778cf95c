/*
 * Leads every clan request through one route, whose name picks a handler from two tables. Handlers
 * in _questions return a result and run through AskAsync; those in _deeds return nothing and run
 * through WriteAsync. Answer first counts what the request may add to the disk. SignIn then runs
 * in the handler's own session, so a handler can rely on the player's row being there. A
 * ClanRefusal from either becomes an ordinary answer with success = false.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using Server.Data;
using Server.Hosting;

namespace Server.Clans;

/// <summary>Everything that games ask about clans, by the names that they ask with.</summary>
internal sealed class ClanEndpoints(Database database, ServerClock clock, Throttle throttle)
{
    // A clan's chat alone holds so much.
    private const int BytesOfAPlayer = 200_000;
    private const int BytesOfATitanFight = 200;

    /// <summary>
    /// The naming policy matters for records such as the person in ClanInfo, whose HighestZone goes
    /// out as highestZone. It leaves the keys of dictionaries alone, so player ids keep their
    /// spelling. The encoder writes letters beyond ASCII as they are, not as escapes.
    /// </summary>
    private static readonly JsonSerializerOptions _json = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>What players ask.</summary>
    private static readonly Dictionary<string, Func<ClanRequest, object>> _questions = new()
    {
        ["getGuildInfo"] = ClanInfo.DescribeOwn,
        ["findGuild"] = ClanSearch.Find,
        ["getGuildMessages"] = Chat.GetPage,
        ["getRaid"] = TitanRaids.Describe,
        ["getTitanHealth"] = TitanRaids.DescribeDamage,
        ["getNewRaid"] = ImmortalRaids.Describe,
        ["getNewRaidRewards"] = ImmortalRaids.GetPrizes,
    };

    /// <summary>What players do.</summary>
    private static readonly Dictionary<string, Action<ClanRequest>> _deeds = new()
    {
        ["updatePlayer"] = ClanPlayers.UpdateZone,
        ["updatePlayerExtended"] = ClanPlayers.UpdateClass,
        ["changeNickname"] = ClanPlayers.Rename,
        ["createGuild"] = Membership.Create,
        ["requestToJoinGuild"] = Membership.Ask,
        ["requestToAutoJoinGuild"] = Membership.JoinAtOnce,
        ["cancelGuildRequest"] = Membership.StopAsking,
        ["leaveGuild"] = Membership.Leave,
        ["disbandGuild"] = Membership.Disband,
        ["acceptGuildRequest"] = Management.Accept,
        ["rejectGuildRequest"] = Management.Reject,
        ["kickGuildMember"] = Management.Kick,
        ["changeGuildMaster"] = Management.HandOver,
        ["acceptGuildAutoJoin"] = request => Management.SetAutoJoin(request, isAllowed: true),
        ["cancelGuildAutoJoin"] = request => Management.SetAutoJoin(request, isAllowed: false),
        ["requestNewRaidLock"] = Management.SetRaidLock,
        ["updateGuildRank"] = Management.UpdateRank,
        ["sendGuildMessage"] = Chat.Send,
        ["sendTitanDamage"] = TitanRaids.ReportDamage,
        ["sendNewImmortalDamage"] = ImmortalRaids.ReportDamage,
        ["requestBonusFight"] = ImmortalRaids.OpenBonusFight,
    };

    public void Map(IEndpointRouteBuilder site) => site.MapPost("/clans/{name}.php", Answer);

    private async Task<IResult> Answer(string name, HttpRequest request)
    {
        bool isQuestion = _questions.TryGetValue(name, out var question);
        // Names must match exactly, large and small letters included. Past this check one of the
        // two handlers is set, which the "!" below rely on; a name put into both tables would run
        // as a question.
        if (!_deeds.TryGetValue(name, out var deed) && !isQuestion)
            throw Refusal.NotFound();
        var form = await request.ReadFieldsAsync();
        CountNewPlayer(request, form["uid"].ToString());
        // Counted before the handler runs, so a fight that is refused counts as well.
        if (name == "sendTitanDamage")
            throttle.CountKept(request, BytesOfATitanFight);
        try
        {
            if (isQuestion)
            {
                // Questions may write, too: SignIn registers a new player, and getNewRaid creates
                // the raid of the day when there is none. The session must allow that.
                object result = await database.AskAsync(session => question!(SignIn(session, form)));
                return Json(new { success = true, serverTime = clock.Now, result });
            }
            await database.WriteAsync(session => deed!(SignIn(session, form)));
            return Json(new { success = true, serverTime = clock.Now });
        }
        catch (ClanRefusal refusal)
        {
            // Not an error by its status: games would not read the reason then.
            return Json(new { success = false, serverTime = clock.Now, reason = refusal.Message });
        }
    }

    /// <summary>Whoever makes up players without end could fill the disk, and everybody's clans with requests to join.</summary>
    private void CountNewPlayer(HttpRequest request, string uid)
    {
        // This only looks. The row is written later by ClanPlayers.SignIn, so a request that is
        // refused there for its id counts again when it is repeated.
        using var session = database.Open();
        if (!session.Exists($"SELECT 1 FROM players WHERE uid = {uid}"))
            throttle.CountKept(request, BytesOfAPlayer);
    }

    /// <summary>
    /// Throws a ClanRefusal for a malformed id or a wrong credential, so it has to be called inside
    /// the try of Answer.
    /// </summary>
    private ClanRequest SignIn(Session session, IFormCollection form)
    {
        string uid = form["uid"].ToString();
        ClanPlayers.SignIn(session, uid, form["passwordHash"].ToString());
        // The time is read once for the handler, so that Now and Today agree even when midnight
        // passes while it works.
        return new ClanRequest(session, uid, form, clock.Time);
    }

    private static IResult Json(object answer) => Results.Json(answer, _json);
}
