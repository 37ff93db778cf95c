using Logic.Persistence;
using Logic.Texts;

namespace Texts;

/// <summary>Every English text that players meet, with a word on where it stands.</summary>
internal static class TextCatalogue
{
    private static readonly string[] _jokes = ["Achievement flavor text", "Ancient flavor text", "Hero description"];

    public static List<(string Text, string Context)> Read()
    {
        ContentTables.Load();
        return [.. TranslatorEntry.GetAll().Select(entry => (entry.Text, entry.Context))
            .Where(entry => entry.Text.Any(char.IsLetter)).DistinctBy(entry => entry.Text)];
    }

    /// <summary>Jokes are shown in English only, so nobody needs to translate them.</summary>
    public static bool IsJoke(string context) => _jokes.Any(context.StartsWith);
}
