namespace Engine.Animation;

/// <summary>How one channel of one part changes over time: values at moments, eased in between.</summary>
public sealed class Track(string part, Channel channel, (float Time, float Value)[] keys)
{
    /// <summary>A group of the figure or a child of the animated object; empty for the whole.</summary>
    public string Part { get; } = part;
    public Channel Channel { get; } = channel;

    public float ValueAt(float time)
    {
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0)
            return keys[0].Value;
        var (start, from) = keys[next - 1];
        if (next == keys.Length || Channel == Channel.EyesShut)
            return from;
        var (end, to) = keys[next];
        float part = (time - start) / (end - start);
        return from + (to - from) * part * part * (3 - 2 * part);
    }
}
