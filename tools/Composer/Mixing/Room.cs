using Composer.Instruments;

namespace Composer.Mixing;

/// <summary>A small wooden room: eight echoes that feed each other until they blur.</summary>
internal sealed class Room
{
    private const double Seconds = 1.1;
    private const double Softness = 0.35;

    // Samples; without a common divisor, so that no echo falls on another. Left and right in turn, and in this order both
    // answer the songs equally loud.
    private static readonly int[] Lengths = [1523, 1123, 1999, 1327, 2239, 1753, 2851, 2521];

    private readonly double[][] _echoes = [.. Lengths.Select(length => new double[length])];
    private readonly double[] _heard = new double[Lengths.Length];
    private int _time;

    public void Answer(float[] samples, float[] left, float[] right)
    {
        for (int i = 0; i < samples.Length; i++)
        {
            var (l, r) = Step(samples[i]);
            left[i] += (float)l;
            right[i] += (float)r;
        }
    }

    private (double Left, double Right) Step(double sample)
    {
        double sum = 0, left = 0, right = 0;
        for (int line = 0; line < Lengths.Length; line++)
        {
            _heard[line] += (1 - Softness) * (_echoes[line][_time % Lengths[line]] - _heard[line]);
            sum += _heard[line];
            if (line % 2 == 0)
                left += _heard[line];
            else
                right += _heard[line];
        }
        for (int line = 0; line < Lengths.Length; line++)
        {
            double loss = Math.Pow(0.001, Lengths[line] / (Seconds * Instrument.Rate));
            _echoes[line][_time % Lengths[line]] = sample + loss * (_heard[line] - 2 * sum / Lengths.Length);
        }
        _time++;
        return (left / 2, right / 2);
    }
}
