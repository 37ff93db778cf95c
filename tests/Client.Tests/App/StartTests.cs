/*
 * Follows the client from GameClient.Begin through loading, first questions and title screen to
 * the started game, and on to closing it. Tests prepare the Machine, the device or the asset
 * catalogue first, because Begin and the loading after it read them. WaitFor then steps frames
 * until a state is reached, and Play goes on from the title into the game. Preferences lie in a
 * temporary folder of each test, while the catalogue is static and is put back by Dispose.
 */
using System.Text.RegularExpressions;
using Client.App;
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Assets;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Tests.App;

public sealed class StartTests : ClientTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("vellmoor-test").FullName;
    /// <summary>
    /// The catalogue is shared by the whole process, and one test replaces it.
    /// </summary>
    private readonly AssetCatalogue _usual = GameAssets.Catalogue;

    private readonly Preferences _preferences;

    public StartTests() => _preferences = DevicePreferences.Open(_folder);

    /// <summary>
    /// The preferences are closed before their folder goes. The recursive deletion removes the
    /// links that a test made in it, not the content they lead to.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        _preferences.Dispose(); // They are written in the background.
        GameAssets.Catalogue = _usual;
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Missing_pictures_are_reported_and_looked_for_again(bool areFoldersThere)
    {
        string[] folders = ["Art/Backgrounds", "Art/Monsters", "Art/Tiles", "Audio"];
        if (areFoldersThere)
            Array.ForEach(folders, folder => Directory.CreateDirectory(Path.Combine(_folder, folder)));
        GameAssets.Catalogue = GameAssets.Open(_folder);
        GameClient.Begin(Host.Stage);

        WaitFor(() => Host.FindText("Try again") != null);
        Assert.True(AddressablesDownloader.errorInitializing);
        // Empty folders are reported as such. Where the folders themselves are missing, the
        // message names the place that was searched.
        Assert.NotNull(Host.FindText(areFoldersThere ? "There are no pictures and sounds." : _folder));
        Assert.Equal(0, ZoneAssets.GetLoadProgress());

        // Makes the parent of the links when no folders were there, and does nothing when it
        // exists.
        Directory.CreateDirectory(Path.Combine(_folder, "Art"));
        foreach (string folder in folders)
        {
            string path = Path.Combine(_folder, folder);
            // A link can't be created where a directory stands. This deletion works because the
            // folder is still empty.
            if (areFoldersThere)
                Directory.Delete(path);
            Directory.CreateSymbolicLink(path, Path.Combine(AppContext.BaseDirectory, "content", folder));
        }
        Host.Click("Retry");
        Play();
        Assert.Null(Host.Stage.Find("StartScreen"));
    }

    [Fact]
    public void A_zone_without_its_pictures_says_which_file_is_missing()
    {
        // Gives every zone a background that doesn't exist, so whichever zone is loaded first must
        // complain. The number is padded to four digits in the name of the file.
        Machine.Content["zones.json"] = Regex.Replace(Machine.GetStaticDataJson("zones.json")!, "\"background\": [0-9]+", "\"background\": 77");
        GameClient.Begin(Host.Stage);
        WaitFor(() => Host.FindText("A file of the game is missing: Assets/Backgrounds/bg0077.png") != null);
    }

    [Fact]
    public void Closing_the_window_saves_the_game_and_the_size_of_the_window()
    {
        Host.Device.PixelSize = (1400, 800);
        GameClient.Begin(Host.Stage);
        WaitFor(() => GameHandler.IsReady);
        Host.Loop.Quit();
        Assert.Equal("", Machine.Save); // The time away would be lost with a new date in the save.

        Play();
        Host.Device.SetWindowSize(1300, 700);
        Controllers.goldController.AddGold(4321);
        // A click on the game, which the activityCount in the save must show afterwards.
        Host.Press();
        Host.Step();
        Host.Loop.Quit();

        var saved = SaveManager.Import(Machine.Save)!;
        Assert.Equal(4321, saved.gold);
        Assert.True(saved.activityCount > 0);
        // The size was stored on quitting and fits into a display of 1920 x 1080, so it is chosen
        // unchanged.
        Assert.Equal((1300, 700), WindowSize.Choose(DevicePreferences.Current, (1920, 1080)));
    }

    [Theory]
    [InlineData("de-AT", "de-de")]
    [InlineData("en-GB", "en-us")]
    [InlineData("eo", null)] // There are no texts in Esperanto.
    public void The_first_start_speaks_the_systems_language_or_asks(string system, string? language)
    {
        Host.Device.Languages = [system];
        GameClient.Begin(Host.Stage);
        if (language == null)
        {
            WaitFor(() => Popup.GetNumOpenPopups() == 1);
            Host.Run(0.6f);
            Host.Click(Host.FindText("Русский")!.Object);
            // The player's choice takes the place of the system's language, for which there are no
            // texts.
            language = "ru-ru";
        }
        WaitFor(() => Host.Stage.Find("Play") != null);
        Assert.Equal(language, Controllers.userDataController.GetLanguage());
    }

    [Fact]
    public void Behind_its_first_question_a_phone_says_how_far_it_has_come()
    {
        (Machine.Display, Host.Device.Languages) = (DisplayKind.Phone, ["eo"]);
        GameClient.Begin(Host.Stage);
        WaitFor(() => Popup.GetNumOpenPopups() == 1);
        // The question is still open, yet loading has gone on behind it and its text is there.
        Assert.NotNull(Host.FindText("Game data loaded."));
    }

    /// <summary>Also without a server.</summary>
    [Fact]
    public void Crash_reports_begin_when_the_player_has_agreed()
    {
        var recorder = new RecordedTracking();
        Kits.Crashes = recorder;
        GameClient.Begin(Host.Stage);
        WaitFor(() => Host.FindText("Accept and Continue") != null);
        // Nothing may be recorded while the question is open. The single record at the end shows
        // that reports begin once, after the consent.
        Assert.Empty(recorder.Records);
        Host.Run(0.6f);
        Host.Click(Host.FindText("Accept and Continue")!.Object);
        Play();
        Assert.StartsWith("crash reports", Assert.Single(recorder.Records));
    }

    [Theory]
    [InlineData(DisplayKind.Desktop)]
    [InlineData(DisplayKind.Phone)]
    public void An_unreadable_save_locks_nobody_out(DisplayKind display)
    {
        (Machine.Save, Machine.Display) = ("damaged", display);
        GameClient.Begin(Host.Stage);
        // Both popups have to be read, and each Escape in the loop closes one of them.
        WaitFor(() => Popup.GetNumOpenPopups() == 2);
        for (int i = 0; i < 2; i++)
        {
            Host.Run(0.6f);
            Host.Tap(Key.Escape);
        }
        // A phone goes on into the game by itself, and a desktop waits at the title for Play.
        if (display == DisplayKind.Desktop)
            Play();
        WaitFor(() => Game.Instance.started);
        // Being let in is not enough: after a reset the game must be able to save again.
        SaveManager.Reset();
        Assert.Equal(SaveDataResult.SUCCESS, SaveManager.Save(false).status);
    }

    [Fact]
    public void A_game_that_is_never_saved_begins_when_the_player_has_read_so()
    {
        Machine.Display = DisplayKind.Phone; // Which doesn't wait for a click.
        // The last login lies far in the past, so there is time away to be worked out, which calls
        // the handler below. The 5 rubies mark this save.
        Machine.Save = new UserDataModel { rubies = 5, prevLoginTimestamp = 1, language = "en-us" }.ToJsonString();
        // Fails for as long as the loaded save with its 5 rubies is in use. A game with another
        // number of rubies gets through.
        GameEvents.OfflineProgressPerformed += _ =>
        {
            if (Controllers.rubiesController.GetCurrentRubies() == 5)
                throw new InvalidOperationException("Simulated.");
        };
        GameClient.Begin(Host.Stage);
        WaitFor(() => GameHandler.initialAssetsLoaded);
        Host.Run(1);
        Assert.NotNull(Host.FindText("nothing is saved"));
        Host.Tap(Key.Escape);
        WaitFor(() => Game.Instance.started);
    }

    [Fact]
    public void The_ground_of_a_phone_stays_as_it_is_while_the_game_begins()
    {
        Machine.Display = DisplayKind.Phone;
        GameClient.Begin(Host.Stage);
        WaitFor(() => Host.Stage.Find("GameScreen") != null);
        byte[] first = ReadGround();
        for (int frame = 0; frame < 20; frame++)
        {
            Host.Step();
            // Compares column by column with the first frame of the game screen. The largest
            // difference in red may be 8 of 255, which leaves room for slight changes but not for
            // another picture.
            Assert.InRange(ReadGround().Zip(first, (now, before) => Math.Abs(now - before)).Max(), 0, 8);
        }

        // Reads the red values of one row of pixels, three quarters of the way down the screen.
        byte[] ReadGround()
        {
            using var picture = Host.Render();
            return [.. Enumerable.Range(0, picture.Width).Select(x => picture.GetPixel(x, picture.Height * 3 / 4).Red)];
        }
    }

    [Fact]
    public void A_controller_starts_the_game()
    {
        GameClient.Begin(Host.Stage);
        WaitFor(() => Host.Stage.Find("Play") != null);
        // The first round shows the pad with nothing pressed, the second with its lowest button
        // bit set, so that the game sees a button go down.
        for (uint buttons = 0; buttons <= 1; buttons++)
        {
            Host.Device.Pads.Clear();
            Host.Device.Pads.Add(new GamepadState(1, "Pad", buttons, 0, 0, 0, 0));
            Host.Run(0.1f);
        }
        WaitFor(() => Game.Instance.started);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_title_leads_those_who_look_for_faults_to_the_monsters(bool isDebug)
    {
        Machine.Debug = isDebug;
        GameClient.Begin(Host.Stage);
        WaitFor(() => Host.Stage.Find("Play") != null);
        Assert.Equal(isDebug, Host.FindText("Debug monsters") != null);
        if (!isDebug)
            return;
        Host.Click("Monsters");
        WaitFor(() => Host.Stage.Find("MonsterChecker") != null);
    }

    [Fact]
    public void Where_a_server_collects_data_the_start_waits_for_consent()
    {
        // Needs the empty entry spelt exactly like this. Otherwise Replace returns the text
        // unchanged and no server is set.
        Machine.Content["settings.jsonc"] = Platform.GetFileContent("settings.jsonc").Replace("\"statistics\": \"\"", "\"statistics\": \"http://127.0.0.1:9\"");
        GameClient.Begin(Host.Stage);
        WaitFor(() => Popup.GetNumOpenPopups() == 1);
        Host.Run(0.5f);
        Host.Tap(Key.Escape); // There is no way around it.
        Assert.False(Controllers.userDataController.HasAcceptedPrivacyPolicy());
        Assert.Null(Host.Stage.Find("Play"));
        Host.Click("First");
        WaitFor(() => Host.Stage.Find("Play") != null);
        Assert.True(Controllers.userDataController.HasAcceptedPrivacyPolicy());
    }

    [Fact]
    public void The_time_away_is_paid_when_play_is_pressed_and_the_title_leaves_nothing_behind()
    {
        GameClient.Begin(Host.Stage);
        WaitFor(() => Host.Stage.Find("Play") != null);
        Host.Run(1);
        // A second at the title must not start the handler, since the time away is paid only on
        // Play.
        Assert.False(GameHandler.handlerStarted);
        Play();
        Assert.True(GameHandler.handlerStarted);
        Assert.Null(Host.Stage.Find("StartScreen"));
        // Collects the handlers of all event hubs whose target is a destroyed component. Such a
        // handler would still be called on every event and keep the component in memory.
        var deaf =
            from hub in EventHubs.All.Concat(EventHubs.EventsOf(typeof(Theme).Assembly))
            from handler in ((Delegate)hub.GetValue(null)!).GetInvocationList()
            where handler.Target is Component { IsDestroyed: true }
            select $"{hub.Name}: {handler.Target}";
        Assert.Empty(deaf);
    }

    /// <summary>
    /// Goes from the title into the game, so GameClient.Begin must have been called. The steps
    /// before and after give the title and the game a frame each to settle.
    /// </summary>
    private void Play()
    {
        WaitFor(() => Host.Stage.Find("Play") != null);
        Host.Step();
        Host.Tap(Key.Return);
        WaitFor(() => Game.Instance.started);
        Host.Step();
    }

    /// <summary>
    /// Steps tiny frames while loading goes on in real time: a thousand of them are only one second
    /// for the game. After 60 real seconds it fails and tells what is on the screen.
    /// </summary>
    private void WaitFor(Func<bool> isDone)
    {
        var latest = DateTime.UtcNow.AddSeconds(60);
        while (!isDone())
        {
            Assert.True(DateTime.UtcNow < latest, Host.Describe());
            Host.Step(0.001f);
            Thread.Sleep(1);
        }
    }
}
