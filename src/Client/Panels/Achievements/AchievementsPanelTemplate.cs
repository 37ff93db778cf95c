/*
 * Builds the tab of the achievements in two forms that share one header. Build makes a grid with
 * an icon for each achievement and returns the panel's controller; BuildForPhone makes a list of
 * groups under a ribbon and returns the scene object. Both hand PanelParts.BuildList a model,
 * which says what is listed, and a factory, which makes one entry. The entries come out of the
 * factory without data and get it when the model calls SetId.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Panels;

/// <summary>What the tab of the achievements holds.</summary>
public static class AchievementsPanelTemplate
{
    /// <summary>
    /// Eight icons of 48 with seven gaps of 6 take 426 in width, before the padding of the grid.
    /// Whoever changes one of these numbers has to check that the row still fits the panel.
    /// </summary>
    private const float IconSize = 48, IconsApart = 6, PriceHeight = 18, BarWidth = 220, BarEdge = 3;
    private const int IconsInRow = 8;

    /// <summary>
    /// Stops at 0, 0.5 and 1, matching the ratio from 0 to 1 that the header's controller passes to
    /// Evaluate.
    /// </summary>
    private static readonly ColorGradient _bronzeToGreen = new((0, Theme.GoldShade), (0.5f, Theme.TextGold), (1, Theme.Go));

    public static PanelController Build()
    {
        var panel = new PanelController();
        var icons = new Grid { Columns = IconsInRow, Spacing = IconsApart, Padding = new Edges(5, 6) };
        new SceneObject("AchievementsPanel", panel)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                BuildHeader().AtHead(),
                PanelParts.BuildList("AchievementList", new AchievementListModel(), BuildEntry, icons).BelowHead(),
            },
        };
        return panel;
    }

    /// <summary>Fills the screen of a phone, where rewards wait to be taken.</summary>
    public static SceneObject BuildForPhone()
    {
        var header = BuildHeader().AtHead();
        // Replaces the top edge alone and keeps the others as they are. This comes after AtHead so
        // that the 26 is the last word on that edge.
        header.Box.Margin = header.Box.Margin with { Top = 26 };
        // Gives the header its title here, because the label sits in the ribbon, outside the
        // header's own tree. The controller still sets its text on a change of language.
        return new("Achievements", Frames.Panel(), new PanelController())
        {
            Children =
            {
                Ribbon.Build(header.Require<AchievementsHeaderController>().headerText = Labels.Title(align: TextAlign.Center)),
                header,
                PanelParts.BuildList("AchievementList", new AchievementGroupListModel(), AchievementGroupEntryTemplate.Build).BelowHead(),
            },
        };
    }

    private static SceneObject BuildHeader()
    {
        // Leaves headerText null: only the phone's form has a title, and it sets the field itself.
        var view = new AchievementsHeaderController
        {
            progressText = Labels.Small(align: TextAlign.Center),
            percentageText = Labels.Outlined(size: Theme.BodySize),
            progressSlider = new Bar { TrackColor = SKColors.Transparent, GleamColor = SKColors.White.WithAlpha(0x60) },
            progressGradient = _bronzeToGreen,
        };
        return new("Header", view, new Column())
        {
            Box = { Width = BarWidth },
            Children =
            {
                new("Count", view.progressText),
                new("Bar", Frames.Of("bar-back"))
                {
                    Box = { Height = 20 },
                    Children =
                    {
                        new("Filling", view.progressSlider) { Box = { Anchors = Anchors.Fill, Margin = BarEdge } },
                        new("Percent", view.percentageText) { Box = { Anchors = Anchors.Center } },
                    },
                },
            },
        };
    }

    /// <summary>
    /// Passed to BuildList as a factory, so each call must make new widgets and share none between
    /// entries.
    /// </summary>
    private static AchievementEntryController BuildEntry()
    {
        var view = new AchievementEntryController
        {
            icon = new Image(),
            rewardQuantity = Labels.Small(),
        };
        new SceneObject("Achievement", view, new EntryContentEnabler())
        {
            // 48 wide and 66 high: the icon takes the upper 48, and the 18 below are for the badge
            // with the rubies, which is anchored to the bottom.
            Box = { Size = new(IconSize, IconSize + PriceHeight) },
            Children =
            {
                new("Icon", view.icon) { Box = { Area = (0, 0, IconSize, IconSize) } },
                (view.rewardBadge = new("Reward", new Row { Spacing = 1, Align = Align.Middle })
                {
                    Box = { Anchors = Anchors.BottomMiddle },
                    Children = { new("Amount", view.rewardQuantity), new("Ruby", Icons.Of("ruby", 14)) },
                }),
            },
        };
        return view;
    }
}
