/*
 * Builds the scene tree of the history popup in code and returns it filled and ready to show.
 * Build creates the view, hangs its labels, headings, list and export button into the tree, and
 * lets the view's Setup write the texts and rows. Headings and rows come from one shared builder,
 * so their columns have equal widths and line up. A phone gets a taller list and a panel around
 * the popup.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

static class StatsTablePopupTemplate
{
    private const float ListHeight = 330, ListHeightOnPhone = 560, RowHeight = 30, BarWidth = 28, MessageHeight = 18;

    public static float Width => PopupSizes.FitWidth(680);
    /// <summary>
    /// The fifth column counts the ascensions of a transcension, which a row for a single ascension
    /// does not have.
    /// </summary>
    private const int AscensionColumns = 4, TranscensionColumns = 5;

    public static SceneObject Build(StatTableType kind)
    {
        // The headings are built once, but the rows through functions: each entry needs a scene
        // object of its own, and their number is known only when Setup reads the statistics.
        var view = new StatsTablePopupView
        {
            ascensionHeadings = BuildHeadings(AscensionColumns),
            transcensionHeadings = BuildHeadings(TranscensionColumns),
            ascensionEntryPrefab = () => BuildRow(AscensionColumns),
            transcensionEntryPrefab = () => BuildRow(TranscensionColumns),
            entryHolder = new("Rows", new Column { Spacing = 2, Padding = new Edges(0, 2) }),
            messageText = Labels.Small(align: TextAlign.Center),
        };
        var list = ScrollLists.Build("History", new ScrollArea(), new ScrollBar(ScrollZero.Start), view.entryHolder);
        list.Box.Height = ListHeight;
        var export = Buttons.Secondary("Export", view.csvExportButton = new ButtonView());
        (export.Box.Width, export.Box.Height) = (150, 46);

        var popup = new SceneObject("StatsTable", view, new Column { Spacing = 8 })
        {
            Box = { Width = Width },
            Children =
            {
                Ribbon.Build(view.headerText = Labels.Title(align: TextAlign.Center), padding: Platform.IsMobileDisplay() ? 40 : 28),
                new("Headings", new Column { Padding = new Edges(6, 14, BarWidth - 6, 0) }) { Children = { view.ascensionHeadings.Object, view.transcensionHeadings.Object } },
                list,
                new("Message", view.messageText) { Box = { Height = MessageHeight } },
                new("Buttons", new Row { Justify = Align.Middle }) { Children = { export } },
            },
        };
        // Runs only after the tree is complete, because Setup hides one of the headings through
        // its scene object and adds rows to the holder that the list shows.
        view.Setup(kind);
        if (!Platform.IsMobileDisplay())
            return popup;
        // On a phone the history fills the screen, and has no ground of its own.
        popup.Box.Margin = new Edges(0, 40, 0, 14);
        list.Box.Height = ListHeightOnPhone;
        // The object returned here is the page, so on a phone the view sits on its child and not
        // on the root.
        return new("Page", Frames.Panel(), new Stack()) { Children = { popup } };
    }

    private static StatsTableTextController BuildHeadings(int columns) => Build("Headings", columns, () =>
    {
        var heading = Labels.Small(align: TextAlign.Center);
        heading.Color = Theme.TextGold;
        return heading;
    });

    private static StatsTableTextController BuildRow(int columns)
    {
        // The longest numbers fill a column of a phone.
        var row = Build("Row", columns, () => Platform.IsMobileDisplay() ? Labels.Small(align: TextAlign.Center) : Labels.Body(align: TextAlign.Center));
        // Only rows of data get this ground. The headings come straight from Build and stay
        // without it.
        row.Object.Add(new Shape { Color = Theme.Row, Radius = Theme.Radius });
        return row;
    }

    private static StatsTableTextController Build(string name, int columns, Func<Label> buildText)
    {
        Label[] texts = [.. Enumerable.Range(0, columns).Select(_ => buildText())];
        // With four columns there is no texts[4], so columnE becomes null. Fewer than four would
        // throw at the fixed indexes.
        var row = new StatsTableTextController { columnA = texts[0], columnB = texts[1], columnC = texts[2], columnD = texts[3], columnE = texts.ElementAtOrDefault(4) };
        new SceneObject(name, row, new Row { Align = Align.Middle })
        {
            // The scroll bar's width is taken off before dividing: at a width of 680, four columns
            // get (680 - 28) / 4 = 163 each and five get 130.4.
            Box = { Height = RowHeight },
            Children = { texts.Select(text => new SceneObject("Column", text) { Box = { Width = (Width - BarWidth) / columns } }) },
        };
        return row;
    }
}
