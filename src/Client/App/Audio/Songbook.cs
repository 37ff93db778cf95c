using Logic.Core;

namespace Client.App;

/// <summary>
/// Which song follows which: the journey's and the one of the land where the heroes are by then take turns. At night
/// the lullaby stands in for the journey's.
/// </summary>
public static class Songbook
{
    private const int Dusk = 21, Dawn = 6;

    /// <param name="land">Its zone's id.</param>
    /// <param name="hour">Where the player is.</param>
    public static uint GetNext(uint played, uint land, int hour) =>
        played is not (SoundIds.Journey or SoundIds.Lullaby) ? AtHour(SoundIds.Journey, hour)
        : land switch
        {
            4 or 5 or 8 or 9 => SoundIds.Caravan, // Marsh, dunes, coral and embers: the warm ones.
            6 or 10 or 11 or 12 => SoundIds.Snowglobe, // Peaks, clouds, moonlight and the immortals: the high ones.
            _ => SoundIds.Teatime, // Gardens and hills.
        };

    /// <summary>The song itself, or what stands in for it at night.</summary>
    public static uint AtHour(uint song, int hour) => song == SoundIds.Journey && hour is >= Dusk or < Dawn ? SoundIds.Lullaby : song;
}
