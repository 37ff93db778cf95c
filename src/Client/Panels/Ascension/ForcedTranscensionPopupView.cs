/*
 * Shows the player the reason for a transcension that happened without their asking, and the
 * rubies given for it. The builder sets the amount through SetRubyAmount, while OnStarted writes
 * the fixed texts and lets the button close the popup.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Says that the game has transcended by itself, and what it gives for that.</summary>
public sealed class ForcedTranscensionPopupView : Component
{
    public Label topMessage = null!;
    public Label bottomMessage = null!;
    public Label rubyAmount = null!;
    public ButtonView okayButton = null!;

    public void SetRubyAmount(long amount) => TextFuncs.SetText(rubyAmount, PTexts.plus_s_rubies.Localize(amount));

    protected override void OnStarted()
    {
        TextFuncs.SetText(topMessage, DTexts.due_to_recent_changes_to_the_game_you_have_been_automatically_transcended);
        TextFuncs.SetText(bottomMessage, HTexts.heres_some_rubies_to_help_you_out_with_your_new_transcension);
        okayButton.SetText(OTexts.ok).SetCallback(() => Popup.ClosePopup(this));
        // The only button gets the first selection; a view that stands in no popup frame is passed
        // over.
        Popup.FrameOf(this)?.FirstSelection = okayButton.Object;
    }
}
