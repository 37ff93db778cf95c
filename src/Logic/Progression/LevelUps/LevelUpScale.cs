namespace Logic.Progression;

/// <summary>A purchase step: how many levels one press buys.</summary>
/// <param name="flags">See <see cref="LevelScaleFlags"/>.</param>
/// <param name="levelScale">For ancients the power of ten.</param>
public sealed record LevelUpScale(int flags, uint levelScale);
