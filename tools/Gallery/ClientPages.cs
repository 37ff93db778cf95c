using Client.Screen;
using Gallery.Pages;
using Logic.Persistence;

namespace Gallery;

/// <summary>Views of the game. Add yours here.</summary>
static class ClientPages
{
    public static void Register(Exhibits exhibits)
    {
        Platform.Install(new FileBridge(new LaunchArguments(), new HostServices()));
        exhibits.Add(new("widgets", "Frames, buttons, texts, bars and counters that all views are built of", _ => KitPage.Build(), KitPage.Play));
        exhibits.Add(new("game", "The whole screen, in the middle of a game", _ => GameScreen.Build()) { Save = save => save.currentZoneHeight = 7 });
    }
}
