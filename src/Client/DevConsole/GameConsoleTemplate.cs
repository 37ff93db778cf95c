/*
 * Builds the widget tree of the developer console and hands back the view that drives it. Build
 * creates each widget, stores it in a field of the view and hangs it under one sheet, which sits
 * under a canvas of its own. The view finds its widgets only through those fields, so they must be
 * filled before it starts. The caller puts the tree on the stage through the object the view
 * belongs to.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;
using SkiaSharp;

namespace Client.DevConsole;

/// <summary>A dark sheet over the game: what was printed above, the line to type below.</summary>
public static class GameConsoleTemplate
{
    /// <summary>The console lies above popups and their tooltips.</summary>
    private const int Order = PopupRootTemplate.Order + 10;

    private static readonly SKColor _ground = new(0x12, 0x0A, 0x1C, 0xEE);
    private static readonly SKColor _line = new(0x2A, 0x1C, 0x40);

    public static GameConsoleView Build()
    {
        // The values go in the order margin, button width, row height, share of the screen and
        // font size. A share of 0.45 puts the sheet's anchors at 0.55 and 1, while a share of 1
        // gives 0 and 1, the full height.
        var size = Platform.IsMobileDisplay() ? new Sizes(20, 120, 40, 0.45f, 28) : new Sizes(5, 80, 24, 1, 14);
        var view = new GameConsoleView { FontSize = size.Font };
        var bar = new ScrollBar(ScrollZero.Start) { Color = Theme.Button, TrackColor = _line };
        view.area = new ScrollArea { Bar = bar, Content = view.lines = new("Lines", new Column { Align = Align.Stretch }) };
        // The backquote toggles the console and the tab key completes a name, so neither may leave
        // its letter in the line.
        view.input = new TextField { Accepts = letter => letter is not ('\n' or '\r' or '`' or '\t') };
        view.input.Ink.Style = view.input.Ink.Style with { Size = size.Font };
        view.sheet = new("Sheet", new Shape { Color = _ground }, new Column { Padding = size.Margin, Spacing = size.Margin, Align = Align.Stretch })
        {
            // Only the sheet is switched on and off. The view sits on the object above it and
            // keeps updating while the sheet is hidden, or it could not notice the key that opens
            // the console.
            Active = false,
            Box = { Anchors = new Anchors(0, 1 - size.Height, 1, 1) },
            Children =
            {
                new("Output", new Row { Spacing = 4, Align = Align.Stretch })
                {
                    Box = { Grow = 1 },
                    Children =
                    {
                        new("Viewport", new Mask(), view.area, new HitArea()) { Box = { Grow = 1, Pivot = new(0, 1) }, Children = { view.lines } },
                        new("Scroll bar", bar) { Box = { Width = 10 } },
                    },
                },
                new("Entry", new Row { Spacing = size.Margin, Align = Align.Stretch })
                {
                    Box = { Height = size.Row },
                    Children =
                    {
                        new("inputField", new Shape { Color = _line, Radius = 4 }, view.input) { Box = { Grow = 1 } },
                        MakeButton("Submit", size, view.Submit),
                        MakeButton("Close", size, view.Close),
                    },
                },
            },
        };
        new SceneObject("Console", view, new Canvas { Order = Order }) { Children = { view.sheet } };
        return view;
    }

    private static SceneObject MakeButton(string text, Sizes size, Action pressed)
    {
        // The arrow keys walk through the history here, so these buttons take no part in
        // navigation.
        var button = new Button { Navigation = Navigation.None };
        button.Clicked += pressed;
        return new(text, new Shape { Color = Theme.Button, Radius = 4 }, button, new Stack())
        {
            Box = { Width = size.Button },
            Children = { new("Text", new Label { Text = text, Style = Theme.Body with { Size = size.Font, Align = TextAlign.Center }, Color = Theme.Text }) },
        };
    }

    /// <param name="Height">How much of the screen the console covers.</param>
    private sealed record Sizes(float Margin, float Button, float Row, float Height, float Font);
}
