using Gallery.Pages;
using Logic.Machine;

namespace Gallery;

/// <summary>Views of the game. Add yours here.</summary>
static class ClientPages
{
    public static void Register(Exhibits exhibits)
    {
        Platform.Install(new FileBridge(new LaunchArguments(), new HostServices()));
        exhibits.Add(new("widgets", "Frames, buttons, texts, bars and counters that all views are built of", _ => KitPage.Build(), KitPage.Play));
        AccountPages.Register(exhibits);
        FightPage.Register(exhibits);
        exhibits.Add(new("level-up", "The flashes of bought levels", _ => LevelUpPage.Build(), LevelUpPage.Play) { Save = _ => { } });
        HeroesPage.Register(exhibits);
        MonstersPage.Register(exhibits);
        ScreenPages.Register(exhibits);
        PhonePages.Register(exhibits);
        PopupPages.Register(exhibits);
        ClanPages.Register(exhibits);
        EconomyPages.Register(exhibits);
        ServicePages.Register(exhibits);
        StorePages.Register(exhibits);
        PrestigePages.Register(exhibits);
        MomentPages.Register(exhibits);
        StartPages.Register(exhibits);
    }
}
