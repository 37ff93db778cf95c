using Engine.Scenes;
using Logic.Core;

namespace Client.Ui;

/// <summary>Which popups are open, the topmost last: all that buttons, keys and the play field need to know of them.</summary>
public static class OpenPopups
{
    private static readonly List<SceneObject> _open = [];

    static OpenPopups() => FreshProcess.OnReset(() =>
    {
        _open.Clear();
        MustWait = false;
    });

    /// <summary>Whether a great moment is on. What opens by itself comes after it.</summary>
    public static bool MustWait { get; set; }

    public static int Count => _open.Count;
    public static SceneObject? Topmost => _open.LastOrDefault();
    public static IReadOnlyList<SceneObject> All => _open;

    /// <summary>The object belongs to something that has to wait until a popup closes.</summary>
    public static bool AreAbove(SceneObject item)
    {
        if (Topmost is not { } popup)
            return false;
        for (var at = item; at != null; at = at.Parent)
            if (at == popup)
                return false;
        return true;
    }

    public static void Add(SceneObject popup) => _open.Add(popup);
    public static void Remove(SceneObject popup) => _open.Remove(popup);
}
