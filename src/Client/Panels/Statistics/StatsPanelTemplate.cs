/*
 * Puts together the statistics panel for both layouts. Build makes the panel with a head row of
 * two buttons, a scrolling list below it and BuildEntry as the factory for sections; BuildForPhone
 * takes that result and adds a title ribbon. BuildEntry in turn passes BuildLine on, so each
 * section makes its own labels as its text needs them.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>What the tab of the statistics holds.</summary>
public static class StatsPanelTemplate
{
    /// <summary>Fills the screen of a phone.</summary>
    public static SceneObject BuildForPhone()
    {
        // The cast holds because Build creates a StatsPanel and merely returns it as its base
        // type.
        var panel = (StatsPanel)Build();
        // The title is assigned just here, so a panel taken straight from Build has a null header.
        panel.Object.Children.Add(Ribbon.Build(panel.header = Labels.Title(align: TextAlign.Center)));
        return panel.Object;
    }

    public static PanelController Build()
    {
        var entries = new SceneObject("Entries", new Column { Spacing = EntryRows.Spacing, Padding = new Edges(0, 2) });
        var panel = new StatsPanel { statsEntryPrefab = BuildEntry, entriesHolder = entries };
        new SceneObject("StatisticsPanel", panel)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                new SceneObject("Histories", new Row { Spacing = 4, Align = Align.Stretch })
                {
                    // Each button is stored in the panel while it is placed, because OnCreated
                    // sets its callback and text through these fields.
                    Children =
                    {
                        Buttons.Secondary("Ascensions", panel.ascensionsButton = new ButtonView()),
                        Buttons.Secondary("Transcensions", panel.transcensionsButton = new ButtonView()),
                    },
                }.AtHead(),
                ScrollLists.Build("StatisticsList", new ScrollArea(), new ScrollBar(ScrollZero.Start), entries).BelowHead(),
            },
        };
        return panel;
    }

    private static StatsEntry BuildEntry()
    {
        var entry = new StatsEntry { _header = Labels.Title(), _stats = new ChangingLines { linePrefab = BuildLine } };
        new SceneObject("Section", entry, Frames.Of("row"), new UIEventHandler { IsWorthReading = true }, new Column { Spacing = 4, Padding = new Edges(14, 10) })
        {
            Children = { new("Header", entry._header), new("Lines", entry._stats, new Column()) },
        };
        return entry;
    }

    private static Label BuildLine()
    {
        var line = Labels.Body();
        // Changes the line height on a copy of the style, so other labels with the same style keep
        // theirs.
        line.Style = line.Style with { LineHeight = 1.15f };
        return line;
    }
}
