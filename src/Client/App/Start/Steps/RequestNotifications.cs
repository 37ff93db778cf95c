/*
 * Asks the platform for leave to notify, then waits frame by frame while the answer is still
 * Unknown. A refusal ends the wait just as consent does.
 */
using Logic.Machine;

namespace Client.App;

sealed class RequestNotifications : StartupProcedure
{
    protected override void OnStart()
    {
        Log("Requesting notifications...");
        Platform.RequestNotificationPermission();
    }

    public override void Update()
    {
        if (Platform.GetNotificationPermissions() == NotificationPermissions.Unknown)
            return;
        finished = true;
        // The player is here: nobody needs to be called back.
        bool areEnabled = Platform.AreNotificationsEnabled();
        // Scheduled notifications are cancelled only where notifications are enabled.
        if (areEnabled)
            Platform.CancelScheduledNotifications();
        Log(areEnabled ? "Scheduled notifications canceled." : "Notifications are not enabled.");
    }
}
