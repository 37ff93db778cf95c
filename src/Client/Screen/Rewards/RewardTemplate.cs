using Client.Popups;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>What was earned flies to its counter, above the popup that it was earned in.</summary>
static class RewardTemplate
{
    private const int Order = PopupRootTemplate.Order + 2;

    /// <summary>Small enough to leave the number beside the counter's sign free.</summary>
    private const float Size = 18;

    /// <param name="counter">The counter of the player's rubies.</param>
    /// <param name="videos">Where rubies for watched videos start.</param>
    public static SceneObject BuildRubies(SceneObject counter, SceneObject? videos)
    {
        var effect = Make(UIRewardEventType.ClaimRubies, "ruby", counter.Find("Sign")!);
        return new("RubyRewards", effect, new DesktopAchievementRewardFly { particleEffects = effect }, new RubyRewardOrigins { mainAds = videos, offerAds = videos });
    }

    /// <summary>What a phone gives by a tap: achievements, goods of the shop, finds.</summary>
    public static SceneObject BuildForPhone(SceneObject gold, SceneObject souls, SceneObject rubies) => new("TapRewards")
    {
        Children =
        {
            new("Achievements", Make(UIRewardEventType.ClaimAchievement, "ruby", rubies.Find("Sign")!)),
            new("HeroSouls", Make(UIRewardEventType.BuyHeroSouls, "hero-soul", souls)),
            new("Timelapses", Make(UIRewardEventType.BuyTimelapse, "coin", gold)),
            new("Finds", Make(UIRewardEventType.Clickables, "coin", gold)),
        },
    };

    private static RewardParticleEffects Make(UIRewardEventType type, string sign, SceneObject counter) => new()
    {
        eventType = type,
        destination = counter,
        particlePrefab = () =>
        {
            var particle = FieldSigns.Of(sign, Size, Order);
            new SceneObject("Particle", particle);
            return particle;
        },
    };
}
