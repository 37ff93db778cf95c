using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The bundles of rubies. On phones the current offer stands above them.</summary>
public sealed class RubyBundlePopupView : Component
{
    public Label getMoreText = null!;
    public OfferTimer offerTimer = null!;
    public ButtonView offerButton = null!;
    public SceneObject offerDisplay = null!;
    public RubyPurchaseUIController rubyPurchaseUI = null!;

    /// <summary>The entries from the smallest bundle to the largest, by the ids of their records.</summary>
    public RubyBundlePurchaseEntryController[] entries = null!;

    protected override void OnCreated()
    {
        offerDisplay.Active = Platform.IsMobileDisplay() && Controllers.offersController.HasActiveOffer();
        offerTimer.SetTimeFormatterFunction(OfferTimer.FormatOfferSecondsRemaining);
    }

    protected override void OnStarted()
    {
        TextFuncs.SetText(getMoreText, GTexts.get_more_rubies);
        for (int i = 0; i < entries.Length; i++)
            entries[i].Setup((uint)i + 1);
        rubyPurchaseUI.DisablePurchasing();
        if (Controllers.offersController.GetCurrentOffer() is { } offer)
        {
            string name = Controllers.offersController.GetTranslation(offer.name ?? "");
            offerButton.SetText(TextFuncs.AsWritten(name)).SetCallback(() => Popup.ShowOfferPopup(fromUserClick: true));
        }
        GameEvents.RubyIAPOpened();
    }

    /// <summary>The offer can be bought or run out while the bundles stay open.</summary>
    protected override void OnUpdate() => offerDisplay.Active &= Controllers.offersController.HasActiveOffer();
}
