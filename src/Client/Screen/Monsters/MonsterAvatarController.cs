/*
 * Drives the picture of the current monster from events of the game. A spawn takes a view from the
 * cache, dresses it and lets it enter; a death detaches that view, which plays out its end alone
 * and returns to the cache, while the next spawn already uses another. _currentView is the link
 * between these steps and is null between a death and the next spawn, and after the change to
 * background mode. Changes of settings act on the current view alone.
 */
using System.Numerics;
using Client.App;
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>Shows the monster that is fought: how it drops in, is hit and leaves.</summary>
public sealed partial class MonsterAvatarController : Component
{
    private const float FALL_DURATION = 0.25f;
    private const float FallHeight = 1.2f;
    private const float LongestDeath = 5;
    private const float RestAfterDeath = 0.25f;
    private static readonly Vector3 TINY_MONSTER_SCALE = new(0.4f, 0.4f, 1);

    public Func<MonsterAvatarView> monsterAvatarPrefab = null!;
    public Func<SceneObject> clickEffectPrefab = null!;

    /// <summary>Marks the place where monsters stand.</summary>
    public SceneObject restingPosition = null!;

    /// <summary>Shown with a primal boss.</summary>
    public SceneObject primalAnimation = null!;

    public SceneObject monsterAvatarHolder = null!;

    public bool IsBossEntering => _currentView is { IsEntering: true };

    private int _direction;
    /// <summary>
    /// Both places are worked out once, in OnStarted, in the coordinates of the holder, as views
    /// are its children and are moved by LocalPosition.
    /// </summary>
    private Vector2 _restingPosition;
    private Vector2 _spawnPosition;
    private Tweens _tweens = null!;
    private PrefabCache<MonsterAvatarView> _cache = null!;
    private MonsterAvatarView? _currentView;
    private uint _monsterId;

    protected override void OnStarted()
    {
        _tweens = Object.Add<Tweens>();
        _cache = new(monsterAvatarHolder, monsterAvatarPrefab);
        // Faded is how a dying view gets back into the cache; LetDie hands it to a delayed call.
        _cache.SetPrefabInstantiationFunc(view => view.Faded = () => Stow(view));
        _restingPosition = InHolder(restingPosition.Position);
        _spawnPosition = InHolder(restingPosition.Position + new Vector3(0, FallHeight, 0));

        // Subscribed last, since the handlers need the tweens, the cache and the places set above.
        MonsterEvents.ShowSpawnedMonster += OnShowSpawnedMonster;
        MonsterEvents.ShowMonsterDeath += OnShowMonsterDeath;
        MonsterEvents.PlayMonsterHit += OnPlayMonsterHit;
        MonsterClickEvents.UserClick += OnUserClick;
        MonsterClickEvents.ClickeStormClick += OnClickstormClick;
        UserDataEvents.AnimatedMonstersToggled += OnAnimatedMonstersToggled;
        UserDataEvents.TinyMonstersToggled += OnTinyMonstersToggled;
        UserDataEvents.GameLogicModeChanged += OnGameLogicModeChanged;
    }

    protected override void OnDestroyed()
    {
        MonsterEvents.ShowSpawnedMonster -= OnShowSpawnedMonster;
        MonsterEvents.ShowMonsterDeath -= OnShowMonsterDeath;
        MonsterEvents.PlayMonsterHit -= OnPlayMonsterHit;
        MonsterClickEvents.UserClick -= OnUserClick;
        MonsterClickEvents.ClickeStormClick -= OnClickstormClick;
        UserDataEvents.AnimatedMonstersToggled -= OnAnimatedMonstersToggled;
        UserDataEvents.TinyMonstersToggled -= OnTinyMonstersToggled;
        UserDataEvents.GameLogicModeChanged -= OnGameLogicModeChanged;
    }

    protected override void OnUpdate()
    {
        // The pictures came later than the monster.
        if (_currentView is { IsWaitingForAnimation: true } && ZoneAssets.GetMonsterAnimation(_monsterId) is { } animation)
            _currentView.ChangeMonsterAnimationController(animation);
    }

    private void OnShowSpawnedMonster(MonsterModel monster)
    {
        // A monster that spawns while the last one still stands takes over its view.
        var view = _currentView ??= _cache.Get(monsterAvatarHolder);
        var item = view.Object;
        // A fall still under way would otherwise go on moving the view after it has been placed
        // anew.
        _tweens.KillTweensOf(item, finishTween: false, executeCompletionCallback: false);
        // Starts at 0, so the first monster gets 1 and is not mirrored, the second gets -1 and is,
        // and so on in turn.
        _direction = _direction == 1 ? -1 : 1;
        view.IsMirrored = _direction == -1;
        _monsterId = monster.id;
        view.ChangeMonsterAnimationController(ZoneAssets.GetMonsterAnimation(monster.id));
        // Precedes Enter because it resets the view to idle, which would break off a boss's
        // entrance.
        Animate();
        Resize();
        Enter(view, monster);
        // Switched off first, so that a primal boss right after another also enables it anew.
        primalAnimation.Active = false;
        primalAnimation.Active = IsPrimal(monster) && (!Platform.IsMobileDisplay() || Controllers.settingsController.AreVFXEnabled());
    }

    /// <summary>Ordinary monsters drop in as they are; bosses make an entrance.</summary>
    private void Enter(MonsterAvatarView view, MonsterModel monster)
    {
        var item = view.Object;
        bool isBoss = monster.isBoss || monster.isTitan || monster.isNewImmortal;
        // Without its pictures a boss cannot play its entrance and drops in like the others. When
        // they arrive, OnUpdate puts them in without making up for the entrance.
        if (isBoss && !view.IsWaitingForAnimation && Controllers.settingsController.AreAnimatedMonstersEnabled())
        {
            item.LocalPosition = new(_restingPosition, 0);
            view.PlayEnterAnimation();
            return;
        }
        // The depth of 0 also undoes the shift that LetDie gave a reused view.
        item.LocalPosition = new(_spawnPosition, 0);
        _tweens.ToLocalPosition(item, new(_restingPosition, 0), FALL_DURATION, Tweens.Y).SetEasing(Easing.BounceEaseOut);
    }

    private void OnShowMonsterDeath(MonsterModel monster)
    {
        if (_currentView is { } view)
        {
            // Cleared before the view dies, so that hits, settings and the next spawn no longer
            // reach it.
            _currentView = null;
            if (Controllers.settingsController.AreAnimatedMonstersEnabled())
                LetDie(view);
            else
                _cache.Stow(view);
        }
        primalAnimation.Get<Animator>()?.Play("leave");
        if (StaticData.GetData<MonsterData>(monster.id) is { } data)
            AudioEvents.PlaySFX(data.dieSoundId);
    }

    private void LetDie(MonsterAvatarView view)
    {
        view.PlayDeathAnimation();
        // The next monster stands before the one that dies.
        view.Object.Position += new Vector3(0, 0, 10);
        // Waits for the animation and a short rest, but no longer than 5 seconds: 1.2 seconds of
        // dying give 1.45, and 6 give 5.
        _tweens.AddDelayedCall(view.Faded, Math.Min(view.CurrentAnimationDuration() + RestAfterDeath, LongestDeath), 0);
    }

    private void Stow(MonsterAvatarView view)
    {
        // Takes the view out of its death pose before it is stored for another monster.
        view.ResetToIdle();
        _cache.Stow(view);
    }

    private void OnPlayMonsterHit()
    {
        if (Controllers.settingsController.AreAnimatedMonstersEnabled())
            _currentView?.PlayDamageAnimation();
    }

    private void OnGameLogicModeChanged(bool isInBackground)
    {
        // Acts on entering the background alone. The view goes straight to the cache, without
        // dying, and the next spawn fetches one again.
        if (!SettingsController.IsGameLogicInBackgroundMode() || _currentView is not { } view)
            return;
        _tweens.KillTweensOf(view.Object, finishTween: false, executeCompletionCallback: false);
        _cache.Stow(view);
        _currentView = null;
    }

    private void OnAnimatedMonstersToggled(bool isOn) => Animate();
    private void OnTinyMonstersToggled(bool isOn) => Resize();

    private void Animate()
    {
        // Reset comes before the speed, so that with animations off the monster freezes in its
        // idle pose and not in the middle of a hit.
        _currentView?.ResetToIdle();
        _currentView?.SetAnimSpeed(Controllers.settingsController.AreAnimatedMonstersEnabled() ? 1 : 0);
    }

    private void Resize()
    {
        // Full size is set explicitly too, as a view from the cache may still be tiny.
        if (_currentView is { } view)
            view.Object.LocalScale = Controllers.settingsController.AreTinyMonstersEnabled() ? TINY_MONSTER_SCALE : Vector3.One;
    }

    /// <summary>
    /// A special monster does not count as primal even at a primal level. MonsterInfoController
    /// asks here as well, so name and effect agree.
    /// </summary>
    internal static bool IsPrimal(MonsterModel monster) =>
        !Controllers.monsterController.IsSpecialMonster(monster) && Controllers.userDataController.IsPrimalLevel(monster.level);

    private Vector2 InHolder(Vector3 world)
    {
        var place = monsterAvatarHolder.WorldToLocal(world);
        return new(place.X, place.Y);
    }
}
