namespace Client.Services;

/// <param name="PriceText">The price as the store writes it for this player.</param>
/// <param name="Currency">Three letters, such as "USD".</param>
public sealed record StoreProduct(string Id, string Title, string PriceText, decimal Price, string Currency, bool IsEnabled = true);
