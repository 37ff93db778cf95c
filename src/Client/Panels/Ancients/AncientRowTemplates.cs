/*
 * Builds the rows for summoning, respec and sorting. Each builder first creates the controller
 * with its views, hands those same views to the button factories, and returns only the controller;
 * the row itself is reached through the controller's Object.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Machine;

namespace Client.Panels;

/// <summary>The buttons above and below the ancients.</summary>
static class AncientRowTemplates
{
    private static float ButtonHeight => Platform.IsMobileDisplay() ? 60 : 44;

    public static AncientPanelButtonController BuildSummon()
    {
        // All three views must be set here, since the controller's Init uses each of them. The row
        // shows either button alone, or button2 together with summonAllButton.
        var view = new SummonAncientEntryController { button = new(), button2 = new(), summonAllButton = new() };
        new SceneObject("Summon", view, new Row { Spacing = Theme.Grid, Padding = new Edges(0, 4), Justify = Align.Middle })
        {
            Children =
            {
                BuildButton(Buttons.Primary("SummonAncient", view.button)),
                BuildButton(Buttons.Secondary("SummonOne", view.button2)),
                BuildButton(Buttons.Primary("SummonAll", view.summonAllButton)),
            },
        };
        return view;
    }

    public static AncientPanelButtonController BuildRespec()
    {
        var view = new RespecAncientEntryController { button = new() };
        new SceneObject("RespecRow", view, new Row { Padding = new Edges(0, 4), Justify = Align.Middle })
        {
            Children = { BuildButton(Buttons.Secondary("Respec", view.button)) },
        };
        return view;
    }

    public static AncientsSortingToggler BuildSorting()
    {
        var view = new AncientsSortingToggler();
        // The assignment inside the call gives the toggler the very view that the checkbox is
        // built around.
        var box = Buttons.Checkbox("ByName", view.checkBox = new CheckboxButtonView());
        box.Box.Height = ButtonHeight;
        new SceneObject("SortingRow", view, new Row { Justify = Align.Middle }) { Children = { box } };
        return view;
    }

    /// <summary>
    /// Changes the given object and returns it, so the call fits inside a Children initializer.
    /// </summary>
    private static SceneObject BuildButton(SceneObject button)
    {
        (button.Box.MinWidth, button.Box.Height) = (200, ButtonHeight);
        return button;
    }
}
