/*
 * Asks the player to accept the privacy policy, with a second button to read it first. Build
 * creates the controls and gives them to Notices.Build for the layout, and OnStarted supplies the
 * texts and actions. Only the accept button records consent and closes the popup.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Nothing about the player is collected before this is accepted.</summary>
public sealed class GDPRConsentPopupView : Component
{
    public Label header = null!;
    public Label message = null!;
    public ButtonView moreInfo = null!;
    public ButtonView acceptButton = null!;

    public static SceneObject Build()
    {
        var view = new GDPRConsentPopupView();
        return Notices.Build("Consent", view, view.header = Labels.Title(), view.message = Labels.Speech(),
            view.acceptButton = new ButtonView(), view.moreInfo = new ButtonView());
    }

    protected override void OnStarted()
    {
        TextFuncs.SetText(header, WTexts.we_value_your_privacy_preferences);
        TextFuncs.SetText(message, PTexts.please_accept_our_privacy_policy_before_continuing);
        acceptButton.SetText(ATexts.accept_and_continue).SetCallback(() =>
        {
            Controllers.userDataController.AcceptPrivacyPolicy();
            Popup.ClosePopup(this);
        });
        // Opening the policy leaves the popup in place, as reading is not accepting.
        moreInfo.SetText(VTexts.view_policy).SetCallback(() => Stage.Device.Open(URLs.PRIVACY_POLICY_URL));
        // Without an address there is nothing to open, so the button is hidden.
        moreInfo.Object.Active = URLs.PRIVACY_POLICY_URL.Length > 0;
    }
}
