namespace Composer.Scores;

/// <summary>One tone of one instrument. Times are in seconds, intervals in semitones, volumes in decibels.</summary>
internal sealed record Note
{
    private const double WobblesPerSecond = 11;

    /// <summary>The instrument's name.</summary>
    public required string Play { get; init; }

    public string Tone { get; init; } = Tuning.Untuned;
    public double At { get; init; }
    public double Lasts { get; init; } = 0.3;
    public double Volume { get; init; }

    /// <summary>How far the pitch has moved when the tone ends.</summary>
    public double Bend { get; init; }

    /// <summary>How far the pitch swings like a spring.</summary>
    public double Wobble { get; init; }

    /// <summary>-1 is left, 1 is right.</summary>
    public double Pan { get; init; }

    /// <summary>How much the room answers.</summary>
    public double Room { get; init; } = 0.02;

    /// <summary>Softly played tones are darker, not only quieter.</summary>
    public double Strength { get; init; } = 1;

    public double Frequency => Tuning.Frequency(Tone);

    /// <summary>The factor that bend and wobble put on the frequency.</summary>
    public double Slide(double time)
    {
        if (Bend == 0 && Wobble == 0)
            return 1;
        double semitones = Bend * Math.Min(1, time / Lasts) + Wobble * Math.Sin(Math.Tau * WobblesPerSecond * time);
        return Math.Pow(2, semitones / 12);
    }
}
