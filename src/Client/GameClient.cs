using Client.App;
using Client.DevConsole;
using Client.Panels;
using Client.Screen;
using Engine.Scenes;

namespace Client;

/// <summary>
/// Puts the client together. What one of its folders must call in a folder above it is handed down here.
/// </summary>
public static class GameClient
{
    /// <summary>The platform and the preferences must be there.</summary>
    public static void Begin(Stage stage)
    {
        Prepare(stage);
        StartSequence.Begin(stage, GameScreenTemplate.Build);
    }

    /// <summary>Everything that must know of the start before it happens.</summary>
    public static void Prepare(Stage stage)
    {
        RegisterPopups();
        HostEvents.ContentLoaded += () =>
        {
            WindowCommands.Init();
            stage.Add(GameConsoleTemplate.Build().Object);
        };
    }

    /// <summary>Each folder brings what stands in its own popups. Once for the whole process: templates remember nothing.</summary>
    private static void RegisterPopups()
    {
        HelpPopups.Register();
        RelicPopups.Register();
        MercenaryPopups.Register();
        ShopPopups.Register();
    }
}
