namespace Client.App;

/// <summary>
/// Which song follows which: the journey's and the one of the land where the heroes are by then take turns. At night
/// the lullaby stands in for the journey's.
/// </summary>
public static class Songbook
{
    public const uint Journey = 39, Teatime = 70, Caravan = 71, Snowglobe = 72, Lullaby = 73;

    private const int Dusk = 21, Dawn = 6;

    /// <param name="land">Its zone's id.</param>
    /// <param name="hour">Where the player is.</param>
    public static uint GetNext(uint played, uint land, int hour) =>
        played is not (Journey or Lullaby) ? AtHour(Journey, hour)
        : land switch
        {
            4 or 5 or 8 or 9 => Caravan, // Marsh, dunes, coral and embers: the warm ones.
            6 or 10 or 11 or 12 => Snowglobe, // Peaks, clouds, moonlight and the immortals: the high ones.
            _ => Teatime, // Gardens and hills.
        };

    /// <summary>The song itself, or what stands in for it at night.</summary>
    public static uint AtHour(uint song, int hour) => song == Journey && hour is >= Dusk or < Dawn ? Lullaby : song;
}
