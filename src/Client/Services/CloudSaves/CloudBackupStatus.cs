/*
 * Tells how the backup stands, or what keeps it from running.
 */
namespace Client.Services;

public enum CloudBackupStatus
{
    Disabled,
    Idle,
    Pending,
    Uploading,
    Offline,
    NeedsLogin,
    NeedsEmailVerification,
    GameOutdated,
    Failed,
}
