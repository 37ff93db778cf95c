/*
 * Marks achievements whose shown status is out of date: a single one when it is unlocked or queued
 * by a caller, the whole list after a game reset.
 */
using Logic.Content;

namespace Logic.Core;

public sealed class AchievementUpdates : RefreshTracker
{
    public const int UPDATE_ACHIEVEMENT_STATUS = 1;

    public AchievementUpdates()
        : base(new FlagHandler(StaticData.GetAllIDs<AchievementData>()), UPDATE_ACHIEVEMENT_STATUS)
    {
        GameEvents.GameReset += () => _flagHandler.AddFlagsToAll(UPDATE_ACHIEVEMENT_STATUS);
        AchievementEvents.AchievementUnlocked += achievement => QueueStatusUpdate(achievement.id);
    }

    public void QueueStatusUpdate(uint achievementId) => _flagHandler.AddFlags(achievementId, UPDATE_ACHIEVEMENT_STATUS);
}
