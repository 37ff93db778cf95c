using System.Numerics;
using Engine.Inputs;
using Engine.Layout;
using Engine.Scenes;

namespace Engine.Widgets;

/// <summary>
/// A window onto content that is larger than it: turn the wheel, drag the bar, or press the keys for pages, ends and
/// single steps while the pointer is over it. Put a <see cref="Mask"/> on the same object. The content hangs from the
/// top edge and keeps its own height.
/// </summary>
public sealed class ScrollArea : Component, IDragTarget, IWheelTarget
{
    /// <summary>Way of one wheel step, in canvas pixels.</summary>
    private const float WheelStep = 60;

    /// <summary>Canvas pixels in a second. What is slower seems to rest already.</summary>
    private const float SlowestThrow = 50;

    private float _speed;
    private bool _isDragged;
    private float _wayDragged;
    private float _wheelLeft;
    private bool _isPlaced;

    /// <summary>The child that moves.</summary>
    public SceneObject? Content { get; set; }

    public ScrollBar? Bar
    {
        get;
        set
        {
            if (field != null)
                field.Changed -= FollowBar;
            field = value;
            if (field != null)
                field.Changed += FollowBar;
        }
    }

    /// <summary>The content itself can be dragged, as with a finger. What is pressed on it then hears of no click.</summary>
    public bool CanDrag { get; set; }

    public float WayBeforeDrag => CanDrag ? 12 : float.PositiveInfinity;

    /// <summary>Canvas pixels from the top.</summary>
    public float Scrolled
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, Range);
            _isPlaced = false;
            // At once, so that whoever asks what is in view is told of this frame.
            if (IsActive && Content != null)
                Place();
        }
    }

    /// <summary>How far one can scroll.</summary>
    public float Range => Content == null ? 0 : MathF.Max(0, Content.Box.Height - Object.Box.Height);

    public void WheelTurned(PointerEvent pointer) => _wheelLeft -= pointer.Delta.Y * WheelStep;

    /// <summary>A finger stops a thrown list, and presses nothing on it.</summary>
    bool IDragTarget.TakesPress()
    {
        bool isThrown = CanDrag && MathF.Abs(_speed) > SlowestThrow;
        _speed = 0;
        return isThrown;
    }

    public void DragStarted(PointerEvent pointer) => _isDragged = true;

    public void Dragged(PointerEvent pointer)
    {
        float step = pointer.Delta.Y * Camera.PixelsPerUnit;
        Scrolled += step;
        _wayDragged += step;
    }

    public void DragEnded(PointerEvent pointer) => _isDragged = false;

    /// <summary>Scrolls just so far that a box inside the content can be seen.</summary>
    /// <param name="margin">What is to be seen around it as well, in canvas pixels.</param>
    public void ScrollTo(SceneObject item, float margin = 0)
    {
        var (low, high) = item.Box.LocalBounds;
        var top = Object.WorldToLocal(item.LocalToWorld(new Vector3(low.X, high.Y, 0)));
        var bottom = Object.WorldToLocal(item.LocalToWorld(new Vector3(high.X, low.Y, 0)));
        var (areaLow, areaHigh) = Object.Box.LocalBounds;
        float before = top.Y - areaHigh.Y;
        float after = areaLow.Y - bottom.Y;
        if (before + margin > 0)
            Scrolled -= before + margin;
        else if (after + margin > 0)
            Scrolled += after + margin;
    }

    protected override void OnUpdate()
    {
        if (Stage.Pointer.IsOver(Object) && Stage.Selection.Current?.Get<TextField>() is not { IsTakingInput: true })
            _wheelLeft += ReadKeys(Stage.Keyboard);
    }

    protected override void OnLateUpdate()
    {
        if (Content == null)
            return;
        Glide(Time.UnscaledDelta);
        float range = Range;
        if (Scrolled > range)
            Scrolled = range;
        if (!_isPlaced)
            Place();
        float size = Object.Box.Height;
        Bar?.Show(range > 0 ? Scrolled / range : 0, range > 0 ? size / (size + range) : 1);
    }

    /// <summary>A list that is shown again rests.</summary>
    protected override void OnDisabled() => (_speed, _isDragged) = (0, false);

    private float ReadKeys(Keyboard keys)
    {
        float page = Object.Box.Height - WheelStep;
        return keys.WentDown(Key.PageDown) ? page
            : keys.WentDown(Key.PageUp) ? -page
            : keys.WentDown(Key.Home) ? -Scrolled
            : keys.WentDown(Key.End) ? Range - Scrolled
            : keys.WentDown(Key.Down) ? WheelStep
            : keys.WentDown(Key.Up) ? -WheelStep
            : 0;
    }

    /// <summary>The wheel's way is spread over some frames, and a thrown list runs out.</summary>
    private void Glide(float seconds)
    {
        if (MathF.Abs(_wheelLeft) > 0.5f)
        {
            float step = _wheelLeft * (1 - MathF.Exp(-18 * seconds));
            _wheelLeft -= step;
            Scrolled += step;
        }
        else if (_wheelLeft != 0)
        {
            Scrolled += _wheelLeft;
            _wheelLeft = 0;
        }
        if (_isDragged || _wayDragged != 0)
            MeasureSpeed(seconds);
        else if (MathF.Abs(_speed) < 10)
            _speed = 0;
        else
        {
            Scrolled += _speed * seconds;
            // A list at its end rests, however fast it came there.
            _speed = Scrolled <= 0 || Scrolled >= Range ? 0 : _speed * MathF.Exp(-5 * seconds);
        }
    }

    /// <summary>
    /// A finger reports more or less often than there are frames, so its speed is evened out over time.
    /// One that rests before it lets go throws nothing.
    /// </summary>
    private void MeasureSpeed(float seconds)
    {
        if (seconds <= 0)
            return;
        _speed = float.Lerp(_wayDragged / seconds, _speed, MathF.Exp(-30 * seconds));
        _wayDragged = 0;
    }

    private void Place()
    {
        var box = Content!.Box;
        box.Anchors = Anchors.TopEdge;
        box.Pivot = new Vector2(0, 1);
        // The content moves by whole screen pixels, or what is inside would tremble against each other.
        float density = Stage.Camera.Density, way = MathF.Round(Scrolled * density) / density;
        box.Offset = new Vector2(0, way);
        _isPlaced = true;
    }

    private void FollowBar(float value)
    {
        _speed = _wheelLeft = 0;
        Scrolled = Bar!.Part * Range;
    }
}
