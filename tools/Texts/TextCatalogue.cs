using System.Text.RegularExpressions;
using Logic.Persistence;
using Logic.Texts;

namespace Texts;

/// <summary>Every English text that players meet, with a word on where it stands.</summary>
internal static partial class TextCatalogue
{
    public static List<(string Text, string Context)> Read(string root)
    {
        ContentTables.Load();
        List<(string Text, string Context)> texts = [.. TranslatorEntry.GetAll().Select(entry => (entry.Text, entry.Context))];
        texts.AddRange(ReadCode(Path.Combine(root, "src")).Select(text => (text, "written in the code")));
        return [.. texts.Where(text => text.Text.Any(char.IsLetter)).DistinctBy(text => text.Text)];
    }

    /// <summary>A few texts stand where they are used instead of in the tables.</summary>
    private static IEnumerable<string> ReadCode(string folder) =>
        from file in Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories)
        where !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}") && !file.Contains("DevConsole")
        from Match use in LocalizedLiteral().Matches(File.ReadAllText(file))
        select Regex.Unescape(use.Groups[1].Value);

    [GeneratedRegex("""Localize\("((?:[^"\\]|\\.)+)"[,)]""")]
    private static partial Regex LocalizedLiteral();
}
