using System.Globalization;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;

namespace Logic.Clans;

/// <summary>
/// The daily titan. All members hit the same one, each in a few short fights a day, and whoever took part gets hero souls
/// when it is dead.
/// </summary>
public sealed partial class GuildController
{
    public const int NUM_RAIDS_PER_DAY = 3;
    public const int RAID_COOLDOWN = 3_600_000;

    private const int TestTitanLevel = 150;

    private GuildRaidModel? _legacyRaidInfo;
    private GuildRaidModel? _yesterdayRaidInfo;
    private Dictionary<string, string>? _todaysLegacyRaidTotalDamage;
    private Dictionary<string, string>? _yesterdayTitanHealthInfo;
    private long _yesterdayTitanHealthInfoUpdatedTime;

    public void LoadTodaysLegacyRaidInfo(GuildServerResult? callback) =>
        LoadRaid("getRaid.php", GetAuthParams(), callback, raid => _legacyRaidInfo = raid);

    public void LoadYesterdaysLegacyRaidInfo(GuildServerResult? callback) =>
        LoadRaid("getRaid.php", GetYesterdaysParams(), callback, raid => _yesterdayRaidInfo = raid);

    public void LoadLegacyImmortalHealth(GuildServerResult? callback) =>
        Ask<GuildServerResponseModel<Dictionary<string, string>>>(
            "getTitanHealth.php", GetAuthParams(), callback, answer => _todaysLegacyRaidTotalDamage = NoteUnansweredBlows(answer.result));

    public void LoadYesterdaysLegacyImmortalHealth(GuildServerResult? callback) =>
        Ask<GuildServerResponseModel<Dictionary<string, string>>>("getTitanHealth.php", GetYesterdaysParams(), callback, answer =>
        {
            _yesterdayTitanHealthInfo = answer.result;
            _yesterdayTitanHealthInfoUpdatedTime = GetCurrentTime();
        });

    public GuildRaidModel? GetTodaysLegacyRaidInfo() => _legacyRaidInfo;
    public GuildRaidModel? GetYesterdaysLegacyRaidInfo() => _yesterdayRaidInfo;
    public Dictionary<string, string>? GetTodaysLegacyRaidTotalDamage() => _legacyRaidInfo?.scores;
    public Dictionary<string, string>? GetYesterdaysLegacyRaidTotalDamage() => _yesterdayRaidInfo?.scores;
    public int NumMembersInYesterdaysLegacyRaid() => _yesterdayTitanHealthInfo?.Count ?? 0;
    public long GetYesterdayTitanHealthInfoUpdatedTime() => _yesterdayTitanHealthInfoUpdatedTime;

    /// <summary>The player's damage for each click on a titan.</summary>
    public BigNumber GetTitanDamage() => _userData.titanDamage;

    public BigNumber GetCurrentLegacyImmortalHealthRemaining() =>
        GetRemainingHealth(RaidFormulas.GetTitanLife(_legacyRaidInfo!.level), _legacyRaidInfo.scores);

    public string GetFormattedLegacyImmortalHealthText() =>
        NumericFuncs.Shorten(GetCurrentLegacyImmortalHealthRemaining())
        + " / "
        + NumericFuncs.Shorten(RaidFormulas.GetTitanLife(_legacyRaidInfo!.level));

    public int GetNumRaidsLeftToday()
    {
        if (!_serverTimeKeeper.IsToday(_userData.lastRaidTimestamp))
            _userData.numRaidsToday = 0;
        return NUM_RAIDS_PER_DAY - (int)_userData.numRaidsToday;
    }

    /// <summary>When the player may fight the titan again without paying. The moment may be long past.</summary>
    public long GetNextRaidTimestamp()
    {
        if (GetNumRaidsLeftToday() <= 0)
            return GetTomorrowsRaidStartTime();
        _userData.lastRaidTimestamp = Math.Min(_userData.lastRaidTimestamp, GetCurrentTime());
        return _serverTimeKeeper.IsToday(_userData.lastRaidTimestamp) ? _userData.lastRaidTimestamp + RAID_COOLDOWN : RAID_COOLDOWN;
    }

    /// <summary>A fight that was bought stays due when the clans' clock is put back.</summary>
    public bool HasClearedRaidCooldownWindow() =>
        GetNextRaidTimestamp() < GetCurrentTime() || GetCurrentTime() < _userData.purchasedTitanFightExpTime;

    public long GetAnotherRaidRubyCost() => Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.TITAN_FIGHT);

    /// <summary>Whoever has a free fight, or no titan to fight any more today, gets nothing for another one.</summary>
    public bool CanBuyTitanFight() =>
        IsFullClanMember() && GetTodaysLegacyRaidState() == LegacyRaidState.PurchaseRefight && GetRemainingTimeForRaidInMS() > 0;

    /// <summary>After a fight was bought: the next one is free at once.</summary>
    public void GetAnotherRaid()
    {
        if (_userData.numRaidsToday > 0)
            _userData.numRaidsToday--;
        _userData.lastRaidTimestamp = GetCurrentTime() - RAID_COOLDOWN;
        _userData.purchasedTitanFightExpTime = GetCurrentTime() + RAID_COOLDOWN;
    }

    public LegacyRaidState GetTodaysLegacyRaidState() =>
        _legacyRaidInfo is null ? LegacyRaidState.Unknown
        : GetCurrentLegacyImmortalHealthRemaining() <= 0
            ? GotTodaysRaidRewards() ? LegacyRaidState.WaitForNextRaid : LegacyRaidState.CollectRewards
        : HasClearedRaidCooldownWindow() ? LegacyRaidState.Fight
        : LegacyRaidState.PurchaseRefight;

    public LegacyRaidState GetYesterdaysLegacyRaidState() =>
        _yesterdayRaidInfo is null ? LegacyRaidState.Unknown
        : _yesterdayRaidInfo.level < 1 || NumMembersInYesterdaysLegacyRaid() == 0 || GetYesterdaysLegacyImmortalRewards().heroSouls <= 0
            ? LegacyRaidState.NotCompleted
        : GotYesterdaysRaidRewards() ? LegacyRaidState.WaitForNextRaid
        : LegacyRaidState.CollectRewards;

    /// <summary>Begins a fight, even when none is due yet: see <see cref="GetTodaysLegacyRaidState"/> first.</summary>
    /// <param name="useRubiesIfNeeded">Whether to buy the fight when none is due yet.</param>
    public void FightTitan(bool useRubiesIfNeeded)
    {
        if (_legacyRaidInfo is null || GetCurrentLegacyImmortalHealthRemaining() <= 0)
            return;
        bool isPurchase = useRubiesIfNeeded && !HasClearedRaidCooldownWindow();
        if (isPurchase && !Controllers.shopPurchaseController.PurchaseItem(RubyItemIds.TITAN_FIGHT, save: true))
            return;
        var fight = FightModel.GetTitanModel(_legacyRaidInfo.level, isPurchase, isTestFight: false);
        fight.startLife = GetCurrentLegacyImmortalHealthRemaining();
        GuildEvents.StartRaidFight(fight);
    }

    public void FightTestTitan()
    {
        var fight = FightModel.GetTitanModel(TestTitanLevel, isPurchasedFight: false, isTestFight: true);
        fight.startLife = RaidFormulas.GetTitanLife(TestTitanLevel);
        GuildEvents.StartRaidFight(fight);
    }

    private void LoadRaid(string target, Dictionary<string, string?> form, GuildServerResult? callback, Action<GuildRaidModel> onRaid) =>
        Ask<GuildServerResponseModel<GuildRaidInfoModel>>(target, form, callback, answer =>
        {
            answer.result.raid.getTimestamp = GetCurrentTime();
            onRaid(answer.result.raid);
        });

    /// <summary>
    /// The reward is paid once, and a blow that the server may not have heard of yet counts for it. It may also have heard, so
    /// nothing is added up.
    /// </summary>
    private Dictionary<string, string> NoteUnansweredBlows(Dictionary<string, string> damages)
    {
        string uid = _userData.uniqueId ?? "";
        foreach (var report in DamageReports.GetUnanswered(GetCurrentTime()).Where(report => report.Target == TitanReport && report.Uid == uid))
            if (new BigNumber(report.Damage) > new BigNumber(damages.GetValueOrDefault(uid, "0")))
                damages[uid] = report.Damage;
        return damages;
    }

    private Dictionary<string, string?> GetYesterdaysParams()
    {
        var form = GetAuthParams();
        form["timestamp"] = (GetCurrentTime() / 1000 - TimeFormatter.SECONDS_IN_DAY).ToString(CultureInfo.InvariantCulture);
        form["day"] = "yesterday";
        return form;
    }

    private static BigNumber GetRemainingHealth(BigNumber life, Dictionary<string, string> scores, string? uidToLeaveOut = null) =>
        RaidFormulas.GetLifeLeft(life, scores.Where(score => score.Key != uidToLeaveOut).Select(score => score.Value));
}
