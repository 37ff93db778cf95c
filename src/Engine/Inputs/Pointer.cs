using System.Numerics;
using Engine.Scenes;

namespace Engine.Inputs;

/// <summary>
/// The mouse, or the first finger. It tells the topmost object under it what happens; objects of the play field and of
/// the canvas are found in the same way.
/// </summary>
public sealed class Pointer
{
    private readonly Stage _stage;
    private readonly Raycaster _raycaster;
    private readonly List<SceneObject> _hits = [];
    private readonly List<SceneObject> _hovered = [];
    private readonly List<SceneObject> _path = [];
    private readonly Press[] _presses = [new(PointerButton.Left), new(PointerButton.Right), new(PointerButton.Middle)];
    private bool _isOutside = true;

    /// <summary>Real pixels from the top left: there the pointer stays when the window's height changes.</summary>
    private Vector2 _place = new(-1, -1);

    internal Pointer(Stage stage)
    {
        _stage = stage;
        _raycaster = new Raycaster(stage);
    }

    /// <summary>Real pixels from the bottom left of the window.</summary>
    public Vector2 Screen => _place with { Y = _stage.Device.PixelSize.Height - _place.Y };

    public Vector3 World => _stage.Camera.ScreenToWorld(Screen);

    /// <summary>Way since the last frame, in real pixels.</summary>
    public Vector2 Moved { get; private set; }

    /// <summary>When a button last went down, by <see cref="FrameTime.RealNow"/>.</summary>
    public double LastPressed { get; private set; } = double.NegativeInfinity;

    /// <summary>The wheel turned in this frame.</summary>
    public bool HasScrolled { get; private set; }

    /// <summary>The topmost object under the pointer.</summary>
    public SceneObject? Hit { get; private set; }

    public bool IsHeld(PointerButton button = PointerButton.Left) => _presses[(int)button].IsHeld;
    public bool WentDown(PointerButton button = PointerButton.Left) => _presses[(int)button].WentDown;
    public bool WentUp(PointerButton button = PointerButton.Left) => _presses[(int)button].WentUp;

    /// <summary>The player has put the mouse aside: it points at nothing until it is used again.</summary>
    public void Rest()
    {
        _isOutside = true;
        Follow();
    }

    /// <summary>All objects at a screen point that the pointer could hit, topmost first.</summary>
    public List<SceneObject> FindAllAt(Vector2 screen)
    {
        var found = new List<SceneObject>();
        Find(screen, found);
        return found;
    }

    public bool IsOver(SceneObject item) => _hovered.Contains(item);

    /// <summary>The left button went down on the object, and no drag has taken it from there.</summary>
    public bool IsPressing(SceneObject item) => _presses[(int)PointerButton.Left].Target == item;

    /// <summary>Whoever was pressed takes the rest of this press: a list around it no longer scrolls with it.</summary>
    public void KeepFromDragging()
    {
        var press = _presses[(int)PointerButton.Left];
        if (press.IsDragging)
            Tell<IDragTarget>(press.DragTarget, Make(press.Button), static (to, e) => to.DragEnded(e));
        (press.DragTarget, press.IsDragging) = (null, false);
    }

    internal void BeginFrame()
    {
        Moved = Vector2.Zero;
        HasScrolled = false;
        foreach (var press in _presses)
            press.WentDown = press.WentUp = false;
    }

    internal void Take(in InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.PointerMoved:
                MoveTo(happened);
                break;
            case InputKind.PointerPressed:
                MoveTo(happened);
                BeginPress(_presses[(int)happened.Button]);
                break;
            case InputKind.PointerReleased:
                MoveTo(happened);
                EndPress(_presses[(int)happened.Button]);
                break;
            case InputKind.PointerLeft:
                _isOutside = true;
                Follow();
                break;
            case InputKind.Wheel:
                HasScrolled = true;
                _isOutside = false;
                Follow();
                Tell<IWheelTarget>(FindUp<IWheelTarget>(Hit), Make(PointerButton.Left, new Vector2(happened.X, happened.Y)),
                    static (target, e) => target.WheelTurned(e));
                break;
        }
    }

    /// <summary>Looks again what is under the pointer: things move under a pointer that rests.</summary>
    internal void Follow()
    {
        _hits.Clear();
        if (!_isOutside)
            Find(Screen, _hits);
        Hit = _hits.Count > 0 ? _hits[0] : null;

        _path.Clear();
        for (var item = Hit; item != null; item = item.Parent)
            _path.Add(item);
        for (int i = 0; i < _hovered.Count; i++)
        {
            var item = _hovered[i];
            if (_path.Contains(item))
                continue;
            _hovered.RemoveAt(i--);
            if (!item.IsDestroyed)
                Tell<IHoverTarget>(item, Make(PointerButton.Left), static (target, e) => target.PointerLeft(e));
        }
        foreach (var item in _path)
        {
            if (_hovered.Contains(item))
                continue;
            _hovered.Add(item);
            Tell<IHoverTarget>(item, Make(PointerButton.Left), static (target, e) => target.PointerEntered(e));
        }
    }

    /// <summary>The window lost the focus and will not hear of releases, so all buttons count as released.</summary>
    internal void ReleaseAll()
    {
        foreach (var press in _presses)
            EndPress(press, canClick: false);
    }

    /// <summary>Nothing is hit in the bars beside the view: what waits out of sight must not be pressed there.</summary>
    private void Find(Vector2 screen, List<SceneObject> found)
    {
        var (left, bottom, width, height) = _stage.Camera.PixelRect;
        if (screen.X < left || screen.X > left + width || screen.Y < bottom || screen.Y > bottom + height)
            return;
        var world = _stage.Camera.ScreenToWorld(screen);
        _raycaster.Find(new Vector2(world.X, world.Y), found);
    }

    private void MoveTo(in InputEvent happened)
    {
        var before = Screen;
        _place = new(happened.X, happened.Y);
        var way = _isOutside ? Vector2.Zero : Screen - before;
        Moved += way;
        _isOutside = false;
        Follow();
        if (way == Vector2.Zero)
            return;
        foreach (var press in _presses)
            Drag(press, way);
    }

    private void BeginPress(Press press)
    {
        press.IsHeld = press.WentDown = true;
        LastPressed = _stage.Time.RealNow;
        press.Start = _place;
        press.DragTarget = FindUp<IDragTarget>(Hit);
        press.Target = press.DragTarget?.Get<IDragTarget>()?.TakesPress() == true ? null : FindUp<IPressTarget>(Hit);
        press.IsDragging = false;
        if (press.Button == PointerButton.Left)
            _stage.Selection.SelectFrom(Hit);
        Tell<IPressTarget>(press.Target, Make(press.Button), static (target, e) => target.PointerPressed(e));
    }

    private void EndPress(Press press, bool canClick = true)
    {
        if (!press.IsHeld)
            return;
        press.IsHeld = false;
        press.WentUp = true;
        var target = press.Target;
        bool isClick = canClick && target != null && FindUp<IPressTarget>(Hit) == target;
        Tell<IPressTarget>(target, Make(press.Button), static (to, e) => to.PointerReleased(e));
        if (isClick)
            Tell<IPressTarget>(target, Make(press.Button), static (to, e) => to.PointerClicked(e));
        if (press.IsDragging)
            Tell<IDragTarget>(press.DragTarget, Make(press.Button), static (to, e) => to.DragEnded(e));
        press.Target = press.DragTarget = null;
    }

    private void Drag(Press press, Vector2 moved)
    {
        if (!press.IsHeld || press.DragTarget == null)
            return;
        if (!press.IsDragging)
        {
            float way = Vector2.Distance(_place, press.Start) / _stage.Camera.Density;
            if (press.DragTarget.Get<IDragTarget>() is not { } target || way < target.WayBeforeDrag)
                return;
            press.IsDragging = true;
            moved = (_place - press.Start) * new Vector2(1, -1);
            Tell<IDragTarget>(press.DragTarget, Make(press.Button), static (to, e) => to.DragStarted(e));
            if (press.Target != press.DragTarget)
            {
                Tell<IPressTarget>(press.Target, Make(press.Button), static (to, e) => to.PointerReleased(e));
                press.Target = null;
            }
        }
        float unitsPerPixel = _stage.Camera.Height / _stage.Camera.PixelRect.Height;
        Tell<IDragTarget>(press.DragTarget, Make(press.Button, moved * unitsPerPixel), static (to, e) => to.Dragged(e));
    }

    private PointerEvent Make(PointerButton button, Vector2 delta = default) => new(button, Hit, Screen, World, delta);

    private static SceneObject? FindUp<T>(SceneObject? item) where T : class
    {
        for (; item != null; item = item.Parent)
            foreach (var component in item.ComponentList)
                if (component is T && component.Enabled)
                    return item;
        return null;
    }

    private void Tell<T>(SceneObject? item, in PointerEvent pointer, Action<T, PointerEvent> tell) where T : class
    {
        if (item == null)
            return;
        for (int i = 0; i < item.ComponentList.Count; i++)
        {
            var component = item.ComponentList[i];
            if (component is not T target || !component.IsActive)
                continue;
            try
            {
                tell(target, pointer);
            }
            catch (Exception failure)
            {
                _stage.Report($"{item.Path}: {component.GetType().Name} failed at a pointer event.", failure);
            }
        }
    }

    private sealed class Press(PointerButton button)
    {
        public PointerButton Button { get; } = button;
        public bool IsHeld, WentDown, WentUp, IsDragging;
        public Vector2 Start;
        public SceneObject? Target, DragTarget;
    }
}
