/*
 * Finds the engine's key for one of SDL's, first by the sign that the layout gives it and, failing
 * that, by its place on the keyboard. It keeps no state: WindowEvents asks at the first press and
 * remembers the answer for repeats and the release.
 */
using Engine.Inputs;
using SDL;

namespace Engine.Hosts;

/// <summary>The system's key names to ours.</summary>
internal static class WindowKeys
{
    /// <summary>
    /// Letters, digits and function keys are reckoned by their distance from the first, so Key must
    /// list them in SDL's order without gaps: SDLK_C is Key.A + 2. The keypad's 0 has its own line
    /// because SDL puts it after the 9. On a French layout the key at the place of the 1 gives
    /// "&amp;", which no case knows; its place then yields (0 + 1) % 10, Digit1, and the place of
    /// the 0 yields (9 + 1) % 10, Digit0.
    /// </summary>
    public static Key Find(SDL_Keycode code, SDL_Scancode place) => code switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(code - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => Key.Digit0 + (int)(code - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_KP_1 and <= SDL_Keycode.SDLK_KP_9 => Key.Keypad1 + (int)(code - SDL_Keycode.SDLK_KP_1),
        SDL_Keycode.SDLK_KP_0 => Key.Keypad0,
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(code - SDL_Keycode.SDLK_F1),
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Return,
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_TAB or SDL_Keycode.SDLK_LEFT_TAB => Key.Tab,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_INSERT => Key.Insert,
        SDL_Keycode.SDLK_LSHIFT => Key.LeftShift,
        SDL_Keycode.SDLK_RSHIFT => Key.RightShift,
        SDL_Keycode.SDLK_LCTRL => Key.LeftControl,
        SDL_Keycode.SDLK_RCTRL => Key.RightControl,
        SDL_Keycode.SDLK_LALT => Key.LeftAlt,
        SDL_Keycode.SDLK_RALT => Key.RightAlt,
        SDL_Keycode.SDLK_LGUI => Key.LeftCommand,
        SDL_Keycode.SDLK_RGUI => Key.RightCommand,
        // The top row bears other signs in many countries.
        _ => place switch
        {
            SDL_Scancode.SDL_SCANCODE_GRAVE => Key.Backquote,
            // From the 1 to the 0, which comes last.
            >= SDL_Scancode.SDL_SCANCODE_1 and <= SDL_Scancode.SDL_SCANCODE_0 => Key.Digit0 + (place - SDL_Scancode.SDL_SCANCODE_1 + 1) % 10,
            _ => Key.None,
        },
    };
}
