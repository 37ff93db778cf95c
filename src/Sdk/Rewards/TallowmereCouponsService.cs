namespace TallowmereSdk;

/// <summary>Codes that players type in.</summary>
public class TallowmereCouponsService
{
    private readonly string _url;

    internal TallowmereCouponsService(TallowmereConfig config) => _url = config.GetServiceUrl("/v2/coupons");

    /// <exception cref="CouponRedeemException">The code is wrong, used up or out of date.</exception>
    public async Task<Coupon?> RedeemAsync(CouponRedeemInfo info)
    {
        try
        {
            var response = await TallowmereHttpClient.SendJsonAsync("POST", _url + "/redeem", new { info.Code, info.SupportedRewardTypes });
            return response.GetResult<Resource<Coupon>>().Data;
        }
        catch (TallowmereNetworkException failure) when (failure.Status == 400)
        {
            throw new CouponRedeemException(failure.Response);
        }
    }
}
