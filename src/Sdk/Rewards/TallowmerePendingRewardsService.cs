/*
 * Lists the rewards that wait for the player and claims them one at a time by id.
 */
namespace TallowmereSdk;

/// <summary>Rewards that the server holds for the account.</summary>
public class TallowmerePendingRewardsService
{
    private readonly string _url;

    internal TallowmerePendingRewardsService(TallowmereConfig config) => _url = config.GetServiceUrl("/pending-rewards");

    public async Task<PendingRewardListResult> ListAsync(PendingRewardListInfo info)
    {
        // The types go into one query value, so "gold" and "gem" become "gold,gem"; a null list is
        // treated like an empty one.
        string url = UrlHelper.BuildUrl(_url, new Dictionary<string, object?> { ["supported_reward_types"] = string.Join(',', info.SupportedRewardTypes ?? []) });
        var response = await TallowmereHttpClient.SendJsonAsync("GET", url);
        var answer = response.GetResult<ResourceCollection<PendingReward>>();
        // The count comes from the answer's metadata beside the list, and is 0 when the metadata
        // or the entry is absent.
        return new()
        {
            Rewards = answer.Data,
            UnsupportedRewardsCount = answer.Meta?["unsupported_rewards_count"]?.GetValue<int>() ?? 0,
        };
    }

    /// <summary>
    /// Claims everything under this id in one call, since a pending reward can hold several items.
    /// </summary>
    public async Task<PendingReward?> ClaimAsync(long id)
    {
        var response = await TallowmereHttpClient.SendJsonAsync("POST", $"{_url}/{id}/claim");
        return response.GetResult<Resource<PendingReward>>().Data;
    }
}
