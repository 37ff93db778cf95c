using System.Numerics;
using Engine.Scenes;

namespace Engine.Layout;

/// <summary>Gives the active children of its object their places. Derive from it for other arrangements than rows, columns and grids.</summary>
public abstract class LayoutGroup : Component
{
    /// <summary>Room between the edge and the children.</summary>
    public Edges Padding { get; set => Change(ref field, value); }

    /// <summary>Room between one child and the next.</summary>
    public float Spacing { get; set => Change(ref field, value); }

    /// <summary>The size that holds all children, given so much width.</summary>
    protected internal abstract Vector2 Measure(Box box, float availableWidth);

    /// <summary>Places the children in the box, whose size is settled.</summary>
    protected internal abstract void Arrange(Box box);

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (IsAttached)
            Object.Box.Invalidate();
    }
}
