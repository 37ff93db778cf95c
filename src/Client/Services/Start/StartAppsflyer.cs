/*
 * Puts one AppsFlyerHandler on the stage and holds the step open until the handler is authorized
 * or the privacy policy turns out not to be accepted. The handler is static, so a repeated start
 * waits on the same one.
 */
using Client.App;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Services;

/// <summary>Starts the attribution service. Whoever has not agreed plays on without it.</summary>
sealed class StartAppsflyer : StartupProcedure
{
    private static AppsFlyerHandler? _handler;

    static StartAppsflyer() => FreshProcess.OnReset(() => _handler = null);

    protected override void OnStart()
    {
        if (_handler != null)
            return;
        _handler = new();
        Stage.Current.Add(new SceneObject("AppsFlyer Game Object", _handler));
    }

    public override void Update()
    {
        // Relies on OnStart having set the handler. Without an accepted policy the step ends at
        // once, and the approval is recorded as refused unless the handler is authorized.
        finished = _handler!.IsAuthorized() || !Controllers.userDataController.HasAcceptedPrivacyPolicy();
        if (finished)
            Controllers.userDataController.UpdateAppTrackingApproval(_handler.IsAuthorized());
    }
}
