/*
 * Turns elapsed time into an animated value. In all curves t is the time passed, b the starting
 * value, c the change and d the duration, so the value goes from b at t = 0 to b + c at t = d.
 * Many curves are derived: Reverse makes an Out from an In, and Join makes an InOut from both.
 * Mirror looks up the partner of a curve in the table of families. The functions keep no state,
 * and d must not be zero, since they divide by it.
 */
using static System.Math;

namespace Client.Ui;

/// <summary>How an animation speeds up and slows down: the well-known equations by Robert Penner.</summary>
public static class Easing
{
    /// <summary>
    /// The first value makes the Back curves overshoot by about 10 percent of the change. In the
    /// two-way curve each half has only half the height, so the larger value, about 2.595, is
    /// needed for the same 10 percent.
    /// </summary>
    private const double Overshoot = 1.70158, OvershootBothWays = Overshoot * 1.525;

    /// <summary>The way there and the way back of each family.</summary>
    private static readonly (Tween.EaseFunc In, Tween.EaseFunc Out)[] _families =
    [
        (BackEaseIn, BackEaseOut),
        (BounceEaseIn, BounceEaseOut),
        (CircEaseIn, CircEaseOut),
        (CubicEaseIn, CubicEaseOut),
        (ElasticEaseIn, ElasticEaseOut),
        (ExpoEaseIn, ExpoEaseOut),
        (QuadEaseIn, QuadEaseOut),
        (QuartEaseIn, QuartEaseOut),
        (QuintEaseIn, QuintEaseOut),
        (SineEaseIn, SineEaseOut),
    ];

    /// <summary>The easing of the way back.</summary>
    public static Tween.EaseFunc Mirror(Tween.EaseFunc easing)
    {
        // Delegates are equal if they name the same static method, so a newly created delegate is
        // found too.
        foreach (var (easeIn, easeOut) in _families)
        {
            if (easing == easeIn)
                return easeOut;
            if (easing == easeOut)
                return easeIn;
        }
        // Linear and the InOut curves aren't in the table. They look the same from both ends and
        // so are their own mirror; unknown curves also come back unchanged.
        return easing;
    }

    /// <summary>
    /// With b = 10, c = 20 and d = 4, t = 1 gives 20 * 1 / 4 + 10 = 15.
    /// </summary>
    public static double Linear(double t, double b, double c, double d) => c * t / d + b;

    /// <summary>
    /// The same input gives 20 * 0.0625 + 10 = 11.25: a slow start.
    /// </summary>
    public static double QuadEaseIn(double t, double b, double c, double d) => c * Pow(t / d, 2) + b;
    /// <summary>
    /// Reverse asks for the In curve at 4 - 1 = 3, which is 11.25 from zero, and returns 20 - 11.25
    /// + 10 = 18.75.
    /// </summary>
    public static double QuadEaseOut(double t, double b, double c, double d) => Reverse(QuadEaseIn, t, b, c, d);
    /// <summary>
    /// Join doubles the time and halves the height: at t = 1 the In curve at 2 gives 5, and 5 / 2 +
    /// 10 = 12.5.
    /// </summary>
    public static double QuadEaseInOut(double t, double b, double c, double d) => Join(QuadEaseIn, QuadEaseOut, t, b, c, d);

    /// <summary>
    /// The higher the power, the later the movement comes: at half time Quad has done 1/4 of the
    /// change, Cubic 1/8, Quart 1/16 and Quint 1/32.
    /// </summary>
    public static double CubicEaseIn(double t, double b, double c, double d) => c * Pow(t / d, 3) + b;
    public static double CubicEaseOut(double t, double b, double c, double d) => Reverse(CubicEaseIn, t, b, c, d);
    public static double CubicEaseInOut(double t, double b, double c, double d) => Join(CubicEaseIn, CubicEaseOut, t, b, c, d);

    public static double QuartEaseIn(double t, double b, double c, double d) => c * Pow(t / d, 4) + b;
    public static double QuartEaseOut(double t, double b, double c, double d) => Reverse(QuartEaseIn, t, b, c, d);
    public static double QuartEaseInOut(double t, double b, double c, double d) => Join(QuartEaseIn, QuartEaseOut, t, b, c, d);

    public static double QuintEaseIn(double t, double b, double c, double d) => c * Pow(t / d, 5) + b;
    public static double QuintEaseOut(double t, double b, double c, double d) => Reverse(QuintEaseIn, t, b, c, d);
    public static double QuintEaseInOut(double t, double b, double c, double d) => Join(QuintEaseIn, QuintEaseOut, t, b, c, d);

    /// <summary>
    /// The cosine falls from 1 to 0 over a quarter wave, so the sum rises from b to b + c.
    /// </summary>
    public static double SineEaseIn(double t, double b, double c, double d) => -c * Cos(t / d * (PI / 2)) + c + b;
    public static double SineEaseOut(double t, double b, double c, double d) => c * Sin(t / d * (PI / 2)) + b;
    public static double SineEaseInOut(double t, double b, double c, double d) => -c / 2 * (Cos(PI * t / d) - 1) + b;

    /// <summary>
    /// A quarter of a circle. Outside of 0 to d the root of a negative number would give NaN.
    /// </summary>
    public static double CircEaseIn(double t, double b, double c, double d) => -c * (Sqrt(1 - Pow(t / d, 2)) - 1) + b;
    public static double CircEaseOut(double t, double b, double c, double d) => Reverse(CircEaseIn, t, b, c, d);
    public static double CircEaseInOut(double t, double b, double c, double d) => Join(CircEaseIn, CircEaseOut, t, b, c, d);

    /// <summary>
    /// At t = 0 the power is 1/1024 and not 0, so the exact start is returned separately. The Out
    /// curve has the same gap at its end.
    /// </summary>
    public static double ExpoEaseIn(double t, double b, double c, double d) => t == 0 ? b : c * Pow(2, 10 * (t / d - 1)) + b;
    public static double ExpoEaseOut(double t, double b, double c, double d) => t == d ? b + c : c * (1 - Pow(2, -10 * t / d)) + b;

    public static double ExpoEaseInOut(double t, double b, double c, double d)
    {
        if (t == 0)
            return b;
        if (t == d)
            return b + c;
        // Runs from 0 to 2. At 1 both formulas give c / 2 + b, so the halves meet without a jump.
        double half = t / d * 2;
        return half < 1 ? c / 2 * Pow(2, 10 * (half - 1)) + b : c / 2 * (2 - Pow(2, -10 * (half - 1))) + b;
    }

    /// <summary>
    /// Goes below b before it rises, so users of the value must bear one outside of the range; the
    /// Out curve passes b + c instead.
    /// </summary>
    public static double BackEaseIn(double t, double b, double c, double d) => c * Back(t / d, Overshoot) + b;
    public static double BackEaseOut(double t, double b, double c, double d) => c * (1 - Back(1 - t / d, Overshoot)) + b;

    public static double BackEaseInOut(double t, double b, double c, double d)
    {
        double half = t / d * 2;
        return half < 1 ? c / 2 * Back(half, OvershootBothWays) + b : c / 2 * (2 - Back(2 - half, OvershootBothWays)) + b;
    }

    public static double BounceEaseIn(double t, double b, double c, double d) => c - BounceEaseOut(d - t, 0, c, d) + b;

    public static double BounceEaseOut(double t, double b, double c, double d)
    {
        // Four parabolas, chosen by the first limit that fits, so the arms must stay in rising
        // order. Strength is Width squared, which lets the first arc reach exactly 1 at 1 / Width.
        // The later arcs dip to 1 - 1/4, 1 - 1/16 and 1 - 1/64, which are the added constants, and
        // touch 1 again at their limits.
        const double Strength = 7.5625, Width = 2.75;
        double part = t / d;
        return part switch
        {
            < 1 / Width => c * (Strength * part * part) + b,
            < 2 / Width => c * (Strength * Pow(part - 1.5 / Width, 2) + 0.75) + b,
            < 2.5 / Width => c * (Strength * Pow(part - 2.25 / Width, 2) + 0.9375) + b,
            _ => c * (Strength * Pow(part - 2.625 / Width, 2) + 0.984375) + b,
        };
    }

    public static double BounceEaseInOut(double t, double b, double c, double d) => Join(BounceEaseIn, BounceEaseOut, t, b, c, d);

    public static double ElasticEaseIn(double t, double b, double c, double d)
    {
        if (t <= 0)
            return b;
        if (t >= d)
            return b + c;
        // Runs from -1 to 0, so the swings grow from 1/1024 to full size. At 0 Swing is -1, and
        // the leading minus makes the curve arrive at b + c.
        double part = t / d - 1;
        return -(c * Pow(2, 10 * part) * Swing(part, 0.3)) + b;
    }

    public static double ElasticEaseOut(double t, double b, double c, double d)
    {
        if (t <= 0)
            return b;
        if (t >= d)
            return b + c;
        // At 0 Swing is -1 and cancels the added c, so the curve leaves from b; then the swings
        // die away around b + c.
        double part = t / d;
        return c * Pow(2, -10 * part) * Swing(part, 0.3) + c + b;
    }

    public static double ElasticEaseInOut(double t, double b, double c, double d)
    {
        if (t <= 0)
            return b;
        if (t >= d)
            return b + c;
        // Runs from -1 to 1. In the middle, at 0, both branches give half of c plus b.
        double part = t / d * 2 - 1;
        return part < 0
            ? -0.5 * (c * Pow(2, 10 * part) * Swing(part, 0.45)) + b
            : 0.5 * (c * Pow(2, -10 * part) * Swing(part, 0.45)) + c + b;
    }

    /// <summary>
    /// Gives 0 at 0 and 1 at 1 for any overshoot, and is negative between them while part is below
    /// overshoot / (overshoot + 1).
    /// </summary>
    private static double Back(double part, double overshoot) => part * part * ((overshoot + 1) * part - overshoot);

    /// <summary>A wave that starts a quarter of its period late.</summary>
    private static double Swing(double part, double period) => Sin((part - period / 4) * (2 * PI) / period);

    /// <summary>The curve seen from its end.</summary>
    private static double Reverse(Tween.EaseFunc easing, double t, double b, double c, double d) => c - easing(d - t, 0, c, d) + b;

    /// <summary>One curve in the first half and another in the second, each at half its height.</summary>
    private static double Join(Tween.EaseFunc first, Tween.EaseFunc second, double t, double b, double c, double d) =>
        t < d / 2 ? first(t * 2, 0, c, d) / 2 + b : second(t * 2 - d, 0, c, d) / 2 + c / 2 + b;
}
