using System.Collections;

namespace Engine.Animation;

/// <summary>
/// A movement as data. It names the parts that it moves, and those that a figure lacks are skipped, so one clip serves many figures.
/// <code>
/// new Clip("nod", 0.6f) { { "head", Channel.Turn, (0, 0), (0.3f, -8), (0.6f, 0) } }
/// </code>
/// </summary>
/// <param name="isOnTop">
/// Whether the clip adds to what plays already, which goes on beneath it: a bird that flinches flies on.
/// </param>
public sealed class Clip(string name, float length, bool isLoop = false, bool isOutOfStep = false, bool isOnTop = false) : IEnumerable<Track>
{
    private readonly List<Track> _tracks = [];

    public string Name { get; } = name;

    /// <summary>Seconds.</summary>
    public float Length { get; } = length;
    public bool IsLoop { get; } = isLoop;

    /// <summary>Each object begins the loop elsewhere, so that a crowd does not move as one.</summary>
    public bool IsOutOfStep { get; } = isOutOfStep;

    public bool IsOnTop { get; } = isOnTop;

    internal List<Track> Tracks => _tracks;

    /// <summary>Values at moments, eased in between. Eyes are open or shut.</summary>
    public void Add(string part, Channel channel, params (float Time, float Value)[] keys) =>
        Add(part, channel, Curve.Through(keys, isEased: channel != Channel.EyesShut));

    /// <param name="valueAt">See <see cref="Curve"/>.</param>
    public void Add(string part, Channel channel, Func<float, float> valueAt) => _tracks.Add(new Track(part, channel, valueAt));

    public IEnumerator<Track> GetEnumerator() => _tracks.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
