/*
 * Checks what surrounds the game in the client: greetings and warnings at the start, closing,
 * pausing, keeping the screen on, the frame cycle, pooled objects and fonts. Some tests build a
 * GameScene with a save, view or arguments of their own and drive it through its Host. The others
 * use the Host and Machine that ClientTest brings. Events are raised by hand, and the frames
 * stepped between them and the assertions are what lets the client react.
 */
using Client.App;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.App;

public sealed class HostTests : ClientTest
{
    [Fact]
    public void Offline_progress_waits_for_the_popups_and_is_shown_once()
    {
        // The view holds no popups, so the greeting has nowhere to go until PopupRootTemplate is
        // shown further down.
        using var game = new GameScene(buildView: () => new SceneObject("No popups yet"));
        var shown = new List<TimelapseInfo>();
        UIEvents.ShowWelcomePopup += shown.Add;
        var progress = new TimelapseInfo { hours = 0.02f };
        GameEvents.OfflineProgressPerformed(progress);
        GameEvents.OfflineProgressPerformed(new TimelapseInfo { hours = 0.01f }); // Hardly gone.
        GameEvents.TimelapsePerformed(new TimelapseInfo { type = TimelapseType.ShopPurchase }); // Only phones greet with these.
        game.Host.Run(0.2f);
        Assert.Empty(shown);

        game.Host.Show(PopupRootTemplate.Build());
        game.Host.Run(0.2f);
        // Only the first progress comes through: 0.02 hours are 72 seconds, while the 36 seconds
        // of the second and the bought timelapse open nothing.
        Assert.Same(progress, Assert.Single(shown));
    }

    [Fact]
    public void Trouble_with_the_save_is_shown_until_it_is_read()
    {
        using var game = new GameScene();
        SaveTrouble.Tell("Your save was damaged, so the game goes on with a copy of it.");
        Controllers.Import(new UserDataModel()); // Closes what need not be read.
        game.Host.Run(0.3f);
        game.Host.Agree();
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    /// <summary>Whoever would lose a minute has not agreed to lose the next day.</summary>
    [Fact]
    public void A_window_that_would_close_unsaved_asks_again_later()
    {
        Play(new UserDataModel());
        Game.Instance.Start();
        // With the disk full the save can't be written, which is what makes MayClose refuse.
        Machine.WriteFailure = new IOException("No space left on device");
        Assert.False(GameHandler.MayClose());
        Host.Step(3600);
        Assert.False(GameHandler.MayClose());
        // A refusal is remembered for a while only: asking again after an hour is refused anew,
        // asking 10 seconds after that is granted.
        Host.Step(10);
        Assert.True(GameHandler.MayClose());
    }

    [Theory]
    [InlineData("phone", true)]
    [InlineData("desktop", false)]
    public void Only_a_phone_game_rests_while_it_is_not_in_front(string display, bool rests)
    {
        using var game = new GameScene(arguments: ["--display", display]);
        game.Host.Loop.ChangePause(true);
        Assert.Equal(rests, SettingsController.IsBackgroundModeEnabled());
        game.Host.Loop.ChangePause(false);
        Assert.False(SettingsController.IsBackgroundModeEnabled());
    }

    [Fact]
    public void The_screen_stays_on_as_the_player_wishes()
    {
        using var game = new GameScene(save => save.disableSleepWhileActive = true);
        Assert.True(game.Host.Device.KeepsAwake);
        Controllers.settingsController.ToggleDisableSleepWhileActive();
        Assert.False(game.Host.Device.KeepsAwake);
    }

    [Fact]
    public void Two_updaters_tick_once_a_frame()
    {
        int ticks = 0;
        FrameCycle.Update += () => ticks++;
        Host.Stage.Add(new SceneObject("Updaters", new FrameUpdater(), new FrameUpdater()));
        Host.Step();
        Host.Step();
        // Two frames with two updaters would give 4 if each of them raised the event.
        Assert.Equal(2, ticks);
    }

    [Fact]
    public void A_pool_hands_out_what_was_stowed_last()
    {
        var holder = Host.Show(new SceneObject("Holder"));
        var parent = Host.Show(new SceneObject("Parent"));
        int made = 0;
        var pool = new PrefabCache<Label>(holder, () => new SceneObject($"Number {++made}", new Label()).Get<Label>()!);
        Label[] labels = [pool.Get(parent), pool.Get(parent), pool.Get(parent)];

        labels[1].Object.Active = false; // Somebody else's doing: it is neither stowed nor handed out again.
        pool.StowAll();
        // labels[0] is already stowed by StowAll. Stowing it twice must not enter it twice, or two
        // callers would get the same label.
        pool.Stow(labels[0]);
        // labels[1] still counts as active although its object is switched off, so one is active
        // and two are at rest.
        Assert.Equal((1, 2), (pool.activeCount, pool.inactiveCount));
        Assert.Equal([labels[0], labels[2]], new[] { pool.Get(parent), pool.Get(parent) });
        Assert.Equal(3, made);
        Assert.Same(parent, labels[0].Object.Parent);

        var active = new List<Label>();
        pool.GetActiveInstances(active);
        // Unlike activeCount, this list leaves out labels[1], whose object is switched off.
        Assert.Equal([labels[0], labels[2]], active);
        pool.Dispose();
        Host.Step();
        Assert.All(labels, label => Assert.False(label.Exists()));
    }

    /// <summary>
    /// Case and underscore don't matter in a code, and an unknown one falls back to the font of
    /// en-us.
    /// </summary>
    [Theory]
    [InlineData("DE_de", "Noto Sans", "de-de")]
    [InlineData("ja-jp", "Noto Sans CJK JP", "ja-jp")]
    [InlineData("xx-yy", "Noto Sans", "en-us")]
    public void Every_language_has_its_font(string code, string family, string language)
    {
        Game.LoadStaticData(); // Tells which languages there are.
        // Nothing is registered yet, so the fonts found below come from the FontInitializer.
        Assert.Null(Fonts.GetFont(code));
        Host.Show(new SceneObject("Fonts", new FontInitializer()));
        Assert.Equal((family, language), (Fonts.GetFont(code)!.Family, Fonts.GetFont(code)!.Language));
        Assert.All(LanguageManager.GetRegisteredLanguages(), each => Assert.Equal(each, Fonts.GetFont(each)!.Language));
    }
}
