using Composer.Scores;

namespace Composer.Instruments;

/// <summary>Flutes, whistles and rubbed glasses: tones that swell and are held.</summary>
internal sealed class Sung : Instrument
{
    private const double VibratoPerSecond = 4.8;

    public required Partial[] Partials { get; init; }

    /// <summary>Seconds until the tone is full.</summary>
    public double Attack { get; init; } = 0.07;

    /// <summary>How much air is heard beside the tone.</summary>
    public double Breath { get; init; }

    /// <summary>Semitones; it sets in late, as players do it.</summary>
    public double Vibrato { get; init; }

    protected override void Sound(Note note, float[] samples, Noise noise)
    {
        double frequency = note.Frequency;
        var air = new BandFilter();
        double phase = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            double time = i / (double)Rate;
            double rise = Math.Min(1, time / Attack);
            double vibrato = Vibrato == 0 ? 1 : Math.Pow(2, Vibrato / 12 * Math.Min(1, time * time) * Math.Sin(Math.Tau * VibratoPerSecond * time));
            double current = frequency * vibrato * note.Slide(time);
            phase += Math.Tau * current / Rate;
            double tone = Breath == 0 ? 0 : Breath * air.Pass(noise.Next(), 2 * current, 1);
            foreach (var partial in Partials)
                tone += partial.Level * Math.Sin(phase * partial.Ratio);
            samples[i] = (float)(rise * rise * (3 - 2 * rise) * tone);
        }
    }
}
