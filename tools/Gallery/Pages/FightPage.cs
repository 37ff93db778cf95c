using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Logic.Core;

namespace Gallery.Pages;

/// <summary>The play field of the running game, with somebody who clicks.</summary>
static class FightPage
{
    public static void Register(Exhibits exhibits)
    {
        exhibits.Add(new("fight", "A monster that is clicked five times a second", _ => new("Empty"), host => Play(host, zone: 46, clicksPerSecond: 5, clickDamage: 38_448_000)));
        exhibits.Add(new("fight-fast", "The same with forty clicks a second", _ => new("Empty"), host => Play(host, zone: 46, clicksPerSecond: 40, clickDamage: 38_448_000)));
        exhibits.Add(new("fight-kill", "Each click fells a monster", _ => new("Empty"), host => Play(host, zone: 46, clicksPerSecond: 1, clickDamage: 4_000_000_000)));
        exhibits.Add(new("fight-critical", "Each hit is critical", _ => new("Empty"), host => Play(host, zone: 46, clicksPerSecond: 4, clickDamage: 3_844_800, criticalChance: 100)));
        exhibits.Add(new("fight-coins", "The pointer sweeps coins off the ground", _ => new("Empty"), host =>
        {
            Play(host, zone: 46, clicksPerSecond: 1, clickDamage: 4_000_000_000);
            host.Run(2.6f);
            host.Stage.Tasks.Every(1 / 30f, () => host.MovePointer(new SkiaSharp.SKPoint(660 + (float)host.Stage.Time.Now * 600 % 300, 550)));
        }));
        exhibits.Add(new("fight-boss", "A primal boss appears", _ => new("Empty"), host => Play(host, zone: 100, clicksPerSecond: 1, clickDamage: 90_000_000_000_000_000)));
    }

    private static void Play(HeadlessHost host, int zone, float clicksPerSecond, long clickDamage, float criticalChance = 0)
    {
        PlayedGame.Start(host,
            save =>
            {
                save.currentZoneHeight = zone;
                save.highestFinishedZone = save.highestFinishedZonePersist = zone - 1;
                save.baseClickDamage = clickDamage;
                save.baseCriticalClickChance = criticalChance;
            },
            () => new("Screen", new InputChecker()) { Children = { PlayFieldTemplate.Build() } });
        host.Stage.Tasks.Every(1 / clicksPerSecond, () =>
        {
            float x = 775 + Rnd.ToFloat(-12, 12), y = 420 + Rnd.ToFloat(-12, 12);
            host.MovePointer(new SkiaSharp.SKPoint(x, y));
            host.Press();
            host.Release();
        });
    }
}
