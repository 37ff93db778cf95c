using SkiaSharp;

namespace Engine.Hosts;

public enum Renderer { Fastest, OpenGl, Processor }

public sealed record WindowOptions(string Title, int Width, int Height)
{
    public int MinWidth { get; init; } = 568;
    public int MinHeight { get; init; } = 320;

    /// <summary>Chooses another size when that of the display is known.</summary>
    public Func<(int Width, int Height), (int Width, int Height)>? ChooseSize { get; init; }

    public bool IsMaximized { get; init; }

    /// <summary>What the window shows until the first frame is drawn.</summary>
    public SKColor Ground { get; init; } = SKColors.Black;

    /// <summary>The fastest is found out unless one is named.</summary>
    public Renderer Renderer { get; init; }

    /// <summary>The most frames that are drawn in a second.</summary>
    public int FramesPerSecond { get; init; } = 60;

    /// <summary>Takes the window's messages: one line each.</summary>
    public Action<string> Log { get; init; } = Console.Error.WriteLine;
}
