/*
 * Turns gold events into coins that fly, land and wait to be collected, and adds their gold when
 * they are. SpawnCoin takes a coin from one of two caches and throws it; when the throw ends,
 * Landed makes it collectable. The coin then reports through GoldPickupEvents, and Collect pays,
 * announces and stows it. If there are too many coins, or the game runs in the background,
 * PayAtOnce adds the gold without a coin. A coin's gold is not in the player's account until
 * Collect has run.
 */
using Client.App;
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>Throws coins out of monsters and pays them when they are collected.</summary>
public sealed class GoldSpawnPointController : Component
{
    /// <summary>
    /// Gold and platinum coins count together. SpawnCoin makes none beyond this number, so
    /// CollectAll reaches them all with it.
    /// </summary>
    private const int MAX_LIVE_ITEMS = 25;
    private const int CoinsClearedOnPhone = 12;

    public Func<GoldPickupController> goldPrefab = null!;
    public Func<GoldPickupController> platinumPrefab = null!;
    public Func<Sprite> minigameLootPrefab = null!;

    /// <summary>
    /// Scratch list of CollectOldest, refilled at each call; it does not tell which coins are live
    /// at other times.
    /// </summary>
    private readonly List<GoldPickupController> _liveCoins = [];
    private PrefabCache<GoldPickupController> _goldCache = null!;
    private PrefabCache<GoldPickupController> _platinumCache = null!;
    private PrefabCache<Sprite> _minigameLootCache = null!;
    private Tweens _tweens = null!;
    /// <summary>
    /// Holds for the next spawn only, which clears it. Here it chooses platinum coins and leaves
    /// the amount as it came.
    /// </summary>
    private bool _tripleGold;
    private bool _isMobile;
    private long _totalSpawnCount;

    protected override void OnStarted()
    {
        _tweens = Object.Add<Tweens>();
        _isMobile = Platform.IsMobileDisplay();
        _goldCache = MakeCoinCache(goldPrefab);
        _platinumCache = MakeCoinCache(platinumPrefab);
        _minigameLootCache = new(Object, minigameLootPrefab) { OnStow = Stop };

        GoldEvents.GoldCoinSpawned += OnGoldCoinSpawned;
        GoldEvents.GoldSpawnedFromMonster += OnGoldSpawnedFromMonster;
        GoldEvents.TripleGoldRewarded += OnTripleGoldRewarded;
        MinigameEvents.SpawnMinigameLoot += OnSpawnMinigameLoot;
        MinigameEvents.MinigameEnded += OnMinigameEnded;
        GoldPickupEvents.PlayerCollectedCoin += OnPlayerCollectedCoin;
        GoldPickupEvents.AutoCollectedCoin += OnAutoCollectedCoin;
        HostEvents.Leaving += CollectAll;
        // This must stay behind the caches and the tweens: if the controllers are already
        // initialized, Clear runs at once and uses them.
        Controllers.AddInitListener(Clear, invokeIfAlreadyInitialized: true);
    }

    protected override void OnDestroyed()
    {
        GoldEvents.GoldCoinSpawned -= OnGoldCoinSpawned;
        GoldEvents.GoldSpawnedFromMonster -= OnGoldSpawnedFromMonster;
        GoldEvents.TripleGoldRewarded -= OnTripleGoldRewarded;
        MinigameEvents.SpawnMinigameLoot -= OnSpawnMinigameLoot;
        MinigameEvents.MinigameEnded -= OnMinigameEnded;
        GoldPickupEvents.PlayerCollectedCoin -= OnPlayerCollectedCoin;
        GoldPickupEvents.AutoCollectedCoin -= OnAutoCollectedCoin;
        HostEvents.Leaving -= CollectAll;
        Controllers.RemoveInitListener(Clear);
    }

    private PrefabCache<GoldPickupController> MakeCoinCache(Func<GoldPickupController> template)
    {
        var cache = new PrefabCache<GoldPickupController>(Object, template) { OnStow = Stop };
        // The callback is made once per coin instance and kept through reuse. A coin can be picked
        // up by touch only after it has run.
        cache.SetPrefabInstantiationFunc(coin => coin.Landed = () =>
        {
            coin.Object.Require<Animator>().SetTrigger("land");
            coin.EnablePickup();
        });
        return cache;
    }

    private void OnGoldSpawnedFromMonster(BigNumber gold, MonsterModel monster)
    {
        // A boss gives 10 coins, even if it is a chest; a chest gives 20. Others roll: 0.5 gives 2
        // + 1.5 = 3.5, rounded up to 4 coins.
        int coins = monster.isBoss ? 10 : monster.id == MonsterIds.TREASURE_CHEST ? 20 : (int)Math.Ceiling(2 + 3 * Rnd.ToDouble());
        var share = gold / coins;
        // No coin of a split is worth less than 1. A boss with 7 gold would give 10 coins of 0.7,
        // so it drops a single coin of 7 instead.
        if (share < 1)
            (coins, share) = (1, gold);
        for (int i = 0; i < coins; i++)
            SpawnCoin(share, _tripleGold);
        _tripleGold = false;
    }

    private void OnGoldCoinSpawned(BigNumber gold)
    {
        SpawnCoin(gold, _tripleGold);
        _tripleGold = false;
    }

    private void OnTripleGoldRewarded() => _tripleGold = true;

    private void SpawnCoin(BigNumber amount, bool isPlatinum)
    {
        if (_goldCache.activeCount + _platinumCache.activeCount >= MAX_LIVE_ITEMS || SettingsController.IsGameLogicInBackgroundMode())
        {
            PayAtOnce(amount, isPlatinum);
            return;
        }
        var coin = (isPlatinum ? _platinumCache : _goldCache).Get(Object);
        coin.spawnId = ++_totalSpawnCount;
        coin.amount = amount;
        coin.isPlatinum = isPlatinum;
        var animator = coin.Object.Require<Animator>();
        // Coins are reused, and a trigger left over from the last throw could end the new bounce
        // early.
        animator.ResetTrigger("land");
        animator.Play("bounce");
        Throw(coin.Object).InvokeOnComplete(coin.Landed);
    }

    /// <summary>
    /// The gold is added first in every case. On phones the oldest coins are then collected to make
    /// room, and their flights are all that is seen; elsewhere one flight and a sound stand for the
    /// coin, unless the game runs in the background.
    /// </summary>
    private void PayAtOnce(BigNumber amount, bool isPlatinum)
    {
        Controllers.goldController.AddGold(amount);
        if (_isMobile)
            CollectOldest(CoinsClearedOnPhone);
        else if (!SettingsController.IsGameLogicInBackgroundMode())
        {
            GoldPickupEvents.ShowGoldPickedUp(amount, isPlatinum, new(3.14f + Rnd.ToFloat(-1, 1), 0.9f - Rnd.ToFloat(0.4f, 0.8f), 0));
            AudioEvents.PlaySFX(SoundIds.Reward);
        }
    }

    /// <summary>
    /// Pays what still lies on the field before the player leaves, since that gold is not yet in
    /// the account.
    /// </summary>
    private void CollectAll() => CollectOldest(MAX_LIVE_ITEMS);

    private void CollectOldest(int count)
    {
        // Works on a list of its own, because each Collect stows a coin and so changes the active
        // ones of the caches.
        _liveCoins.Clear();
        _goldCache.GetActiveInstances(_liveCoins);
        _platinumCache.GetActiveInstances(_liveCoins);
        // The coins come from two caches, so only the throw number gives their common order; the
        // lowest is the oldest.
        _liveCoins.Sort(static (a, b) => a.spawnId.CompareTo(b.spawnId));
        for (int i = 0; i < Math.Min(count, _liveCoins.Count); i++)
            Collect(_liveCoins[i]);
    }

    /// <summary>Throws the coin up, down to a little below the spawn point, and to one side all the while.</summary>
    /// <returns>The way to the side, at whose end the coin lands.</returns>
    private Tween Throw(SceneObject item)
    {
        var start = item.Position = Object.Position;
        float rise = Rnd.ToFloat(0.25f, 0.4f);
        // Each tween moves only the axis named at its end, so the zeros in the targets have no
        // effect. With a rise of 0.25 seconds the coin climbs 1.5 units, with 0.4 it climbs 2.4.
        _tweens.ToWorldPosition(item, new(0, start.Y + 6 * rise, 0), rise, Tweens.Y).SetEasing(Easing.SineEaseOut);
        // Waits until the climb is over, as both tweens move the same axis.
        _tweens.ToWorldPosition(item, new(0, start.Y - Rnd.ToFloat(0.25f), 0), 1.05f * rise, Tweens.Y).SetEasing(Easing.SineEaseIn).Delay(rise);
        return _tweens.ToWorldPosition(item, new(start.X + Rnd.ToFloat(-1, 1), 0, 0), 2 * rise, Tweens.X).SetEasing(Easing.Linear);
    }

    private void OnPlayerCollectedCoin(GoldPickupController coin)
    {
        AudioEvents.PlaySFX(SoundIds.Reward);
        Collect(coin);
    }

    private void OnAutoCollectedCoin(GoldPickupController coin) => Collect(coin);

    private void Collect(GoldPickupController coin)
    {
        // Amount and position are read before the coin is stowed, since a stowed coin may be
        // handed out again with new values.
        Controllers.goldController.AddGold(coin.amount);
        GoldPickupEvents.ShowGoldPickedUp(coin.amount, coin.isPlatinum, coin.Object.Position);
        (coin.isPlatinum ? _platinumCache : _goldCache).Stow(coin);
    }

    /// <summary>
    /// Loot has no landing callback and is not collected: it stays until the minigame ends.
    /// </summary>
    private void OnSpawnMinigameLoot() => Throw(_minigameLootCache.Get(Object).Object);
    private void OnMinigameEnded() => _minigameLootCache.StowAll();

    /// <summary>An item that a tween still moves must not be handed out again.</summary>
    private void Stop(Component item) => _tweens.KillTweensOf(item.Object, finishTween: false, executeCompletionCallback: false);

    /// <summary>
    /// Takes everything off the field without paying. The tweens go first and without callbacks, so
    /// that no stowed coin lands.
    /// </summary>
    private void Clear()
    {
        _tweens.KillAllTweens(finishTween: false, executeCompletionCallback: false);
        _goldCache.StowAll();
        _platinumCache.StowAll();
        _minigameLootCache.StowAll();
    }
}
