/*
 * Turns a collected achievement into a burst of rubies on desktop displays, by passing its reward
 * to the RewardParticleEffects it was given. It listens only while enabled.
 */
using Client.Panels;
using Client.Ui;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Machine;

namespace Client.Screen;

/// <summary>The rubies of an achievement fly from its tab to the counter.</summary>
public sealed class DesktopAchievementRewardFly : Component
{
    public RewardParticleEffects? particleEffects;

    protected override void OnEnabled() => AchievementEvents.AchievementRewardCollected += Fly;
    protected override void OnDisabled() => AchievementEvents.AchievementRewardCollected -= Fly;

    private void Fly(AchievementData? achievement)
    {
        // A null achievement fails this pattern too, so no separate check is needed.
        if (!Platform.IsDesktopDisplay() || particleEffects == null || achievement is not { desktopRewarded: true, premiumCurrency: > 0 })
            return;
        // Without an achievements tab on the stage, the flight starts at the effect's own object.
        var tab = Stage.FindAll<TabButtonController>().FirstOrDefault(tab => tab.tabButtonType == TabButtonType.AchievementsTab);
        particleEffects.ShowRewards(achievement.premiumCurrency, (tab?.Object ?? particleEffects.Object).Position);
    }
}
