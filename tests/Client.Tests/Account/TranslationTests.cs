/*
 * Checks the translations in two ways: the other languages must differ from English in each
 * sentence, and a locale without texts of its own must fall back to the nearest one. Both tests
 * switch the locale of the shared TranslationManager.
 */
using System.Text.Json;
using Client.Account;
using Logic.Core;
using Logic.Machine;

namespace Client.Tests.Account;

public sealed class TranslationTests : ClientTest
{
    public TranslationTests() => Platform.Install(new FileBridge(new LaunchArguments(), new HostServices()));

    /// <summary>A single word can be the same in two languages.</summary>
    [Fact]
    public void Every_language_of_the_game_has_every_sentence()
    {
        var texts = TranslationManager.Instance;
        var all = JsonSerializer.Deserialize<Dictionary<string, string>>(Platform.GetFileContent("Lang/en.json"))!;
        string[] keys = [.. all.Keys.Where(key => all[key].Contains(' '))];
        // Collected before the loop changes the locale, while the texts are still English.
        string[] english = [.. keys.Select(texts.Get)];
        // Skipping one relies on English being the first registered language.
        foreach (string language in LanguageManager.GetRegisteredLanguages().Skip(1))
        {
            texts.Locale = language;
            Assert.All(keys.Zip(english), text => Assert.NotEqual(text.Second, texts.Get(text.First)));
        }
    }

    /// <summary>
    /// Underscores become hyphens, and Locale keeps what was asked for even when the words come
    /// from a fallback: "de-AT" takes German, "eo" English.
    /// </summary>
    [Theory]
    [InlineData("pt_BR", "pt-BR", "Entrar")]
    [InlineData("de-AT", "de-AT", "Anmelden")]
    [InlineData("eo", "eo", "Log in")]
    [InlineData("de-x-pirate", "de-x-pirate", "Anmelden")]
    [InlineData("", "", "Log in")]
    public void The_nearest_language_is_taken(string locale, string normal, string text)
    {
        var texts = TranslationManager.Instance;
        texts.Locale = locale;
        Assert.Equal((normal, text), (texts.Locale, texts.Get("Log in")));
        Assert.Equal("no such key", texts.Get("no such key"));
    }
}
