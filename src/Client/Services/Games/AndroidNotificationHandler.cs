/*
 * Plans the game's notices ahead with the phone through Kits.Notices. The constructor registers
 * one channel and keeps whether that worked, and each planned notice goes to that same channel.
 * Immediate notices are dropped.
 */
using System.Globalization;
using Logic.Core;
using Logic.Machine;

namespace Client.Services;

/// <summary>Hands the game's notices over to the phone.</summary>
sealed class AndroidNotificationHandler : INotificationHandler
{
    private const string Channel = "vellmoor_channel_id";

    private readonly bool _isReady;

    public AndroidNotificationHandler()
    {
        Write("Initializing notifications...");
        _isReady = Kits.Notices.Initialize(Channel, "Vellmoor Notification Channel", "Generic notifications");
        Write(_isReady ? "Initialization successful!" : "Initialization failed!");
    }

    public bool AreNotificationsSupported() => true;
    /// <summary>
    /// Settled once in the constructor, so a failed setup is not tried again by this object.
    /// </summary>
    public bool AreNotificationsEnabled() => _isReady;

    /// <summary>The phone asks by itself.</summary>
    public NotificationPermissions GetNotificationPermissions() => NotificationPermissions.Granted;
    public void RequestNotificationPermission() { }

    /// <summary>Whoever sees the game needs no notice.</summary>
    public void ShowNotification(string title, string message) { }

    public void ScheduleNotification(string title, string message, float secondsFromNow, int notificationId, string icon)
    {
        // The delay becomes a time on the local clock: 90 seconds at 12:00:00 give 12:01:30.
        var time = DateTime.Now.AddSeconds(secondsFromNow);
        // The invariant culture keeps the log line the same whatever language the phone uses.
        Write(string.Create(CultureInfo.InvariantCulture, $"Scheduling notification {title} - {message} - {time}"));
        Kits.Notices.Schedule(Channel, title, message, time, icon, Platform.GetScheduledNotificationCount());
    }

    public void CancelScheduledNotifications()
    {
        Write("CancelScheduledNotifications");
        Kits.Notices.CancelAll();
    }

    private static void Write(string message) => Log.Debug("[AndroidNotificationHandler]:: " + message);
}
