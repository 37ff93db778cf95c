using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Ui;

/// <summary>
/// Greys a button out while the player lacks the rubies for what it sells. It still answers, since it leads to more of
/// them then.
/// </summary>
public sealed class RubyPriceLook : Component
{
    private string _itemId = "";

    public static void Follow(ButtonView button, string itemId)
    {
        var look = button.Object.GetOrAdd<RubyPriceLook>();
        look._itemId = itemId;
        look.Redraw();
    }

    protected override void OnStarted()
    {
        UserDataEvents.RubyAmountChanged += OnRubiesChanged;
        GameEvents.PurchasedItemWithRubies += OnPurchased;
    }

    protected override void OnDestroyed()
    {
        UserDataEvents.RubyAmountChanged -= OnRubiesChanged;
        GameEvents.PurchasedItemWithRubies -= OnPurchased;
    }

    private void OnRubiesChanged(double rubies) => Redraw();

    /// <summary>Some things become dearer with each purchase.</summary>
    private void OnPurchased(string itemId, BigNumber amount, double price) => Redraw();

    private void Redraw() => Object.Require<ButtonLook>().IsTooDear = !Controllers.shopPurchaseController.CanAffordItem(_itemId);
}
