namespace TallowmereSdk;

/// <summary>Rewards that wait on the server until the player claims them.</summary>
public record PendingReward
{
    public long Id { get; set; }
    public List<RewardItem> Rewards { get; set; } = [];

    /// <summary>What the server has to say to the player about the reward.</summary>
    public string? Message { get; set; }

    public DateTime? CreatedAt { get; set; }
    public DateTime? ClaimedAt { get; set; }
}
