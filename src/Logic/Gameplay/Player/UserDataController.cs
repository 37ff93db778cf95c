using System.Globalization;
using Logic.Core;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>
/// The player's record: whoever asks about the save or changes it does so here. Most members read or write one field
/// of it. Points in time are milliseconds of the server clock.
/// </summary>
public sealed partial class UserDataController : BaseController
{
    public const float AD_BONUS_MULTIPLIER = 2;
    public const string SAVE_ORIGIN_PC_ID = "pc";
    public const string SAVE_ORIGIN_MOBILE_ID = "mobile";

    /// <summary>From this zone a player can still scroll down to the first ones.</summary>
    private const int FarthestWayBack = 10_000;

    private readonly UserDataModel _userData;
    private bool _isNewPlayer;

    static UserDataController() => FreshProcess.OnReset(() =>
    {
        _emailOnItsWay = null;
        _hasAppTrackingApproval = _requiresPrivacyConsent = false;
        _previousScoreSubmissionTime = 0;
    });

    public UserDataController(UserDataModel userData) => _userData = userData;

    private static long Now => ServerTimeKeeper.instance.timestamp;

    public override void Init()
    {
        _isNewPlayer = _userData.prevLoginTimestamp <= 0;
        Repair();
        SetEarliestVersion();
        if (string.IsNullOrEmpty(_userData.platform))
            _userData.platform = Platform.IsMobileDisplay() ? "mobile" : "web";

        UpdateCriticalHitMultiplier();
        UpdateHighestFinishedZone(_userData.highestFinishedZone);
        _userData.lastPrimalLevelChecked = Math.Min(_userData.lastPrimalLevelChecked, _userData.highestFinishedZone + 1);
    }

    private void Repair()
    {
        _userData.totalKills = Math.Max(0, _userData.totalKills);
        _userData.totalBossKills = Math.Max(0, _userData.totalBossKills);
        _userData.highestFinishedZone = Math.Clamp(_userData.highestFinishedZone, 0, int.MaxValue - 1);
        // A changed save can lie above the player's record, but from too far up nobody finds the way back.
        if (_userData.currentZoneHeight > Math.Max(_userData.highestFinishedZone, FarthestWayBack))
            _userData.currentZoneHeight = _userData.highestFinishedZone + 1;
        _userData.currentZoneHeight = Math.Max(1, _userData.currentZoneHeight);
        _userData.totalPlayTime = Math.Max(0, _userData.totalPlayTime);
    }

    private void SetEarliestVersion()
    {
        string text = Platform.GetBuildNumber();
        int build = text.Length == 0 ? 0 : int.Parse(text, CultureInfo.InvariantCulture);
        if (_isNewPlayer)
            _userData.earliestVersion = build;
        else if (_userData.earliestVersion <= 0)
            _userData.earliestVersion = build - 1;
    }

    public UserDataModel GetUserDataModel() => _userData;

    /// <summary>This save was started for the first time.</summary>
    public bool IsNewPlayer() => _isNewPlayer;

    public int GetEarliestVersion() => _userData.earliestVersion;

    /// <summary>Whether a save comes from a later build than this one, or from a tester.</summary>
    public bool IsInWrongVersion(UserDataModel userDataModel) =>
        userDataModel.isTestUser || userDataModel.IsFromNewerBuild;

    /// <summary>Where the save was first exported. It never changes.</summary>
    public void SetSaveOrigin()
    {
        if (string.IsNullOrEmpty(_userData.saveOrigin))
            _userData.saveOrigin = Platform.IsMobileHardware() ? SAVE_ORIGIN_MOBILE_ID : SAVE_ORIGIN_PC_ID;
    }

    public bool IsCheater() => _userData.isCheater;

    public bool IsDebugEnabled() => _userData.debug;

    public void EnableDebug()
    {
        _userData.debug = true;
        UserDataEvents.DebugEnabled();
    }

    /// <summary>Tells the analytics what happened and how far the player is.</summary>
    public void TrackEvent(string eventName, Dictionary<string, object>? parameters)
    {
        if (_userData.isCheater)
            return;
        parameters ??= [];
        parameters["highest_zone"] = _userData.highestFinishedZonePersist;
        parameters["rubies"] = _userData.rubies;
        parameters["heroSouls"] = _userData.heroSouls;
        parameters["currentZone"] = _userData.currentZoneHeight;
        GameEvents.TrackEvent(eventName, parameters);
    }
}
