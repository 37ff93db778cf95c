using Client.Popups;
using Client.Screen;
using Engine.Hosts;
using Logic.DevConsole;
using Logic.Persistence;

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

        Add("language", "The languages that there are", () => Popup.ShowLanguageSelectPopup());
        Add("developer-console", "Commands for developers", () => GameConsole.Show(), save => save.debug = true, host =>
        {
            GameConsole.ProcessInput("help; add gold 1e9; gold; nothing; goto");
            host.Run(0.1f);
        });

        void Add(string name, string summary, Action show, Action<UserDataModel>? save = null, Action<HeadlessHost>? play = null) =>
            exhibits.Add(new("popup-" + name, summary, _ => GameScreenTemplate.Build(), host =>
            {
                show();
                host.Run(0.7f);
                play?.Invoke(host);
            })
            { Save = save ?? (_ => { }) });
    }
}
