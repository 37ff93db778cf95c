/*
 * Shows one offer and starts its purchase. Setup must be called before the component starts, since
 * OnStarted, OnUpdate and OnBuy all read the offer it stores. The view does not follow the
 * purchase itself: it compares its offer with the controller's current one on each update and
 * closes once they differ.
 */
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Panels;

/// <summary>The offer that the server has made to this player. It closes when the offer is bought or runs out.</summary>
public sealed class OfferPopupView : Component
{
    private OfferModel _offerModel = null!;

    public Label title = null!;
    public Label valueDescription = null!;
    public OfferTimer timer = null!;
    public ButtonView buyButton = null!;

    public void Setup(OfferModel offer)
    {
        _offerModel = offer;
        TextFuncs.SetText(title, Translate(offer.name));
        // A pack of three counts as three relics and a missing reward as none, so two single
        // relics and one pack make 2 + 3 * 1 = 5.
        double relics = offer.rewards.GetValueOrDefault(RubyItemIds.RELIC_X_1) + 3 * offer.rewards.GetValueOrDefault(RubyItemIds.RELICS_X_3);
        // Trimming the end removes the line break when there is nothing to say about room for
        // relics.
        TextFuncs.SetText(valueDescription, $"{Translate(offer.valueDescription)}\n{Popup.DescribeRoomForRelics((int)relics)}".TrimEnd());
        // The store's own price text comes first. If the product is unknown or its text is empty,
        // the price book's is used, and failing that the button stays blank.
        string? price = StoreIAPHandler.GetProduct(offer.sku)?.PriceText;
        buyButton.SetText((string.IsNullOrEmpty(price) ? PriceBook.GetPriceString(offer) : price) ?? "").SetCallback(OnBuy);
    }

    public void OnBuy() => Platform.inAppPurchases.BeginPurchase(_offerModel.sku!);

    protected override void OnStarted() => GameEvents.OfferSKUViewed(_offerModel);

    /// <summary>The next offer can be sold as the same product.</summary>
    protected override void OnUpdate()
    {
        // Without a current offer the left side is null, which also differs and closes the popup.
        if (Controllers.offersController.GetCurrentOffer()?.id != _offerModel.id)
            Popup.ClosePopup(this);
    }

    private static string Translate(string? text) => TextFuncs.AsWritten(Controllers.offersController.GetTranslation(text ?? ""));
}
