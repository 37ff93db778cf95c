using Engine.Animation;

namespace Client.App;

/// <summary>How monsters wait. Their drawings name the groups by how they move; docs/art.md lists them.</summary>
internal static class MonsterIdles
{
    /// <summary>The length of a round. All waves fit into it, and as few of them as possible end together.</summary>
    private const float Seconds = 8.4f;

    public static Clip Stand()
    {
        var clip = Live(breath: 0.035f);
        clip.Add("wings", Channel.ScaleX, Curve.Wave(1, 0.86f, 2.1f));
        clip.Add("shadow", Channel.ScaleX, Curve.Wave(1, 0.97f, 2.1f));
        return clip;
    }

    /// <summary>Up and down over a shadow that stays where it is, and breathes.</summary>
    public static Clip Hover()
    {
        var clip = Live(breath: 0.02f);
        clip.Add("", Channel.Y, Curve.Wave(0, 14, 4.2f));
        clip.Add("shadow", Channel.Scale, Curve.Wave(1, 0.84f, 4.2f));
        clip.Add("wings", Channel.ScaleX, Curve.Wave(1, 0.78f, 1.05f));
        return clip;
    }

    /// <summary>To and fro, as if it hung from above.</summary>
    public static Clip Swing()
    {
        // Figures turn about their feet, so they have to step aside for the top to stay.
        const float Degrees = 3.5f, Height = 270, Way = Height * Degrees * MathF.PI / 180;
        var clip = Lean(Degrees, 4.2f);
        clip.Add("", Channel.X, Curve.Wave(-Way, Way, 4.2f, start: 0.25f));
        return clip;
    }

    /// <summary>To and fro on the ground, like a rocking horse.</summary>
    public static Clip Rock() => Lean(4, 2.8f);

    private static Clip Lean(float degrees, float seconds)
    {
        var clip = Live(breath: 0.02f);
        clip.Add("", Channel.Turn, Curve.Wave(-degrees, degrees, seconds, start: 0.25f));
        return clip;
    }

    private static Clip Live(float breath)
    {
        var clip = new Clip("idle", Seconds, isLoop: true, isOutOfStep: true)
        {
            { "body", Channel.ScaleY, Curve.Wave(1, 1 + breath, 2.1f) },
            { "body", Channel.ScaleX, Curve.Wave(1, 1 - 0.4f * breath, 2.1f) },
            { "arm-left", Channel.Turn, Curve.Wave(0, 4, 2.1f, start: -0.1f) },
            { "arm-right", Channel.Turn, Curve.Wave(0, -4, 2.1f, start: -0.1f) },
            { "prop", Channel.Turn, Curve.Wave(-2, 2, 4.2f, start: 0.25f) },
            { "sway", Channel.Turn, Curve.Wave(-4, 4, 2.8f, start: 0.25f) },
            { "cog", Channel.Turn, Curve.Flow(0, 360, Seconds) },
            { "cog-back", Channel.Turn, Curve.Flow(360, 0, Seconds) },
            { "twinkle", Channel.Alpha, Curve.Wave(1, 0.35f, 2.8f) },
            { "eyes", Channel.ScaleY, Blink(0) },
            { "eyes-late", Channel.ScaleY, Blink(0.3f) },
        };
        // What drifts begins in the middle of its way: that is how it was drawn, and how it stays when nothing moves.
        Drift(clip, "drift", 26, 2.8f, start: 0.5f);
        Drift(clip, "drift-late", 26, 2.8f, start: 0.85f);
        Drift(clip, "drip", -26, 1.4f, start: 0.5f);
        Drift(clip, "drip-late", -26, 1.4f, start: 0.85f);
        return clip;
    }

    /// <summary>
    /// Eyes that only blink grow narrow, to a third: less of them would be a ragged line. Those of a hit are squeezed, which
    /// is another drawing. The second blink is a quick double one.
    /// </summary>
    private static Func<float, float> Blink(float delay)
    {
        (float Time, float Value)[] keys = [.. new[] { 1.5f, 3.6f, 3.77f, 6.7f }.SelectMany(time => Narrow(time + delay))];
        return Curve.Through(keys);

        static (float Time, float Value)[] Narrow(float time) => [(time, 1), (time + 0.07f, 0.34f), (time + 0.16f, 1)];
    }

    /// <summary>Steam rises and drops fall, fade, and come anew.</summary>
    private static void Drift(Clip clip, string part, float way, float seconds, float start)
    {
        clip.Add(part, Channel.Y, Curve.Flow(-way / 2, way / 2, seconds, start));
        clip.Add(part, Channel.Alpha, Curve.Fade(seconds, start));
    }
}
