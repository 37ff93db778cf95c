/*
 * Runs the account part of the options menu: signing in, cloud saves, rewards and the email
 * subscription. OnStarted registers callbacks with AuthHandler, and their answers, like a change
 * of language, end in UpdateAccount, which redraws the account button and the cloud save button.
 * Two states are kept apart: a session, which decides between login and account, and a loaded
 * user, which cloud saves need as well. Clicks that depend on the user fetch the profile again
 * first when it is missing or not verified, and check after waiting that the menu is still there.
 */
using Client.Account;
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Panels;

/// <summary>
/// What the menu offers to players with an account, and the way to one. Without a server for accounts nothing of it is
/// there.
/// </summary>
public sealed class AccountOptions : Component
{
    private const string GameName = "Vellmoor";

    /// <summary>
    /// Read by the tooltip each time it asks, so UpdateCloudSaveState can change the explanation
    /// without adding the tooltip again.
    /// </summary>
    private string _cloudSavesTooltip = "";
    /// <summary>
    /// True only with a logged-in user whose email is verified. Only UpdateCloudSaveState writes
    /// it.
    /// </summary>
    private bool _cloudSavesEnabled;

    public Label AdditionalMessages = null!;
    public ButtonView AuthButton = null!;
    public ButtonView CloudSaveButton = null!;
    public ButtonView RedeemButton = null!;
    public ButtonView EmailSignUpButton = null!;

    /// <summary>The web portal has accounts of its own.</summary>
    public static bool AreOffered => Tallowmere.IsInitialized && !Platform.IsKidFriendlyModeEnabled() && Platform.GetHostSite() != HostSites.QUORBIT;

    protected override void OnStarted()
    {
        // These two events outlive the menu, so OnDestroyed has to take both handlers off again.
        GameEvents.LanguageChanged += OnLanguageChanged;
        CloudBackupService.StatusChanged += ShowCloudBackupStatus;
        AuthHandler.Init();
        // Registered before the profile is requested below, so that the answer finds its
        // callbacks. OnDestroyed does not withdraw them, which is why UpdateAccount must cope with
        // a closed menu.
        AuthHandler.Setup(OnLogin, OnLoginFailed, UpdateAccount, OnLogout, _ => UpdateAccount());
        // The pattern matches a missing user as well as an unverified one. Only a session with a
        // verified user skips the request.
        if (CloudBackupService.HasSession() && AuthHandler.user is not { IsEmailVerified: true })
            AuthHandler.RetrieveUserProfile(); // The address may be verified by now, or the server be back.
        AddTooltip(AuthButton, () => PTexts.tallowmere_account, () => RTexts.registering_or_logging_in_to_a_tallowmere_account_enables_cloud_saves);
        AddTooltip(CloudSaveButton, () => CTexts.cloud_saves, () => _cloudSavesTooltip);
        AddTooltip(EmailSignUpButton, () => NTexts.news, () => WTexts.would_you_like_to_receive_emails_about_vellmoor_and_other_tallowmere_games);
        // The click handler is asynchronous and a button callback cannot wait, so the task is
        // handed to the stage.
        CloudSaveButton.SetCallback(() => Stage.Tasks.Forget(OnCloudSaveClicked()));
        RedeemButton.SetCallback(() => Popup.ShowRewardsHubPopup());
        EmailSignUpButton.SetCallback(() => Popup.ShowEmailSubscriptionPrompt());
        EmailSignUpButton.Object.Active = URLs.EMAIL_SUBSCRIPTION_URL.Length > 0;
        // Comes last and draws the first state from what is known now. An answer from the server
        // redraws it later.
        SetText();
    }

    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= OnLanguageChanged;
        CloudBackupService.StatusChanged -= ShowCloudBackupStatus;
        // Does nothing if the overlay was never opened, as removing a handler that is not there
        // has no effect. It matters when the menu goes away while the overlay is open.
        Quellan.Instance.Returned -= OnAuthOverlayReturned;
    }

    private static void AddTooltip(ButtonView button, Func<string> header, Func<string> body)
    {
        // Only the desktop display gets explanations. Header and body are functions, so they
        // follow the language and the account state.
        if (Platform.IsDesktopDisplay())
            button.Explain(header, body);
    }

    private void OnLanguageChanged(string language) => SetText();

    /// <summary>
    /// Also refreshes status and account, because their texts and the cloud save tooltip depend on
    /// the language.
    /// </summary>
    private void SetText()
    {
        CloudSaveButton.SetText(CTexts.cloud_saves);
        RedeemButton.SetText(RTexts.rewards);
        EmailSignUpButton.SetText(STexts.sign_me_up);
        ShowCloudBackupStatus();
        UpdateAccount();
    }

    /// <summary>Also called when the answer comes to a menu that is closed by now.</summary>
    private void UpdateAccount()
    {
        if (!this.Exists())
            return;
        UpdateAuthButton();
        UpdateCloudSaveState();
    }

    private void ShowCloudBackupStatus()
    {
        AdditionalMessages.Object.Active = CloudBackupService.HasSession();
        TextFuncs.SetText(AdditionalMessages, CloudBackupService.GetLocalizedStatus());
    }

    /// <summary>Players stay signed in while the server is away.</summary>
    private void UpdateAuthButton()
    {
        // Asks for the session and not for the user: with a session but no user, the button still
        // leads to the account and not to a new login.
        bool hasSession = CloudBackupService.HasSession();
        AuthButton.Enable();
        AuthButton.SetText(hasSession ? PTexts.tallowmere_account : LTexts.login_with_tallowmere)
            .SetCallback(hasSession ? () => Stage.Tasks.Forget(OnAccountClicked()) : OnAuthClicked);
    }

    private void UpdateCloudSaveState()
    {
        // Stricter than the session test above: without a loaded user it cannot be known whether
        // the email is verified, so the button is hidden.
        bool isLoggedIn = AuthHandler.IsLoggedIn() && AuthHandler.user != null;
        CloudSaveButton.Object.Active = isLoggedIn;
        _cloudSavesEnabled = isLoggedIn && AuthHandler.user!.IsEmailVerified;
        _cloudSavesTooltip = _cloudSavesEnabled
            ? OTexts.opens_a_menu_to_create_update_or_import_saves_from_cloud_online_saves_that_are_stored_online
            : YTexts.you_need_to_verify_your_email_first;
        // Reached on each redraw while the email is unverified. The flag in ShowResendEmailOnLogin
        // keeps the prompt from coming back each time.
        if (isLoggedIn && !_cloudSavesEnabled)
            ShowResendEmailOnLogin();
    }

    /// <summary>Offers to send the mail once after each login.</summary>
    private static void ShowResendEmailOnLogin()
    {
        if (!AuthHandler.showResendEmailMessage)
            return;
        // Cleared before the prompt opens, so further redraws stay quiet until OnLogout sets it
        // again.
        AuthHandler.showResendEmailMessage = false;
        AuthHandler.ShowVerifyEmailPrompt();
    }

    private async Task OnAccountClicked()
    {
        if (AuthHandler.user == null)
        {
            // The server was away when the menu opened. It may be back.
            AuthHandler.Setup();
            await AuthHandler.RetrieveUserProfileAsync();
        }
        // While the request ran, the menu may have been closed or the session may have ended.
        // Either way there is nothing left to show here.
        if (!this.Exists() || !CloudBackupService.HasSession())
            return;
        if (AuthHandler.user != null)
            Popup.ShowTallowmereAccountPopup();
        else
            Popup.ShowMessage(CTexts.connection_error);
    }

    private async Task OnCloudSaveClicked()
    {
        if (!_cloudSavesEnabled)
        {
            // The player may come from the mail with the link.
            AuthHandler.Setup();
            await AuthHandler.RetrieveUserProfileAsync();
            if (!this.Exists())
                return;
        }
        // Tested a second time because the wait above gives the login callback a chance to raise
        // it through UpdateAccount. If the email is still unverified, the player gets the prompt
        // instead.
        if (_cloudSavesEnabled)
            Popup.ShowCloudSavesPopup();
        else
            AuthHandler.ShowVerifyEmailPrompt();
    }

    private void OnAuthClicked()
    {
        AuthHandler.Setup();
        Quellan.Instance.GameName = GameName;
        Quellan.Instance.OpenOverlay(QuellanScreen.Default);
        // Added for one visit to the overlay; the handler removes itself on return.
        Quellan.Instance.Returned += OnAuthOverlayReturned;
    }

    private void OnAuthOverlayReturned(object? sender, ReturnedEventArgs e)
    {
        Quellan.Instance.Returned -= OnAuthOverlayReturned;
        // The overlay's return does not tell whether anyone logged in, so the profile is requested
        // and OnLogin or OnLoginFailed draws the outcome.
        AuthHandler.RetrieveUserProfile();
        // Puts the selection back where the player left the menu, which matters without a mouse.
        Stage.Selection.Select(AuthButton.Object);
    }

    private void OnLogin(User user)
    {
        Log.Write("Succesfuly retrieved (or logged in): " + user.Username);
        UpdateAccount();
    }

    private void OnLoginFailed(string error)
    {
        Log.Write("Failed to retrieve: " + error);
        UpdateAccount();
    }

    private void OnLogout()
    {
        Log.Write("Succesfully logged out!");
        // Allows the reminder to verify the email once more, for the next login.
        AuthHandler.showResendEmailMessage = true;
        UpdateAccount();
    }
}
