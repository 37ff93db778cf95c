using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Popups;

/// <summary>A message with one or two buttons.</summary>
public sealed class NotificationPopupView : Component
{
    public Label Message = null!;
    public ButtonView ButtonA = null!;
    public ButtonView ButtonB = null!;

    public void SetMessage(string text) => TextFuncs.SetText(Message, text);

    public void SetButtonA(string text, Action callback) => ButtonA.SetText(text).SetCallback(callback);

    /// <param name="text">Null when there is only one button.</param>
    public void SetButtonB(string? text, Action callback)
    {
        ButtonB.Object.Active = text != null;
        if (text != null)
            ButtonB.SetText(text).SetCallback(callback);
    }
}
