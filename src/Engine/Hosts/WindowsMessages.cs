using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>
/// What Windows tells only the window itself: that it ends the program with the session, and, in a loop of its own, that the
/// player holds the window to move or stretch it.
/// </summary>
internal static unsafe partial class WindowsMessages
{
    private const int WindowProcedure = -4;
    private const uint EndSession = 0x16;

    private static Action? _end, _playHeld;
    private static nint _procedure;

    /// <param name="end">The last chance to save.</param>
    /// <param name="playHeld">Plays and draws a frame while the window is held.</param>
    public static void Listen(SDL_Window* window, Action end, Action playHeld)
    {
        (_end, _playHeld) = (end, playHeld);
        nint handle = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
        _procedure = SetWindowLongPtrW(handle, WindowProcedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&OnMessage);
        SDL_AddEventWatch(&OnEvent, 0);
    }

    [UnmanagedCallersOnly]
    private static nint OnMessage(nint window, uint message, nint first, nint second)
    {
        bool isCalledOff = first == 0;
        if (message == EndSession && !isCalledOff)
            _end?.Invoke();
        return CallWindowProcW(_procedure, window, message, first, second);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool OnEvent(nint data, SDL_Event* happened)
    {
        bool isHeld = happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happened->window.data1 == 1;
        if (isHeld)
            _playHeld?.Invoke();
        return true;
    }

    [LibraryImport("user32")]
    private static partial nint SetWindowLongPtrW(nint window, int index, nint value);

    [LibraryImport("user32")]
    private static partial nint CallWindowProcW(nint procedure, nint window, uint message, nint first, nint second);
}
