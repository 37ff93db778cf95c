using Topten.RichTextKit;
using Paragraph = Topten.RichTextKit.TextBlock;

namespace Engine.Typography;

/// <summary>
/// Two habits of the layout library make a text that is twice as long take four times as long, up to minutes. Both are
/// avoided here.
/// </summary>
internal static class LongTexts
{
    private const int Long = 1000;
    private const int ShortEnough = 300;

    /// <summary>The library copies all glyphs for each word in another font, unless it has had as many before.</summary>
    public static void MakeRoom(Paragraph layout, int length, IStyle style)
    {
        if (length <= ShortEnough)
            return;
        layout.AddText(new string('x', 2 * length), style);
        layout.Layout();
        layout.Clear();
    }

    /// <summary>
    /// With each line the library moves all later glyphs that were added together, so they are added in pieces.
    /// </summary>
    public static IEnumerable<Range> Split(string text)
    {
        int start = 0;
        while (text.Length - start > Long)
        {
            int end = text.LastIndexOfAny([' ', '\n'], start + Long - 1, Long) + 1;
            if (end == 0)
                end = start + Long - (char.IsHighSurrogate(text[start + Long - 1]) ? 1 : 0);
            yield return start..end;
            start = end;
        }
        yield return start..text.Length;
    }
}
