/*
 * Checks how language codes are brought to one form, which language the player gets, and that the
 * languages have a translation file and a real .NET culture. Codes come with a hyphen or an
 * underscore, and some are no culture names, so GetCulture maps them and falls back to en-US.
 */
using System.Globalization;
using Logic.Core;
using Logic.Machine;

namespace Logic.Tests.Core;

public sealed class LanguageManagerTests : LogicTest
{
    [Fact]
    public void The_current_language_follows_the_player()
    {
        LanguageManager.Init();
        GameEvents.LanguageChanged("de-de");
        Assert.Equal("de-de", LanguageManager.GetLangCode());
        // The code is already German, but without a player the answer is still English.
        Assert.True(LanguageManager.IsInEnglish(), "before there is a player");

        // From here on the player's own language decides, and no longer the earlier event.
        Play(new() { language = "ja_jp" });
        Assert.True(LanguageManager.IsInJapanese());
        Assert.False(LanguageManager.IsInEnglish());

        GameEvents.LanguageChanged("en_us");
        Assert.Equal("en-us", LanguageManager.GetLangCode());
        Assert.True(LanguageManager.IsInEnglish());
    }

    [Theory]
    [InlineData("de-de", "de-DE")]
    [InlineData("pt_BR", "pt-BR")]
    [InlineData("cs-cs", "cs-CZ")]
    [InlineData("no-no", "nb-NO")]
    [InlineData("tl-ph", "fil-PH")]
    [InlineData("xx-yy", "en-US")]
    [InlineData("", "en-US")]
    public void Every_language_has_a_real_culture(string code, string culture) =>
        Assert.Equal(culture, LanguageManager.GetCulture(code).Name);

    [Fact]
    public void Every_language_has_its_file_and_number_format()
    {
        foreach (var language in LanguageManager.GetAllLanguageData())
        {
            Assert.StartsWith("{", Platform.GetFileContent(Platform.GetTranslationFilePath(language.file)));
            var culture = LanguageManager.GetCulture(language.langCode);
            // .NET can make up a culture for a name it doesn't know instead of throwing, and this
            // flag gives such a one away.
            Assert.False(culture.CultureTypes.HasFlag(CultureTypes.UserCustomCulture), language.langCode);
        }
    }
}
