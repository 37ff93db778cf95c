namespace Engine.Animation;

/// <summary>How one channel of one part changes over time.</summary>
/// <param name="Part">A group of the figure or a child of the animated object; empty for the whole.</param>
/// <param name="ValueAt">The value by seconds from the clip's start.</param>
public sealed record Track(string Part, Channel Channel, Func<float, float> ValueAt);
