/*
 * Offers a newsletter sign-up and keeps the popup open until the server has answered for the
 * address. Build makes the controls, and OnStarted fills in the texts, restores the address and
 * listens for the three possible answers. OnSubmit sends the text of the field, Refresh locks the
 * field and button while a request is running, and Thank closes the popup on success. The address
 * sent last is static, so it outlives a single popup and can be shown again in the next one.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Asks for an address to send the newsletter to.</summary>
public sealed class EmailCollectionPopupView : Component
{
    private static float Width => PopupSizes.FitWidth(420);
    private static UserDataController Player => Controllers.userDataController;

    /// <summary>The address that was sent last.</summary>
    private static string _sent = "";

    public Label titleText = null!;
    public Label messageText = null!;
    public Label emailPromptText = null!;
    public Label legalText = null!;
    public TextField emailInputField = null!;
    public ButtonView submitButton = null!;

    /// <returns>Null where nobody sends a newsletter.</returns>
    public static SceneObject? Build()
    {
        if (URLs.EMAIL_SUBSCRIPTION_URL.Length == 0)
            return null;
        var view = new EmailCollectionPopupView { emailInputField = new TextField() };
        view.emailInputField.Ink.Color = Theme.TextInk;
        return new("Newsletter", view, new Column { Spacing = 16, Align = Align.Middle })
        {
            Children =
            {
                new("Title", view.titleText = Labels.Title()),
                new("Message", view.messageText = Labels.Speech()) { Box = { Width = Width } },
                new("Address", new Row { Spacing = 10, Align = Align.Middle })
                {
                    Box = { Width = Width },
                    Children =
                    {
                        new("Prompt", view.emailPromptText = Labels.Body()),
                        new("Field", Frames.Field(), view.emailInputField) { Box = { Grow = 1, Height = 40 } },
                    },
                },
                new("Legal", view.legalText = Labels.Small(align: TextAlign.Center)) { Box = { Width = Width } },
                Buttons.Large("Submit", view.submitButton = new ButtonView(), isGreen: true),
            },
        };
    }

    protected override void OnStarted()
    {
        TextFuncs.SetText(titleText, ATexts.announcement);
        TextFuncs.SetText(messageText, WTexts.would_you_like_to_receive_emails_when_we_have_news_and_updates);
        TextFuncs.SetText(emailPromptText, ETexts.email);
        TextFuncs.SetText(legalText, BTexts.by_submitting_my_email_i_certify_that_i_am_at_least_13_years_old);
        // Whoever closes this while an address is on its way, and opens it again, finds it here.
        TextFuncs.SetText(emailInputField, Player.IsSubscribing ? _sent : Player.GetSubscribedEmail());
        submitButton.SetText(STexts.submit).SetCallback(OnSubmit);
        emailInputField.Submitted += _ => OnSubmit();
        // Where the view has no popup frame, the assignment is skipped.
        Popup.FrameOf(this)?.FirstSelection = emailInputField.Object;
        GameEvents.EmailSubmissionAccepted += Thank;
        GameEvents.EmailSubmissionRejected += OnRejected;
        GameEvents.EmailSubmissionFailed += OnFailed;
        Refresh();
    }

    /// <summary>
    /// Checked on every update, since the typed text and the running request both change without
    /// calling this view.
    /// </summary>
    protected override void OnUpdate() => Refresh();

    /// <summary>
    /// The events would otherwise go on calling a view that is gone. The prompt counts as seen
    /// however the popup was closed, with or without an address.
    /// </summary>
    protected override void OnDestroyed()
    {
        GameEvents.EmailSubmissionAccepted -= Thank;
        GameEvents.EmailSubmissionRejected -= OnRejected;
        GameEvents.EmailSubmissionFailed -= OnFailed;
        Player.MarkEmailSubscriptionPromptSeen();
    }

    /// <summary>The answer belongs to the address in the field, which stays as it was sent until then.</summary>
    private void Refresh()
    {
        emailInputField.Interactable = !Player.IsSubscribing;
        // Two conditions: with no request running, a malformed address leaves the field open for
        // editing but the button off. During a request both are off.
        submitButton.Toggle(!Player.IsSubscribing && Player.IsValidEmail(emailInputField.Text));
    }

    /// <summary>
    /// Reached from the button and also from the field's own Submitted event, which doesn't pass
    /// through the button's validity check.
    /// </summary>
    private void OnSubmit()
    {
        // Kept before sending, so a popup opened during the request already finds it.
        _sent = emailInputField.Text;
        // False means that no answer needs to be waited for. Thank then decides by itself whether
        // the address is already subscribed, and otherwise does nothing.
        if (!Player.SendEmailSubscriptionRequestToServer(_sent))
            Thank();
        Refresh();
    }

    /// <summary>Thanks only for an address that the server has taken, now or before.</summary>
    private void Thank()
    {
        // The empty check comes first so that an empty field can't match an empty subscribed
        // address. The comparison also leaves the popup open if the accepted address isn't the one
        // in the field.
        if (emailInputField.Text.Length == 0 || emailInputField.Text != Player.GetSubscribedEmail())
            return;
        Popup.ClosePopup(this);
        Popup.ShowMessage(TTexts.thanks_for_signing_up);
    }

    /// <summary>
    /// Neither failure closes the popup. The text stays in the field, and Refresh unlocks it once
    /// the request is no longer running, so the player can correct it or try again.
    /// </summary>
    private static void OnRejected() => Popup.ShowMessage(PTexts.please_enter_a_valid_email_address);
    private static void OnFailed() => Popup.ShowMessage(CTexts.connection_error);
}
