/*
 * Tells RewardItem how to parse its raw text. Coupon casts these values to CouponRewardDataType by
 * number, so both enums need the same order.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum RewardDataType
{
    [JsonStringEnumMemberName("none")] None,
    [JsonStringEnumMemberName("int")] Int,
    [JsonStringEnumMemberName("double")] Double,
    [JsonStringEnumMemberName("string")] String,
    [JsonStringEnumMemberName("json")] Json,
}
