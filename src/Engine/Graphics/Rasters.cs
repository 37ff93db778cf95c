using SkiaSharp;

namespace Engine.Graphics;

/// <summary>
/// Renders drawings for the size that they are shown at, in the background. A picture shows its last rendering,
/// or nothing yet, until the new one is there.
/// </summary>
public static class Rasters
{
    private const int SettledFrames = 10;

    private static int _pending;
    private static int _asked;
    private static bool _isFirst = true;
    private static float _shown;
    private static int _framesAlike;

    /// <summary>How many renderings were asked for since the start. A frame in which it grew has blank places.</summary>
    public static int Asked => Volatile.Read(ref _asked);

    /// <summary>Real pixels to a canvas pixel that drawings are rendered for.</summary>
    public static float Density { get; set => field = Math.Clamp(value, 0.5f, 8); } = 1;

    /// <summary>
    /// Told in every frame what the window shows. While its edge is dragged, pictures are only scaled; when it has a size
    /// again, what is on view is rendered anew.
    /// </summary>
    internal static void Follow(float density)
    {
        if (density != _shown)
            _framesAlike = 0;
        _shown = density;
        if (_isFirst || ++_framesAlike == SettledFrames)
            Density = density;
        _isFirst = false;
    }

    /// <summary>Waits until everything asked for is rendered: for pictures written to files. False when there was nothing to wait for.</summary>
    public static bool Finish()
    {
        if (Volatile.Read(ref _pending) == 0)
            return false;
        SpinWait.SpinUntil(() => Volatile.Read(ref _pending) == 0);
        return true;
    }

    internal static void Render(Func<SKImage> work, Action<SKImage> done)
    {
        Interlocked.Increment(ref _asked);
        Interlocked.Increment(ref _pending);
        ThreadPool.UnsafeQueueUserWorkItem(_ =>
        {
            try
            {
                done(work());
            }
            catch (Exception failure)
            {
                Console.Error.WriteLine($"A drawing could not be rendered: {failure.Message}");
            }
            finally
            {
                Interlocked.Decrement(ref _pending);
            }
        }, null);
    }
}
