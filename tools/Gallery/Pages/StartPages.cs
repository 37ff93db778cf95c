/*
 * Registers pictures of the title screen and the monster checker. Each exhibit sets Save, which
 * makes Photographer.Open run it inside a game; the empty actions ask for that and leave the save
 * unchanged. The phone exhibit builds an empty view and adds its title in its own action.
 */
using Client.App;
using Client.DevConsole;
using Client.Screen;
using Engine.Hosts;

namespace Gallery.Pages;

static class StartPages
{
    public static void Register(Exhibits exhibits)
    {
        exhibits.Add(new("start", "The title", _ => StartScreenTemplate.Build(), Wait) { Save = _ => { } });
        exhibits.Add(new("start-later", "The title, where the heroes have come far", _ => StartScreenTemplate.Build(), Wait)
        {
            Save = save => save.currentZoneHeight = save.highestFinishedZone = 420,
        });
        // The phone's title goes on to the game as soon as it can, so it is opened for the picture.
        exhibits.Add(new("phone-start", "While a phone loads the game", _ => new("Nothing"), host =>
        {
            host.Stage.Add(MobileStartScreenTemplate.Build());
            host.Step();
        })
        { Save = _ => { }, Display = "phone" });
        exhibits.Add(new("monster-checker", "All monsters, for those who draw them", _ => MonsterAssetCheckerPopupTemplate.Build(), host => host.Click("Idle")) { Save = _ => { } });
    }

    /// <summary>
    /// Steps frames until the zone assets are in, with no limit, then runs one more second before
    /// the picture.
    /// </summary>
    private static void Wait(HeadlessHost host)
    {
        host.Run(0.2f);
        while (!ZoneAssets.AssetsLoaded())
            host.Step();
        host.Run(1);
    }
}
