/*
 * Checks the outsider panel: feeding, the text on its buttons, and the locked state before zone
 * 300. Each test opens the panel through PanelScene with a save that sets the highest zone and the
 * ancient souls, or leaves both alone to see it locked. Levels and texts are then read from
 * Controllers and from the rows.
 */
using Client.Panels;
using Client.Ui;
using Engine.Animation;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Tests.Panels;

public sealed class OutsiderPanelTests : ClientTest
{
    [Fact]
    public void Each_soul_comes_by_another_way()
    {
        using var game = PanelScene.Open(OutsidersPanelTemplate.Build, save => (save.highestFinishedZonePersist, save.ancientSouls) = (400, 1000));
        // Ids are not row numbers: there is no row for 4, so from the fourth row on the two drift
        // apart.
        Assert.Equal([1, 2, 3, 5, 6, 7, 8, 9, 10], game.Host.Stage.FindAll<OutsiderEntryController>().Select(row => row.id));
        var ways = new List<string>();
        for (int i = 0; i < 6; i++)
        {
            game.Host.Click("Feed");
            game.Host.Step();
            // Earlier animations may still be playing, so the last one found is taken as the one
            // this click started.
            ways.Add(game.Host.Stage.FindAll<OutsiderLevelUpAnimationController>()[^1].Object.Require<Animator>().StateName);
        }
        // Five ways take turns, and the sixth feeding begins again with the first. A second later
        // all of them must have removed themselves.
        Assert.Equal(["Alt1", "Alt2", "Alt3", "Alt4", "Alt5", "Alt1"], ways);
        Assert.Equal(6, Controllers.outsidersController.GetOutsiderLevel(1));
        game.Host.Run(1);
        Assert.Empty(game.Host.Stage.FindAll<OutsiderLevelUpAnimationController>());
    }

    [Fact]
    public void The_first_purchase_is_no_blind_one()
    {
        using var game = PanelScene.Open(OutsidersPanelTemplate.Build, save => (save.highestFinishedZonePersist, save.ancientSouls) = (400, 1000));
        Assert.All(
            game.Host.Stage.FindAll<OutsiderEntryController>(),
            row => Assert.Equal(Theme.SmallSize, row.button.TextObject!.Require<Label>().Size));
    }

    // Level of an outsider that ends at 150, chosen step and souls; then what stands on the button, and whether it can be pressed.
    [Theory]
    [InlineData(0, 0, 0, "FEED", "x1", false)]
    [InlineData(0, 0, 5, "FEED", "x1", true)]
    [InlineData(0, 1, 5, "x10", "x10", true)]
    [InlineData(0, 4, 5, "MAX", "xMAX", true)]
    [InlineData(150, 0, 1000, "MAX", "", false)]
    public void The_button_says_what_a_press_feeds(int level, int step, double souls, string label, string price, bool isOn)
    {
        using var game = PanelScene.Open(OutsidersPanelTemplate.Build, save => (save.highestFinishedZonePersist, save.ancientSouls) = (400, souls));
        var outsider = Controllers.outsidersController.GetOutsider(2);
        // Writing the level tells nobody, so the event is raised by hand to make the row refresh.
        outsider.level = level;
        OutsiderEvents.OutsiderLeveledUp(outsider);
        game.Host.Click($"Step_{step}");
        game.Host.Run(0.1f);
        // Row 1 is outsider 2, since the rows start with id 1. At its last level, 150, the button
        // stays off even with 1000 souls.
        var button = game.Host.Stage.FindAll<OutsiderEntryController>()[1].button;
        Assert.Equal((label, price, isOn),
            (button.TextObject!.Require<Label>().Text, button.CostText!.Require<Label>().Text, button.Object.Require<Button>().Interactable));
    }

    [Fact]
    public void The_realm_is_silent_and_opens_at_zone_300()
    {
        using var game = PanelScene.Open(OutsidersPanelTemplate.Build, _ => { });
        Assert.NotNull(game.Host.FindText("Reach zone 300 to unlock Transcendence!"));
        Assert.True(Controllers.audioController.music.CanPlayAudio());
        // The realm opens while the panel is shown. Music has to stop then, and return as soon as
        // the panel is hidden.
        Controllers.userDataController.GetUserDataModel().highestFinishedZonePersist = 400;
        game.Host.Run(0.1f);
        Assert.False(Controllers.audioController.music.CanPlayAudio());
        game.Host.Find("OutsidersPanel").Active = false;
        game.Host.Run(0.1f);
        Assert.True(Controllers.audioController.music.CanPlayAudio());
    }
}
