/*
 * Clicks and types in the clan panel and checks what it shows, while ClanTown runs the server and
 * acts for the other players. Open or OpenOnPhone creates the game, and Press, Write and Find
 * can't be used before. Press waits for the server after each click. A bare Host.Click doesn't,
 * and so leaves a question under way for the next step to collide with. Faults on the server
 * delay, cut or replace the answers to an action, and an empty name stands for all actions. What
 * other devices do goes straight to the server, so the panel learns of it only with its next
 * question.
 */
using Client.Clans;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Server.Hosting;

namespace Client.Tests.Clans;

/// <summary>Plays with the clan panel by mouse and keys, in the running game, against the real server.</summary>
public sealed class ClanPanelTests : ClientTest
{
    private readonly ClanTown _town = new();
    /// <summary>
    /// Gets one entry for each load that starts in a game made by Open. Only their number matters.
    /// </summary>
    private readonly List<string> _asked = [];
    private GameScene? _game;

    [Fact]
    public void A_player_founds_a_clan_and_friends_come()
    {
        Open();
        Write("Nickname", "Mina", "Confirm");
        Press("CreateClan");
        // Read before the clan is founded, so that the price of 500 can be told from the
        // difference.
        double rubies = Controllers.rubiesController.GetCurrentRubies();
        Write("ClanName", "Night Owls", "Create");
        Assert.Equal(rubies - 500, Controllers.rubiesController.GetCurrentRubies());
        Assert.NotNull(Find("Night Owls"));

        _town.Do("bob", "changeNickname", ("newNickname", "Bob"));
        _town.Do("bob", "requestToJoinGuild", ("guildName", "Night Owls"));
        Press("ClanManagement");
        Assert.NotNull(Find("Bob"));
        Press("Accept");
        _town.Do("bob", "sendGuildMessage", ("message", "<color=#FF0000>Hello!</color>"));
        Press("ClanMessages");
        // The tags are shown as they were typed: a message can't colour itself.
        Assert.NotNull(Find("<color=#FF0000>Hello!</color>"));
        Write("Message", "Welcome!", "Send");
        Assert.Contains("Welcome!", _town.Do("bob", "getGuildMessages"));

        // Button A confirms the question that each of these buttons opens.
        Press("ClanManagement", "Kick", "Button A");
        Press("Disband", "Button A");
        // Without a clan the player is back at the beginning, but the nickname is kept.
        Assert.NotNull(Find("Your name is\nMina"));
    }

    [Fact]
    public void The_damage_of_a_raid_is_listed_as_the_clan_keeps_it()
    {
        Open();
        Popup.ShowRaidDamage("Today's Raid", new() { ["ann"] = "5", ["bob"] = "500", ["cid"] = "50" });
        // The rows keep the order they came in. Sorted by damage they would read 500, 50, 5.
        Assert.Equal(["5", "500", "50"], _game!.Host.Stage.FindAll<RaidDamageEntryController>().Select(row => row.damageField.Text));
    }

    /// <summary>The letter A would send the player to the next boss.</summary>
    [Fact]
    public void What_is_typed_into_an_open_form_plays_no_game_until_another_tab_is_opened()
    {
        Open();
        TypeName();
        Press("Confirm");
        foreach (string form in new[] { "ChangeNickname", "FindClan", "CreateClan" })
        {
            Press(form);
            TypeName();
            Press("Close");
        }
        // The form is left open on purpose: going to another tab must be enough to give the keys
        // back to the game.
        Press("FindClan", "HeroesTab");
        _game!.Host.Tap(Engine.Inputs.Key.A);
        Assert.True(Controllers.settingsController.IsProgressModeEnabled());

        // Tap sends the key itself and Type the text. The name has to arrive in the field while
        // the game's shortcut for the same letter stays without effect.
        void TypeName()
        {
            _game!.Host.Tap(Engine.Inputs.Key.A);
            _game.Host.Type("Ada");
            Assert.NotNull(Find("Ada"));
            Assert.False(Controllers.settingsController.IsProgressModeEnabled());
        }
    }

    [Fact]
    public void A_form_complains_of_a_missing_name_until_one_is_sent()
    {
        OpenOnPhone();
        Complain("Nickname", "Confirm");
        Press("CreateClan");
        Complain("ClanName", "Create");
        // Both forms call their field ClanName, so the first is closed before the other is opened.
        Press("Close", "FindClan");
        Complain("ClanName", "Search");

        // Sends the empty form, then fills it in. The complaint must outlast the typing and go
        // only when the name is sent.
        void Complain(string field, string button)
        {
            Press(button);
            Assert.NotNull(Find("Name cannot be blank."));
            _game!.Host.Click(field);
            _game.Host.Type("Mina");
            _game.Host.Step();
            Assert.NotNull(Find("Name cannot be blank."));
            Press(button);
            Assert.Null(Find("Name cannot be blank."));
        }
    }

    [Fact]
    public void A_titan_is_fought_together_and_paid_once()
    {
        Join();
        Open();
        // Takes 700 from the 1,000 of the first titan, which leaves the 300 expected below.
        _town.Do("ada", "sendTitanDamage", ("damageDone", "700"), ("levelStarted", "1"), ("levelReached", "1"));
        Press("LegacyRaids");
        Assert.NotNull(Find("Current Life: 300 / 1,000"));
        Press("Action");
        Assert.True(Game.Instance.currentZone.isTitanZone);
        // Declares the zone of the titan ready by hand, so the fight needn't wait for its
        // pictures.
        Game.Instance.UpdateZoneReady(true);
        _game!.Host.Run(1);
        Controllers.clickCounter.AddUserClick(Game.Instance.currentZone, 1);
        _game.Host.Run(4);
        // The result has to reach the server before the panel can say that the titan is defeated.
        _town.Wait(_game.Host);

        Assert.True(Game.Instance.currentZone.isNormalZone);
        Assert.NotNull(Find("Defeated!"));
        // The same button now collects the reward.
        Press("Action");
        // All of what a first titan is worth: the blow was more than it had life.
        Assert.Equal(6, Controllers.heroSoulsController.GetCurrentHeroSouls());
        Assert.NotNull(Find("Wait until tomorrow for the next raid!"));
        Press("HuntLog");
        Assert.Contains(_game.Host.VisibleTexts(), text => text.EndsWith("\nLvl 1"));
    }

    /// <summary>
    /// Ada's blow comes after the page was loaded, so the panel still offers a fight for rubies. It
    /// has to ask the server before it takes them: 1000 fells the titan and costs nothing, 1 leaves
    /// it standing and costs 100, and a lost connection costs nothing either.
    /// </summary>
    [Theory]
    [InlineData(false, "1000", 0, "Defeated!")]
    [InlineData(true, "1000", 0, "Defeated!")]
    [InlineData(true, "1", 100, "Fight!")]
    [InlineData(false, null, 0, "Connection Error")]
    public void Another_fight_is_paid_for_when_the_titan_still_stands(bool isPhone, string? damageMeanwhile, int price, string shown)
    {
        double rubies = OpenFoughtTitan(isPhone);
        if (damageMeanwhile == null)
            _town.Server.Faults.Add("", Faults.CutConnection);
        else
            _town.Do("ada", "sendTitanDamage", ("damageDone", damageMeanwhile), ("levelStarted", "1"), ("levelReached", "1"));
        Press("Action");
        // On a phone the purchase has to be confirmed first.
        if (isPhone)
            Press("Button A");
        Assert.Equal(rubies - price, Controllers.rubiesController.GetCurrentRubies());
        Assert.NotNull(Find(shown));
    }

    [Fact]
    public void Two_clicks_buy_one_fight_which_the_next_begins()
    {
        double rubies = OpenFoughtTitan();
        _game!.Host.Click("Action");
        // The second click follows without waiting, so it comes before the server has answered the
        // first.
        _game.Host.Press();
        _game.Host.Release();
        _town.Wait(_game.Host);
        Assert.Equal(rubies - 100, Controllers.rubiesController.GetCurrentRubies());
        Press("Action");
        // This press begins the fight that was paid for and takes no more rubies.
        Assert.Equal(rubies - 100, Controllers.rubiesController.GetCurrentRubies());
        Assert.True(Game.Instance.currentZone.isTitanZone);
    }

    [Fact]
    public void Yesterdays_titan_pays_once()
    {
        // Joining and fighting happen on the day before. The clock must be back before the panel
        // opens, so that the titan counts as yesterday's.
        _town.Server.Clock.Advance(TimeSpan.FromDays(-1));
        Join();
        _town.Do(ClanTown.Player, "sendTitanDamage", ("damageDone", "1000"), ("levelStarted", "1"), ("levelReached", "1"));
        _town.Server.Clock.Advance(TimeSpan.FromDays(1));
        Open();
        Press("LegacyRaids", "Collect");
        Assert.Equal(6, Controllers.heroSoulsController.GetCurrentHeroSouls());
        // With the button gone the reward can't be collected a second time.
        Assert.Null(_game!.Host.Stage.Find("Collect"));
    }

    [Fact]
    public void A_titan_whose_day_ends_while_the_page_loads_makes_room_for_the_next()
    {
        Join();
        _town.Do(ClanTown.Player, "sendTitanDamage", ("damageDone", "1000"), ("levelStarted", "1"), ("levelReached", "1"));
        Open();
        // Turns the day while the server is handling the question: twelve hours from noon lead
        // into the next day. It happens once, so later questions find the new day already there.
        _town.Server.Faults.Add("getTitanHealth", (context, next) =>
        {
            _town.Server.Clock.Advance(TimeSpan.FromHours(12)); // It was noon.
            return next(context);
        }, times: 1);
        Press("LegacyRaids");
        _town.Wait(_game!.Host);
        // The first titan was felled with its full 1,000, so the new day brings the second level.
        Assert.NotNull(Find("Lvl 2"));
    }

    [Fact]
    public void A_fight_begins_with_all_its_time_and_gives_the_panel_back_in_any_language()
    {
        Open();
        Controllers.guildController.FightTestImmortal(1);
        _game!.Host.Run(0.1f);
        // Stops at the first frame in which the timer has moved. Had time run while the pictures
        // were loading, the value would already be below 0.9.
        StepUntil(() => Timer.Value < 1, 0.1f); // The fight's pictures load in real time.
        Assert.InRange(Timer.Value, 0.9f, 0.999f);

        GameEvents.LanguageChanged("de-de");
        // Long enough for the fight to run out, after which the panel must be found again although
        // the language has changed meanwhile.
        _game.Host.Run(20);
        Assert.NotNull(_game.Host.Find("ClanPanel"));
    }

    [Theory]
    [InlineData("LegacyRaids")]
    [InlineData("ImmortalRaids")]
    public void After_a_fight_nobody_is_offered_it_again_before_the_server_has_answered(string raids)
    {
        Join();
        // A class must have been chosen, or the immortal raid would ask for one instead of
        // offering a fight.
        Open(save => save.newClanRaidClassId = 1);
        Press(raids, "Action");
        Game.Instance.UpdateZoneReady(true);
        // Nobody strikes, so the fight ends by its time. The check that follows comes in the very
        // frame of the return, before the server can have answered.
        StepUntil(() => Game.Instance.currentZone.isNormalZone, 0.1f);
        Assert.Null(_game!.Host.Stage.Find("Action"));
        _town.Wait(_game.Host);
        Assert.NotNull(_game.Host.Stage.Find("Action"));
    }

    [Fact]
    public void It_asks_nothing_by_itself_until_the_day_changes()
    {
        Join();
        Open(save => save.newClanRaidClassId = 1);
        Press("ImmortalRaids");
        // Forgets what opening the page has asked, so that only questions of its own accord count.
        _asked.Clear();
        _game!.Host.Run(60, 0.1f);
        Assert.Empty(_asked);

        _town.Server.Clock.Advance(TimeSpan.FromHours(13));
        // The game reckons the server's time by an offset of its own, so both clocks go forward by
        // the same 13 hours, past midnight.
        Controllers.guildController.AdjustGuildTimestamp((long)TimeSpan.FromHours(13).TotalMilliseconds);
        _game.Host.Run(0.5f);
        _town.Wait(_game.Host);
        Assert.NotEmpty(_asked);
        Assert.NotNull(Find("Today's Raid"));
    }

    [Fact]
    public void Tabs_can_be_changed_faster_than_the_server_answers()
    {
        Join();
        _town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        Open();
        // Neither of these clicks waits for an answer, so the third page opens while both
        // questions are under way.
        _game!.Host.Click("LegacyRaids");
        _game.Host.Click("ImmortalRaids");
        Press("LegacyRaids");
        Assert.NotNull(Find("Current Life: 1,000 / 1,000"));

        _game.Host.Click("ClanManagement");
        Press("ClanOptions");
        Assert.NotNull(Find("Leave Clan"));
        // Disband belongs to the management page, which was left before it was loaded.
        Assert.Null(Find("Disband"));
    }

    [Fact]
    public void A_page_that_was_left_takes_no_answers_from_the_next_one()
    {
        Join();
        Open(save => save.newClanRaidClassId = 1);
        bool isAsked = false;
        // Notes that the question has arrived before it delays the answer. The test can then leave
        // the page at a moment when the question is surely under way.
        _town.Server.Faults.Add("updatePlayerExtended", async (context, next) =>
        {
            isAsked = true;
            await Faults.Slow(TimeSpan.FromSeconds(0.3))(context, next);
        });
        // Keeps the next page loading for longer than the late answer takes, so that this answer
        // arrives while the page is still waiting.
        _town.Server.Faults.Add("getRaid", Faults.Slow(TimeSpan.FromSeconds(0.6)), times: 1);
        _game!.Host.Click("ImmortalRaids");
        StepUntil(() => isAsked);
        Press("LegacyRaids");
        Assert.NotNull(Find("Current Life: 1,000 / 1,000"));
    }

    [Fact]
    public void Whoever_leaves_before_the_server_has_answered_buys_no_fight()
    {
        double rubies = OpenFoughtTitan();
        // The answer about the titan comes after 0.2 seconds, when the player has already gone to
        // a page that needs 0.5 seconds to load. It must not take rubies any more.
        _town.Server.Faults.Add("getRaid", Faults.Slow(TimeSpan.FromSeconds(0.2)), times: 1);
        _town.Server.Faults.Add("getGuildInfo", Faults.Slow(TimeSpan.FromSeconds(0.5)), times: 1);
        _game!.Host.Click("Action");
        Press("ImmortalRaids");
        // This save has no class, so the other page greets with the choice of one.
        Assert.NotNull(Find("CHOOSE YOUR CLASS"));
        Assert.Equal(rubies, Controllers.rubiesController.GetCurrentRubies());
    }

    [Fact]
    public void A_lock_that_is_set_late_takes_no_answers_from_the_next_page()
    {
        Join();
        // Only the master gets the button for the lock, so Ada hands the clan over.
        _town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        Open(save => save.newClanRaidClassId = 1);
        Press("ImmortalRaids");
        _town.Server.Faults.Add("requestNewRaidLock", Faults.Slow(TimeSpan.FromSeconds(0.2)));
        _town.Server.Faults.Add("getGuildInfo", Faults.Slow(TimeSpan.FromSeconds(0.5)), times: 1);
        // Left without waiting: the lock is confirmed after 0.2 seconds, while the next page is
        // still loading for 0.5.
        _game!.Host.Click("RaidLock");
        Press("LegacyRaids");
        Assert.NotNull(Find("Current Life: 1,000 / 1,000"));
        Press("ImmortalRaids");
        // The answer was kept from the wrong page, but the lock itself must have been set.
        Assert.NotNull(_game.Host.Stage.Find("Locked"));
    }

    [Fact]
    public void On_a_phone_a_page_that_was_left_takes_no_answers_from_the_next_one()
    {
        Join();
        _town.Do("ada", "sendGuildMessage", ("message", "Hello!"));
        var panel = OpenOnPhone();
        _town.Server.Faults.Add("getGuildInfo", Faults.Slow(TimeSpan.FromSeconds(0.2)), times: 1);
        _town.Server.Faults.Add("getGuildMessages", Faults.Slow(TimeSpan.FromSeconds(0.5)), times: 1);
        _game!.Host.Click("LegacyRaids");
        // Goes back to the menu before the raid page has its answer. That answer then falls into
        // the time in which the message page is loading.
        panel.OnRequestClose();
        _game.Host.Step();
        Press("ClanMessages");
        Assert.NotNull(Find("Hello!"));
    }

    /// <summary>Such as the report of a fight, after which the panel opens.</summary>
    [Fact]
    public void A_page_that_was_left_too_early_is_asked_for_again_whatever_was_under_way_before_the_panel_opened()
    {
        Join();
        // Made without Open, because a question has to be under way before the panel exists.
        _game = new GameScene(Settle, arguments: ["--display", "phone"]);
        _town.Wait(_game.Host);
        _town.Server.Faults.Add("getGuildMessages", Faults.Slow(TimeSpan.FromSeconds(0.2)));
        _town.Server.Faults.Add("getGuildInfo", Faults.Slow(TimeSpan.FromSeconds(1)), times: 1);
        bool isAnswered = false;
        // Its answer comes after 0.2 seconds, while the roster waits a whole second. The roster is
        // then left when the messages are answered but its own question is not.
        Controllers.guildController.LoadMessages(_ => isAnswered = true);
        Popup.ShowClanPopup();
        _game.Host.Run(0.2f);
        _game.Host.Click("ClanRoster");
        StepUntil(() => isAnswered);
        GoBack();
        Press("LegacyRaids");
        GoBack();
        // The first visit brought no members, so the page must not pass for loaded and has to ask
        // again.
        Press("ClanRoster");
        Assert.NotNull(Find("Ada"));

        void GoBack()
        {
            _game.Host.Stage.FindAll<ClanPanelController>().Single().OnRequestClose();
            _game.Host.Step();
        }
    }

    [Fact]
    public void Who_was_kicked_is_back_at_the_beginning()
    {
        Join();
        Open();
        // The panel doesn't know yet. The next page asks the server and learns of it.
        _town.Do("ada", "kickGuildMember", ("uidToKick", ClanTown.Player));
        Press("LegacyRaids");
        Assert.NotNull(Find("Your name is\nPlayer"));
        Assert.NotNull(Find("You are no longer in a clan."));
        // Whoever has read the message must not get it again with the next refresh.
        Press("Button A", "Refresh");
        Assert.Null(Find("You are no longer in a clan."));
    }

    /// <summary>
    /// Three ways to learn of the new clan: asking for it, changing pages, and sending a message
    /// that was meant for the old one.
    /// </summary>
    [Theory]
    [InlineData("Refresh")]
    [InlineData("LegacyRaids", "ClanMessages")]
    [InlineData("Send")]
    public void The_message_board_follows_to_the_clan_that_was_joined_on_another_device(params string[] buttons)
    {
        _town.Do("eve", "createGuild", ("guildName", "Early Birds"));
        _town.Do("eve", "acceptGuildAutoJoin");
        Join();
        Open();
        _game!.Host.Click("Message");
        _game.Host.Type("Night Owls only!");
        _town.Do(ClanTown.Player, "leaveGuild");
        _town.Do(ClanTown.Player, "requestToAutoJoinGuild", ("guildName", "Early Birds"));
        Press(buttons);
        Assert.NotNull(Find("Early Birds"));
        // The half-written message was for the old clan, so it must not stay in the field for the
        // new one.
        Assert.Equal("", _game.Host.Find("Message").Get<Engine.Widgets.TextField>()!.Text);
    }

    [Fact]
    public void The_master_sees_who_came_and_went_since_the_last_look()
    {
        _town.FoundClan("bob");
        _town.Join(ClanTown.Player);
        _town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        Open();
        // The first look at the members is what the later one must not simply repeat.
        Press("ClanManagement", "ClanMessages");
        _town.Do("bob", "leaveGuild");
        _town.Do("eve", "changeNickname", ("newNickname", "Eve"));
        _town.Do("eve", "requestToJoinGuild", ("guildName", "Night Owls"));
        Press("ClanManagement");
        Assert.Null(Find("Bob"));
        Assert.NotNull(Find("Eve"));

        _town.Server.Faults.Add("getGuildInfo", Faults.Answer(502, "Bad gateway", "text/html"), times: 1); // A proxy, while the server starts anew.
        Press("ClanMessages", "ClanManagement");
        Assert.NotNull(Find("Eve"));
        // Whether a proxy answers with a page of its own or nobody answers at all, the members
        // known from before stay on view.
        _town.Server.Faults.Add("getGuildInfo", Faults.CutConnection);
        Press("ClanMessages", "ClanManagement");
        Assert.NotNull(Find("Eve"));
        // Needs no new answer either: Ada is offered from what is known.
        Press("AssignMaster");
        Assert.NotNull(Find("Ada"));
    }

    [Fact]
    public void A_double_click_answers_one_request_to_join()
    {
        _town.FoundClan();
        _town.Join(ClanTown.Player);
        _town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        // Two requests are needed: a second click that goes through would accept the other player
        // as well.
        foreach (string name in new[] { "bob", "eve" })
        {
            _town.Do(name, "changeNickname", ("newNickname", name));
            _town.Do(name, "requestToJoinGuild", ("guildName", "Night Owls"));
        }
        Open();
        Press("ClanManagement");
        // Waits for the answer but not for the 0.6 seconds of Press, so the next click follows so
        // soon that it counts as the second of a double click.
        _game!.Host.Click("Accept");
        _town.Wait(_game.Host);
        Press("Accept");
        Assert.Single(Controllers.guildController.GetMembersRequestingToBeInClan());
        // By now enough time has passed, and the click counts as one of its own.
        Press("Accept");
        Assert.Empty(Controllers.guildController.GetMembersRequestingToBeInClan());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_hands_the_clan_over_stands_where_members_do(bool isPhone)
    {
        Join();
        Promote("ada", ClanTown.Player);
        Open(isPhone: isPhone);
        Press("ClanManagement", "Promote", "Button A");
        AssertIsMember();

        // On another device.
        Promote("ada", ClanTown.Player);
        // The refresh shows the player as master again. The clan is then handed over behind the
        // panel's back, so AssignMaster is pressed by somebody who may no longer do it.
        Press("Refresh", "ClanManagement");
        Promote(ClanTown.Player, "ada");
        Press("AssignMaster");
        AssertIsMember();

        void Promote(string master, string next) => _town.Do(master, "changeGuildMaster", ("newGuildMasterUid", next));

        // A member has no management page. A desktop falls back to the message board and a phone
        // to the menu, which must be the last screen: a request to close has to close the panel,
        // not lead back to the master's page.
        void AssertIsMember()
        {
            var panel = _game!.Host.Stage.FindAll<ClanPanelController>().Single();
            Assert.Null(_game.Host.Stage.Find("ClanManagement"));
            Assert.Equal(isPhone ? typeof(ClanMenuController) : typeof(ClanChatPanelController), panel.GetCurrentDisplay()!.GetType());
            Assert.True(!isPhone || panel.OnRequestClose());
        }
    }

    /// <summary>Also who has just transcended, and sees no clans before zone 50.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_begins_anew_is_told_to_leave_the_clan_first(bool isPhone)
    {
        Join();
        Open(isPhone: isPhone);
        Controllers.ascensionController.Transcend(respec: false);
        Popup.ShowHardResetPopup();
        _game!.Host.Run(0.3f);
        Assert.NotNull(Find("quit or disbanded your clans"));
    }

    [Fact]
    public void Who_was_accepted_meanwhile_need_not_wait()
    {
        _town.FoundClan();
        _town.Do(ClanTown.Player, "changeNickname", ("newNickname", "Mina"));
        _town.Do(ClanTown.Player, "requestToJoinGuild", ("guildName", "Night Owls"));
        var panel = OpenOnPhone();
        Assert.NotNull(Find("waiting for a response"));
        // A phone builds the panel whenever it is opened. So the old one goes, the player is
        // accepted, and a new one takes its place.
        panel.Object.Destroy();
        _town.Do("ada", "acceptGuildRequest", ("uidToAccept", ClanTown.Player));
        _game!.Host.Find("Phone").Children.Add(ClanPanelTemplate.Build().Object);
        _town.Wait(_game.Host);
        Assert.Null(Find("waiting for a response"));
    }

    [Fact]
    public void A_message_that_is_not_sent_comes_back_with_the_reason()
    {
        Join();
        Open();
        // A refusal comes with status 200 and its reason in the body, unlike the lost connection
        // further down.
        _town.Server.Faults.Add("sendGuildMessage", Faults.Answer(200, """{"success":false,"reason":"Mind your words."}"""), times: 1);
        Write("Message", "Turnip!", "Send");
        Assert.NotNull(Find("Mind your words."));
        Press("Button A");
        Assert.Null(Find("Mind your words."));

        _town.Server.Faults.Add("", Faults.CutConnection);
        Press("Send");
        Assert.NotNull(Find("Connection Error"));
        Press("Button A");
        Assert.Null(Find("Connection Error"));
        _town.Server.Faults.Clear();
        // Nothing is typed again: the text must have returned to the field after both failures, or
        // there would be nothing to send.
        Press("Send");
        Assert.Contains("Turnip!", _town.Do("ada", "getGuildMessages"));

        Write("Message", "Sorry.", "Send");
        // The server limits how quickly messages may follow each other. The text contains a number
        // that changes, so only the rest of it is looked for.
        Assert.Contains("more seconds before posting another message", _game!.Host.Describe());
        Press("Button A");
        Assert.Equal("Sorry.", _game.Host.Find("Message").Get<Engine.Widgets.TextField>()!.Text);
    }

    [Fact]
    public void Whoever_leaves_a_refusal_by_the_escape_key_sees_the_clan_as_it_is_now()
    {
        Join();
        _town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        Open();
        Press("ClanManagement");
        // The player is no longer master on the server, but the panel still offers to kick.
        _town.Do(ClanTown.Player, "changeGuildMaster", ("newGuildMasterUid", "ada"));
        Press("Kick", "Button A");
        // Leaving by the key must do the same as the button: load the clan anew, in which there is
        // nobody left to kick for a mere member.
        _game!.Host.Tap(Engine.Inputs.Key.Escape);
        _town.Wait(_game.Host);
        Assert.Null(_game.Host.Stage.Find("Kick"));
    }

    [Fact]
    public void Whoever_leaves_a_refusal_by_the_escape_key_can_correct_what_was_refused()
    {
        Open();
        Write("Nickname", "Mina", "Confirm");
        Press("FindClan");
        Write("ClanName", "Owlz", "Search");
        Assert.NotNull(Find("No clan was found."));
        _game!.Host.Tap(Engine.Inputs.Key.Escape);
        _town.Wait(_game.Host);
        // The form stays with what was typed, so the name needn't be written again.
        Assert.NotNull(Find("Owlz"));
    }

    /// <summary>An ascension builds the panel anew, and a phone whenever it is opened.</summary>
    [Fact]
    public void Half_a_message_outlives_the_panel_it_was_written_in()
    {
        Join();
        Open();
        _game!.Host.Click("Message");
        _game.Host.Type("Shall we");
        Press("HeroesTab");
        // The panel is rebuilt twice while another tab is open. The second time its message page
        // has not been visited since, and the text must be handed on all the same.
        for (int i = 0; i < 2; i++)
        {
            Controllers.Init(Controllers.userDataController.GetUserDataModel(), true, false);
            _game.Host.Step();
        }
        Press("ClansTab");
        Assert.Equal("Shall we", _game.Host.Find("Message").Get<Engine.Widgets.TextField>()!.Text);
    }

    [Fact]
    public void Who_came_and_went_since_the_last_look_at_the_clan_has_a_name_on_the_message_board()
    {
        Join();
        Open();
        // Bob comes, writes and goes without the panel asking in between, so his name is in no
        // list of members it has seen.
        _town.Join("bob");
        _town.Do("bob", "sendGuildMessage", ("message", "Hello!"));
        _town.Do("bob", "leaveGuild");
        Write("Message", "Welcome!", "Send");
        Assert.NotNull(Find(") Bob:"));
    }

    [Fact]
    public void A_new_clan_that_the_server_cannot_show_yet_is_asked_for_again()
    {
        Open();
        Write("Nickname", "Mina", "Confirm");
        Press("CreateClan");
        // The clan is founded on the server, but the two questions that would show it are lost.
        _town.Server.Faults.Add("getGuildInfo", Faults.CutConnection);
        _town.Server.Faults.Add("updatePlayer", Faults.CutConnection);
        Write("ClanName", "Night Owls", "Create");
        _town.Server.Faults.Clear();
        Press("Refresh");
        Assert.NotNull(Find("Night Owls"));
    }

    [Fact]
    public void A_clan_that_was_joined_as_the_server_went_away_is_asked_for_again()
    {
        _town.FoundClan();
        _town.Do(ClanTown.Player, "changeNickname", ("newNickname", "Mina"));
        Open();
        Press("FindClan", "FindRandom");
        _town.Server.Faults.Add("getGuildInfo", Faults.CutConnection);
        _town.Server.Faults.Add("updatePlayer", Faults.CutConnection);
        // The joining itself goes through, and only the look at the clan afterwards fails.
        Press("Join");
        _town.Server.Faults.Clear();
        Press("Refresh");
        Assert.NotNull(Find("Night Owls"));
    }

    [Fact]
    public void A_clan_that_was_founded_during_an_ascension_is_there_when_the_panel_is_opened()
    {
        Open();
        Write("Nickname", "Mina", "Confirm");
        Press("CreateClan");
        // The answer takes long enough for the change of tab and the ascension to come first.
        _town.Server.Faults.Add("createGuild", Faults.Slow(TimeSpan.FromSeconds(0.3)));
        _game!.Host.Click("ClanName");
        _game.Host.Type("Night Owls");
        _game.Host.Click("Create");
        _game.Host.Click("HeroesTab");
        // Sets the controllers up anew as an ascension does, while the question of the old ones is
        // still open.
        Controllers.Init(Controllers.userDataController.GetUserDataModel(), true, false);
        _town.Wait(_game.Host);
        Press("ClansTab", "LegacyRaids");
        Assert.NotNull(Find("Current Life: 1,000 / 1,000"));
    }

    [Fact]
    public void The_clan_may_be_looked_up_after_the_player_has_gone_to_another_tab()
    {
        Join();
        _game = new GameScene(Settle);
        _town.Wait(_game.Host);
        _game.Host.Run(700, 1); // What was known at the start is too old by now.
        _town.Server.Faults.Add("getGuildInfo", Faults.Slow(TimeSpan.FromSeconds(0.3)), times: 1);
        _game.Host.Click("ClansTab");
        // Leaves the tab while the clan is still being looked up and returns after the answer has
        // come, which must not have been lost with the hidden page.
        Press("HeroesTab", "ClansTab");
        Assert.NotNull(Find("Ada"));
    }

    [Fact]
    public void One_lost_question_does_not_take_the_panel_away()
    {
        Join();
        Open();
        // Only the question of the refresh is lost; the page opened after it is answered again.
        _town.Server.Faults.Add("getGuildInfo", Faults.CutConnection, times: 1);
        Press("Refresh");
        Press("LegacyRaids");
        Assert.NotNull(Find("Current Life: 1,000 / 1,000"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_page_whose_question_was_lost_asks_again_when_it_is_visited_again(bool isProxyThere)
    {
        Join();
        Open();
        // An answer that isn't the server's own must count as a lost question, just like a cut
        // connection.
        _town.Server.Faults.Add("getRaid", isProxyThere ? Faults.Answer(502, "Bad gateway", "text/html") : Faults.CutConnection, times: 1);
        Press("LegacyRaids");
        Assert.NotNull(Find("Connection Error"));
        Press("ClanOptions", "LegacyRaids");
        Assert.NotNull(Find("Current Life: 1,000 / 1,000"));

        // What is known stays, whatever else is lost.
        Press("ClanOptions");
        _town.Server.Faults.Add("", Faults.CutConnection);
        // A failure of another question must not wipe out the raid that was loaded before.
        Controllers.guildController.UpdatePlayer(null);
        _town.Wait(_game!.Host);
        Press("ClanMessages", "LegacyRaids");
        Assert.NotNull(Find("Current Life: 1,000 / 1,000"));
    }

    [Fact]
    public void What_is_said_of_todays_titan_stays_when_the_question_for_yesterdays_is_lost()
    {
        Join();
        Open();
        // Lets the first question through untouched and is used up by it. The one for yesterday's
        // titan then meets the cut connection.
        _town.Server.Faults.Add("getRaid", (context, next) => next(context), times: 1);
        _town.Server.Faults.Add("getRaid", Faults.CutConnection);
        Press("LegacyRaids");
        Assert.NotNull(Find("Current Life: 1,000 / 1,000"));
        Assert.Null(Find("Connection Error"));
    }

    [Fact]
    public void On_a_phone_a_clan_that_is_found_is_named_once()
    {
        _town.FoundClan();
        _town.Do(ClanTown.Player, "changeNickname", ("newNickname", "Mina"));
        OpenOnPhone();
        Press("FindClan", "FindRandom");
        // Passes only if exactly one of the visible texts is the name, so a heading and an entry
        // can't both show it.
        Assert.Single(_game!.Host.VisibleTexts(), "Night Owls");
    }

    [Fact]
    public void On_a_phone_the_cross_closes_one_screen_after_the_other()
    {
        _town.Do(ClanTown.Player, "changeNickname", ("newNickname", "Mina"));
        var panel = OpenOnPhone();
        Press("FindClan");
        Assert.False(_game!.Host.Device.IsTakingText); // The keyboard would cover the screen.
        // False means that it only went back by one screen. True comes when there is nothing left
        // to go back to and the panel itself may close.
        Assert.False(panel.OnRequestClose());
        Assert.IsType<ClanSelectSubpanelController>(panel.GetCurrentDisplay());
        Assert.True(panel.OnRequestClose());

        // Who has come into a clan can't go back to the screens of those without one.
        Join();
        Press("Refresh");
        panel.ShowContentForTab((int)ClanSubpanelType.LegacyRaids);
        panel.ShowPanelContent(ClanSubpanelType.TitanHuntLog);
        // From the log of the hunt the way leads back to the raid page, not to the choice of a
        // clan that was on view before joining.
        Assert.False(panel.OnRequestClose());
        Assert.IsType<ClanLegacyRaidsPanelController>(panel.GetCurrentDisplay());
    }

    [Fact]
    public void On_a_phone_the_menu_shows_what_waits_and_the_master_what_he_manages()
    {
        Join();
        // The titan is felled, so a reward waits in the legacy raids, while there is nothing new
        // in the immortal ones.
        _town.Do(ClanTown.Player, "sendTitanDamage", ("damageDone", "1000"), ("levelStarted", "1"), ("levelReached", "2"));
        OpenOnPhone();
        Assert.Equal((true, false), (HasNews("LegacyRaids"), HasNews("ImmortalRaids")));
        Assert.Null(_game!.Host.Stage.Find("ClanManagement"));

        _town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        Press("Refresh");
        // The button appears with the refresh, without the panel being opened anew.
        Assert.NotNull(_game.Host.Stage.Find("ClanManagement"));

        bool HasNews(string button) => _game!.Host.Find(button).Find("News")!.Active;
    }

    [Fact]
    public void On_a_phone_the_master_reads_what_the_lock_does_when_he_presses_it()
    {
        Join();
        _town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        Open(save => save.newClanRaidClassId = 1, isPhone: true);
        Press("ImmortalRaids", "RaidLock");
        Assert.NotNull(Tooltip.ShownFor);
        Assert.EndsWith("Auto-Progress is currently off.", _game!.Host.Stage.FindAll<TooltipView>().First().body.Text);
    }

    [Fact]
    public void On_a_phone_a_fight_leads_back_to_its_raid()
    {
        Join();
        // Hands the panel the model of a titan fight, as if the player had just come back from
        // one.
        var panel = OpenOnPhone(FightModel.GetTitanModel);
        Assert.IsType<ClanLegacyRaidsPanelController>(panel.GetCurrentDisplay());
    }

    [Fact]
    public void Maintenance_is_said_in_place_and_ends()
    {
        Join();
        _town.Server.Faults.Add("", Faults.ClanMaintenance);
        Open();
        Assert.NotNull(Find("Sorry! Clans are currently under maintenance right now. Please try again later!"));
        // Maintenance is told inside the panel and must not put a popup over the game as well.
        Assert.Null(Popup.GetTopMostPopup());
        _town.Server.Faults.Clear();
        Press("Refresh");
        Assert.NotNull(Find("Night Owls"));
    }

    /// <summary>
    /// The message is begun either before maintenance or in the middle of it, and has to be there
    /// afterwards in both cases.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Half_a_message_outlives_maintenance(bool beganBefore)
    {
        Join();
        OpenOnPhone();
        if (beganBefore)
            Begin();
        _town.Server.Faults.Add("getGuildInfo", Faults.ClanMaintenance);
        Press("Refresh");
        GuildEvents.RefreshGuildInfo(); // As after a raid fight.
        _town.Wait(_game!.Host);
        if (!beganBefore)
            Begin();
        _town.Server.Faults.Clear();
        Press("Refresh");
        Assert.Equal("Shall we", GetField().Text);

        void Begin()
        {
            Press("ClanMessages");
            GetField().Text = "Shall we";
        }

        // Looked up anew each time, since the field may be another one after the panel has been
        // rebuilt.
        Engine.Widgets.TextField GetField() => _game!.Host.Find("Message").Get<Engine.Widgets.TextField>()!;
    }

    [Fact]
    public void A_message_comes_to_those_who_ask_a_dead_server_again()
    {
        _town.Server.Faults.Add("", Faults.CutConnection);
        Open();
        Assert.NotNull(Find("Connection Error"));
        // Opening the tab tells of the failure in the panel alone. A popup comes only when the
        // player asks again with Refresh.
        Assert.Null(Popup.GetTopMostPopup());
        Press("Refresh");
        Assert.NotNull(Popup.GetTopMostPopup());
    }

    [Fact]
    public void A_dead_server_is_told_of_once()
    {
        Open();
        _town.Server.Faults.Add("", Faults.CutConnection);
        Write("Nickname", "Mina", "Confirm");
        Assert.NotNull(Find("Connection Error"));
        // One press must be enough. If each failed question opened a popup of its own, another
        // would still show the text.
        Press("Button A");
        Assert.Null(Find("Connection Error"));
        // Who asks again hears it again.
        Write("Nickname", "Mina", "Confirm");
        Assert.NotNull(Find("Connection Error"));
    }

    /// <summary>
    /// The game goes before the server it talks to. It is null when a test fails before opening
    /// one.
    /// </summary>
    public override void Dispose()
    {
        _game?.Dispose();
        _town.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Ada founds Night Owls and the player joins it, all on the server. Called before the game is
    /// opened, so the first look finds the clan; called later, it takes a refresh.
    /// </summary>
    private void Join()
    {
        _town.FoundClan();
        _town.Join(ClanTown.Player);
    }

    /// <summary>
    /// Puts the panel by hand into an otherwise empty view, so that the caller gets its controller.
    /// Without a fight ReturnedFromFight is given null and the panel opens as usual.
    /// </summary>
    private ClanPanelController OpenOnPhone(Func<int, bool, bool, FightModel>? fight = null)
    {
        _game = new GameScene(Settle, () => new SceneObject("Phone"), arguments: ["--display", "phone"]);
        _town.Wait(_game.Host);
        var panel = ClanPanelTemplate.Build();
        _game.Host.Find("Phone").Children.Add(panel.Object);
        panel.ReturnedFromFight(fight?.Invoke(1, false, false));
        _town.Wait(_game.Host);
        return panel;
    }

    /// <summary>
    /// Runs while the GameScene prepares its save, so the connection to the town is there before
    /// the game asks its first question.
    /// </summary>
    private void Settle(UserDataModel save)
    {
        _town.Connect();
        ClanTown.Settle(save);
    }

    /// <summary>The next fight is due in an hour, or for rubies.</summary>
    /// <returns>How many rubies the player has.</returns>
    private double OpenFoughtTitan(bool isPhone = false)
    {
        Join();
        // One raid today, at the very moment the game starts: the free fight is used up and the
        // wait for the next has just begun.
        Open(save => (save.numRaidsToday, save.lastRaidTimestamp) = (1, GameScene.StartTime), isPhone);
        Press("LegacyRaids");
        return Controllers.rubiesController.GetCurrentRubies();
    }

    /// <summary>
    /// Opens the clans in the way the display has, as a popup on a phone and as a tab on a desktop.
    /// The caller's changes are made after Settle and so have the last word on the save.
    /// </summary>
    private void Open(Action<UserDataModel>? save = null, bool isPhone = false)
    {
        _game = new GameScene(made =>
        {
            Settle(made);
            save?.Invoke(made);
        }, arguments: ["--display", isPhone ? "phone" : "desktop"]);
        // Subscribed after the scene is made, so loads during its construction are not counted.
        GuildEvents.LoadStarted += () => _asked.Add("");
        if (isPhone)
            Popup.ShowClanPopup();
        else
            _game.Host.Click("ClansTab");
        _town.Wait(_game.Host);
    }

    private FramedBar Timer => _game!.Host.Find("Timer").Require<FramedBar>();

    /// <summary>
    /// Gives null when no such text is found, which the tests use to show that something is gone.
    /// </summary>
    private Engine.Widgets.Graphic? Find(string text) => _game!.Host.FindText(text);

    /// <summary>
    /// Steps frames of the given length, with a real millisecond between them for the server and
    /// the loading of pictures. The limit of 30 seconds is real time too, however much time passes
    /// in the game.
    /// </summary>
    private void StepUntil(Func<bool> isDone, float frame = 0.01f)
    {
        for (var latest = DateTime.UtcNow.AddSeconds(30); !isDone(); Thread.Sleep(1))
        {
            Assert.True(DateTime.UtcNow < latest, "It doesn't happen.");
            _game!.Host.Step(frame);
        }
    }

    /// <summary>
    /// Clicks the buttons one after the other. Each click is followed by the server's answers and
    /// 0.6 seconds of frames, so popups can open and the next click isn't taken for the second of a
    /// double click.
    /// </summary>
    private void Press(params string[] names)
    {
        foreach (string name in names)
        {
            _game!.Host.Click(name);
            _town.Wait(_game.Host);
            _game.Host.Run(0.6f);
        }
    }

    /// <summary>
    /// The first click puts the cursor into the field, without which the typed text would not
    /// arrive there.
    /// </summary>
    private void Write(string field, string text, string button)
    {
        _game!.Host.Click(field);
        _game.Host.Type(text);
        Press(button);
    }
}
