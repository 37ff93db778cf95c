namespace Gallery.Tests;

public sealed class TranslationTests
{
    /// <summary>All languages have the same texts, so one of them tells for all.</summary>
    [Fact]
    public void Every_text_that_any_page_looks_up_is_translated()
    {
        ClientPages.Register(Exhibits.All);

        var missing =
            from exhibit in Exhibits.All.Values
            where exhibit.Save != null
            from text in Proofreader.FindUntranslated(exhibit, new Options { Language = "de-de" })
            select $"{exhibit.Name}: {text}";

        Assert.Empty(missing);
    }
}
