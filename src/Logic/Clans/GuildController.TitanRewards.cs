using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Clans;

/// <summary>Hero souls for a dead titan: half of them for taking part, the other half by the share of the damage.</summary>
public sealed partial class GuildController
{
    public bool GotTodaysRaidRewards() => _userData.collectedRaidRewardDates.ContainsKey(GetDate(_legacyRaidInfo));
    public bool GotYesterdaysRaidRewards() => _userData.collectedRaidRewardDates.ContainsKey(GetDate(_yesterdayRaidInfo, daysAgo: 1));

    /// <summary>What collecting would bring now.</summary>
    public TitanReward GetCurrentLegacyImmortalRewards() => GetTitanReward(_legacyRaidInfo!.level, _todaysLegacyRaidTotalDamage);

    /// <inheritdoc cref="GetCurrentLegacyImmortalRewards"/>
    public TitanReward GetYesterdaysLegacyImmortalRewards() => GetTitanReward(_yesterdayRaidInfo!.level, _yesterdayTitanHealthInfo);

    /// <returns>Nothing when it was collected before.</returns>
    public TitanReward CollectTodaysLegacyRaidRewards() =>
        GotTodaysRaidRewards() ? default : Collect(GetCurrentLegacyImmortalRewards(), GetDate(_legacyRaidInfo));

    /// <inheritdoc cref="CollectTodaysLegacyRaidRewards"/>
    public TitanReward CollectYesterdaysLegacyRaidRewards() =>
        GotYesterdaysRaidRewards() ? default : Collect(GetYesterdaysLegacyImmortalRewards(), GetDate(_yesterdayRaidInfo, daysAgo: 1));

    public void CleanCollectedRaidRewardDates()
    {
        foreach (string date in _userData.collectedRaidRewardDates.Keys)
        {
            if (date != _serverTimeKeeper.todayYmd && date != _serverTimeKeeper.yesterdayYmd)
                _userData.collectedRaidRewardDates.Remove(date);
        }
    }

    /// <returns>The share of a titan's life that somebody has taken, from 0 to 1.</returns>
    public float GetPercentDamageDone(string id, int level, Dictionary<string, string>? damages)
    {
        var life = RaidFormulas.GetTitanLife(level);
        return life > 0 && damages?.GetValueOrDefault(id) is { } damage
            ? Math.Clamp((float)(new BigNumber(damage) / life).ToDouble(), 0, 1)
            : 0;
    }

    /// <summary>A raid that was loaded right before midnight stays that of its day.</summary>
    private string GetDate(GuildRaidModel? raid, int daysAgo = 0) =>
        _serverTimeKeeper.Ymd((raid?.getTimestamp ?? GetCurrentTime()) - daysAgo * ServerTimeKeeper.MS_IN_ONE_DAY);

    private TitanReward Collect(TitanReward reward, string date)
    {
        CleanCollectedRaidRewardDates();
        _userData.collectedRaidRewardDates[date] = true;
        Controllers.heroSoulsController.AddSouls(reward.heroSouls, true, true);
        SaveManager.Save(true);
        return reward;
    }

    private TitanReward GetTitanReward(int titanLevel, Dictionary<string, string>? damages)
    {
        float share = GetPercentDamageDone(_userData.uniqueId ?? "", titanLevel, damages);
        BigNumber worth = titanLevel;
        if (titanLevel >= 13)
            worth = (RaidFormulas.GetTitanLife(titanLevel) / (10_000.0 * titanLevel + 100_000)).Ceiling();
        worth *= 10;
        var souls = (worth * 0.05 + worth * (share * 0.5)).Ceiling();

        // Never much more than the player gets by ascending.
        var most = (_userData.totalHeroSoulsFromAscensions * 0.1).Ceiling();
        if (souls > most && souls > 4)
            souls = most < 4 ? 4 : most;
        return new TitanReward(souls.IsNotANumber() ? 0 : souls.Ceiling());
    }
}
