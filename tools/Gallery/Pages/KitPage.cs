/*
 * Puts buttons, texts, bars, counters and a scrolling list side by side in one row, made with the
 * same builders that the game's own screens use. Build makes the tree through one method for each
 * group, and Panel frames each group under a title. States that a builder does not take as an
 * argument, such as disabled, chosen or a cost, are set on the view or look afterwards. Play then
 * points at one button and brings up the tooltip, which Build has to place in the tree for that.
 */
using Client.Ui;
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Gallery.Pages;

/// <summary>The common widgets, each in all its states. Also the example to copy from.</summary>
static class KitPage
{
    public static SceneObject Build() => new("Kit", new Shape { Color = Theme.PanelInner }, new Row { Padding = 16, Spacing = 16 })
    {
        Box = { Anchors = Anchors.Fill },
        Children =
        {
            Panel("Buttons", 392, AllButtons()),
            new("Middle", new Column { Spacing = 16 }) { Box = { Grow = 1 }, Children = { Panel("Texts", 0, Texts()), Panel("Bars and counters", 0, Values()) } },
            Panel("List", 300, List()),
            TooltipTemplate.Build().Object,
        },
    };

    /// <summary>
    /// The first run lets the layout settle, so that the button has its place before the pointer is
    /// moved to it. The tooltip is called up directly, with texts of its own, since this button
    /// brings none.
    /// </summary>
    public static void Play(HeadlessHost host)
    {
        host.Run(0.1f);
        host.MovePointer(host.Find("Pointed at"));
        host.Step();
        Tooltip.ShowTooltip("Reinforced Oven Mitt", "Mabel hits twice as hard.", host.Find("Pointed at"));
        host.Run(0.1f);
    }

    /// <summary>
    /// A width above 0 is kept as it is and the panel does not grow. With 0 the width is left open
    /// as NaN and the panel grows instead, which is how the two in the middle column share its
    /// height. The content passed in is changed: it is made to fill the room under the title.
    /// </summary>
    private static SceneObject Panel(string title, float width, SceneObject content)
    {
        content.Box.Grow = 1;
        return new(title, Frames.Panel(), new Column { Padding = 28, Spacing = 16 })
        {
            Box = { Width = width > 0 ? width : float.NaN, Grow = width > 0 ? 0 : 1 },
            Children = { new("Title", Labels.Title(title)), content },
        };
    }

    private static SceneObject AllButtons()
    {
        // These views are kept in variables because their state is set further down, after the
        // builders have attached them to their buttons. The other buttons stay as built, so theirs
        // are made in place.
        var off = new ButtonView();
        var offToo = new ButtonView();
        var hire = new LevelUpButtonView();
        var tooDear = new LevelUpButtonView();
        var page = new SceneObject("Buttons", new Grid { Columns = 2, Spacing = 16, Cell = new(0, 52) })
        {
            Children =
            {
                Buttons.Primary("Collect", new ButtonView(), "Collect"),
                Buttons.Secondary("Later", new ButtonView(), "Look later"),
                Buttons.Primary("Off", off, "Not yet"),
                Buttons.Secondary("Pointed at", new ButtonView(), "Pointed at"),
                Buttons.LevelUp("Hire", hire),
                Buttons.LevelUp("Too dear", tooDear),
                new("Signs", new Row { Spacing = 8, Align = Align.Middle })
                {
                    Children =
                    {
                        Buttons.Sign("Close", new ButtonView(), "cross"),
                        Buttons.Sign("Help", new ButtonView(), "help"),
                        Buttons.Sign("Options", offToo, "gear"),
                    },
                },
                Buttons.Checkbox("Music", new CheckboxButtonView(), "Music"),
                Steps(),
            },
        };
        // A disabled state is shown for a wide button, a sign and a level-up button, since each
        // kind has its own look for it.
        off.Disable();
        offToo.Disable();
        hire.SetCostText("2.1e6").SetText("+10 levels");
        tooDear.SetCostText("3.7e9").SetText("Hire").Disable();
        return page;
    }

    /// <summary>The chosen one of several.</summary>
    private static SceneObject Steps()
    {
        string[] steps = ["x1", "x10", "x25"];
        var row = new SceneObject("Steps", new Row { Spacing = 4, Align = Align.Middle })
        {
            Children = { steps.Select(step => Buttons.Secondary(step, new ButtonView(), step)) },
        };
        // Index 1 is "x10". Require expects the look to be there already, so this has to follow
        // the building of the row.
        row.Children[1].Require<ButtonLook>().IsChosen = true;
        return row;
    }

    private static SceneObject Texts() => new("Texts", new Column { Spacing = 4 })
    {
        Children =
        {
            new("Display", Labels.Display("7.316e8")),
            new("Body", Labels.Body("Pim the Thimble Knight")),
            new("Small", Labels.Small("Waiting to be hired")),
            new("Sentence", Labels.Sentence("Granny Purl kept a tally in stitches.")),
            new("Outlined", Labels.Outlined("Buttercup Meadow", align: TextAlign.Start)),
        },
    };

    /// <summary>
    /// The bars stand at 70, 40 and 3 percent; the last shows how a nearly empty bar is drawn. The
    /// counter labels get their text before they are put into the tree.
    /// </summary>
    private static SceneObject Values()
    {
        var gold = Numbers.Body();
        gold.SetText("8.27e5");
        var rubies = Numbers.Body();
        rubies.SetText("148");
        return new("Values", new Column { Spacing = 12 })
        {
            Children =
            {
                new("Life", Bar(Bars.Life(), 0.7f)) { Box = { Height = 24 } },
                new("Progress", Bar(Bars.Gold(), 0.4f)) { Box = { Height = 18 } },
                new("Time", Bar(Bars.Time(), 0.03f)) { Box = { Height = 20 } },
                new("Counters", new Row { Spacing = 24, Padding = new Edges(6, 0) })
                {
                    Children = { Counters.Build("Damage", "dps", gold, 104), Counters.Build("Rubies", "ruby", rubies) },
                },
            },
        };
    }

    /// <summary>
    /// Returns the bar it was given, so that the value can be set in the middle of an initializer.
    /// </summary>
    private static FramedBar Bar(FramedBar bar, float value)
    {
        bar.Value = value;
        return bar;
    }

    /// <summary>
    /// Fourteen rows are meant to be more than the panel can show, so that the scroll bar has
    /// something to do. Select is lazy: the rows are made when Children takes them in.
    /// </summary>
    private static SceneObject List()
    {
        var entries = Enumerable.Range(1, 14).Select(i => new SceneObject("Entry " + i, Frames.Of("row"), new Stack { Padding = 16 })
        {
            Children = { new("Name", Labels.Body($"Entry {i}")) },
        });
        return ScrollLists.Build("List", new ScrollArea(), new ScrollBar(ScrollZero.Start), new SceneObject("Entries", new Column { Spacing = 6 }) { Children = { entries } });
    }
}
