using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>
/// When a Wayland desktop ends, the system's libraries may keep the window's thread for ever. So another thread looks after
/// the connection, and ends the program in its place.
/// </summary>
internal static unsafe partial class LostDesktop
{
    private static readonly TimeSpan _pause = TimeSpan.FromSeconds(0.5);

    /// <param name="game">Held by whoever runs the game, and never let go once the window closes.</param>
    /// <param name="end">The last chance to save.</param>
    public static void EndWithIt(SDL_Window* window, Lock game, Action end)
    {
        nint connection = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WAYLAND_DISPLAY_POINTER, 0);
        new Thread(Watch) { IsBackground = true, Name = "Desktop" }.Start();

        void Watch()
        {
            while (true)
            {
                Thread.Sleep(_pause);
                lock (game)
                {
                    if (wl_display_get_error(connection) == 0)
                        continue;
                    end();
                    _exit(0); // The usual end takes down what the window's thread may be using, and so might crash.
                }
            }
        }
    }

    [LibraryImport("libwayland-client.so.0")]
    private static partial int wl_display_get_error(nint display);

    [LibraryImport("libc")]
    private static partial void _exit(int code);
}
