/*
 * Tests who may enter, lead, leave and talk in a clan, and how clans are named and found. Requests
 * go through ClanPlayer.Try, where null means granted, an empty string refused without words and
 * other text the reason. NewClan makes its first player the master and lets the others join by
 * themselves; a test that needs a request for the master to decide on uses requestToJoinGuild
 * instead.
 */
using Server.Data;

namespace Server.Tests;

public sealed class MembershipTests : ClanTest
{
    [Fact]
    public async Task Friends_found_a_clan_talk_and_part()
    {
        ClanPlayer ada = NewClanPlayer("ada"), bob = NewClanPlayer("bob");
        Assert.Null((await ada.GetInfo()).guild);
        Assert.Null(await ada.Try("createGuild", ("guildName", "Night Owls")));
        Assert.Null(await ada.Try("updatePlayer", ("highestZone", "140")));

        await bob.Try("changeNickname", ("newNickname", "Bob <b>\"\\"));
        Assert.Null(await bob.Try("requestToJoinGuild", ("guildName", "night owls")));
        Assert.True((await bob.GetInfo()).user.isGuildRequest);
        // A request is not yet membership, so bob can neither write to the chat nor learn why.
        Assert.Equal("", await bob.Try("sendGuildMessage", ("message", "Let me in!")));

        Assert.Null(await ada.Try("acceptGuildRequest", ("uidToAccept", "bob")));
        Assert.Null(await bob.Try("sendGuildMessage", ("message", "Hello; all")));
        var info = await bob.GetInfo();
        Assert.Equal(("Night Owls", "ada", "member"), (info.guild!.name, info.guild.guildMasterUid, info.guild.memberUids["bob"]));
        Assert.Equal(["ada", "bob"], info.guildMembers.Values.Select(member => member.uid));
        Assert.Equal((140, "Bob <b>\"\\", "Night Owls"), (
            info.guildMembers[0].highestZone, info.guildMembers[1].nickname, info.user.guildName));
        // The sender's id ends at the first semicolon, so those within the message stay as they
        // are.
        Assert.Contains("bob;Hello; all", await ada.AskText("getGuildMessages"));

        // With bob still in the clan, its master can neither leave nor disband it. Once bob is
        // master ada may go, and bob, now alone, may close the clan.
        Assert.NotNull(await ada.Try("leaveGuild"));
        Assert.NotNull(await ada.Try("disbandGuild"));
        Assert.Null(await ada.Try("changeGuildMaster", ("newGuildMasterUid", "bob")));
        Assert.Null(await ada.Try("leaveGuild"));
        Assert.Null(await bob.Try("disbandGuild"));
        Assert.Null((await bob.GetInfo()).guild);
    }

    [Fact]
    public async Task Nobody_pushes_the_others_out_of_the_chat()
    {
        var clan = await NewClan("ada", "eve");
        await clan[0].Try("sendGuildMessage", ("message", "Tonight at eight"));
        for (int i = 0; i < 60; i++)
            Assert.Null(await clan[1].Try("sendGuildMessage", ("message", "spam " + i)));
        string chat = await clan[0].AskText("getGuildMessages");
        // Sixty messages from eve must not displace the single older one from ada, while eve's
        // newest is shown as well.
        Assert.Contains("Tonight at eight", chat);
        Assert.Contains("spam 59", chat);
    }

    [Fact]
    public async Task Ten_fit_into_a_clan_however_many_come_at_once()
    {
        await NewClan("ada");
        // All fifteen ask at once, so counting the members and adding one has to be a single step
        // on the server. The master takes one of the ten places, which leaves nine.
        string?[] answers = await Task.WhenAll(
            Enumerable.Range(0, 15).Select(i => NewClanPlayer("player" + i).Try("requestToAutoJoinGuild", ("guildName", "Owls"))));
        Assert.Equal(9, answers.Count(answer => answer is null));
    }

    [Fact]
    public async Task Requests_keep_nobody_out()
    {
        var ada = (await NewClan("ada"))[0];
        // Nine requests and the master would fill the clan if requests took up places; bob must
        // still be able to ask and be let in.
        for (int i = 0; i < 9; i++)
            Assert.Null(await NewClanPlayer("eve" + i).Try("requestToJoinGuild", ("guildName", "Owls")));
        Assert.Null(await NewClanPlayer("bob").Try("requestToJoinGuild", ("guildName", "Owls")));
        Assert.Null(await ada.Try("acceptGuildRequest", ("uidToAccept", "bob")));
        // The list holds open requests too: two members and nine requests would be eleven, but ten
        // come back.
        Assert.Equal(10, (await ada.GetInfo()).guildMembers.Count);
    }

    [Fact]
    public async Task One_sender_makes_up_only_so_many_players()
    {
        var eve = NewPlayer("eve");
        async Task<int> Ask(int player) =>
            (await eve.PostForm("/clans/getGuildInfo.php", ("uid", "player" + player), ("passwordHash", "x"))).Status;
        // The limit is on different players from one sender: 500 are answered and the next is not,
        // while one already seen is still let through.
        for (int i = 0; i < 500; i++)
            Assert.Equal(200, await Ask(i));
        Assert.Equal(429, await Ask(500));
        Assert.Equal(200, await Ask(0));
    }

    [Fact]
    public async Task Only_the_master_decides_and_only_over_the_own_clan()
    {
        var clan = await NewClan("ada", "bob");
        var eve = NewClanPlayer("eve");
        await eve.Try("createGuild", ("guildName", "Ravens"));
        string[] decisions =
        [
            "kickGuildMember", "changeGuildMaster", "acceptGuildRequest", "rejectGuildRequest", "acceptGuildAutoJoin",
            "cancelGuildAutoJoin", "requestNewRaidLock", "updateGuildRank", "disbandGuild",
        ];
        // The rank is checked before the fields: kickGuildMember gets no uidToKick here and is
        // still refused for the rank.
        foreach (string decision in decisions)
            Assert.Equal("Only the clan master can do that.", await clan[1].Try(decision, ("newGuildMasterUid", "bob")));
        // Eve is a master, but of the Ravens, so bob must still be counted among the Owls.
        await eve.Try("kickGuildMember", ("uidToKick", "bob"));
        Assert.Equal(2, (await clan[0].GetInfo()).guildMembers.Count);

        var cat = NewClanPlayer("cat");
        // The Ravens never opened themselves with acceptGuildAutoJoin, as NewClan does for the
        // Owls.
        Assert.NotNull(await cat.Try("requestToAutoJoinGuild", ("guildName", "Ravens")));
        Assert.Null(await cat.Try("requestToJoinGuild", ("guildName", "Owls")));
        // Cat has asked the Owls, so the master of another clan cannot take her in. Nor can ada
        // hand the clan to her while she has only asked.
        Assert.NotNull(await eve.Try("acceptGuildRequest", ("uidToAccept", "cat")));
        Assert.NotNull(await clan[0].Try("changeGuildMaster", ("newGuildMasterUid", "cat")));

        Assert.Null(await clan[0].Try("kickGuildMember", ("uidToKick", "bob")));
        Assert.Null((await clan[1].GetInfo()).guild);
    }

    [Fact]
    public async Task Whoever_does_not_know_the_credential_is_nobody_and_no_answer_tells_it()
    {
        var clan = await NewClan("ada", "bob");
        // The same id as the real ada, with another credential.
        var thief = new ClanPlayer(Server, NewPlayer("ada")) { Credential = "guess" };

        foreach (string script in (string[])["getGuildInfo", "findGuild", "getGuildMessages", "getNewRaid", "updatePlayer", "kickGuildMember"])
        {
            Assert.Equal("The clan server does not recognize your game.", await thief.Try(script));
            string answer = await clan[1].AskText(script);
            // Each player's credential here begins with this very word, so the search finds a
            // leaked value as well as a field of that name.
            Assert.DoesNotContain("credential", answer);
            Assert.DoesNotContain("password", answer, StringComparison.OrdinalIgnoreCase);
        }
    }

    [Fact]
    public async Task Nothing_that_a_member_sends_blinds_the_others()
    {
        var clan = await NewClan("ada", "eve");
        await clan[1].Try("updatePlayer", ("highestZone", "-99999999999999999999"));
        // The second value is a number but beyond the range of an int, and the last two are
        // numbers only to a floating-point parser. Whether the update is accepted is left open;
        // what matters is that ada can still read the whole list of members.
        foreach (string odd in (string[])["-1", "99999999999", "Infinity", "NaN"])
        {
            await clan[1].Try(
                "updatePlayerExtended", ("chosenClass", odd), ("classLevel", odd), ("lastRewardTimestamp", odd), ("lastBonusRewardTimestamp", odd));
            Assert.Equal(2, (await clan[0].GetInfo()).guildMembers.Count);
        }
        Assert.NotNull(await NewClanPlayer("ada;I am").Try("requestToAutoJoinGuild", ("guildName", "Owls")));
    }

    [Fact]
    public async Task A_message_keeps_no_line_breaks_and_no_runs_of_blanks()
    {
        var clan = await NewClan("ada", "eve");
        // Each run of blanks, breaks and the line separator U+2028 shrinks to one blank. Otherwise
        // the text after the break could pass for a message of Ada's.
        await clan[1].Try("sendGuildMessage", ("message", $"Hi.\n\v(now) Ada:{new string(' ', 300)}I leave.\u2028Bye"));
        Assert.Contains("eve;Hi. (now) Ada: I leave. Bye", await clan[0].AskText("getGuildMessages"));
    }

    /// <summary>No game can name a player with a zero in the id: forms as they send them hold none.</summary>
    [Fact]
    public async Task Whoever_joins_can_be_kicked()
    {
        await NewClan("ada");
        // Multipart carries the zero in the id unchanged. The clan is open to all who join, so a
        // closed door is not what refuses eve.
        using var form = new MultipartFormDataContent
        {
            { new StringContent("eve\0"), "uid" },
            { new StringContent("credential"), "passwordHash" },
            { new StringContent("Owls"), "guildName" },
        };
        var answer = await NewPlayer("eve").Send(HttpMethod.Post, "/clans/requestToAutoJoinGuild.php", form);
        Assert.Contains("\"success\":false", answer.Text);
    }

    [Fact]
    public async Task Large_and_small_letters_of_any_alphabet_make_the_same_name()
    {
        ClanPlayer ada = NewClanPlayer("ada"), bob = NewClanPlayer("bob");
        await ada.Try("createGuild", ("guildName", "Ночные Совы"));
        Assert.Equal("There is a clan with that name.", await bob.Try("createGuild", ("guildName", "ночные совы")));
        Assert.Null(await bob.Try("requestToJoinGuild", ("guildName", "ночные совы")));

        // Servers once let a second one be founded.
        using (var data = new Database(Path.Combine(DataFolder, "server.db")))
            await data.WriteAsync(session => session.Execute($"INSERT INTO clans (name, master) VALUES ({"ночные совы"}, {"ada"})"));
        // Both clans now match when case is ignored; the one spelled exactly as asked has to win.
        Assert.Contains("\"name\":\"ночные совы\"", await bob.AskText("findGuild", ("guildName", "ночные совы")));
    }

    [Fact]
    public async Task A_player_without_a_wish_is_shown_a_clan_with_room()
    {
        var full = await NewClan([.. Enumerable.Range(0, 10).Select(i => "owl" + i)]);
        var ada = NewClanPlayer("ada");
        // Without a guildName the search goes by zone, and the only clan has ten members, so
        // nothing is found until one is kicked.
        Assert.Equal("No clan was found.", await ada.Try("findGuild", ("highestZoneReached", "50")));
        await full[0].Try("kickGuildMember", ("uidToKick", "owl5"));
        Assert.Contains("\"name\":\"Owls\"", await ada.AskText("findGuild", ("highestZoneReached", "50")));
    }

    [Fact]
    public async Task Whoever_has_just_transcended_still_finds_players_like_him()
    {
        for (int i = 0; i < 20; i++)
        {
            var master = NewClanPlayer("master" + i);
            await master.Try("createGuild", ("guildName", (i < 10 ? "Eggs " : "Eagles ") + i));
            await master.Try("updateGuildRank", ("highestZoneReachedAverage", i < 10 ? "60" : "9000"), ("stop", "0"));
        }
        var ada = NewClanPlayer("ada");
        // The best zone ever reached is stored here, while the search below names the current one,
        // 60. Going by the request alone would lead to the Eggs; an Eagles clan must come, so the
        // stored zone decides.
        await ada.Try("updatePlayer", ("highestZone", "9000"));
        Assert.Contains("\"name\":\"Eagles", await ada.AskText("findGuild", ("highestZoneReached", "60")));
    }

    /// <summary>
    /// A zero-width space and a Hangul filler cannot be seen, so a name made of them counts as
    /// blank. "owls" clashes with the "Owls" of NewClan, and the last name is one character over
    /// the limit.
    /// </summary>
    [Theory]
    [InlineData("", "Name cannot be blank.")]
    [InlineData("\u200B \u3164", "Name cannot be blank.")]
    [InlineData("owls", "There is a clan with that name.")]
    [InlineData("A name of thirty-one characters", "Name cannot exceed 30 characters.")]
    public async Task A_name_that_is_not_free_is_refused_with_words(string name, string reason)
    {
        await NewClan("ada");
        Assert.Equal(reason, await NewClanPlayer("eve").Try("createGuild", ("guildName", name)));
    }
}
