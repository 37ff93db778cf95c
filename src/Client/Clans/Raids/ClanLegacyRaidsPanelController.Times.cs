using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>How long the raid lasts, and how long until the next fight. When one of them is over, everything is asked anew.</summary>
public sealed partial class ClanLegacyRaidsPanelController
{
    private const int MillisecondsBetweenTimes = 250;

    private long _tomorrowsRaidStartTime = -1;
    private long _timestampInQuarterSeconds;

    protected override void OnUpdate()
    {
        Controllers.clanRaidPoller.ClearPendingLegacyRaidRewards();
        long now = Clan.GetCurrentTime(), tick = now / MillisecondsBetweenTimes;
        if (_state == LegacyRaidState.Unknown || tick == _timestampInQuarterSeconds)
            return;
        _timestampInQuarterSeconds = tick;

        long previous = _tomorrowsRaidStartTime;
        _tomorrowsRaidStartTime = Clan.GetTomorrowsRaidStartTime();
        long timeToNextFight = _state == LegacyRaidState.PurchaseRefight ? Clan.GetNextRaidTimestamp() - now : 0;
        if (previous > 0 && previous != _tomorrowsRaidStartTime || timeToNextFight < 0)
        {
            Refresh();
            return;
        }
        Show(timeRemainingTF, TTexts.time_left_s.Localize(TimeFormatter.FormatTimeMS(Clan.GetRemainingTimeForRaidInMS())));
        UpdateButtonState();
        if (_state == LegacyRaidState.PurchaseRefight)
            Show(nextFightTF, NTexts.next_fight_in_s.Localize(TimeFormatter.FormatTimeMS(timeToNextFight)));
    }

    /// <summary>No fight starts in the last second of a raid day.</summary>
    private void UpdateButtonState() => actionButton.Toggle(
        _state is not (LegacyRaidState.Fight or LegacyRaidState.PurchaseRefight) || Clan.GetRemainingTimeForRaidInMS() > 1000);
}
