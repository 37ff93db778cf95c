/*
 * Checks points on quadratic and cubic curves, whose first anchor is left at its default, the
 * origin.
 */
using Logic.Core;

namespace Logic.Tests.Core;

public class BezierCurveTests
{
    [Fact]
    public void Curves_go_from_anchor_to_anchor_by_their_controls()
    {
        var quadratic = new QuadraticBezierCurve { anchorB = new(10, 0), control = new(5, 10) };
        var cubic = new CubicBezierCurve { anchorB = new(3, 0), controlA = new(1, 3), controlB = new(2, 3) };

        // At 0.5 the quadratic weighs its points 1/4, 1/2, 1/4: x = 0 + 2.5 + 2.5 = 5 and y = 10 /
        // 2 = 5.
        Assert.Equal(new BezierPoint(5, 5), quadratic.GetPositionOnPath(0.5f));
        Assert.Equal(new BezierPoint(1.5f, 2.25f), cubic.GetPositionOnPath(0.5f));
        // Positions outside 0 to 1 are held at the anchors.
        foreach (var curve in new IBezierCurve[] { quadratic, cubic })
            Assert.Equal(curve.GetAnchorPoints(), [curve.GetPositionOnPath(-5), curve.GetPositionOnPath(7)]);
    }
}
