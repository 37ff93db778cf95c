using System.Diagnostics;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using TallowmereSdk;

namespace Client.Services;

/// <summary>
/// Keeps a copy of the game in the player's account. It has no timer: every save of the game asks whether a backup is
/// due. What it knows of this machine lies in the preferences, which cloud save is the game's own lies in the save.
/// </summary>
public static partial class CloudBackupService
{
    public const int IntervalSeconds = 300;

    private const float SecondsToLeave = 2;

    /// <summary>While somebody signs out the window stays open, and a slow line may take its time.</summary>
    private const float SecondsToSignOut = 20;

    private static bool _initialized;
    private static bool _uploading;
    private static bool _isQuitting;
    private static BackupSession _session = new();
    private static OwnCopy _copy = new();

    static CloudBackupService() => FreshProcess.OnReset(() =>
    {
        _initialized = _uploading = _isQuitting = false;
        (_session, _copy) = (new(), new());
        (Status, StatusChanged) = (CloudBackupStatus.Disabled, null);
    });

    public static bool IsEmailUnverified => Status == CloudBackupStatus.NeedsEmailVerification
        || _session.User is { IsEmailVerified: false } || AuthHandler.user is { IsEmailVerified: false };

    public static void Init()
    {
        if (_initialized)
            return;
        _initialized = true;
        (_session, _copy) = (BackupSession.Resume(), OwnCopy.Resume());
        GameEvents.GameSaved += OnGameSaved;
        GameEvents.GameStarted += TryTellOfNewer;
        GameEvents.GameImported += OnGameImported;
        GameEvents.GameReset += () => _copy = new();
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
            _copy.Signature = "";
        IsPending = true;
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
        var copy = _copy; // Signing out begins a new one.
        bool isLoggingOut = AuthHandler.IsLoggingOut;
        if (!isLoggingOut) // Which backs up, too.
            RequestLastBackup();
        Stage.Current.Tasks.Finish(() => !_uploading && !AuthHandler.IsLoggingOut, TimeSpan.FromSeconds(SecondsToLeave));
        if (isLoggingOut)
            Tallowmere.AuthToken = null; // Nobody would read that the server has refused or is gone.
        if (copy.LeaveNewsToNextLook())
            SaveManager.Save(false);
        SaveManager.WaitForDisk();
    }

    /// <summary>Whoever plays here next may load another game. This one goes on meanwhile.</summary>
    public static async Task BackUpBeforeLogoutAsync()
    {
        if (IsLeftByAnother)
            return;
        RequestLastBackup();
        for (var watch = Stopwatch.StartNew(); _uploading && watch.Elapsed.TotalSeconds < SecondsToSignOut;)
            await Task.Delay(20); // Not until the next frame: a window that closes has none.
    }

    /// <summary>Backs up at once, changed or not, after whatever is on its way already.</summary>
    /// <returns>Whether the cloud holds the game now.</returns>
    public static async Task<bool> UploadNowAsync()
    {
        if (!_initialized)
            return false;
        _copy.Signature = "";
        IsPending = true;
        while (_uploading)
            await Stage.Current.Tasks.NextFrame();
        _session.IsHalted = false;
        if (!IsEligible(out var reason))
        {
            SetStatus(reason);
            return false;
        }
        await UploadAsync(isAsked: true);
        return Status == CloudBackupStatus.Idle;
    }

    /// <summary>Whether the last backup of this game lies in another account than that of whoever is signed in.</summary>
    internal static bool IsLeftByAnother =>
        _session.User is { } user && Player.GetAutoBackupAccountId() is not 0 and var accountId && accountId != user.Id;

    /// <summary>Whether the game and the account are still those that the copy was for.</summary>
    internal static bool IsCurrent(OwnCopy copy) => copy == _copy;

    private static void RequestLastBackup()
    {
        _session.IsHalted = false; // Another machine may have made room.
        RequestBackup(true, false);
    }

    private static void TryUpload(bool force)
    {
        if (!IsPending)
            return;
        if (_uploading)
            _session.IsRepeatWanted |= force;
        else if (!IsEligible(out var reason))
            SetStatus(reason);
        else if (force || !_session.MustWait)
            Stage.Current.Tasks.Forget(UploadAsync(isAsked: false));
        else
            SetStatus(_session.User is { IsEmailVerified: false } ? CloudBackupStatus.NeedsEmailVerification : CloudBackupStatus.Pending);
    }

    private static bool IsEligible(out CloudBackupStatus reason)
    {
        reason =
            Platform.IsKidFriendlyModeEnabled() || Platform.GetHostSite() == HostSites.QUORBIT || !Tallowmere.IsInitialized ? CloudBackupStatus.Disabled
            : !Controllers.initialized ? CloudBackupStatus.Pending
            : SaveManager.loadError ? CloudBackupStatus.Disabled
            : !HasSession() ? CloudBackupStatus.NeedsLogin
            : _session.IsHalted ? Status
            : !Tallowmere.IsOnline ? CloudBackupStatus.Offline
            : CloudBackupStatus.Idle;
        return reason == CloudBackupStatus.Idle;
    }

    private static async Task UploadAsync(bool isAsked)
    {
        var (session, copy) = (_session, _copy);
        _uploading = true;
        SetStatus(CloudBackupStatus.Uploading);
        try
        {
            var status = await new CloudBackup(session, copy, isAsked).RunAsync();
            if (status == CloudBackupStatus.Idle)
                IsPending = false;
            SetStatus(status);
        }
        catch (Exception failure)
        {
            copy.Row = null; // The upload may have arrived all the same.
            // What was refused to the last account or game says nothing about this one.
            if (IsCurrent(copy))
                SetStatus(session.Fail(failure));
            else
                Log.Write("[CloudBackup] " + failure.Message);
        }
        _uploading = false;
        TryTellOfNewer();
        if (!_session.IsRepeatWanted)
            return;
        _session.IsRepeatWanted = false;
        RequestBackup(true, false);
    }

    private static void TryTellOfNewer()
    {
        if (!_isQuitting)
            _copy.TryTellOfNewer();
    }

    private static void OnControllersInitialized()
    {
        Controllers.RemoveInitListener(OnControllersInitialized);
        if (!HasSession())
            SetStatus(CloudBackupStatus.NeedsLogin);
        else // Nothing to send costs nothing, and tells whether another machine has gone on with the game.
            RequestBackup(force: _copy.IsUpToDate, evenIfUnchanged: false);
    }

    private static void OnGameSaved()
    {
        if (_isQuitting) // The last backup was asked for already.
            return;
        RequestBackup(false, false);
        Stage.Current.Tasks.NextFrame(TryTellOfNewer); // If there is one: the last save is written in a window that closes.
    }

    private static void OnGameImported()
    {
        _copy = new();
        _session.IsHalted = false; // This game may have a cloud save where the last one found no room.
        RequestBackup(true, false);
    }

    private static void OnAuthTokenChanged()
    {
        _copy.LeaveNewsToNextLook();
        (_session, _copy) = (new(), new());
        Log.Write("[CloudBackup] Session " + (HasSession() ? "started, backing up now." : "ended."));
        if (HasSession())
        {
            RequestBackup(true, false);
            return;
        }
        IsPending = false;
        SetStatus(CloudBackupStatus.NeedsLogin);
    }

    private static void OnUserRetrieved(User user)
    {
        _session.User = user;
        TryUpload(force: user.IsEmailVerified && Status == CloudBackupStatus.NeedsEmailVerification);
    }
}
