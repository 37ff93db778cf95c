/*
 * Imports a save from the clipboard in two steps. OnImport takes the text and starts a short wait,
 * OnUpdate counts it down, and ImportData then reads and checks the save. A valid one goes on to
 * the popup that asks for confirmation.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Takes a save from the clipboard, as it is: no field could hold such a text.</summary>
public sealed class PromptSaveDataImportPopupView : Component
{
    private const float ReadingSeconds = 0.5f;

    /// <summary>
    /// Seconds left to wait; zero or less means that no import is pending.
    /// </summary>
    private float _delay;
    private string _saveText = "";

    public Label message = null!;
    public ButtonView importButton = null!;
    public SceneObject loadingAnimation = null!;

    protected override void OnStarted()
    {
        TextFuncs.SetText(message, CTexts.copy_your_save_data_text_and_then_click_the_button_below);
        importButton.SetText(STexts.start_import).SetCallback(OnImport);
        loadingAnimation.Active = false;
        Popup.FrameOf(this)?.FirstSelection = importButton.Object;
    }

    protected override void OnUpdate()
    {
        if (_delay <= 0)
            return;
        _delay -= Time.Delta;
        if (_delay <= 0)
            ImportData();
    }

    private void OnImport()
    {
        // Disabled during the wait, so a second click cannot replace the text or start the wait
        // again.
        importButton.Disable();
        loadingAnimation.Active = true;
        _saveText = Stage.Device.Clipboard;
        _delay = ReadingSeconds;
    }

    private void ImportData()
    {
        // The button comes back before the check, so after a save that fails it the popup stays
        // open for another try.
        loadingAnimation.Active = false;
        importButton.Enable();
        var save = SaveImport.GetUserDataFromSaveData(_saveText);
        if (!SaveImport.ValidateUserDataModel(save))
            return;
        Popup.ShowSaveDataImportInfo(save, noRedirectOnCancel: false);
        Popup.ClosePopup(this);
    }
}
