using SDL;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>Opens the window, and finds out whether the graphics card or the processor draws faster into it.</summary>
internal sealed unsafe class WindowOpener(WindowOptions options)
{
    public static bool IsX11 => SDL_GetCurrentVideoDriver() == "x11";
    public static bool IsWayland => SDL_GetCurrentVideoDriver() == "wayland";

    public SDL_Window* Window { get; private set; }

    /// <summary>As it was chosen: some window managers maximise a large window at once.</summary>
    public (int Width, int Height) Size { get; private set; }

    /// <exception cref="NoDisplayException">There is no display to open a window on.</exception>
    public WindowScreen Open()
    {
        if (OperatingSystem.IsLinux())
            PrepareLinux();
        // How desktops and sound mixers call the program; otherwise they take the name of .NET's own.
        SDL_SetAppMetadata(options.Title, null, options.Title);
        // The click with which the player returns from another window counts, too.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // Text fields show what an input method has not settled yet; otherwise X11 and Windows keep it to themselves.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        FindDisplay();
        if (IsWayland)
            LostDesktop.EndWithIt();
        if (options.Renderer != Renderer.Processor && (IsX11 ? LostDisplay.WithoutEnd(OpenForCard) : OpenForCard()) is { } card)
            return card;
        if (IsWayland)
        {
            // Wayland takes no pictures from the processor, the X11 that runs beside it does.
            LostDesktop.Forget();
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "x11"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
            FindDisplay();
        }
        try
        {
            // SDL would send each frame through OpenGL, slow as that is here.
            if (IsX11)
                SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
            Window = CreateWindow(0);
            return new WindowScreen.Processor(Window);
        }
        catch (InvalidOperationException failure)
        {
            throw new NoDisplayException($"{options.Title} could not open its window: {failure.Message}");
        }
    }

    private void FindDisplay()
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NoDisplayException($"{options.Title} needs a display to open its window on, and there is none ({SDL_GetError()}).");
        SDL_EnableScreenSaver();
    }

    private WindowScreen? OpenForCard()
    {
        try
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            Window = CreateWindow(SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
            var card = new WindowScreen.Card(Window);
            // Without a card, OpenGL keeps all cores busy with what the processor draws in half the time by itself.
            if (options.Renderer == Renderer.OpenGl || !IsX11 || !card.IsImitated)
            {
                SDL_ShowWindow(Window);
                return card;
            }
            card.Dispose();
        }
        catch (InvalidOperationException failure)
        {
            options.Log($"The graphics card can't be used ({failure.Message}); the processor draws.");
        }
        if (Window != null)
            SDL_DestroyWindow(Window);
        return null;
    }

    private SDL_Window* CreateWindow(SDL_WindowFlags kind)
    {
        var flags = kind | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        SDL_Rect display;
        Size = options.ChooseSize != null && SDL_GetDisplayBounds(SDL_GetPrimaryDisplay(), &display)
            ? options.ChooseSize((display.w, display.h))
            : (options.Width, options.Height);
        var window = SDL_CreateWindow(options.Title, Size.Width, Size.Height, flags);
        return window != null ? window : throw new InvalidOperationException(SDL_GetError());
    }

    private static void PrepareLinux()
    {
        // Otherwise SDL looks for Wayland first, which takes time and leaves a puzzling message.
        if (Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null or "")
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11"u8);
        // With the newer input protocol, very short clicks arrive twice under some window managers.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
    }
}
