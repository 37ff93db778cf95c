/*
 * Hands out tweens of several kinds, steps them at each update and takes them back for reuse. The
 * methods that start an animation go through GetTween, which pops a reset tween from the cache or
 * makes one and adds it to this runner's list; the calling method then sets it up. OnUpdate steps
 * the list and afterwards moves finished tweens to the cache. The Kill methods end tweens in
 * place, so these leave the list only at the next update. Each runner has its own list, but cache
 * and counters are static and shared without a lock, so runners must work on one thread.
 */
using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using SkiaSharp;

namespace Client.Ui;

/// <summary>
/// Animates for its owner: <c>_tweens.ToLocalScale(coin, Vector3.One, 0.3f, 0).SetEasing(Easing.BackEaseOut)</c>.
/// Finished tweens of all runners are used again, so steady animation makes no garbage.
/// </summary>
public sealed class Tweens : Component
{
    /// <summary>Axes to animate; none of them means all.</summary>
    public const uint X = 1, Y = 2, Z = 4;

    /// <summary>
    /// Keyed by the exact type of the tweens in the stack, which is what makes the cast in GetTween
    /// hold.
    /// </summary>
    private static readonly Dictionary<Type, Stack<Tween>> _cache = [];
    private static uint totalTweens;

    private readonly List<Tween> _tweens = [];

    /// <summary>
    /// The static cache and counters outlive a single runner, so they are emptied through this hook
    /// and not in OnDestroyed.
    /// </summary>
    static Tweens() => FreshProcess.OnReset(Clear);

    /// <summary>How many tweens were ever made; those used again don't count.</summary>
    public static long numTweens { get; private set; }

    public TweenFloat ToFloat(float start, float stop, float durationInSeconds, Action<float>? floatFunc)
    {
        var tween = GetTween<TweenFloat>(durationInSeconds);
        tween.Setup(start, stop, floatFunc);
        return tween;
    }

    public TweenColor ToColor(Graphic target, SKColorF color, float durationInSeconds)
    {
        var tween = GetTween<TweenColor>(durationInSeconds);
        tween.SetTarget(target);
        tween.SetColor(color);
        return tween;
    }

    public TweenTransform ToLocalPosition(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformTo(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_LOCAL_POSITION);

    public TweenTransform ToWorldPosition(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformTo(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_WORLD_POSITION);

    public TweenTransform ToLocalRotation(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformTo(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_LOCAL_ROTATION);

    public TweenTransform ToWorldRotation(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformTo(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_WORLD_ROTATION);

    public TweenTransform ToLocalScale(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformTo(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_LOCAL_SCALE);

    /// <summary>Jumps to the vector at once and animates back.</summary>
    public TweenTransform FromLocalPosition(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformFrom(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_LOCAL_POSITION);

    public TweenTransform FromWorldPosition(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformFrom(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_WORLD_POSITION);

    public TweenTransform FromLocalRotation(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformFrom(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_LOCAL_ROTATION);

    public TweenTransform FromWorldRotation(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformFrom(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_WORLD_ROTATION);

    public TweenTransform FromLocalScale(SceneObject target, Vector3 vector, float durationInSeconds, uint transformFlags) =>
        TweenTransformFrom(target, vector, durationInSeconds, transformFlags | TweenTransform.TWEEN_LOCAL_SCALE);

    /// <summary>Moves the object along a curve that leans towards the control point.</summary>
    public BezierPathTween PathToWorldPosition(SceneObject target, Vector3 destination, Vector3 control, float duration) =>
        PathTo(target, destination, control, duration, BezierPathTween.TWEEN_WORLD_POSITION);

    public BezierPathTween PathToLocalPosition(SceneObject target, Vector3 destination, Vector3 control, float duration) =>
        PathTo(target, destination, control, duration, BezierPathTween.TWEEN_LOCAL_POSITION);

    /// <param name="referenceId">For <see cref="KillTweenWithReferenceId"/>.</param>
    public void AddDelayedCall(Action? action, float durationInSeconds, int referenceId)
    {
        // The wait is the tween's duration and the action its completion callback. A kill with
        // executeCompletionCallback therefore runs the action early, and one without it drops the
        // action.
        var tween = GetTween<DelayedCall>(durationInSeconds);
        tween.refId = referenceId;
        tween.InvokeOnComplete(action);
    }

    /// <summary>
    /// Asks each tween's IsTarget. A TweenFloat answers false, so it has to be ended in another
    /// way, such as by its id.
    /// </summary>
    public void KillTweensOf(object target, bool finishTween, bool executeCompletionCallback) =>
        Kill(target, static (tween, target) => tween.IsTarget(target), finishTween, executeCompletionCallback);

    /// <summary>
    /// The 0 only fills the parameter; the test ignores it.
    /// </summary>
    public void KillAllTweens(bool finishTween, bool executeCompletionCallback) =>
        Kill(0, static (_, _) => true, finishTween, executeCompletionCallback);

    public void KillTweenWithId(uint id, bool finishTween, bool executeCompletionCallback) =>
        Kill(id, static (tween, id) => tween.id == id, finishTween, executeCompletionCallback);

    /// <summary>0 also ends every tween that is no delayed call.</summary>
    public void KillTweenWithReferenceId(int refId, bool finishTween, bool executeCompletionCallback) =>
        Kill(refId, static (tween, refId) => tween.refId == refId, finishTween, executeCompletionCallback);

    public void CacheTween(Tween tween)
    {
        // Reset comes first, so that the cache holds on to no callback and the next user finds the
        // defaults. The caller must also drop the tween from its list, or one object would animate
        // for two users.
        tween.Reset();
        StackOf(tween.GetType()).Push(tween);
    }

    protected override void OnUpdate()
    {
        // What callbacks add begins with the next frame.
        int count = _tweens.Count;
        // Callbacks run inside Step and may kill or add tweens. A kill leaves the length of the
        // list alone and an addition goes to its end, so the indexes below count stay valid.
        for (int i = 0; i < count; i++)
            _tweens[i].Step(Time.Delta);

        // Closes the gaps in one pass and keeps the order: with A, B, C and B finished, C moves to
        // index 1, kept ends at 2 and the last slot is cut off. The length is read anew here, so
        // that tweens added by callbacks are kept too.
        int kept = 0;
        for (int i = 0; i < _tweens.Count; i++)
        {
            if (_tweens[i].isFinished)
                CacheTween(_tweens[i]);
            else
                _tweens[kept++] = _tweens[i];
        }
        _tweens.RemoveRange(kept, _tweens.Count - kept);
    }

    protected override void OnDestroyed()
    {
        // Goes through Reset and not End, so no completion callback runs when the owner is
        // destroyed.
        foreach (var tween in _tweens)
            CacheTween(tween);
        _tweens.Clear();
    }

    private void Kill<T>(T wanted, Func<Tween, T, bool> isWanted, bool finishTween, bool executeCompletionCallback)
    {
        // Taken once, so that tweens added by completion callbacks during the kill are not ended
        // as well. Those already finished may still match, but End returns at once for them.
        int count = _tweens.Count;
        for (int i = 0; i < count; i++)
            if (isWanted(_tweens[i], wanted))
                _tweens[i].End(finishTween, executeCompletionCallback);
    }

    private T GetTween<T>(float duration) where T : Tween, new()
    {
        if (!StackOf(typeof(T)).TryPop(out var tween))
        {
            numTweens++;
            tween = new T();
        }
        // A new number for each use, beginning with 1. An id remembered from an earlier use thus
        // doesn't end the animation that the same object serves now.
        tween.id = ++totalTweens;
        // Reset leaves refId as it is, so it is cleared here before a caller sets its own.
        tween.refId = 0;
        tween.SetDuration(duration);
        _tweens.Add(tween);
        return (T)tween;
    }

    private TweenTransform TweenTransformTo(SceneObject target, Vector3 vector, float duration, uint flags)
    {
        var tween = GetTween<TweenTransform>(duration);
        tween.TweenToVector(target, vector, WithAxes(flags));
        return tween;
    }

    private TweenTransform TweenTransformFrom(SceneObject target, Vector3 vector, float duration, uint flags)
    {
        var tween = GetTween<TweenTransform>(duration);
        // The jump happens in this call and not at the first step, so the object already waits at
        // the vector during a delay.
        tween.TweenFromVector(target, vector, WithAxes(flags));
        return tween;
    }

    private BezierPathTween PathTo(SceneObject target, Vector3 destination, Vector3 control, float duration, uint flags)
    {
        var tween = GetTween<BezierPathTween>(duration);
        tween.SetPathTo(target, destination, control, flags);
        return tween;
    }

    /// <summary>
    /// Local scale alone, 16384, has no axis bit and becomes 16391; local position with Y, 10,
    /// stays 10.
    /// </summary>
    private static uint WithAxes(uint flags) => (flags & (X | Y | Z)) == 0 ? flags | X | Y | Z : flags;

    private static Stack<Tween> StackOf(Type kind)
    {
        if (!_cache.TryGetValue(kind, out var stack))
            _cache[kind] = stack = new();
        return stack;
    }

    private static void Clear()
    {
        // Ids begin with 1 again after this.
        _cache.Clear();
        (totalTweens, numTweens) = (0, 0);
    }
}
