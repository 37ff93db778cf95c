/*
 * Registers fights on the real game screen, each from a save with a chosen zone and click damage.
 * Make builds the exhibit, and its play step sets up clicking as a repeating task on the stage, so
 * the fight goes on for as long as the host is run afterwards. Visit does the same for fights that
 * first have to be started and loaded.
 */
using Client.App;
using Client.Screen;
using Engine.Graphics;
using Engine.Hosts;
using Logic.Core;
using Logic.Gameplay;
using SkiaSharp;

namespace Gallery.Pages;

/// <summary>The play field of the running game, with somebody who clicks. Best seen as film strips.</summary>
static class FightPage
{
    private const int Zone = 46;
    /// <summary>
    /// Kill is about 104 times Wound. Both are used in the same zone, so the damage alone decides
    /// whether a monster survives a click.
    /// </summary>
    private const long Wound = 38_448_000, Kill = 4_000_000_000;

    public static void Register(Exhibits exhibits)
    {
        exhibits.Add(Make("fight", "A monster is clicked five times a second", Zone, Wound, host => Click(host, 5)));
        exhibits.Add(Make("fight-fast", "Forty clicks a second", Zone, Wound, host => Click(host, 40)));
        exhibits.Add(Make("fight-critical", "Each hit is critical", Zone, Wound, host => Click(host, 4), criticalChance: 100));
        exhibits.Add(Make("fight-kill", "Each click fells a monster", Zone, Kill, host => Click(host, 1)));
        exhibits.Add(Make("fight-coins", "The pointer sweeps coins off the ground", Zone, Kill, SweepCoins));
        exhibits.Add(Make("fight-boss", "A primal boss appears", 100, Wound, host => { }));
        exhibits.Add(Make("fight-immortal", "A raid against an immortal, on its own ground", Zone, Wound, host => Visit(host, () => Controllers.guildController.FightTestImmortal(10))));
        exhibits.Add(Make("fight-titan", "A raid against a titan", Zone, Wound, host => Visit(host, Controllers.guildController.FightTestTitan)));
        exhibits.Add(Make("fight-treasure", "The chest that runs away, and what it loses", Zone, Wound, host => Visit(host, GameEvents.PlayMinigame)));
        exhibits.Add(Make("fight-findings", "Everything that there is to find, lying about as it fell", Zone, Wound, host =>
        {
            host.Run(6);
            // Ids stand in pairs, so two of each kind lie on the ground.
            foreach (uint id in (uint[])[1, 1, 6, 6, 8, 8, 10, 10, 11, 11])
                ClickableEvents.SpawnClickable(id);
            host.Run(1);
        }));
        exhibits.Add(Make("fight-outsiders", "The panel of the outsiders is open", Zone, Wound, host =>
        {
            UIEvents.UIPanelSelected(7);
            host.Step();
            Rasters.Finish(); // The land stays until the realm is rendered.
            host.Step();
        }));
    }

    /// <summary>
    /// The zone before the current one is saved as the highest finished, so 46 goes with 45. A
    /// change to one must keep the other in step.
    /// </summary>
    private static Exhibit Make(string name, string summary, int zone, long clickDamage, Action<HeadlessHost> play, float criticalChance = 0) =>
        new(name, summary, _ => GameScreenTemplate.BuildForDisplay(), play)
        {
            Save = save =>
            {
                save.currentZoneHeight = zone;
                save.highestFinishedZone = save.highestFinishedZonePersist = zone - 1;
                save.baseClickDamage = clickDamage;
                save.baseCriticalClickChance = criticalChance;
            },
        };

    /// <summary>
    /// Only registers the task and returns; clicks happen while the host runs. A rate of 5 gives
    /// one each 0.2 seconds. The point strays by up to 12 pixels each way, so that hits do not all
    /// land on one spot.
    /// </summary>
    private static void Click(HeadlessHost host, float clicksPerSecond) => host.Stage.Tasks.Every(1 / clicksPerSecond, () =>
    {
        host.MovePointer(new SKPoint(775 + Rnd.ToFloat(-12, 12), 420 + Rnd.ToFloat(-12, 12)));
        host.Press();
        host.Release();
    });

    /// <summary>Goes to a fight that is no part of the way, and clicks there.</summary>
    public static void Visit(HeadlessHost host, Action start)
    {
        // The first messages go by.
        host.Run(6);
        start();
        // Runs at least one slice of 0.1 seconds before it first asks, then goes on until the
        // assets are there. Clicking starts only after that, so no click is spent on a fight that
        // is still loading.
        do
            host.Run(0.1f);
        while (!ZoneAssets.AssetsLoaded());
        // Three or four clicks decide a trial fight.
        Click(host, 1);
        host.Run(2);
    }

    private static void SweepCoins(HeadlessHost host)
    {
        Click(host, 1);
        host.Run(2.6f);
        // Moves right at 600 pixels a second and jumps back after 300, so x stays from 660 to
        // below 960. At 1.2 seconds, 720 % 300 = 120 gives 780. The clicks go on beside it and
        // pull the pointer to the monster once a second.
        host.Stage.Tasks.Every(1 / 30f, () => host.MovePointer(new SKPoint(660 + (float)host.Stage.Time.Now * 600 % 300, 550)));
    }
}
