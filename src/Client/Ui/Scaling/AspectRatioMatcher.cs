using Engine.Scenes;
using Logic.Core;

namespace Client.Ui;

/// <summary>Keeps the picture at least as wide as it was designed: on a taller screen it gets bars above and below, on a wider one it shows more.</summary>
public static class AspectRatioMatcher
{
    private const double REF_WIDTH = 1280;
    private const double REF_HEIGHT = 720;

    /// <summary>A screen that misses the shape by so little gets no bars of a pixel or two, which would blur everything.</summary>
    private const double Tolerance = 0.003;

    private static int lastScreenWidth;
    private static int lastScreenHeight;

    static AspectRatioMatcher() => FreshProcess.OnReset(Clear);

    public static bool initialized { get; private set; }

    public static void Init()
    {
        if (initialized)
            return;
        initialized = true;
        var stage = Stage.Current;
        stage.Camera.BeforeRender += () => Fit(stage.Camera);
        stage.Scenes.Opened += _ =>
        {
            lastScreenWidth = lastScreenHeight = 0;
            Fit(stage.Camera);
        };
        Fit(stage.Camera);
    }

    private static void Fit(Camera camera)
    {
        var (width, height) = camera.ScreenSize;
        if (width == lastScreenWidth && height == lastScreenHeight)
            return;
        (lastScreenWidth, lastScreenHeight) = (width, height);

        double scale = Math.Min(width / REF_WIDTH, height / REF_HEIGHT);
        double pictureHeight = scale * REF_HEIGHT;
        if (height - pictureHeight < height * Tolerance)
            pictureHeight = height;
        camera.PixelRect = (0, (int)((height - pictureHeight) / 2), width, (int)pictureHeight);
    }

    private static void Clear()
    {
        initialized = false;
        lastScreenWidth = lastScreenHeight = 0;
    }
}
