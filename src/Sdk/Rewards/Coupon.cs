using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>A code that was redeemed, and what it brought.</summary>
public record Coupon
{
    public string Code { get; set; } = "";

    /// <summary>What the server has to say to the player about the coupon.</summary>
    public string? Message { get; set; }

    public RewardItem Reward { get; set; } = new();

    // Members from before rewards became things of their own. They only pass on what the reward says.
    [JsonIgnore] public string RewardType => Reward.Type;
    [JsonIgnore] public string? RawValue => Reward.RawValue;
    [JsonIgnore] public object? Value => Reward.Value;
    [JsonIgnore] public CouponRewardDataType ValueDataType => (CouponRewardDataType)Reward.ValueDataType;
    [JsonIgnore] public int IntValue => Reward.IntValue;
    [JsonIgnore] public double DoubleValue => Reward.DoubleValue;
    [JsonIgnore] public string? StringValue => Reward.StringValue;
    [JsonIgnore] public Dictionary<string, object?> DictionaryValue => new(Reward.DictionaryValue ?? new Dictionary<string, object?>());
}
