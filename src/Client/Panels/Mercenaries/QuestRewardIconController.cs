using Engine.Scenes;

namespace Client.Panels;

/// <summary>The sign of what a quest brings.</summary>
public sealed class QuestRewardIconController : Component
{
    /// <summary>One icon for each kind of reward, in the order of their numbers.</summary>
    public SceneObject[] rewardIcons = [];

    /// <param name="rewardId">0 shows none.</param>
    public void SetRewardIcon(int rewardId)
    {
        for (int i = 0; i < rewardIcons.Length; i++)
            rewardIcons[i].Active = i == rewardId - 1;
    }
}
