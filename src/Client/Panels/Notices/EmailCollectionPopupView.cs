/*
 * Asks for a newsletter address and closes itself once that address is accepted. Build lays out
 * the controls, OnStarted fills them and subscribes Close to the acceptance event, and OnUpdate
 * keeps the field and button in step with the running request. OnSubmit either sends the address
 * or, if the server already has it, raises the same acceptance event itself. Success therefore
 * takes one path, through Close, and this view shows no message of its own for any outcome.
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
        TextFuncs.SetText(emailInputField, Player.GetWantedEmail());
        submitButton.SetText(STexts.submit).SetCallback(OnSubmit);
        emailInputField.Submitted += _ => OnSubmit();
        Popup.FrameOf(this)?.FirstSelection = emailInputField.Object;
        // Must be subscribed before the player can submit, since OnSubmit may raise this event
        // itself and relies on it to close the popup.
        GameEvents.EmailSubmissionAccepted += Close;
        Refresh();
    }

    /// <summary>
    /// Typing and the end of a request don't notify this view, so both are looked up on every
    /// update.
    /// </summary>
    protected override void OnUpdate() => Refresh();

    /// <summary>
    /// Removing the handler keeps a later acceptance from trying to close a view that is gone. The
    /// prompt is marked as seen even if nothing was entered.
    /// </summary>
    protected override void OnDestroyed()
    {
        GameEvents.EmailSubmissionAccepted -= Close;
        Player.MarkEmailSubscriptionPromptSeen();
    }

    /// <summary>The answer belongs to the address in the field, which stays as it was sent until then.</summary>
    private void Refresh()
    {
        emailInputField.Interactable = !Player.IsSubscribing;
        submitButton.Toggle(!Player.IsSubscribing && Player.IsValidEmail(emailInputField.Text));
    }

    /// <summary>
    /// Both the button and the Submitted event of the field lead here, so the text may not have
    /// passed the button's validity check.
    /// </summary>
    private void OnSubmit()
    {
        string email = emailInputField.Text;
        // Three outcomes: a request that goes out returns true and the popup waits; a refused
        // address equal to the subscribed one counts as accepted at once; any other refused text,
        // an empty one included, leaves the popup open and unchanged.
        if (!Player.SendEmailSubscriptionRequestToServer(email) && email.Length > 0 && email == Player.GetSubscribedEmail())
            GameEvents.EmailSubmissionAccepted(); // The server has taken it before.
        // Locks the field and button at once if a request has begun, without waiting for the next
        // update.
        Refresh();
    }

    private void Close() => Popup.ClosePopup(this);
}
