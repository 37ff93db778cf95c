/*
 * Turns six game events into sound effects: one each for achievements, ascension and transcension,
 * and a shared one for the three kinds of visitors. The handlers are static and use nothing of
 * what the events carry.
 */
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Saves;

namespace Client.Screen;

/// <summary>Great moments, and visitors that somebody who looks elsewhere would miss.</summary>
public sealed class MomentSounds : Component
{
    protected override void OnStarted()
    {
        AchievementEvents.AchievementUnlocked += OnAchievement;
        GameEvents.PlayerAscended += OnAscended;
        GameEvents.PlayerTranscended += OnTranscended;
        ClickableEvents.SpawnClickable += OnClickable;
        ClickableEvents.SpawnPromoClickable += OnVisitor;
        ClickableEvents.FloaterSpawned += OnVisitor;
    }

    /// <summary>
    /// Each subscription needs its counterpart here: the events outlive the component, and a
    /// handler left behind would play its sound twice once another play field is built.
    /// </summary>
    protected override void OnDestroyed()
    {
        AchievementEvents.AchievementUnlocked -= OnAchievement;
        GameEvents.PlayerAscended -= OnAscended;
        GameEvents.PlayerTranscended -= OnTranscended;
        ClickableEvents.SpawnClickable -= OnClickable;
        ClickableEvents.SpawnPromoClickable -= OnVisitor;
        ClickableEvents.FloaterSpawned -= OnVisitor;
    }

    private static void OnAchievement(AchievementData achievement) => AudioEvents.PlaySFX(SoundIds.Achievement);
    private static void OnAscended(UserDataModel before) => AudioEvents.PlaySFX(SoundIds.Ascension);
    private static void OnTranscended(UserDataModel before) => AudioEvents.PlaySFX(SoundIds.Transcension);
    /// <summary>
    /// SpawnClickable passes an id, which OnVisitor does not take; this drops it. The other two
    /// visitor events pass nothing and use OnVisitor directly.
    /// </summary>
    private static void OnClickable(uint id) => OnVisitor();
    private static void OnVisitor() => AudioEvents.PlaySFX(SoundIds.Visitor);
}
