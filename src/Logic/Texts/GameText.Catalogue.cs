using System.Text;
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Texts;

public readonly partial struct GameText
{
    /// <summary>Every English text of the catalogue, both of each pair included.</summary>
    public static List<string> GetAllText() => [.. _registry.Where(entry => !entry.IsInAppendix).Select(entry => entry.English)];

    /// <summary>What came after the catalogue was closed.</summary>
    internal static IEnumerable<string> GetAppendix() => _registry.Where(entry => entry.IsInAppendix).Select(entry => entry.English);

    /// <summary>Texts that differ at most in case and in the white space around them, by what they have in common.</summary>
    public static Dictionary<string, List<string>> FindLazyDupes() => GetAllText()
        .GroupBy(text => text.Trim().ToLowerInvariant())
        .Where(group => group.Count() > 1)
        .ToDictionary(group => group.Key, group => group.ToList());

    /// <summary>Everything that can be translated, with the translations at hand, for the translators.</summary>
    public static string TextToCSV() => TextToCSV(LanguageManager.GetRegisteredLanguages());

    private static string TextToCSV(string[] langs)
    {
        var entries = TranslatorEntry.GetAll();
        List<StringBuilder> lines = [.. entries.Select(entry => new StringBuilder(EscapeCell(entry.Text)).Append(',').Append(entry.Context))];
        try
        {
            foreach (string lang in langs)
            {
                Localizer.LoadJSONTranslation(lang);
                for (int i = 0; i < entries.Count; i++)
                    lines[i].Append(',').Append(EscapeCell(Localizer.GetTranslation(entries[i].Text, "")));
            }
        }
        finally
        {
            Localizer.LoadJSONTranslation(Controllers.userDataController.GetLanguage());
        }
        string header = string.Join(',', ["Entry", "Context", .. langs]);
        return string.Join('\n', [header, .. lines]);
    }

    /// <summary>Makes edges and breaks visible, which translators must keep.</summary>
    private static string EscapeCell(string text)
    {
        text = text.Replace("\n", "[br]").Replace("\t", "[tab]");
        string core = text.Trim(' ');
        if (core.Length > 0)
        {
            int before = text.Length - text.TrimStart(' ').Length;
            int after = text.Length - text.TrimEnd(' ').Length;
            text = string.Concat(Enumerable.Repeat("[nbsp]", before)) + core + string.Concat(Enumerable.Repeat("[nbsp]", after));
        }
        return text.IndexOfAny(['"', ',']) < 0 ? text : $"\"{text.Replace("\"", "\"\"")}\"";
    }
}
