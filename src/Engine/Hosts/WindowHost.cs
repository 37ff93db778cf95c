using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Typography;
using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>The real host: a window, its input, and an even row of frames while there is something to see.</summary>
public sealed unsafe class WindowHost : IDisposable
{
    // A little early, so that the display's own beat decides where there is one.
    private const double Slack = 0.001;

    /// <summary>While neither focus nor pointer is here.</summary>
    private const int UnwatchedFramesPerSecond = 10;

    private readonly WindowOptions _options;
    private readonly WindowGamepads _gamepads = new();
    private readonly WindowEvents _events;
    private readonly WindowDevice _device;
    private readonly List<PosixSignalRegistration> _signals = [];
    private SDL_Window* _window;
    private WindowScreen _screen;
    private volatile bool _isStopped;

    /// <exception cref="NoDisplayException">There is no display to open a window on.</exception>
    public WindowHost(WindowOptions options)
    {
        _options = options;
        if (OperatingSystem.IsLinux())
            PrepareLinux();
        // The text libraries load while the window opens.
        Task.Run(() => TextBlock.Get("<color=#FFFFFF>Ready</color>", new TextStyle()));
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoDisplayException($"{options.Title} needs a display to open its window on, and there is none ({SDL_GetError()}).");
        SDL_EnableScreenSaver();
        _screen = OpenWindow();
        SDL_SetWindowMinimumSize(_window, options.MinWidth, options.MinHeight);
        _events = new(_gamepads);
        _device = new(_window, _gamepads, options.Log) { GraphicsName = _screen is WindowScreen.Card ? "OpenGL" : "Processor" };
        foreach (var signal in new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP })
            _signals.Add(PosixSignalRegistration.Create(signal, Stop));
    }

    public IDevice Device => _device;

    /// <summary>How often the game steps while nobody can see the window; null lets it sleep.</summary>
    public TimeSpan? HiddenStep { get; set; }

    /// <summary>Asked when the player closes the window or ends the game; it goes on after a no.</summary>
    public Func<bool> MayClose { get; set; } = () => true;

    /// <summary>Opens a window and plays until it is closed.</summary>
    /// <param name="start">Fills the stage.</param>
    /// <returns>The program's exit code: 0, or 2 without a display.</returns>
    public static int Run(WindowOptions options, Action<WindowHost, FrameLoop> start)
    {
        try
        {
            using var host = new WindowHost(options);
            using var loop = new FrameLoop(host.Device);
            start(host, loop);
            host.Run(loop);
            return 0;
        }
        catch (NoDisplayException failure)
        {
            options.Log(failure.Message);
            return 2;
        }
    }

    /// <summary>For a program that opens no window of its own. Returns when the player has read it.</summary>
    public static void ShowMessage(string title, string message)
    {
        Console.Error.WriteLine(message);
        // Nobody reads a terminal that isn't there.
        if (Console.IsErrorRedirected)
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, message, null);
    }

    /// <summary>Returns when the game or the player ends it; the loop has heard of it then.</summary>
    public void Run(FrameLoop loop)
    {
        if (IsX11)
            LostDisplay.TellBeforeTheEnd(loop.Quit);
        try
        {
            Play(loop);
        }
        finally
        {
            // Also after a failure: the game saves in this call.
            loop.Quit();
        }
    }

    private void Play(FrameLoop loop)
    {
        bool isFirst = true;
        bool hasFocus = true, isPaused = false;
        long last = Stopwatch.GetTimestamp();
        while (!_isStopped && !HasEnded())
        {
            long begin = Stopwatch.GetTimestamp();
            _events.Collect(_device.Density);
            _gamepads.Read();
            var flags = SDL_GetWindowFlags(_window);
            bool isHidden = (flags & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) != 0;
            Tell(flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS), ref hasFocus, loop.ChangeFocus);
            Tell(isHidden && HiddenStep == null, ref isPaused, loop.ChangePause);
            if (!isPaused)
                loop.Step(Stopwatch.GetElapsedTime(last, begin).TotalSeconds, _events.Input);
            last = begin;
            if (isHidden)
            {
                // An event ends the wait at once.
                SDL_WaitEventTimeout(null, (int)(HiddenStep?.TotalMilliseconds ?? 1000));
                continue;
            }
            Draw(loop);
            if (isFirst)
                SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD); // Looks for devices, which the first frame need not wait for.
            isFirst = false;
            if (hasFocus || SDL_GetMouseFocus() == _window)
                Pace(begin);
            else
                WaitForSomebody(begin);
        }
    }

    public void Dispose()
    {
        foreach (var signal in _signals)
            signal.Dispose();
        _device.Dispose();
        _screen.Dispose();
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    private static void PrepareLinux()
    {
        NativeHeap.KeepSmall();
        // Otherwise it looks for Wayland first, which takes time and leaves a puzzling message.
        if (Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null or "")
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        // With the newer input protocol, very short clicks arrive twice under some window managers.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
    }

    private bool HasEnded()
    {
        if (!_device.HasQuit && !_events.AsksToClose)
            return false;
        _device.HasQuit = _events.AsksToClose = false;
        return MayClose();
    }

    private void Draw(FrameLoop loop)
    {
        var (width, height) = _device.PixelSize;
        if (width <= 0 || height <= 0)
            return;
        loop.Draw(_screen.Begin(width, height), width, height);
        _screen.Present();
    }

    private void Pace(long begin)
    {
        double rest = 1.0 / _options.FramesPerSecond - Slack - Stopwatch.GetElapsedTime(begin).TotalSeconds;
        if (rest > 0)
            SDL_DelayNS((ulong)(rest * 1e9));
    }

    /// <summary>The pointer's return ends the wait at once.</summary>
    private static void WaitForSomebody(long begin)
    {
        double rest = 1.0 / UnwatchedFramesPerSecond - Stopwatch.GetElapsedTime(begin).TotalSeconds;
        if (rest > 0)
            SDL_WaitEventTimeout(null, (int)(rest * 1000));
    }

    private static void Tell(bool now, ref bool before, Action<bool> tell)
    {
        if (now == before)
            return;
        before = now;
        tell(now);
    }

    private void Stop(PosixSignalContext context)
    {
        context.Cancel = true; // The game ends by itself, after it has saved.
        _isStopped = true;
    }

    private WindowScreen OpenWindow()
    {
        if (_options.Renderer != Renderer.Processor && OpenForCard() is { } card)
            return card;
        try
        {
            // It would send each frame through OpenGL, slow as that is here.
            if (IsX11)
                SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
            _window = CreateWindow(0);
            return new WindowScreen.Processor(_window);
        }
        catch (InvalidOperationException failure)
        {
            throw new NoDisplayException($"{_options.Title} could not open its window: {failure.Message}");
        }
    }

    private WindowScreen? OpenForCard()
    {
        try
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            _window = CreateWindow(SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
            var card = new WindowScreen.Card(_window);
            // Without a card, OpenGL keeps all cores busy with what the processor draws in half the time by itself.
            if (_options.Renderer == Renderer.OpenGl || !IsX11 || !card.IsImitated)
            {
                SDL_ShowWindow(_window);
                return card;
            }
            card.Dispose();
        }
        catch (InvalidOperationException failure)
        {
            _options.Log($"The graphics card can't be used ({failure.Message}); the processor draws.");
        }
        if (_window != null)
            SDL_DestroyWindow(_window);
        return null;
    }

    private static bool IsX11 => SDL_GetCurrentVideoDriver() == "x11";

    private SDL_Window* CreateWindow(SDL_WindowFlags kind)
    {
        var flags = kind | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (_options.IsFullScreen)
            flags |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        SDL_Rect display;
        var (width, height) = _options.ChooseSize != null && SDL_GetDisplayBounds(SDL_GetPrimaryDisplay(), &display)
            ? _options.ChooseSize((display.w, display.h))
            : (_options.Width, _options.Height);
        var window = SDL_CreateWindow(_options.Title, width, height, flags);
        return window != null ? window : throw new InvalidOperationException(SDL_GetError());
    }
}
