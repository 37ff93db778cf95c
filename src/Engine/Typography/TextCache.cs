namespace Engine.Typography;

/// <summary>Keeps the texts that were asked for lately: an old half is dropped whenever the young half is full.</summary>
internal static class TextCache
{
    private const int Half = 512;

    private static readonly Lock Gate = new();
    private static Dictionary<(string, TextStyle, float, float), TextBlock> young = [];
    private static Dictionary<(string, TextStyle, float, float), TextBlock> old = [];

    public static int Count
    {
        get { lock (Gate) return young.Count + old.Count; }
    }

    public static TextBlock Get(string text, TextStyle style, float width, float height)
    {
        var key = (text, style, width, height);
        lock (Gate)
        {
            if (young.TryGetValue(key, out var block)) return block;
            if (!old.Remove(key, out block)) block = TextLayout.Make(text, style, width, height);
            if (young.Count >= Half)
            {
                (young, old) = (old, young);
                young.Clear();
            }
            return young[key] = block;
        }
    }
}
