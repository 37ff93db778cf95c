/*
 * Covers the questions asked before a player ascends or transcends: what they promise, when they
 * refuse, and which key or button answers them. Each test starts a whole GameScene from a prepared
 * save, opens the popup directly or through an event, and lets the host run before it reads texts
 * or clicks. Several tests change the game while the popup is open, to show that the answer goes
 * by the state at the click and not at the opening.
 */
using Client.Popups;
using Engine.Inputs;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;

namespace Client.Tests.Panels;

public sealed class StartingOverTests : ClientTest
{
    [Fact]
    public void Ascending_pays_what_the_popup_promised_last()
    {
        using var game = new GameScene(save =>
        {
            (save.primalSouls, save.gold, save.highestFinishedZonePersist) = (40, 1e30, 200);
            // The first ascension pays souls of its own.
            save.achievements = StaticData.GetAllIDs<AchievementData>().ToDictionary(id => id, _ => true);
        });
        // The hero who owns the ascension upgrade gets a high level, so that his level does not
        // stand in the way of ascending.
        Controllers.heroesController.GetHero(StaticData.GetData<UpgradeData>(UpgradesController.ASCENSION_ID)!.heroId).level = 1000;
        Popup.ShowAscensionPopup();
        game.Host.Run(0.1f);
        Assert.Contains(game.Host.VisibleTexts(), text => text.StartsWith("40 Hero Souls"));

        // Two more souls arrive behind the open popup. Its text has to move from 40 to 42, and the
        // click has to pay those 42.
        Controllers.userDataController.GetUserDataModel().primalSouls += 2;
        game.Host.Run(0.6f);
        Assert.Contains(game.Host.VisibleTexts(), text => text.StartsWith("42 Hero Souls"));
        game.Host.Click("Yes");
        game.Host.Run(0.1f);
        // Exactly 42 can come out because the save already has all achievements and none can add
        // souls at this moment.
        Assert.Equal((42, 0), (Controllers.heroSoulsController.GetCurrentHeroSouls().ToDouble(), Popup.GetNumOpenPopups()));
    }

    [Fact]
    public void A_relic_that_is_found_behind_the_question_has_to_go_first()
    {
        using var game = new GameScene(save => (save.primalSouls, save.gold, save.highestFinishedZonePersist) = (40, 1e30, 200));
        Controllers.heroesController.GetHero(StaticData.GetData<UpgradeData>(UpgradesController.ASCENSION_ID)!.heroId).level = 1000;
        var relics = Controllers.itemsController;
        // Fills up the relics until the salvage count is no longer negative. The popup then opens
        // with nothing to salvage, and the one relic granted after it makes the difference.
        while (relics.GetSalvageLength() < 0)
            relics.GrantAscensionItem();
        Popup.ShowAscensionPopup();
        game.Host.Run(0.6f);
        relics.GrantAscensionItem();
        game.Host.Click("Yes");
        game.Host.Run(0.1f);
        // The pile is looked at again when Yes is clicked; a check at the opening alone would let
        // this ascension through.
        Assert.NotNull(game.Host.FindText("You must salvage all"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_stray_return_key_does_not_start_the_world_over(bool transcends)
    {
        using var game = new GameScene(save => (save.primalSouls, save.gold, save.highestFinishedZonePersist) = (40, 1e30, 400));
        Controllers.heroesController.GetHero(StaticData.GetData<UpgradeData>(UpgradesController.ASCENSION_ID)!.heroId).level = 1000;
        // As the last upgrades do.
        if (transcends)
            GameEvents.PlayerRequestedTranscension();
        else
            GameEvents.PlayerRequestedAscension();
        game.Host.Run(0.1f);
        // Makes sure that the event did open the question; otherwise the count of 0 at the end
        // would prove nothing.
        Assert.Equal(1, Popup.GetNumOpenPopups());
        // Return closes the question, but must not count as a Yes.
        game.Host.Tap(Engine.Inputs.Key.Return);
        game.Host.Run(0.1f);
        Assert.Equal((0, 0.0), (Popup.GetNumOpenPopups(), Controllers.userDataController.GetNumWorldResets()));
    }

    /// <summary>
    /// Of 30 souls in total 10 are unspent. One tick and Yes give back the other 20, which makes
    /// 30; a second tick clears the box again, and No changes nothing, so both leave 10.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 30)]
    [InlineData(true, 2, 10)]
    [InlineData(false, 1, 10)]
    public void Outsiders_are_given_back_only_to_who_ticks_the_box(bool transcends, int ticks, double souls)
    {
        using var game = new GameScene(save => (save.highestFinishedZonePersist, save.ancientSouls, save.ancientSoulsTotal, save.transcendent) = (400, 10, 30, true));
        Popup.ShowTranscensionPopup();
        game.Host.Run(0.1f);
        for (int i = 0; i < ticks; i++)
            game.Host.Click("Respec");
        game.Host.Run(0.6f);
        game.Host.Click(transcends ? "Yes" : "No");
        game.Host.Run(0.1f);
        Assert.Equal((souls, 0), (Controllers.ancientSoulsController.GetCurrentAncientSouls(), Popup.GetNumOpenPopups()));
    }

    /// <summary>
    /// The warning depends on the hero souls of the save: with 0 a transcension would gain nothing,
    /// with a million it would.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1e6, false)]
    public void Who_would_transcend_in_vain_is_warned(double souls, bool isWarned)
    {
        using var game = new GameScene(save => save.heroSouls = souls);
        Popup.ShowTranscensionPopup();
        game.Host.Run(0.1f);
        Assert.Equal(isWarned, game.Host.VisibleTexts().Any(text => text.Contains("You would gain no Ancient Souls now.")));
    }

    [Fact]
    public void A_transcension_that_was_not_asked_for_is_explained()
    {
        using var game = new GameScene();
        Controllers.sessionNotificationsController.LogForcedTranscension(500);
        game.Host.Run(0.7f);
        Assert.NotNull(game.Host.FindText("+500 Rubies"));
        // Without a close button and with Escape ignored, Okay is the way out that is tested here,
        // so the player can't miss the message.
        Assert.Null(game.Host.Stage.Find("Close"));
        game.Host.Tap(Key.Escape); // There is no way around it.
        game.Host.Run(0.1f);
        Assert.Equal(1, Popup.GetNumOpenPopups());
        game.Host.Click("Okay");
        game.Host.Run(0.1f);
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }
}
