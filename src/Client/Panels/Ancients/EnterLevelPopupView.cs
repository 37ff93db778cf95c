/*
 * Reads an amount from a text field and buys that many levels of one ancient. The button and
 * submitting the field both lead to OnConfirm, where ReadLevels checks the text. Text that fails
 * shows the error and keeps the popup open; the next change hides the error. A valid amount goes
 * to the level-up controller, and the popup then closes whether or not the purchase succeeded, but
 * only success invokes the callback.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Asks how many levels of an ancient to buy: 1000, or 1.5e3.</summary>
public sealed class EnterLevelPopupView : Component
{
    private const int LongestNumber = 24;

    private bool _inputFieldActivated;
    private Action? _successCallback;
    private AncientModel _ancient = null!;

    public Label promptText = null!;
    public Label errorText = null!;
    public TextField inputField = null!;
    public ButtonView confirmButton = null!;

    public void SetAncient(AncientModel ancient, Action? successCallback) => (_ancient, _successCallback) = (ancient, successCallback);

    /// <summary>Null for what is no whole number from one on.</summary>
    internal static BigNumber? ReadLevels(string text)
    {
        // Parts the number from its exponent: 1.5e3 gives 1.5 and 3. Empty text, e3, 1. and 1e2e3
        // are refused. The last part must be digits only, and without an e the only part is also
        // the last, so 1.5 is refused while 1.5e3 passes.
        string[] parts = text.Split('e');
        bool isWellFormed = parts.Length <= 2 && parts.All(part => part.Length > 0 && part[0] != '.' && part[^1] != '.')
            && parts[^1].All(char.IsAsciiDigit) && parts[0].Count(letter => letter == '.') <= 1
            && parts[0].All(letter => letter == '.' || char.IsAsciiDigit(letter));
        if (!isWellFormed)
            return null;
        // A fraction that is left over is dropped: 1.25e1 is 12.5 and becomes 12. Zero, also as
        // 0e5, falls below 1 and gives null.
        var levels = new BigNumber(text).Floor();
        return double.IsFinite(levels.numPower) && levels >= 1 ? levels : null;
    }

    protected override void OnCreated()
    {
        TextFuncs.SetText(promptText, HTexts.how_many_ancient_levels);
        TextFuncs.SetText(errorText, PTexts.please_enter_a_valid_whole_number_format);
        errorText.Enabled = false;
        inputField.MaxLength = LongestNumber;
        // This only limits the characters. Text such as 1..e can still be entered and is caught by
        // ReadLevels.
        inputField.Accepts = letter => char.IsAsciiDigit(letter) || letter is '.' or 'e';
        inputField.Changed += _ => errorText.Enabled = false;
        inputField.Submitted += _ => OnConfirm();
        confirmButton.SetText(OTexts.ok).SetCallback(OnConfirm);
    }

    /// <summary>The V that opened the popup must not be typed into it.</summary>
    protected override void OnUpdate()
    {
        // Waits for a frame in which no key is held, then focuses the field once; the flag ends
        // the check.
        if (_inputFieldActivated || Stage.Keyboard.IsAnyHeld)
            return;
        _inputFieldActivated = true;
        inputField.Focus();
    }

    private void OnConfirm()
    {
        if (ReadLevels(inputField.Text) is not { } levels)
        {
            errorText.Enabled = true;
            return;
        }
        if (Controllers.levelUpController.LevelUpAncient(_ancient, levels, ignoreNthLevelSetting: true))
            _successCallback?.Invoke();
        Popup.ClosePopup(this);
    }
}
