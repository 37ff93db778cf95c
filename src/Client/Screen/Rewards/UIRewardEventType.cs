namespace Client.Screen;

/// <summary>What a <see cref="RewardParticleEffects"/> celebrates.</summary>
public enum UIRewardEventType
{
    None,
    ClaimAchievement,
    BuyHeroSouls,
    BuyTimelapse,
    Clickables,
    ClaimRubies,
}
