/*
 * Sets the look that the manual's pages share: colours, a serif for headings, and builders for the
 * pieces of a page. Page stands outermost and takes the body, where Stack can arrange several
 * Specimen cards in a column; Text makes the labels of both Page and Specimen. The builders return
 * new scene objects and keep no state, but Specimen alters the content handed to it.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Gallery;

/// <summary>Paper, ink and type of the manual's pages.</summary>
static class Sheet
{
    public static readonly SKColor Paper = SKColor.Parse("#FBF4E6"), Card = SKColor.Parse("#FFFDF8"), Line = SKColor.Parse("#E3D3B8");
    public static readonly SKColor Ink = SKColor.Parse("#3B2347"), Soft = SKColor.Parse("#7A6684"), Gold = SKColor.Parse("#E9A93A");
    public static readonly SKColor Violet = SKColor.Parse("#5B3F8C"), DeepViolet = SKColor.Parse("#3F2A66"), Green = SKColor.Parse("#4E9B58");
    public static readonly SKColor Rose = SKColor.Parse("#D9587A"), Sky = SKColor.Parse("#5FA8D3");

    private static readonly Font Serif = new("Noto Serif");

    /// <summary>A page with its heading and a body to fill.</summary>
    public static SceneObject Page(string title, string summary, params SceneObject[] body) =>
        new("Page", new Shape { Color = Paper }, new Column { Padding = new Edges(32, 22, 32, 24), Spacing = 16 })
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                new("Heading", new Row { Spacing = 16, Align = Align.End })
                {
                    Children =
                    {
                        Text(title, 30, Ink, 700, Serif),
                        Text(summary, 15, Soft),
                    },
                },
                new("Rule", new Shape { Color = Gold, Radius = 1 }) { Box = { Height = 2 } },
                new("Body", new Row { Spacing = 16 }) { Box = { Grow = 1 }, Children = { body } },
            },
        };

    /// <summary>One specimen: a heading, the thing itself, and a line that says what to notice.</summary>
    public static SceneObject Specimen(string title, string caption, SceneObject content, float grow = 1)
    {
        // Overwrites any growth that the caller gave the content, so that it takes the height left
        // between title and caption. The grow parameter is for the card around it instead.
        content.Box.Grow = 1;
        return new("Specimen " + title,
            new Shape { Color = Card, Radius = 12, EdgeColor = Line, EdgeWidth = 1 },
            new Column { Padding = new Edges(16, 12, 16, 14), Spacing = 8 })
        {
            Box = { Grow = grow },
            Children = { Text(title, 17, Ink, 700, Serif), content, Text(caption, 13, Soft) },
        };
    }

    /// <summary>
    /// A default argument must be a compile-time constant, so null stands for Font.Default, which
    /// is read when the method runs.
    /// </summary>
    public static SceneObject Text(string text, float size, SKColor color, int weight = 400, Font? font = null) =>
        new("Text", new Label { Text = text, Color = color, Style = new() { Size = size, Weight = weight, Font = font ?? Font.Default } });

    /// <summary>
    /// A growth of 1 lets stacks that stand side by side in a page's body share its width evenly.
    /// </summary>
    public static SceneObject Stack(float spacing, params SceneObject[] items) =>
        new("Stack", new Column { Spacing = spacing }) { Box = { Grow = 1 }, Children = { items } };

    /// <summary>A coloured block with a word in it.</summary>
    public static SceneObject Block(string text, SKColor color, float width = float.NaN, float height = float.NaN) =>
        new(text, new Shape { Color = color, Radius = 6 })
        {
            // NaN, the default, marks a size that the caller left open. It is unequal even to
            // itself, so a test for it needs float.IsNaN.
            Box = { Width = width, Height = height },
            Children =
            {
                new("Word", new Label { Text = text, Color = SKColors.White, Style = new() { Size = 12, Weight = 600, Align = TextAlign.Center } })
                {
                    Box = { Anchors = Anchors.Fill },
                },
            },
        };
}
