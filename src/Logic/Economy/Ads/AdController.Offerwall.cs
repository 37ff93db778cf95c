/*
 * Sorts the player into a spending status and decides from it which ways to the offerwall are
 * open. The constructor calls SetSpendingStatus only while the status is unknown, so status, day
 * and session count stay as they were at the start, even past midnight or after an ascension.
 * CanShowOfferwallUI combines them with the availability of the offerwall.
 */
namespace Logic.Economy;

/// <summary>Whom the offerwall is offered to, and where. That is settled once a start, so that it doesn't come and go.</summary>
public sealed partial class AdController
{
    /// <summary>21 May 2023, 7:00 UTC. Whoever began earlier has no offerwall but in the shop.</summary>
    public const long SPENDING_STATUS_TIMESTAMP = 1_684_652_400_000;

    private const int AscensionsOfExperts = 10;
    private const int StartsBetweenExplanations = 3;

    private static bool _debugEnabled;
    private static int _calendarDay;
    private static long _sessionCount;
    private static SpendingStatus _playerStatus;

    public void SetSpendingStatus()
    {
        _calendarDay = DateTime.UtcNow.DayOfYear;
        _sessionCount = _userDataModel.sessionCount;
        // The first match wins, so a purchase outweighs an early creation date, and both outweigh
        // the ascensions. Without either, 0 ascensions give FreshPlayer, 1 to 9 ExperiencedPlayer,
        // and 10 or more ExpertPlayer.
        _playerStatus = _userDataModel switch
        {
            { totalInAppPurchases: > 0 } => SpendingStatus.SpendingPlayer,
            { creationTimestamp: < SPENDING_STATUS_TIMESTAMP } => SpendingStatus.OldVersionPlayer,
            { numWorldResets: 0 } => SpendingStatus.FreshPlayer,
            { numWorldResets: < AscensionsOfExperts } => SpendingStatus.ExperiencedPlayer,
            _ => SpendingStatus.ExpertPlayer,
        };
    }

    /// <summary>
    /// Makes a spending player an experienced one, however many ascensions there were. Other
    /// statuses stay.
    /// </summary>
    public void ClearSpendingStatus()
    {
        if (IsSpendingPlayer())
            _playerStatus = SpendingStatus.ExperiencedPlayer;
    }

    public bool IsSpendingPlayer() => _playerStatus == SpendingStatus.SpendingPlayer;
    public bool IsOddNumberedCalendarDay() => _calendarDay % 2 == 1;

    /// <summary>For developers: opens every way to the offerwall.</summary>
    public void EnableDebug() => _debugEnabled = true;

    public bool CanShowOfferwallInShop() => CanShowOfferwallUI(OfferwallDisplayType.ButtonInShop);
    public bool CanShowOfferwallOnHUD() => CanShowOfferwallUI(OfferwallDisplayType.ButtonInHUD);
    public bool CanShowOfferwallExplanationPopup() => CanShowOfferwallUI(OfferwallDisplayType.ExplanationPopup);

    /// <summary>
    /// Debug mode skips every condition, even availability. Otherwise the shop needs availability
    /// alone, the HUD also an odd day of the year and an experienced or expert player, and the
    /// popup an expert on an odd day with a session count divisible by 3, such as 3, 6 or 9.
    /// </summary>
    public bool CanShowOfferwallUI(OfferwallDisplayType type) => _debugEnabled || _canShowOfferwall && type switch
    {
        OfferwallDisplayType.ButtonInShop => true,
        OfferwallDisplayType.ButtonInHUD => IsOddNumberedCalendarDay()
            && _playerStatus is SpendingStatus.ExperiencedPlayer or SpendingStatus.ExpertPlayer,
        _ => IsOddNumberedCalendarDay()
            && _playerStatus == SpendingStatus.ExpertPlayer
            && _sessionCount % StartsBetweenExplanations == 0,
    };
}
