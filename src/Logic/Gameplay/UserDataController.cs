/*
 * Declares the player's account, progress and login data that other controllers ask for; the
 * methods throw NotImplementedException, and only the bonus factor is a plain constant.
 */
using System.Globalization;
using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed partial class UserDataController : BaseController
{
    /// <summary>
    /// HandleTimeLapse divides by this while the bonus is active: 600 gold become 300.
    /// </summary>
    public const float AD_BONUS_MULTIPLIER = 2;

    public UserDataController(UserDataModel userData) { }

    public UserDataModel GetUserDataModel() => throw new NotImplementedException();
    public double GetActivityCount() => throw new NotImplementedException();
    public string GetUniqueId() => throw new NotImplementedException();
    public string GetPasswordHash() => throw new NotImplementedException();
    public void UpdatePrevLoginTime() => throw new NotImplementedException();
    public CultureInfo GetPlayerCultureInfo() => throw new NotImplementedException();
    public string GetLanguage() => throw new NotImplementedException();
    public void RefreshLanguage() => throw new NotImplementedException();
    public void ReportScores() => throw new NotImplementedException();
    public void SetSaveOrigin() => throw new NotImplementedException();
    public int GetHighestAvailableZoneLevel() => throw new NotImplementedException();
    /// <summary>
    /// The timelapse code starts one zone higher: with 41 finished, the walk begins in 42.
    /// </summary>
    public int GetHighestFinishedZone() => throw new NotImplementedException();
    public int GetHighestFinishedZonePersist() => throw new NotImplementedException();
    public int GetCurrentZoneHeight() => throw new NotImplementedException();
    public bool IsTranscendent() => throw new NotImplementedException();
    /// <summary>
    /// For a new player DoOfflineProgress pays nothing and increments the ad segment.
    /// </summary>
    public bool IsNewPlayer() => throw new NotImplementedException();
    public bool HasSeenSecondEmailPrompt() => throw new NotImplementedException();
    /// <summary>
    /// In milliseconds of the server clock; zero or less makes HandleTimeLapse call
    /// UpdatePrevLoginTime first.
    /// </summary>
    public long GetPrevLoginTimestamp() => throw new NotImplementedException();
    public BigNumber GetCurrentPrimalSouls() => throw new NotImplementedException();
    public void IncrementTotalTimePlayed(float seconds) => throw new NotImplementedException();
    public void IncrementTimelapseCount() => throw new NotImplementedException();
    public void ResetPreviousScoreSubmissionTime() => throw new NotImplementedException();
    /// <summary>
    /// Called twice in a time lapse, first for the finished zones and then for the rest.
    /// </summary>
    public void AddTotalKills(long killsToAdd) => throw new NotImplementedException();
}
