namespace Logic.Machine;

/// <summary>The store that sells for real money.</summary>
public interface IInAppPurchaseHandler
{
    bool IsActive();
    void BeginPurchase(string itemId);
    bool CanPurchaseAutoclickers();

    /// <summary>The price to show for the order record with this id.</summary>
    string? GetPriceString(uint itemId);
}
