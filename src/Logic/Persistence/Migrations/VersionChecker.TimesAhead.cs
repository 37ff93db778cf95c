using Logic.Economy;
using Logic.Gameplay;

namespace Logic.Persistence;

/// <summary>
/// The machine's date may have been ahead when the save was written. What began then has begun now, and nothing lasts
/// longer than if it had been given to the player now.
/// </summary>
public static partial class VersionChecker
{
    private static void CheckTimesAhead(UserDataModel save)
    {
        LimitSkills(save);
        LimitStart(ref save.mercenaries.startRecruitTime);
        foreach (var mercenary in save.mercenaries.mercenaries.Values)
            LimitStart(ref mercenary.lastQuestStartTime);
        LimitStart(ref save.lastMiniGameStartTime);
        LimitStart(ref save.lastGuildRankUpdatedTime);

        // Each nog adds an hour.
        Limit(ref save.spikedNogEndTime, save.spikedNogStacks * UserDataController.SpikedNogDuration);
        Limit(ref save.lastAdBonusTimestamp, GoldController.MAX_AD_BONUS_DURATION_MS);
        LimitVideos(save.persistentVars);
    }

    private static void LimitVideos(PersistentVarsModel waits)
    {
        LimitStart(ref waits.previousEventAdsTimestamp);
        LimitStart(ref waits.previousMainScreenAdsTimestamp);
        Limit(ref waits.previousPermaAdsTimestamp, AdController.NUM_PERMA_AD_STACKS * AdController.PERMA_ADS_COOLDOWN);
    }

    private static void LimitSkills(UserDataModel save)
    {
        LimitSkill(ref save.skillDpsMultiplierEnd, SkillType.DpsMultiplier);
        LimitSkill(ref save.skillCriticalClickChanceEnd, SkillType.CriticalClickChance);
        LimitSkill(ref save.skillGoldBonusEnd, SkillType.GoldBonus);
        LimitSkill(ref save.skillWildGoldEnd, SkillType.WildGold);
        LimitSkill(ref save.skillClickMultiplierEnd, SkillType.ClickMultiplier);
        // A video gives a longer one than the skill itself.
        LimitSkill(ref save.skillClickstormEnd, SkillType.FreeClicks, AdController.ClickstormSeconds * 1000);
        foreach (uint skill in save.skillCooldowns.Keys.ToArray())
            save.skillCooldowns[skill] = Math.Min(save.skillCooldowns[skill], Now);
    }

    private static void LimitSkill(ref long end, SkillType skill, long longestPresent = 0)
    {
        var skills = Controllers.skillsController;
        // What was cast later than now still lasts as long as it did.
        end -= Math.Max(skills.GetSkillActivationTimestamp((uint)skill) - Now, 0);
        Limit(ref end, Math.Max(skills.GetSkillDurationInMilliseconds((uint)skill), longestPresent));
    }

    private static void LimitStart(ref long start) => Limit(ref start, 0);

    private static void Limit(ref long time, long mostFromNow) => time = Math.Min(time, Now + mostFromNow);
}
