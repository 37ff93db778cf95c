using Logic.Core;
using Logic.Gameplay;

namespace Balance;

/// <summary>Notes what happens for the first time, how the worlds of a player go, and how long purchases make one wait.</summary>
internal sealed class Diary
{
    public const string Skill = "skill";
    public const string Ascension = "ascension";
    public const string Transcension = "transcension";

    /// <summary>How long it takes to get here again tells how much faster a new world goes.</summary>
    public const int Milestone = 100;

    private readonly HashSet<string> _known = [];
    private readonly List<double> _purchases = [0];
    private TimeSpan _worldStart;
    private bool _isBeforeMilestone = true;

    public Diary()
    {
        HeroEvents.HeroLeveledUp += (hero, before, _) =>
        {
            NotePurchase();
            if (before == 0)
                NoteNews("hero", hero.id);
        };
        UpgradeEvents.MultipleUpgradesPurchased += NotePurchase;
        SkillEvents.SkillUnlocked += skill => NoteNews(Skill, skill.id);
        AncientEvents.AncientPurchased += ancient => NoteNews("ancient", ancient.id);
        OutsiderEvents.OutsiderLeveledUp += outsider => NoteNews("outsider", outsider.id);
        AchievementEvents.AchievementUnlocked += achievement => NoteNews("achievement", achievement.id);
        ItemEvents.ItemAdded += _ => NoteNews("relic");
        MercenaryEvents.MercenaryAdded += _ => NoteNews("mercenary");
        HeroEvents.EpicHeroesGiftsCollected += (_, _) => NoteNews("gild");
        GameEvents.PlayerAscended += _ => BeginWorld(Ascension);
        GameEvents.PlayerTranscended += _ => BeginWorld(Transcension);
    }

    public Moment Now { get; private set; }

    /// <summary>Everything that the player meets for the first time.</summary>
    public List<(string What, uint Id, Moment When)> News { get; } = [];

    /// <summary>When each zone was finished for the first time.</summary>
    public List<(int Zone, Moment When)> Zones { get; } = [];

    /// <summary>Where the player was at the end of each day.</summary>
    public List<(double Day, double Zone)> Days { get; } = [];

    /// <summary>The hours of play from the start of each world to the milestone.</summary>
    public List<double> HoursToMilestone { get; } = [];

    /// <summary>The waits between purchases, in minutes of play.</summary>
    public IEnumerable<(double At, double Wait)> Waits =>
        _purchases.Zip(_purchases.Skip(1), (before, next) => (next, next - before));

    public int HighestZone => Zones.Count == 0 ? 0 : Zones[^1].Zone;

    public Moment? Find(string what, uint id = 0) => News.Find(news => news.What == what && (id == 0 || news.Id == id)) is { What: not null } first
        ? first.When
        : null;

    public void Pass(TimeSpan time, bool isPlaying)
    {
        Now = new Moment(Now.Date + time, isPlaying ? Now.Played + time : Now.Played);
        int zone = Controllers.userDataController.GetHighestFinishedZone();
        if (zone > HighestZone)
            Zones.Add((zone, Now));
        if (!_isBeforeMilestone || zone < Milestone)
            return;
        _isBeforeMilestone = false;
        HoursToMilestone.Add((Now.Played - _worldStart).TotalHours);
    }

    public void EndDay() => Days.Add((Now.Date.TotalDays, Controllers.userDataController.GetHighestFinishedZone()));

    private void BeginWorld(string what)
    {
        NoteNews(what);
        _worldStart = Now.Played;
        _isBeforeMilestone = true;
    }

    private void NotePurchase()
    {
        double minutes = Now.Played.TotalMinutes;
        if (minutes > _purchases[^1])
            _purchases.Add(minutes);
    }

    private void NoteNews(string what, uint id = 0)
    {
        if (_known.Add($"{what} {id}"))
            News.Add((what, id, Now));
    }
}
