using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Balance.FirstDays;

/// <summary>Notes when things happen for the first time and how long the player waits between purchases.</summary>
internal sealed class Diary
{
    private readonly List<double> _purchases = [0];
    private readonly Dictionary<string, Moment> _firsts = [];

    /// <param name="Played">Without the time away.</param>
    public readonly record struct Moment(TimeSpan Date, TimeSpan Played);

    /// <summary>When each zone was finished.</summary>
    public List<(int Zone, Moment When)> Zones { get; } = [];

    public List<(uint Hero, Moment When)> Hires { get; } = [];

    /// <summary>The levels of all heroes at the end of each session.</summary>
    public List<(TimeSpan Date, long[] Levels)> Teams { get; } = [];

    public Moment Now { get; private set; }

    /// <summary>The waits between purchases, in minutes of play.</summary>
    public IEnumerable<(double At, double Wait)> Waits =>
        _purchases.Zip(_purchases.Skip(1), (before, next) => (next, next - before));

    public Moment? Find(string first) => _firsts.TryGetValue(first, out var moment) ? moment : null;

    /// <summary>A session begins: the hubs are new.</summary>
    public void Open()
    {
        HeroEvents.HeroLeveledUp += (hero, before, _) =>
        {
            NotePurchase();
            if (before == 0 && Hires.All(hire => hire.Hero != hero.id))
                Hires.Add((hero.id, Now));
        };
        UpgradeEvents.MultipleUpgradesPurchased += NotePurchase;
        SkillEvents.SkillUnlocked += _ => Note("skill");
    }

    public void Pass(TimeSpan time, bool isPlaying)
    {
        Now = new Moment(Now.Date + time, isPlaying ? Now.Played + time : Now.Played);
        if (!isPlaying)
            return;
        var save = Controllers.userDataController.GetUserDataModel();
        while (Zones.Count < save.highestFinishedZone)
            Zones.Add((Zones.Count + 1, Now));
        bool hasSouls = save.primalSouls + Math.Floor(save.totalHeroLevels / 2000.0) >= 1;
        if (hasSouls && Controllers.upgradesController.CanDoUpgrade(UpgradeData.ASCENSION_ID))
            Note("ascension");
    }

    public void NoteTeam() =>
        Teams.Add((Now.Date, [.. Controllers.heroesController.GetHeroesArray().Select(hero => hero.level)]));

    private void NotePurchase()
    {
        Note("purchase");
        double minutes = Now.Played.TotalMinutes;
        if (minutes > _purchases[^1])
            _purchases.Add(minutes);
    }

    private void Note(string first) => _firsts.TryAdd(first, Now);
}
