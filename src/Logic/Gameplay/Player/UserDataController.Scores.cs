/*
 * Reports scores by raising GameEvents, in two ways. SubmitHighestZoneReached sends a new record
 * but is throttled, while ReportScores sends at once and leaves the throttle's time untouched.
 * Both skip cheaters and end in ReportHighestZone, which does nothing outside Android and iOS.
 */
using Logic.Content;
using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>The leaderboards of the phones' game services.</summary>
public sealed partial class UserDataController
{
    private const string HighestZoneBoard = "highest_zone";
    private const long MinMSBetweenSubmissions = 5000;

    /// <summary>
    /// Static, so all controllers share one throttle, and it isn't kept in the save.
    /// </summary>
    private static long _previousScoreSubmissionTime;

    /// <summary>Lets the next record be reported however soon it comes.</summary>
    public void ResetPreviousScoreSubmissionTime() => _previousScoreSubmissionTime = 0;

    private void SubmitHighestZoneReached()
    {
        // After a submission at 10,000 ms, one at 14,999 is dropped and one at 15,000 goes out. A
        // dropped record isn't queued; the next report sends the highest zone by then.
        if (_userData.isCheater || Now - _previousScoreSubmissionTime < MinMSBetweenSubmissions)
            return;
        _previousScoreSubmissionTime = Now;
        ReportHighestZone();
    }

    public void ReportScores()
    {
        if (_userData.isCheater)
            return;
        if (Platform.IsIOS())
        {
            GameEvents.ReportScore("monster_kills", NumericFuncs.ToLong(_userData.totalKills));
            GameEvents.ReportScore("world_ascensions", NumericFuncs.ToLong(_userData.numWorldResets));
            GameEvents.ReportScore("total_relics_found", _userData.totalRelicsReceived);
        }
        ReportHighestZone();
    }

    private void ReportHighestZone()
    {
        if (Platform.IsAndroid())
            GameEvents.ReportScore(Deployment.Current.AndroidHighestZoneLeaderboard, _userData.highestFinishedZonePersist);
        else if (Platform.IsIOS())
            GameEvents.ReportScore(HighestZoneBoard, _userData.highestFinishedZonePersist);
    }
}
