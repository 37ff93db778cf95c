using Client.Account;
using Client.App;
using Client.Clans;
using Client.DevConsole;
using Client.Panels;
using Client.Screen;
using Client.Services;
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Machine;

namespace Client;

/// <summary>
/// Puts the client together. What one of its folders must call in a folder above it is handed down here.
/// </summary>
public static class GameClient
{
    private const int IconSize = 64;

    /// <summary>The platform and the preferences must be there.</summary>
    /// <param name="firstScene">The title, unless nobody is there to press "Play".</param>
    /// <param name="buildScreen">What the running game shows instead of the whole screen.</param>
    public static void Begin(Stage stage, string firstScene = SceneNames.Start, Func<SceneObject>? buildScreen = null)
    {
        Prepare(stage);
        stage.Scenes.Register(SceneNames.Start, () => Platform.IsMobileDisplay() ? MobileStartScreenTemplate.Build() : StartScreenTemplate.Build());
        stage.Scenes.Register(SceneNames.Game, () => VellmoorTemplate.Build(buildScreen ?? GameScreenTemplate.BuildForDisplay));
        stage.Scenes.Register(SceneNames.MonsterChecker, MonsterAssetCheckerPopupTemplate.Build);
        stage.Scenes.Load(firstScene);
        stage.Tasks.Forget(ShowIcon(stage));
    }

    /// <summary>Everything that must know of the start before it happens.</summary>
    private static void Prepare(Stage stage)
    {
        RegisterPopups();
        HostEvents.ContentLoaded += () =>
        {
            WindowCommands.Init();
            stage.Add(GameConsoleTemplate.Build().Object);
            if (InternetConnectivityChecker.IsWatching)
                stage.Add(new SceneObject("Connectivity", new InternetConnectivityChecker()));
            if (Platform.IsWeb())
                stage.Add(new SceneObject("Versions", new NewVersionChecker()));
        };
        Controllers.AddInitListener(UserDataStore_Vellmoor.Load, invokeIfAlreadyInitialized: false);
        ServiceSteps.Register();
    }

    /// <summary>
    /// Each folder brings the contents of its own popups. Once for the whole process: templates remember nothing.
    /// </summary>
    private static void RegisterPopups()
    {
        HelpPopups.Register();
        HeroPopups.Register();
        ClanPopups.Register();
        RelicPopups.Register();
        MercenaryPopups.Register();
        ShopPopups.Register();
        BundlePopups.Register();
        AncientPopups.Register();
        AscensionPopups.Register();
        GildPopups.Register();
        StatsPopups.Register();
        OptionPopups.Register();
        NoticePopups.Register();
        ServicePopups.Register();
        AccountPopups.Register();
    }

    private static async Task ShowIcon(Stage stage)
    {
        var icon = UiPictures.Load("program-icon");
        stage.Device.SetIcon(await Task.Run(() => icon.ToImage(IconSize)));
    }
}
