using Engine.Hosts;
using Engine.Scenes;
using Logic.Saves;

namespace Gallery;

/// <summary>A view that can be shown by name.</summary>
/// <param name="Build">Makes the view for a language; it is hung below a canvas.</param>
/// <param name="Play">Acts on the view before the picture is taken: points, clicks, types, waits.</param>
public sealed record Exhibit(string Name, string Summary, Func<string, SceneObject> Build, Action<HeadlessHost>? Play = null)
{
    /// <summary>How the names of pages begin whose view phones don't have, or have in another shape.</summary>
    private static readonly string[] _forDesktops =
    [
        "achievements", "ancients", "game-skill", "heroes", "outsiders", "panel-relics", "popup-controller", "popup-settings", "popup-shop", "statistics",
    ];

    /// <summary>For views that need a running game: makes up the save that it is played from.</summary>
    public Action<UserDataModel>? Save { get; init; }

    /// <summary>The layout that the view is made for.</summary>
    public string Display { get; init; } = "desktop";

    /// <param name="display">As the game's own option; empty for what the view is made for.</param>
    public bool IsOn(string display) => display != "phone" || !_forDesktops.Any(Name.StartsWith);
}
