/*
 * Adds the console commands that open popups, copy texts or report on the running client, and
 * connects the console to the client around it. Init runs once the content has loaded: it sets up
 * Commands, subscribes to its events, restores the history of typed lines and then registers the
 * commands group by group. The handlers run later, when a command is typed, and look up the stage
 * and the player only then.
 */
using System.Text.Json;
using Client.App;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.DevConsole;

/// <summary>The commands that need a window: popups, hints, the clipboard.</summary>
public static class WindowCommands
{
    /// <summary>
    /// Call it once: each further call would subscribe the same handlers again, and one cleared
    /// achievement would queue several updates.
    /// </summary>
    public static void Init()
    {
        Commands.Init();
        Commands.RelicsShown += Popup.CloseAllPopups;
        Commands.AchievementCleared += id => PanelUpdates.achievements.QueueStatusUpdate(id);
        var preferences = DevicePreferences.Current;
        // The history starts from the saved text and gets a callback for saving. The callback
        // flushes each time, so typed lines do not wait for a later write of the preferences.
        GameConsole.UseHistory(new ConsoleHistory(preferences.GetText(ConsoleHistory.HISTORY_KEY), lines =>
        {
            preferences.SetText(ConsoleHistory.HISTORY_KEY, lines);
            preferences.Flush();
        }));
        AddPopups();
        AddTexts();
        AddFacts();
        ServiceCommands.Add();
    }

    private static void AddPopups()
    {
        Commands.Add("lang", () => Popup.ShowLanguageSelectPopup());
        Commands.Add("email", () => Popup.ShowEmailSubscriptionPrompt());
        Commands.Add("showSettingsScreen", () => Popup.ShowSettingsPopup());
        Commands.Add("closeAllPopups", Popup.CloseAllPopups);
        // The exception is created but not thrown, so the report popup gets one without a stack
        // trace.
        Commands.Add("err", () => Popup.ShowReportErrorPopup(new InvalidOperationException("Whoopsiee!"), "We have a boo boo..."));
        Commands.Add("asHint", Popup.ShowAscensionHint);
        Commands.Add("bossHint", Popup.ShowBossFailedHint);
        Commands.Add("gildedHint", Popup.ShowGildedHeroHint);
        Commands.Add("100Hint", Popup.ShowLevel100Hint);
        Commands.Add("primalHint", Popup.ShowPrimalBossHint);
        Commands.Add("toggleStats", () => HUDEvents.ToggleStats());
        Commands.Add("newUID", GenerateNewUID);
    }

    private static void AddTexts()
    {
        Commands.Add("langToJson", LangToJSON);
        Commands.Add("csv", () =>
        {
            Copy(GameText.TextToCSV());
            GameConsole.Print("Results copied to clipboard");
        });
        Commands.Add("getMonsterData", GenerateMonsterData);
    }

    private static void AddFacts()
    {
        // The stage is read when the command runs, as are the values of the two commands below.
        Commands.Add("gfx", () => GameConsole.Print("Device type: " + Stage.Current.Device.GraphicsName));
        Commands.Add("numTweens", () => GameConsole.Print("Num tweens: " + Tweens.numTweens));
        Commands.Add("deckCursor", DeckCursor, "Trackpad-device (Deck/Frame) cursor debug: deckCursor <0=hidden|1=visible|2=transparent>");
    }

    private static void DeckCursor()
    {
        // Without a readable number the mode stays as it is, so "deckCursor" alone just prints the
        // current one, while "deckCursor 1" sets it first.
        if (int.TryParse(Commands.GetArg(0, ""), out int mode))
            InputModeManager.deckCursorMode = mode;
        GameConsole.Print($"deckCursor={InputModeManager.deckCursorMode} (0=hidden 1=visible 2=transparent)");
    }

    /// <summary>
    /// The change happens only in the callback of the first button. The second, which cancels, is
    /// selected at the start, so a hasty confirmation changes nothing.
    /// </summary>
    private static void GenerateNewUID() => Popup.ShowNotification(new()
    {
        PopupMessage = StringFuncs.Localize("Warning! If you execute this command, you will lose access to your current clan!\n\nDo you wish to continue?"),
        ButtonAText = YTexts.yes,
        ButtonBText = CTexts.cancel,
        ButtonACallback = () => Controllers.userDataController.GeneratedNewUniqueId(),
        IsSecondButtonSelected = true,
    });

    private static void LangToJSON()
    {
        // The export follows the language the player has set, so another language is set for the
        // copy and the old one put back after it. With "en" set, "langToJson de" goes to "de",
        // copies and returns to "en"; without an argument both are equal and nothing is switched.
        var player = Controllers.userDataController;
        string language = player.GetLanguage(), wanted = Commands.GetArg(0, language);
        if (wanted != language)
            player.SetLanguage(wanted);
        Copy(Localizer.ToJSON());
        if (wanted != language)
            player.SetLanguage(language);
    }

    /// <summary>
    /// The member names of the anonymous type become the keys of the JSON as they stand, so
    /// renaming one changes the output. A sound is found in two steps, from its id to the sound
    /// effect and from there to the file.
    /// </summary>
    private static void GenerateMonsterData() => Copy(JsonSerializer.Serialize(StaticData.GetAllData<MonsterData>().Select(monster => new
    {
        monster_id = monster.id.ToString(),
        monster_name = monster.name,
        die_sound_effect = FileOf(StaticData.GetData<SoundEffectData>(monster.dieSoundId)?.assetId),
        animation = FileOf(monster.assetId),
    })));

    /// <summary>
    /// An id that is null is looked up as 0, and where no asset is found the name is empty, so a
    /// monster without a sound still gets its entry.
    /// </summary>
    private static string FileOf(uint? assetId) => StaticData.GetData<AssetData>(assetId ?? 0)?.fileName ?? "";

    private static void Copy(string text) => Stage.Current.Device.Clipboard = text;
}
