/*
 * Computes points on a curve from anchorA to anchorB that bends towards a single control point. At
 * works out each coordinate separately, after limiting the progress to 0 to 1.
 */
namespace Logic.Core;

public sealed class QuadraticBezierCurve : IBezierCurve
{
    public BezierPoint anchorA;
    public BezierPoint anchorB;
    public BezierPoint control;

    public BezierPoint GetPositionOnPath(float pathProgress) => new(GetXPosition(pathProgress), GetYPosition(pathProgress));

    public List<BezierPoint> GetControlPoints() => [control];

    public List<BezierPoint> GetAnchorPoints() => [anchorA, anchorB];

    public float GetXPosition(float pathProgress) => At(pathProgress, anchorA.x, control.x, anchorB.x);

    public float GetYPosition(float pathProgress) => At(pathProgress, anchorA.y, control.y, anchorB.y);

    /// <summary>
    /// The points are structs, so the copy can be changed without touching this curve.
    /// </summary>
    public QuadraticBezierCurve Clone() => (QuadraticBezierCurve)MemberwiseClone();

    /// <summary>
    /// Halfway the weights are 1/4, 1/2 and 1/4, so 0, 10, 0 gives 5: the curve does not reach its
    /// control point.
    /// </summary>
    private static float At(float pathProgress, float a, float control, float b)
    {
        float t = Math.Clamp(pathProgress, 0, 1);
        float u = 1 - t;
        return u * u * a + 2 * t * u * control + t * t * b;
    }
}
