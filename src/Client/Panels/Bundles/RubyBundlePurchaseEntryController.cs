using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Machine;

namespace Client.Panels;

/// <summary>One bundle of rubies, at the store's price.</summary>
public sealed class RubyBundlePurchaseEntryController : Component
{
    public Label rubyAmountText = null!;
    public Label bonusText = null!;
    public ButtonView buyButton = null!;

    /// <param name="orderId">The id of the record that says what is sold.</param>
    public void Setup(uint orderId)
    {
        var order = StaticData.GetData<OrderData>(orderId)!;
        TextFuncs.SetText(rubyAmountText, NumericFuncs.ToLocalFormat(order.credits));
        TextFuncs.SetText(bonusText, StringFuncs.Localize(order.description));
        buyButton.SetText(Platform.inAppPurchases.GetPriceString(orderId) ?? "").SetCallback(() => Platform.inAppPurchases.BeginPurchase(order.itemId));
    }
}
