/*
 * Exercises the hints that follow a lost boss, a found relic, a beaten primal boss or a finished
 * zone 100, and what holds them back: an open popup, a field being written in, a boss fight, an
 * earlier showing. The tests raise ZoneEvents or call controllers directly, let the headless host
 * run, then read the visible texts and the number of open popups. Controllers, Popup and
 * Game.Instance are reached statically, so a GameScene has to be built before any of them is used.
 */
using Client.Popups;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.Popups;

public sealed class HintTests : ClientTest
{
    [Fact]
    public void Who_lost_to_a_boss_is_told_what_to_do_until_it_is_enough()
    {
        using var game = new GameScene(arguments: ["--display", "phone"]); // A desktop gives each hint once a run anyway.
        var zone = Game.Instance.currentZone;
        ZoneEvents.ZoneFailed(zone);
        game.Host.Run(0.7f);
        Assert.NotNull(game.Host.FindText("You ran out of time for the boss fight!"));

        // The refusal is stored with the click itself: CanShowBossDefeatHelp is false before the
        // popup is closed.
        game.Host.Click("DontShow");
        Assert.False(Controllers.settingsController.CanShowBossDefeatHelp());
        game.Host.Click("Close");
        // The second defeat happens at another height, so the silence is not bound to the zone
        // where the hint was refused.
        zone.height++;
        ZoneEvents.ZoneFailed(zone);
        game.Host.Step();
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void Who_has_never_ascended_hears_of_it_when_a_boss_from_zone_100_on_is_too_strong()
    {
        // Zone 100 is current and 99 the highest finished, so its boss is still unbeaten. The save
        // mentions no ascension, which is what this hint depends on.
        using var game = new GameScene(save => (save.currentZoneHeight, save.highestFinishedZone) = (100, 99));
        Controllers.goldController.SetGold(new BigNumber("1e100"));
        Controllers.heroesController.LevelUpHero(Controllers.heroesController.GetHero(1), 2000);
        Controllers.settingsController.EnableProgressMode(); // The game goes back a zone as soon as it hears of the loss.
        ZoneEvents.ZoneFailed(Game.Instance.currentZone);
        game.Host.Run(0.7f);
        Assert.NotNull(game.Host.FindText("Ascend to start over with Hero Souls"));
    }

    [Fact]
    public void Who_begins_anew_is_told_again()
    {
        using var game = new GameScene();
        // The second round repeats the first after a reset, so a hint remembered across the reset
        // would fail it. The current zone is read anew each time instead of being kept from the
        // game before.
        for (int player = 0; player < 2; player++)
        {
            ZoneEvents.ZoneFailed(Game.Instance.currentZone);
            game.Host.Run(0.7f);
            Assert.NotNull(game.Host.FindText("You ran out of time for the boss fight!"));
            SaveManager.Reset();
            game.Host.Run(1);
        }
    }

    [Fact]
    public void Neither_a_lost_boss_nor_a_found_relic_interrupts_who_is_writing()
    {
        using var game = new GameScene();
        var field = new TextField();
        game.Host.Stage.Find("GameScreen")!.Children.Add(new SceneObject("Field", field));
        field.Focus();
        // A composing event commits no text, so the field counts as being written in while it is
        // still empty.
        game.Host.Send(new InputEvent(InputKind.TextComposing, Text: "こんにち")); // In Japanese a whole sentence stays open.
        game.Host.Step();
        ZoneEvents.ZoneFailed(Game.Instance.currentZone);
        Controllers.itemsController.OnGetAscensionItem();
        game.Host.Run(1);
        Assert.Equal((0, false), (Popup.GetNumOpenPopups(), Popup.CanShowPrompt()));

        // Losing the selection ends the writing. One popup opens, not two, although both a loss
        // and a relic were reported.
        game.Host.Stage.Selection.Select(null);
        game.Host.Run(1);
        Assert.Equal(1, Popup.GetNumOpenPopups());
    }

    [Theory]
    [InlineData("desktop", false)]
    [InlineData("phone", true)]
    public void On_phones_who_beats_primal_bosses_is_told_once_what_becomes_of_the_souls(string display, bool isTold)
    {
        using var game = new GameScene(save => save.highestFinishedZone = 109, arguments: ["--display", display]);
        Popup.ShowMessage("Welcome back!"); // The boss may have fallen while the player was away.
        BeatPrimalBoss(110);
        Assert.Equal(1, Popup.GetNumOpenPopups());
        // Return closes the greeting, the one popup open so far. What the boss had to tell was
        // held back meanwhile and may now appear, on the phone alone.
        game.Host.Tap(Key.Return);
        game.Host.Run(5);
        Assert.Equal(isTold, game.Host.FindText("The Hero Souls it dropped are yours once you Ascend.") != null);

        // The second primal boss stays without a word on both displays: the phone has told it
        // already, the desktop does not tell it.
        Popup.CloseAllPopups();
        BeatPrimalBoss(120);
        Assert.Equal(0, Popup.GetNumOpenPopups());

        void BeatPrimalBoss(int height)
        {
            // Makes the boss the next unbeaten zone. For 110 the save already says 109; for 120
            // this skips the zones in between.
            Controllers.userDataController.UpdateHighestFinishedZone(height - 1);
            // Guards the test itself: at a level that is not primal, the checks for silence would
            // prove nothing.
            Assert.True(Controllers.userDataController.IsPrimalLevel(height));
            Controllers.zoneController.CompleteZone(Controllers.zoneController.GetZoneByHeight(height, new ZoneModel()));
            game.Host.Run(10);
        }
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void A_tip_that_comes_once_in_a_life_waits_until_it_covers_nothing(string display)
    {
        using var game = new GameScene(arguments: ["--display", display]);
        Popup.ShowMessage("Buy it?");
        ZoneEvents.ZoneFinished(new ZoneModel { height = 100 });
        game.Host.Run(5);
        // While the message is open the tip must not be marked as seen, or it would be lost, as it
        // comes once.
        Assert.Equal((1, false), (Popup.GetNumOpenPopups(), Controllers.userDataController.HasSeenZone100Tip()));

        game.Host.Tap(Key.Return);
        // Now a focused field takes over from the closed message as the reason to wait.
        var field = new TextField { Text = "Half a message" };
        game.Host.Stage.Find("GameScreen")!.Children.Add(new SceneObject("Field", field));
        field.Focus();
        game.Host.Run(5);
        Assert.Equal(0, Popup.GetNumOpenPopups());

        game.Host.Stage.Selection.Select(null);
        game.Host.Run(5);
        Assert.Equal((1, true), (Popup.GetNumOpenPopups(), Controllers.userDataController.HasSeenZone100Tip()));
        Popup.CloseAllPopups();
        // The same event again brings nothing, since the tip was marked as seen when it opened.
        ZoneEvents.ZoneFinished(new ZoneModel { height = 100 });
        game.Host.Run(5);
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void A_tip_waits_for_the_end_of_a_boss_fight()
    {
        // Zone 5 is current and 4 the highest finished, which starts the game in a boss fight.
        using var game = new GameScene(save => (save.currentZoneHeight, save.highestFinishedZone) = (5, 4));
        ZoneEvents.ZoneFinished(new ZoneModel { height = 100 });
        game.Host.Run(8);
        Assert.Equal(0, Popup.GetNumOpenPopups());

        // Going back to zone 4 ends the fight. The event is not raised again, so the tip that
        // opens is the one that waited.
        ZoneEvents.ZoneSelected(4);
        game.Host.Run(8);
        Assert.Equal(1, Popup.GetNumOpenPopups());
    }
}
