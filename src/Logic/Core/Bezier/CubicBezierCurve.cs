/*
 * Computes points on a curve that starts at anchorA, ends at anchorB and is pulled towards two
 * control points. Both coordinates go through At, each on its own.
 */
namespace Logic.Core;

public sealed class CubicBezierCurve : IBezierCurve
{
    public BezierPoint anchorA;
    public BezierPoint anchorB;

    /// <summary>The control point near the start.</summary>
    public BezierPoint controlA;

    /// <summary>The control point near the end.</summary>
    public BezierPoint controlB;

    public BezierPoint GetPositionOnPath(float pathProgress) => new(GetXPosition(pathProgress), GetYPosition(pathProgress));

    /// <summary>
    /// A new list of copied points in path order; editing it leaves the curve unchanged.
    /// </summary>
    public List<BezierPoint> GetControlPoints() => [controlA, controlB];

    public List<BezierPoint> GetAnchorPoints() => [anchorA, anchorB];

    public float GetXPosition(float pathProgress) => At(pathProgress, anchorA.x, controlA.x, controlB.x, anchorB.x);

    public float GetYPosition(float pathProgress) => At(pathProgress, anchorA.y, controlA.y, controlB.y, anchorB.y);

    /// <summary>
    /// A shallow copy is enough, since the points are structs.
    /// </summary>
    public CubicBezierCurve Clone() => (CubicBezierCurve)MemberwiseClone();

    /// <summary>
    /// The four weights add up to 1. Halfway they are 1/8, 3/8, 3/8 and 1/8, so 0, 10, 10, 0 gives
    /// 7.5.
    /// </summary>
    private static float At(float pathProgress, float a, float controlA, float controlB, float b)
    {
        float t = Math.Clamp(pathProgress, 0, 1);
        float u = 1 - t;
        return u * u * u * a + 3 * t * u * u * controlA + 3 * t * t * u * controlB + t * t * t * b;
    }
}
