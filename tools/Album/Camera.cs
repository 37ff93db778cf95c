/*
 * Saves pictures of the running game, named after the time and the moment they show. Game events
 * only put a moment into a queue, and Look takes the pictures that have come due, so each shows
 * the screen shortly after its event. Shoot takes one at once.
 */
using Engine.Hosts;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;

namespace Album;

/// <summary>Keeps a picture of every first time, and of every few minutes.</summary>
sealed class Camera
{
    private const double SecondsBetweenPictures = 180;

    private readonly HeadlessHost _host;
    private readonly string _folder;
    private readonly HashSet<string> _seen = [];
    private readonly PriorityQueue<string, double> _due = new();
    private double _nextPicture = 10;

    public Camera(HeadlessHost host, string folder)
    {
        (_host, _folder) = (host, folder);
        HeroEvents.HeroLeveledUp += (hero, _, _) => Notice("hire-" + Controllers.heroesController.GetHeroName(hero), 0.2);
        UpgradeEvents.UpgradePurchased += _ => Notice("upgrade", 0.3);
        SkillEvents.SkillUnlocked += skill => Notice("skill-learnt", 0.5);
        SkillEvents.SkillActivationStatusChanged += (skill, _) => Notice("skill-used", 0.6);
        AchievementEvents.AchievementUnlocked += _ => Notice("achievement", 0.5);
        ZoneEvents.ZoneFinished += _ => Notice("zone-complete", 0.4);
        ZoneEvents.ZoneFailed += _ => Notice("boss-lost", 0.4);
        ZoneEvents.ZoneChanged += zone =>
        {
            if (Controllers.zoneController.IsBossZone(zone))
                Notice("boss-" + zone.level, 1);
            // Zones that share a land's name share one picture, because the name is the key.
            Notice("land-" + StaticData.GetData<ZoneData>(zone.id)?.name, 0.7);
        };
        MonsterEvents.ShowMonsterDeath += monster => Notice(monster.isBoss ? "boss-beaten" : "death", 0.15);
    }

    /// <summary>To be called after every frame.</summary>
    public void Look()
    {
        double now = _host.Stage.Time.RealNow;
        if (now >= _nextPicture)
        {
            // Goes to the next multiple of 180 instead of adding to the last time, so the pictures
            // do not drift: 10 is followed by 180, then 360.
            _nextPicture = Math.Floor(now / SecondsBetweenPictures + 1) * SecondsBetweenPictures;
            Shoot("then");
        }
        // The earliest comes first. It is only peeked at until its time has come, so a later
        // moment stays queued.
        while (_due.TryPeek(out string? moment, out double time) && now >= time)
        {
            _due.Dequeue();
            Shoot(moment);
        }
    }

    private void Notice(string moment, double delay)
    {
        // Add returns true only for a new text, so later events of the same moment are dropped.
        if (_seen.Add(moment))
            _due.Enqueue(moment, _host.Stage.Time.RealNow + delay);
    }

    public void Shoot(string moment)
    {
        var time = TimeSpan.FromSeconds(_host.Stage.Time.RealNow);
        // Minutes run on past the hour: 3725 seconds give 62m05.
        string file = Path.Combine(_folder, $"{(int)time.TotalMinutes:00}m{time.Seconds:00}-{moment.Replace(' ', '-')}.png");
        _host.SavePng(file);
        Console.WriteLine($"{file}  zone {Game.Instance.currentZone.level}, {TextManager.ShortenNumber(Controllers.goldController.GetCurrentGold())} gold");
    }
}
