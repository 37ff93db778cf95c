/*
 * Walks the stage's tree from the root, gathers enabled hit targets whose box holds the point, and
 * sorts them topmost first. Canvas, depth and blocking pass down by value, so siblings don't
 * affect each other. The hit list and turn counter are shared, so searches must not overlap.
 */
using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;

namespace Engine.Inputs;

/// <summary>Finds what lies under a point, in the reverse order of drawing.</summary>
internal sealed class Raycaster(Stage stage)
{
    private readonly List<(int Order, float Z, int Turn, Graphic Graphic)> _hits = [];
    private int _turn;

    /// <summary>Adds every hit target at the world point, topmost first.</summary>
    public void Find(Vector2 world, List<SceneObject> found)
    {
        _turn = 0;
        Collect(stage.Root, world, null, 0, true);
        _hits.Sort(static (a, b) =>
        {
            // Higher order wins, then smaller depth, then the later visit: turn 5 comes before
            // turn 2.
            int order = b.Order.CompareTo(a.Order);
            if (order == 0)
                order = a.Z.CompareTo(b.Z);
            return order != 0 ? order : b.Turn.CompareTo(a.Turn);
        });
        // Graphics of one object that sort side by side add it once.
        foreach (var (_, _, _, graphic) in _hits)
            if (found.Count == 0 || found[^1] != graphic.Object)
                found.Add(graphic.Object);
        _hits.Clear();
    }

    private void Collect(SceneObject item, Vector2 world, Canvas? canvas, float z, bool isBlocking)
    {
        if (!item.Active)
            return;
        // Below a canvas depth no longer adds up; the canvas's own object still counts.
        if (canvas == null)
            z += item.LocalZ;
        foreach (var component in item.ComponentList)
        {
            if (!component.Enabled)
                continue;
            // The outermost canvas gives its order to all inside.
            if (component is Canvas own)
                canvas ??= own;
            else if (component is Group group)
                isBlocking = group.BlocksPointer && (group.IgnoresParents || isBlocking);
            else if (component is Mask && !item.Box.Contains(world))
                return;
        }
        if (isBlocking)
            foreach (var component in item.ComponentList)
                if (component is Graphic { IsHitTarget: true, Enabled: true } graphic && item.Box.Contains(world))
                    _hits.Add((canvas?.Order ?? graphic.Order, z, _turn++, graphic));
        // Children are searched even when blocking is off, as a group that ignores its parents may
        // restore it.
        foreach (var child in item.Children)
            Collect(child, world, canvas, z, isBlocking);
    }
}
