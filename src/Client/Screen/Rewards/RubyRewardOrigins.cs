using Engine.Scenes;

namespace Client.Screen;

/// <summary>Where the rubies for watched videos start their flight.</summary>
public sealed class RubyRewardOrigins : Component
{
    public SceneObject? mainAds;
    public SceneObject? offerAds;
}
