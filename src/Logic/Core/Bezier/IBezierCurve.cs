namespace Logic.Core;

public interface IBezierCurve
{
    /// <param name="pathProgress">0 at the start, 1 at the end; what lies beyond counts as the end it passed.</param>
    BezierPoint GetPositionOnPath(float pathProgress);

    List<BezierPoint> GetControlPoints();

    List<BezierPoint> GetAnchorPoints();

    float GetXPosition(float pathProgress);

    float GetYPosition(float pathProgress);
}
