/*
 * Builds the manual's page of widgets and puts some of them in states that need a player. Build
 * lays out two stacks of specimens, with buttons and text fields in the first and toggles, a bar
 * and images in the second. Play then acts on the finished scene through the host and finds
 * objects by the names that Buttons and Fields gave them, so renaming one there means renaming it
 * in Play.
 */
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Gallery.Pages;

static class WidgetsPage
{
    /// <summary>
    /// The last arguments are growth weights within the first stack: 1.3 and 1.5 share the spare
    /// height as 1.3 / 2.8 and 1.5 / 2.8, about 46 and 54 percent. The second stack keeps the
    /// default of 1 for both cards.
    /// </summary>
    public static SceneObject Build() => Sheet.Page("Widgets", "What the player presses, drags and types into.",
        Sheet.Stack(16,
            Sheet.Specimen("Button", "At rest, pointed at, pressed, refused.", Buttons(), 1.3f),
            Sheet.Specimen("Text field", "Selection, clipboard, input methods, dots for secrets.", Fields(), 1.5f)),
        Sheet.Stack(16,
            Sheet.Specimen("Toggle, bar", "A choice, and progress to watch.", Values()),
            Sheet.Specimen("Image", "Stretched between its borders, tinted, faded.", Images())));

    public static void Play(HeadlessHost host)
    {
        host.Click("Name field");
        host.Type(" of Buttercup");
        // Left together with Shift and Control is the usual shortcut for selecting back by a word,
        // so the picture gets a selection to show.
        host.Tap(Engine.Inputs.Key.Left, Engine.Inputs.Key.LeftShift, Engine.Inputs.Key.LeftControl);
        host.MovePointer(host.Find("Pressed"));
        // No release follows, so the button is still held down when the picture is taken.
        host.Press();
        host.Run(0.3f);
        // Selecting the field again after the press leaves both states in one picture: a button
        // held down and a field selected.
        host.Stage.Selection.Select(host.Find("Name field"));
        host.Step();
    }

    public static SceneObject Button(string name, string text, SKColor top, SKColor bottom, bool interactable = true) =>
        new(name, new Shape { Color = top, BottomColor = bottom, Radius = 10, EdgeColor = Sheet.Ink, EdgeWidth = 2 },
            new Button { Interactable = interactable }, new Stack { Padding = new Edges(18, 9) })
        {
            Children =
            {
                new("Text", new Label
                {
                    Text = text,
                    Color = SKColors.White,
                    OutlineColor = Sheet.Ink,
                    OutlineWidth = 1.5f,
                    Style = new() { Size = 16, Weight = 700, Align = TextAlign.Center },
                }),
            },
        };

    /// <summary>
    /// Rest, Pressed and Refused get the same two colours, so what differs in their look comes from
    /// the state of the button and not from its paint.
    /// </summary>
    private static SceneObject Buttons() => new("Buttons", new Grid { Columns = 2, Spacing = 12, Cell = new(0, 44) })
    {
        Children =
        {
            Button("Rest", "Hire", SKColor.Parse("#F6C24E"), SKColor.Parse("#E08A2B")),
            Button("Green", "Collect", SKColor.Parse("#8CCB6E"), SKColor.Parse("#4E9B58")),
            Button("Pressed", "Pressed", SKColor.Parse("#F6C24E"), SKColor.Parse("#E08A2B")),
            Button("Refused", "Too dear", SKColor.Parse("#F6C24E"), SKColor.Parse("#E08A2B"), interactable: false),
        },
    };

    private static SceneObject Fields() => new("Fields", new Column { Spacing = 10 })
    {
        Children =
        {
            Field("Name field", new TextField { Text = "Marigold" }),
            Field("Secret field", new TextField { Text = "open sesame", IsSecret = true }),
        },
    };

    /// <summary>
    /// The colours are set on the ink of the field passed in, before it joins the scene. The
    /// selection's alpha of 0x80 is 128 of 255, about half.
    /// </summary>
    private static SceneObject Field(string name, TextField field)
    {
        field.Ink.Color = Sheet.Ink;
        field.Ink.CaretColor = Sheet.Rose;
        field.Ink.SelectionColor = Sheet.Gold.WithAlpha(0x80);
        return new(name, new Shape { Color = SKColors.White, Radius = 8, EdgeColor = Sheet.Line, EdgeWidth = 1.5f }, field) { Box = { Height = 36 } };
    }

    private static SceneObject Values() => new("Values", new Column { Spacing = 16, Padding = new Edges(0, 8) })
    {
        Children =
        {
            new("Toggles", new Row { Spacing = 20 }) { Children = { Switch("Sounds", true), Switch("Music", false), Switch("Tiny monsters", true) } },
            new("Life", new Bar { Value = 0.7f, Color = Sheet.Rose, TrackColor = Sheet.Ink, GleamColor = SKColors.White.WithAlpha(0x70) }) { Box = { Height = 18 } },
        },
    };

    private static SceneObject Switch(string text, bool isOn)
    {
        // One shape serves twice: the toggle holds it as its mark and the child object puts it in
        // the scene, so both must get this same instance. It is no hit target, which leaves clicks
        // to the box around it.
        var mark = new Shape { Color = Sheet.Green, Radius = 4, IsHitTarget = false };
        return new(text, new Row { Spacing = 8, Align = Align.Middle })
        {
            Children =
            {
                new("Box", new Shape { Color = SKColors.White, Radius = 6, EdgeColor = Sheet.Ink, EdgeWidth = 2 }, new Toggle { Mark = mark, IsOn = isOn })
                {
                    // A margin of 5 on each side leaves a mark 22 - 2 × 5 = 12 units square.
                    Box = { Width = 22, Height = 22 },
                    Children = { new("Mark", mark) { Box = { Anchors = Anchors.Fill, Margin = 5 } } },
                },
                Sheet.Text(text, 14, Sheet.Ink),
            },
        };
    }

    private static SceneObject Images()
    {
        var ribbon = Pictures.Ribbon;
        var coin = Pictures.Coin;
        return new("Images", new Column { Spacing = 12 })
        {
            Children =
            {
                new("Stretched", new Row { Spacing = 12, Align = Align.Middle })
                {
                    Children =
                    {
                        new("Own size", new Image { Picture = ribbon }),
                        new("Wide", new Image { Picture = ribbon }) { Box = { Grow = 1, Height = 52 } },
                    },
                },
                new("Coins", new Row { Spacing = 14, Align = Align.Middle })
                {
                    // The coins share one picture; tint and alpha are set on the separate Image
                    // widgets, so they don't affect the neighbours.
                    Children =
                    {
                        Coin(new Image { Picture = coin }),
                        Coin(new Image { Picture = coin, Color = Sheet.Sky }),
                        Coin(new Image { Picture = coin, Alpha = 0.35f }),
                    },
                },
            },
        };
    }

    private static SceneObject Coin(Image image) => new("Coin", image) { Box = { Width = 52, Height = 52 } };
}
