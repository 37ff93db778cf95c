/*
 * Holds the side distances that layout takes off or adds to sizes; a bare number converts to that
 * distance all round.
 */
namespace Engine.Layout;

/// <summary>Distances on the four sides, in canvas pixels.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Edges(float sides, float topAndBottom) : this(sides, topAndBottom, sides, topAndBottom) { }

    public float Width => Left + Right;
    public float Height => Top + Bottom;

    public static implicit operator Edges(float all) => new(all, all, all, all);
}
