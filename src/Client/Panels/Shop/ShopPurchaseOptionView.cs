using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Economy;

namespace Client.Panels;

/// <summary>One of the goods of the ruby shop.</summary>
public sealed class ShopPurchaseOptionView : Component
{
    public string itemId = "";
    public PremiumItemData? premiumItemData;

    public Label ItemText = null!;
    public Label CostText = null!;

    /// <summary>Says more than the name. On phones all of it, as there are no tooltips.</summary>
    public Label? DescriptionText;
    public Image icon = null!;

    /// <summary>Shown on goods that can be bought only once, when they are.</summary>
    public SceneObject? checkMark;
    public ButtonView BuyButton = null!;

    public ShopPurchaseOptionView Setup(PremiumItemData item, Action buyAction)
    {
        (premiumItemData, itemId) = (item, item.internalName);
        BuyButton.SetCallback(buyAction);
        RubyPriceLook.Follow(BuyButton, itemId == RubyItemIds.TIMELAPSE ? RubyItemIds.TIMELAPSE_8_HRS : itemId);
        ShowBought(false);
        return this;
    }

    public void ShowSinglePurchaseItemBought() => ShowBought(true);

    private void ShowBought(bool isBought)
    {
        checkMark?.Active = isBought;
        BuyButton.Object.Active = !isBought;
    }
}
