using Logic.Gameplay;

namespace Logic.Machine;

/// <summary>Stands in where there is no store: developers get what they ask for, nobody else gets anything.</summary>
public sealed class DefaultIAPInterface : IInAppPurchaseHandler
{
    public bool IsActive() => true;

    public void BeginPurchase(string itemId)
    {
        if (Platform.IsDebugMode())
            Controllers.shopPurchaseController.ProcessInAppPurchaseReward(itemId);
    }

    public bool CanPurchaseAutoclickers() => false;
    public string? GetPriceString(uint itemId) => Controllers.shopPurchaseController.GetPriceString(itemId);
}
