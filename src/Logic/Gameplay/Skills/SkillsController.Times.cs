using Logic.Core;

namespace Logic.Gameplay;

/// <summary>How long skills last and cool down, and how strong the running ones are.</summary>
public sealed partial class SkillsController
{
    private const uint BaseDurationSeconds = 30;

    public uint GetSkillDurationInSeconds(uint id)
    {
        var ancients = Controllers.ancientsController;
        BigNumber? bonus = (SkillType)id switch
        {
            SkillType.FreeClicks => ancients.GetClickstormSeconds(),
            SkillType.DpsMultiplier => ancients.GetPowersurgeSeconds(),
            SkillType.CriticalClickChance => ancients.GetLuckyStrikesSeconds(),
            SkillType.GoldBonus => ancients.GetMetalDetectorSeconds(),
            SkillType.WildGold => ancients.GetGoldenClicksSeconds(),
            SkillType.ClickMultiplier => ancients.GetSuperClicksSeconds(),
            _ => null,
        };
        return bonus is { } seconds ? (BaseDurationSeconds + seconds).ToUInt() : 0;
    }

    public long GetSkillDurationInMilliseconds(uint id) => GetSkillDurationInSeconds(id) * 1000L;

    /// <returns>In milliseconds, with what the ancients take off.</returns>
    public uint GetSkillCooldownDuration(uint id)
    {
        float percent = Controllers.ancientsController.GetSkillCooldownPercent().ToFloat();
        return (uint)(((double)(percent * -0.01f) + 1) * GetSkillData(id).cooldown);
    }

    /// <returns>The milliseconds left.</returns>
    public long GetSkillCooldown(uint id) =>
        Math.Max(0, GetSkillActivationTimestamp(id) + GetSkillCooldownDuration(id) - Now);

    public long GetSkillCooldownEndTime(uint id) =>
        IsSkillUnlocked(id) ? GetSkillActivationTimestamp(id) + GetSkillCooldownDuration(id) : 0;

    /// <summary>When the skill was last used.</summary>
    public long GetSkillActivationTimestamp(uint id) => _model.skillCooldowns.GetValueOrDefault(id);

    public bool CanPlayerActivateSkill(uint id) => IsSkillUnlocked(id) && GetSkillCooldown(id) == 0;

    public void StartSkillCooldown(uint id, long time)
    {
        var skill = GetSkillData(id);
        if (_model.usedSkills.TryAdd(id, true))
            SkillEvents.SkillFirstTimeEverUsed(skill);
        _model.skillCooldowns[id] = time;
        SkillEvents.SkillCooldownStarted(skill);
    }

    /// <summary>Shortens all cooldowns as if so many hours more had passed.</summary>
    public void ReduceCooldowns(double hours)
    {
        foreach (uint id in _model.skillCooldowns.Keys)
            ShortenCooldown(id, TimeFormatter.HoursToMS(hours));
    }

    public bool IsSkillActive(uint id) =>
        id == DOUBLE_SKILL ? _model.skillDouble : Now < GetSkillEndTime(id);

    /// <summary>An interrupted skill ended when it was interrupted.</summary>
    public long GetSkillEndTime(uint id) => Math.Min(GetSavedEndTime(id), _interruptions.GetValueOrDefault(id, long.MaxValue));

    private long GetSavedEndTime(uint id) => (SkillType)id switch
    {
        SkillType.FreeClicks => _model.skillClickstormEnd,
        SkillType.DpsMultiplier => _model.skillDpsMultiplierEnd,
        SkillType.CriticalClickChance => _model.skillCriticalClickChanceEnd,
        SkillType.GoldBonus => _model.skillGoldBonusEnd,
        SkillType.WildGold => _model.skillWildGoldEnd,
        SkillType.ClickMultiplier => _model.skillClickMultiplierEnd,
        _ => 0,
    };

    /// <summary>When the skill ends if no fight interrupts it.</summary>
    public long GetClickstormEnd() => _model.skillClickstormEnd;

    /// <inheritdoc cref="GetClickstormEnd"/>
    public long GetWildGoldEnd() => _model.skillWildGoldEnd;

    public void SetClickstormEnd(long time)
    {
        long oldTime = GetSkillEndTime(CLICKSTORM_SKILL);
        _model.skillClickstormEnd = time;
        _interruptions.Remove(CLICKSTORM_SKILL);
        HandleSkillEndTimestampChange(CLICKSTORM_SKILL, oldTime, time);
    }

    public void SetWildGoldEnd(long time)
    {
        long oldTime = GetSkillEndTime(GOLDENCLICKS_SKILL);
        _model.skillWildGoldEnd = time;
        _interruptions.Remove(GOLDENCLICKS_SKILL);
        HandleSkillEndTimestampChange(GOLDENCLICKS_SKILL, oldTime, time);
    }

    /// <summary>
    /// The skill rests until its end is set anew. The save keeps the end that it had, so that nothing is lost when the
    /// game is closed before.
    /// </summary>
    internal void Interrupt(uint id) => _interruptions[id] = Now;

    /// <summary>Tells when a skill that was over runs again.</summary>
    public void HandleSkillEndTimestampChange(uint id, long oldTime, long newEndTime)
    {
        long now = Now;
        if (oldTime < now && now < newEndTime)
            SkillEvents.SkillActivationStatusChanged(GetSkillData(id), true);
    }

    /// <returns>0 while the skill doesn't run.</returns>
    public double GetSkillBonus(SkillType type) => type switch
    {
        SkillType.FreeClicks => Now <= _model.skillFreeClicksEnd ? _model.skillFreeClicks : 0,
        _ => Now <= GetSkillEndTime((uint)type) ? GetStrength((uint)type) : 0,
    };

    /// <summary>Whether the skill that doubles others has doubled this one.</summary>
    public bool IsSkillEnergized(uint id) => GetNormalStrength(id) is > 0 and var normal && GetStrength(id) == 2 * normal;

    /// <summary>The share of a monster's gold that a click gives.</summary>
    /// <param name="getActiveBonus">Whether to count only what the skill gives just now.</param>
    public BigNumber GetWildGoldBonus(bool isBoss, bool getActiveBonus) =>
        GetWildGoldMultiplier(isBoss)
        * (getActiveBonus ? GetSkillBonus(SkillType.WildGold) : 1)
        * Controllers.ancientsController.GetGoldenClicksPercent().PercentIncreaseToMultiplier();

    public double GetWildGoldMultiplier(bool isBoss) => isBoss ? 0.001f : 0.01f;

    private float GetStrength(uint id) => (SkillType)id switch
    {
        SkillType.FreeClicks => _model.skillClickstormAutoclickers,
        SkillType.DpsMultiplier => _model.skillDpsMultiplier,
        SkillType.CriticalClickChance => _model.skillCriticalClickChance,
        SkillType.GoldBonus => _model.skillGoldBonus,
        SkillType.WildGold => _model.skillWildGold,
        SkillType.ClickMultiplier => _model.skillClickMultiplier,
        _ => 0,
    };

    private static float GetNormalStrength(uint id) => (SkillType)id switch
    {
        SkillType.FreeClicks or SkillType.DpsMultiplier or SkillType.GoldBonus or SkillType.WildGold => 1,
        SkillType.CriticalClickChance => 50,
        SkillType.ClickMultiplier => 2,
        _ => 0,
    };

    private void ShortenCooldown(uint id, long milliseconds)
    {
        if (_model.skillCooldowns.TryGetValue(id, out long time))
            _model.skillCooldowns[id] = time - milliseconds;
    }
}
