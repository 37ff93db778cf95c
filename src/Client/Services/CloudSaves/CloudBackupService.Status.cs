/*
 * Holds the current backup status and turns it into words, once for the player and once for the
 * diagnosis of failures. Other code of the class reports each step through SetStatus, which stores
 * the status and tells the listeners of StatusChanged. The texts are not stored but put together
 * at each call from the status, the session and the time of the last backup, so the age they give
 * grows without any event. IsPending is separate from Status and lies in the device preferences.
 */
using Client.App;
using Logic.Texts;
using static Client.Services.CloudBackupStatus;

namespace Client.Services;

/// <summary>How the backups are getting on.</summary>
public static partial class CloudBackupService
{
    private const string PrefPending = "cloudBackup_pending";

    /// <summary>
    /// The event is static and holds on to its subscribers, so whoever is shorter-lived than the
    /// process has to unsubscribe.
    /// </summary>
    public static event Action? StatusChanged;

    public static CloudBackupStatus Status { get; private set; }

    /// <summary>A backup is wanted.</summary>
    public static bool IsPending
    {
        // Kept as a number, where 1 means yes and anything else no.
        get => DevicePreferences.Current.GetInt(PrefPending) == 1;
        private set
        {
            DevicePreferences.Current.SetInt(PrefPending, value ? 1 : 0);
            DevicePreferences.Current.Flush();
        }
    }

    /// <summary>
    /// The first arm that fits wins, so the order matters. A pending backup gets the pending text
    /// only when no earlier copy can be named. Otherwise it falls through to the last arm and shows
    /// the age of the last backup, as Idle does. Failed gives the session's own error only while
    /// the session is halted, and a general text after mere retries.
    /// </summary>
    public static string GetLocalizedStatus() => Status switch
    {
        Disabled => CTexts.cloud_backup_unavailable,
        Pending when BackupSession.LastBackupMs == 0 || Player.GetAutoBackupCloudSaveId() == 0 || IsLeftByAnother => CTexts.cloud_backup_pending,
        Uploading => UTexts.uploading_cloud_backup,
        Offline => CTexts.cloud_backup_paused_offline,
        NeedsLogin => LTexts.log_in_to_your_tallowmere_account_to_enable_cloud_backups,
        NeedsEmailVerification => VTexts.verify_your_email_to_enable_cloud_backups,
        GameOutdated => UTexts.update_the_game_to_enable_cloud_backups,
        Failed => _session.IsHalted ? _session.LastError : CTexts.cloud_backup_failed,
        _ when BackupSession.LastBackupMs == 0 => NTexts.no_cloud_backup_yet,
        _ => LTexts.last_cloud_backup_s_ago.Localize(GetTimeSinceBackup()),
    };

    /// <summary>Why <see cref="UploadNowAsync"/> has answered no. A backup that waits for its next try would only tell of the last one.</summary>
    public static string GetRefusal() => Status == Pending ? CTexts.cloud_backup_failed : GetLocalizedStatus();

    /// <summary>The status for those who look into a failure.</summary>
    public static string GetStatusDescription() => Status switch
    {
        Disabled => "disabled",
        Pending => $"pending, next attempt in {Math.Max(0, (_session.NextBackupMs - BackupSession.NowMs) / 1000)}s",
        Uploading => "uploading",
        Offline => "offline, will retry when online",
        NeedsLogin => "not logged in",
        NeedsEmailVerification => "email not verified",
        GameOutdated => "game version too old for the server",
        Failed => "failed: " + _session.LastError,
        _ when BackupSession.LastBackupMs <= 0 => "idle, no backup yet",
        _ => $"idle, last backup {(BackupSession.NowMs - BackupSession.LastBackupMs) / 1000}s ago",
    };

    private static string GetTimeSinceBackup()
    {
        // A clock that was set back would give a negative age, which counts as 0 here.
        var time = TimeSpan.FromMilliseconds(Math.Max(0, BackupSession.NowMs - BackupSession.LastBackupMs));
        string minutes = time.Minutes + MTexts.m;
        // TotalHours includes whole days, while Minutes is only the rest below an hour: 1565
        // minutes give 26 hours and 5 minutes. Less than a minute shows as 0 minutes.
        return time.TotalHours >= 1 ? $"{(int)time.TotalHours}{HTexts.h} {minutes}" : minutes;
    }

    private static void SetStatus(CloudBackupStatus status)
    {
        // Reporting the same status again raises no event. On a change the new value is stored
        // first, so listeners that read Status already see it.
        if (status == Status)
            return;
        Status = status;
        StatusChanged?.Invoke();
    }
}
