using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>
/// On X11 an input method hands over what the player has confirmed as a key without a code, and SDL asks for its text, but drops
/// it while Ctrl or Alt is held, and more than 63 bytes: a sentence in Japanese or Chinese.
/// </summary>
internal static unsafe partial class SettledText
{
    /// <summary>Comes before the text, if that comes.</summary>
    public const SDL_EventType Announced = SDL_EventType.SDL_EVENT_USER;

    private const int LongestInBytes = 63;
    private const int KeyPress = 2;
    private const int KeyRelease = 3;
    private const int FocusIn = 9;
    private const int PlaceOfCode = 84;
    private const int PlaceOfFocusMode = 40;

    /// <summary>What is held while SDL takes a text and believes that nothing is.</summary>
    private static SDL_Keymod? _modifiers;

    /// <summary>
    /// Another window had the keyboard, or no text was taken. What the input method gives back then is not filtered, and the
    /// system's library takes the next key for it.
    /// </summary>
    private static bool _doubtsNextKey;

    public static void Watch(SDL_Window* window)
    {
        if (Environment.Is64BitProcess)
            SDL_SetX11EventHook(&OnEvent, (nint)window);
    }

    /// <summary>To be asked at the announcement.</summary>
    /// <param name="composed">What the input method has shown last.</param>
    public static bool IsLost(string composed) =>
        Encoding.UTF8.GetByteCount(composed) > LongestInBytes && !SDL_HasEvent((uint)SDL_EventType.SDL_EVENT_TEXT_INPUT);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool OnEvent(nint window, nint happened)
    {
        if (_modifiers is { } held)
            SDL_SetModState(held);
        _modifiers = null;
        int type = *(int*)happened;
        bool takesText = SDL_TextInputActive((SDL_Window*)window);
        // Volume keys and the like take the keyboard for a moment (1) and give it back (2).
        bool isBack = type == FocusIn && *(int*)(happened + PlaceOfFocusMode) is not (1 or 2);
        if (isBack || type is KeyPress or KeyRelease && !takesText)
            _doubtsNextKey = true;
        if (type != KeyPress)
            return true;
        if (*(uint*)(happened + PlaceOfCode) != 0)
        {
            if (!_doubtsNextKey || !takesText)
                return true;
            _doubtsNextKey = false;
            // A key that is mistaken comes back unfiltered. SDL hands it over once more, and it reaches the input method.
            return XFilterEvent(happened, 0) == 0;
        }
        if (takesText)
        {
            SDL_Event announcement = new() { type = (uint)Announced };
            SDL_PushEvent(&announcement);
            _modifiers = SDL_GetModState();
            SDL_SetModState(SDL_Keymod.SDL_KMOD_NONE);
        }
        return true;
    }

    [LibraryImport("libX11.so.6")]
    private static partial int XFilterEvent(nint happened, nint window);
}
