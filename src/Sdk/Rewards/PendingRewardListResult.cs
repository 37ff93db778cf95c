namespace TallowmereSdk;

public record PendingRewardListResult
{
    public List<PendingReward> Rewards { get; set; } = [];

    /// <summary>How many more wait for a newer version of the game.</summary>
    public int UnsupportedRewardsCount { get; set; }
}
