/*
 * Drives the options menu through clicks and keys: importing a save from the clipboard, choosing a
 * language, changing settings and starting over. Open leads from the game to a page of the menu,
 * and the tests then compare the visible texts with the state of the controllers. The save holds
 * 4321 gold, an odd amount that shows whether a game was restored, left alone or wiped.
 */
using Client.Panels;
using Client.Popups;
using Client.Tests.Gamepads;
using Engine.Hosts;
using Engine.Inputs;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.Popups;

/// <summary>The menu, as a player uses it.</summary>
[Collection("Logic")]
public sealed class OptionTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test and disposes it afterwards, so every
    /// test starts from a fresh scene with this save.
    /// </summary>
    private readonly GameScene _game = new(save => save.gold = 4321);

    private HeadlessHost Host => _game.Host;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("current")]
    [InlineData("sprinkled")]
    [InlineData("plain")]
    public void A_saved_game_comes_back_from_the_clipboard(string form)
    {
        // The text is taken before the gold changes, so it holds 4321 in each of the three forms.
        string text = form switch
        {
            "current" => SaveManager.GetSaveData(),
            "sprinkled" => SaveManager.LegacyExport(),
            _ => Controllers.userDataController.GetUserDataModel().ToJsonString(),
        };
        // Moves the running game away from the saved one; otherwise an import that did nothing
        // would pass.
        Controllers.goldController.AddGold(1_000_000);
        // The blank and the line break stand for what is easily copied along, and must not spoil
        // the import.
        Host.Device.Clipboard = " " + text + "\n";
        Open("Load");
        Host.Click("Import");
        Host.Run(0.8f);
        // The summary shows the gold of the save before the player agrees to load it.
        Assert.NotNull(Host.FindText("4,321"));
        Host.Agree("Import");
        Host.Run(0.9f);
        Assert.Equal((4321, 0), (Controllers.goldController.GetCurrentGold(), Popup.GetNumOpenPopups()));
    }

    [Fact]
    public void The_summary_of_an_import_counts_every_era()
    {
        Popup.ShowSaveDataImportInfo(
            new() { highestFinishedZonePersist = 12, pretranscendentHighestFinishedZone = 345, numberOfTranscensions = 6, numAscensionsThisTranscension = 78 },
            noRedirectOnCancel: true);
        Host.Run(0.3f);
        // Each of the four numbers must stand as a text of its own; other texts may be there too.
        // As the numbers differ, a missing one points to its field.
        Assert.Superset(new HashSet<string> { "12", "345", "6", "78" }, Host.VisibleTexts().ToHashSet());
    }

    /// <summary>
    /// Rows with one value use the default reason. The last row looks like a save but names a later
    /// build, and gets a reason of its own.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("a shopping list")]
    [InlineData("{\"a\":1}")]
    [InlineData("{\"version\":\"1.3.0\"}")]
    [InlineData("{\"baseClickDamage\":1,\"latestBuildLoaded\":1000000}", "Update the game to load this save.")]
    public void What_can_not_be_played_changes_nothing(string text, string reason = "Invalid save data.")
    {
        Host.Device.Clipboard = text;
        Open("Load");
        Host.Click("Import");
        Host.Run(0.8f);
        Assert.NotNull(Host.FindText(reason));
        Host.Tap(Key.Return);
        Host.Run(0.3f);
        Host.Click("Import"); // Can be tried again.
        Assert.Equal(4321, Controllers.goldController.GetCurrentGold());
    }

    [Fact]
    public void A_changed_language_relabels_all_open_popups()
    {
        Open("Language");
        // The pointer still rests where the Language button was clicked, so this press lands on
        // whatever the new popup shows there and must not choose a language.
        Host.Press(); // The second half of a double click.
        Host.Release();
        Host.Step();
        Assert.Equal("en-us", Controllers.userDataController.GetLanguage());
        Host.Run(0.3f);
        Host.Click(Host.FindText("Deutsch")!.Object);
        // The options menu lies below and must be relabelled too: its German text is there and its
        // English one is gone.
        Assert.NotNull(Host.FindText("Sprache"));
        Assert.Null(Host.FindText("Settings"));
        Assert.Equal("de-de", Controllers.userDataController.GetLanguage());
    }

    [Fact]
    public void The_language_can_be_chosen_again()
    {
        Open("Language");
        Host.Run(0.3f);
        string heard = "";
        // The event is appended, not assigned, so hearing it twice would give en-usen-us. The
        // language is English already, and choosing it still raises the event and closes the list,
        // leaving the options menu.
        GameEvents.LanguageChanged += language => heard += language;
        Host.Click(Host.FindText("English")!.Object);
        Assert.Equal(("en-us", 1), (heard, Popup.GetNumOpenPopups()));
    }

    [Fact]
    public void Settings_take_effect_at_once_and_pages_leave_nothing_behind()
    {
        Open("Settings");
        var tabs = Host.Stage.FindAll<SettingsCategoryEntry>();
        var fullScreen = Host.FindText("Use full screen mode")!.Object;
        Host.Click(fullScreen);
        Assert.True(Host.Device.IsFullScreen);
        // Changed behind the menu's back. The next click must turn full screen on again, so the
        // entry has to go by the device and not by a state it remembers.
        Host.Device.IsFullScreen = false; // The desktop has a shortcut for it, too.
        Host.Click(fullScreen);
        Assert.True(Host.Device.IsFullScreen);

        Host.MovePointer(tabs[2].Object);
        Host.Step();
        // The tab under the pointer grows to 1.08 while its neighbours keep their size.
        Assert.Equal([1, 1, 1.08f], tabs.Take(3).Select(tab => tab.Object.Scale));
        Host.Click(tabs[2].Object);
        Host.Click(Host.FindText("Sound effects enabled")!.Object);
        Assert.False(Controllers.audioController.sfx.IsEnabled());
        // Click sounds depend on sound effects, so their entry disappears with them.
        Assert.Null(Host.FindText("Click sounds enabled"));
        Host.Click(tabs[0].Object);
        Host.Step();
        // The entries of the page just left must be gone from the stage.
        Assert.Null(Host.FindText("Music enabled"));

        Host.Click(tabs[1].Object);
        Assert.Null(Host.FindText("Controller rumble"));
        // The entry for rumble follows the device used last: a gamepad button brings it, a key on
        // the keyboard removes it, both while the page is open.
        new ControllerHand(Host).Press(GamepadButton.Down);
        Assert.NotNull(Host.FindText("Controller rumble"));
        Host.Tap(Key.Tab);
        Assert.Null(Host.FindText("Controller rumble"));
    }

    [Fact]
    public void Starting_over_needs_a_yes_that_is_meant()
    {
        Open("Reset");
        Host.Tap(Key.Return); // No is selected.
        Assert.Equal(4321, Controllers.goldController.GetCurrentGold());
        Host.Click("Reset");
        Host.Run(0.6f);
        // Tab moves the selection from No to Yes, so Return now wipes the game.
        Host.Tap(Key.Tab);
        Host.Tap(Key.Return);
        Host.Step();
        Assert.Equal((0, 0), (Controllers.goldController.GetCurrentGold(), Popup.GetNumOpenPopups()));
    }

    /// <summary>
    /// Needs the Options button within reach. The pause after each click gives the popup time to
    /// open before the next input.
    /// </summary>
    private void Open(string button)
    {
        Host.Click("Options");
        Host.Run(0.3f);
        Host.Click(button);
        Host.Run(0.3f);
    }
}
