/*
 * Tells and asks the player things in text popups with one or two buttons. ShowMessage and
 * ShowConfirmation only fill in the arguments; ShowNotification builds the content, opens its
 * frame through CreatePopup and then ties buttons, escape and first selection to that frame.
 * Answer joins a button's callback with the closing.
 */
using Client.Ui;
using Logic.Machine;
using Logic.Texts;

namespace Client.Popups;

/// <summary>Messages and questions.</summary>
public static partial class Popup
{
    public static PopupView? ShowNotification(NotificationPopupArgs args)
    {
        args.Normalize();
        var content = NotificationPopupTemplate.Build(warns: args.IsSecondButtonSelected);
        // The frame must exist before the buttons are wired, since their actions close it. When
        // nothing opened, the callbacks are dropped.
        if (CreatePopup(content.Object) is not { } popup)
            return null;
        popup.HideCloseButton();
        if (args.PopupTitle != null)
            popup.SetTitle(args.PopupTitle);
        content.SetMessage(args.PopupMessage ?? "");
        content.SetButtonA(args.ButtonAText!, Answer(popup, args.ButtonACallback, args.CloseOnButtonAInvoked));
        var second = Answer(popup, args.ButtonBCallback, args.CloseOnButtonBInvoked);
        content.SetButtonB(args.ButtonBText, second);
        if (args.ButtonBText != null)
            content.ButtonA.Hesitate();
        // With one button, escape just closes and ButtonACallback doesn't run. With two, escape
        // does the same as the second button, callback included.
        popup.EscapeAction = args.ButtonBText == null ? popup.TriggerClose : second;
        popup.FirstSelection = (args.IsSecondButtonSelected ? content.ButtonB : content.ButtonA).Object;
        return popup;
    }

    public static PopupView? ShowMessage(string message) =>
        ShowNotification(new() { PopupMessage = message, ButtonAText = OTexts.okay });

    /// <param name="destroysProgress">Whether a yes destroys progress. Then the return key answers no.</param>
    public static PopupView? ShowConfirmation(string message, Action? yesFunction, bool destroysProgress = false) => ShowNotification(new()
    {
        PopupMessage = message,
        ButtonAText = YTexts.yes,
        ButtonACallback = yesFunction,
        ButtonBText = NTexts.no,
        IsSecondButtonSelected = destroysProgress,
    });

    /// <summary>For players with a game controller, who would be lost in a window of the system that opens by itself.</summary>
    public static void AskToOpenFolder(string folder)
    {
        if (!InputModeManager.IsControllerMode)
        {
            Platform.OpenDirectoryDefault(folder);
            return;
        }
        // Okay only leads to the question; the folder opens after a yes there.
        ShowNotification(new()
        {
            PopupMessage = ETexts.exported_successfully,
            ButtonAText = OTexts.okay,
            ButtonACallback = () => ShowConfirmation(OTexts.open_file_explorer_to_view_it, () => Platform.OpenDirectoryDefault(folder)),
        });
    }

    /// <summary>Covers the screen until whoever asked for it closes it.</summary>
    public static PopupView? ShowWaitMessage(string message) =>
        CreatePopup(PopupAssets.WaitPopupPrefab?.Invoke(message), PopupType.Fullscreen)?.HideCloseButton().DisableBackground();

    private static Action Answer(PopupView popup, Action? callback, bool closes) => () =>
    {
        callback?.Invoke();
        // A button without a callback closes whatever its flag says, or pressing it would do
        // nothing; the no of ShowConfirmation relies on this. The callback runs first, so a popup
        // that it opens is stacked while this one is still there.
        if (closes || callback == null)
            popup.TriggerClose();
    };
}
