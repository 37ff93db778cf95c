using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;
using TallowmereSdk;

namespace Client.Services;

/// <summary>
/// Keeps a copy of the game in the player's account. It has no timer: every save of the game asks whether a backup is
/// due. What it knows of this machine lies in the preferences, which cloud save is the game's own lies in the save.
/// </summary>
public static partial class CloudBackupService
{
    public const int IntervalSeconds = 300;

    private const long IntervalMs = IntervalSeconds * 1000;
    private const float SecondsToLeave = 2;

    private static bool _initialized;
    private static bool _uploading;
    private static bool _isQuitting;
    private static bool _forceRequested;

    /// <summary>The server refuses what we send: no more of it until somebody signs in, makes room, asks for it or imports a game.</summary>
    private static bool _haltedForSession;
    private static int _imports;
    private static long _nextAllowedAtMs;
    private static long _nextEmailCheckMs;
    private static User? _user;
    private static string? _userToken;

    static CloudBackupService() => FreshProcess.OnReset(Clear);

    public static event Action? StatusChanged;

    public static CloudBackupStatus Status { get; private set; }

    /// <summary>A backup is wanted.</summary>
    public static bool IsPending { get; private set; }

    public static bool IsEmailUnverified => Status == CloudBackupStatus.NeedsEmailVerification
        || CurrentUser is { IsEmailVerified: false } || AuthHandler.user is { IsEmailVerified: false };

    /// <summary>A profile says nothing about who has signed in since.</summary>
    private static User? CurrentUser => _userToken == Tallowmere.AuthToken ? _user : null;

    /// <summary>The time by the machine's clock, which goes on without any server.</summary>
    private static long NowMs => (Tallowmere.IsInitialized ? Tallowmere.Config.Host.Clock : TimeProvider.System).GetUtcNow().ToUnixTimeMilliseconds();

    public static void Init()
    {
        if (_initialized)
            return;
        _initialized = true;
        LoadPrefs();
        GameEvents.GameSaved += OnGameSaved;
        GameEvents.GameStarted += TryShowPendingConflict;
        GameEvents.GameImported += OnGameImported;
        GameEvents.GameReset += ForgetRow;
        Tallowmere.AuthTokenChanged += (_, _) => OnAuthTokenChanged();
        TallowmereAuthEvents.UserRetrieved += OnUserRetrieved;
        Controllers.AddInitListener(OnControllersInitialized, true);
    }

    public static bool HasSession() => Tallowmere.IsInitialized && !string.IsNullOrEmpty(Tallowmere.AuthToken);

    /// <param name="force">Whether to back up now, however long ago the last time was.</param>
    public static void RequestBackup(bool force, bool evenIfUnchanged)
    {
        if (!_initialized)
            return;
        if (evenIfUnchanged)
            _lastSignature = null;
        SetPending(true);
        TryUpload(force);
    }

    public static void OnAppPaused()
    {
        if (Platform.IsMobileDisplay())
            RequestBackup(true, false);
    }

    /// <summary>The window closes. What takes too long is made up for at the next start.</summary>
    public static void OnQuitting()
    {
        _isQuitting = true;
        RequestBackup(true, false);
        if (_uploading)
            Stage.Current.Tasks.Finish(() => !_uploading, TimeSpan.FromSeconds(SecondsToLeave));
        LeaveConflictToNextStart();
        SaveManager.WaitForDisk();
    }

    /// <summary>Backs up at once, changed or not, after whatever is on its way already.</summary>
    /// <returns>Whether the cloud holds the game now.</returns>
    public static async Task<bool> UploadNowAsync()
    {
        if (!_initialized)
            return false;
        _lastSignature = null;
        _nextEmailCheckMs = 0; // The player may have verified the address just now.
        SetPending(true);
        while (_uploading)
            await Stage.Current.Tasks.NextFrame();
        _haltedForSession = false;
        if (!IsEligible(out var reason))
        {
            SetStatus(reason);
            return false;
        }
        await UploadAsync(isAsked: true);
        return Status == CloudBackupStatus.Idle;
    }

    private static void TryUpload(bool force)
    {
        if (!IsPending)
            return;
        if (_uploading)
            _forceRequested |= force;
        else if (!IsEligible(out var reason))
            SetStatus(reason);
        else if (force || !HasToWaitUntil(_nextAllowedAtMs))
            Stage.Current.Tasks.Forget(UploadAsync(isAsked: false));
        else
            SetStatus(CloudBackupStatus.Pending);
    }

    /// <summary>Nothing waits for longer than the interval, so a time further away comes from a date that was set back since.</summary>
    private static bool HasToWaitUntil(long time) => time - NowMs is > 0 and <= IntervalMs;

    private static bool IsEligible(out CloudBackupStatus reason)
    {
        reason =
            Platform.IsKidFriendlyModeEnabled() || Platform.GetHostSite() == HostSites.QUORBIT || !Tallowmere.IsInitialized ? CloudBackupStatus.Disabled
            : !Controllers.initialized ? CloudBackupStatus.Pending
            : SaveManager.loadError ? CloudBackupStatus.Disabled
            : !HasSession() ? CloudBackupStatus.NeedsLogin
            : _haltedForSession ? Status
            : CurrentUser is { IsEmailVerified: false } && HasToWaitUntil(_nextEmailCheckMs) ? CloudBackupStatus.NeedsEmailVerification
            : !Tallowmere.IsOnline ? CloudBackupStatus.Offline
            : CloudBackupStatus.Idle;
        return reason == CloudBackupStatus.Idle;
    }

    private static void OnControllersInitialized()
    {
        Controllers.RemoveInitListener(OnControllersInitialized);
        if (!HasSession())
            SetStatus(CloudBackupStatus.NeedsLogin);
        else // Nothing to send costs nothing, and tells whether another machine has gone on with the game.
            RequestBackup(force: GetSignature() == _lastSignature, evenIfUnchanged: false);
    }

    private static void OnGameSaved()
    {
        if (_isQuitting) // The last backup was asked for already.
            return;
        RequestBackup(false, false);
        Stage.Current.Tasks.NextFrame(TryShowPendingConflict); // If there is one: the last save is written in a window that closes.
    }

    private static void OnGameImported()
    {
        _imports++;
        ForgetRow();
        _conflictsNotified.Clear(); // What other machines save from now on is news again.
        _haltedForSession = false; // This game may have a cloud save where the last one found no room.
        RequestBackup(true, false);
    }

    private static void OnAuthTokenChanged()
    {
        ForgetRow();
        (_user, _userToken) = (null, null);
        _forceRequested = _haltedForSession = false;
        _failedAttempts = 0;
        _nextAllowedAtMs = _nextEmailCheckMs = 0;
        if (HasSession())
        {
            Write("Session started, backing up now.");
            RequestBackup(true, false);
        }
        else
        {
            Write("Session ended.");
            SetPending(false);
            SetStatus(CloudBackupStatus.NeedsLogin);
        }
        SavePrefs();
    }

    private static void OnUserRetrieved(User user)
    {
        SetUser(user);
        TryUpload(false);
    }

    private static void SetUser(User user)
    {
        (_user, _userToken) = (user, Tallowmere.AuthToken);
        ApplyAccountOwnership(user);
    }

    private static void Write(string message) => Log.Write("[CloudBackup] " + message);

    private static void Clear()
    {
        _initialized = _uploading = _isQuitting = _forceRequested = _haltedForSession = IsPending = false;
        _nextAllowedAtMs = _nextEmailCheckMs = _lastUploadedAtMs = 0;
        _failedAttempts = _imports = _pendingConflictRowId = 0;
        _checkedRow = null;
        (_user, _userToken, _lastSignature, _lastError) = (null, null, null, null);
        _conflictsNotified.Clear();
        Status = CloudBackupStatus.Disabled;
        StatusChanged = null;
    }
}
