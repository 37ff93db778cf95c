using Logic.Core;

namespace Logic.Gameplay;

/// <summary>Finishes zone after zone for as long as the time lasts and adds up what they bring.</summary>
/// <param name="adBonusSeconds">How long an advertisement still doubles the gold.</param>
/// <param name="staysInZone">Finish the same zone again and again.</param>
internal sealed class ZoneWalk(
    TimelapseController costs, BigNumber dps, double seconds, double adBonusSeconds, bool staysInZone)
{
    /// <summary>A boss who falls at once still takes a moment, or staying with him would never end.</summary>
    private const double LeastSecondsWhenStaying = 0.5;

    private readonly UserDataController _player = Controllers.userDataController;

    /// <summary>Where the time ran out.</summary>
    public int Zone { get; private set; }

    public double SecondsLeft { get; private set; } = seconds;
    public double AdBonusSecondsLeft { get; private set; } = adBonusSeconds;
    public bool HasStayed { get; private set; }

    public BigNumber Gold { get; private set; }
    public BigNumber Souls { get; private set; }
    public int PrimalKills { get; private set; }
    public long Kills { get; private set; }

    /// <param name="progress">How much of the starting zone is done, from 0 to 1.</param>
    public void Run(int startingZone, float progress)
    {
        Zone = startingZone;
        double share = 1 - progress;
        while (true)
        {
            double zoneSeconds = costs.GetSecondsToFinishZone(Zone, dps, true).ToDouble() * share;
            if (staysInZone)
                zoneSeconds = Math.Max(zoneSeconds, LeastSecondsWhenStaying);
            if (zoneSeconds > SecondsLeft)
                return;

            long times = HasStayed ? CountEqualPasses(zoneSeconds) : 1;
            SecondsLeft = Math.Max(SecondsLeft - zoneSeconds * times, 0);
            FinishZone(zoneSeconds, share, times);
            share = 1;
        }
    }

    /// <summary>
    /// In years the same zone is finished a billion times, so passes that take as long and bring as much are reckoned
    /// together.
    /// </summary>
    private long CountEqualPasses(double zoneSeconds)
    {
        bool usesRespawns = TimelapseController.GetFasterRespawns() > 0 && !Controllers.zoneController.IsBossZone(Zone);
        return usesRespawns || AdBonusSecondsLeft > 0 ? 1 : Math.Max((long)(SecondsLeft / zoneSeconds), 1);
    }

    private void FinishZone(double zoneSeconds, double share, long times)
    {
        int kills = Controllers.zoneController.GetZoneMonsterRequirement(Zone);
        Kills += kills * times;
        if (!Controllers.zoneController.IsBossZone(Zone))
            Controllers.fasterMonsterRespawnController.UseFasterRespawn((int)(kills * share));

        Gold += AddAdBonus(GetGold(), zoneSeconds) * times;
        // A boss is primal only the first time he falls.
        if (!HasStayed && _player.IsPrimalLevel(Zone, true))
        {
            Souls += _player.GetPrimalHeroSoulRewards(Zone);
            PrimalKills++;
        }

        if (staysInZone)
            HasStayed = true;
        else
            Zone++;
    }

    /// <summary>With some ancients nearly all gold comes from treasure chests, which no boss zone has.</summary>
    private BigNumber GetGold()
    {
        var gold = costs.GetBaseGoldFromFinishingZone(Zone);
        return Controllers.zoneController.IsBossZone(Zone) ? gold : gold * _player.GetMeanTreasureChestFactor(Zone);
    }

    private BigNumber AddAdBonus(BigNumber gold, double zoneSeconds)
    {
        if (AdBonusSecondsLeft <= 0)
            return gold;
        if (AdBonusSecondsLeft >= zoneSeconds)
        {
            AdBonusSecondsLeft -= zoneSeconds;
            return gold * UserDataController.AD_BONUS_MULTIPLIER;
        }

        gold *= 1 + AdBonusSecondsLeft / zoneSeconds;
        AdBonusSecondsLeft = 0;
        return gold;
    }
}
