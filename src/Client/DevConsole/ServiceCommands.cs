/*
 * Registers console commands for advertising, offers, cloud backup and announcements. Add only
 * stores the handlers; they read their arguments and the controllers when the command is typed,
 * and most answer through Print. To force an offer, ForceOffer looks up the wanted player state by
 * name, and OfferTarget writes it over the player's real state before the request goes out.
 */
using System.Globalization;
using Client.Services;
using Client.Ui;
using Logic.DevConsole;
using Logic.Gameplay;
using static Logic.DevConsole.GameConsole;

namespace Client.DevConsole;

/// <summary>The commands that talk to services outside of this machine.</summary>
static class ServiceCommands
{
    /// <summary>The player for whom the server makes each offer. What is left out is the player's own.</summary>
    private static readonly Dictionary<string, OfferTarget> _offers = new()
    {
        ["early_game_bundle"] = new(Purchases: 0, Zone: 15, Ascensions: 0, Transcensions: 0),
        ["post_ascension_bundle"] = new(Purchases: 0, Ascensions: 1, Transcensions: 0),
        ["second_ascension_bundle_a"] = new(Purchases: 0, Ascensions: 2, Transcensions: 0),
        ["post_ascension_special_a"] = new(Purchases: 1, Ascensions: 1, Transcensions: 0),
        ["second_ascension_special_b"] = new(Purchases: 1, Ascensions: 2, Transcensions: 0),
        ["post_transcension_bundle"] = new(Purchases: 0, Zone: 10, Ascensions: 0, Transcensions: 1),
        ["post_transcension_bundle_odd"] = new(Ascensions: 0, Transcensions: 3),
        ["post_transcension_bundle_even"] = new(Ascensions: 4, Transcensions: 4),
    };

    public static void Add()
    {
        // The controller is looked up inside the lambda, when the command runs, so it need not
        // exist at registration.
        Commands.Add("offerwall", () => Controllers.adController.ShowAd(AdNetworkHandler.GetOfferwallAdHandler("internalOfferwallTest")));
        Commands.Add("forceOffer", ForceOffer);
        Commands.Add("cloudbackup", CloudBackup, "cloudbackup [now|status|resetid]");
        Commands.Add("announcement", TestAnnouncement);
    }

    private static void TestAnnouncement() => TallowmereSDKEvents.ShowAnnouncement(new()
    {
        Title = "Hello, world!\nToday was a\nGood day!",
        Body = "Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua.",
        Link = "https://tallowmere.example",
        Button = "Oh rapture!",
    });

    private static void CloudBackup()
    {
        // A missing argument counts as "status", and an unknown word ends in the default branch
        // too, so both only report.
        switch (Commands.GetArg(0, "status"))
        {
            case "now":
                CloudBackupService.RequestBackup(force: true, evenIfUnchanged: false);
                // The status is read straight after the request, so it describes that moment and
                // need not show a finished backup.
                Print("Backup requested. Status: " + CloudBackupService.GetStatusDescription());
                break;
            case "resetid":
                CloudBackupService.ResetTrackedCloudSave();
                Print("Tracked cloud save cleared.");
                break;
            default:
                var player = Controllers.userDataController;
                Print($"Cloud backup: {CloudBackupService.GetStatusDescription()} | pending={CloudBackupService.IsPending}"
                    + $" | cloudSaveId={player.GetAutoBackupCloudSaveId()} | accountId={player.GetAutoBackupAccountId()}");
                break;
        }
    }

    private static void ForceOffer()
    {
        string sku = Commands.GetArg(0, "");
        // Without a name the command ends here, before the current offer is cleared.
        if (sku.Length == 0)
        {
            Print("Need to specify a bundle sku.");
            return;
        }
        var offers = Controllers.offersController;
        offers.ClearCurrentOffer();
        // The dictionary uses the default comparison, so the name must match a key in its exact
        // case.
        if (!_offers.TryGetValue(sku, out var target))
        {
            Print("Invalid offer name, try again. e.g. ForceOffer early_game_bundle");
            return;
        }
        offers.RequestOffer(target.Describe());
        Print($"Offer{sku}forced.");
    }

    /// <summary>
    /// Null means that the player's own value stays, while 0 is a value like any other and is
    /// written. For "early_game_bundle" isSpender becomes 0, zone 15, and ascension and
    /// transcension 0; "post_ascension_special_a" names no zone and so leaves the player's.
    /// </summary>
    private sealed record OfferTarget(int? Purchases = null, int? Zone = null, double? Ascensions = null, int? Transcensions = null)
    {
        public Dictionary<string, string> Describe()
        {
            var state = Controllers.offersController.GetGameStateInfo();
            // Reduces the number of purchases to a yes or no: 3 gives 1 and 0 stays 0. Null is not
            // greater than 0, so it passes through as null and Set skips it.
            Set("isSpender", Purchases > 0 ? 1 : Purchases);
            Set("zone", Zone);
            Set("ascension", Ascensions);
            Set("transcension", Transcensions);
            return state;

            // Whole numbers widen to double, so one helper serves all the fields. The invariant
            // culture writes a decimal point whatever the machine's language, and 15 still becomes
            // "15".
            void Set(string name, double? value)
            {
                if (value != null)
                    state[name] = value.Value.ToString(CultureInfo.InvariantCulture);
            }
        }
    }
}
