/*
 * Turns the recorded runs into text. ShowStats takes the transcensions by ascending id and
 * flattens each into its own lines followed by those of its ascensions, also by id, then writes
 * them as one log entry. It only reads the model, so figures of the current run are as old as the
 * last UpdateStats.
 */
using Logic.Core;
using Logic.Saves;

namespace Logic.Gameplay;

public sealed partial class StatsController
{
    /// <summary>Writes the history to the log.</summary>
    public void ShowStats() => Log.Write(string.Join('\n', _model.transcensions.Values
        .OrderBy(transcension => transcension.id)
        .SelectMany(Describe)));

    private static IEnumerable<string> Describe(TranscensionModel transcension) =>
    [
        $"---------------------\n[[[transcension #]]] {transcension.id}",
        DescribeDuration(transcension.startTime, transcension.endTime),
        $"hze {transcension.highestZoneEver}",
        $"hs gained {new BigNumber(transcension.heroSoulsGained!)}",
        .. transcension.ascensions.Values.OrderBy(ascension => ascension.id).SelectMany(Describe),
    ];

    /// <summary>
    /// The counts are stored as strings and must become BigNumbers before subtracting: "10" at the
    /// start and "25" at the end give 15.
    /// </summary>
    private static IEnumerable<string> Describe(AscensionModel ascension) =>
    [
        $"<<<<ascension #>>> {ascension.id}",
        DescribeDuration(ascension.startTime, ascension.endTime),
        $"hze {ascension.highestZoneEver}",
        $"hs start {ascension.heroSoulsStart}",
        $"hs end {ascension.heroSoulsEnd}",
        $"hs gained {new BigNumber(ascension.heroSoulsEnd!) - new BigNumber(ascension.heroSoulsStart!)}",
    ];

    /// <summary>
    /// An end before the start counts as no time at all: 5000 to 3000 gives 0, not -2000.
    /// </summary>
    private static string DescribeDuration(long start, long end) =>
        "duration " + TimeFormatter.FormatTimeMS(Math.Max(end - start, 0));
}
