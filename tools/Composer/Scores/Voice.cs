namespace Composer.Scores;

/// <summary>A player of a song and where he sits.</summary>
internal sealed record Voice
{
    public required string Play { get; init; }
    public double Volume { get; init; }
    public double Pan { get; init; }
    public double Room { get; init; } = 0.3;
}
