/*
 * Gives the host one way to show a frame, whether OpenGL or the processor draws it: Begin returns
 * a canvas, the host draws on it, and Present brings it to the window. Both kinds keep their Skia
 * surface between frames and replace it when the window's has changed, so a canvas must be fetched
 * anew for each frame. They don't own the window, which has to outlive them.
 */
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>Where a frame is drawn, and how it reaches the window.</summary>
internal abstract unsafe class WindowScreen : IDisposable
{
    public abstract SKCanvas Begin(int width, int height);
    public abstract void Present();
    public abstract void Dispose();

    /// <summary>Skia draws with OpenGL into the window.</summary>
    public sealed class Card : WindowScreen
    {
        private const uint Rgba8 = 0x8058;
        private const uint RendererName = 0x1F01;

        private readonly SDL_Window* _window;
        private readonly SDL_GLContextState* _gl;
        private readonly GRContext _context;
        private GRBackendRenderTarget? _target;
        private SKSurface? _surface;

        public Card(SDL_Window* window)
        {
            _window = window;
            _gl = SDL_GL_CreateContext(window);
            // WindowOpener catches this and the exception below, destroys the window and lets the
            // processor draw.
            if (_gl == null)
                throw new InvalidOperationException(SDL_GetError());
            // Swapping waits for the display's beat, which thereby sets the pace of the frames
            // where the driver follows it.
            SDL_GL_SetSwapInterval(1);
            // Under GLX, SDL still finds the egl functions; Skia then calls them without an EGL display and crashes.
            bool hasEgl = SDL_EGL_GetCurrentDisplay() != 0;
            // A 0 tells Skia that the function doesn't exist.
            using var functions = GRGlInterface.Create(name => !hasEgl && name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
            _context = (functions == null ? null : GRContext.CreateGl(functions)) ?? throw new InvalidOperationException("OpenGL is too old.");
        }

        /// <summary>There is no card: the system's OpenGL draws with the processor.</summary>
        public bool IsImitated
        {
            get
            {
                // Needs a current OpenGL context, which the constructor has made. Without a name
                // the card counts as real.
                var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString"u8);
                string name = Marshal.PtrToStringUTF8((nint)getString(RendererName)) ?? "";
                return name.Contains("llvmpipe") || name.Contains("softpipe") || name.Contains("swrast") || name.Contains("SwiftShader");
            }
        }

        public override SKCanvas Begin(int width, int height)
        {
            // Most frames end here; only another size needs a new target and surface.
            if (_surface != null && _target!.Width == width && _target.Height == height)
                return _surface.Canvas;
            _surface?.Dispose();
            _target?.Dispose();
            // Framebuffer 0 is the window's own. The 8 stencil bits match what WindowOpener asks
            // for before it creates the window. OpenGL counts rows from below, hence the origin at
            // the bottom left.
            _target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
            _surface = SKSurface.Create(_context, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
                ?? throw new InvalidOperationException("OpenGL has no surface for the window.");
            return _surface.Canvas;
        }

        public override void Present()
        {
            // Skia gathers its drawing commands; they must reach OpenGL before the swap, or the
            // picture would be incomplete.
            _context.Flush();
            SDL_GL_SwapWindow(_window);
        }

        public override void Dispose()
        {
            // From the dependent to what it rests on: Skia frees its OpenGL objects while the
            // OpenGL context still exists.
            _surface?.Dispose();
            _target?.Dispose();
            _context.Dispose();
            SDL_GL_DestroyContext(_gl);
        }
    }

    /// <summary>Skia draws with the processor into the window's own pixels.</summary>
    public sealed class Processor(SDL_Window* window) : WindowScreen
    {
        /// <summary>
        /// The pixels that _surface was made for; a difference in address, width or height makes it
        /// outdated.
        /// </summary>
        private (nint Pixels, int Width, int Height) _memory;
        private SKSurface? _surface;

        public override SKCanvas Begin(int width, int height)
        {
            // Asked for in each frame, because SDL invalidates the old surface when the window is
            // resized. The size comes from here, not from the parameters.
            var surface = SDL_GetWindowSurface(window);
            if (surface == null)
                throw new InvalidOperationException(SDL_GetError());
            // After a change of size everything may be new, at the old addresses.
            var memory = (surface->pixels, surface->w, surface->h);
            if (_surface != null && memory == _memory)
                return _surface.Canvas;
            _surface?.Dispose();
            _memory = memory;
            // Skia draws straight into SDL's memory. The pitch is the length of a row in bytes,
            // which may exceed width times 4.
            _surface = SKSurface.Create(new SKImageInfo(surface->w, surface->h, SKColorType.Bgra8888, SKAlphaType.Opaque), surface->pixels, surface->pitch);
            return _surface.Canvas;
        }

        public override void Present() => SDL_UpdateWindowSurface(window);
        /// <summary>
        /// Frees only Skia's surface; the pixels belong to SDL and go with the window.
        /// </summary>
        public override void Dispose() => _surface?.Dispose();
    }
}
