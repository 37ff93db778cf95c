/*
 * Tells the player about an exception and helps to pass it on to support. Build creates the
 * controls and calls Setup, which prepares a short text for the screen and a full one for the
 * clipboard. OnStarted then adds the heading and wires the copy and email buttons.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Something failed that the player had asked for.</summary>
public sealed class ReportErrorMessagPopupView : Component
{
    private string _fullError = "";

    public Label headerText = null!;
    public Label errorText = null!;
    public ButtonView copyButton = null!;
    public ButtonView emailButton = null!;

    public static SceneObject Build(Exception failure, string? additionalInfo)
    {
        var view = new ReportErrorMessagPopupView();
        var popup = Notices.Build("ReportError", view, view.headerText = Labels.Title(), view.errorText = Labels.Speech(),
            view.copyButton = new ButtonView(), view.emailButton = new ButtonView(), Deployment.Current.SupportEmail);
        // Comes after Notices.Build, whose arguments create the errorText label that Setup writes
        // to.
        view.Setup(failure, additionalInfo);
        return popup;
    }

    public void Setup(Exception failure, string? additionalInfo)
    {
        // The stack trace and additional info go only into this copy, while the screen shows just
        // the exception's message. An exception that was never thrown has no stack trace, which
        // leaves that part blank.
        _fullError = $"{failure.Message}\n{failure.StackTrace}";
        if (!string.IsNullOrEmpty(additionalInfo))
            _fullError += "\n\n" + additionalInfo;
        string request = EngineFuncs.HasSupportAddress ? $"\n\n{PTexts.please_use_the_buttons_below_to_copy_the_error_message}" : "";
        TextFuncs.SetText(errorText, failure.Message + request);
    }

    protected override void OnStarted()
    {
        TextFuncs.SetText(headerText, TTexts.the_following_error_has_occurred);
        copyButton.SetText(CTexts.copy_error_message_to_clipboard).SetCallback(() => EngineFuncs.CopyToClipboard(_fullError));
        emailButton.SetText(ETexts.email_customer_support).SetCallback(EngineFuncs.EmailSupport);
        // Hidden without a support address, just as Setup then leaves out the request to use the
        // buttons.
        emailButton.Object.Active = EngineFuncs.HasSupportAddress;
    }
}
