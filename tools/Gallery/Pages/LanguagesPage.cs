/*
 * Lays out one card for each language, with its code and a sentence, to show whether the fonts
 * cover the letters. Build goes through the table in order and compares each code with the chosen
 * language; Greeting makes the card and hands the language on to the font.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Gallery.Pages;

/// <summary>The same words in every language of the game. The one asked for with --language is marked.</summary>
static class LanguagesPage
{
    /// <summary>
    /// The sentences are picked for their letters, not their meaning: accents, right-to-left
    /// Arabic, joined Hindi signs. The Thai one has zero-width spaces between its words, as Thai is
    /// written without gaps. Korean, Japanese and both Chinese lines end in the same two Han
    /// letters, so that their shapes can be compared; keep these alike.
    /// </summary>
    private static readonly (string Language, string Text)[] _greetings =
    [
        ("en-us", "The dragon brews tea for 12 clouds."),
        ("de-de", "Fünf Drachen übten süße Flötentöne."),
        ("fr-fr", "Où est l’œuf du dragon ? Çà et là."),
        ("es-es", "¿Qué bebe el dragón? ¡Té con piñones!"),
        ("it-it", "Il drago è già lì, perché ha più tè."),
        ("pt-br", "O dragão não põe açúcar no chá."),
        ("nl-nl", "De draak drinkt thee vóór het ijs."),
        ("sv-se", "Draken får te på ön, säger älgen."),
        ("no-no", "Dragen får te på øya i kveld."),
        ("pl-pl", "Smok pije źródlaną herbatę, żółw śpi."),
        ("cs-cs", "Příliš žluťoučký kůň pil s drakem čaj."),
        ("hu-hu", "Őrült sárkány főz tüzes teát."),
        ("ro-ro", "Dragonul își bea ceaiul în grădină."),
        ("tr-tr", "Işıl ışıl ejderha çay içiyor, değil mi?"),
        ("vi-vn", "Con rồng uống trà dưới những đám mây."),
        ("id-id", "Naga minum teh di atas awan."),
        ("tl-ph", "Umiinom ng tsaa ang dragon."),
        ("ru-ru", "Съешь ещё этих мягких булок, дракон."),
        ("ar-sa", "قفز التنين فوق 12 سحابة ثم شرب الشاي."),
        ("hi-in", "अजगर ने 12 बादलों के लिए चाय बनाई।"),
        ("th-th", "มังกร\u200Bชง\u200Bชา\u200Bที่\u200Bน้ำตก ผู้\u200Bนั้น\u200Bยิ้ม"),
        ("ko-kr", "용이 구름 12개를 위해 차를 끓인다. 直骨"),
        ("ja-jp", "竜が12の雲にお茶をいれる。直骨"),
        ("zh-cn", "龙为12朵云泡茶。直骨"),
        ("zh-tw", "龍為12朵雲泡茶。直骨"),
    ];

    /// <summary>
    /// The chosen language is matched as a prefix without regard to case: "de" marks de-de, and
    /// "zh" marks both Chinese cards. The 25 cards take 13 rows in two columns, 13 * 35 + 12 * 5 =
    /// 515 pixels high.
    /// </summary>
    public static SceneObject Build(string chosen) => Sheet.Page("Languages", "The font is found letter by letter, the shape of Han letters by the language.",
        new SceneObject("Greetings", new Grid { Columns = 2, Cell = new(0, 35), Spacing = 12, RowSpacing = 5 })
        {
            Box = { Grow = 1 },
            Children = { _greetings.Select(greeting => Greeting(greeting.Language, greeting.Text, greeting.Language.StartsWith(chosen, StringComparison.OrdinalIgnoreCase))) },
        });

    /// <summary>
    /// The language goes into the font as well as the label, because one code point can need a
    /// different shape in Japanese than in Chinese. The fixed width of the code lets all sentences
    /// start at the same place.
    /// </summary>
    private static SceneObject Greeting(string language, string text, bool isChosen) =>
        new(language, new Shape { Color = isChosen ? Sheet.Gold.WithAlpha(0x50) : Sheet.Card, Radius = 6 }, new Row { Padding = new Edges(12, 2), Spacing = 12, Align = Align.Middle })
        {
            Children =
            {
                new("Code", new Label { Text = language, Color = Sheet.Soft, Style = new() { Size = 12 } }) { Box = { Width = 44 } },
                new("Greeting", new Label { Text = text, Color = Sheet.Ink, Style = new() { Size = 19, Font = new("Noto Sans", language) } }) { Box = { Grow = 1 } },
            },
        };
}
