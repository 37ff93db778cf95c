/*
 * Play sizes the buffer, has the subclass fill it through Sound, then scales it by the note's
 * strength and fades its tail.
 */
using Composer.Scores;

namespace Composer.Instruments;

internal abstract class Instrument
{
    public const int Rate = 48000;

    /// <summary>Seconds from the end of a note to silence.</summary>
    public double Release { get; init; } = 0.12;

    public float[] Play(Note note, Noise noise)
    {
        float[] samples = new float[(int)((note.Lasts + Release) * Rate)];
        Sound(note, samples, noise);
        int lasts = (int)(note.Lasts * Rate);
        for (int i = 0; i < samples.Length; i++)
            samples[i] *= (float)(note.Strength * Fade(i - lasts, samples.Length - lasts));
        return samples;
    }

    protected abstract void Sound(Note note, float[] samples, Noise noise);

    /// <summary>
    /// Half a cosine: 1 at the note's end, 0.5 halfway through the release, nearly 0 at the last
    /// sample.
    /// </summary>
    private static double Fade(int sample, int length) => sample < 0 ? 1 : 0.5 + 0.5 * Math.Cos(Math.PI * sample / length);
}
