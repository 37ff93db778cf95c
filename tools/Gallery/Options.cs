using System.Globalization;
using SkiaSharp;

namespace Gallery;

/// <summary>How a picture is taken.</summary>
/// <param name="Frames">More than one makes a film strip: the same view again and again, side by side.</param>
/// <param name="Every">Seconds between them.</param>
/// <param name="Display">desktop, phone or web, for views that need a running game. Empty: what the view is made for.</param>
/// <param name="Area">The part of the view that the picture shows: left, top, width, height.</param>
public sealed record Options(
    int Width = 1136, int Height = 640, string Language = "en", float After = 0, int Frames = 1, float Every = 0.1f, SKRectI Area = default, string Display = "")
{
    public static Options Parse(ReadOnlySpan<string> args)
    {
        var options = new Options();
        for (int i = 0; i + 1 < args.Length; i += 2)
        {
            string value = args[i + 1];
            options = args[i] switch
            {
                "--size" => options with { Width = int.Parse(value.Split('x')[0]), Height = int.Parse(value.Split('x')[1]) },
                "--display" => options with { Display = value },
                "--language" => options with { Language = value },
                "--frames" => options with { Frames = int.Parse(value) },
                "--every" => options with { Every = float.Parse(value, CultureInfo.InvariantCulture) },
                "--area" when value.Split(',').Select(int.Parse).ToArray() is [var x, var y, var width, var height] =>
                    options with { Area = SKRectI.Create(x, y, width, height) },
                "--after" => options with { After = float.Parse(value, CultureInfo.InvariantCulture) },
                _ => throw new ArgumentException($"Unknown option {args[i]}."),
            };
        }
        return options;
    }
}
