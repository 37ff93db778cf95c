/*
 * Reports the stages of a skill's use, each through its own static delegate. The wrappers start
 * with one of two empty methods, chosen by signature, in place of separate lambdas. Senders invoke
 * a property, and listeners join with += so that the handlers already there are kept.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>Skills learnt, active and cooling down.</summary>
public static class SkillEvents
{
    public delegate void SkillEventDelegate(SkillData skillData);
    /// <summary>
    /// One delegate covers both directions: isActive is true when the skill turns on and false when
    /// it turns off.
    /// </summary>
    public delegate void SkillStatusEventDelegate(SkillData skillData, bool isActive);

    [AllowNull]
    public static SkillEventDelegate SkillUnlocked { get => _onSkillUnlocked.value; set => _onSkillUnlocked.value = value; }
    private static readonly EventWrapper<SkillEventDelegate> _onSkillUnlocked = new(SkillEventFunc);

    [AllowNull]
    public static SkillStatusEventDelegate SkillActivationStatusChanged { get => _onSkillStatusChanged.value; set => _onSkillStatusChanged.value = value; }
    private static readonly EventWrapper<SkillStatusEventDelegate> _onSkillStatusChanged = new(SkillActiveEventFunc);

    [AllowNull]
    public static SkillEventDelegate SkillActivatedByClickable { get => _onSkillActivatedByClickable.value; set => _onSkillActivatedByClickable.value = value; }
    private static readonly EventWrapper<SkillEventDelegate> _onSkillActivatedByClickable = new(SkillEventFunc);

    [AllowNull]
    public static SkillEventDelegate SkillCooldownStarted { get => _onSkillCooldownStarted.value; set => _onSkillCooldownStarted.value = value; }
    private static readonly EventWrapper<SkillEventDelegate> _onSkillCooldownStarted = new(SkillEventFunc);

    [AllowNull]
    public static SkillEventDelegate SkillFirstTimeEverUsed { get => _onSkillFirstTimeEverUsed.value; set => _onSkillFirstTimeEverUsed.value = value; }
    private static readonly EventWrapper<SkillEventDelegate> _onSkillFirstTimeEverUsed = new(SkillEventFunc);

    /// <summary>
    /// Must stay empty: it is the starting handler of several wrappers, so code added here would
    /// run for each of those delegates.
    /// </summary>
    public static void SkillEventFunc(SkillData skillData)
    {
    }

    /// <summary>
    /// The counterpart for the signature with a flag, used by SkillActivationStatusChanged alone.
    /// </summary>
    public static void SkillActiveEventFunc(SkillData skillData, bool isSkillActive)
    {
    }
}
