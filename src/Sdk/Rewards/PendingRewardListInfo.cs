namespace TallowmereSdk;

public record PendingRewardListInfo
{
    /// <summary>The types of rewards that this game can grant.</summary>
    public string[]? SupportedRewardTypes { get; set; } = [];
}
