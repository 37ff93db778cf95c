/*
 * Starts fights against immortals, takes in the result of each raid fight and reports its damage.
 * An immortal fight goes from StartImmortalFight through the StartRaidFight event to FinishRaid,
 * which records it and sends it with Report; then the raid is loaded again and the player's data
 * sent. Report also notes the damage in _newRaidInfo at once, so the screen need not wait for the
 * server. Retries and the bonus fight are checked for rubies beforehand but charged later. Since
 * the player may ascend in between, late steps go through Controllers.guildController instead of
 * this object.
 */
using System.Globalization;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;

namespace Logic.Clans;

/// <summary>Fights against immortals from their beginning, and the end of every raid fight.</summary>
public sealed partial class GuildController
{
    /// <summary>
    /// These targets also tell the kinds of report apart: NoteImmortalDamage and PayForFight
    /// compare with ImmortalReport.
    /// </summary>
    private const string TitanReport = "sendTitanDamage.php";
    private const string ImmortalReport = "sendNewImmortalDamage.php";

    public long GetRetryFightRubyCost() => Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.RETRY_IMMORTAL_FIGHT);
    public long GetNewImmortalBonusFightRubyCost() => Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.BONUS_IMMORTAL_FIGHT);
    /// <summary>
    /// The same conditions under which GetImmortalRaidState gives PurchaseBonusFight.
    /// </summary>
    public bool CanBuyBonusImmortalFight() => WasRaidSuccessful() && DidParticipateInNewImmortalFight() && !IsBonusAvailable();

    /// <param name="useRubiesToRetryIfNeeded">Whether to pay for another fight on the same day.</param>
    public void FightImmortal(bool useRubiesToRetryIfNeeded)
    {
        // The null check is needed because WasRaidSuccessful is also false without a raid, and the
        // fight model is built from _newRaidInfo.
        if (_newRaidInfo is not null && !WasRaidSuccessful())
            StartImmortalFight(isBonus: false, DidParticipateInNewImmortalFight(), useRubiesToRetryIfNeeded);
    }

    /// <inheritdoc cref="FightImmortal"/>
    public void FightBonusImmortal(bool useRubiesToRetryIfNeeded)
    {
        // Needs no null check: WasRaidSuccessful is true only when a raid is loaded.
        if (WasRaidSuccessful() && DidParticipateInNewImmortalFight() && IsBonusAvailable() && !IsBonusSuccessful())
            StartImmortalFight(isBonus: true, DidParticipateInBonusNewImmortalFight(), useRubiesToRetryIfNeeded);
    }

    public void FightTestImmortal(int level) => StartTestFight(level, isBonus: false);
    public void FightBonusTestImmortal() => StartTestFight(1, isBonus: true);

    /// <summary>For a member whose clan has won without them: it is enough to have been there.</summary>
    public void CheckInForNewImmortalRaid(GuildServerResult? callback)
    {
        // Returns without calling the callback.
        if (!WasRaidSuccessful())
            return;
        SendNewImmortalDamage(MakeNewImmortalFightModel(isBonus: false, isPurchased: false), success =>
        {
            // Asked when the first report is done. If the bonus immortal is beaten too, a second
            // report checks the player in there, and the callback hears about that one alone.
            if (IsBonusSuccessful())
                SendNewImmortalDamage(MakeNewImmortalFightModel(isBonus: true, isPurchased: false), callback);
            else
                callback?.Invoke(success);
        });
    }

    /// <summary>Opens the bonus fight for the clan. It is paid for once the server has opened it.</summary>
    public void SendBonusFightRequest(GuildServerResult? callback)
    {
        // Only a check. The rubies go in PayForBonusFight, so a refused request costs nothing.
        if (Controllers.shopPurchaseController.CanAffordItem(RubyItemIds.BONUS_IMMORTAL_FIGHT))
            Change("requestBonusFight.php", GetAuthParams(), callback, PayForBonusFight);
        else
            callback?.Invoke(false);
    }

    public void FinishRaid(FightModel fightModel)
    {
        // Asked first, because a test fight is built as an immortal fight as well and must not be
        // recorded or reported.
        if (fightModel.isTestFight)
            GuildEvents.RefreshGuildInfo();
        else if (fightModel.fightType == FightType.Immortal)
            FinishImmortalFight(fightModel);
        else
            FinishTitanFight(fightModel);

        // Raised after the fight is recorded, so listeners find the new numbers.
        GuildEvents.RaidFightEnded(fightModel);
        // Report drops the damage of a fight that ends after its raid, and this event lets the
        // player know.
        if (!fightModel.isTestFight && IsOver(fightModel))
            GuildEvents.FightFinishedAfterRaidEnded();
    }

    private static void PayForBonusFight() => Controllers.shopPurchaseController.PurchaseItem(RubyItemIds.BONUS_IMMORTAL_FIGHT, save: true);

    private void StartImmortalFight(bool isBonus, bool isRetry, bool canPay)
    {
        // Without leave to pay, a retry ends silently; the event below is for those who wanted to
        // pay and could not.
        if (isRetry && !canPay)
            return;
        // Another fight on the same day is paid for once the server counts it.
        if (isRetry && !Controllers.shopPurchaseController.CanAffordItem(RubyItemIds.RETRY_IMMORTAL_FIGHT))
        {
            UserDataEvents.InsufficientRubiesForTransaction();
            return;
        }
        // A retry is marked as purchased, which is what PayForFight later looks for.
        GuildEvents.StartRaidFight(MakeNewImmortalFightModel(isBonus, isRetry));
    }

    private void StartTestFight(int level, bool isBonus)
    {
        var fight = FightModel.GetNewImmortalFightModel(level, isBonus, isPurchasedFight: false, isTestFight: true);
        // The life is the full one for the given level, so no raid has to be loaded.
        fight.startLife = GetNewRaidImmortalMaxHealth(level);
        GuildEvents.StartRaidFight(fight);
    }

    /// <summary>What the player did before is not missing from the immortal's life: only the best fight counts.</summary>
    private FightModel MakeNewImmortalFightModel(bool isBonus, bool isPurchased)
    {
        var fight = FightModel.GetNewImmortalFightModel(_newRaidInfo!.level, isBonus, isPurchased, isTestFight: false);
        fight.weakness = _newRaidInfo.weakness;
        // With a life of 1,000, 300 done by others and 200 by the player, the fight starts at 700,
        // not 500. If the player now does 250, that takes the place of the 200.
        fight.startLife = isBonus
            ? GetCurrentBonusNewImmortalHealthRemaining(includePlayer: false)
            : GetCurrentNewImmortalHealthRemaining(includePlayer: false);
        return fight;
    }

    /// <summary>
    /// The moment of the end itself already counts as over.
    /// </summary>
    private bool IsOver(FightModel fight) => GetCurrentTime() >= fight.raidEndDate;

    private void FinishTitanFight(FightModel fight)
    {
        // A fight that lasted into the next day is none of that day's.
        GetNumRaidsLeftToday();
        // Keeps a late fight on its own day: with an end at 86,400,000, a fight finished at
        // 86,400,500 is stamped 86,399,999.
        _userData.lastRaidTimestamp = Math.Min(GetCurrentTime(), fight.raidEndDate - 1);
        _userData.numRaidsToday++;
        _userData.purchasedTitanFightExpTime = 0;
        // Dropped because the total held here lacks the fight just finished.
        _todaysLegacyRaidTotalDamage = null;

        var form = GetAuthParams();
        form["levelStarted"] = fight.startLevel.ToString(CultureInfo.InvariantCulture);
        form["levelReached"] = fight.curLevel.ToString(CultureInfo.InvariantCulture);
        form["purchasedFight"] = fight.isPurchasedFight ? "1" : "0";
        Report(TitanReport, form, fight, _ => GuildEvents.RefreshGuildInfo());
    }

    private void FinishImmortalFight(FightModel fight)
    {
        _userData.lastRaidAttemptTimestamp = GetCurrentTime();
        // Must come before the raid is loaded: OnNewRaidInfoReceived fills in the outcome only if
        // the recorded day is today.
        RecordNewImmortalRaidResults(fight);
        // The raid is loaded after the report, so that it shows this fight. The player may have ascended until then.
        SendNewImmortalDamage(fight, _ => Controllers.guildController.LoadNewRaidInfo(_ => OnImmortalDamageSent()));
    }

    /// <summary>
    /// Last link of the chain after an immortal fight. The clan info is refreshed whether or not
    /// the update succeeds.
    /// </summary>
    private static void OnImmortalDamageSent() =>
        Controllers.guildController.UpdatePlayerExtended(_ => GuildEvents.RefreshGuildInfo());

    private void SendNewImmortalDamage(FightModel fight, GuildServerResult? callback)
    {
        var form = GetAuthParams();
        form["level"] = fight.startLevel.ToString(CultureInfo.InvariantCulture);
        form["isBonusFight"] = fight.isBonusFight ? "true" : "";
        form["purchasedFight"] = fight.isPurchasedFight ? "1" : "0";
        Report(ImmortalReport, form, fight, callback);
    }

    private void Report(string target, Dictionary<string, string?> form, FightModel fight, GuildServerResult? callback)
    {
        if (IsOver(fight))
        {
            // Nothing is sent for a raid that is over, but the callback hears true so that the
            // steps waiting for it go on. True is therefore no proof that the server has counted
            // the damage.
            callback?.Invoke(true);
            return;
        }
        form["damageDone"] = fight.damageDone.ToRaidDamageString(fight.monsterKilled);
        // Has to happen before the report is built from the form, since a report can stay
        // unanswered and be kept for later.
        form.Remove("passwordHash");
        var report = new DamageReport(target, form, fight.raidEndDate);
        // Noted before sending, so the raid shows the fight at once. Titan reports pass through
        // here too and are ignored there.
        NoteImmortalDamage(report);
        DamageReports.Send(report, callback);
    }

    /// <summary>
    /// The time is certain once the lead of the server's clock is known.
    /// </summary>
    internal void SendUnansweredReports() => DamageReports.Update(GetCurrentTime(), isTimeCertain: _serverLead is not null);

    /// <summary>A titan's fight was paid for before it began.</summary>
    internal void PayForFight(DamageReport report)
    {
        // Titan fights, first fights and reports under another player id are not charged.
        bool isOwed = report.Target == ImmortalReport && report.IsPurchased && report.Uid == _userData.uniqueId;
        // The rubies may have been spent since the fight began; then nothing is taken.
        if (isOwed && Controllers.shopPurchaseController.CanAffordItem(RubyItemIds.RETRY_IMMORTAL_FIGHT))
            Controllers.shopPurchaseController.PurchaseItem(RubyItemIds.RETRY_IMMORTAL_FIGHT, save: true);
    }

    /// <summary>Adds what the server may not have heard yet to the picture that it gave of today's immortal.</summary>
    private void NoteImmortalDamage(DamageReport report)
    {
        if (_newRaidInfo is null || report.Target != ImmortalReport || report.Uid != _userData.uniqueId)
            return;
        var scores = report.IsBonusFight ? _newRaidInfo.bonusScores : _newRaidInfo.scores;
        // Compares numbers, since as text "9" would beat "10". Keeping the better score also means
        // that noting a report twice changes nothing, which matters because OnNewRaidInfoReceived
        // notes unanswered ones again.
        if (!scores.TryGetValue(report.Uid!, out string? best) || new BigNumber(report.Damage) > new BigNumber(best))
            scores[report.Uid!] = report.Damage;
        // Nobody shall pay to fight a dead immortal again.
        bool isBeaten = GetRemainingHealth(GetImmortalLife(), scores) <= 0;
        // Or-ed in, so a win that the server has told is never taken back by this sum.
        if (report.IsBonusFight)
            _newRaidInfo.isBonusSuccessful |= isBeaten;
        else
            _newRaidInfo.isSuccessful |= isBeaten;
    }

    private void RecordNewImmortalRaidResults(FightModel fight)
    {
        var results = _userData.newImmortalResults;
        // The first fight of another day clears the old record before anything is compared;
        // otherwise yesterday's best would stand as today's.
        if (results.lastRaidStartDate != fight.raidStartDate)
        {
            results.lastRaidStartDate = fight.raidStartDate;
            results.didBonusFight = false;
            results.mostDamageDealt = 0;
            // Outcome not known yet; OnNewRaidInfoReceived turns it into 1 or 0.
            results.result = results.bonusResult = -1;
        }
        results.level = fight.curLevel;
        results.lastDamageDealt = fight.damageDone;
        results.lastTimeDamageSent = GetCurrentTime();
        // Once set it stays for the day, even if a normal fight is recorded afterwards.
        results.didBonusFight |= fight.isBonusFight;
        // After fights of 300 and then 200, the last damage is 200 and the most is still 300.
        if (fight.damageDone > results.mostDamageDealt)
            results.mostDamageDealt = fight.damageDone;
    }
}
