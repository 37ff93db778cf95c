/*
 * Shows which object hears the pointer, by letting two overlapping plates write what reaches them
 * into one log. Build makes the page: each plate carries a Listener, and both listeners share the
 * label that the second specimen displays. Play then moves, clicks and drags a pointer over the
 * plates, so the log has lines in it without anybody at the mouse.
 */
using Engine.Hosts;
using Engine.Inputs;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Gallery.Pages;

static class PointerPage
{
    /// <summary>
    /// Appends a line to the shared label for each event, so the text keeps the order in which
    /// events arrived across both plates, such as "Meadow left" next to "Panel entered".
    /// </summary>
    private sealed class Listener(string name, Label log) : Component, IHoverTarget, IPressTarget
    {
        public void PointerEntered(PointerEvent pointer) => Note("entered");
        public void PointerLeft(PointerEvent pointer) => Note("left");
        public void PointerPressed(PointerEvent pointer) => Note("pressed");
        public void PointerReleased(PointerEvent pointer) => Note("released");
        public void PointerClicked(PointerEvent pointer) => Note("clicked");

        private void Note(string what) => log.Text += $"<color=#7A6684>{name}</color> {what}\n";
    }

    public static SceneObject Build()
    {
        var log = new Label { Color = Sheet.Ink, Style = new() { Size = 14 } };
        var field = new SceneObject("Field", new Shape { Color = Sheet.Paper, Radius = 10 })
        {
            // The offsets differ by 120 and 70, less than the sides of either plate, so the two
            // overlap. Panel stands second and covers Meadow there; swapping them would change who
            // hears the pointer.
            Children =
            {
                Plate("Meadow", Sheet.Green, 330, 260, -60, 20, log),
                Plate("Panel", Sheet.Violet, 300, 190, 60, -50, log),
            },
        };
        // The coin becomes a child of Panel, not of the field, and that is why a click on it
        // reaches Panel's listener.
        field.Find("Panel")!.Children.Add(new("Coin", new Image { Picture = Pictures.Coin }) { Box = { Width = 70, Height = 70 } });
        return Sheet.Page("Pointer", "The topmost thing under the pointer hears of it, on the play field as on a canvas.",
            Sheet.Specimen("A click on the coin", "The coin has no ears of its own, so its panel hears the click. The meadow behind hears nothing.", field, 1.5f),
            Sheet.Specimen("What was heard", "A click is a press and a release over the same listener.", new("Log", new Column()) { Children = { new("Lines", log) } }));
    }

    public static void Play(HeadlessHost host)
    {
        host.MovePointer(new SKPoint(150, 200));
        host.Step();
        host.MovePointer(new SKPoint(330, 240));
        host.Step();
        host.Click("Coin");
        // Pressed on the coin but released far from it: a press that should not end as a click.
        host.MovePointer(host.Find("Coin"));
        host.Press();
        host.MovePointer(new SKPoint(40, 620));
        host.Release();
        host.Step();
    }

    private static SceneObject Plate(string name, SKColor color, float width, float height, float x, float y, Label log) =>
        new(name, new Shape { Color = color, Radius = 14, EdgeColor = Sheet.Ink, EdgeWidth = 2 }, new Listener(name, log))
        {
            Box = { Width = width, Height = height, Offset = new(x, y) },
            Children =
            {
                new("Name", new Label { Text = name, Color = SKColors.White, Style = new() { Size = 16, Weight = 700 } })
                {
                    Box = { Anchors = Anchors.TopLeft, Margin = 12 },
                },
            },
        };
}
