/*
 * Builds the scrolling help and gives HelpPopupView what it needs to fill it: the content column,
 * the legend and a factory for rows. The column starts with the legend alone, and the view adds
 * the entries when it is created.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

static class HelpPopupTemplate
{
    private const float Height = 470, SignSize = 36;

    private static float TabWidth => Platform.IsMobileDisplay() ? 54 : 90;


    public static SceneObject Build()
    {
        var view = new HelpPopupView { Legend = Labels.Sentence(), helpEntryPrefab = BuildEntry };
        view.Legend.Style = view.Legend.Style with { TabWidth = TabWidth, Size = Platform.IsMobileDisplay() ? Theme.SmallSize : Theme.BodySize };
        view.content = new("Entries", new Column { Padding = new Edges(12, 14), Spacing = 16 }) { Children = { new("Legend", view.Legend) } };
        var list = ScrollLists.Build("Help", new ScrollArea(), new ScrollBar(ScrollZero.Start), view.content);
        // The view is added last, because its OnCreated writes to the legend and the content,
        // which must exist by then.
        list.Add(view);
        // A desktop gets a fixed size, 560 by 470; a phone gets margins instead.
        if (!Platform.IsMobileDisplay())
            list.Box.Size = new(560, Height);
        else
            list.Box.Margin = new Edges(12, 36, 12, 12);
        return list;
    }

    /// <summary>
    /// Every row is built with both a sign and a checkbox, and the controller's setup methods hide
    /// the one that is not wanted. The scene object is not returned itself, as callers reach it
    /// through the view's Object.
    /// </summary>
    private static HelpEntryController BuildEntry()
    {
        var view = new HelpEntryController();
        new SceneObject("Entry", view, new Row { Spacing = 12, Align = Align.Middle, IsReversed = Fonts.IsRightToLeft })
        {
            Children =
            {
                new("Icon", view.icon = new Sprite()) { Box = { Width = SignSize } },
                Buttons.Checkbox("Toggle", view.radioButton = new CheckboxButtonView()),
                new("Text", view.description = Labels.Sentence()) { Box = { Grow = 1 } },
            },
        };
        return view;
    }
}
