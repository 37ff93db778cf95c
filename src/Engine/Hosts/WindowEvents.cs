/*
 * Turns SDL's event queue into the input of one frame. Collect empties the list and drains the
 * queue; Take makes each event it knows an input entry, a wish to close, or a call to the
 * gamepads. The loop must read Input before the next Collect. Held keys and the last composed text
 * outlive a frame, since the release or the settled text may come in a later one.
 */
using System.Runtime.InteropServices;
using Engine.Inputs;
using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>Collects what happened since the last frame, in its order.</summary>
internal sealed unsafe class WindowEvents(WindowGamepads gamepads)
{
    private readonly List<InputEvent> _input = [];

    /// <summary>What held keys were when they went down: the layout may change before they are released.</summary>
    private readonly Dictionary<SDL_Scancode, Key> _heldKeys = [];

    /// <summary>The last that an input method has shown.</summary>
    private string _composed = "";

    /// <summary>
    /// A view of the list's own array, not a copy: it holds only until the list changes again.
    /// </summary>
    public ReadOnlySpan<InputEvent> Input => CollectionsMarshal.AsSpan(_input);

    /// <summary>The player or the system wants the window closed.</summary>
    public bool AsksToClose { get; set; }

    public void Collect(float density)
    {
        _input.Clear();
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
            Take(happened, density);
    }

    private void Take(in SDL_Event happened, float density)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                // Stays set over later frames until the host takes it back, which it does before
                // it asks MayClose. So a refused close is asked once.
                AsksToClose = true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                // SDL counts in window units, the game in pixels: at a density of 2, a pointer at
                // (100, 50) becomes (200, 100).
                _input.Add(new(InputKind.PointerMoved, happened.motion.x * density, happened.motion.y * density));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
                AddButton(InputKind.PointerPressed, happened.button, density);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                AddButton(InputKind.PointerReleased, happened.button, density);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                _input.Add(new(InputKind.PointerLeft));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                // Not scaled by density, because this is how far the wheel turned and no place in
                // the window.
                _input.Add(new(InputKind.Wheel, happened.wheel.x, happened.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                // A repeat doesn't look the key up again, so it reports the same key as the first
                // press, even if the layout has changed meanwhile. A repeat or release whose press
                // was never seen gets the default Key.
                if (!happened.key.repeat)
                    _heldKeys[happened.key.scancode] = WindowKeys.Find(happened.key.key, happened.key.scancode);
                _input.Add(new(InputKind.KeyPressed, Key: _heldKeys.GetValueOrDefault(happened.key.scancode), IsRepeat: happened.key.repeat));
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                _input.Add(new(InputKind.KeyReleased, Key: _heldKeys.GetValueOrDefault(happened.key.scancode)));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                _input.Add(new(InputKind.TextTyped, Text: happened.text.GetText() ?? ""));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                string composing = happened.edit.GetText() ?? "";
                // An empty composition is passed on, but doesn't overwrite the last text shown:
                // the settling below may still need it.
                if (composing.Length > 0)
                    _composed = composing;
                _input.Add(new(InputKind.TextComposing, Text: composing));
                break;
            case SettledText.Announced:
                if (SettledText.IsLost(_composed))
                    _input.Add(new(InputKind.TextTyped, Text: _composed));
                // Forgotten whether it was lost or not, so that the same text can't be typed a
                // second time.
                _composed = "";
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                gamepads.Add(happened.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                gamepads.Remove(happened.gdevice.which);
                break;
        }
    }

    private void AddButton(InputKind kind, SDL_MouseButtonEvent happened, float density)
    {
        PointerButton? button = happened.Button switch
        {
            SDLButton.SDL_BUTTON_LEFT => PointerButton.Left,
            SDLButton.SDL_BUTTON_RIGHT => PointerButton.Right,
            SDLButton.SDL_BUTTON_MIDDLE => PointerButton.Middle,
            _ => null,
        };
        // Other buttons, such as the side ones, give no event.
        if (button != null)
            _input.Add(new(kind, happened.x * density, happened.y * density, button.Value));
    }
}
