using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Ui;

/// <summary>
/// Greys a button out while the player lacks the rubies for what it sells. It still answers, since it leads to more of
/// them then.
/// </summary>
public sealed class RubyPriceLook : Component
{
    private string _itemId = "";

    public static void Follow(ButtonView button, string itemId) => button.Object.GetOrAdd<RubyPriceLook>()._itemId = itemId;

    /// <summary>What comes into view in the middle of a frame is drawn before its first update.</summary>
    protected override void OnStarted() => OnUpdate();

    protected override void OnUpdate() => Object.Require<ButtonLook>().IsTooDear = !Controllers.shopPurchaseController.CanAffordItem(_itemId);
}
