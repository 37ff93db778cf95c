/*
 * Builds the relics panel in two forms: Build gives the controller of a tab, BuildForPhone a
 * framed scene object with a title ribbon and a button for more relics. Both create an ItemsPanel
 * first and hand it to the helpers, which fill in its junk list, title and buttons while they
 * build. The equipped row, the junk head and the junk list are placed one below the other from the
 * same height constants, so changing one height moves what lies beneath it.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

/// <summary>What the tab of the relics holds: those at work, and the junk pile below them.</summary>
public static class RelicsPanelTemplate
{
    private const int EquipmentSlots = 4;
    private const float EquippedHeight = 92, Gap = 8;

    /// <summary>
    /// Used both as the height of the junk head and in the offset of the list below it; the two
    /// must agree, or they overlap.
    /// </summary>
    private static float JunkHeadHeight => Platform.IsMobileDisplay() ? Buttons.TouchSize : 48;

    public static PanelController Build()
    {
        var panel = new ItemsPanel { dragItem = ItemEntryTemplate.Build() };
        // On a desktop this passes 92 + 8 + 48 = 148, the space taken by the equipped row, the gap
        // and the junk head.
        var junk = BuildJunk(panel).BelowHead(above: EquippedHeight + Gap + JunkHeadHeight);
        new SceneObject("RelicsPanel", panel)
        {
            Box = { Anchors = Anchors.Fill },
            Children = { BuildHeader().AtHead(), BuildEquipped(), BuildJunkHead(panel), junk, panel.dragItem.Object },
        };
        return panel;
    }

    /// <summary>Fills the screen of a phone.</summary>
    public static SceneObject BuildForPhone()
    {
        const float ButtonMargin = 12;
        var panel = new ItemsPanel
        {
            dragItem = ItemEntryTemplate.Build(),
            rubyCount = new RubyCountController { _label = Labels.Body() },
            header = Labels.Title(align: TextAlign.Center),
        };
        var junk = BuildJunk(panel).BelowHead(above: EquippedHeight + Gap + JunkHeadHeight);
        // Only the bottom margin is replaced. It keeps the list clear of the button: its height,
        // 12 below it and 12 above.
        junk.Box.Margin = junk.Box.Margin with { Bottom = Buttons.TouchSize + 2 * ButtonMargin };
        // The label of rubyCount is the one drawn on the button, so UpdateCost changes the price
        // seen there.
        var getMore = Buttons.Priced("GetRelics", panel.getMoreItemsButton = new ButtonView(), panel.rubyCount._label, "ruby");
        getMore.Add(panel.rubyCount);
        (getMore.Box.Anchors, getMore.Box.Offset, getMore.Box.Size) = (Anchors.BottomMiddle, new(0, ButtonMargin), new(200, Buttons.TouchSize));
        return new("RelicsPanel", Frames.Panel(), panel)
        {
            Children = { Ribbon.Build(panel.header), BuildHeader().AtHead(), BuildEquipped(), BuildJunkHead(panel), junk, getMore, panel.dragItem.Object },
        };
    }

    private static SceneObject BuildHeader()
    {
        var view = new ItemsHeaderController { rubiesText = Labels.Body(), forgeCoresText = Labels.Body() };
        // Beside the gold of a late player there is no room for both in one line.
        LayoutGroup lines = Platform.IsMobileDisplay() ? new Row { Spacing = 14 } : new Column();
        return new("Header", view, new Row { Align = Align.Middle })
        {
            Children =
            {
                new("Amounts", lines)
                {
                    Children = { BuildAmount("Rubies", "ruby", view.rubiesText), BuildAmount("ForgeCores", "forge-core", view.forgeCoresText) },
                },
            },
        };
    }

    private static SceneObject BuildAmount(string name, string sign, Label text) => new(name, new Row { Spacing = 6, Align = Align.Middle })
    {
        Children = { new("Sign", Icons.Of(sign, 22)), new("Amount", text) },
    };

    private static SceneObject BuildEquipped()
    {
        // The entries are made once and serve both as the view's items and as the children below,
        // in the same order.
        var view = new EquippedItemsController { items = [.. Enumerable.Range(0, EquipmentSlots).Select(_ => ItemEntryTemplate.Build())] };
        return new("Equipped", Frames.Inner(), view, new ReadInARow(), new Row { Spacing = 28, Align = Align.Middle, Justify = Align.Middle })
        {
            Box = { Anchors = Anchors.TopEdge, Height = EquippedHeight, Margin = new(16, PanelParts.HeadHeight, 16, 0) },
            Children = { view.items.Select(item => item.Object) },
        };
    }

    private static SceneObject BuildJunkHead(ItemsPanel panel)
    {
        panel.helpButton = HelpButtonTemplate.Build(24);
        var salvage = Buttons.Secondary("Salvage", panel.salvageAllButton = new ButtonView());
        salvage.Box.Height = 40;
        return new("JunkHead", new Row { Spacing = Theme.Grid, Align = Align.Middle })
        {
            // Half of the gap goes above this row, while the list below counts the whole of it,
            // which leaves the other half between them. The empty child that grows pushes the
            // salvage button to the far end.
            Box = { Anchors = Anchors.TopEdge, Height = JunkHeadHeight, Margin = new(24, PanelParts.HeadHeight + EquippedHeight + Gap / 2, 20, 0) },
            Children =
            {
                new("Title", panel.junkPileText = Labels.Title()),
                panel.helpButton.Object,
                new("Gap") { Box = { Grow = 1 } },
                salvage,
            },
        };
    }

    private static SceneObject BuildJunk(ItemsPanel panel)
    {
        var grid = new Grid { Columns = 6, Cell = new(ItemEntryTemplate.Size, ItemEntryTemplate.Size), Spacing = 6, Padding = new Edges(6, 6) };
        // The list is stored in the panel and returned in one step, so the caller can still set
        // its place.
        return panel.unequippedItems = PanelParts.BuildList("JunkPile", new ItemListModel(), ItemEntryTemplate.Build, grid);
    }
}
