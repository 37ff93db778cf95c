using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Services;

/// <summary>Asks for the name of a cloud save.</summary>
public sealed class CloudSaveEnterNamePopupView : Component
{
    private Action<string> _successCallback = null!;

    public Label promptText = null!;
    public Label errorText = null!;
    public TextField inputField = null!;
    public ButtonView confirmButton = null!;

    public void Init(Action<string> successCallback, string initialText)
    {
        _successCallback = successCallback;
        TextFuncs.SetText(inputField, initialText);
    }

    protected override void OnCreated()
    {
        if (Popup.FrameOf(this) is { } frame)
            frame.FirstSelection = inputField.Object;
    }

    protected override void OnStarted()
    {
        TextFuncs.SetText(promptText, ETexts.enter_an_alias_to_your_cloud_save_below);
        TextFuncs.SetText(errorText, PTexts.please_enter_a_valid_text);
        errorText.Object.Active = false;
        confirmButton.SetText(OTexts.ok).SetCallback(OnConfirmClicked);
        inputField.Submitted += _ => OnConfirmClicked();
        inputField.Changed += _ => errorText.Object.Active = false;
    }

    private void OnConfirmClicked()
    {
        if (inputField.Text.Length == 0)
        {
            errorText.Object.Active = true;
            return;
        }
        _successCallback(inputField.Text);
        Popup.ClosePopup(this);
    }
}
