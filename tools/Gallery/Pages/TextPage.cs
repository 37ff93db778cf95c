using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Gallery.Pages;

static class TextPage
{
    private static readonly (string Language, string Text)[] Greetings =
    [
        ("de", "Fünf Zwerge übten Flöte im Gebüsch."),
        ("ru", "Съешь ещё этих мягких булок."),
        ("ar", "قفز التنين فوق 12 سحابة."),
        ("hi", "अजगर ने चाय बनाई।"),
        ("th", "มังกร\u200Bชง\u200Bชา"),
        ("ja", "竜がお茶をいれる。"),
        ("ko", "용이 차를 끓인다."),
        ("zh-Hans", "龙在泡茶。"),
    ];

    public static SceneObject Build(string language) => Sheet.Page("Text", "One label for all languages; tags colour words, links can be asked for.",
        Sheet.Stack(16,
            Sheet.Specimen("Sizes and colours", "Four sizes do for a whole game. Outlines keep letters readable on any ground.", Sizes(), 1.2f),
            Sheet.Specimen("Breaking lines", "A narrow box breaks the text, or ends it with an ellipsis.", Lines())),
        Sheet.Specimen("Languages", "Fonts are found letter by letter; Arabic runs from the right.", Languages(language), 1));

    private static SceneObject Sizes() => new("Sizes", new Column { Spacing = 4 })
    {
        Children =
        {
            Sheet.Text("Thirty-two for the hour of triumph", 32, Sheet.Violet, 700),
            Sheet.Text("Twenty for headings", 20, Sheet.Ink, 600),
            Sheet.Text("Sixteen to read, with <color=#D9587A>a coloured word</color> and <color=#4E9B58>another</color>.", 16, Sheet.Ink),
            Sheet.Text("Thirteen for small print.", 13, Sheet.Soft),
            new("Ground", new Shape { Color = Sheet.DeepViolet, Radius = 8 }, new Row { Padding = new Edges(14, 8), Spacing = 22, Align = Align.Middle })
            {
                Children =
                {
                    new("Outlined", new Label { Text = "+1.25K", Color = SKColor.Parse("#FFD75E"), OutlineColor = Sheet.Ink, OutlineWidth = 2.5f, Style = new() { Size = 30, Weight = 800 } }),
                    new("Shadowed", new Label { Text = "Critical!", Color = SKColor.Parse("#FF8A7A"), ShadowColor = SKColors.Black.WithAlpha(0xA0), ShadowOffset = new(0, 2.5f), Style = new() { Size = 30, Weight = 800 } }),
                },
            },
        },
    };

    private static SceneObject Lines() => new("Lines", new Row { Spacing = 14 })
    {
        Children =
        {
            Boxed("The snail carries a teapot. It is never late for tea.", TextAlign.Left),
            Boxed("The snail carries a teapot. It is never late for tea.", TextAlign.Center),
            Boxed("The snail carries a teapot. It is never late for tea, not even on Sundays.", TextAlign.Left, lines: 2),
        },
    };

    private static SceneObject Boxed(string text, TextAlign align, int lines = 0) =>
        new("Boxed", new Shape { Color = Sheet.Paper, Radius = 8 }, new Stack { Padding = 10 })
        {
            Box = { Grow = 1, Width = 100 },
            Children =
            {
                new("Text", new Label { Text = text, Color = Sheet.Ink, Style = new() { Size = 14, Align = align, MaxLines = lines, HasEllipsis = lines > 0 } }),
            },
        };

    private static SceneObject Languages(string chosen) => new("Languages", new Column { Spacing = 6 })
    {
        Children = { Greetings.Select(greeting => Greeting(greeting.Language, greeting.Text, chosen.StartsWith(greeting.Language, StringComparison.Ordinal))) },
    };

    private static SceneObject Greeting(string language, string text, bool isChosen) =>
        new(language, new Shape { Color = isChosen ? Sheet.Gold.WithAlpha(0x50) : Sheet.Paper, Radius = 6 }, new Row { Padding = new Edges(12, 6), Spacing = 12, Align = Align.Middle })
        {
            Children =
            {
                new("Code", new Label { Text = language, Color = Sheet.Soft, Style = new() { Size = 12 } }) { Box = { Width = 50 } },
                new("Greeting", new Label { Text = text, Color = Sheet.Ink, Style = new() { Size = 18, Font = new("Noto Sans", language) } }) { Box = { Grow = 1 } },
            },
        };
}
