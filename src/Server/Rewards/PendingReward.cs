/*
 * Turns a row of pending_rewards into a record; ClaimedAt stays null as long as no game has
 * claimed it.
 */
using Server.Data;

namespace Server.Rewards;

internal sealed record PendingReward(
    long Id, RewardItem[] Rewards, string Message, DateTimeOffset CreatedAt, DateTimeOffset? ClaimedAt)
{
    public static PendingReward Read(Row row) => new(
        row.Number("id"), RewardText.Read(row.Text("rewards")), row.Text("message"), row.Time("created_at"), row.TimeOrNull("claimed_at"));
}
