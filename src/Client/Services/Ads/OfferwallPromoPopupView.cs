/*
 * Fills the promotion window when it starts; header and closeButton must be set by then, and the
 * button only closes the window.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Services;

/// <summary>Tells that there are rubies for offers.</summary>
public sealed class OfferwallPromoPopupView : Component
{
    public Label header = null!;
    public ButtonView closeButton = null!;

    protected override void OnStarted()
    {
        TextFuncs.SetText(header, ETexts.earn_free_rubies_from_offers_in_shop);
        closeButton.SetText(OTexts.ok).SetCallback(() => Popup.ClosePopup(this));
    }
}
