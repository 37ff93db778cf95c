using Engine.Scenes;

namespace Engine.Widgets;

/// <summary>Fades, disables or opens up everything below an object at once.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Off: buttons and fields below refuse the player.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Off: the pointer reaches what lies behind.</summary>
    public bool BlocksPointer { get; set; } = true;

    /// <summary>Groups further up don't count for what is below.</summary>
    public bool IgnoresParents { get; set; }

    /// <summary>The alphas of all groups above an object, multiplied.</summary>
    public static float AlphaOf(SceneObject item)
    {
        float alpha = 1;
        for (var at = item; at != null; at = at.Parent)
        {
            if (at.Get<Group>() is not { Enabled: true } group)
                continue;
            alpha *= group.Alpha;
            if (group.IgnoresParents)
                break;
        }
        return alpha;
    }

    public static bool AllowsInteraction(SceneObject item)
    {
        for (var at = item; at != null; at = at.Parent)
        {
            if (at.Get<Group>() is not { Enabled: true } group)
                continue;
            if (!group.IsInteractable)
                return false;
            if (group.IgnoresParents)
                break;
        }
        return true;
    }
}
