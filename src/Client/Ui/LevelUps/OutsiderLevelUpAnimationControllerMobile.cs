/*
 * Throws up to five eyeballs along curved paths from one object to another and plays a flash when
 * they arrive. OnLevelUp starts both parts: the eyeballs at once, the flash by a delayed call of
 * the same length as the flight. Eyeballs and flashes come from two caches and go back to them
 * when they are done. Clear, which also listens to the controllers' initialization, stops the
 * tweens and stows everything.
 */
using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Ui;

/// <summary>On a phone, eyeballs fly from an outsider's button to its picture, which then flashes.</summary>
public sealed class OutsiderLevelUpAnimationControllerMobile : Component
{
    private const uint MostEyeballs = 5;
    private const float FlightSeconds = 1.2f;

    public Vector3 endScale = Vector3.One;
    public Vector3 startScale = Vector3.One;
    public SceneObject levelUpAnimHolder = null!;
    public Func<Image> animPrefab = null!;
    public SceneObject animOrigin = null!;
    public SceneObject animDestination = null!;
    public Func<LevelUpAnimationController> levelUpAnimPrefab = null!;

    private PrefabCache<Image> _eyeballCache = null!;
    private PrefabCache<LevelUpAnimationController> _levelupAnimCache = null!;
    private Tweens _tweens = null!;

    public void OnLevelUp(uint numLevels)
    {
        for (uint i = 0; i < Math.Min(numLevels, MostEyeballs); i++)
            ThrowEyeball();
        // The flash has four strengths, while up to five eyeballs fly: 2 levels give two eyeballs
        // and type 2, 7 levels give five eyeballs and type 4.
        uint type = Math.Min(numLevels, 4);
        _tweens.AddDelayedCall(() => _levelupAnimCache.Get(levelUpAnimHolder).Play(type), FlightSeconds, 0);
    }

    /// <summary>
    /// The caches take the two prefab functions here, so animPrefab and levelUpAnimPrefab must be
    /// set before the component is created.
    /// </summary>
    protected override void OnCreated()
    {
        _tweens = Object.GetOrAdd<Tweens>();
        _eyeballCache = new(Object, animPrefab);
        _levelupAnimCache = new(Object, levelUpAnimPrefab);
        // Subscribed when a flash is made and not when it is fetched, so that a reused flash does
        // not gather a handler with each use.
        _levelupAnimCache.SetPrefabInstantiationFunc(flash => flash.animationComplete += _levelupAnimCache.Stow);
        Controllers.AddInitListener(Clear, invokeIfAlreadyInitialized: false);
    }

    protected override void OnDestroyed()
    {
        // Without this the controllers would go on calling Clear on a destroyed component, whose
        // caches are disposed of.
        Controllers.RemoveInitListener(Clear);
        _eyeballCache.Dispose();
        _levelupAnimCache.Dispose();
    }

    private void ThrowEyeball()
    {
        var eyeball = _eyeballCache.Get(Object);
        var origin = animOrigin.LocalPosition;
        // Starts at a random place left of the origin, at most half its width plus 20 away, so
        // that several eyeballs do not lie on each other.
        var start = origin + new Vector3(-Rnd.ToFloat(animOrigin.Box.Width / 2 + 20), Rnd.ToInteger(-40, 40), 0);
        eyeball.Object.LocalPosition = start;
        eyeball.Object.LocalScale = startScale;

        // The control point lies another 70 to 120 to the left of the start, which bends the path
        // into an arc.
        var control = start - new Vector3(Rnd.ToInteger(70, 120), Rnd.ToInteger(-40, 40), 0);
        _tweens.PathToLocalPosition(eyeball.Object, animDestination.LocalPosition, control, FlightSeconds).SetEasing(Easing.SineEaseOut);
        // Path and scale take equally long, so the end of the scaling also marks the arrival. Only
        // this tween has the callback; one on both would play the sound and stow the eyeball
        // twice.
        _tweens.ToLocalScale(eyeball.Object, endScale, FlightSeconds, Tweens.X | Tweens.Y).SetEasing(Easing.SineEaseOut)
            .InvokeOnComplete(() =>
            {
                AudioEvents.PlaySFX(SoundIds.LevelUp);
                _eyeballCache.Stow(eyeball);
            });
    }

    private void Clear()
    {
        // The callbacks are left out because they would play a sound for each eyeball in flight.
        // The eyeballs they would have stowed are taken back by StowAll below.
        _tweens.KillAllTweens(finishTween: false, executeCompletionCallback: false);
        _eyeballCache.StowAll();
        _levelupAnimCache.StowAll();
    }
}
