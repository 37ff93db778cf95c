namespace Logic.Gameplay;

/// <param name="cooldown">In milliseconds.</param>
/// <param name="heroId">The hero who teaches the skill.</param>
/// <param name="timeEndId">The member of the save that holds when the skill ends.</param>
public readonly record struct SkillData(
    uint id, string name, string description, uint cooldown, uint iconId, uint heroId, SkillType type, string timeEndId);
