using System.Numerics;
using Engine.Inputs;
using Logic.Core;

namespace Client.Ui;

/// <summary>The game controllers in this frame, as the views ask for them. All that are connected play together.</summary>
public static class ControllerInput
{
    private const float TouchedFrom = 0.2f, PushedFrom = 0.5f;
    private const float UntilFirstRepeat = 0.4f, BetweenRepeats = 0.1f;

    private static uint _buttons, _buttonsBefore;
    private static Vector2 _left, _right;
    private static Direction? _held;
    private static float _untilRepeat;
    private static bool _isRightPushed;
    private static Action<GamepadButton>? _listener;

    static ControllerInput() => FreshProcess.OnReset(() =>
    {
        _listener = null;
        Read([], 0);
    });

    /// <summary>A button is held, or a stick is pushed farther than it may stand by itself.</summary>
    public static bool IsTouched { get; private set; }

    /// <summary>Where the selection shall go in this frame: at the first push, and again and again while it lasts.</summary>
    public static Direction? Step { get; private set; }

    /// <summary>The push goes on, so the player may not have seen yet where it leads.</summary>
    public static bool IsStepRepeated { get; private set; }

    /// <summary>-1 or 1 in the frame in which the right stick is pushed aside.</summary>
    public static int LevelStep { get; private set; }

    /// <summary>How hard the right stick is pushed up or down, from 1 to -1.</summary>
    public static float Scroll => MathF.Abs(_right.Y) > TouchedFrom && MathF.Abs(_right.Y) > MathF.Abs(_right.X) ? _right.Y : 0;

    public static GamepadSigns Signs { get; private set; }

    public static bool IsHeld(ControllerAction action) => (_buttons & ControllerBindings.GetButtons(action)) != 0;
    public static bool WentDown(ControllerAction action) => (_buttons & ~_buttonsBefore & ControllerBindings.GetButtons(action)) != 0;

    /// <summary>
    /// Tells the listener the next button that can be given something to do, which does nothing else. Null stops that.
    /// </summary>
    public static void ListenForButton(Action<GamepadButton>? listener) => _listener = listener;

    /// <summary>To be called once in each frame.</summary>
    internal static void Read(IReadOnlyList<GamepadState> pads, float seconds)
    {
        _buttonsBefore = _buttons;
        _buttons = 0;
        _left = _right = Vector2.Zero;
        foreach (var pad in pads)
        {
            _buttons |= pad.Buttons;
            // Sticks count downwards.
            _left = Stronger(_left, new(pad.LeftX, -pad.LeftY));
            _right = Stronger(_right, new(pad.RightX, -pad.RightY));
            if (pad.Buttons != 0 || Signs == GamepadSigns.Unknown)
                Signs = pad.Signs;
        }
        IsTouched = _buttons != 0 || Reach(_left) > TouchedFrom || Reach(_right) > TouchedFrom;
        Step = FindStep(seconds);

        bool wasPushed = _isRightPushed;
        _isRightPushed = MathF.Abs(_right.X) > PushedFrom && MathF.Abs(_right.X) > MathF.Abs(_right.Y);
        LevelStep = _isRightPushed && !wasPushed ? MathF.Sign(_right.X) : 0;
        if (_listener != null)
            TellListener(_listener);
    }

    private static void TellListener(Action<GamepadButton> listener)
    {
        uint pressed = _buttons & ~_buttonsBefore;
        _buttonsBefore = _buttons;
        Step = null;
        LevelStep = 0;
        foreach (var button in Enum.GetValues<GamepadButton>())
        {
            if ((pressed & 1u << (int)button) == 0 || !ControllerButtonNames.Has(button))
                continue;
            _listener = null;
            listener(button);
            return;
        }
    }

    private static Direction? FindStep(float seconds)
    {
        var before = _held;
        _held = FindHeld();
        _untilRepeat -= seconds;
        if (_held == null || _held == before && _untilRepeat > 0)
            return null;
        IsStepRepeated = _held == before;
        _untilRepeat = IsStepRepeated ? BetweenRepeats : UntilFirstRepeat;
        return _held;
    }

    private static Direction? FindHeld()
    {
        for (var button = GamepadButton.Up; button <= GamepadButton.Right; button++)
            if ((_buttons & 1u << (int)button) != 0)
                return Direction.Up + (button - GamepadButton.Up);
        if (Reach(_left) < PushedFrom)
            return null;
        return MathF.Abs(_left.X) > MathF.Abs(_left.Y)
            ? _left.X < 0 ? Direction.Left : Direction.Right
            : _left.Y < 0 ? Direction.Down : Direction.Up;
    }

    private static float Reach(Vector2 stick) => Math.Max(MathF.Abs(stick.X), MathF.Abs(stick.Y));
    private static Vector2 Stronger(Vector2 a, Vector2 b) => b.LengthSquared() > a.LengthSquared() ? b : a;
}
