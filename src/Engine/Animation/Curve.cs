namespace Engine.Animation;

/// <summary>How a value goes over time. Each answers the value at so many seconds from the clip's start.</summary>
public static class Curve
{
    /// <summary>Eases from key to key, or jumps.</summary>
    public static Func<float, float> Through((float Time, float Value)[] keys, bool isEased = true) => time =>
    {
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0)
            return keys[0].Value;
        var (start, from) = keys[next - 1];
        if (next == keys.Length || !isEased)
            return from;
        var (end, to) = keys[next];
        return from + (to - from) * Ease((time - start) / (end - start));
    };

    /// <summary>Goes there and back, again and again. The clip's length should be a multiple of the seconds.</summary>
    /// <param name="start">The part of a round that is over when the clip begins.</param>
    public static Func<float, float> Wave(float from, float to, float seconds, float start = 0) =>
        time => from + (to - from) * (0.5f - 0.5f * MathF.Cos(MathF.Tau * (time / seconds + start)));

    /// <summary>Goes evenly from one value to the other, and anew from the first.</summary>
    public static Func<float, float> Flow(float from, float to, float seconds, float start = 0) =>
        time => from + (to - from) * ((time / seconds + start) % 1);

    /// <summary>Appears and vanishes softly within each round, for what flows.</summary>
    public static Func<float, float> Fade(float seconds, float start = 0) => time =>
    {
        float round = (time / seconds + start) % 1;
        return Ease(Math.Min(1, 3 * Math.Min(round, 1 - round)));
    };

    /// <summary>Goes from one value to the other once, faster and faster.</summary>
    public static Func<float, float> Fall(float from, float to, float seconds) => time =>
    {
        float part = Math.Min(1, time / seconds);
        return from + (to - from) * part * part;
    };

    private static float Ease(float part) => part * part * (3 - 2 * part);
}
