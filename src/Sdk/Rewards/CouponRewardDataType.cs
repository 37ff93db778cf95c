using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>The older twin of <see cref="RewardDataType"/>, with the same members.</summary>
public enum CouponRewardDataType
{
    [JsonStringEnumMemberName("none")] None,
    [JsonStringEnumMemberName("int")] Int,
    [JsonStringEnumMemberName("double")] Double,
    [JsonStringEnumMemberName("string")] String,
    [JsonStringEnumMemberName("json")] Json,
}
