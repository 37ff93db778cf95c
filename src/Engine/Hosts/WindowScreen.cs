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

        private readonly SDL_Window* _window;
        private readonly SDL_GLContextState* _gl;
        private readonly GRContext _context;
        private GRBackendRenderTarget? _target;
        private SKSurface? _surface;

        public Card(SDL_Window* window)
        {
            _window = window;
            _gl = SDL_GL_CreateContext(window);
            if (_gl == null) throw new InvalidOperationException(SDL_GetError());
            SDL_GL_SetSwapInterval(1);
            // Under GLX, SDL still finds the egl functions; Skia then calls them without an EGL display and crashes.
            bool hasEgl = SDL_EGL_GetCurrentDisplay() != 0;
            using var functions = GRGlInterface.Create(name => !hasEgl && name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
            _context = (functions == null ? null : GRContext.CreateGl(functions)) ?? throw new InvalidOperationException("OpenGL is too old.");
        }

        public override SKCanvas Begin(int width, int height)
        {
            if (_surface != null && _target!.Width == width && _target.Height == height) return _surface.Canvas;
            _surface?.Dispose();
            _target?.Dispose();
            _target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
            _surface = SKSurface.Create(_context, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
                ?? throw new InvalidOperationException("OpenGL has no surface for the window.");
            return _surface.Canvas;
        }

        public override void Present()
        {
            _context.Flush();
            SDL_GL_SwapWindow(_window);
        }

        public override void Dispose()
        {
            _surface?.Dispose();
            _target?.Dispose();
            _context.Dispose();
            SDL_GL_DestroyContext(_gl);
        }
    }

    /// <summary>Skia draws with the processor into the window's own pixels.</summary>
    public sealed class Processor(SDL_Window* window) : WindowScreen
    {
        private SDL_Surface* _pixels;
        private SKSurface? _surface;

        public override SKCanvas Begin(int width, int height)
        {
            var pixels = SDL_GetWindowSurface(window);
            if (pixels == null) throw new InvalidOperationException(SDL_GetError());
            if (_surface != null && pixels == _pixels) return _surface.Canvas;
            _surface?.Dispose();
            _pixels = pixels;
            _surface = SKSurface.Create(new SKImageInfo(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Opaque), pixels->pixels, pixels->pitch);
            return _surface.Canvas;
        }

        public override void Present() => SDL_UpdateWindowSurface(window);
        public override void Dispose() => _surface?.Dispose();
    }
}
