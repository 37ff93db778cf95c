/*
 * Reports notifications as unsupported, disabled and denied, and ignores requests to ask for,
 * show, schedule or cancel them.
 */
namespace Logic.Machine;

/// <summary>Stands in where the system has no notifications.</summary>
public sealed class DefaultNotificationsHandler : INotificationHandler
{
    public bool AreNotificationsSupported() => false;
    public bool AreNotificationsEnabled() => false;
    public NotificationPermissions GetNotificationPermissions() => NotificationPermissions.Denied;

    /// <summary>
    /// The empty bodies throw nothing, so callers may use them without asking for support first.
    /// </summary>
    public void RequestNotificationPermission() { }
    public void ShowNotification(string title, string message) { }
    public void ScheduleNotification(string title, string message, float secondsFromNow, int notificationId, string icon) { }
    public void CancelScheduledNotifications() { }
}
