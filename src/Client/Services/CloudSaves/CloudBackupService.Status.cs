using Client.App;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;
using TallowmereSdk;
using static Client.Services.CloudBackupStatus;

namespace Client.Services;

/// <summary>How the backups are getting on, for the player and for the next start.</summary>
public static partial class CloudBackupService
{
    private const int MaxRetryAttempts = 3;
    private const string PrefPending = "cloudBackup_pending", PrefLastSignature = "cloudBackup_lastSignature", PrefLastUploadedAt = "cloudBackup_lastUploadedAt";

    /// <summary>The pauses after the first failure, the second and so on.</summary>
    private static readonly int[] _retryDelaysSeconds = [30, 120];

    private static int _failedAttempts;
    private static string? _lastError;
    private static long _lastUploadedAtMs;

    /// <summary>The signature of the game that was last backed up from here. Null when that doesn't matter any more.</summary>
    private static string? _lastSignature;

    private static UserDataController Player => Controllers.userDataController;

    public static string GetLocalizedStatus() => Status switch
    {
        Disabled => CTexts.cloud_backup_unavailable,
        Pending when _lastUploadedAtMs == 0 => CTexts.cloud_backup_pending,
        Uploading => UTexts.uploading_cloud_backup,
        Offline => CTexts.cloud_backup_paused_offline,
        NeedsLogin => LTexts.log_in_to_your_tallowmere_account_to_enable_cloud_backups,
        NeedsEmailVerification => VTexts.verify_your_email_to_enable_cloud_backups,
        GameOutdated => UTexts.update_the_game_to_enable_cloud_backups,
        Failed when _haltedForSession && _lastError != null => _lastError,
        Failed => CTexts.cloud_backup_failed,
        _ when _lastUploadedAtMs == 0 => NTexts.no_cloud_backup_yet,
        _ => LTexts.last_cloud_backup_s_ago.Localize(GetTimeSinceUpload()),
    };

    /// <summary>Why <see cref="UploadNowAsync"/> has answered no. A backup that waits for its next try would only tell of the last one.</summary>
    public static string GetRefusal() => Status == Pending ? CTexts.cloud_backup_failed : GetLocalizedStatus();

    /// <summary>The status for those who look into a failure.</summary>
    public static string GetStatusDescription() => Status switch
    {
        Disabled => "disabled",
        Pending => $"pending, next attempt in {Math.Max(0, (_nextAllowedAtMs - NowMs) / 1000)}s",
        Uploading => "uploading",
        Offline => "offline, will retry when online",
        NeedsLogin => "not logged in",
        NeedsEmailVerification => "email not verified",
        GameOutdated => "game version too old for the server",
        Failed => "failed: " + _lastError,
        _ when _lastUploadedAtMs <= 0 => "idle, no backup yet",
        _ => $"idle, last backup {(NowMs - _lastUploadedAtMs) / 1000}s ago",
    };

    private static string GetTimeSinceUpload()
    {
        var time = TimeSpan.FromMilliseconds(Math.Max(0, NowMs - _lastUploadedAtMs));
        string minutes = time.Minutes + MTexts.m;
        return time.TotalHours >= 1 ? $"{(int)time.TotalHours}{HTexts.h} {minutes}" : minutes;
    }

    private static void HandleFailure(Exception failure)
    {
        switch (failure)
        {
            case TallowmereEmailNotVerifiedException:
                SetStatus(NeedsEmailVerification);
                break;
            case TallowmereUnauthorizedException:
                SetStatus(NeedsLogin);
                break;
            case TallowmereClientOutdatedException:
                _haltedForSession = true;
                SetStatus(GameOutdated);
                break;
            case TallowmereForbiddenException or TallowmereValidationException:
                _haltedForSession = true;
                _lastError = Refusals.Tell(failure);
                SetStatus(Failed);
                Log.WriteError("[CloudBackup] Refused: " + failure);
                break;
            default:
                ScheduleRetry(Refusals.Tell(failure));
                break;
        }
    }

    private static void ScheduleRetry(string error)
    {
        _lastError = error;
        _failedAttempts++;
        if (!Tallowmere.IsOnline)
        {
            _nextAllowedAtMs = 0;
            SetStatus(Offline);
        }
        else if (_failedAttempts >= MaxRetryAttempts)
        {
            _failedAttempts = 0;
            _nextAllowedAtMs = NowMs + IntervalMs;
            SetStatus(Failed);
            Log.WriteError($"[CloudBackup] Gave up after {MaxRetryAttempts} attempts: {error}");
        }
        else
        {
            int delay = _retryDelaysSeconds[_failedAttempts - 1];
            _nextAllowedAtMs = NowMs + delay * 1000;
            SetStatus(Pending);
            Write($"Upload failed ({error}), retrying in {delay}s.");
        }
    }

    private static void SetPending(bool isPending)
    {
        if (isPending == IsPending)
            return;
        IsPending = isPending;
        SavePrefs();
    }

    private static void SetStatus(CloudBackupStatus status)
    {
        if (status == Status)
            return;
        Status = status;
        StatusChanged?.Invoke();
    }

    /// <summary>Tells the state of the running game and the place of its copy apart from all others.</summary>
    private static string GetSignature() => Sign(Player.GetAutoBackupCloudSaveId(), GetProgress());

    private static string Sign(int rowId, string progress) => $"{rowId}|{progress}";

    /// <summary>Tells apart any two moments of a game that was played in between.</summary>
    private static string GetProgress()
    {
        var save = Player.GetUserDataModel();
        return string.Join('|', Player.GetActivityCount(), Player.GetHighestFinishedZonePersist(), Player.GetCurrentZoneHeight(),
            Player.GetTotalInAppPurchases(), Controllers.rubiesController.GetCurrentRubies(), Controllers.ancientSoulsController.GetCurrentAncientSouls(),
            save.totalKills, save.heroSouls, save.numberOfTranscensions, save.uniqueId, save.autoBackupAlias);
    }

    private static void LoadPrefs()
    {
        var preferences = DevicePreferences.Current;
        IsPending = preferences.GetInt(PrefPending) == 1;
        _lastSignature = preferences.GetText(PrefLastSignature);
        _ = long.TryParse(preferences.GetText(PrefLastUploadedAt), out _lastUploadedAtMs);
        _nextAllowedAtMs = _lastUploadedAtMs + IntervalMs;
    }

    private static void SavePrefs()
    {
        var preferences = DevicePreferences.Current;
        preferences.SetInt(PrefPending, IsPending ? 1 : 0);
        preferences.SetText(PrefLastSignature, _lastSignature ?? "");
        preferences.SetText(PrefLastUploadedAt, _lastUploadedAtMs.ToString());
        preferences.Flush();
    }
}
