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
    private readonly SDL_Window* _window;
    private readonly WindowScreen _screen;
    private volatile bool _isStopped;
    private long _lastStep;

    /// <exception cref="NoDisplayException">There is no display to open a window on.</exception>
    public WindowHost(WindowOptions options)
    {
        _options = options;
        if (OperatingSystem.IsLinux())
            NativeHeap.KeepSmall();
        // The text libraries load while the window opens.
        Task.Run(() => TextBlock.Get("<color=#FFFFFF>Ready</color>", new TextStyle()));
        var opener = new WindowOpener(options);
        _screen = opener.Open();
        _window = opener.Window;
        SDL_SetWindowMinimumSize(_window, options.MinWidth, options.MinHeight);
        _events = new(_gamepads);
        if (WindowOpener.IsX11)
            SettledText.Watch(_window);
        _device = new(_window, opener.Size, _gamepads, options.Log) { GraphicsName = _screen is WindowScreen.Card ? "OpenGL" : "Processor" };
        if (options.IsMaximized)
        {
            SDL_MaximizeWindow(_window);
            SDL_SyncWindow(_window); // A picture drawn before that may keep its small size.
        }
        ShowGround();
        foreach (var signal in new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP })
            _signals.Add(PosixSignalRegistration.Create(signal, Stop));
    }

    public IDevice Device => _device;

    /// <summary>How often the game steps while nobody can see the window; null lets it sleep.</summary>
    public TimeSpan? HiddenStep { get; set; }

    /// <summary>Asked when the player closes the window or ends the game. After a no the game goes on.</summary>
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
        if (WindowOpener.IsX11)
            LostDisplay.TellBeforeTheEnd(loop.Quit);
        if (WindowOpener.IsWayland)
            LostDesktop.TellBeforeTheEnd(loop.Quit);
        if (OperatingSystem.IsWindows())
            WindowsMessages.Listen(_window, EndWithSession, () => PlayHeld(loop));
        try
        {
            Play(loop);
        }
        finally
        {
            lock (LostDesktop.Game)
            {
                LostDesktop.TellBeforeTheEnd(null); // Nobody else shall end it again.
                // Also after a failure: the game saves in this call.
                loop.Quit();
            }
            if (WindowOpener.IsX11)
                LostDisplay.Forget();
        }

        void EndWithSession()
        {
            loop.Quit(); // Windows may end the program as soon as this returns.
            _isStopped = true;
        }
    }

    private void Play(FrameLoop loop)
    {
        bool hasFocus = true, isPaused = false;
        _lastStep = Stopwatch.GetTimestamp();
        while (!_isStopped && !HasEnded())
        {
            _events.Collect(_device.Density);
            _gamepads.Read();
            long begin = Stopwatch.GetTimestamp();
            var flags = SDL_GetWindowFlags(_window);
            bool isHidden = (flags & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) != 0;
            _device.FollowWindow();
            lock (LostDesktop.Game)
            {
                Tell(flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS), ref hasFocus, loop.ChangeFocus);
                Tell(isHidden && HiddenStep == null, ref isPaused, loop.ChangePause);
                if (!isPaused)
                    loop.Step(Stopwatch.GetElapsedTime(_lastStep, begin).TotalSeconds, _events.Input);
            }
            _lastStep = begin;
            if (isHidden)
            {
                // An event ends the wait at once.
                SDL_WaitEventTimeout(null, (int)(HiddenStep?.TotalMilliseconds ?? 1000));
                continue;
            }
            Draw(loop);
            _gamepads.TryStart();
            if (hasFocus || SDL_GetMouseFocus() == _window)
                Pace(begin);
            else
                WaitForSomebody(begin);
        }
    }

    /// <summary>A frame without input, while Windows keeps this thread until the player lets go of the window.</summary>
    private void PlayHeld(FrameLoop loop)
    {
        long begin = Stopwatch.GetTimestamp();
        try
        {
            loop.Step(Stopwatch.GetElapsedTime(_lastStep, begin).TotalSeconds, []);
            _lastStep = begin;
            Draw(loop);
        }
        catch
        {
            loop.Quit(); // A failure gets no further than to Windows, and ends the program there.
            throw;
        }
    }

    public void Dispose()
    {
        foreach (var signal in _signals)
            signal.Dispose();
        _screen.Dispose();
        SDL_DestroyWindow(_window);
        LostDesktop.Forget();
        _device.Dispose();
        // Without the sound, which has ended by itself, or hangs in its server.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO | SDL_InitFlags.SDL_INIT_GAMEPAD);
    }

    private void ShowGround()
    {
        var (width, height) = _device.PixelSize;
        _screen.Begin(width, height).Clear(_options.Ground);
        _screen.Present();
    }

    private bool HasEnded()
    {
        if (!_device.HasQuit && !_events.AsksToClose)
            return false;
        _device.HasQuit = _events.AsksToClose = false;
        lock (LostDesktop.Game)
            return MayClose();
    }

    private void Draw(FrameLoop loop)
    {
        var (width, height) = _device.PixelSize;
        if (width <= 0 || height <= 0)
            return;
        var canvas = _screen.Begin(width, height);
        lock (LostDesktop.Game)
            loop.Draw(canvas, width, height);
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
}
