/*
 * Declares the skill operations that the timelapse code relies on; apart from the constructor,
 * each member throws NotImplementedException.
 */
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class SkillsController : BaseController
{
    public SkillsController(UserDataModel userData) { }
    public uint[] skillUnlockOrder => throw new NotImplementedException();
    public void CheckIfActiveSkillsExpired() => throw new NotImplementedException();
    public bool IsSkillActivationEnabled() => throw new NotImplementedException();
    public void EnableSkillActivation() => throw new NotImplementedException();
    public void DisableSkillActivation() => throw new NotImplementedException();
    public bool IsSkillUnlocked(uint id) => throw new NotImplementedException();
    /// <summary>
    /// The replay after a pause picks the skill with the smallest value here and compares it with
    /// the server clock in milliseconds.
    /// </summary>
    public long GetSkillCooldownEndTime(uint id) => throw new NotImplementedException();
    /// <summary>
    /// The replay passes the past moment when the skill was ready, not the present.
    /// </summary>
    public void OnSkillClick(uint id, bool activateCooldown, long activationTimestamp) => throw new NotImplementedException();
    public void ReduceCooldowns(double hours) => throw new NotImplementedException();
    public void SetClickstormEnd(long time) => throw new NotImplementedException();
    public void SetWildGoldEnd(long time) => throw new NotImplementedException();
}
