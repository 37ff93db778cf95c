using System.Text.RegularExpressions;

namespace Texts;

/// <summary>What a translation must have in common with its English text.</summary>
internal static partial class Faults
{
    /// <summary>Written without blanks between words, so none is needed at an edge.</summary>
    private static readonly string[] _withoutBlanks = ["ja_JP", "zh_CN", "zh_TW", "th_TH"];

    /// <returns>Null when nothing is wrong.</returns>
    public static string? Find(string language, string text, string translation)
    {
        if (translation.Trim().Length == 0)
            return "it is empty";
        if (!ListOf(Places(), text).SequenceEqual(ListOf(Places(), translation)))
            return $"the values differ: {string.Join(' ', ListOf(Places(), text))} in the English text";
        if (!ListOf(Tags(), text).Order().SequenceEqual(ListOf(Tags(), translation).Order()))
            return "the tags differ";
        string ignored = _withoutBlanks.Contains(language) ? " " : "";
        if (EdgesOf(text, ignored) != EdgesOf(translation, ignored))
            return "the blanks or breaks at its edges differ";
        return null;
    }

    private static IEnumerable<string> ListOf(Regex pattern, string text) => pattern.Matches(text).Select(match => match.Value);

    private static string EdgesOf(string text, string ignored)
    {
        string edges = text[..(text.Length - text.TrimStart().Length)] + "|" + text[text.TrimEnd().Length..];
        return ignored.Length == 0 ? edges : edges.Replace(ignored, "");
    }

    // A skill writes the bonus of the moment in the place of "0.1%".
    [GeneratedRegex("%s|%d|%1%|%[0-9]|\\{[0-9]\\}|0\\.1%")]
    private static partial Regex Places();

    [GeneratedRegex("</?[a-z][^>]*>")]
    private static partial Regex Tags();
}
