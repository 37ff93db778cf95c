/*
 * Passes notification requests to one replaceable handler and counts what has been scheduled.
 * Showing depends on the player's setting and the handler's permission; scheduling checks neither,
 * so a caller has to decide that beforehand.
 */
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Machine;

public static partial class Platform
{
    private static INotificationHandler _notificationsHandler = new DefaultNotificationsHandler();
    private static int _scheduledNotificationCount;

    /// <summary>
    /// Null puts the default handler back, so the field is never null. The count is left as it was.
    /// </summary>
    public static void SetNotificationsHandler(INotificationHandler? handler) =>
        _notificationsHandler = handler ?? new DefaultNotificationsHandler();

    public static bool AreNotificationsSupported() => _notificationsHandler.AreNotificationsSupported();
    public static bool AreNotificationsEnabled() => _notificationsHandler.AreNotificationsEnabled();
    public static void RequestNotificationPermission() => _notificationsHandler.RequestNotificationPermission();
    public static NotificationPermissions GetNotificationPermissions() => _notificationsHandler.GetNotificationPermissions();
    public static int GetScheduledNotificationCount() => _scheduledNotificationCount;

    public static void ShowNotification(string title, string message)
    {
        // Logged before the check, so suppressed notifications appear in the log too.
        Log.Write("NOTIFICATION :: " + title + " -> " + message);
        if (Controllers.settingsController.CanShowNotifications() && AreNotificationsEnabled())
            _notificationsHandler.ShowNotification(title, message);
    }

    public static void ScheduleNotification(
        string title, string message, float secondsFromNow, int notificationId, string icon)
    {
        // Counts requests since the last cancel, not those still pending: nothing lowers it when
        // one is shown.
        _scheduledNotificationCount++;
        _notificationsHandler.ScheduleNotification(title, message, secondsFromNow, notificationId, icon);
    }

    public static void CancelScheduledNotifications()
    {
        // Reset first, so the count is 0 even when the handler throws.
        _scheduledNotificationCount = 0;
        try
        {
            _notificationsHandler.CancelScheduledNotifications();
        }
        catch (Exception)
        {
            // Nothing is lost when an old notification still shows up.
        }
    }
}
