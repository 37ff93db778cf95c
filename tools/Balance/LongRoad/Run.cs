namespace Balance.LongRoad;

/// <summary>One world, from the first coin to the ascension.</summary>
internal sealed class Run
{
    // A monster that takes longer than this is left for later.
    private const double LongestFight = 20;

    // What the player's own clicks do before anybody is hired.
    private static readonly double _bareHands = Math.Log10(5);

    private readonly HeroTeam _team;
    private readonly Blessings _blessings;
    private readonly Lands _lands;
    private readonly double _transcendentPower;
    private readonly int _gilds;
    private HeroTeam.Strength _strength;

    public Run(HeroTeam team, Blessings blessings, double transcendentPower, int gilds)
    {
        _team = team;
        _blessings = blessings;
        _lands = new Lands(blessings);
        _transcendentPower = transcendentPower;
        _gilds = gilds;
        Zone = blessings.StartingZone + 1;
        BuyHeroes();
    }

    /// <summary>The first zone that is not finished.</summary>
    public int Zone { get; private set; }

    /// <summary>All that was found, as a logarithm.</summary>
    public double Gold { get; private set; } = Logs.Nothing;

    public double Souls { get; private set; } = Logs.Nothing;
    public int NewestHero => _strength.Newest;

    private double Damage => Logs.Add(
        _strength.Damage + _blessings.Damage + _blessings.GetGilds(_gilds),
        _bareHands + _blessings.Damage);

    /// <param name="buysHeroes">Nobody buys anything while the player is away.</param>
    public void Play(double seconds, bool buysHeroes)
    {
        while (seconds > 0)
        {
            if (buysHeroes)
                BuyHeroes();
            double damage = Damage;
            int boss = (Zone + 4) / 5 * 5;
            seconds -= CanFinish(boss, damage)
                ? GoOn(FindLastEasyBoss(boss, damage), damage, seconds)
                : CollectGold(damage, seconds, buysHeroes);
        }
    }

    private void BuyHeroes() => _strength = _team.GetStrength(Gold + _blessings.Discount);

    private bool CanFinish(int boss, double damage) =>
        Math.Pow(10, _lands.GetBossLife(boss) - damage) < _lands.GetBossSeconds(boss)
        && Math.Pow(10, _lands.GetLife(boss - 1) - damage) < LongestFight;

    /// <summary>Many zones at once where every monster falls with the first blow.</summary>
    private int FindLastEasyBoss(int boss, double damage)
    {
        int zones = Math.Max(boss / 200 / 5 * 5, 5);
        while (zones > 5 && _lands.GetBossLife(boss + zones) > damage - 2)
            zones = zones / 10 * 5;
        return zones > 5 ? boss + zones : boss;
    }

    private double GoOn(int lastBoss, double damage, double seconds)
    {
        double fight = Math.Pow(10, _lands.GetLife(lastBoss) - damage);
        double monsters = _lands.CountMonsters(lastBoss);
        double ordinary = monsters * (fight + Lands.SecondsBetweenMonsters);
        double bossFight = Math.Pow(10, _lands.GetBossLife(lastBoss) - damage) + Lands.SecondsBetweenMonsters;
        double secondsForFive = 4 * ordinary + bossFight;

        int zones = lastBoss + 1 - Zone;
        double needed = zones / 5.0 * secondsForFive;
        if (needed > seconds)
        {
            // Only as far as the time lasts.
            lastBoss = Zone - 1 + (int)(zones * seconds / needed) / 5 * 5;
            if (lastBoss < Zone)
            {
                Earn(_lands.GetGold(Zone) + Math.Log10(monsters * seconds / ordinary));
                return seconds;
            }
            needed = (lastBoss + 1 - Zone) / 5.0 * secondsForFive;
        }

        // The zones before pay less and less.
        double share = Math.Min(lastBoss + 1 - Zone, 8);
        Earn(_lands.GetGold(lastBoss) + Math.Log10(monsters * share * 0.8));
        for (int boss = Math.Max((Zone + 4) / 5 * 5, lastBoss - 2000); boss <= lastBoss; boss += 5)
            Souls = Logs.Add(Souls, _lands.GetPrimalSouls(boss, _transcendentPower));
        Zone = lastBoss + 1;
        return needed;
    }

    private double CollectGold(double damage, double seconds, bool buysHeroes)
    {
        int zone = FindZoneToCollect(damage);
        double fight = Math.Pow(10, _lands.GetLife(zone) - damage);
        double goldEachSecond = _lands.GetGold(zone) + _strength.Gold - Math.Log10(fight + Lands.SecondsBetweenMonsters);
        // A tenth more gold buys a little more damage.
        double spent = buysHeroes ? Math.Min(Math.Max(Math.Pow(10, Gold - 1 - goldEachSecond), 0.01), seconds) : seconds;
        Earn(goldEachSecond - _strength.Gold + Math.Log10(spent));
        return spent;
    }

    private void Earn(double gold) => Gold = Logs.Add(Gold, gold + _strength.Gold);

    /// <summary>The last zone whose monsters fall within two seconds.</summary>
    private int FindZoneToCollect(double damage)
    {
        int low = 1;
        int high = Math.Max(Zone, 2);
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (_lands.GetLife(middle) <= damage + 0.3)
                low = middle;
            else
                high = middle;
        }
        return low % 5 == 0 ? low - 1 : low;
    }
}
