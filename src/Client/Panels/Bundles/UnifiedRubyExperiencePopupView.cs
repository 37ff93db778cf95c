/*
 * Fills the ruby notice with its texts and lets the okay button close it. The labels and the
 * button come from UnifiedRubyExperiencePopupTemplate.Build and must be set before OnStarted runs.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Tells players of an earlier desktop edition why they have another number of rubies now.</summary>
public sealed class UnifiedRubyExperiencePopupView : Component
{
    public Label headerText = null!;
    public Label messageAText = null!;
    public Label messageBText = null!;
    public Label messageCText = null!;
    public ButtonView okayButton = null!;

    protected override void OnStarted()
    {
        TextFuncs.SetText(headerText, GTexts.greetings_and_salutations_to_you_the_controller_of);
        TextFuncs.SetText(messageAText, RTexts.ruby_prices_are_now_the_same_on_desktop_and_mobile);
        TextFuncs.SetText(messageBText, YTexts.you_get_more_rubies_while_playing_the_game);
        TextFuncs.SetText(messageCText, TTexts.to_help_you_along_weve_adjusted_your_ruby_balance);
        okayButton.SetText(OTexts.okay).SetCallback(() => Popup.ClosePopup(this));
        // Without a frame the whole assignment is skipped, and the notice still works through its
        // button's callback.
        Popup.FrameOf(this)?.FirstSelection = okayButton.Object;
    }
}
