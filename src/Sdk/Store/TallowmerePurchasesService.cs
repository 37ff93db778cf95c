/*
 * Reports purchases and fetches them again, through TallowmereHttpClient, which throws a
 * TallowmereNetworkException on any refusal. Both calls unwrap the record from its Resource and
 * return null when the answer has no data.
 */
namespace TallowmereSdk;

/// <summary>Tells the server what was bought for real money.</summary>
public class TallowmerePurchasesService
{
    private readonly string _url;

    internal TallowmerePurchasesService(TallowmereConfig config) => _url = config.GetServiceUrl("/purchases");

    public async Task<Purchase?> StoreAsync(PurchaseInfo info)
    {
        // Json leaves nulls out, so a forgotten gateway would otherwise vanish from the request
        // unnoticed.
        if (info.PaymentGateway == null)
            throw new InvalidOperationException("The payment gateway is required");
        var response = await TallowmereHttpClient.SendJsonAsync("POST", _url, info);
        return response.GetResult<Resource<Purchase>>().Data;
    }

    public async Task<Purchase?> GetAsync(Guid purchaseId)
    {
        if (purchaseId == Guid.Empty)
            throw new ArgumentException("The purchase ID is required", nameof(purchaseId));
        var response = await TallowmereHttpClient.SendJsonAsync("GET", $"{_url}/{purchaseId}");
        return response.GetResult<Resource<Purchase>>().Data;
    }
}
