using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Economy;

/// <summary>Tells the statistics server of installs and revenue. Nothing is sent before the player has agreed to it.</summary>
public sealed class Tracker : BaseController
{
    private static bool MayTrack =>
        !Platform.IsKidFriendlyModeEnabled() && Controllers.userDataController.HasAcceptedPrivacyPolicy();

    /// <summary>A new player has not been asked yet, so the install is logged once there is an answer.</summary>
    public void LogInstall()
    {
        if (MayTrack)
            Send(GetParams("gameInstall"));
        else
            UserDataEvents.PrivacyPolicyStatusChanged += OnPrivacyPolicyAnswered;
    }

    private static void OnPrivacyPolicyAnswered(bool hasAccepted)
    {
        UserDataEvents.PrivacyPolicyStatusChanged -= OnPrivacyPolicyAnswered;
        if (hasAccepted)
            Send(GetParams("gameInstall"));
    }

    public void LogRevenue(uint cents, string purchaseLabel)
    {
        var player = Controllers.userDataController;
        var parameters = GetParams("gameRevenue");
        parameters["revenueCents"] = $"{cents}";
        // The server knows the key by this spelling.
        parameters["langauage"] = player.GetLanguage();
        parameters["label1"] = $"{Controllers.ascensionController.GetNumTranscensions()}";
        parameters["label2"] = $"{player.GetMinutesSincePlayerCreated()}";
        parameters["label3"] = purchaseLabel;
        Send(parameters);
    }

    public void LogInfluencer(string influencer)
    {
        var parameters = GetParams("setInfluencerId");
        parameters["influencer"] = influencer;
        Send(parameters);
    }

    private static Dictionary<string, string?> GetParams(string command) => new()
    {
        ["cmd"] = command,
        ["gameUid"] = Controllers.userDataController.GetUniqueId(),
        ["gameName"] = "VM1_" + GetPlatformName(),
    };

    private static string GetPlatformName() =>
        Platform.IsWeb() ? "Web"
        : Platform.IsAndroid() ? "Android"
        : Platform.IsIOS() ? "IOS"
        : Platform.IsDesktopHardware() ? "Steam"
        : "";

    private static void Send(Dictionary<string, string?> parameters)
    {
        if (MayTrack)
            new DataLoader().Load(URLs.TRACKING_URL, null, null, parameters, "GET", 0);
    }
}
