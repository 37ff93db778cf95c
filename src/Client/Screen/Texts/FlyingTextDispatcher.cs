using System.Numerics;
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Logic.Core;

namespace Client.Screen;

/// <summary>Lets texts of one look fly in one way, and uses them again.</summary>
public sealed class FlyingTextDispatcher : Component
{
    /// <summary>States that the animator of a damage text may have.</summary>
    public const string Alone = "alone", InCrowd = "inCrowd";

    private const string NameOfOthers = "[flyingText]";
    private const int Crowd = 7;

    /// <summary>From this length on, numbers would cover each other all along their way.</summary>
    private const int LongText = 6;

    private TweenStyle _tweenStyle;
    private Tweens _tweens = null!;
    private SceneObject _displayParent = null!;
    private MessageBoard _board = null!;
    private PrefabCache<FieldText> _cache = null!;
    private FieldText? _latest;

    public Func<FieldText> textPrefab { get; private set; } = null!;

    /// <param name="cacheParent">Holds the idle texts. It must not hang below this object.</param>
    /// <param name="displayParent">Holds the texts that fly.</param>
    /// <param name="board">Keeps texts that stand still off each other.</param>
    public void Setup(Func<FieldText> template, SceneObject cacheParent, SceneObject displayParent, TweenStyle style, MessageBoard board)
    {
        (textPrefab, _displayParent, _tweenStyle, _board) = (template, displayParent, style, board);
        _tweens = Object.Add<Tweens>();
        _cache = new(cacheParent, template) { OnStow = board.Forget };
        _cache.SetPrefabInstantiationFunc(text => text.Finished = () => _cache.Stow(text));
    }

    /// <param name="duration">Seconds.</param>
    /// <param name="uid">A new text takes the place of the one with the same id; empty for none.</param>
    public FieldText Show(Vector3 worldPosition, string message, float scale, float duration, string uid) =>
        ShowText(Take(), worldPosition, message, scale, duration, uid);

    /// <param name="color">#RRGGBB as a number.</param>
    public FieldText Show(Vector3 worldPosition, string message, uint color, float scale, float duration, string uid)
    {
        var text = Take();
        text.label.Color = IntFuncs.ToRGB(color);
        return ShowText(text, worldPosition, message, scale, duration, uid);
    }

    public FieldText ShowText(FieldText text, Vector3 worldPosition, string message, float scale, float duration, string uid)
    {
        RemoveByName(uid);
        text.Object.Name = uid.Length > 0 ? uid : NameOfOthers;
        text.SetText(message);
        text.Object.LocalScale = new(scale, scale, 1);
        var place = worldPosition with { Z = 0 };
        switch (_tweenStyle)
        {
            case TweenStyle.HorizontalSlideIn:
                _board.Post(this, text, place, duration);
                break;
            case TweenStyle.DamageArc:
                DriveAwayLatest(text, message);
                FlyInArc(text, place, IsLong(message) || _cache.activeCount < Crowd ? Alone : InCrowd);
                break;
            case TweenStyle.GoldCollected:
                DriveAwayLatest(text, message);
                Rise(text, place);
                break;
        }
        return text;
    }

    public void RemoveByName(string uid)
    {
        if (uid.Length > 0 && _displayParent.Find(uid)?.Get<FieldText>() is { } text)
            Remove(text);
    }

    public void Remove(FieldText text)
    {
        _tweens.KillTweensOf(text.Object, finishTween: false, executeCompletionCallback: false);
        _tweens.KillTweenWithReferenceId(text.Object.Id, finishTween: false, executeCompletionCallback: false);
        _cache.Stow(text);
    }

    public void Clear()
    {
        _tweens.KillAllTweens(finishTween: false, executeCompletionCallback: false);
        _cache.StowAll();
    }

    /// <param name="run">World units that the text comes from the left.</param>
    internal void SlideIn(FieldText text, Vector3 place, float run, float duration)
    {
        text.Object.Position = place - new Vector3(run, 0, 0);
        _tweens.ToWorldPosition(text.Object, place, 0.25f, Tweens.X | Tweens.Y).SetEasing(Easing.CubicEaseOut);
        _tweens.AddDelayedCall(text.Finished, duration, text.Object.Id);
    }

    protected override void OnDestroyed() => _cache.Dispose();

    private FieldText Take()
    {
        var text = _cache.Get(_displayParent);
        text.Object.Name = "";
        return text;
    }

    private static bool IsLong(string message) => message.Length >= LongText;

    /// <summary>Fades the latest text out, unless the new one is short enough to have others beside it.</summary>
    private void DriveAwayLatest(FieldText next, string message)
    {
        if (IsLong(message) && _latest is { Object.Active: true } latest && latest != next)
            _tweens.ToColor(latest.Shown, latest.Shown.Color.WithAlpha(0), 0.12f);
        _latest = next;
    }

    private void FlyInArc(FieldText text, Vector3 place, string state)
    {
        text.Object.Position = place;
        text.Get<Animator>()?.Play(state);
        // The text must not fly out of a narrow view.
        float reach = FieldPlan.Current.MonsterSize;
        var end = place + new Vector3(Rnd.ToFloat(1.2f, 1.8f) * reach, Rnd.ToFloat(-0.1f, 0.1f), 0);
        _tweens.PathToWorldPosition(text.Object, end, place + new Vector3(0.8f, 1.25f, 0) * reach, 0.6f);
        Fade(text, 0.3f, delay: 0.5f).InvokeOnComplete(text.Finished);
    }

    private void Rise(FieldText text, Vector3 place)
    {
        var item = text.Object;
        var start = Object.DirectionToLocal(place) with { Z = 0 };
        item.LocalPosition = start;
        item.LocalScale = new(1.9f, 1.9f, 1);
        _tweens.ToLocalScale(item, Vector3.One, 0.22f, 0).SetEasing(Easing.CubicEaseOut);
        float way = Rnd.ToInteger(80, 100) * UnitsPerPixel;
        _tweens.ToLocalPosition(item, start + new Vector3(0, way, 0), 0.6f, Tweens.Y).SetEasing(Easing.CubicEaseOut);
        Fade(text, 0.6f, delay: 0.4f);
        _tweens.AddDelayedCall(text.Finished, 1.2f, item.Id);
    }

    private Tween Fade(FieldText text, float seconds, float delay)
    {
        text.Shown.Alpha = 1;
        return _tweens.ToColor(text.Shown, text.Shown.Color.WithAlpha(0), seconds).SetEasing(Easing.Linear).Delay(delay);
    }

    /// <summary>Local units are canvas pixels on a canvas, and world units elsewhere.</summary>
    private float UnitsPerPixel => Object.IsInCanvas ? 1 : 1 / Camera.PixelsPerUnit;
}
