/*
 * Shows earned goods as particles that burst from a point and then fly to a counter. The eventType
 * decides in OnCreated which one game event the component listens to; the handlers find a starting
 * point and all end in ShowRewards, which calls Burst once per particle. Particles come from a
 * cache and go back to it when their flight ends. The public fields must therefore be set before
 * OnCreated runs.
 */
using System.Numerics;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Economy;

namespace Client.Screen;

/// <summary>What the player has earned bursts from a place and flies to the counter that receives it.</summary>
public sealed class RewardParticleEffects : Component
{
    public const int MAX_PARTICLES = 15;

    /// <summary>Degrees per second.</summary>
    public const float ROT_SPEED = 343.774658203125f;

    /// <summary>
    /// Flights leave Z alone, so a particle keeps its depth while it moves.
    /// </summary>
    private const uint InPlane = Tweens.X | Tweens.Y;

    private PrefabCache<Image> _particlePrefab = null!;
    private Tweens _tweens = null!;

    /// <summary>The effect's own object when left out.</summary>
    public SceneObject? origin;
    public SceneObject? destination;
    public Func<Image> particlePrefab = null!;
    public UIRewardEventType eventType;

    public void ShowRewards(BigNumber amount, Vector3 worldPosition)
    {
        // The cap is compared first, so ToInt never meets an amount above 15 and a huge BigNumber
        // is not converted. The count is a matter of show and does not tell the amount.
        int count = amount > MAX_PARTICLES ? MAX_PARTICLES : amount.ToInt() >= 1 ? 1 : 0;
        for (int i = 0; i < count; i++)
            Burst(worldPosition);
    }

    public void ShowRubiesRewards(double amount, RubiesOrigin rubiesOrigin)
    {
        // Looked up on the same object and optional: without it, or without a place in it, rubies
        // for videos start at the pointer. An origin that has no case below shows nothing.
        var videos = Object.Get<RubyRewardOrigins>();
        switch (rubiesOrigin)
        {
            case RubiesOrigin.Coupons or RubiesOrigin.ChristmasGiftMobile or RubiesOrigin.Clickables
                or RubiesOrigin.Raids or RubiesOrigin.Quests or RubiesOrigin.ShopPurchase:
                ShowRewards(amount, Stage.Pointer.World);
                break;
            case RubiesOrigin.MainAds:
                ShowRewards(amount, videos?.mainAds?.Position ?? Stage.Pointer.World);
                break;
            case RubiesOrigin.OfferAds:
                ShowRewards(amount, videos?.offerAds?.Position ?? Stage.Pointer.World);
                break;
        }
    }

    protected override void OnCreated()
    {
        _particlePrefab = new(origin ?? Object, particlePrefab);
        _tweens = Object.Add<Tweens>();
        // One effect serves one kind of reward, so several kinds need several components. None
        // subscribes to nothing.
        switch (eventType)
        {
            case UIRewardEventType.ClaimAchievement:
                AchievementPanelEvents.AchievementRewardCollected += OnAchievementCollected;
                break;
            case UIRewardEventType.BuyHeroSouls:
                ShopPanelEvents.HeroSoulsPurchased += ShowRewards;
                break;
            case UIRewardEventType.BuyTimelapse:
                ShopPanelEvents.TimelapsePurchased += ShowRewards;
                break;
            case UIRewardEventType.Clickables:
                ClickableEvents.ClickableRewardGranted += OnClickableRewarded;
                break;
            case UIRewardEventType.ClaimRubies:
                UserDataEvents.RubyAmountChangedWithOrigin += ShowRubiesRewards;
                break;
        }
    }

    protected override void OnDestroyed()
    {
        // Removing a handler that was never added does nothing in C#, so all five can go without
        // asking for the eventType.
        AchievementPanelEvents.AchievementRewardCollected -= OnAchievementCollected;
        ShopPanelEvents.HeroSoulsPurchased -= ShowRewards;
        ShopPanelEvents.TimelapsePurchased -= ShowRewards;
        ClickableEvents.ClickableRewardGranted -= OnClickableRewarded;
        UserDataEvents.RubyAmountChangedWithOrigin -= ShowRubiesRewards;
        _particlePrefab.Dispose();
    }

    private void Burst(Vector3 start)
    {
        // Checked before a particle is taken, since one without a target would never be stowed.
        if (destination is not { } target)
            return;
        var particle = _particlePrefab.Get(Object);
        var item = particle.Object;
        item.Position = start with { Z = item.Position.Z };
        item.Rotation = Rnd.ToFloat(-180, 180);

        float distance = Rnd.ToFloat(0.75f, 1.25f), angle = Rnd.ToFloat(-3.14f, 3.14f);
        // The angle spans nearly a full turn, so particles scatter to all sides. Angle 0 and
        // distance 1 give a point one unit to the right of the start.
        var burst = start + new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * distance;
        Action spin = () => item.Rotation += Time.Delta * ROT_SPEED;
        // Two legs in a chain: out to the burst point, then to the counter. The counter's position
        // is read when the first leg ends, so a counter that moved meanwhile is still met. Only
        // the end of the second leg stows the particle.
        _tweens.ToWorldPosition(item, burst, Rnd.ToFloat(0.4f, 0.65f), InPlane)
            .SetEasing(Easing.QuadEaseOut)
            .InvokeOnUpdate(spin)
            .InvokeOnComplete(() => _tweens.ToWorldPosition(item, target.Position, Rnd.ToFloat(1.15f, 1.45f), InPlane)
                .SetEasing(Easing.QuadEaseOut)
                .InvokeOnUpdate(spin)
                .InvokeOnComplete(() => _particlePrefab.Stow(particle)));
    }

    private void OnAchievementCollected(uint achievementId, Vector3 worldPosition)
    {
        if (StaticData.GetData<AchievementData>(achievementId) is { } achievement)
            ShowRewards(achievement.premiumCurrency, worldPosition);
    }

    private void OnClickableRewarded(BigNumber gold) => ShowRewards(gold, Stage.Pointer.World);
}
