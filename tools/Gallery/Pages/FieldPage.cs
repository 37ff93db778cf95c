/*
 * Shows how objects are placed on the stage outside of a canvas. Build returns only the card with
 * the explanation, which is laid out as a canvas; Play then adds the world objects straight to the
 * stage: background, numbered axes, dragons, coins and damage numbers. Order decides what covers
 * what, from the sky at -10 up to the numbers at 5.
 */
using System.Globalization;
using Client.App;
using Engine.Animation;
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Gallery.Pages;

static class FieldPage
{
    public static SceneObject Build() => new("Notes")
    {
        Box = { Anchors = Anchors.Fill },
        Children =
        {
            new("Title", new Shape { Color = Sheet.Card.WithAlpha(0xE8), Radius = 12 }, new Column { Padding = new Edges(18, 12), Spacing = 4 })
            {
                Box = { Anchors = Anchors.TopLeft, Margin = 24, Width = 400 },
                Children =
                {
                    Sheet.Text("Play field", 26, Sheet.Ink, 700, new("Noto Serif")),
                    Sheet.Text("Objects outside of a canvas stand in world units: 0, 0 is the middle, y points up, 100 canvas pixels make one unit. Higher Order is nearer; among equals the smaller z.", 14, Sheet.Soft),
                },
            },
        },
    };

    public static void Play(HeadlessHost host)
    {
        var stage = host.Stage;
        stage.Add(new("Sky", new Shape { Color = SKColor.Parse("#CDEBF5"), BottomColor = SKColor.Parse("#EAF6E4"), Order = -10 }) { Box = { Width = 1136, Height = 640 } });
        // At 100 pixels to the unit it is 1.9 units high and reaches from -3.2 to -1.3 around its
        // middle, so its lower edge meets that of the sky, which is 6.4 units high.
        stage.Add(new("Ground", new Shape { Color = SKColor.Parse("#A9D8A0"), BottomColor = SKColor.Parse("#7FBF73"), Order = -9 })
        {
            Box = { Width = 1136, Height = 190 },
            LocalPosition = new(0, -2.25f, 0),
        });
        for (int x = -5; x <= 5; x++)
            Mark(stage, x, 0, x);
        // Skips 0, which the row above has marked already; a second mark there would darken the
        // translucent dot.
        for (int y = -3; y <= 3; y++)
            if (y != 0)
                Mark(stage, 0, y, y);

        // The z falls from 2 to 0, so the last dragon, which is also the largest and lowest,
        // stands in front of the others.
        for (int i = 0; i < 3; i++)
            stage.Add(new($"Dragon {i}", new FigureView { Figure = Pictures.Dragon }, new Animator(MonsterClips.Find("stands")!))
            {
                LocalPosition = new(1.6f + i * 1.1f, -0.9f - i * 0.25f, 2 - i),
                Scale = 0.7f + i * 0.1f,
            });
        // The absolute sine makes bouncing arcs: no coin lies below -2.3 or above -1.2.
        for (int i = 0; i < 14; i++)
            stage.Add(new("Coin", new Sprite { Picture = Pictures.Coin, Order = 2 })
            {
                LocalPosition = new(-4.6f + i * 0.52f, -2.3f + MathF.Abs(MathF.Sin(i * 0.9f)) * 1.1f, 0),
                Rotation = i * 17,
                Scale = 0.7f,
            });
        // The five numbers rise along a square root, steep at first and then flatter, while they
        // grow and fade from alpha 1 to 0.32. The values run from 137 * 1 * 2 = 274 to 137 * 5 * 6
        // = 4110, so the later ones also show the group separator.
        var ink = new Ink(SKColor.Parse("#FFD768")) { Outline = Sheet.Ink, OutlineWidth = 3 };
        for (int i = 0; i < 5; i++)
        {
            var number = new NumberLabel(new() { Size = 30, Weight = 800 }, ink) { Order = 5, Alpha = 1 - i * 0.17f };
            number.SetNumber(137 * (i + 1) * (i + 2), "N0");
            stage.Add(new("Damage", number) { LocalPosition = new(1.4f + i * 0.82f, 0.9f + MathF.Sqrt(i) * 0.75f, 0), Scale = 0.75f + i * 0.1f });
        }
        host.Step();
    }

    /// <summary>
    /// Order -8 puts the marks above sky and ground but behind the rest.
    /// </summary>
    private static void Mark(Stage stage, float x, float y, int number)
    {
        stage.Add(new("Dot", new Shape { Color = Sheet.Ink.WithAlpha(0x60), Radius = 3, Order = -8 }) { Box = { Width = 6, Height = 6 }, LocalPosition = new(x, y, 0) });
        stage.Add(new("Number", new Label { Text = number.ToString(CultureInfo.InvariantCulture), Color = Sheet.Ink.WithAlpha(0x90), Order = -8, Style = new() { Size = 12 } })
        {
            LocalPosition = new(x + 0.1f, y - 0.12f, 0),
        });
    }
}
