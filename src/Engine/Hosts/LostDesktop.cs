using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>
/// When a Wayland desktop ends, the system's libraries may keep the window's thread for ever. So another thread looks after
/// the connection, and ends the program in its place.
/// </summary>
internal static partial class LostDesktop
{
    private static readonly TimeSpan _pause = TimeSpan.FromSeconds(0.5);

    private static Action? _end;
    private static nint _connection;

    /// <summary>Held while the game works, but not while the system's libraries do.</summary>
    public static Lock Game { get; } = new();

    public static void EndWithIt()
    {
        _connection = SDL_GetPointerProperty(SDL_GetGlobalProperties(), SDL_PROP_GLOBAL_VIDEO_WAYLAND_WL_DISPLAY_POINTER, 0);
        new Thread(Watch) { IsBackground = true, Name = "Desktop" }.Start();
    }

    /// <param name="end">The last chance to save. Runs at most once, with <see cref="Game"/> held.</param>
    public static void TellBeforeTheEnd(Action? end) => _end = end;

    /// <summary>To be called before the connection closes.</summary>
    public static void Forget()
    {
        lock (Game)
            _connection = 0;
    }

    private static void Watch()
    {
        while (true)
        {
            Thread.Sleep(_pause);
            lock (Game)
            {
                if (_connection == 0)
                    return;
                if (wl_display_get_error(_connection) == 0)
                    continue;
                _end?.Invoke();
                _exit(0); // The usual end takes down what the window's thread may be using, and so might crash.
            }
        }
    }

    [LibraryImport("libwayland-client.so.0")]
    private static partial int wl_display_get_error(nint display);

    [LibraryImport("libc")]
    private static partial void _exit(int code);
}
