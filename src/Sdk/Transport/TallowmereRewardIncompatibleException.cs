namespace TallowmereSdk;

/// <summary>The reward is of a kind that this game can't grant.</summary>
public class TallowmereRewardIncompatibleException(TallowmereResponse response) : TallowmereConflictException(response)
{
    public string? RewardType => Meta.GetText("reward_type");
    public string? Code => Meta.GetText("code");
}
