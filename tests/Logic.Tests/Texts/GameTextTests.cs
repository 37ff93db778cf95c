/*
 * Guards the catalogue of game texts and what is made from it: the wording for each display,
 * coloured text, the table for translators and the translations. Texts are reached through classes
 * such as ATexts and CTexts and turn into words when they are localized, depending on
 * Machine.Display and the player's language. Several checks compare with the real content, so
 * adding or changing a text can mean changing the expected values here.
 */
using Logic.Content;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Tests.Texts;

public sealed class GameTextTests : LogicTest
{
    [Fact]
    public void The_catalogue_stands_in_its_order()
    {
        var all = GameText.GetAllText();
        // An exact count, so a text added or removed by accident is noticed; whoever does it on
        // purpose changes the number.
        Assert.Equal(1217, all.Count);
        Assert.Equal("a new mercenary", default(GameText));
        // Filtering the catalogue by these texts keeps the catalogue's order, so the comparison
        // fails if two are swapped, one is missing or one comes twice.
        string[] inOrder = ["a new mercenary", "A #", "Back up now", "Cancel", "d", "Yay!", "ZERO DAMAGE"];
        Assert.Equal(inOrder, all.Where(inOrder.Contains));
    }

    [Fact]
    public void Each_display_gets_its_wording()
    {
        // Fetched before the display changes and used after it: the wording must be chosen in
        // Localize, not when the text is fetched. The desktop wording has no place for the name
        // and drops it.
        var question = ATexts.are_you_sure_you_would_like_to_kick_this_member;
        Assert.Equal("Are you sure you would like to kick this member?", question.Localize("Bob"));

        Machine.Display = DisplayKind.Phone;
        Assert.Equal("You are going to kick\nBob\nfrom the clan. Are you sure?", question.Localize("Bob"));
        Assert.Equal("Tap Damage: 5", CTexts.click_damage_s.Localize(5));
    }

    /// <summary>
    /// The number 0xFF00 has just four hex digits and must be padded to 00FF00 to be a valid
    /// colour.
    /// </summary>
    [Theory]
    [InlineData(0xFF00, "<color=#00FF00>Gold</color>")]
    public void A_color_wraps_the_text(int rgb, string expected)
    {
        Assert.Equal(expected, GTexts.gold.Colorize(rgb));
        Assert.Equal(expected, GTexts.gold.Colorize("00FF00"));
    }

    [Fact]
    public void Texts_that_differ_only_in_case_or_edges_are_known()
    {
        var dupes = GameText.FindLazyDupes();
        // Sorted because the order of the keys is not part of the promise. A new text that nearly
        // repeats another one makes this list fail.
        Assert.Equal(
            ["%s rubies", "buy", "claim", "free", "hero souls", "idle", "lvl", "rubies", "transcensions"],
            dupes.Keys.Order(StringComparer.Ordinal));
        Assert.All(dupes.Values, group => Assert.Equal(2, group.Count));
    }

    [Fact]
    public void Translators_get_every_text_with_its_translations()
    {
        Play(new() { language = "de-de" });
        foreach (var language in LanguageManager.GetAllLanguageData())
            Localizer.RegisterLocalizationFile(language.langCode, Platform.GetTranslationFilePath(language.file));

        // Line breaks inside texts are written as [br], so splitting at line ends gives one line
        // for each entry.
        string[] lines = GameText.TextToCSV().Split('\n');

        Assert.StartsWith("Entry,Context,en-us,zh-cn,", lines[0]);
        // The variants for phones must come after the ordinary texts, so none may show up in the
        // 1,216 lines that follow the heading.
        Assert.All(lines.Skip(1).Take(GameText.GetAllText().Count - 1), line => Assert.DoesNotContain("mobile variant", line));
        Assert.Contains(lines, line => line.StartsWith("[nbsp]Relics!,,"));
        Assert.Contains(lines, line => line.StartsWith("[br]Hotkey:[nbsp],,") && line.Contains(",[br]Taste:[nbsp],"));
        // The text itself has quotation marks: each is doubled and the whole is quoted once more,
        // as CSV asks.
        Assert.Contains(lines, line => line.StartsWith("\"\"\"Ascended.\"\"\",,"));
        Assert.Contains(lines, line => line.StartsWith("Tap Damage: %s,,")); // known as a text of its own
        Assert.Contains(lines, line => line.StartsWith("Taps: %s,(mobile variant),"));
        Assert.Contains(lines, line => line.Contains(",Hero name,"));
        Assert.Equal("Ja", YTexts.yes); // the player's language is back
    }

    /// <summary>Many names show only in tooltips or late in the game. One language tells for all.</summary>
    [Fact]
    public void Every_text_has_its_translation()
    {
        ContentTables.Load();
        Localizer.RegisterLocalizationFile("ru-ru", Platform.GetTranslationFilePath("ru_RU"));
        Localizer.LoadJSONTranslation("ru-ru");

        // Entries without words and jokes may stay untranslated. Selecting the text makes a
        // failure name what is missing.
        var missing =
            from entry in TranslatorEntry.GetAll()
            where entry.HasWords && !entry.IsJoke && !Localizer.HasTranslation(entry.Text)
            select entry.Text;

        Assert.Empty(missing);
    }
}
