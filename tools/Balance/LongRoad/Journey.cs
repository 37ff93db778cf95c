/*
 * Repeats runs over many days and carries over what outlasts them. PlayDay first considers a
 * transcension, then plays the day's sessions in steps of ten minutes, each of which may end in an
 * ascension, and lets the run go on without purchases in between. Souls are kept as logarithms,
 * ancient souls as a plain number. A run takes its blessings at the start, so Ascend and Transcend
 * update the totals before they call StartRun.
 */
namespace Balance.LongRoad;

/// <summary>
/// Years in a moment: a player who ascends when a world has little left to give, and transcends when ascending no longer
/// leads much further.
/// </summary>
internal sealed class Journey
{
    private const double DecisionSeconds = 10 * 60;
    private const int TranscensionZone = 300;

    private readonly HeroTeam _team = new();
    private double _souls = Logs.Nothing;
    private double _soulsSacrificed = Logs.Nothing;
    private double _ancientSouls;
    private int _highestZone;
    private int _highestZoneYesterday;
    private Run _run;

    public Journey() => _run = StartRun();

    public double Days { get; private set; }
    public int HighestZoneEver { get; private set; }
    public int NewestHero { get; private set; }
    public int Ascensions { get; private set; }
    public int Transcensions { get; private set; }

    /// <summary>
    /// Rises from 0.02 towards 0.25 as ancient souls grow; 1000 of them give about 0.08.
    /// </summary>
    private double TranscendentPower => Transcensions == 0 ? 0 : 0.02 + 0.23 * (1 - Math.Exp(-0.0003 * _ancientSouls));

    /// <summary>As the logarithm of all souls ever grows, so do the ancient souls.</summary>
    private double AncientSoulsNow => Math.Floor(5 * Logs.Add(_soulsSacrificed, _souls));

    public void PlayDay()
    {
        // Compares with the morning before: 203 after 200 is too slow, as 204 was needed. The new
        // value is stored only afterwards, so a transcension also resets it to 0.
        if (_highestZone < _highestZoneYesterday * 1.02 && CanTranscend())
            Transcend();
        _highestZoneYesterday = _highestZone;

        foreach (var away in Day.Away)
        {
            for (double time = 0; time < Day.Session.TotalSeconds; time += DecisionSeconds)
                PlayAndDecide();
            _run.Play(away.TotalSeconds, buysHeroes: false);
            Note();
            Days += (Day.Session + away).TotalDays;
        }
    }

    private void PlayAndDecide()
    {
        double before = _run.Souls;
        _run.Play(DecisionSeconds, buysHeroes: true);
        Note();
        // A difference of 0.02 between logarithms is a gain of about 5 percent. The next line asks
        // for more than about 3 souls, and more than a tenth of those already held.
        bool isSlow = _run.Souls - before < 0.02;
        bool isWorthIt = _run.Souls > 0.5 && _run.Souls > _souls - 1;
        if (isSlow && isWorthIt)
            Ascend();
    }

    private void Note()
    {
        _highestZone = Math.Max(_highestZone, _run.Zone - 1);
        HighestZoneEver = Math.Max(HighestZoneEver, _highestZone);
        NewestHero = Math.Max(NewestHero, _run.NewestHero);
    }

    private void Ascend()
    {
        _souls = Logs.Add(_souls, _run.Souls);
        Ascensions++;
        _run = StartRun();
    }

    /// <summary>
    /// Only the first transcension needs the zone. With 50 ancient souls, at least 65 must be in
    /// sight.
    /// </summary>
    private bool CanTranscend() =>
        (Transcensions > 0 || _highestZone >= TranscensionZone) && AncientSoulsNow >= _ancientSouls * 1.2 + 5;

    private void Transcend()
    {
        _ancientSouls = AncientSoulsNow;
        _soulsSacrificed = Logs.Add(_soulsSacrificed, _souls);
        _souls = Logs.Nothing;
        _highestZone = 0;
        Transcensions++;
        _run = StartRun();
    }

    /// <summary>
    /// Gilds follow the best zone of this transcension: zone 150 gives 6, and below 100 there are
    /// none.
    /// </summary>
    private Run StartRun() =>
        new(_team, new Blessings(_souls, _ancientSouls), TranscendentPower, Math.Max((_highestZone - 90) / 10, 0));
}
