using Engine.Hosts;
using SkiaSharp;

namespace Gallery;

/// <summary>Shows a movement in one picture: its moments side by side.</summary>
static class FilmStrip
{
    private const int Gap = 4;

    public static void Save(HeadlessHost host, string file, Options options)
    {
        var area = options.Area.IsEmpty ? SKRectI.Create(options.Width, options.Height) : options.Area;
        int columns = (int)Math.Ceiling(Math.Sqrt(options.Frames * 1.6 * area.Height / area.Width)), rows = (options.Frames + columns - 1) / columns;
        using var strip = new SKBitmap(columns * (area.Width + Gap), rows * (area.Height + Gap));
        using var canvas = new SKCanvas(strip);
        for (int i = 0; i < options.Frames; i++)
        {
            using var moment = host.Render();
            int left = i % columns * (area.Width + Gap), top = i / columns * (area.Height + Gap);
            canvas.DrawBitmap(moment, area, SKRect.Create(left, top, area.Width, area.Height), new SKSamplingOptions(SKFilterMode.Nearest));
            host.Run(options.Every);
        }
        using var data = strip.Encode(SKEncodedImageFormat.Png, 100);
        using var output = File.Create(file);
        data.SaveTo(output);
    }
}
