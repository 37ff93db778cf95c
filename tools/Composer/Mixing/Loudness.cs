/*
 * Weights each channel, adds the squares of all channels sample by sample, and finds the loudest
 * window in that sum. No channel may be longer than the first, which sets the size of the energy
 * array.
 */
using Composer.Instruments;

namespace Composer.Mixing;

/// <summary>How loud samples seem to an ear, which hardly hears the deepest tones (the weighting of ITU-R BS.1770).</summary>
internal static class Loudness
{
    private const double Offset = -0.691;

    /// <summary>In decibels below full scale: the loudest stretch of this many seconds.</summary>
    public static double Measure(float[][] channels, double seconds)
    {
        int window = (int)(seconds * Instrument.Rate);
        double[] energy = new double[channels[0].Length];
        foreach (float[] channel in channels)
            AddEnergy(channel, energy);
        double sum = 0, loudest = 0;
        for (int i = 0; i < energy.Length; i++)
        {
            sum += energy[i];
            // Drops the sample that leaves the window: with a window of 3, index 3 takes out index
            // 0.
            if (i >= window)
                sum -= energy[i - window];
            loudest = Math.Max(loudest, sum);
        }
        // Sounds shorter than the window are still divided by all of it and so measure quieter;
        // pure silence gives negative infinity.
        return Offset + 10 * Math.Log10(loudest / window);
    }

    private static void AddEnergy(float[] samples, double[] energy)
    {
        // These coefficients belong to 48000 samples a second, so another Instrument.Rate needs
        // others. Both filters remember earlier samples, so each channel gets new ones.
        var head = new Weight(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585);
        var depth = new Weight(1, -2, 1, -1.99004745483398, 0.99007225036621);
        for (int i = 0; i < samples.Length; i++)
        {
            double heard = depth.Pass(head.Pass(samples[i]));
            energy[i] += heard * heard;
        }
    }

    private sealed class Weight(double b0, double b1, double b2, double a1, double a2)
    {
        private double _first, _second;

        public double Pass(double sample)
        {
            double result = b0 * sample + _first;
            _first = b1 * sample - a1 * result + _second;
            _second = b2 * sample - a2 * result;
            return result;
        }
    }
}
