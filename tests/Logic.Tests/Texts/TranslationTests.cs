/*
 * Compares each language's translation file with the texts translators are given. A fault is a key
 * that belongs to no text, or a translation whose placeholders differ from those of its key, since
 * values would then be filled in wrongly.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Tests.Texts;

public sealed partial class TranslationTests : LogicTest
{
    [Fact]
    public void Every_translation_belongs_to_a_text_and_keeps_its_places()
    {
        var texts = TranslatorEntry.GetAll().Select(entry => entry.Text).ToHashSet();

        var faults =
            from language in LanguageManager.GetAllLanguageData()
            let json = Platform.GetFileContent(Platform.GetTranslationFilePath(language.file))
            from translation in JsonSerializer.Deserialize<Dictionary<string, string>>(json)!
            where !texts.Contains(translation.Key) || GetPlaces(translation.Key) != GetPlaces(translation.Value)
            select $"{language.file}: {translation}";

        Assert.Empty(faults);
    }

    /// <summary>
    /// Strings the placeholders together in the order they appear: "%s of %d" gives "%s%d", and a
    /// translation that turns them round gives "%d%s" and counts as a fault.
    /// </summary>
    private static string GetPlaces(string text) => string.Concat(Places().Matches(text).Select(place => place.Value));

    [GeneratedRegex("%[sd1]")]
    private static partial Regex Places();
}
