using Logic.Content;
using Logic.Texts;

namespace Texts;

/// <summary>Every English text that players meet, with a word on where it stands.</summary>
internal static class TextCatalogue
{
    public static List<TranslatorEntry> Read()
    {
        ContentTables.Load();
        return [.. TranslatorEntry.GetAll().Where(entry => entry.HasWords).DistinctBy(entry => entry.Text)];
    }
}
