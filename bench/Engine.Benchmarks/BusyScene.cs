/*
 * Fills a stage with a fixed load that changes in each frame, for measuring updates and drawing.
 * OnCreated builds the meadow, the animated figure, the coins, the flying numbers and a scrolling
 * list, and keeps the parts that move in three arrays. OnUpdate then goes over those arrays and
 * derives texts, positions, scale and opacity from the clock and the frame number alone. No
 * objects are added or removed after creation, so the load stays even.
 */
using Engine.Animation;
using Engine.Graphics;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Benchmarks;

/// <summary>As much as the busiest moment of a game shows: a list whose texts change each frame, flying numbers, coins, a creature.</summary>
sealed class BusyScene : Component
{
    private const int Rows = 12, Numbers = 60, Coins = 150;

    private static readonly SKColor Dark = new(0x3B, 0x23, 0x47), Gold = new(0xFF, 0xD7, 0x5E);

    private static readonly TextStyle Small = new() { Size = 15, Weight = 600 }, Large = new() { Size = 26, Weight = 800 };

    /// <summary>
    /// Row fills this while OnCreated builds the list; OnUpdate relies on every place being set.
    /// </summary>
    private readonly NumberLabel[] _costs = new NumberLabel[Rows];
    private readonly SceneObject[] _numbers = new SceneObject[Numbers];
    private readonly SceneObject[] _coins = new SceneObject[Coins];

    protected override void OnCreated()
    {
        // One picture is parsed once and shared by all the coins.
        var coin = new Picture(Drawing.Parse("coin", """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><circle cx="20" cy="20" r="17" fill="#F8C63D" stroke="#3B2347" stroke-width="3"/><circle cx="20" cy="20" r="10" fill="#FFE48A"/></svg>
            """), 28);
        var meadow = new Picture(Drawing.Parse("meadow", """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1136 640"><rect width="1136" height="640" fill="#CDEBF5"/><path d="M0 380q280-90 560-20t576-30v310H0Z" fill="#8CCB7E"/></svg>
            """), 1136);
        Stage.Add(new("Meadow", new Sprite { Picture = meadow, Order = -10 }));
        var figure = Drawing.Load(Path.Combine(AppContext.BaseDirectory, "dandy-lion.svg")).ToFigure();
        var breath = new Clip("idle", 4.2f, isLoop: true)
        {
            { "body", Channel.ScaleY, Curve.Wave(1, 1.035f, 2.1f) },
            { "arm-left", Channel.Turn, Curve.Wave(0, 4, 2.1f) },
            { "arm-right", Channel.Turn, Curve.Wave(0, -4, 2.1f) },
            { "shadow", Channel.ScaleX, Curve.Wave(1, 0.97f, 2.1f) },
        };
        Stage.Add(new("Lion", new FigureView { Figure = figure }, new Animator([breath])) { LocalPosition = new(2.6f, -0.6f, 0) });
        for (int i = 0; i < Coins; i++)
            Stage.Add(_coins[i] = new("Coin", new Sprite { Picture = coin, Order = 1 }));
        for (int i = 0; i < Numbers; i++)
        {
            // Each number needs a label of its own, since text and opacity differ from one to the
            // next.
            var label = new NumberLabel(Large, new Ink(Gold) { Outline = Dark, OutlineWidth = 3 }) { Order = 2 };
            label.SetNumber(1234 + i * 17, "N0");
            Stage.Add(_numbers[i] = new("Number", label));
        }

        // The same object is both the scroll area's content and a child of the list, so it is
        // built before the two of them.
        var content = new SceneObject("Content", new Column { Spacing = 6, Padding = 8 });
        for (int i = 0; i < Rows; i++)
            content.Children.Add(Row(i));
        Stage.Add(new("Canvas", new Canvas())
        {
            Children =
            {
                new("List", new Shape { Color = new SKColor(0x3F, 0x2A, 0x66) }, new Mask(), new ScrollArea { Content = content })
                {
                    Box = { Anchors = Anchors.LeftEdge, Width = 440, Margin = 8 },
                    Children = { content },
                },
            },
        });
    }

    protected override void OnUpdate()
    {
        float time = (float)Time.Now;
        // The frame number makes each cost differ from the one before, so no text can be kept from
        // the last frame. The first row runs from 1000 to 1999, the last from 12000 to 12999.
        for (int i = 0; i < Rows; i++)
            _costs[i].SetNumber(1000 * (i + 1) + Time.Frame % 1000);
        for (int i = 0; i < Coins; i++)
        {
            // The index shifts the phase by one radian per coin, so that they do not bounce in
            // step.
            float turn = time * 2 + i;
            // The remainder spreads the coins over 15 columns, from x = 1.3 to 3.82, ten coins in
            // each. The absolute sine makes a bounce that stays between y = -1.6 and -0.2.
            _coins[i].LocalPosition = new(2.6f + i % 15 * 0.18f - 1.3f, -1.6f + MathF.Abs(MathF.Sin(turn)) * 1.4f, 0);
            _coins[i].Rotation = turn * 40;
        }
        for (int i = 0; i < Numbers; i++)
        {
            // The age runs from 0 to just under 1 and begins again, once in 1.25 s. The share of
            // the index spaces the numbers evenly: at time 0, number 30 has age 0.5, and so height
            // 1.3, scale 1 and opacity 0.75.
            float age = (time * 0.8f + i / (float)Numbers) % 1;
            // The sine of the index gives each number a fixed direction to the side, and the age
            // carries it outwards from a common point.
            _numbers[i].LocalPosition = new(2.6f + MathF.Sin(i * 2.4f) * 1.8f * age, 0.3f + age * 2, 0);
            _numbers[i].Scale = 0.7f + age * 0.6f;
            _numbers[i].Get<NumberLabel>()!.Alpha = 1 - age * age;
        }
    }

    private SceneObject Row(int index)
    {
        // Besides building the row, this stores the label that OnUpdate changes, so it must run
        // once for each index.
        _costs[index] = new NumberLabel(Small, new Ink(SKColors.White)) { Align = TextAlign.Right };
        return new($"Row {index}", new Shape { Color = new SKColor(0x5B, 0x3F, 0x8C), Radius = 8 }, new Row { Padding = 10, Spacing = 12, Align = Align.Middle })
        {
            Box = { Height = 46 },
            Children =
            {
                new("Portrait", new Shape { Color = Gold, Radius = 6 }) { Box = { Size = new(30, 30) } },
                new("Name", new Label { Text = $"Squire {index}", Color = SKColors.White, Style = new() { Size = 16, Weight = 600 } }) { Box = { Grow = 1 } },
                new("Level", new Label { Text = $"Lvl {index * 7}", Color = Gold, Style = new() { Size = 14 } }),
                new("Cost", _costs[index]) { Box = { Size = new(90, 20) } },
            },
        };
    }
}
