/*
 * Holds the server's picture of today's immortal in _newRaidInfo and works out from it the
 * player's next step, the life left and the texts for it. LoadNewRaidInfo replaces the picture
 * through OnNewRaidInfoReceived, which puts damage reports that are still unanswered back on top.
 * The prizes of past days take a path of their own: LoadNewRaidResultsForLastWeek asks for them
 * and AddPrizes books them as pending, to be paid out by CollectPendingRaidRewards. The simple
 * getters can be called before a raid is loaded, but the ones about life need _newRaidInfo to be
 * there.
 */
using System.Globalization;
using Logic.Core;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Clans;

/// <summary>
/// The daily immortal, and the bonus fight after it. Each member's best fight counts. Whoever took part gets immortal
/// souls and rubies when it is beaten.
/// </summary>
public sealed partial class GuildController
{
    private GuildRaidModel? _newRaidInfo;
    private GuildPrizeInfoModel? _immortalPrizes;

    public void LoadNewRaidInfo(GuildServerResult? callback) =>
        LoadRaid("getNewRaid.php", GetAuthParams(), callback, OnNewRaidInfoReceived);

    public void LoadNewRaidResultsForLastWeek(GuildServerResult? callback)
    {
        // Dropped before asking, so HasPrizesForTodaysImmortalRaid says no until a new answer is
        // in.
        _immortalPrizes = null;
        var form = GetAuthParams();
        form["lastRaidChecked"] = _userData.lastRaidRewardCheckTimestamp.ToString(CultureInfo.InvariantCulture);
        form["lastBonusChecked"] = _userData.lastBonusRewardCheckTimestamp.ToString(CultureInfo.InvariantCulture);
        Ask<GuildServerResponseModel<GuildPrizeInfoModel>>(
            "getNewRaidRewards.php", form, callback, answer => OnLastWeeksRaidResultsLoaded(answer.result));
    }

    public GuildRaidModel? GetNewRaidModel() => _newRaidInfo;
    /// <summary>
    /// Without a loaded raid this says 1 and the flags below say false, which looks like an
    /// unbeaten first raid. Whoever has to tell the two apart must check for null, as
    /// GetImmortalRaidState does.
    /// </summary>
    public int GetRaidLevel() => _newRaidInfo?.level ?? 1;
    public bool WasRaidSuccessful() => _newRaidInfo?.isSuccessful ?? false;
    public bool IsBonusAvailable() => _newRaidInfo?.isBonusAvailable ?? false;
    public bool IsBonusSuccessful() => _newRaidInfo?.isBonusSuccessful ?? false;
    /// <summary>
    /// This is the model's own dictionary of damage by player id, the one that NoteImmortalDamage
    /// writes to, so a change made by a caller would change the life left.
    /// </summary>
    public Dictionary<string, string>? GetImmortalDamageScores() => _newRaidInfo?.scores;
    public Dictionary<string, string>? GetImmortalBonusDamageScores() => _newRaidInfo?.bonusScores;

    public bool DidParticipateInNewImmortalFight() => HasPlayer(GetImmortalDamageScores());
    public bool DidParticipateInBonusNewImmortalFight() => HasPlayer(GetImmortalBonusDamageScores());

    /// <summary>
    /// The questions go in the order in which a day unfolds, and each one relies on the answers
    /// before it. With the immortal beaten, the player in its scores, the bonus opened but not
    /// beaten and no bonus score of the player's, the result is BonusFight.
    /// </summary>
    public ImmortalRaidState GetImmortalRaidState()
    {
        if (_newRaidInfo is null)
            return ImmortalRaidState.Unknown;
        if (!WasRaidSuccessful())
            return DidParticipateInNewImmortalFight() ? ImmortalRaidState.RetryFight : ImmortalRaidState.Fight;
        // Comes before the bonus questions because FightBonusImmortal and CanBuyBonusImmortalFight
        // also ask for a part in the first fight.
        if (!DidParticipateInNewImmortalFight())
            return ImmortalRaidState.CheckIn;
        if (!IsBonusAvailable())
            return ImmortalRaidState.PurchaseBonusFight;
        if (!IsBonusSuccessful())
            return DidParticipateInBonusNewImmortalFight() ? ImmortalRaidState.RetryBonusFight : ImmortalRaidState.BonusFight;
        return DidParticipateInBonusNewImmortalFight() ? ImmortalRaidState.Completed : ImmortalRaidState.CheckInBonus;
    }

    public bool HasPrizesForTodaysImmortalRaid()
    {
        // The raid's end comes in milliseconds, the keys of the prizes are in seconds. With an end
        // at 1,000,000 s, a key of 913,600 is exactly a day before and still counts, while 913,599
        // does not.
        long end = GetTodaysRaidEndTimestamp() / 1000;
        return _immortalPrizes is not null
            && _immortalPrizes.completedRaids.Keys.Concat(_immortalPrizes.completedBonuses.Keys)
                .Any(time => end - time <= TimeFormatter.SECONDS_IN_DAY);
    }

    public BigNumber GetNewRaidImmortalMaxHealth(int level) => RaidFormulas.GetImmortalLife(level);

    /// <summary>
    /// For the player's own fight the id is handed on so that their score is left out of the sum;
    /// for display nobody is left out.
    /// </summary>
    public BigNumber GetCurrentNewImmortalHealthRemaining(bool includePlayer) =>
        GetRemainingHealth(GetImmortalLife(), _newRaidInfo!.scores, includePlayer ? null : _userData.uniqueId);

    public BigNumber GetCurrentBonusNewImmortalHealthRemaining(bool includePlayer) =>
        GetRemainingHealth(GetImmortalLife(), _newRaidInfo!.bonusScores, includePlayer ? null : _userData.uniqueId);

    public string GetFormattedCurrentLifeText() => WasRaidSuccessful()
        ? DTexts.defeated_excl
        // Sums are rounded. Without a trace more, a life of 1 would show as 0.9999.
        : DescribeLife(NumericFuncs.ShortenForRaidHealth(GetCurrentNewImmortalHealthRemaining(includePlayer: true) + GetImmortalLife() * 1e-14));

    public string GetFormattedCurrentBonusFightLifeText() => IsBonusSuccessful()
        ? DTexts.defeated_excl
        : DescribeLife(NumericFuncs.Shorten(GetCurrentBonusNewImmortalHealthRemaining(includePlayer: true)));

    private BigNumber GetImmortalLife() => GetNewRaidImmortalMaxHealth(_newRaidInfo!.level);

    private string DescribeLife(string lifeLeft) =>
        CTexts.current_life_n_s_out_of_s.Localize(lifeLeft, NumericFuncs.Shorten(GetImmortalLife()));

    private bool HasPlayer(Dictionary<string, string>? scores) => scores?.ContainsKey(_userData.uniqueId ?? "") ?? false;

    private void OnNewRaidInfoReceived(GuildRaidModel raid)
    {
        // Has to be set before the loop, because NoteImmortalDamage writes into _newRaidInfo. That
        // is the same object as raid, so the results below already include the unanswered reports.
        _newRaidInfo = raid;
        foreach (var report in DamageReports.GetUnanswered(GetCurrentTime()))
            NoteImmortalDamage(report);

        var results = _userData.newImmortalResults;
        // The stored results belong to the day of the player's last immortal fight. If that was
        // not today, this raid's outcome must not be written over them.
        if (results.lastRaidStartDate != _serverTimeKeeper.todayStartTimestamp)
            return;
        results.result = raid.isSuccessful ? 1 : 0;
        results.bonusResult = raid.isBonusSuccessful ? 1 : 0;
    }

    /// <summary>
    /// The prizes and the times up to which the player is paid go into the same save. The server must not hear those
    /// times before.
    /// </summary>
    private void OnLastWeeksRaidResultsLoaded(GuildPrizeInfoModel prizes)
    {
        // Kept even when empty, which tells "asked, nothing there" from "not asked yet".
        _immortalPrizes = prizes;
        if (prizes.completedRaids.Count + prizes.completedBonuses.Count == 0)
            return;
        AddPrizes(prizes.completedRaids, ref _userData.lastRaidRewardCheckTimestamp);
        AddPrizes(prizes.completedBonuses, ref _userData.lastBonusRewardCheckTimestamp);
        SaveManager.Save(false);
    }

    private void AddPrizes(Dictionary<double, long> levelsByTime, ref double lastChecked)
    {
        foreach (long level in levelsByTime.Values)
        {
            // Main and bonus wins pay alike: level 1 gives 100 souls and 100 rubies, level 5 gives
            // 500 souls and 140 rubies.
            _userData.pendingImmortalSouls += level * 100;
            _userData.pendingRaidRubies += level * 10 + 90;
        }
        // The old time takes part in the maximum, so it can't move backwards, and an empty
        // dictionary leaves it as it was instead of making Max throw.
        lastChecked = levelsByTime.Keys.Append(lastChecked).Max();
    }
}
