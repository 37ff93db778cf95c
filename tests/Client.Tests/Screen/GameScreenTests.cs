/*
 * Checks the screen around the field in a running game: which buttons and bars are there, where
 * they lie, and how they follow the zone, the settings and the language. Play makes a GameScene
 * from a current and a highest zone; the tests then change the game through Controllers, events or
 * clicks and look for objects and texts on the stage. Time has to pass after a change, by Run or
 * Step, before the screen is asked. A test that needs two games ends the first before it starts
 * the second, as both use the same static Controllers.
 */
using Client.Ui;
using Engine.Hosts;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;

namespace Client.Tests.Screen;

/// <summary>
/// xUnit runs the tests of one collection one after another. They need that, because Controllers
/// and the events of the game are static and shared.
/// </summary>
[Collection("Logic")]
public class GameScreenTests
{
    /// <summary>
    /// Shown filters this list and keeps its order, so a comparison with the whole list means that
    /// none is missing.
    /// </summary>
    private static readonly string[] _earned = ["Left", "Right", "Skill 1", "Counter", "ProgressMode", "Help"];

    /// <summary>
    /// The highest zone goes into both fields of the save, so that they never disagree.
    /// </summary>
    private static GameScene Play(int zone, int highest, HeadlessHost? host = null) =>
        new(save => (save.currentZoneHeight, save.highestFinishedZone, save.highestFinishedZonePersist) = (zone, highest, highest), host: host);

    [Fact]
    public void Buttons_come_with_progress()
    {
        using (var beginning = Play(1, 0))
            Assert.Equal([], Shown(beginning));

        using var later = Play(520, 520);
        Controllers.skillsController.UnlockSkill(1);
        Controllers.rubiesController.AddRubies(5, RubiesOrigin.None);
        later.Host.Run(0.2f);
        Assert.Equal(_earned, Shown(later));

        static string[] Shown(GameScene game) => [.. _earned.Where(name => game.Host.Stage.Find(name) != null)];
    }

    [Fact]
    public void Stronger_monsters_are_explained_from_zone_500_on()
    {
        // The highest zone is 501 in both games; it is the current zone that decides, 499 without
        // help and 500 with it.
        using (var before = Play(499, 501))
            Assert.Null(before.Host.Stage.Find("Help"));

        using var after = Play(500, 501);
        after.Host.MovePointer(after.Host.Find("Help"));
        after.Host.Run(1);
        Assert.NotNull(after.Host.FindText("Monsters are stronger now"));
    }

    [Theory]
    [InlineData(1024, 576)]
    [InlineData(1280, 1024)]
    [InlineData(3440, 1440)]
    [InlineData(3840, 2160)]
    public void Everything_has_its_place_in_every_window(int width, int height)
    {
        // Declared before the game, so it is disposed after the game that runs on it.
        using var host = new HeadlessHost(width, height);
        using var game = Play(88, 520, host);
        Controllers.skillsController.UnlockSkill(1);
        Controllers.rubiesController.AddRubies(21480, RubiesOrigin.None);
        host.Run(0.2f);
        string[] parts = ["Panel", "PanelHeader", "ZoneStrip", "Bars", "Rubies", "Skills", "Sound"];
        var areas = parts.Select(name => host.AreaOf(host.Find(name))).ToArray();
        for (int i = 0; i < parts.Length; i++)
        {
            Assert.True(areas[i] is { Left: >= 0, Top: >= 0 } && areas[i].Right <= width && areas[i].Bottom <= height, $"{parts[i]} is outside.");
            // With k below i each pair is compared once. Parts may touch, as a shared edge is no
            // overlap.
            for (int k = 0; k < i; k++)
                Assert.False(areas[i].IntersectsWith(areas[k]), $"{parts[i]} covers {parts[k]}.");
        }
    }

    [Fact]
    public void A_boss_shows_its_clock_instead_of_the_progress()
    {
        using var game = Play(4, 4);
        Assert.NotNull(game.Host.FindText("10/10"));
        Assert.Null(game.Host.Stage.Find("Clock"));

        ZoneEvents.ZoneSelected(5);
        game.Host.Run(1);
        Assert.NotNull(game.Host.FindText("sec"));
        Assert.Null(game.Host.Stage.Find("Progress"));
        // After a second the clock must have lost between 1 and 10 percent. A bar that stands
        // still at 1 fails, as does one that empties in a few seconds.
        Assert.InRange(game.Host.Find("Timer").Require<FramedBar>().Value, 0.9f, 0.99f);
    }

    [Fact]
    public void High_zones_explain_their_range()
    {
        using var game = Play(1234, 1300);
        game.Host.MovePointer(game.Host.Find("Help"));
        game.Host.Run(0.1f);
        Assert.NotNull(game.Host.FindText("Zone 1000 to 1499"));
        Assert.NotNull(game.Host.FindText("Boss Health"));
    }

    [Fact]
    public void Switches_turn_sound_and_progress_off_and_on()
    {
        using var game = Play(200, 200);
        Click("Music");
        Assert.False(Controllers.audioController.music.IsEnabled());
        Click("Music");
        Assert.True(Controllers.audioController.music.IsEnabled());

        // The mode is read and not assumed, and the expected text follows from it: "Farm Mode"
        // after turning it off, "Progress" after turning it on.
        bool isOn = Controllers.settingsController.IsProgressModeEnabled();
        Click("ProgressMode");
        Assert.Equal(!isOn, Controllers.settingsController.IsProgressModeEnabled());
        Assert.NotNull(game.Host.FindText(isOn ? "Farm Mode" : "Progress"));

        void Click(string name)
        {
            game.Host.Click(name);
            game.Host.Run(0.1f);
        }
    }

    [Fact]
    public void A_community_that_has_a_page_has_a_button()
    {
        using var game = Play(1, 0);
        Assert.Null(game.Host.Stage.Find("CommunityDoor"));
        // The link is added while the game runs, so the button has to appear without a new start.
        Deployment.Current.Links["chat"] = "https://chat.example";
        game.Host.Run(0.3f);
        game.Host.Click("CommunityDoor");
        Assert.Contains("https://chat.example", game.Host.Device.Opened);
    }

    [Fact]
    public void New_language_new_texts()
    {
        using var game = Play(20, 20);
        Assert.NotNull(game.Host.FindText("Click Damage"));
        Controllers.userDataController.SetLanguage("de-de");
        game.Host.Run(0.1f);
        Assert.NotNull(game.Host.FindText("Klickschaden"));
    }

    [Fact]
    public void Gold_that_ticks_lays_out_nothing()
    {
        using var game = Play(20, 20);
        Controllers.goldController.SetGold(1e12);
        // A first gain before the wait sets off whatever gold sets off, so the sixty gains that
        // are measured find nothing left to start.
        Controllers.goldController.AddGold(1);
        // Until the texts of the achievements that this earns are gone.
        game.Host.Run(10);
        // A running count, so only its growth matters: sixty frames with a gain in each must add
        // nothing.
        long rebuilds = game.Host.Stage.Layout.Rebuilds;
        for (int i = 0; i < 60; i++)
        {
            Controllers.goldController.AddGold(1.5);
            game.Host.Step();
        }
        Assert.Equal(rebuilds, game.Host.Stage.Layout.Rebuilds);
    }
}
