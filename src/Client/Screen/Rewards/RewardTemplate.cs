using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

static class RewardTemplate
{
    /// <param name="counter">The sign of the player's rubies.</param>
    public static SceneObject BuildRubies(SceneObject counter)
    {
        var effect = new RewardParticleEffects { eventType = UIRewardEventType.ClaimRubies, destination = counter, particlePrefab = BuildRuby };
        return new("RubyRewards", effect, new DesktopAchievementRewardFly { particleEffects = effect });
    }

    private static Image BuildRuby()
    {
        var ruby = FieldSigns.Of("ruby", 26, FieldPlaces.FloaterOrder);
        new SceneObject("Ruby", ruby);
        return ruby;
    }
}
