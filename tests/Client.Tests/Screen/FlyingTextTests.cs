/*
 * Raises events of the game by hand and checks the texts that fly over the field: their words,
 * their place, how long they stay and which of them gives way. Each test opens the still game with
 * Open, raises its events and steps the Host so that the texts can appear and move. The table
 * _messages pairs events with their words for the theory that tries them one by one. Texts are
 * told apart by object name, "[flyingText]" or "zoneMessage", where the words do not matter.
 */
using Client.Screen;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.Screen;

public sealed class FlyingTextTests : FieldTest
{
    /// <summary>
    /// The name is part of the expected "Hired Bramble!" and "Removed Bramble!", so they have to
    /// change together.
    /// </summary>
    private static readonly MercenaryModel _mercenary = new() { name = "Bramble" };

    /// <summary>
    /// The events are kept as actions, so nothing is raised until a test has opened the field and
    /// calls its entry. The keys double as the names of the test cases.
    /// </summary>
    private static readonly Dictionary<string, (Action Event, string Text)> _messages = new()
    {
        ["zone failed"] = (() => ZoneEvents.ZoneFailed(new()), "Time's up!"),
        ["zone finished"] = (() => ZoneEvents.ZoneFinished(new ZoneModel { level = 3 }), "Zone Complete!"),
        ["upgrade"] = (() => UpgradeEvents.UpgradePurchased(new UpgradeData { name = "Thimble" }), "Gained Thimble"),
        ["souls"] = (() => UserDataEvents.PrimalSoulsAmountChanged(12, 2), "+ 2 Hero Soul Next Ascend"),
        ["rubies"] = (() => ClickableEvents.ClickableRewardedRubies(2), "+2 Ruby!"),
        ["reward"] = (() => ClickableEvents.ClickableRewardGranted(5), "Yay!!"),
        ["raid"] = (() => GuildEvents.ImmortalRaidRewardsCollected(0, 9), "+9 Rubies"),
        ["message"] = (() => GameEvents.ShowGeneralMessageAtMouse("Hello", 10, 10), "Hello"),
        ["quest"] = (() => MercenaryEvents.MercenaryFinishedQuest(_mercenary, new MercenaryQuestResults()), "Got nothing!"),
        ["hired"] = (() => MercenaryEvents.MercenaryHired(_mercenary), "Hired Bramble!"),
        ["damage"] = (() => MonsterEvents.ShowMonsterDamage(38_448, false), "38,448"),
        ["critical damage"] = (() => MonsterEvents.ShowMonsterDamage(99_999, true), "99,999"),
    };

    /// <summary>
    /// Hands out the keys alone: xUnit can list strings as separate cases, which it cannot do with
    /// delegates.
    /// </summary>
    public static TheoryData<string> Names => [.. _messages.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void What_happens_is_told_for_a_while(string name)
    {
        Open();
        _messages[name].Event();
        Host.Run(0.3f);
        Assert.NotNull(Host.FindText(_messages[name].Text));
        // Seen after 0.3 seconds, gone after 2.6. The names are checked and not the words, so no
        // other text may linger either.
        Host.Run(2.3f);
        Assert.DoesNotContain(Active<FieldText>(), text => text.Object.Name is "[flyingText]" or "zoneMessage");
    }

    [Fact]
    public void News_of_the_fight_stand_over_the_monster()
    {
        Open();
        GameEvents.ShowGeneralMessage("Overkill!");
        Host.Run(0.5f);
        // The middle of the text may be at most one unit beside the monster's feet.
        Assert.Equal(FieldPlan.Current.Feet.X, Host.AreaOf(Host.FindText("Overkill!")!.Object).MidX, 1f);
    }

    [Fact]
    public void An_achievement_that_was_earned_behind_a_popup_is_told_after_it()
    {
        Open();
        var popup = new SceneObject("Popup");
        // An empty object in OpenPopups is enough to pass for an open popup.
        OpenPopups.Add(popup);
        AchievementData[] earned = [.. StaticData.GetAllData<AchievementData>().Take(2)];
        foreach (var achievement in earned)
            AchievementEvents.AchievementUnlocked(achievement);
        // Longer than a message usually stays, so the news must have waited and not run out
        // unseen. Of the two that were earned, only the later one is told.
        Host.Run(5);
        OpenPopups.Remove(popup);
        Host.Run(0.3f);
        Assert.NotNull(Host.FindText(earned[1].name));
        Assert.Null(Host.FindText(earned[0].name));
    }

    [Fact]
    public void While_quests_pay_out_only_mercenaries_speak()
    {
        Open();
        MercenaryEvents.MercenaryQuestResultsStart();
        // Raised between start and stop, this message is dropped and not put off: it is still
        // missing after the stop, while the mercenary's is there.
        GameEvents.ShowGeneralMessage("Gold!");
        MercenaryEvents.MercenaryDismissed(_mercenary);
        MercenaryEvents.MercenaryQuestResultsStop();
        Host.Step();
        Assert.Null(Host.FindText("Gold!"));
        Assert.NotNull(Host.FindText("Removed Bramble!"));
    }

    [Fact]
    public void A_new_zone_replaces_the_message_of_the_one_before()
    {
        // Open turns this text off, so it is turned on here. The new message has one step to take
        // the place of the old one.
        Open(save => save.showEnteringZoneText = true);
        ZoneEvents.ZoneFinished(new ZoneModel { id = 1, level = 1 });
        Host.Step();
        ZoneEvents.ZoneChanged(new ZoneModel { id = 1, level = 2 });
        Host.Step();
        Assert.Null(Host.FindText("Zone Complete!"));
        Assert.NotNull(Host.FindText("Entering"));
    }

    [Fact]
    public void Gold_is_told_once_in_each_step_of_the_game()
    {
        Open();
        for (int step = 0; step < 2; step++)
        {
            // This event, and not a frame of the Host, begins a new step. Twenty pickups in two
            // steps give two texts of "+5 Gold": the other nine of each step are neither shown nor
            // added up.
            GameEvents.UpdateCycleStarted(0.03f);
            for (int coin = 0; coin < 10; coin++)
                GoldPickupEvents.ShowGoldPickedUp(5, false, default);
        }
        Host.Step();
        Assert.Equal(2, Host.VisibleTexts().Count(text => text == "+5 Gold"));
    }

    [Fact]
    public void Who_holds_the_wrong_keys_is_made_fun_of()
    {
        Open(save => save.highestFinishedZonePersist = 51);
        // The key is not released, so it is still held when the damage comes. One other text then
        // stands in for the number; its words are left open.
        Host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.Q));
        Host.Step();
        MonsterEvents.ShowMonsterDamage(123, false);
        Host.Step();
        Assert.Null(Host.FindText("123"));
        Assert.Single(Active<FieldText>(), text => text.Object.Name == "[flyingText]");
    }

    [Fact]
    public void A_long_message_at_the_edge_of_the_window_moves_into_view()
    {
        Open();
        // Only 6 units remain to the right edge and 10 to the bottom, so a text this long has to
        // be moved.
        Host.MovePointer(new SkiaSharp.SKPoint(1130, 630));
        Host.Step();
        GameEvents.ShowGeneralMessageAtMouse("A message that is much too long for the corner it is shown in", 0, 0);
        Host.Run(0.5f);
        var area = Host.AreaOf(Host.FindText("A message")!.Object);
        Assert.True(area.Right <= 1136 && area.Bottom <= 640, $"{area}");
    }

    /// <summary>A busy second: bonuses, a lost boss and news at the pointer, over and over.</summary>
    [Fact]
    public void Messages_stand_on_no_other_and_on_no_counter()
    {
        Open();
        // The most texts seen at once. Without the check that it passes 3, an empty field would
        // satisfy the test.
        int shown = 0;
        for (int i = 0; i < 12; i++)
        {
            GameEvents.ShowGeneralMessage($"News number {i}\nof this day");
            ZoneEvents.ZoneFailed(new());
            Host.MovePointer(new SkiaSharp.SKPoint(790, 600));
            GameEvents.ShowGeneralMessageAtMouse($"Pointer {i}", 0, 0);
            for (int frame = 0; frame < 12; frame++)
            {
                Host.Step();
                // Texts that are hidden or have no words take no room and are left out. The area
                // of "Back" joins the list as a place to keep clear, hence the 1 taken off when
                // texts are counted.
                var areas = Active<FieldText>().Where(text => text.label.IsActive && text.label.Text.Length > 0 && text.Object.Name == "[flyingText]")
                    .Select(text => Host.AreaOf(text.Object)).Append(Host.AreaOf(Host.Find("Back"))).ToArray();
                shown = Math.Max(shown, areas.Length - 1);
                for (int a = 0; a < areas.Length; a++)
                    for (int b = 0; b < a; b++)
                        Assert.False(areas[a].IntersectsWith(areas[b]), $"{areas[a]} {areas[b]}");
            }
        }
        Assert.True(shown > 3);
        // Whatever the crowd, nobody waits longer than this.
        bool isSeen = false;
        // Looks every tenth of a second, since the last pointer message may come and go between
        // the start and the end of this time.
        for (float time = 0; time < 2.1f; time += 0.1f)
        {
            Host.Run(0.1f);
            isSeen |= Host.FindText("Pointer 11") != null;
        }
        Assert.True(isSeen);
        Host.Run(20);
        Assert.DoesNotContain(Active<FieldText>(), text => text.Object.Name == "[flyingText]");
    }
}
