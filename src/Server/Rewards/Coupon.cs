/*
 * Turns a row of coupons into a record, taking just the first reward of the stored list.
 */
using Server.Data;

namespace Server.Rewards;

internal sealed record Coupon(string Code, string Message, RewardItem Reward, long? UsesLeft, DateTimeOffset? ExpiresAt)
{
    public static Coupon Read(Row row) => new(
        row.Text("code"), row.Text("message"), RewardText.Read(row.Text("reward"))[0],
        row.NumberOrNull("uses_left"), row.TimeOrNull("expires_at"));
}
