using System.Numerics;

namespace Engine.Layout;

/// <summary>
/// The points of the parent's rectangle that a box holds on to: 0, 0 is the bottom left, 1, 1 the top right.
/// Where the two ends differ, the box stretches with its parent.
/// </summary>
public readonly record struct Anchors(float Left, float Bottom, float Right, float Top)
{
    public static readonly Anchors Center = Point(0.5f, 0.5f);
    public static readonly Anchors TopLeft = Point(0, 1);
    public static readonly Anchors TopMiddle = Point(0.5f, 1);
    public static readonly Anchors TopRight = Point(1, 1);
    public static readonly Anchors MiddleLeft = Point(0, 0.5f);
    public static readonly Anchors MiddleRight = Point(1, 0.5f);
    public static readonly Anchors BottomLeft = Point(0, 0);
    public static readonly Anchors BottomMiddle = Point(0.5f, 0);
    public static readonly Anchors BottomRight = Point(1, 0);

    /// <summary>The whole parent, less the margin.</summary>
    public static readonly Anchors Fill = new(0, 0, 1, 1);

    /// <summary>From left to right along the top, with a height of its own. The other three edges likewise.</summary>
    public static readonly Anchors TopEdge = new(0, 1, 1, 1);
    public static readonly Anchors BottomEdge = new(0, 0, 1, 0);
    public static readonly Anchors LeftEdge = new(0, 0, 0, 1);
    public static readonly Anchors RightEdge = new(1, 0, 1, 1);

    /// <summary>From edge to edge through the middle.</summary>
    public static readonly Anchors MiddleRow = new(0, 0.5f, 1, 0.5f);

    public Vector2 Middle => new((Left + Right) / 2, (Bottom + Top) / 2);

    public static Anchors Point(float x, float y) => new(x, y, x, y);
}
