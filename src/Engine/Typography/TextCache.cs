/*
 * Get looks in _young, then in _old, and lays a text out only when both lack it. A block found in
 * _old moves to _young, so what is asked for again outlives the next drop.
 */
namespace Engine.Typography;

/// <summary>Keeps the texts that were asked for lately: an old half is dropped whenever the young half is full.</summary>
internal static class TextCache
{
    private const int Half = 512;

    private static readonly Lock _gate = new();
    private static Dictionary<(string, TextStyle, float, float), TextBlock> _young = [];
    private static Dictionary<(string, TextStyle, float, float), TextBlock> _old = [];

    public static int Count
    {
        get
        {
            lock (_gate)
                return _young.Count + _old.Count;
        }
    }

    public static TextBlock Get(string text, TextStyle style, float width, float height)
    {
        var key = (text, style, width, height);
        lock (_gate)
        {
            if (_young.TryGetValue(key, out var block))
                return block;
            if (!_old.Remove(key, out block))
                block = TextLayout.Make(text, style, width, height);
            // At 512 entries the halves trade places and the former old one is cleared, so at most
            // 1024 blocks are kept.
            if (_young.Count >= Half)
            {
                (_young, _old) = (_old, _young);
                _young.Clear();
            }
            return _young[key] = block;
        }
    }
}
