/*
 * Reads the score files in the Scores folder, renders each score to an .ogg file and collects one
 * row of JSON for it. The rows are written to sounds.json only after all scores have succeeded, so
 * a reported fault leaves the former table in place, though sound files may already be replaced.
 * The exit code is 1 after a reported fault, otherwise 0.
 */
using System.Text.Json;
using Composer.Instruments;
using Composer.Mixing;
using Composer.Scores;

// Plays every score of the game and writes its sounds, with a table of them.

// Not any quality will do: the encoder spoils mono from 0.2 to 0.7, and stereo from 0.7.
const float SongQuality = 0.1f, EffectQuality = 0.8f;

string folder = args.Length > 0 ? args[0] : Path.Combine("content", "Audio");
string scores = Path.Combine(folder, "Scores");
if (!Directory.Exists(scores))
{
    Console.Error.WriteLine($"There is no folder {Path.GetFullPath(scores)}. Start from the project's root, or name the folder of the sounds.");
    return 1;
}

// Sorted by id, whatever file a score comes from. Add throws an ArgumentException for an id used
// twice, which is reported below like other mistakes in a score.
var rows = new SortedDictionary<uint, string>();
foreach (string file in Directory.GetFiles(scores, "*.json").Order(StringComparer.Ordinal))
{
    try
    {
        foreach (var score in Score.Read(file))
            rows.Add(score.Id, Render(score));
    }
    catch (Exception fault) when (fault.GetBaseException() is FormatException or JsonException or KeyNotFoundException or ArgumentException)
    {
        // Exceptions from the parallel mixing arrive wrapped in an AggregateException; the base
        // exception holds the message that helps.
        Console.Error.WriteLine($"{file}: {fault.GetBaseException().Message}");
        return 1;
    }
}
File.WriteAllText(Path.Combine(folder, "sounds.json"), $"[\n{string.Join(",\n", rows.Values)}\n]\n");
return 0;

string Render(Score score)
{
    float[][] channels = Studio.Record(score);
    OggFile.Write(Path.Combine(folder, score.Name + ".ogg"), channels, score.Song == null ? EffectQuality : SongQuality);
    double seconds = channels[0].Length / (double)Instrument.Rate;
    // Measured over the same span that Studio levelled by, so the printed figure can be compared
    // with the target.
    double loudness = Loudness.Measure(channels, score.Song?.Length ?? Studio.Glance);
    float peak = channels.Max(channel => channel.Max(Math.Abs));
    Console.WriteLine(FormattableString.Invariant($"{score.Id,4}  {score.Name,-14} {seconds,7:0.00} s  {loudness,6:0.0} dB  peak {peak:0.00}"));
    // With two dollar signs only double braces insert a value; single ones are the JSON's own.
    // Invariant formatting keeps the decimal point.
    return FormattableString.Invariant($$"""  {"id": {{score.Id}}, "name": "{{score.Name}}", "file": "{{score.Name}}.ogg", "category": "{{score.Category}}", "seconds": {{seconds:0.00}}}""");
}
