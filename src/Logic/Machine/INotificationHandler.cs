/*
 * Contract between Platform and whatever shows system notifications; Platform asks
 * AreNotificationsEnabled before showing one, but hands on schedule requests unasked.
 */
namespace Logic.Machine;

public enum NotificationPermissions
{
    /// <summary>
    /// Zero, so an unset value reads as Unknown, not as a decision.
    /// </summary>
    Unknown = 0,
    Granted = 1,
    Denied = 2,
}

/// <summary>Notifications that the system shows outside the game's window.</summary>
public interface INotificationHandler
{
    bool AreNotificationsSupported();
    bool AreNotificationsEnabled();
    void RequestNotificationPermission();
    void ShowNotification(string title, string message);
    void ScheduleNotification(string title, string message, float secondsFromNow, int notificationId, string icon);
    void CancelScheduledNotifications();
    NotificationPermissions GetNotificationPermissions();
}
