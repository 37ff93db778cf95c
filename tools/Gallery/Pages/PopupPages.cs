/*
 * Registers popups as exhibits above the running game screen. Each entry gives Add a name, a
 * summary and the call that opens the popup, and may add a step that makes up the save and one
 * that plays on once the popup is open. Some popups are opened directly, others by raising the
 * event through which the game itself asks for them. To add one, a further line in Register is
 * enough, unless the popup needs something set up before it opens.
 */
using Client.Panels;
using Client.Popups;
using Client.Screen;
using Engine.Hosts;
using Engine.Inputs;
using Logic.Content;
using Logic.Core;
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Saves;

namespace Gallery.Pages;

/// <summary>Popups above the running game, as players meet them. Add yours here.</summary>
static class PopupPages
{
    public static void Register(Exhibits exhibits)
    {
        Add("message", "A message", () => Popup.ShowMessage("Your heroes have packed their bags."));
        Add("question", "Yes or no, where yes destroys something", Popup.ShowHardResetPopup);
        Add("hint", "What to do after a lost boss", Popup.ShowBossFailedHint);
        Add("hint-ascension", "What to do when bosses get too strong", Popup.ShowAscensionHint);

        Add("options", "The game's menu", () => Popup.ShowOptionsPopup());
        Add("options-keys", "What the tab key shows", () => Popup.ShowOptionsPopup(), play: host => host.Tap(Key.Tab));
        Add("settings", "Graphics", () => Popup.ShowSettingsPopup());
        // The entry is picked by its place, the third category on the stage, so reordering the
        // categories changes what this exhibit shows.
        Add("settings-sound", "Sound", () => Popup.ShowSettingsPopup(), play: host => host.Click(host.Stage.FindAll<SettingsCategoryEntry>()[2].Object));
        Add("controller", "Which button does what", () => Popup.ShowControlRemappingPopup(), play: host =>
        {
            // The pad is plugged in only after the popup is open. Its buttons are a bit mask, with
            // the bit at the position of Guide set, so that one button counts as held; the short
            // run lets the popup take notice.
            host.Device.Pads.Add(new GamepadState(1, "Pad", 1u << (int)GamepadButton.Guide, 0, 0, 0, 0, GamepadSigns.Letters));
            host.Run(0.2f);
        });
        Add("import", "A save from the clipboard", () => Popup.ShowImportSaveDataPopup());
        // The popup is handed the running game's own save, so the gold, rubies and zone that it
        // should list are written into that save beforehand.
        Add("import-check", "Is it the right save?",
            () => Popup.ShowSaveDataImportInfo(Controllers.userDataController.GetUserDataModel(), false),
            save => (save.gold, save.rubies, save.highestFinishedZonePersist) = (new("1.4e36"), 420, 1312));
        Add("help", "Signs and large numbers", () => Popup.ShowHelpPopup());
        Add("help-advanced", "Hero souls and ascension", () => Popup.ShowAdvancedHelpPopup());
        Add("welcome", "After a night away", () => UIEvents.ShowWelcomePopup(new() { didPlayerProgress = true, zonesBeaten = 12, goldGained = new("3.21e9"), soulsGained = 14 }));
        Add("patch-notes", "What is new", () => Popup.ShowPatchNotesPopup());
        Add("load-error", "A save that can't be read", () => GameEvents.LoadSaveDataError("{}"));
        Add("error", "Something failed", () => Popup.ShowReportErrorPopup(new InvalidDataException("The save is too large."), null));
        Add("promotion", "Another game of the maker's", () =>
        {
            // The link has to be in the table before the popup opens, since it is what the
            // promotion leads to.
            Deployment.Current.Links["grubhollow"] = "https://example.org";
            Popup.ShowPromos();
        });
        Add("consent", "Before anything is collected", () => Popup.ShowGDPRPolicyPopup());
        Add("terms", "Terms of use", () => Popup.ShowPrivacyAndTermsOfServicePopup());
        Add("catch-up", "Back from the background", () => GameEvents.ShowCatchupNotice());
        Add("wait", "Something takes its time", () => Popup.ShowWaitMessage("Looking for your saves..."));
        Add("language", "The languages that there are", () => Popup.ShowLanguageSelectPopup());
        // The save is marked for debugging first. The input is then given to the console as one
        // line, with several commands parted by semicolons, among them some that are unknown or
        // lack an argument.
        Add("developer-console", "Commands for developers", () => GameConsole.Show(), save => save.debug = true, host =>
        {
            GameConsole.ProcessInput("help; add gold 1e9; gold; nothing; goto");
            host.Run(0.1f);
        });

        // The popup opens only when the exhibit is played, not when it is registered. It gets 0.7
        // to come in before `play` touches it, as clicks and keys need it in place. Without `save`
        // the save stays as it is; name `play` when you leave `save` out.
        void Add(string name, string summary, Action show, Action<UserDataModel>? save = null, Action<HeadlessHost>? play = null) =>
            exhibits.Add(new("popup-" + name, summary, _ => GameScreenTemplate.BuildForDisplay(), host =>
            {
                show();
                host.Run(0.7f);
                play?.Invoke(host);
            })
            { Save = save ?? (_ => { }) });
    }
}
