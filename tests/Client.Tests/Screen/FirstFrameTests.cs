/*
 * Plays the whole game up to the moment when something new comes into view, then checks that this
 * very frame is already complete. Play starts a player far along on a given display, each test
 * brings its moment about, and AssertWhole or a check of its own looks for what came late. The
 * steps after the moment are counted: running on for longer would hide the delay that is looked
 * for.
 */
using Client.App;
using Client.Panels;
using Client.Popups;
using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;
using Engine.Widgets;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;

namespace Client.Tests.Screen;

/// <summary>What comes into view is whole in its first frame: one more, in which no time passes, changes nothing.</summary>
[Collection("Logic")]
public sealed class FirstFrameTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_special_fight(bool isRaid)
    {
        using var game = Play("desktop");
        Controllers.skillsController.UnlockSkill(1);
        Controllers.skillsController.OnSkillClick(1, activateCooldown: true, activationTimestamp: -1);
        game.Host.Run(1);
        if (isRaid)
            Controllers.guildController.FightTestTitan();
        else
            GameEvents.PlayMinigame();
        // Goes frame by frame, to stop at the first one in which the special zone is there.
        while (!Game.Instance.currentZone.isNormalZone)
            game.Host.Step();
        AssertWhole(game.Host);
    }

    [Fact]
    public void When_a_panel_of_a_phone_opens()
    {
        using var game = Play("phone");
        game.Host.Run(0.5f);
        game.Host.Click("ShopTab");
        AssertWhole(game.Host);
    }

    [Fact]
    public void When_the_outsiders_panel_closes_in_another_land()
    {
        using var game = Play("desktop");
        var ground = game.Host.Find("Tile").Require<Image>();
        UIEvents.UIPanelSelected(SidePanelTemplate.OutsidersTab);
        // The zone is changed only once the panel has hidden the ground, so its picture has to be
        // renewed while nobody sees it.
        while (ground.Object.Active)
            game.Host.Step();
        ZoneEvents.ZoneSelected(3);
        do
            game.Host.Step();
        while (!ZoneAssets.AssetsLoaded());
        UIEvents.UIPanelClosed();
        game.Host.Step();
        var shown = ground.Picture;
        // A step without time must keep the same picture object, not merely a similar one.
        game.Host.Step(0);
        Assert.Same(shown, ground.Picture);
    }

    [Fact]
    public void After_an_ascension()
    {
        using var game = Play("desktop");
        Controllers.heroesController.GetHero(StaticData.GetData<UpgradeData>(UpgradesController.ASCENSION_ID)!.heroId).level = 200;
        Controllers.goldController.SetGold(1e60);
        game.Host.Run(0.3f);
        Assert.NotNull(game.Host.Stage.Find("AscensionDoor"));
        Controllers.ascensionController.Ascend(playSound: false);
        // A single step has to be enough for the door to go.
        game.Host.Step();
        Assert.Null(game.Host.Stage.Find("AscensionDoor"));
    }

    [Fact]
    public void When_the_game_itself_opens_a_popup()
    {
        using var game = Play("desktop");
        game.Host.Stage.Add(new SceneObject("Game itself", new Opener()));
        game.Host.Step();
        Assert.True(game.Host.Find("QuickAscension").Require<ButtonLook>().IsTooDear);
    }

    /// <summary>
    /// Opens the popup in the middle of a step, as the game would, and not between two steps as a
    /// test does. It destroys itself so that this happens once.
    /// </summary>
    private sealed class Opener : Component
    {
        protected override void OnUpdate()
        {
            Popup.ShowAscensionPopup();
            Destroy();
        }
    }

    private static GameScene Play(string display) =>
        new(save => (save.currentZoneHeight, save.highestFinishedZone, save.highestFinishedZonePersist, save.rubies) = (140, 140, 140, 1), arguments: ["--display", display]);

    /// <summary>
    /// Compares the visible texts only. A picture that changes late goes unnoticed here, which is
    /// why the test of the ground compares pictures itself.
    /// </summary>
    private static void AssertWhole(HeadlessHost host)
    {
        var texts = host.VisibleTexts();
        host.Step(0);
        Assert.Equal(texts, host.VisibleTexts());
    }
}
