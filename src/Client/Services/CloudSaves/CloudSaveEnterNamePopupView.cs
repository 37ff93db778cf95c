/*
 * Passes the typed name to successCallback and closes the popup, whether the player presses the
 * button or submits the field. The template must have set the labels, field and button before
 * OnCreated and OnStarted run.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Services;

/// <summary>Asks for the name of a cloud save.</summary>
public sealed class CloudSaveEnterNamePopupView : Component
{
    /// <summary>Gets the name that the player chose.</summary>
    public Action<string> successCallback = null!;
    public Label promptText = null!;
    public Label errorText = null!;
    public TextField inputField = null!;
    public ButtonView confirmButton = null!;

    protected override void OnCreated()
    {
        Popup.FrameOf(this)?.FirstSelection = inputField.Object;
    }

    protected override void OnStarted()
    {
        TextFuncs.SetText(promptText, ETexts.enter_an_alias_to_your_cloud_save_below);
        TextFuncs.SetText(errorText, PTexts.please_enter_a_valid_text);
        // The error text is set once and then only shown or hidden: an empty name shows it, the
        // next change hides it.
        errorText.Object.Active = false;
        confirmButton.SetText(OTexts.ok).SetCallback(OnConfirmClicked);
        TextFuncs.UseLocalFont(inputField);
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
        // Called before closing, so an exception from the callback leaves the popup open.
        successCallback(inputField.Text);
        Popup.ClosePopup(this);
    }
}
