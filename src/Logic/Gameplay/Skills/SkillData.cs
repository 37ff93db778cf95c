namespace Logic.Gameplay;

/// <param name="cooldown">In milliseconds.</param>
/// <param name="heroId">The hero who teaches the skill.</param>
/// <param name="timeEndId">The saved field with the time at which the skill ends, or "nothing".</param>
public readonly record struct SkillData(
    uint id,
    string name,
    string description,
    uint cooldown,
    uint iconId,
    uint heroId,
    SkillType type,
    string timeEndId);
