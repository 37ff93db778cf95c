using System.Diagnostics.CodeAnalysis;
using Logic.Core;
using TallowmereSdk;

namespace Client.Ui;

/// <summary>Rewards that wait in the player's account. Failures come with what to tell the player.</summary>
public static class PendingRewardsEvents
{
    [AllowNull]
    public static Action<PendingRewardListResult> Listed { get => _listed.value; set => _listed.value = value; }
    private static readonly EventWrapper<Action<PendingRewardListResult>> _listed = new(_ => { });

    [AllowNull]
    public static Action<string> ListFailed { get => _listFailed.value; set => _listFailed.value = value; }
    private static readonly EventWrapper<Action<string>> _listFailed = new(_ => { });

    /// <summary>Carries the reward and what to tell the player.</summary>
    [AllowNull]
    public static Action<PendingReward, string> Claimed { get => _claimed.value; set => _claimed.value = value; }
    private static readonly EventWrapper<Action<PendingReward, string>> _claimed = new((_, _) => { });

    /// <summary>Carries the reward's id and what to tell the player.</summary>
    [AllowNull]
    public static Action<long, string> ClaimFailed { get => _claimFailed.value; set => _claimFailed.value = value; }
    private static readonly EventWrapper<Action<long, string>> _claimFailed = new((_, _) => { });
}
