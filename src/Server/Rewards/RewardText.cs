using System.Text.Json;

namespace Server.Rewards;

/// <summary>Rewards as the data file keeps them.</summary>
internal static class RewardText
{
    public static string Write(IEnumerable<RewardItem> rewards) => JsonSerializer.Serialize(rewards);

    public static RewardItem[] Read(string text) => JsonSerializer.Deserialize<RewardItem[]>(text)!;
}
