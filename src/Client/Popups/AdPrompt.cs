using Logic.Core;
using Logic.Economy;

namespace Client.Popups;

/// <summary>What is offered for watching a video.</summary>
/// <param name="Source">Where the player was asked, for the statistics.</param>
public sealed record AdPrompt(AdRewardType Reward, string Source)
{
    public BigNumber GoldAmount { get; init; }

    /// <summary>What the video before brought.</summary>
    public string? PrecedingMessage { get; init; }
}
