/*
 * Holds a mutable pair of coordinates, copied on assignment and compared by value.
 */
namespace Logic.Core;

public record struct BezierPoint(float x, float y);
