using Engine.Scenes;

namespace Engine.Widgets;

/// <summary>What stands on the play field, from back to front. A canvas is drawn as a whole.</summary>
internal sealed class FieldOrder
{
    private readonly List<(int Order, float Z, SceneObject Item, Graphic? Graphic, float Alpha)> _graphics = [];

    /// <summary>
    /// Answers the same list each time, filled anew. Whoever has drawn it clears it, so that it keeps nothing alive.
    /// </summary>
    public List<(int Order, float Z, SceneObject Item, Graphic? Graphic, float Alpha)> Collect(SceneObject root)
    {
        Add(root, 1);
        Sort();
        return _graphics;
    }

    private void Add(SceneObject item, float alpha)
    {
        if (!item.IsActiveInScene)
            return;
        alpha *= item.Pose.Alpha;
        foreach (var component in item.ComponentList)
        {
            if (!component.Enabled)
                continue;
            if (component is Canvas canvas)
            {
                _graphics.Add((canvas.Order, item.RawZ, item, null, alpha));
                return;
            }
            if (component is Group group)
                alpha = group.IgnoresParents ? group.Alpha : alpha * group.Alpha;
            if (component is Graphic graphic)
                _graphics.Add((graphic.Order, item.RawZ, item, graphic, alpha));
        }
        if (alpha <= 0)
            return;
        foreach (var child in item.Children)
            Add(child, alpha);
    }

    /// <summary>Insertion keeps equals in the order of the tree, and is quick as nearly all are in order already.</summary>
    private void Sort()
    {
        for (int i = 1; i < _graphics.Count; i++)
        {
            var item = _graphics[i];
            int at = i;
            for (; at > 0 && IsBefore(item.Order, item.Z, _graphics[at - 1].Order, _graphics[at - 1].Z); at--)
                _graphics[at] = _graphics[at - 1];
            if (at != i)
                _graphics[at] = item;
        }
    }

    private static bool IsBefore(int order, float z, int otherOrder, float otherZ) =>
        order < otherOrder || order == otherOrder && z > otherZ;
}
