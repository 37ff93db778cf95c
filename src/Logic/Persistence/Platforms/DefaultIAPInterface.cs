namespace Logic.Persistence;

/// <summary>Stands in where there is no store.</summary>
public sealed class DefaultIAPInterface : IInAppPurchaseHandler
{
    public bool IsActive() => true;
    public void BeginPurchase(string itemId) { }
    public bool CanPurchaseAutoclickers() => false;
    public string? GetPriceString(uint itemId) => throw new NotImplementedException();
}
