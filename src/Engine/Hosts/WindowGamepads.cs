/*
 * Keeps the connected gamepads open and turns them into one GamepadState each per frame. TryStart
 * starts SDL's gamepad part, after which devices are announced as events; WindowEvents hands these
 * to Add and Remove. Read runs after the events are collected, so the states fit the pads now in
 * the list.
 */
using Engine.Audio;
using Engine.Inputs;
using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>The connected game controllers, read once a frame.</summary>
internal sealed unsafe class WindowGamepads
{
    /// <summary>Some triggers rest in the middle until they are first pulled.</summary>
    private const float PulledFrom = 0.6f;

    /// <summary>
    /// Owns the opened pads: Add opens, Remove closes. They are held as IntPtr because a pointer
    /// type can't be a type argument.
    /// </summary>
    private readonly List<(SDL_JoystickID Id, IntPtr Pad, string Name)> _pads = [];
    private readonly List<GamepadState> _states = [];
    private bool _isStarted;

    /// <summary>A sound server that hangs must not take the controllers, too.</summary>
    private int _framesToWait = 300;

    public IReadOnlyList<GamepadState> States => _states;

    /// <summary>Looks for devices, which no frame need wait for: neither the first one, nor one while the sound opens.</summary>
    public void TryStart()
    {
        if (_isStarted)
            return;
        bool isAlone = DeviceAudio.Opening.TryEnter();
        // Never waits for the lock. While another holds it, 299 calls return here and the 300th
        // goes on without it: about five seconds at 60 frames a second.
        if (!isAlone && --_framesToWait > 0)
            return;
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD);
        // Only if it was entered above; leaving a lock that this thread doesn't hold throws.
        if (isAlone)
            DeviceAudio.Opening.Exit();
        _isStarted = true;
    }

    public void Add(SDL_JoystickID id)
    {
        var pad = SDL_OpenGamepad(id);
        // A pad that can't be opened is not listed, so Remove finds no entry for it and returns.
        if (pad != null)
            _pads.Add((id, (IntPtr)pad, SDL_GetGamepadName(pad) ?? ""));
    }

    public void Remove(SDL_JoystickID id)
    {
        int index = _pads.FindIndex(p => p.Id == id);
        if (index < 0)
            return;
        SDL_CloseGamepad((SDL_Gamepad*)_pads[index].Pad);
        _pads.RemoveAt(index);
    }

    public void Read()
    {
        _states.Clear();
        foreach (var (id, pad, name) in _pads)
            _states.Add(Read((int)(uint)id, (SDL_Gamepad*)pad, name));
    }

    public void Rumble(float strength, float seconds)
    {
        // Expects a strength from 0 to 1, as more doesn't fit a ushort: 0.5 gives 32767 for both
        // motors. The time goes over in milliseconds, 0.25 seconds as 250.
        ushort force = (ushort)(strength * ushort.MaxValue);
        foreach (var (_, pad, _) in _pads)
            SDL_RumbleGamepad((SDL_Gamepad*)pad, force, force, (uint)(seconds * 1000));
    }

    private static GamepadState Read(int id, SDL_Gamepad* pad, string name)
    {
        uint buttons = 0;
        // SDL's button number is also the bit's number: button 3 sets the value 8.
        for (int i = 0; i < (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_COUNT; i++)
            if (SDL_GetGamepadButton(pad, (SDL_GamepadButton)i))
                buttons |= 1u << i;
        // SDL reports triggers as axes. One that rests in the middle reads about 0.5 and stays
        // below the limit.
        if (Axis(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER) > PulledFrom)
            buttons |= 1u << (int)GamepadButton.LeftTrigger;
        if (Axis(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER) > PulledFrom)
            buttons |= 1u << (int)GamepadButton.RightTrigger;
        return new(id, name, buttons,
            Axis(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX), Axis(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY),
            Axis(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX), Axis(SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY), ReadSigns(pad));

        // SDL's axes run from -32768 to 32767. The lowest would give slightly less than -1, so it
        // is cut off there.
        float Axis(SDL_GamepadAxis axis) => Math.Max(-1, SDL_GetGamepadAxis(pad, axis) / 32767f);
    }

    private static GamepadSigns ReadSigns(SDL_Gamepad* pad) => SDL_GetGamepadButtonLabel(pad, SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH) switch
    {
        SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_A => GamepadSigns.Letters,
        SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_B => GamepadSigns.TurnedLetters,
        SDL_GamepadButtonLabel.SDL_GAMEPAD_BUTTON_LABEL_CROSS => GamepadSigns.Shapes,
        _ => GamepadSigns.Unknown,
    };
}
