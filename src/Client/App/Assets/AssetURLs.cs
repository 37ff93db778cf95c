/*
 * Keeps the located addresses as a list and as a set for quick lookup, filled together by Init and
 * emptied on a reset. Until Init has run, IsValidURL refuses every address.
 */
using Logic.Core;

namespace Client.App;

/// <summary>The addresses that the catalogue knows. Only these are loaded.</summary>
public static class AssetURLs
{
    private static readonly HashSet<string> _known = [];

    static AssetURLs() => FreshProcess.OnReset(Clear);

    public static IReadOnlyList<string>? urls { get; private set; }
    public static bool initialized { get; private set; }

    public static void Init(IReadOnlyList<string> urls)
    {
        AssetURLs.urls = urls;
        initialized = true;
        // Emptied first, so that a second Init replaces the addresses instead of adding to them.
        _known.Clear();
        _known.UnionWith(urls);
    }

    public static bool IsValidURL(string? url) => url != null && _known.Contains(url);

    private static void Clear()
    {
        urls = null;
        initialized = false;
        _known.Clear();
    }
}
