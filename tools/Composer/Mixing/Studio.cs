/*
 * Turns a score into samples ready for the encoder. Record has Mix render the notes and add them
 * up in two channels, then Level scales the result to a target loudness. A song keeps both
 * channels and its full length; other scores are folded to one channel and pass through Trim
 * before they are levelled. Trim and Level change the arrays they are given.
 */
using Composer.Instruments;
using Composer.Scores;

namespace Composer.Mixing;

/// <summary>Plays a score and brings it to the loudness of the others.</summary>
internal static class Studio
{
    private const double SongLoudness = -20;
    private const double EffectLoudness = -16;

    /// <summary>An ear takes about this long to judge how loud a sound is.</summary>
    public const double Glance = 0.1;

    private const float Ceiling = 0.85f;
    private const double EchoSeconds = 1.5;
    private const double FadeIn = 0.001, FadeOut = 0.04;
    private const float Silence = 0.015f;

    /// <summary>A song in stereo, anything else in mono.</summary>
    public static float[][] Record(Score score)
    {
        if (score.Song is { } song)
        {
            // Arrange also sets song.Length, which is 0 until then, so it must run before the
            // length is read.
            var notes = song.Arrange();
            float[][] channels = Mix(notes, song.Length);
            Level(channels, SongLoudness + score.Volume, song.Length);
            return channels;
        }
        // The extra 1.5 seconds leave space for the echo after the last tone; Trim cuts off what
        // stays inaudible.
        float[][] sides = Mix(score.Notes, score.Notes.Max(note => note.At + note.Lasts) + EchoSeconds);
        float[] middle = Trim([.. sides[0].Zip(sides[1], (left, right) => left + right)]);
        Level([middle], EffectLoudness + score.Volume, Glance);
        return [middle];
    }

    private static float[][] Mix(IReadOnlyList<Note> notes, double seconds)
    {
        int length = (int)Math.Round(seconds * Instrument.Rate);
        float[] left = new float[length], right = new float[length], send = new float[length];
        // Notes are rendered in parallel, yet each gets a noise seeded by its position, and the
        // order is kept, so neither thread timing nor the order of adding floats alters the sum.
        var played = notes.Select((note, i) => (note, i)).AsParallel().AsOrdered()
            .Select(entry => (entry.note, samples: Orchestra.Find(entry.note.Play).Play(entry.note, new Noise((uint)entry.i + 1))));
        foreach (var (note, samples) in played)
        {
            double volume = Math.Pow(10, note.Volume / 20);
            // Pan -1 to 1 becomes an angle from 0 to a quarter turn. The squares of cosine and
            // sine add up to 1, so power stays equal across the stereo field: the middle gives
            // each side 0.707.
            double angle = (note.Pan + 1) * Math.PI / 4;
            float toLeft = (float)(volume * Math.Cos(angle)), toRight = (float)(volume * Math.Sin(angle)), toRoom = (float)(volume * note.Room);
            int at = (int)Math.Round(note.At * Instrument.Rate);
            // Samples beyond the end of the mix are dropped.
            for (int i = 0; i < Math.Min(samples.Length, length - at); i++)
            {
                left[at + i] += toLeft * samples[i];
                right[at + i] += toRight * samples[i];
                send[at + i] += toRoom * samples[i];
            }
        }
        new Room().Answer(send, left, right);
        return [left, right];
    }

    private static float[] Trim(float[] samples)
    {
        // The threshold is relative to the peak: with a peak of 0.5, the sound ends at the last
        // sample above 0.0075.
        float audible = Silence * samples.Max(Math.Abs);
        int length = Array.FindLastIndex(samples, sample => Math.Abs(sample) > audible) + 1;
        for (int i = 0; i < length; i++)
        {
            // The nearer end decides. The factor is 0 at the first and last sample, and 0.5
            // halfway through the closing 0.04 seconds.
            double fade = Math.Min(i / (FadeIn * Instrument.Rate), (length - 1 - i) / (FadeOut * Instrument.Rate));
            if (fade < 1)
                samples[i] *= (float)fade;
        }
        return samples[..length];
    }

    private static void Level(float[][] channels, double loudness, double seconds)
    {
        // A difference in decibels becomes a factor: measured -26 for a wanted -20 gives about 2.
        double gain = Math.Pow(10, (loudness - Loudness.Measure(channels, seconds)) / 20);
        // The peak may not pass the ceiling: at a peak of 0.6 the factor is at most 1.42, and the
        // sound stays quieter than wanted. One factor for all channels keeps their balance.
        float factor = (float)Math.Min(gain, Ceiling / channels.Max(channel => channel.Max(Math.Abs)));
        foreach (float[] channel in channels)
        {
            for (int i = 0; i < channel.Length; i++)
                channel[i] *= factor;
        }
    }
}
