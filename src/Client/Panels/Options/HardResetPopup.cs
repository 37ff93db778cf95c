/*
 * Asks for several presses before it resets the save data. Each press counts up in OnOkayPressed,
 * which rewrites the button until the last one; that one swaps the button for a loading animation.
 * From then on OnUpdate counts a short wait, closes the popup and calls SaveManager.Reset.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>On a phone, where a finger slips easily, it takes three presses to lose everything.</summary>
public sealed class HardResetPopup : Component
{
    private const int NUM_PRESSES_TO_CONFIRM = 3;
    private const float SecondsBeforeReset = 0.5f;
    private const int CountColor = 0xFF7700;

    private int _numPresses;
    /// <summary>
    /// Stays 0 until the last press, as OnUpdate returns before adding to it.
    /// </summary>
    private float _waitTime;

    public Label header = null!;
    public Label message = null!;
    public ButtonView confirmButton = null!;
    public SceneObject loadingAnimation = null!;

    protected override void OnStarted()
    {
        TextFuncs.SetText(header, HTexts.hard_reset_you_will_lose_everything);
        TextFuncs.SetText(message, $"{ATexts.are_you_sure_you_want_to_hard_reset}\n\n{YTexts.you_will_not_keep_your_rubies}\n\n"
            + BTexts.before_proceeding_make_sure_that_you_have_quit_or_disbanded_your_clans);
        // Hidden until the last press, when it takes the button's place.
        loadingAnimation.Active = false;
        confirmButton.SetCallback(OnOkayPressed).Hesitate();
        UpdateConfirmMessage();
    }

    protected override void OnUpdate()
    {
        if (_numPresses < NUM_PRESSES_TO_CONFIRM)
            return;
        _waitTime += Time.Delta;
        // The wait leaves the animation on screen for half a second before the reset begins.
        if (_waitTime < SecondsBeforeReset)
            return;
        Popup.ClosePopup(this);
        SaveManager.Reset();
    }

    private void OnOkayPressed()
    {
        // Counts first and compares after: presses 1 and 2 only change the text, press 3 goes on
        // to the reset.
        if (++_numPresses < NUM_PRESSES_TO_CONFIRM)
        {
            UpdateConfirmMessage();
            return;
        }
        loadingAnimation.Active = true;
        // Neither this button nor the close button is left, so the player can add no further press
        // and cannot back out during the wait.
        confirmButton.Object.Active = false;
        Popup.HideCloseButton(this);
    }

    private void UpdateConfirmMessage()
    {
        // With no presses yet 3 are left, after one 2, both with a colored number. After two
        // presses 1 is left, which has a sentence of its own.
        int left = NUM_PRESSES_TO_CONFIRM - _numPresses;
        confirmButton.SetText(left > 1
            ? PTexts.press_this_button_s_times_to_confirm_hard_reset.Localize(TextManager.Colorize(left.ToString(), CountColor))
            : PTexts.press_this_button_one_more_time_to_confirm_hard_reset);
    }
}
