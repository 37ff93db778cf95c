using Logic.Core;

namespace Logic.Progression;

/// <summary>Answers the current value of one statistic of the player.</summary>
public delegate BigNumber AchievementCheckFunc();
