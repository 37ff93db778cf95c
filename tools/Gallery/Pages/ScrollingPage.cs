/*
 * Shows the widgets that contain others: a scroll area with its bar, a mask and a group. Build
 * puts three specimens on the page, made by List, Masked and Groups, and Play turns the wheel over
 * the list so that a picture shows it scrolled. Row and Card make the repeated parts. Play finds
 * the list by its object name, so the name "List" has to stay the same in both places.
 */
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Gallery.Pages;

static class ScrollingPage
{
    public static SceneObject Build() => Sheet.Page("Scrolling, masks, groups", "Show a part of much, and treat many as one.",
        Sheet.Specimen("Scroll area", "Turn the wheel, drag the list or the bar. The bar says which end is 0.", List(), 1.3f),
        Sheet.Stack(16,
            Sheet.Specimen("Mask", "Cuts off drawing and pointer alike, with round corners if wanted.", Masked()),
            Sheet.Specimen("Group", "Fades everything below at once, or refuses the player there.", Groups())));

    public static void Play(HeadlessHost host)
    {
        // The pointer goes over the list first, since the wheel acts on what lies under it. The
        // run afterwards gives the scrolling time to come to rest.
        host.MovePointer(host.Find("List"));
        host.TurnWheel(-3);
        host.Run(1);
    }

    private static SceneObject List()
    {
        // The column is used twice: as a child of the list, so that it is drawn and cut off there,
        // and as the ScrollArea's content, so that it is what moves. Thirty rows make it taller
        // than its window, without which nothing would scroll.
        var content = new SceneObject("Content", new Column { Spacing = 6, Padding = 8 });
        for (int i = 1; i <= 30; i++)
            content.Children.Add(Row(i));
        // The bar, too, is known to the scroll area and stands in the tree beside the list,
        // outside the mask, so it isn't cut off. The list grows into the width that the bar's 10
        // and the gap of 8 leave.
        var bar = new ScrollBar(ScrollZero.Start) { Color = Sheet.Gold, TrackColor = Sheet.Line };
        return new SceneObject("Both", new Row { Spacing = 8 })
        {
            Children =
            {
                new("List", new Shape { Color = Sheet.DeepViolet, Radius = 10 }, new Mask { Radius = 10 }, new ScrollArea { Content = content, Bar = bar })
                {
                    Box = { Grow = 1 },
                    Children = { content },
                },
                new("Bar", bar) { Box = { Width = 10 } },
            },
        };
    }

    /// <summary>
    /// The level is seven times the number, so row 4 reads "Lvl 28" and the rows can be told apart
    /// while scrolling.
    /// </summary>
    private static SceneObject Row(int number) =>
        new($"Row {number}", new Shape { Color = Sheet.Violet, Radius = 8 }, new Row { Padding = new Edges(12, 8), Spacing = 12, Align = Align.Middle })
        {
            Children =
            {
                new("Coin", new Image { Picture = Pictures.Coin }) { Box = { Width = 32, Height = 32 } },
                new("Name", new Label { Text = $"Squire number {number}", Color = SKColors.White, Style = new() { Size = 16, Weight = 600 } }) { Box = { Grow = 1 } },
                new("Level", new Label { Text = $"Lvl {number * 7}", Color = Sheet.Gold, Style = new() { Size = 14 } }),
            },
        };

    private static SceneObject Masked()
    {
        var window = new SceneObject("Window", new Shape { Color = Sheet.Sky, Radius = 40 }, new Mask { Radius = 40 });
        for (int i = 0; i < 9; i++)
            window.Children.Add(new("Coin", new Image { Picture = Pictures.Coin })
            {
                // The coins zigzag from left to right: the first sits at -30, 34 and sticks out of
                // the window, the second at 26, -34. Steps of 56 are narrower than a coin of 74,
                // so neighbours share some width.
                Box = { Width = 74, Height = 74, Anchors = Anchors.MiddleLeft, Offset = new(i * 56 - 30, i % 2 == 0 ? 34 : -34) },
                Rotation = i * 20,
            });
        return window;
    }

    private static SceneObject Groups() => new("Groups", new Row { Spacing = 16, Align = Align.Middle })
    {
        Children = { Card("Alpha 1", new Group()), Card("Alpha 0.4", new Group { Alpha = 0.4f }), Card("Refuses", new Group { IsInteractable = false }) },
    };

    /// <summary>
    /// The caller passes the group in, and it sits on the card itself, so it governs the title and
    /// the button alike. All else is equal between cards, which leaves the group as the only
    /// difference to see.
    /// </summary>
    private static SceneObject Card(string title, Group group) => new(title, group, new Shape { Color = Sheet.Violet, Radius = 10 }, new Column { Padding = 12, Spacing = 10, Align = Align.Middle })
    {
        Box = { Grow = 1 },
        Children =
        {
            new("Title", new Label { Text = title, Color = SKColors.White, Style = new() { Size = 14, Weight = 600 } }),
            WidgetsPage.Button("Go", "Go", SKColor.Parse("#F6C24E"), SKColor.Parse("#E08A2B")),
        },
    };
}
