using System.Runtime.InteropServices;

namespace Desktop.Tests;

/// <summary>Talks to the X server past the window's own code: sees what it really shows, closes it like a window manager.</summary>
internal static partial class Display
{
    private const int PixmapFormat = 2;
    private const int ClientMessage = 33;
    private const int ToggleState = 2;
    private const nint ToWindowManager = 0x180000;
    private const int LastKey = 255;
    private const nuint UnicodeSymbol = 0x1000000;

    [StructLayout(LayoutKind.Sequential, Size = 192)]
    private struct Message
    {
        public int Type;
        public nuint Serial;
        public int IsSent;
        public nint Display;
        public nint Window;
        public nint Kind;
        public int Format;
        public nint Data;
        public nint Data2;
        public nint Data3;
    }

    /// <summary>For all windows from now on, also those of programs that the tests start.</summary>
    public static void MoveTo(string number)
    {
        Environment.SetEnvironmentVariable("WAYLAND_DISPLAY", null);
        Environment.SetEnvironmentVariable("GDK_BACKEND", "x11"); // Message boxes would find a Wayland desktop without its variable, too.
        Environment.SetEnvironmentVariable("DISPLAY", $":{number}");
        setenv("DISPLAY", $":{number}", 1); // Native code doesn't hear of the others.
    }

    /// <summary>Red, green and blue as 0xRRGGBB at a point of a window.</summary>
    public static uint ColorAt(string window, int x, int y)
    {
        nint display = XOpenDisplay(null);
        nint image = XGetImage(display, nint.Parse(window), x, y, 1, 1, nuint.MaxValue, PixmapFormat);
        uint color = (uint)XGetPixel(image, 0, 0) & 0xFFFFFF;
        XCloseDisplay(display);
        return color;
    }

    /// <summary>What the cross in a window's corner does.</summary>
    public static void AskToClose(string window)
    {
        nint display = XOpenDisplay(null);
        var message = new Message
        {
            Type = ClientMessage,
            Window = nint.Parse(window),
            Kind = XInternAtom(display, "WM_PROTOCOLS", 0),
            Format = 32,
            Data = XInternAtom(display, "WM_DELETE_WINDOW", 0),
        };
        XSendEvent(display, message.Window, 0, 0, ref message);
        XCloseDisplay(display);
    }

    /// <summary>For a window that doesn't exist.</summary>
    public static void AskInVain(nint display) => XMapWindow(display, int.MaxValue);

    /// <summary>What two clicks on a window's title do.</summary>
    public static void ToggleMaximized(string window) => Toggle(window, "_NET_WM_STATE_MAXIMIZED_VERT", "_NET_WM_STATE_MAXIMIZED_HORZ");

    /// <summary>What the desktop's shortcut does.</summary>
    public static void ToggleFullScreen(string window) => Toggle(window, "_NET_WM_STATE_FULLSCREEN");

    /// <summary>
    /// Gives each letter a key that the keyboard doesn't use. The typing program would only lend it one for a moment, which is
    /// over when a busy window gets to ask what the key means.
    /// </summary>
    public static void AddKeys(string letters)
    {
        nint display = XOpenDisplay(null);
        int key = LastKey;
        foreach (var letter in letters.EnumerateRunes())
        {
            nuint symbol = (nuint)letter.Value | (letter.Value > 0xFF ? UnicodeSymbol : 0);
            XChangeKeyboardMapping(display, key--, 1, ref symbol, 1);
        }
        XSync(display, 0);
        XCloseDisplay(display);
    }

    /// <summary>For windows opened from now on. A system in Thai lets only Thai and English letters in.</summary>
    public static void TakeAllLetters() => setenv("LC_ALL", "C.UTF-8", 1);

    private static void Toggle(string window, string state, string? secondState = null)
    {
        nint display = XOpenDisplay(null);
        var message = new Message
        {
            Type = ClientMessage,
            Window = nint.Parse(window),
            Kind = XInternAtom(display, "_NET_WM_STATE", 0),
            Format = 32,
            Data = ToggleState,
            Data2 = XInternAtom(display, state, 0),
            Data3 = secondState == null ? 0 : XInternAtom(display, secondState, 0),
        };
        XSendEvent(display, XDefaultRootWindow(display), 0, ToWindowManager, ref message);
        XCloseDisplay(display);
    }

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int setenv(string name, string value, int overwrites);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6")]
    private static partial int XMapWindow(nint display, nint window);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int discards);

    [LibraryImport("libX11.so.6")]
    private static partial int XChangeKeyboardMapping(nint display, int firstKey, int symbolsPerKey, ref nuint symbols, int keys);

    [LibraryImport("libX11.so.6")]
    private static partial nint XGetImage(nint display, nint drawable, int x, int y, uint width, uint height, nuint planes, int format);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XGetPixel(nint image, int x, int y);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport("libX11.so.6")]
    private static partial int XSendEvent(nint display, nint window, int propagates, nint mask, ref Message message);
}
