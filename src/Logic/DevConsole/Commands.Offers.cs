/*
 * Registers commands for the offerwall, ad timers, offers and notifications. AddOffersAndAds binds
 * the names; ad and offer commands go to adController, offersController or the timestamps in the
 * save, while the notification commands ask Platform what the device supports.
 */
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static void AddOffersAndAds()
    {
        Add("enableOfferwall", () => Controllers.adController.EnableDebug());
        Add("setOfferwallAvailable", SetOfferwallAvailable);
        // Clears one of the timestamps that clearAdTimes resets together.
        Add("clearPermaAds", () => GetUserData().persistentVars.previousPermaAdsTimestamp = 0);
        Add("clearAdTimes", ClearAdTimestamps);
        Add("clearOffer", () => Controllers.offersController.ClearCurrentOffer());
        Add("clearOfferHistory", () => Controllers.offersController.ClearOfferHistory());
        Add("clearOfferTimes", () => Controllers.offersController.ClearOfferTimes());
        Add("requestNotification", RequestNotification);
        Add("testNotification", SendNotification);
        Add("kidFriendly", () => Print("Is kid friendly mode enabled = " + Platform.IsKidFriendlyModeEnabled()));
    }

    private static void SetOfferwallAvailable()
    {
        // Without an argument only the usage is shown. TryParse ignores case, so "TRUE" works,
        // while "1" or "yes" ends in the error message and changes nothing.
        if (Args.Length == 0)
            Print("Use 'setOfferwallAvailable true' (false | true)");
        else if (bool.TryParse(Args[0], out bool isAvailable))
        {
            Controllers.adController.SetOfferwallAvailable(isAvailable);
            Print("Offerwall set to available succesfuly!");
        }
        else
            Print("Wrong usage on second argument. Try 'false' or  'true'");
    }

    private static void ClearAdTimestamps()
    {
        var saved = GetUserData().persistentVars;
        saved.previousPermaAdsTimestamp = saved.previousEventAdsTimestamp = saved.previousMainScreenAdsTimestamp = 0;
        // This timestamp lies on the save itself, not in persistentVars like the three above, so
        // it needs its own line.
        GetUserData().lastAdBonusTimestamp = 0;
    }

    private static void RequestNotification()
    {
        // Support is checked before permission, and the request is made only when notifications
        // are supported but not yet enabled.
        if (!Platform.AreNotificationsSupported())
            Print("Notifications are not supported");
        else if (Platform.AreNotificationsEnabled())
            Print("Notifications are already enabled.");
        else
        {
            Print("Requesting notifications");
            Platform.RequestNotificationPermission();
        }
    }

    private static void SendNotification()
    {
        const string Greeting = "The heroes of Vellmoor send their regards.";
        // A desktop display shows the message at once; other platforms get it through the
        // scheduler.
        if (Platform.IsDesktopDisplay())
            Platform.ShowNotification("Hello, world", Greeting);
        else
            Platform.ScheduleNotification("Hello, world!", Greeting, 3, -1, "");
    }
}
