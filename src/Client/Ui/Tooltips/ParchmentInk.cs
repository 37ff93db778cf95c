using System.Text.RegularExpressions;
using SkiaSharp;

namespace Client.Ui;

/// <summary>The rules colour their texts for a dark ground. On parchment the same colours are darker, so that they can be read.</summary>
public static partial class ParchmentInk
{
    private const double ReadableContrast = 4.6;

    public static string Darken(string text) => ColorTag().Replace(text, static tag => $"<color={Darken(SKColor.Parse(tag.Groups[1].Value))}>");

    private static string Darken(SKColor color)
    {
        double ground = Luminance(Theme.Parchment);
        while ((ground + 0.05) / (Luminance(color) + 0.05) < ReadableContrast)
            color = new((byte)(color.Red * 0.95), (byte)(color.Green * 0.95), (byte)(color.Blue * 0.95));
        return $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
    }

    private static double Luminance(SKColor color) => 0.2126 * Linear(color.Red) + 0.7152 * Linear(color.Green) + 0.0722 * Linear(color.Blue);
    private static double Linear(byte channel) => Math.Pow(channel / 255.0, 2.2);

    [GeneratedRegex("<color=(#[0-9A-Fa-f]{6})>")]
    private static partial Regex ColorTag();
}
