/*
 * Answers the engine's questions about the machine by asking SDL about one window, and passes
 * requests on to it. Most calls go straight through, but a change of full screen is only noted by
 * the setter. FollowWindow carries it out once a frame, then reads the window's flags and size,
 * from which IsMaximized and WindowSize are kept. The window and the gamepads come from the
 * caller, and Dispose leaves them alone.
 */
using System.Runtime.InteropServices;
using Engine.Audio;
using Engine.Inputs;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>The machine as the window sees it.</summary>
internal sealed unsafe class WindowDevice(SDL_Window* window, (int Width, int Height) size, WindowGamepads gamepads, Action<string> log) : IDevice, IDisposable
{
    /// <summary>
    /// Cursors by shape: a picture of the game's own, or the system's cursor, made when first
    /// shown.
    /// </summary>
    private readonly Dictionary<PointerShape, IntPtr> _pointers = [];
    private PointerShape _shape = PointerShape.Arrow;
    private DeviceAudio? _audio;
    /// <summary>
    /// The free size from one frame earlier than WindowSize, to go back to when the newest
    /// measurement turns out not to be a free window's.
    /// </summary>
    private (int Width, int Height) _sizeBefore = size;

    /// <summary>Changed between the frames, as the system may wait for a desktop that is gone.</summary>
    private bool? _wantsFullScreen;

    public string GraphicsName { get; init; } = "";

    /// <summary>The game wants to end.</summary>
    public bool HasQuit { get; set; }

    public (int Width, int Height) PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    public (int Width, int Height) WindowSize { get; private set; } = size;

    public (int Width, int Height) DisplaySize
    {
        get
        {
            SDL_Rect area;
            return SDL_GetDisplayBounds(SDL_GetDisplayForWindow(window), &area) ? (area.w, area.h) : WindowSize;
        }
    }

    public bool IsFullScreen
    {
        // A wish that still waits for FollowWindow already counts, so the game reads back what it
        // has just set.
        get => _wantsFullScreen ?? SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set => _wantsFullScreen = value;
    }

    public bool IsMaximized { get; private set; }

    public bool KeepsAwake
    {
        get => !SDL_ScreenSaverEnabled();
        set => _ = value ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    }

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public IReadOnlyList<string> Languages
    {
        get
        {
            using var locales = SDL_GetPreferredLocales();
            var languages = new List<string>();
            // Without a list the comparison with null is false, and the result stays empty. "de"
            // with country "AT" becomes "de-AT"; without a country the language stands alone.
            for (int i = 0; i < locales?.Count; i++)
            {
                string? country = Marshal.PtrToStringUTF8((nint)locales[i].country);
                languages.Add(Marshal.PtrToStringUTF8((nint)locales[i].language) + (country == null ? "" : "-" + country));
            }
            return languages;
        }
    }

    /// <summary>Opened when first needed, as it takes longer than a frame.</summary>
    public IAudio Audio => _audio ??= new DeviceAudio(log);

    public IReadOnlyList<GamepadState> Gamepads => gamepads.States;

    /// <summary>Real pixels to a unit of the window's size.</summary>
    public float Density => Math.Max(0.1f, SDL_GetWindowPixelDensity(window));

    public void Rumble(float strength, float seconds) => gamepads.Rumble(strength, seconds);

    public void SetWindowSize(int width, int height) => SDL_SetWindowSize(window, width, height);

    /// <summary>To be called in each frame.</summary>
    public void FollowWindow()
    {
        if (_wantsFullScreen is { } isFullScreen)
            ChangeFullScreen(isFullScreen);
        _wantsFullScreen = null;
        var flags = SDL_GetWindowFlags(window);
        bool isAway = (flags & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN)) != 0;
        // While the window is minimised or in full screen the last answer stays, and
        // ChangeFullScreen relies on it for the way back.
        if (!isAway)
            IsMaximized = flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);
        // Say a free window of 1136x640 is measured as 1920x1080 one frame before the maximised
        // flag appears. That frame puts 1136x640 into _sizeBefore, and the next one, seeing the
        // flag, restores it to WindowSize.
        if (isAway || IsMaximized)
            WindowSize = _sizeBefore; // Some window managers change the size a moment before they tell why.
        else
            (_sizeBefore, WindowSize) = (WindowSize, Measure(window));
    }

    private void ChangeFullScreen(bool isFullScreen)
    {
        // Wayland's own way back leads to a maximised window of a wrong size, which some desktops close for that.
        bool isDetour = IsMaximized && WindowOpener.IsWayland;
        if (isDetour)
            SDL_RestoreWindow(window);
        SDL_SetWindowFullscreen(window, isFullScreen);
        // FollowWindow reads the flags right after this. Caught halfway, neither maximised nor in
        // full screen, the window would count as free, and IsMaximized would be lost.
        if (isDetour)
            SDL_SyncWindow(window);
        // X11's own way back forgets this where the desktop's shortcut led to the full screen.
        if (IsMaximized && !isFullScreen && OperatingSystem.IsLinux())
            SDL_MaximizeWindow(window);
    }

    public void SetPointer(PointerShape shape)
    {
        if (shape == _shape)
            return;
        _shape = shape;
        ShowPointer();
    }

    public void SetPointerPicture(PointerShape shape, SKImage picture, int x, int y)
    {
        SDL_Cursor* pointer = null;
        WithSurface(picture, surface => pointer = SDL_CreateColorCursor((SDL_Surface*)surface, x, y));
        // Still null when the pixels could not be read or SDL made no cursor; the shape then keeps
        // the one it had.
        if (pointer == null)
            return;
        _pointers[shape] = (IntPtr)pointer;
        // SetPointer ignores a shape that is already set, so a new picture for the current one has
        // to be shown from here.
        if (shape == _shape)
            ShowPointer();
    }

    public void SetIcon(SKImage picture) => WithSurface(picture, surface => SDL_SetWindowIcon(window, (SDL_Surface*)surface));

    public bool Open(string address) => AddressOpener.Open(address);

    public void StartTextInput(float x, float y, float width, float height)
    {
        // Keyboards on the screen keep it free, so it must not be too small for a word.
        var area = new SDL_Rect { x = Scale(x), y = Scale(y), w = Math.Max(100, Scale(width)), h = Math.Max(30, Scale(height)) };
        SDL_SetTextInputArea(window, &area, 0);
        SDL_StartTextInput(window);

        // From real pixels to the window's units: at a density of 2 a width of 120 becomes 60,
        // which the minimum above raises to 100.
        int Scale(float pixels) => (int)MathF.Round(pixels / Density);
    }

    public void StopTextInput() => SDL_StopTextInput(window);

    public void Quit() => HasQuit = true;

    /// <summary>
    /// Asks the field and not the property, which would open the audio just to close it.
    /// </summary>
    public void Dispose() => _audio?.Dispose();

    /// <summary>
    /// In the window's units, as SetWindowSize takes them, while PixelSize counts real pixels.
    /// </summary>
    private static (int Width, int Height) Measure(SDL_Window* window)
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        return (width, height);
    }

    /// <summary>Hands over the picture as the system wants it; it is gone afterwards.</summary>
    private static void WithSurface(SKImage picture, Action<IntPtr> use)
    {
        // Bytes in the order B, G, R, A are what SDL calls ARGB8888 on a little-endian processor,
        // and its surfaces expect colours not multiplied by alpha.
        using var bitmap = new SKBitmap(new SKImageInfo(picture.Width, picture.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        if (!picture.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0))
            return;
        // The surface borrows the bitmap's memory instead of copying it. It must be destroyed
        // before the bitmap goes at the end of the method, and the callback must not keep it.
        var surface = SDL_CreateSurfaceFrom(bitmap.Width, bitmap.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, bitmap.GetPixels(), bitmap.RowBytes);
        use((IntPtr)surface);
        SDL_DestroySurface(surface);
    }

    private void ShowPointer()
    {
        if (_shape == PointerShape.Hidden)
        {
            SDL_HideCursor();
            return;
        }
        if (!_pointers.TryGetValue(_shape, out nint pointer))
        {
            _pointers[_shape] = pointer = (IntPtr)SDL_CreateSystemCursor(_shape switch
            {
                PointerShape.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
                PointerShape.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
                _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT,
            });
        }
        SDL_SetCursor((SDL_Cursor*)pointer);
        // Needed after Hidden, as setting a cursor does not undo SDL_HideCursor.
        SDL_ShowCursor();
    }
}
