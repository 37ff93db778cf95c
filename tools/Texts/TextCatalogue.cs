using Logic.Persistence;
using Logic.Texts;

namespace Texts;

/// <summary>Every English text that players meet, with a word on where it stands.</summary>
internal static class TextCatalogue
{
    public static List<(string Text, string Context)> Read()
    {
        ContentTables.Load();
        return [.. TranslatorEntry.GetAll().Select(entry => (entry.Text, entry.Context))
            .Where(entry => entry.Text.Any(char.IsLetter)).DistinctBy(entry => entry.Text)];
    }
}
