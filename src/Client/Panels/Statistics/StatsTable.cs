/*
 * Turns the saved history into rows for the table and into comma-separated text. GetAscensions and
 * GetTranscensions sort the saved entries by id and format each into a StatsTableRow; CreateCSV
 * takes such rows, and its flag must match the method they came from, since it chooses the
 * columns.
 */
using Logic.Core;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The rows of a history in the order in which they were played, and the same for spreadsheets.</summary>
static class StatsTable
{
    /// <summary>
    /// Without a current transcension the list is empty. The gain is the difference between souls
    /// at the end and at the start, and the last field stays blank because ascensions have no such
    /// column.
    /// </summary>
    public static List<StatsTableRow> GetAscensions(StatsModel stats) =>
    [
        .. (stats.currentTranscension?.ascensions.Values ?? Enumerable.Empty<AscensionModel>())
            .OrderBy(ascension => ascension.id)
            .Select(ascension => new StatsTableRow(
                ascension.id, GetDuration(ascension.startTime, ascension.endTime), ascension.highestZoneEver,
                NumericFuncs.Shorten(Read(ascension.heroSoulsEnd) - Read(ascension.heroSoulsStart)), "")),
    ];

    public static List<StatsTableRow> GetTranscensions(StatsModel stats) =>
    [
        .. stats.transcensions.Values
            .OrderBy(transcension => transcension.id)
            .Select(transcension => new StatsTableRow(
                transcension.id, GetDuration(transcension.startTime, transcension.endTime), transcension.highestZoneEver,
                NumericFuncs.Shorten(Read(transcension.heroSoulsGained)), NumberText.Of(transcension.numAscensions))),
    ];

    /// <summary>A line for the headings and one for each row, each with its end. No field holds a comma of its own.</summary>
    public static string CreateCSV(List<StatsTableRow> rows, bool isTranscensions)
    {
        // The number of headings also decides how many fields are written: four for ascensions,
        // which cuts off the blank fifth field, and five for transcensions.
        GameText[] headings = isTranscensions
            ? [TTexts.transcension_pound, DTexts.duration_hms, HTexts.HZE, HTexts.hs_gained, ATexts.ascensions]
            : [ATexts.ascension_pound, DTexts.duration_hms, HTexts.HZE, HTexts.hs_gained];
        return WriteLine(headings.Select(heading => heading.Localize())) + string.Concat(rows.Select(row =>
        {
            string[] fields = [row.Id.ToString(), row.Duration, row.HighestZone.ToString(), row.HeroSouls, row.Ascensions];
            return WriteLine(fields.Take(headings.Length));
        }));
    }

    /// <summary>
    /// Commas inside a field are removed, so 1,234 becomes 1234 and can't be split into two
    /// columns.
    /// </summary>
    private static string WriteLine(IEnumerable<string> fields) => string.Join(',', fields.Select(field => field.Replace(",", ""))) + "\n";

    /// <summary>
    /// An end before the start counts as no time: start 5000 and end 0 give 0, not -5000.
    /// </summary>
    private static string GetDuration(long start, long end) => TimeFormatter.FormatTimeMS(Math.Max(end - start, 0));

    /// <summary>
    /// A missing or empty number counts as 0, so the text is parsed just when there is some.
    /// </summary>
    private static BigNumber Read(string? number) => string.IsNullOrEmpty(number) ? 0 : new BigNumber(number);
}
