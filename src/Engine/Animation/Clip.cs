using System.Collections;

namespace Engine.Animation;

/// <summary>
/// A movement as data. It names the parts that it moves, and those that a figure lacks are skipped, so one clip serves many figures.
/// <code>
/// new Clip("nod", 0.6f) { { "head", Channel.Turn, (0, 0), (0.3f, -8), (0.6f, 0) } }
/// </code>
/// </summary>
public sealed class Clip(string name, float length, bool isLoop = false, bool isOutOfStep = false) : IEnumerable<Track>
{
    private readonly List<Track> _tracks = [];

    public string Name { get; } = name;

    /// <summary>Seconds.</summary>
    public float Length { get; } = length;
    public bool IsLoop { get; } = isLoop;

    /// <summary>Each object begins the loop elsewhere, so that a crowd does not move as one.</summary>
    public bool IsOutOfStep { get; } = isOutOfStep;

    internal List<Track> Tracks => _tracks;

    public void Add(string part, Channel channel, params (float Time, float Value)[] keys) => _tracks.Add(new Track(part, channel, keys));

    public IEnumerator<Track> GetEnumerator() => _tracks.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
