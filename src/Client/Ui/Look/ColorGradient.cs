/*
 * Finds the two stops around a point and mixes their colours in proportion, alpha included. Points
 * outside the stops get the nearest end's colour; at least one stop is needed.
 */
using SkiaSharp;

namespace Client.Ui;

/// <summary>Colours at points between 0 and 1, in rising order, and everything between them.</summary>
public sealed class ColorGradient(params (float At, SKColorF Color)[] stops)
{
    public SKColorF Evaluate(float at)
    {
        int next = 0;
        // Stops at the first one beyond the point. The end is thus greater than the start below,
        // and the division cannot be by zero even if two stops share a place.
        while (next < stops.Length && stops[next].At <= at)
            next++;
        if (next == 0)
            return stops[0].Color;
        if (next == stops.Length)
            return stops[^1].Color;
        var (start, a) = stops[next - 1];
        var (end, b) = stops[next];
        // Between stops at 0.5 and 1, a point at 0.6 gives 0.2: a fifth of the way to the second
        // colour.
        float part = (at - start) / (end - start);
        return new(a.Red + (b.Red - a.Red) * part, a.Green + (b.Green - a.Green) * part, a.Blue + (b.Blue - a.Blue) * part, a.Alpha + (b.Alpha - a.Alpha) * part);
    }
}
