namespace Logic.Economy;

/// <summary>How many units a quest brings for certain, and the chance of one more in percent.</summary>
public readonly record struct QuestRewardAndChance(float guaranteed, float chance);
