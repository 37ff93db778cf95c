/*
 * Starts skills and detects when they end. A click goes through OnSkillClick, which either arms
 * the doubling or carries out the skill, then starts the cooldown and reports the start. Timed
 * skills store a strength and an end time in the save, while a dark ritual raises the damage for
 * good and Reload moves cooldowns. CheckIfActiveSkillsExpired compares the end times with the time
 * of its previous run and reports those that have passed since.
 */
using Logic.Core;

namespace Logic.Gameplay;

/// <summary>Starting skills, and noticing that they are over.</summary>
public sealed partial class SkillsController
{
    private const int MostDarkRituals = 20;

    /// <summary>When it was last looked for skills that are over.</summary>
    private long _prevTimestamp;

    /// <param name="activateCooldown">False for a skill that came as a present.</param>
    /// <param name="activationTimestamp">Negative for now.</param>
    public void OnSkillClick(uint id, bool activateCooldown, long activationTimestamp)
    {
        if (!_skillActivationEnabled)
            return;
        long time = activationTimestamp < 0 ? Now : activationTimestamp;
        UseSkill(id);
        // The doubling only waits for the next skill. It doesn't enter the history of used skills,
        // so Reload never picks it.
        if (id == DOUBLE_SKILL)
        {
            _model.skillDouble = true;
        }
        else
        {
            // The skill must run before the two lines below. It still needs skillDouble, and
            // Reload must find the skill used before it as lastSkillUsed, not itself.
            Activate(id, time);
            _model.skillDouble = false;
            // Presents stay out of the history, so Reload shortens only skills that were started
            // with a cooldown.
            if (activateCooldown)
                (_model.secondToLastSkillUsed, _model.lastSkillUsed) = (_model.lastSkillUsed, id);
        }
        if (activateCooldown)
            StartSkillCooldown(id, time);
        ReportStart(id, time);
    }

    /// <summary>Starts the clickstorm for a time of its own, whatever was left of it.</summary>
    public void OnExtendClickstormSkill(uint timestampSeconds)
    {
        if (!_skillActivationEnabled)
            return;
        long now = Now;
        UseSkill(CLICKSTORM_SKILL);
        // Strength 1 is the normal one, so a doubled Clickstorm loses its doubling here. The L
        // makes the product a long, which a large number of seconds would overflow as a uint.
        StartClickstorm(1, now, now + timestampSeconds * 1000L);
        StartSkillCooldown(CLICKSTORM_SKILL, now);
        ReportStart(CLICKSTORM_SKILL, now);
    }

    /// <summary>
    /// Reports the very first use of a skill, once per save. The flag is set even when TrackEvent
    /// sends nothing because the player is a cheater.
    /// </summary>
    public void UseSkill(uint id)
    {
        if (_model.persistentVars.didUseSkill)
            return;
        _model.persistentVars.didUseSkill = true;
        Controllers.userDataController.TrackEvent("step_070_used_skill", null);
    }

    /// <returns>Whether Clickstorm was running.</returns>
    public bool EndClickstorm()
    {
        // Must be read before the end is cleared. It uses the saved end, so an interrupted
        // Clickstorm still counts as running here.
        bool wasRunning = Now < _model.skillClickstormEnd;
        _model.skillClickstormAutoclickers = 0;
        _model.skillClickstormEnd = 0;
        return wasRunning;
    }

    public void OnEndClickstorm() { }

    /// <summary>Called in every logic step.</summary>
    public void CheckIfActiveSkillsExpired()
    {
        long now = Now;
        for (uint id = 1; id <= NUM_ACTION_BUTTONS; id++)
        {
            // At the moment of its end a skill still works, so what depends on it changes once more after that.
            long end = GetSkillEndTime(id);
            // Both limits are included. With the previous run at 1000 and this one at 1050, a
            // skill ending at 1050 is handled now and, since its end then equals _prevTimestamp,
            // once more in the next run. While _prevTimestamp is 0, skills without an end also
            // pass.
            if (end < _prevTimestamp || end > now)
                continue;
            HandleSkillStatusChanged(id, now);
            // Leaves out that second round, so the end is announced once.
            if (end > _prevTimestamp)
                SkillEvents.SkillActivationStatusChanged(GetSkillData(id), false);
        }
        _prevTimestamp = now;
    }

    /// <summary>Brings up to date what a starting or ending skill changes.</summary>
    public void HandleSkillStatusChanged(uint id, long currentTime)
    {
        switch ((SkillType)id)
        {
            // Only the end is handled here; the start is announced by StartClickstorm, which knows
            // whether it was already running.
            case SkillType.FreeClicks when currentTime >= GetSkillEndTime(id):
                AutoclickerEvents.AutoZararidRemovedFromMonster();
                break;
            case SkillType.DpsMultiplier or SkillType.DarkRitual:
                Controllers.attributes.RecalculateDPS();
                break;
            case SkillType.CriticalClickChance:
                UserDataEvents.CritDamageChanceChanged();
                break;
            case SkillType.ClickMultiplier:
                Controllers.attributes.RecalculateClickDamage();
                break;
        }
    }

    private void ReportStart(uint id, long time)
    {
        HandleSkillStatusChanged(id, time);
        SkillEvents.SkillActivationStatusChanged(GetSkillData(id), true);
    }

    private void Activate(uint id, long time)
    {
        switch ((SkillType)id)
        {
            case SkillType.DarkRitual:
                PerformDarkRitual();
                break;
            case SkillType.Reload:
                Reload();
                break;
            case SkillType.FreeClicks or SkillType.DpsMultiplier or SkillType.CriticalClickChance
                or SkillType.GoldBonus or SkillType.WildGold or SkillType.ClickMultiplier:
                // A doubled skill that is started again while it runs stays doubled.
                bool isDoubled = _model.skillDouble || (time < GetSkillEndTime(id) && IsSkillEnergized(id));
                // Doubling must give exactly twice the normal strength, because IsSkillEnergized
                // recognises it by that: a critical click chance of 50 becomes 100.
                StartBoost(id, isDoubled ? 2 * GetNormalStrength(id) : GetNormalStrength(id), time);
                break;
            default:
                throw new ArgumentException($"Unknown skill '{id}'");
        }
    }

    private void StartBoost(uint id, float strength, long time)
    {
        // Counts from the start time, so a restart replaces the time left instead of adding to it.
        // Without a bonus from the ancients the end is time + 30000.
        long end = time + GetSkillDurationInMilliseconds(id);
        switch ((SkillType)id)
        {
            case SkillType.FreeClicks:
                StartClickstorm((uint)strength, time, end);
                break;
            case SkillType.DpsMultiplier:
                (_model.skillDpsMultiplier, _model.skillDpsMultiplierEnd) = (strength, end);
                break;
            case SkillType.CriticalClickChance:
                (_model.skillCriticalClickChance, _model.skillCriticalClickChanceEnd) = (strength, end);
                break;
            case SkillType.GoldBonus:
                (_model.skillGoldBonus, _model.skillGoldBonusEnd) = (strength, end);
                break;
            case SkillType.WildGold:
                (_model.skillWildGold, _model.skillWildGoldEnd) = (strength, end);
                break;
            case SkillType.ClickMultiplier:
                (_model.skillClickMultiplier, _model.skillClickMultiplierEnd) = (strength, end);
                break;
        }
    }

    private void StartClickstorm(uint autoclickers, long time, long end)
    {
        // Looked up before the end is overwritten, so that restarting a running Clickstorm doesn't
        // add its autoclicker to the monster again.
        bool wasRunning = _model.skillClickstormEnd >= time;
        (_model.skillClickstormAutoclickers, _model.skillClickstormEnd) = (autoclickers, end);
        if (!wasRunning)
            AutoclickerEvents.AutoZararidAddedToMonster();
    }

    private void PerformDarkRitual()
    {
        // At the limit the ritual has no effect, but the click still starts the cooldown and uses
        // up a waiting doubling.
        if (_model.darkRitualClicks >= MostDarkRituals)
            return;
        _model.darkRitualClicks++;
        _model.lifetimeDarkRitualClicks++;
        // The factors multiply and don't expire: two normal rituals give 1.05 * 1.05 = 1.1025. A
        // doubled one gives 1.1 and counts as one towards the limit.
        _model.allDpsMultiplier *= _model.skillDouble ? 1.1f : 1.05f;
        Controllers.attributes.RecalculateAllDamage();
    }

    private void Reload()
    {
        // Moves the saved start of the cooldown back. An id without a saved cooldown is passed
        // over, such as 0 when no skill was used yet.
        ShortenCooldown(_model.lastSkillUsed, Hour);
        if (_model.skillDouble)
            ShortenCooldown(_model.secondToLastSkillUsed, Hour);
    }
}
