/*
 * Builds the phone's skill tab and the rows in it. Build makes the controller and its scrolling
 * list, and passes BuildEntry as a factory that the controller calls once for each row. In both
 * methods the parts are first stored in the controller's fields and then placed in the scene tree,
 * so that what the controller changes later is what is on display.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Panels;

/// <summary>What the tab of the skills holds on a phone.</summary>
static class MobileSkillsPanelTemplate
{
    internal const float IconWidth = 52;

    /// <summary>
    /// Limits both the name and the lines of the description, so the two columns of text end at the
    /// same width.
    /// </summary>
    private const float TextWidth = 290;

    public static PanelController Build()
    {
        var panel = new MobileSkillsPanelController
        {
            skillsHolder = new("Entries", new Column { Spacing = EntryRows.Spacing, Padding = new Edges(0, 2) }),
            skillEntryControllerPrefab = BuildEntry,
        };
        // The object needs no variable of its own: it takes the panel as a component, and callers
        // reach it through the returned controller.
        new SceneObject("SkillsPanel", panel)
        {
            Box = { Anchors = Anchors.Fill },
            Children = { ScrollLists.Build("SkillList", new ScrollArea(), new ScrollBar(ScrollZero.Start), panel.skillsHolder).OnPhone() },
        };
        return panel;
    }

    private static MobileSkillEntryController BuildEntry()
    {
        // The fields must be set before the tree below is written, since its children are taken
        // from them; a field left null would put an empty part in the tree.
        var view = new MobileSkillEntryController
        {
            bg = Frames.Of("row"),
            icon = new Sprite(),
            lockIcon = Icons.Of("lock", 26),
            frameGlow = Overlay(Theme.Go),
            frameEnergized = Overlay(new SKColor(0xFF, 0x8A, 0xF0)),
            cooldownOverlay = Overlay(Theme.Ink.WithAlpha(0x98)),
            nameText = Labels.Body(align: TextAlign.Left),
            descriptionText = new ChangingLines { linePrefab = () => Labels.Small(align: TextAlign.Left), lineWidth = TextWidth },
            autoclickPositioner = new("Autoclicker") { Box = { Anchors = Anchors.MiddleRight, Offset = new(-24, 0) } },
        };
        new SceneObject("Skill", view, view.bg, new Row { Padding = new Edges(10, 8), Spacing = 12, Align = Align.Middle })
        {
            Box = { MinHeight = EntryRows.Height },
            Children =
            {
                new("Picture")
                {
                    // Comes to 60 by 60 around a 52 wide icon, which leaves a rim of 4 on each
                    // side where the glow and energized frames show. The cooldown overlay has a
                    // margin of 4, so it covers 52 and leaves that rim free.
                    Box = { Size = new(IconWidth + 8, IconWidth + 8) },
                    Children =
                    {
                        new("Glow", view.frameGlow) { Box = { Anchors = Anchors.Fill } },
                        new("Energized", view.frameEnergized) { Box = { Anchors = Anchors.Fill } },
                        new("Icon", view.icon),
                        new("Cooldown", view.cooldownOverlay) { Box = { Anchors = Anchors.Fill, Margin = 4 } },
                        new("Lock", view.lockIcon),
                    },
                },
                new("About", new Column { Spacing = 2 })
                {
                    Children =
                    {
                        new("Name", view.nameText) { Box = { MaxWidth = TextWidth } },
                        new("Description", view.descriptionText, new Column()),
                    },
                },
                Floating(view.autoclickPositioner),
            },
        };
        return view;
    }

    /// <summary>
    /// Not a hit target, so an overlay that covers the picture doesn't take the tap meant for the
    /// row.
    /// </summary>
    private static Shape Overlay(SKColor color) => new() { Color = color, Radius = 14, IsHitTarget = false };

    /// <summary>
    /// Marks the item as floating, so that the row doesn't give it a place beside picture and text
    /// and its own anchors count. It returns the item so that the call fits into the list of
    /// children.
    /// </summary>
    private static SceneObject Floating(SceneObject item)
    {
        item.Box.IsFloating = true;
        return item;
    }
}
