/*
 * Builds the parameters that go with requests to the offers server. GetOfferRequestParams gathers
 * ids, offer times, platform, histories and the state of the game into one flat table, in which
 * the nested parts are JSON texts. Loading an offer, asking for one as a developer and logging an
 * event all start from it. Times are divided by 1000, as the game counts in milliseconds and the
 * server in seconds.
 */
using System.Globalization;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Economy;

/// <summary>What the offers server learns about the player, to choose an offer by.</summary>
public sealed partial class OffersController
{
    private Dictionary<string, string?> GetOfferRequestParams()
    {
        Dictionary<string, string> parameters = new()
        {
            ["gameId"] = GAME_ID,
            ["uid"] = Controllers.userDataController.GetUniqueId(),
            ["lastOfferStartTime"] = $"{_userDataOffersModel.lastOfferTime / 1000}",
            ["lastOfferEndTime"] = $"{_userDataOffersModel.lastOfferEndTime / 1000}",
            ["platform"] = GetPlatform(),
            ["offerHistory"] = StringFuncs.SerializeJson(_userDataOffersModel.offerHistory),
            ["gameStateInfo"] = StringFuncs.SerializeJson(GetGameStateInfo()),
            ["purchaseHistory"] = StringFuncs.SerializeJson(GetPurchaseHistory()),
        };
        // Both calls add to the same table, so they must come before it is logged and copied.
        AddDeviceInfo(parameters);
        GameEvents.AddPlatformSpecificOfferData(parameters);
        if (Platform.IsDebugMode())
        {
            parameters["dev"] = "1";
            Log.Debug("Offer params:" + string.Concat(parameters.Select(parameter => $"\n{parameter.Key}: {parameter.Value}")));
        }
        return parameters.ToDictionary(parameter => parameter.Key, parameter => (string?)parameter.Value);
    }

    /// <summary>
    /// The first match wins, so an Amazon app that also counts as Android is still reported as
    /// amazon. An unknown platform gives an empty text.
    /// </summary>
    public string GetPlatform() =>
        Platform.IsIOS() ? "ios"
        : Platform.bridge.IsAmazonApp() ? "amazon"
        : Platform.IsAndroid() ? "android"
        : Platform.IsWebDisplay() ? "web"
        : Platform.IsSteamVersion() ? "steam"
        : Platform.IsDesktopHardware() ? "desktop"
        : "";

    /// <summary>
    /// All values go out as text. The ascensions are written in the invariant culture, so that the
    /// player's language doesn't change their form.
    /// </summary>
    public Dictionary<string, string> GetGameStateInfo()
    {
        var ascension = Controllers.ascensionController;
        return new()
        {
            ["isSpender"] = Controllers.userDataController.GetTotalInAppPurchases() > 0 ? "1" : "0",
            ["zone"] = $"{Controllers.userDataController.GetHighestFinishedZone()}",
            ["transcension"] = $"{ascension.GetNumTranscensions()}",
            ["ascension"] = ascension.GetNumAscensionsThisTranscension().ToString(CultureInfo.InvariantCulture),
        };
    }

    /// <summary>
    /// A purchase without a product name gets an empty text, and a time of 90,000 milliseconds
    /// becomes 90.
    /// </summary>
    public List<Dictionary<string, string>> GetPurchaseHistory() =>
    [
        .. Controllers.userDataController.GetPurchaseHistory().Select(purchase => new Dictionary<string, string>
        {
            ["sku"] = purchase.sku ?? "",
            ["price"] = $"{purchase.priceUsdCents}",
            ["timestamp"] = $"{purchase.timeOfPurchase / 1000}",
        }),
    ];

    /// <summary>Only phones tell about the device.</summary>
    public void AddDeviceInfo(Dictionary<string, string> parameters)
    {
        if (Platform.IsMobileDisplay())
            parameters["device"] = StringFuncs.SerializeJson(Platform.GetDeviceInfo());
    }
}
