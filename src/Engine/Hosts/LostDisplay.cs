using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Hosts;

/// <summary>
/// On X11 a window can be taken away without a question: by "kill" in a window manager's menu, or with the whole session.
/// The system's library then ends the program at once, and this is the last chance to save.
/// </summary>
internal static unsafe partial class LostDisplay
{
    private const string Library = "libX11.so.6";

    private static Action? _end;
    private static delegate* unmanaged[Cdecl]<nint, int> _endProgram;
    private static delegate* unmanaged[Cdecl]<nint, nint, int> _endProgramAfterError;

    /// <param name="end">Runs at most once, in the thread that draws.</param>
    public static void TellBeforeTheEnd(Action end)
    {
        _end = end;
        _endProgram = XSetIOErrorHandler(&OnLost);
        _endProgramAfterError = XSetErrorHandler(&OnError);
    }

    /// <summary>To be called when the game has ended: an error while the window closes is no reason to end the program.</summary>
    public static void Forget()
    {
        XSetIOErrorHandler(null); // Back to the library's own: nothing is left to save.
        XSetErrorHandler(&Ignore);
    }

    /// <summary>For a request that may be refused: the library would end the program instead of telling of it.</summary>
    public static T WithoutEnd<T>(Func<T> request)
    {
        var before = XSetErrorHandler(&Ignore);
        try
        {
            return request();
        }
        finally
        {
            XSetErrorHandler(before);
        }
    }

    private static void End() => Interlocked.Exchange(ref _end, null)?.Invoke();

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnLost(nint display)
    {
        End();
        return _endProgram(display);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnError(nint display, nint error)
    {
        End();
        return _endProgramAfterError(display, error);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Ignore(nint display, nint error) => 0;

    [LibraryImport(Library)]
    private static partial delegate* unmanaged[Cdecl]<nint, int> XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [LibraryImport(Library)]
    private static partial delegate* unmanaged[Cdecl]<nint, nint, int> XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);
}
