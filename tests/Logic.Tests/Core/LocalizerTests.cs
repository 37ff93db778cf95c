/*
 * Checks how texts are looked up, filled with values and switched between languages, and how
 * compiled catalogues are read. The constructor registers English and German under content names,
 * and a test puts JSON into Machine.Content under such a name before LoadJSONTranslation reads it.
 * Results are then read through StringFuncs.Localize or the generated text classes. The binary
 * reader is tested apart from this, with a real temporary file whose bytes Compile lays out.
 */
using System.Text;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Tests.Core;

public sealed class LocalizerTests : LogicTest
{
    public LocalizerTests()
    {
        Localizer.RegisterLocalizationFile("en-us", "english");
        Localizer.RegisterLocalizationFile("de-de", "german");
        // English gets empty content on purpose: it must still be offered and still be loadable,
        // because the source texts themselves are English.
        Machine.Content["english"] = "";
    }

    /// <summary>
    /// Values fill the placeholders from left to right, and an inserted value is not scanned again,
    /// so a player called "%d" stays "%d". Placeholders without a value remain, surplus values are
    /// dropped, "%%" is left as it stands, and null becomes an empty text. A lone null in the test
    /// data can arrive as a null array, which the fallback turns back into one null value.
    /// </summary>
    [Theory]
    [InlineData("Hire %s for %d", "Hire Bob for 5", "Bob", 5)]
    [InlineData("Hire %s for %d", "Hire %d for 5", "%d", 5)] // a player may be called like this
    [InlineData("%s and %s", "A and %s", "A")]
    [InlineData("Gold", "Gold", 1, 2, 3)]
    [InlineData("%s%% of %s%", "0.5%% of 1.5%", 0.5, 1.5f)]
    [InlineData("[%s]", "[]", null)]
    public void Values_take_the_places_of_the_text_in_order(string text, string expected, params object?[]? values) =>
        Assert.Equal(expected, StringFuncs.Localize(text, values ?? [null]));

    [Fact]
    public void Texts_and_large_numbers_are_written_as_the_player_reads_them()
    {
        // The pattern is looked up as a whole before its values go in: "%s: %s" becomes "%s = %s",
        // then "Geld" and the number take the two places.
        Machine.Content["german"] = """{ "Gold": "Geld", "%s: %s": "%s = %s" }""";
        Localizer.LoadJSONTranslation("de-de");

        Assert.Equal("Geld = 1.5e20", StringFuncs.Localize("%s: %s", GTexts.gold, new BigNumber("1.5e20")));
    }

    [Fact]
    public void Only_languages_with_texts_are_offered()
    {
        // An empty JSON object counts as having no texts, so French is registered but not offered.
        // "de-AT" then finds "de-de" by its language part, while "fr-CA" finds nothing.
        Localizer.RegisterLocalizationFile("fr-fr", "french");
        Machine.Content["german"] = """{ "Gold": "Geld" }""";
        Machine.Content["french"] = "{}\n";

        Assert.Equal(["en-us", "de-de"], LanguageManager.GetSpokenLanguages().Select(language => language.langCode));
        Assert.Equal("de-de", LanguageManager.FindSpoken("de-AT"));
        Assert.Null(LanguageManager.FindSpoken("fr-CA"));
    }

    [Theory]
    [InlineData("Click to attack. Clicking Clickables gives CPS", "Tap to attack. Tapping Tappables gives TPS")]
    [InlineData("clicker", "tapper")]
    [InlineData("Auto Zararid", "Auto Tapper")]
    public void Touch_displays_speak_of_tapping(string text, string tapWording)
    {
        Assert.Equal(text, StringFuncs.Localize(text));

        Machine.Display = DisplayKind.Phone;
        // Both wordings are keys here, so the result shows which one was looked up. "Maus" would
        // mean that the translation was sought before clicking was reworded to tapping.
        Machine.Content["german"] = $$"""{ "{{text}}": "Maus", "{{tapWording}}": "Finger" }""";
        Assert.Equal(tapWording, StringFuncs.Localize(text));
        Localizer.LoadJSONTranslation("de-de");
        Assert.Equal("Finger", StringFuncs.Localize(text));
    }

    /// <summary>
    /// Case and underscores are evened out before the code is compared, so "DE_de" finds "de-de".
    /// Empty, null and unregistered codes fall back to English instead of failing.
    /// </summary>
    [Theory]
    [InlineData("", "en-us")]
    [InlineData(null, "en-us")]
    [InlineData("DE_de", "de-de")]
    [InlineData("xx-yy", "en-us")]
    public void Codes_without_a_file_mean_English(string? code, string expected) =>
        Assert.Equal(expected, Localizer.ValidateLanguage(code));

    [Fact]
    public void Another_language_leaves_nothing_of_the_one_before()
    {
        // A null translation falls back to the source text, and an empty key is not kept as a
        // translation.
        Machine.Content["german"] = """{ "Yes": "Ja", "No": null, "": "x" }""";
        Localizer.LoadJSONTranslation("de_DE");
        Assert.Equal("Ja", YTexts.yes);
        Assert.Equal("No", NTexts.no);
        Assert.False(Localizer.HasTranslation(""));

        // Loading the empty English content has to clear the German entries, or "Ja" would survive
        // the change.
        Localizer.LoadJSONTranslation("en-us");
        Assert.Equal("Yes", YTexts.yes);
    }

    [Fact]
    public void Compiled_catalogues_are_read_and_cut_ones_refused()
    {
        string path = Path.GetTempFileName();
        try
        {
            // The entry with an empty source carries information about the catalogue and must not
            // end up among the translations. Its lines are split at the colon: names become lower
            // case, the space after the colon stays, and a line without a colon, such as "more",
            // continues the value before it.
            byte[] catalogue = Compile(("", "Language: de\nPlural: 2\nmore"), ("Yes", "Ja"));
            File.WriteAllBytes(path, catalogue);
            Dictionary<string, string?> translations = [];
            Dictionary<string, string> information = [];
            new BinaryLocalizationReader().Read(path, translations, information);
            Assert.Equal("Ja", Assert.Single(translations).Value);
            Assert.Equal((" de", " 2\nmore"), (information["language"], information["plural"]));

            // The cut takes just the zero byte that closes "Ja". The text itself is still whole,
            // yet the reader has to refuse the file.
            File.WriteAllBytes(path, catalogue[..^1]);
            Assert.Throws<InvalidDataException>(() => new BinaryLocalizationReader().Read(path, [], []));
        }
        finally
        {
            File.Delete(path);
        }
    }

    /// <summary>
    /// Builds a catalogue in memory: a header of five words, a table for the sources, one for the
    /// targets, then the texts. A table row is a length and an offset, 8 bytes together, so two
    /// entries give 16 bytes per table and texts that start at 20 + 32 = 52.
    /// </summary>
    private static byte[] Compile(params (string Source, string Target)[] entries)
    {
        const int headerSize = 20;
        int tableSize = 8 * entries.Length;
        using var tables = new MemoryStream();
        using var texts = new MemoryStream();
        var writer = new BinaryWriter(tables);
        // The marker does not fit a signed int, hence the unchecked cast. The last two words are
        // the offsets of the source and target tables, 20 and 36 for two entries.
        foreach (int word in (int[])[unchecked((int)0x950412de), 0, entries.Length, headerSize, headerSize + tableSize])
            writer.Write(word);
        // Sources have to come before targets, since the rows are written in one run and the first
        // half of them forms the source table.
        foreach (string text in entries.Select(entry => entry.Source).Concat(entries.Select(entry => entry.Target)))
        {
            byte[] bytes = Encoding.UTF8.GetBytes(text);
            writer.Write(bytes.Length);
            // The offset is taken before the text is appended, so it points at the first byte of
            // the text. The length written before it leaves out the closing zero.
            writer.Write(headerSize + (2 * tableSize) + (int)texts.Length);
            texts.Write(bytes);
            texts.WriteByte(0);
        }
        return [.. tables.ToArray(), .. texts.ToArray()];
    }
}
