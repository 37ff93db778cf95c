namespace Composer.Instruments;

/// <summary>Lets one band of frequencies through; the band may move at every sample.</summary>
internal sealed class BandFilter
{
    private double _band, _low;

    /// <param name="width">The width of the band, as a share of its centre.</param>
    public double Pass(double sample, double centre, double width)
    {
        double g = Math.Tan(Math.PI * Math.Min(centre / Instrument.Rate, 0.45));
        double high = (sample - (width + g) * _band - _low) / (1 + g * (width + g));
        double band = g * high + _band;
        double low = g * band + _low;
        (_band, _low) = (g * high + band, g * band + low);
        return band * width;
    }
}
