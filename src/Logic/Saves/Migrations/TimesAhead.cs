using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Saves;

/// <summary>
/// Sets right what a machine has written whose date was ahead. Everything goes on from where it was when the save was
/// written; no timer has begun later than now, and none lasts longer than if the player got it now.
/// </summary>
internal sealed class TimesAhead
{
    private readonly UserDataModel _save;
    private readonly long _now = ServerTimeKeeper.instance.timestamp;
    private readonly long _ahead;

    private TimesAhead(UserDataModel save)
    {
        _save = save;
        _ahead = Math.Max(save.prevLoginTimestamp - _now, 0);
    }

    public static void SetRight(UserDataModel save)
    {
        var times = new TimesAhead(save);
        times.SetSkills();
        times.SetStarts();
        times.SetPresents();
        // With this date right, the next start has nothing to set right.
        times.Set(ref save.prevLoginTimestamp);
    }

    private void SetSkills()
    {
        SetSkill(ref _save.skillDpsMultiplierEnd, SkillType.DpsMultiplier);
        SetSkill(ref _save.skillCriticalClickChanceEnd, SkillType.CriticalClickChance);
        SetSkill(ref _save.skillGoldBonusEnd, SkillType.GoldBonus);
        SetSkill(ref _save.skillWildGoldEnd, SkillType.WildGold);
        SetSkill(ref _save.skillClickMultiplierEnd, SkillType.ClickMultiplier);
        // A video gives a longer Clickstorm than the skill itself.
        SetSkill(ref _save.skillClickstormEnd, SkillType.FreeClicks, AdController.ClickstormSeconds * 1000);
        foreach ((uint skill, long start) in _save.skillCooldowns.ToArray())
            _save.skillCooldowns[skill] = GetRight(start, 0);
    }

    private void SetStarts()
    {
        Set(ref _save.mercenaries.startRecruitTime);
        foreach (var mercenary in _save.mercenaries.mercenaries.Values)
            Set(ref mercenary.lastQuestStartTime);
        Set(ref _save.lastMiniGameStartTime);
        Set(ref _save.lastGuildRankUpdatedTime);
        Set(ref _save.offers.lastOfferTime);
        Set(ref _save.offers.lastOfferEndTime, _save.offers.currentOffer?.duration ?? 0);
        Set(ref _save.persistentVars.previousEventAdsTimestamp);
        Set(ref _save.persistentVars.previousMainScreenAdsTimestamp);
        Set(ref _save.persistentVars.previousPermaAdsTimestamp, AdController.NUM_PERMA_AD_STACKS * AdController.PERMA_ADS_COOLDOWN);
    }

    private void SetPresents()
    {
        // Each nog adds an hour.
        Set(ref _save.spikedNogEndTime, _save.spikedNogStacks * UserDataController.SpikedNogDuration);
        Set(ref _save.lastAdBonusTimestamp, GoldController.MAX_AD_BONUS_DURATION_MS);
    }

    private void SetSkill(ref long end, SkillType skill, long longestPresent = 0) =>
        Set(ref end, Math.Max(Controllers.skillsController.GetSkillDurationInMilliseconds((uint)skill), longestPresent));

    private void Set(ref long time, long mostFromNow = 0) => time = GetRight(time, mostFromNow);

    /// <summary>A time of 0 stands for never.</summary>
    private long GetRight(long time, long mostFromNow) =>
        time <= 0 ? time : Math.Clamp(time - _ahead, 1, _now + mostFromNow);
}
