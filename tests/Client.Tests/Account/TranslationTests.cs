using Client.Account;
using Logic.Core;
using Logic.Machine;

namespace Client.Tests.Account;

public sealed class TranslationTests : ClientTest
{
    public TranslationTests() => Platform.Install(new FileBridge(new LaunchArguments(), new HostServices()));

    [Fact]
    public void Every_language_of_the_game_has_every_text()
    {
        var texts = TranslationManager.Instance;
        string[] keys = ["Log in", "Back to {game}", "@verify_email_instructions", "@accept_terms"];
        string[] english = [.. keys.Select(texts.Get)];
        foreach (string language in LanguageManager.GetRegisteredLanguages().Skip(1))
        {
            texts.Locale = language;
            Assert.All(keys.Zip(english), text => Assert.NotEqual(text.Second, texts.Get(text.First)));
        }
    }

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
