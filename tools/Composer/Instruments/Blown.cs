using Composer.Scores;

namespace Composer.Instruments;

/// <summary>Puffs, brushes and shakers: noise of one colour. The tone moves the colour.</summary>
internal sealed class Blown : Instrument
{
    /// <summary>The centre of the noise, as a multiple of the note's frequency.</summary>
    public required double Colour { get; init; }

    /// <summary>Narrow noise whistles, wide noise hisses.</summary>
    public double Width { get; init; } = 1;

    /// <summary>The share of the note after which it is at its loudest.</summary>
    public double Peak { get; init; } = 0.05;

    protected override void Sound(Note note, float[] samples, Noise noise)
    {
        double centre = note.Frequency * Colour;
        var filter = new BandFilter();
        for (int i = 0; i < samples.Length; i++)
        {
            double time = i / (double)Rate;
            double part = Math.Min(1, time / note.Lasts);
            double level = part < Peak ? part / Peak : (1 - part) / (1 - Peak);
            samples[i] = (float)(level * level * filter.Pass(noise.Next(), centre * note.Slide(time), Width));
        }
    }
}
