using Composer.Scores;

namespace Composer.Instruments;

/// <summary>A string: a short noise runs round and loses its edge at every turn.</summary>
internal sealed class Plucked : Instrument
{
    private const int Longest = 4096;
    private const double Softness = 0.35;

    /// <summary>The time until the string is still.</summary>
    public double Seconds { get; init; } = 2.5;

    /// <summary>0 is a thumb, 1 a nail.</summary>
    public double Edge { get; init; } = 0.25;

    protected override void Sound(Note note, float[] samples, Noise noise)
    {
        double[] turn = new double[Longest];
        double frequency = note.Frequency;
        double pick = 0, previous = 0, rest = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            double time = i / (double)Rate;
            double period = Rate / (frequency * note.Slide(time));
            if (i < period)
                pick += Edge * note.Strength * (noise.Next() - pick);
            else
                pick = 0;
            double back = Look(turn, i - period + Softness);
            double loss = Math.Pow(0.001, period / (Seconds * Rate));
            turn[i % Longest] = pick + loss * ((1 - Softness) * back + Softness * previous);
            previous = back;
            // A string swings about its rest, wherever the pick has left it.
            rest += 0.002 * (turn[i % Longest] - rest);
            samples[i] = (float)(turn[i % Longest] - rest);
        }
    }

    /// <summary>Reads between samples with a curve through four of them, which keeps high tones bright and in tune.</summary>
    private static double Look(double[] turn, double at)
    {
        int i = (int)Math.Floor(at);
        if (i < 1)
            return 0;
        double x = at - i;
        double a = turn[(i - 1) % Longest], b = turn[i % Longest], c = turn[(i + 1) % Longest], d = turn[(i + 2) % Longest];
        return -x * (x - 1) * (x - 2) / 6 * a + (x + 1) * (x - 1) * (x - 2) / 2 * b
            - (x + 1) * x * (x - 2) / 2 * c + (x + 1) * x * (x - 1) / 6 * d;
    }
}
