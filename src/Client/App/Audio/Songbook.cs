using Logic.Core;

namespace Client.App;

/// <summary>
/// Which song follows which. By day three take turns: the journey's, the one of the land where the heroes are by then, and
/// one from elsewhere. At night there are only the two that let people sleep.
/// </summary>
public static class Songbook
{
    private const int Dusk = 21, Dawn = 6;

    /// <summary>In seconds, between two songs.</summary>
    public const float ShortestSilence = 30, LongestSilence = 90;

    private static readonly uint[] _landSongs = [SoundIds.Teatime, SoundIds.Caravan, SoundIds.Snowglobe];

    /// <param name="turn">How many songs were played before.</param>
    /// <param name="land">The id of the land's zone.</param>
    /// <param name="hour">The hour of the day where the player is.</param>
    public static uint GetSong(int turn, uint land, int hour)
    {
        if (IsNight(hour))
            return turn % 2 == 0 ? SoundIds.Lullaby : SoundIds.Snowglobe;
        uint own = GetSongOf(land);
        return (turn % 3) switch
        {
            0 => SoundIds.Journey,
            1 => own,
            _ => _landSongs.Where(song => song != own).ElementAt(turn / 3 % 2),
        };
    }

    /// <summary>The song itself, or what stands in for it at night.</summary>
    public static uint AtHour(uint song, int hour) => song == SoundIds.Journey && IsNight(hour) ? SoundIds.Lullaby : song;

    private static bool IsNight(int hour) => hour is >= Dusk or < Dawn;

    private static uint GetSongOf(uint land) => land switch
    {
        4 or 5 or 8 or 9 => SoundIds.Caravan, // Marsh, dunes, coral and embers: the warm ones.
        6 or 10 or 11 or 12 => SoundIds.Snowglobe, // Peaks, clouds, moonlight and the immortals: the high ones.
        _ => SoundIds.Teatime, // Gardens and hills.
    };
}
