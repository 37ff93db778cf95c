using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Machine;

namespace Client.Ui;

/// <summary>Buys levels: one purchase for a click, and ever faster ones while it is held down.</summary>
public sealed class LevelUpButtonView : ButtonView
{
    public enum LevelButtonState
    {
        Idle,
        Pressed,
        LongPressed,
    }

    /// <summary>Of all such buttons in lists.</summary>
    internal const float Width = 128;

    private static readonly LongPressInterval[] _intervals = [new(0.1f, 2.5f), new(0.2f, 1.5f), new(0.3f, 0.5f)];

    /// <summary>The one entry whose button is held; 0 for none.</summary>
    private static uint _pressedEntryId;

    private LevelButtonState _state;
    private float _elapsed;
    private float _totalElapsed;
    private bool _isCostTooHigh;

    static LevelUpButtonView() => FreshProcess.OnReset(() => _pressedEntryId = 0);

    public SceneObject? CostText;

    /// <summary>The hero or ancient that the button belongs to.</summary>
    public uint entryId;
    public bool _longPressLevelingEnabled;

    /// <summary>Asks the rules whether the level can be bought.</summary>
    public Action? _levelCallback;

    /// <summary>A second line would push the price out of the button, except on phones, where it is higher.</summary>
    public override ButtonView SetText(string text)
    {
        base.SetText(text);
        if (Platform.IsDesktopDisplay())
            TextFuncs.FitWidth(TextObject!.Require<Label>(), Theme.SmallSize, Width - Object.Require<Stack>().Padding.Width);
        return this;
    }

    public ButtonView SetCostText(string text)
    {
        TextFuncs.SetText(CostText?.Get<Label>(), text);
        return this;
    }

    /// <summary>The gold covers only a part of the levels.</summary>
    public void ShowCostTooHigh(bool isTooHigh)
    {
        if (_isCostTooHigh == isTooHigh)
            return;
        _isCostTooHigh = isTooHigh;
        Object.Get<ButtonLook>()?.SetTextColor(CostText?.Get<Label>(), isTooHigh ? Theme.TextAlarm : Theme.TextInk);
    }

    public ButtonView SetLevelUpCallback(Action? action)
    {
        _levelCallback = action;
        return this;
    }

    public ButtonView EnableLongPressLeveling()
    {
        _longPressLevelingEnabled = true;
        return this;
    }

    protected override void OnStarted()
    {
        AddListener(UIEventType.LeftButtonDown, _ => Press());
        AddListener(UIEventType.LeftClick, e => Release(isHeld: e.eventData != null));
        AddListener(UIEventType.MouseExit, _ => Reset());
    }

    protected override void OnEnabled() => Reset();

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Reset();
    }

    protected override void OnUpdate()
    {
        if (_state == LevelButtonState.Idle || entryId != _pressedEntryId)
            return;
        if (!InputChecker.pointerDown || !Stage.Pointer.IsPressing(Object))
        {
            Reset();
            return;
        }
        _elapsed += Time.Delta;
        _totalElapsed += Time.Delta;
        if (_state == LevelButtonState.Pressed && !_longPressLevelingEnabled || !IsNextLevelDue())
            return;
        _state = LevelButtonState.LongPressed;
        _elapsed = 0;
        _levelCallback?.Invoke();
    }

    private void Press()
    {
        _state = LevelButtonState.Pressed;
        if (_pressedEntryId == 0)
            _pressedEntryId = entryId;
    }

    /// <param name="isHeld">False when a key stands for the whole click.</param>
    private void Release(bool isHeld)
    {
        if (!isHeld || _state == LevelButtonState.Pressed)
            _levelCallback?.Invoke();
        Reset();
    }

    private void Reset()
    {
        _state = LevelButtonState.Idle;
        _elapsed = _totalElapsed = 0;
        if (_pressedEntryId == entryId)
            _pressedEntryId = 0;
    }

    private bool IsNextLevelDue()
    {
        foreach (var step in _intervals)
            if (_totalElapsed >= step.totalDelayBeforeActivation && _elapsed >= step.interval)
                return true;
        return false;
    }
}
