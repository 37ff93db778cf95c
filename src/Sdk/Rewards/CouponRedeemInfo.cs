namespace TallowmereSdk;

public record CouponRedeemInfo
{
    public string Code { get; set; } = "";

    /// <summary>The types of rewards that this game can grant.</summary>
    public string[] SupportedRewardTypes { get; set; } = [];
}
