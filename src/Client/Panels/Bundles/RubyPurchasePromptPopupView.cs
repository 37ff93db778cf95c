/*
 * Writes the prompt's texts and wires its two answers, through fields that
 * RubyPurchasePromptPopupTemplate.Build has filled. Both answers close the popup, and yes then
 * opens the ruby purchase popup.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Somebody wanted to buy what there are too few rubies for.</summary>
public sealed class RubyPurchasePromptPopupView : Component
{
    public Label message = null!;
    public ButtonView yesButton = null!;
    public ButtonView noButton = null!;

    protected override void OnStarted()
    {
        TextFuncs.SetText(message, YTexts.you_need_more_rubies_would_you_like_to_buy_some);
        yesButton.SetText(YTexts.yes).SetCallback(() =>
        {
            // Closes first, so that the prompt isn't left standing when the next popup opens.
            Popup.ClosePopup(this);
            Popup.ShowRubyIAPPopup();
        });
        noButton.SetText(NTexts.no).SetCallback(() => Popup.ClosePopup(this));
        Popup.FrameOf(this)?.CloseByEscape(yesButton.Object);
    }
}
