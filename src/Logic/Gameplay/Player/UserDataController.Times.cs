using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>When things happened, and for how long the player has played.</summary>
public sealed partial class UserDataController
{
    /// <summary>When the save last was the one played on.</summary>
    public long GetUnixTimestamp() => _userData.unixTimestamp;

    /// <summary>Of two saves the one with the higher count is the newer one.</summary>
    public double GetActivityCount() => _userData.activityCount;

    public void UpdateActiveTime(bool incrementActivityCount)
    {
        _userData.unixTimestamp = Now;
        if (incrementActivityCount)
            _userData.activityCount++;
    }

    public long GetCreationTimestamp() => _userData.creationTimestamp;
    public long GetMIllisecondsSincePlayerCreated() => Now - _userData.creationTimestamp;
    public long GetSecondsSincePlayerCreated() => GetMIllisecondsSincePlayerCreated() / 1000;
    public long GetMinutesSincePlayerCreated() => GetMIllisecondsSincePlayerCreated() / 60_000;

    /// <summary>When this ascension began.</summary>
    public long GetStartTimestamp() => _userData.startTimestamp;

    public long GetTranscensionTimestamp() => _userData.transcensionTimestamp;

    public long GetPrevLoginTimestamp() => _userData.prevLoginTimestamp;
    public void UpdatePrevLoginTime() => _userData.prevLoginTimestamp = ServerTimeKeeper.instance.leavingTimestamp;

    public long GetSessionCount() => _userData.sessionCount;
    public long GetNumUniqueDaysPlayed() => _userData.numUniqueDaysPlayed;

    public long GetLastMiniGameStartTime() => _userData.lastMiniGameStartTime;
    public void RecordMinigameStartTime() => _userData.lastMiniGameStartTime = Now;

    public void IncrementTotalTimePlayed(float seconds) => _userData.totalPlayTime += seconds;
    public TimeSpan GetTotalTimePlayed() => TimeSpan.FromSeconds(_userData.totalPlayTime);
    public void IncrementTimelapseCount() => _userData.timelapses++;

    /// <summary>Brings the skills closer to their next use, as if some hours had passed.</summary>
    public void RefreshCooldowns(float hours, bool excludeDarkRitual)
    {
        long milliseconds = (long)(hours * 3600f * 1000f);
        foreach (uint skill in _userData.skillCooldowns.Keys.ToArray())
        {
            if (skill != SkillsController.DARK_RITUAL || !excludeDarkRitual)
                _userData.skillCooldowns[skill] -= milliseconds;
        }
    }
}
