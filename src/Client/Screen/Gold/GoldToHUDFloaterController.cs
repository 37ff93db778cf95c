/*
 * Shows a coin flying to the gold counter for each ShowGoldPickedUp, purely as decoration. Coins
 * come from one cache per kind, shrink along a curved path and return to their cache through
 * Arrived, which also plays the arrival effect. Initialization of the controllers ends all
 * flights.
 */
using System.Numerics;
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>Lets collected coins fly to the gold counter.</summary>
public sealed class GoldToHUDFloaterController : Component
{
    private const float FlightSeconds = 1.2f;

    /// <summary>The coin beside the player's gold.</summary>
    public Image goldIconTarget = null!;

    /// <summary>Answers each coin that arrives.</summary>
    public Animator? arrivalEffect;

    public Func<FlyingCoin> goldToHUDFloaterPrefab = null!;
    public Func<FlyingCoin> platinumToHUDFloaterPrefab = null!;

    private PrefabCache<FlyingCoin> _goldPrefabCache = null!;
    private PrefabCache<FlyingCoin> _platfinumPrefabCache = null!;
    private Tweens _tweens = null!;

    protected override void OnStarted()
    {
        _tweens = Object.Add<Tweens>();
        _goldPrefabCache = MakeCache(goldToHUDFloaterPrefab);
        _platfinumPrefabCache = MakeCache(platinumToHUDFloaterPrefab);
        GoldPickupEvents.ShowGoldPickedUp += OnShowGoldPickedUp;
        // Nothing can be in flight at the start, so an earlier initialization needs no Clear.
        Controllers.AddInitListener(Clear, invokeIfAlreadyInitialized: false);
    }

    protected override void OnDestroyed()
    {
        GoldPickupEvents.ShowGoldPickedUp -= OnShowGoldPickedUp;
        Controllers.RemoveInitListener(Clear);
    }

    private PrefabCache<FlyingCoin> MakeCache(Func<FlyingCoin> template)
    {
        var cache = new PrefabCache<FlyingCoin>(Object, template);
        // Made once per coin. It holds on to the cache the coin came from, so gold and platinum
        // coins each return to their own.
        cache.SetPrefabInstantiationFunc(coin => coin.Arrived = () =>
        {
            // Stowed before the effect is looked at, so that the coin is returned even where there
            // is none.
            cache.Stow(coin);
            if (arrivalEffect == null)
                return;
            arrivalEffect.Object.Position = goldIconTarget.Object.Position;
            arrivalEffect.Play("arrive");
        });
        return cache;
    }

    private void OnShowGoldPickedUp(BigNumber amount, bool isPlatinum, Vector3 worldPosition)
    {
        // The gold is already paid, so leaving out the flight costs the player nothing.
        if (!Controllers.settingsController.AreVFXEnabled())
            return;
        var coin = (isPlatinum ? _platfinumPrefabCache : _goldPrefabCache).Get(Object);
        var item = coin.Object;
        // Takes the place from the event but keeps the coin's own depth.
        var start = worldPosition with { Z = item.Position.Z };
        item.Position = start;
        // The last flight left a reused coin at half size.
        item.LocalScale = Vector3.One;
        _tweens.ToLocalScale(item, new(0.5f, 0.5f, 1), FlightSeconds, Tweens.X | Tweens.Y).SetEasing(Easing.SineEaseIn);
        // Bends the path to the left or right by 0.5 to 1.2 units and down by 0.15 to 0.9, so
        // coins first dip and do not all take the same way.
        var control = start + new Vector3(Rnd.ToFloat(0.5f, 1.2f) * Rnd.ToSign(0.5), Rnd.ToFloat(-0.9f, -0.15f), 0);
        _tweens.PathToWorldPosition(item, goldIconTarget.Object.Position, control, FlightSeconds).InvokeOnComplete(coin.Arrived);
    }

    private void Clear()
    {
        // Without callbacks, or each coin cut short would play the arrival effect.
        _tweens.KillAllTweens(finishTween: false, executeCompletionCallback: false);
        _goldPrefabCache.StowAll();
        _platfinumPrefabCache.StowAll();
    }
}
