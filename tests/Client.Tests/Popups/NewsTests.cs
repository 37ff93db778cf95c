/*
 * Checks what the game tells unasked: the greeting after an absence, error reports, the notice of
 * catching up and promotions, including those that must not appear. Each test builds a GameScene,
 * triggers the popup through an event or a Popup method, runs the host and searches the visible
 * texts or the stage. Texts are searched by fragment, so a check for absence covers a phrase
 * anywhere in the open popups.
 */
using Client.Popups;
using Engine.Inputs;
using Engine.Widgets;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using SkiaSharp;

namespace Client.Tests.Popups;

/// <summary>
/// xUnit does not run the tests of one collection in parallel. These need that, as Controllers,
/// Popup and Deployment.Current are shared statically.
/// </summary>
[Collection("Logic")]
public sealed class NewsTests
{
    /// <summary>
    /// The number of zones picks the sentence: with 12 the zones, gold and souls are named, with 1
    /// just the gold, although 14 souls are passed both times. Gold of 3.21e9 is written as 3,210M.
    /// </summary>
    [Theory]
    [InlineData(12, "beat <color=#9D5D00>12</color> Zones gaining <color=#9D5D00>3,210M</color> Gold and <color=#9D5D00>14</color> Hero Souls")]
    [InlineData(1, "farmed <color=#9D5D00>3,210M</color> Gold")]
    public void The_greeting_tells_what_the_heroes_did(int zones, string expected)
    {
        using var game = new GameScene();
        UIEvents.ShowWelcomePopup(new() { zonesBeaten = zones, goldGained = new("3.21e9"), soulsGained = 14 });
        game.Host.Run(0.7f);
        Assert.NotNull(game.Host.FindText(expected));
        game.Host.Click("Okay");
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    /// <summary>
    /// An hour away brings one greeting, 50 seconds none.
    /// </summary>
    [Theory]
    [InlineData(3600, 1)]
    [InlineData(50, 0)]
    public void Who_comes_back_is_greeted_once(int secondsAway, int greetings)
    {
        using var game = new GameScene(save =>
        {
            // Login times are in milliseconds, so 3600 seconds become 3,600,000.
            save.prevLoginTimestamp = GameScene.StartTime - secondsAway * 1000;
            save.highestFinishedZone = save.highestFinishedZonePersist = 20;
            save.gold = 100;
            save.heroCollection.heroes[1] = new() { id = 1, level = 50, locked = false };
        });
        game.Host.Run(1);
        Assert.Equal(greetings, Popup.GetNumOpenPopups());
        if (greetings == 0)
            return;
        // What was earned is not a fixed number, so it is derived from the gold now held less the
        // 100 in the save, and shortened for display.
        string earned = NumericFuncs.Shorten(Controllers.goldController.GetCurrentGold() - 100);
        // The leading bracket ends the colour tag and pins the start of the number. Without it, 5M
        // would also be found in 15M.
        Assert.NotNull(game.Host.FindText($">{earned}</color> Gold"));
        game.Host.Tap(Key.Return);
        game.Host.Run(5);
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void Nobody_is_sent_to_a_support_that_is_not_there()
    {
        using var game = new GameScene();
        GameEvents.LoadSaveDataError("broken");
        game.Host.Run(0.7f);
        Assert.NotNull(game.Host.FindText("There was a problem loading your save data."));
        Assert.Null(game.Host.FindText("support team"));

        // Opens on top of the first report, so the last search covers both.
        Popup.ShowReportErrorPopup(new InvalidDataException("The save is too large."), null);
        game.Host.Run(0.7f);
        Assert.NotNull(game.Host.FindText("The save is too large."));
        Assert.Null(game.Host.FindText("support team"));
    }

    [Fact]
    public void The_notice_of_catching_up_stays_until_it_is_done()
    {
        using var game = new GameScene();
        GameEvents.ShowCatchupNotice();
        game.Host.Run(3);
        Assert.NotNull(game.Host.Stage.Find("Meter"));
        GameEvents.HideCatchupNotice();
        // The meter outlives the call to hide it: it is still there after 1.4 seconds and gone
        // after 1.6.
        game.Host.Run(1.4f);
        Assert.NotNull(game.Host.Stage.Find("Meter"));
        game.Host.Run(0.2f);
        Assert.Null(game.Host.Stage.Find("Meter"));
    }

    /// <summary>Where nobody sends a newsletter, and no other game has a page, nothing asks for it.</summary>
    [Fact]
    public void What_leads_nowhere_is_not_offered()
    {
        using var game = new GameScene();
        Assert.Null(Popup.ShowEmailSubscriptionPrompt());
        Assert.Null(Popup.ShowPromos());
        Assert.Null(Popup.ShowOtherPlatformsPopup());
        // A promotion that was not shown must not count as seen.
        Assert.Equal(0u, Controllers.userDataController.GetLastPromoSeen());
    }

    [Fact]
    public void Another_game_introduces_itself_with_a_guest()
    {
        using var game = new GameScene();
        // With an address, each of the two games has a page to lead to and can be promoted.
        Deployment.Current.Links["grubhollow"] = Deployment.Current.Links["gallowmarch"] = "https://example.org";
        Assert.StartsWith("touring-", ShowGuest());
        // The same call gives another guest the second time, so the order of these two lines
        // matters.
        Assert.StartsWith("visiting-", ShowGuest());

        string ShowGuest()
        {
            // Closes the previous promotion, so that the search for the guest finds the new one.
            Popup.CloseAllPopups();
            Popup.ShowPromos();
            game.Host.Run(0.7f);
            return game.Host.Find("Guest").Require<Sprite>().Picture!.Name;
        }
    }

    /// <summary>The page opens with the game, and a thumb may look for the monster without a glance at it.</summary>
    [Fact]
    public void Tapping_for_the_monster_buys_no_gold()
    {
        // The 50 rubies give a stray tap something to spend; with none the test could not fail.
        using var game = new GameScene(save => save.rubies = 50, arguments: ["--display", "phone"]);
        UIEvents.ShowWelcomePopup(new() { didPlayerProgress = true, goldGained = 100, zonesBeaten = 4, soulsGained = 1 });
        game.Host.Run(1);
        var monster = game.Host.AreaOf(game.Host.Find("HitArea"));
        // A point just above the lower edge of the monster's area, since y grows downwards. The
        // greeting is open meanwhile, so the press falls on whatever it shows there.
        game.Host.MovePointer(new SKPoint(monster.MidX, monster.Bottom - 6));
        game.Host.Press();
        game.Host.Step();
        game.Host.Release();
        game.Host.Step();
        Assert.Equal(50, Controllers.rubiesController.GetCurrentRubies());
    }
}
