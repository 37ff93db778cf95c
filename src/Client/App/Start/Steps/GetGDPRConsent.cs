using Client.Popups;
using Logic.Core;
using Logic.Gameplay;

namespace Client.App;

/// <summary>Asks before anything about the player leaves this machine. Where nothing is collected nobody is asked.</summary>
sealed class GetGDPRConsent : StartupProcedure
{
    protected override void OnStart()
    {
        bool isCollecting = URLs.TALLOWMERE_SDK_URL.Length > 0 || URLs.TRACKING_URL.Length > 0 || StartupServices.AreCollecting;
        finished = !isCollecting || Controllers.userDataController.HasAcceptedPrivacyPolicy() || Popup.ShowGDPRPolicyPopup() == null;
    }

    public override void Update() => finished = Controllers.userDataController.HasAcceptedPrivacyPolicy();
}
