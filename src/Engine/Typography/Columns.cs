/*
 * Walks each laid-out line outward from its starting edge, right for right-to-left text, and adds
 * up in one running shift how far the tabs push the runs behind them.
 */
using Topten.RichTextKit;
using Paragraph = Topten.RichTextKit.TextBlock;

namespace Engine.Typography;

/// <summary>Moves what stands behind a tab to the next column.</summary>
internal static class Columns
{
    private const float SmallestGap = 0.15f;

    /// <returns>The width of the longest line.</returns>
    public static float Place(Paragraph layout, float columnWidth)
    {
        float longest = 0;
        bool isMirrored = layout.BaseDirection == TextDirection.RTL;
        foreach (var line in layout.Lines)
        {
            if (line.Runs.Count == 0)
                continue;
            float edge = isMirrored ? line.Runs.Max(r => r.XCoord + r.Width) : line.Runs.Min(r => r.XCoord);
            float shift = 0;
            foreach (var run in isMirrored ? line.Runs.OrderByDescending(run => run.XCoord) : line.Runs.AsEnumerable())
            {
                if (((SpanStyle)run.Style).IsTab)
                {
                    float start = (isMirrored ? edge - run.XCoord - run.Width : run.XCoord - edge) + shift;
                    // Text that ends in the last 15% of a column skips the next one: with columns
                    // of 100, a start of 80 goes to 100, but 90 goes to 200.
                    float next = (MathF.Floor(start / columnWidth + SmallestGap) + 1) * columnWidth;
                    // Later runs already stand behind the tab's own width, so it is taken off.
                    shift += next - start - run.Width;
                    continue;
                }
                float move = isMirrored ? -shift : shift;
                run.XCoord += move;
                run.MoveGlyphs(move, 0);
                longest = Math.Max(longest, isMirrored ? edge - run.XCoord : run.XCoord + run.Width - edge);
            }
        }
        return longest;
    }
}
