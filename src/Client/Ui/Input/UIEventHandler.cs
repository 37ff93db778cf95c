using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>
/// Tells listeners what the pointer does to its object, by kind of event and mouse button. The Return key on the
/// selected object is a left click without a pointer. For a game controller the selection is what the pointer is for a mouse.
/// </summary>
public class UIEventHandler : Component, IHoverTarget, IPressTarget, ISubmitTarget, ISelectionTarget, IStop
{
    private readonly ButtonEventHandler _buttonDown = new(UIEventType.LeftButtonDown, UIEventType.RightButtonDown, UIEventType.MiddleButtonDown);
    private readonly ButtonEventHandler _buttonUp = new(UIEventType.LeftButtonUp, UIEventType.RightButtonUp, UIEventType.MiddleButtonUp);
    private readonly ButtonEventHandler _buttonClick = new(UIEventType.LeftClick, UIEventType.RightClick, UIEventType.MiddleClick);

    private UIEventListener? _OnMouseEnter = ButtonEventHandler.DefaultBroadcaster;
    private UIEventListener? _OnMouseExit = ButtonEventHandler.DefaultBroadcaster;
    private bool _mouseOver;

    /// <summary>Whether a game controller stops here although the object or its tooltip can only be read.</summary>
    public bool IsWorthReading { get; set; }

    public bool IsOnlyRead => IsWorthReading && !_buttonClick.HasLeftListener;

    /// <summary>A game controller stops at whatever can be clicked.</summary>
    public bool IsStop => Enabled && (IsWorthReading || _buttonClick.HasLeftListener);

    public UIEventHandler AddListener(UIEventType type, UIEventListener listener)
    {
        if (type == UIEventType.MouseEnter)
            _OnMouseEnter += listener;
        else if (type == UIEventType.MouseExit)
            _OnMouseExit += listener;
        else
            _ = _buttonDown.AddListener(type, listener) || _buttonUp.AddListener(type, listener) || _buttonClick.AddListener(type, listener);
        return this;
    }

    public UIEventHandler RemoveListener(UIEventType type, UIEventListener listener)
    {
        if (type == UIEventType.MouseEnter)
            _OnMouseEnter -= listener;
        else if (type == UIEventType.MouseExit)
            _OnMouseExit -= listener;
        else
            _ = _buttonDown.RemoveListener(type, listener) || _buttonUp.RemoveListener(type, listener) || _buttonClick.RemoveListener(type, listener);
        return this;
    }

    /// <summary>Shows a tooltip beside the object while it is pointed at. Its words are asked for each time.</summary>
    public UIEventHandler Explain(Func<string> header, Func<string> body) => Explain(() => Tooltip.ShowTooltip(header(), body(), Object));

    /// <param name="showTooltip">Shows the tooltip beside the object.</param>
    public UIEventHandler Explain(Action showTooltip) =>
        AddListener(UIEventType.MouseEnter, _ => showTooltip()).AddListener(UIEventType.MouseExit, _ => Tooltip.Hide(Object));

    public virtual void PointerEntered(PointerEvent pointer) => Enter(pointer);
    public virtual void PointerLeft(PointerEvent pointer) => Leave(pointer);

    public void Selected()
    {
        if (InputModeManager.IsControllerMode)
            Enter(null);
    }

    public void Deselected()
    {
        if (!Stage.Pointer.IsOver(Object))
            Leave(null);
    }

    public virtual void PointerPressed(PointerEvent pointer)
    {
        if (Group.AllowsInteraction(Object))
            _buttonDown.HandleEvent(pointer, Object, this);
    }

    public virtual void PointerReleased(PointerEvent pointer)
    {
        if (_mouseOver)
            _buttonUp.HandleEvent(pointer, Object, this);
    }

    public virtual void PointerClicked(PointerEvent pointer)
    {
        if (Group.AllowsInteraction(Object))
            _buttonClick.HandleEvent(pointer, Object, this);
    }

    public void Submitted()
    {
        if (Group.AllowsInteraction(Object) && !OpenPopups.AreAbove(Object) && Object.GetInParents<Hesitation>() == null)
            _buttonClick.HandleLeftClick(Object, this);
    }

    private void Enter(PointerEvent? pointer)
    {
        if (_mouseOver)
            return;
        _mouseOver = true;
        _OnMouseEnter?.Invoke(new(UIEventType.MouseEnter, Object, this, pointer));
    }

    private void Leave(PointerEvent? pointer)
    {
        if (!_mouseOver)
            return;
        _mouseOver = false;
        _OnMouseExit?.Invoke(new(UIEventType.MouseExit, Object, this, pointer));
    }

    /// <summary>Called once, when the component is created.</summary>
    protected virtual void Init() { }

    /// <summary>Called once, when the component is destroyed.</summary>
    protected virtual void Teardown()
    {
        _OnMouseEnter = _OnMouseExit = null;
        _buttonDown.Destroy();
        _buttonUp.Destroy();
        _buttonClick.Destroy();
    }

    protected sealed override void OnCreated() => Init();
    protected sealed override void OnDestroyed() => Teardown();

    protected override void OnDisabled() => UIFuncs.HideFingerCursorOf(Object);
}
