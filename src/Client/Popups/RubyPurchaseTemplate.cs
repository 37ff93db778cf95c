/*
 * Builds the ruby counter as a single row and hands its labels, plus icon and frame to a
 * RubyPurchaseUIController, which fills them and switches them on or off once it starts.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Popups;

/// <summary>How many rubies the player has, beside what they buy.</summary>
public static class RubyPurchaseTemplate
{
    public static RubyPurchaseUIController Build()
    {
        var view = new RubyPurchaseUIController
        {
            promptText = Labels.Small(),
            rubiesAmountText = Numbers.Body(),
            getMoreRubiesText = Labels.Small(),
            plusButton = Icons.Of("plus", 18),
            mouseTarget = Frames.Inner(),
        };
        // The frame sits on the row's own object, so the listeners that the controller adds to
        // mouseTarget.Object belong to the whole row, not just the plus.
        new SceneObject("Rubies", view, view.mouseTarget, new Row { Padding = new(12, 6), Spacing = 6, Align = Align.Middle })
        {
            Children =
            {
                new("Prompt", view.promptText),
                new("Ruby", Icons.Of("ruby", 22)),
                new("Amount", view.rubiesAmountText),
                new("Plus", view.plusButton),
                new("More", view.getMoreRubiesText),
                ThumbReach.Build(),
            },
        };
        return view;
    }
}
