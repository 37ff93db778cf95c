namespace Client.Popups;

/// <summary>What a message says, and what its one or two buttons do.</summary>
public sealed class NotificationPopupArgs
{
    public string? PopupTitle;
    public string? PopupMessage;
    public string? ButtonAText;
    public string? ButtonBText;

    /// <summary>Without one the first button does what the second is for, even if it says "Cancel".</summary>
    public Action? ButtonACallback;

    public Action? ButtonBCallback;
    public bool CloseOnButtonAInvoked = true;
    public bool CloseOnButtonBInvoked = true;

    /// <summary>The return key answers with the second button: the first one destroys something.</summary>
    public bool IsSecondButtonSelected;

    /// <summary>A popup with one button shows the first, so what was set for the second alone moves there.</summary>
    internal void Normalize()
    {
        if (ButtonACallback == null)
            (ButtonACallback, ButtonBCallback) = (ButtonBCallback, null);
        if (ButtonAText == null)
            (ButtonAText, ButtonBText) = (ButtonBText ?? "Okay", null);
    }
}
