using Logic.Texts;

namespace Texts;

/// <summary>
/// Carries texts to translators and back. A batch is a file with a text a line: number, English text, context and today's
/// translation. Its answer lies beside it, ".done" before the ending: number and translation. Tabs stand between them, \n for
/// a break.
/// </summary>
internal static class Batches
{
    private const int Size = 200;

    /// <param name="isReview">Whether to write all texts, to be read again, instead of those without a translation.</param>
    /// <returns>How many texts there are.</returns>
    public static int Write(Translation language, List<TranslatorEntry> catalogue, string folder, bool isReview)
    {
        Directory.CreateDirectory(folder);
        var texts = catalogue.Where(text => isReview || language.Find(text.Text) == null).ToList();
        int number = 0;
        foreach (var batch in texts.Chunk(Size))
        {
            File.WriteAllLines(Path.Combine(folder, $"{language.Language}-{number / Size + 1:00}.txt"),
                batch.Select(text => $"{++number}\t{Escape(text.Text)}\t{text.Context}\t{Escape(language.Find(text.Text) ?? "")}"));
        }
        return texts.Count;
    }

    /// <returns>What is wrong with the answers; all others are in the language's file now.</returns>
    public static List<string> Read(Translation language, string folder)
    {
        var faults = new List<string>();
        foreach (string batch in Directory.EnumerateFiles(folder, $"{language.Language}-*.txt").Where(file => !file.Contains(".done")).Order())
        {
            string answers = Path.ChangeExtension(batch, ".done.txt");
            if (!File.Exists(answers))
                continue;
            var translations = ReadLines(answers);
            foreach (var (number, text) in ReadLines(batch))
            {
                string? translation = translations.GetValueOrDefault(number) ?? language.Find(text);
                string? fault = translation == null ? "it is missing" : Faults.Find(language.Language, text, translation);
                if (fault == null)
                    language.Set(text, translation!);
                else
                    faults.Add($"{Path.GetFileName(answers)}: {number}: {fault}: {Escape(text)}");
            }
        }
        return faults;
    }

    private static Dictionary<string, string> ReadLines(string file) =>
        File.ReadLines(file).Select(line => line.Split('\t')).Where(fields => fields.Length > 1)
            .DistinctBy(fields => fields[0]).ToDictionary(fields => fields[0], fields => Unescape(fields[1]));

    private static string Escape(string text) => text.Replace("\t", "\\t").Replace("\n", "\\n");
    private static string Unescape(string text) => text.Replace("\\n", "\n").Replace("\\t", "\t");
}
