/*
 * Lets a signed-in player edit the profile, log out or close the popup. OnStarted gives the
 * widgets from the template their texts and actions. The outcome of a logout comes back through
 * TallowmereAuthEvents, which either closes the popup or shows the error.
 */
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Account;

/// <summary>The account that is signed in, and the way out of it.</summary>
public sealed class TallowmereAccountPopupView : Component
{
    public Label welcomeText = null!;
    public ButtonView editProfileButton = null!;
    public ButtonView logoutButton = null!;
    public ButtonView dismissButton = null!;

    protected override void OnStarted()
    {
        TextFuncs.SetText(welcomeText, WTexts.welcome_s.Localize("").Trim());
        editProfileButton.SetText(ETexts.edit_profile).SetCallback(AuthHandler.OpenEditProfileLink);
        logoutButton.SetText(LTexts.logout).SetCallback(OnLogoutClicked);
        dismissButton.SetText(CTexts.close).SetCallback(Close);
        TallowmereAuthEvents.Logout += Close;
        TallowmereAuthEvents.LogoutFailed += OnLogoutFailed;
    }

    protected override void OnDestroyed()
    {
        // The events are static: without this they would keep the view alive and call it after its
        // popup is gone.
        TallowmereAuthEvents.Logout -= Close;
        TallowmereAuthEvents.LogoutFailed -= OnLogoutFailed;
    }

    private void Close() => Popup.ClosePopup(this);

    private void OnLogoutClicked()
    {
        // Disabled while the logout runs, so that it is not asked for twice; a failure enables it
        // again.
        logoutButton.Disable();
        AuthHandler.Logout();
    }

    private void OnLogoutFailed(string error)
    {
        logoutButton.Enable();
        Popup.ShowMessage(error);
    }
}
