/*
 * Builds the manual's page about text from two specimens side by side: one with sizes, weights,
 * inline colours and an outline, the other with narrow boxes that wrap, centre or cut their text.
 * Sheet supplies the page frame, the cards and the plain labels; labels that need an outline, an
 * alignment or a line limit are made here, because Sheet.Text has no parameters for those.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Gallery.Pages;

static class TextPage
{
    public static SceneObject Build() => Sheet.Page("Text", "One label for everything; tags colour words, links can be asked for.",
        Sheet.Specimen("Sizes and colours", "Four sizes do for a whole game. Outlines keep letters readable on any ground.", Sizes()),
        Sheet.Specimen("Breaking lines", "A narrow box breaks the text, or ends it with an ellipsis.", Lines()));

    private static SceneObject Sizes() => new("Sizes", new Column { Spacing = 10 })
    {
        // In the third sample the tags recolour two stretches of text, while the rest keeps the
        // ink colour passed to Sheet.Text.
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
                    new("Outlined", new Label
                    {
                        Text = "+1.25K",
                        Color = SKColor.Parse("#FFD75E"),
                        OutlineColor = Sheet.Ink,
                        OutlineWidth = 2.5f,
                        Style = new() { Size = 30, Weight = 800 },
                    }),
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

    /// <summary>
    /// The line limit also switches the ellipsis: lines: 2 gives MaxLines 2 with an ellipsis, while
    /// the default of 0 turns the ellipsis off.
    /// </summary>
    private static SceneObject Boxed(string text, TextAlign align, int lines = 0) =>
        new("Boxed", new Shape { Color = Sheet.Paper, Radius = 8 }, new Stack { Padding = 10 })
        {
            // Equal width and growth give the three boxes equal shares of the row, whatever the
            // length of their texts.
            Box = { Grow = 1, Width = 100 },
            Children =
            {
                new("Text", new Label { Text = text, Color = Sheet.Ink, Style = new() { Size = 14, Align = align, MaxLines = lines, HasEllipsis = lines > 0 } }),
            },
        };
}
