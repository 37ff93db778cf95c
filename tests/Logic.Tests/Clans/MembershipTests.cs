/*
 * Covers how players found, find, join, leave and disband clans, what that costs them, and how the
 * game treats refused, broken and late answers. Most tests talk to the real server through Ask,
 * which returns the reported success, or Do, which only waits; Server.Faults replaces single
 * answers. Where an answer has to be given by hand, the test takes the network away after TurnTo
 * and answers the last entry of Machine.Requests. Refusals gathers the error messages the player
 * would see, across all turns of a test.
 */
using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Server.Hosting;

namespace Logic.Tests.Clans;

public sealed class MembershipTests : ClanServerTest
{
    [Fact]
    public void Friends_found_a_clan_talk_and_part()
    {
        TurnTo(Ada);
        Assert.True(Ask(done => Clan.ChangeNickname("Ada", done)));
        Do(() =>
        {
            // A double click founds one clan, and pays for one, even if the player ascends in between.
            Assert.Equal(new CreateGuildResult(ClanNameResults.Valid, true), Clan.CreateGuild("Owls", null));
            // Runs inside the same Do, before the first request is answered, so the second click
            // meets controllers that have been set up anew.
            Controllers.Init(Ada, true, false);
            Clan.CreateGuild("Owls", null);
        });
        // One founding costs 500: 5000 - 500 = 4500.
        Assert.Equal(4500, Ada.rubies);

        TurnTo(Bob);
        Assert.True(Ask(done => Clan.FindClan("Owls", done)));
        Assert.Equal("Ada", Assert.Single(Clan.GetMembersInFoundGuild()).nickname);
        Assert.True(Ask(done => Clan.RequestToJoinGuild("Owls", done)));
        Assert.True(Ask(Clan.LoadGuildInfo));
        Assert.True(Clan.IsPendingClanMember());

        TurnTo(Ada);
        // No LoadGuildInfo is needed here: taking the turn already brings the game up to date with
        // the clan. Bob relies on the same further down.
        Assert.Equal("bob", Assert.Single(Clan.GetMembersRequestingToBeInClan()).uid);
        Assert.True(Ask(done => Clan.AcceptMembershipRequest("bob", done)));
        Assert.True(Ask(done => Clan.SendMessage("a; b", done)));
        Assert.False(Ask(done => Clan.SendMessage("too soon", done)));

        TurnTo(Bob);
        Assert.True(Clan.IsFullClanMember());
        Assert.True(Ask(Clan.LoadMessages));
        var message = Assert.Single(Clan.GetCurrentGuildMessages());
        Assert.Equal(("Ada", "a; b"), (message.name, message.message));
        Assert.False(Ask(done => Clan.KickMember("ada", done)));

        TurnTo(Ada);
        // Ada leads a clan that has another member, so this doesn't take her out of it; she can
        // still promote Bob afterwards.
        Do(() => Clan.LeaveClan(null));
        Assert.True(Ask(done => Clan.PromoteMember("bob", done)));
        Assert.True(Ask(Clan.LoadGuildInfo));
        (Ada.immortalSouls, Ada.pendingRaidRubies) = (700, 30);
        Assert.True(Ask(Clan.LeaveClan));
        // Leaving forfeits the immortal souls but pays out the pending rubies: 4500 + 30 = 4530.
        Assert.Equal((0, 4530), (Ada.immortalSouls, Ada.rubies));

        TurnTo(Bob);
        Assert.True(Clan.IsPlayerGuildMaster());
        Assert.True(Ask(Clan.DisbandClan));
        Assert.True(Ask(Clan.LoadGuildInfo));
        Assert.False(Clan.IsFullClanMember());
        // The message sent too soon and Bob's attempt to kick Ada failed through their callbacks
        // alone, without an error message.
        Assert.Empty(Refusals);
    }

    [Fact]
    public void A_found_clan_is_told_to_whoever_listened_when_the_search_began()
    {
        TurnTo(Bob);
        Machine.HasNetwork = false;
        string told = "";
        // Subscribed before the search, so it is told; the listener added after FindClan is not,
        // although it is there when the answer comes.
        GuildEvents.GuildFound += () => told += "before";
        Clan.FindClan("Owls", null);
        GuildEvents.GuildFound += () => told += "after";
        Machine.Requests[^1].Answer("""{ "success": true }""");
        Assert.Equal("before", told);
    }

    /// <summary>The game sends the record by itself, so a refusal is nothing to bother the player with.</summary>
    [Theory]
    [InlineData("""{ "success": false, "reason": "Not now" }""", true)]
    [InlineData("<html>", false)]
    public void The_players_record_is_sent_without_a_word(string answer, bool isAnswered)
    {
        TurnTo(Bob);
        Machine.HasNetwork = false;
        bool? told = null;
        Clan.UpdatePlayer(isKnown => told = isKnown);
        Machine.Requests[^1].Answer(answer);
        // The callback says whether the server gave a readable answer, not whether it agreed: a
        // refusal counts as true, a page of HTML as false.
        Assert.Equal(isAnswered, told);
        Assert.Empty(Refusals);
    }

    [Fact]
    public void A_clan_is_paid_for_once_and_nothing_is_lost_when_the_server_says_no()
    {
        TurnTo(Ada);
        Server.Faults.Add("createGuild", Faults.LostAnswer, times: 1);
        Assert.False(Ask(done => Clan.CreateGuild("Owls", done)));
        // A founding whose answer is lost costs nothing, and the same name can be asked for again.
        Assert.Equal(5000, Ada.rubies);
        // What is asked next takes nothing away from the one that is under way.
        Assert.True(Ask(done =>
        {
            Clan.CreateGuild("Owls", done);
            Clan.LoadMessages(null);
            Clan.UpdatePlayer(null);
        }));
        // A slow double click, while the form is still there.
        Do(() => Clan.CreateGuild("Owls", null));
        // The three requests and the late second click cost 500 once.
        Assert.Equal(4500, Ada.rubies);
        Assert.True(Ask(Clan.LoadGuildInfo));
        Assert.True(Ask(Clan.DisbandClan));
        Assert.True(Ask(done => Clan.CreateGuild("Owls", done)));
        // After disbanding, the same name is a new founding and is paid for again: 4500 - 500 =
        // 4000.
        Assert.Equal(4000, Ada.rubies);

        TurnTo(Bob);
        Assert.False(Ask(done => Clan.CreateGuild("Owls", done)));
        // Exactly two messages in two players' turns: the lost answer, then Bob's taken name. The
        // late double click added none.
        Assert.Equal(["Connection Error", "There is a clan with that name."], Refusals);
        Assert.Equal(5000, Bob.rubies);

        Bob.immortalSouls = 700;
        Server.Faults.Add("leaveGuild", Faults.ClanMaintenance);
        Assert.False(Ask(Clan.LeaveClan));
        // Souls are forfeited only once the server has agreed to the leaving.
        Assert.Equal(700, Bob.immortalSouls);
    }

    [Fact]
    public void A_game_that_is_loaded_meanwhile_neither_pays_nor_forfeits()
    {
        Found(Ada, Bob);
        (Ada.immortalSouls, Bob.immortalSouls) = (300, 300);
        Do(() =>
        {
            Clan.LeaveClan(null);
            // Loads Ada's save before the answer to Bob's leaving arrives. That answer must not
            // touch the save that is now in play.
            Play(Ada);
        });
        Assert.Equal(300, Ada.immortalSouls);
    }

    [Fact]
    public void An_answer_from_before_the_ascension_is_not_taken_for_the_new_one()
    {
        Found(Ada);
        bool isAnswered = false;
        Do(() =>
        {
            Clan.LoadGuildInfo(_ => isAnswered = true);
            Controllers.Init(Ada, true, false);
        });
        // The answer belongs to the controllers from before Init, so neither the callback nor the
        // new guild info may get anything from it.
        Assert.False(isAnswered);
        Assert.Null(Clan.GetGuildInfo());
    }

    /// <summary>
    /// A gateway's page or a 429 says nothing about membership, so the clan is kept. Only a refusal
    /// with status 200 ends it.
    /// </summary>
    [Theory]
    [InlineData(502, "<html>", true)]
    [InlineData(429, """{"message":"That was too often."}""", true)]
    [InlineData(200, """{"success":false,"reason":"Who are you?"}""", false)]
    public void Only_the_clan_server_itself_can_say_that_there_is_no_clan(int status, string answer, bool isClanKept)
    {
        Found(Ada);
        Server.Faults.Add("getGuildInfo", Faults.Answer(status, answer));
        Assert.False(Ask(Clan.LoadGuildInfo));
        Assert.Equal(isClanKept, Clan.IsFullClanMember());
    }

    /// <summary>
    /// In the second case \w is no valid JSON escape, and the reason is still read, with a slash. A
    /// refusal without a reason fails the request but shows no message.
    /// </summary>
    [Theory]
    [InlineData("""{"success":false,"reason":"say \"please\""}""", "say \"please\"")]
    [InlineData("""{"success":false,"reason":"no\way"}""", "no/way")]
    [InlineData("""{"success":false}""", null)]
    [InlineData("<html>", "Connection Error")]
    public void A_refusal_is_read_as_well_as_it_can_be(string answer, string? reason)
    {
        TurnTo(Ada);
        Server.Faults.Add("changeNickname", Faults.Answer(200, answer));
        Assert.False(Ask(done => Clan.ChangeNickname("Ada", done)));
        Assert.Equal(reason is null ? [] : [reason], Refusals);
    }

    [Fact]
    public void The_log_tells_nothing_about_players()
    {
        var log = new List<string>();
        TurnTo(Ada);
        // Set after the turn is taken, so only the lines of the two requests below are looked at.
        Log.Write = text => log.Add(text.ToString()!);
        Assert.True(Ask(done => Clan.ChangeNickname("Secretive", done)));
        Assert.True(Ask(Clan.LoadGuildInfo));
        // Without a line in the log the next check would pass without testing anything.
        Assert.NotEmpty(log);
        Assert.All(log, line => Assert.DoesNotMatch("Secretive|credential", line));
    }
}
