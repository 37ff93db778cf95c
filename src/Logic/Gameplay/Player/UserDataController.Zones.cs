using Logic.Progression;

namespace Logic.Gameplay;

/// <summary>How far the player has come: in this ascension, in this era and ever.</summary>
public sealed partial class UserDataController
{
    private const int OldLifeFormulaLastZone = 500;

    /// <summary>Brings all records up to a finished zone.</summary>
    /// <returns>The highest one of this ascension.</returns>
    public int UpdateHighestFinishedZone(int zoneLevel)
    {
        ref int eraRecord = ref _userData.transcendent
            ? ref _userData.transcendentHighestFinishedZone
            : ref _userData.pretranscendentHighestFinishedZone;
        bool isRecord = Raise(ref _userData.highestFinishedZone, zoneLevel) | Raise(ref eraRecord, zoneLevel);

        bool isLifetimeRecord = Raise(ref _userData.highestFinishedZonePersist, zoneLevel);
        if (isLifetimeRecord)
        {
            if (zoneLevel == 1)
                TrackEvent("step_020_finished_first_zone", null);
            Controllers.sessionNotificationsController.CheckHighestZoneFinished();
            SubmitHighestZoneReached();
        }
        if (isRecord || isLifetimeRecord)
            Controllers.achievementsController.CheckAchievements(AchievementFlags.ZONES);
        return _userData.highestFinishedZone;
    }

    private static bool Raise(ref int record, int value)
    {
        if (value <= record)
            return false;
        record = value;
        return true;
    }

    /// <summary>The highest zone finished in this ascension.</summary>
    public int GetHighestFinishedZone() => _userData.highestFinishedZone;

    /// <summary>The highest zone finished since the last transcension.</summary>
    public int GetHighestFinishedZonePersist() => _userData.highestFinishedZonePersist;

    public int GetTranscendentHighestFinishedZone() => _userData.transcendentHighestFinishedZone;
    public int GetPretranscendentHighestFinishedZone() => _userData.pretranscendentHighestFinishedZone;
    public int GetHighestAvailableZoneLevel() => _userData.highestFinishedZone + 1;
    public ZoneModel GetHighestZone() => Controllers.zoneController.GetZoneByHeight(GetHighestAvailableZoneLevel(), null);

    public int GetCurrentZoneHeight() => _userData.currentZoneHeight;
    public void SetZoneHeight(int height) => _userData.currentZoneHeight = height;

    /// <summary>Monsters are stronger for those who go beyond zone 500 without ever having transcended.</summary>
    public bool UseOldMonsterLifeFormula() =>
        !_userData.transcendent && _userData.highestFinishedZonePersist > OldLifeFormulaLastZone;

    public int GetLifeFormulaZoneThreshold() => OldLifeFormulaLastZone;

    public bool IsTranscendent() => _userData.transcendent;
    public int GetNumTranscensions() => _userData.numberOfTranscensions;
    public double GetNumAscensionsThisTranscension() => _userData.numAscensionsThisTranscension;

    /// <summary>The number of all ascensions ever.</summary>
    public double GetNumWorldResets() => _userData.numWorldResets;
}
