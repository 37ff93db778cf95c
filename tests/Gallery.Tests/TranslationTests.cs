namespace Gallery.Tests;

public sealed class TranslationTests
{
    /// <summary>All languages have the same texts, so one of them tells for all.</summary>
    [Fact]
    public void Every_text_on_any_page_is_translated()
    {
        ClientPages.Register(Exhibits.All);

        var missing =
            from exhibit in Proofreader.Pages
            from text in Proofreader.FindUntranslated(exhibit, new Options { Language = "ru-ru" })
            select $"{exhibit.Name}: {text}";

        Assert.Empty(missing);
    }
}
