using Composer.Scores;

namespace Composer.Instruments;

/// <summary>Wood, glass, metal and skin: a few tones that die away at their own pace, begun by a knock.</summary>
internal sealed class Struck : Instrument
{
    private const double MiddleC = 261.63;
    private const double KnockSeconds = 0.004;
    private const double DropSeconds = 0.03;

    public required Partial[] Partials { get; init; }

    /// <summary>How much of the mallet is heard.</summary>
    public double Knock { get; init; } = 0.1;

    /// <summary>Seconds until the tone is at its loudest: soft mallets take longer.</summary>
    public double Attack { get; init; } = 0.001;

    /// <summary>Semitones by which a skin is higher at the moment of the stroke.</summary>
    public double Drop { get; init; }

    protected override void Sound(Note note, float[] samples, Noise noise)
    {
        for (int i = 0; i < Partials.Length; i++)
        {
            double brightness = i == 0 ? 1 : note.Strength;
            Ring(note, Partials[i], brightness, samples);
        }
        double dull = 0;
        for (int i = 0; i < samples.Length && i < 12 * KnockSeconds * Rate; i++)
        {
            dull += 0.3 * (noise.Next() - dull);
            samples[i] += (float)(dull * Knock * note.Strength * Rise(i) * Math.Exp(-i / (KnockSeconds * Rate)));
        }
    }

    private void Ring(Note note, Partial partial, double brightness, float[] samples)
    {
        double frequency = note.Frequency * partial.Ratio;
        if (frequency > 0.4 * Rate)
            return;
        double seconds = partial.Seconds * Math.Sqrt(MiddleC / note.Frequency);
        double decay = Math.Pow(0.001, 1 / (seconds * Rate));
        double level = partial.Level * brightness;
        double phase = 0;
        for (int i = 0; i < samples.Length && level > 1e-5; i++)
        {
            samples[i] += (float)(level * Rise(i) * Math.Sin(phase));
            phase += Math.Tau * frequency / Rate * note.Slide(i / (double)Rate) * Tension(i);
            level *= decay;
        }
    }

    private double Rise(int sample) => Math.Min(1, sample / (Attack * Rate));

    private double Tension(int sample) => Drop == 0 ? 1 : Math.Pow(2, Drop / 12 * Math.Exp(-sample / (DropSeconds * Rate)));
}
