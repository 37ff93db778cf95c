/*
 * Builds the column with the shop and present buttons and hands each view to the
 * UIButtonController, which can then reach them. Nothing is shown or hidden by conditions here,
 * apart from the label, which is fixed for each button.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>The buttons that open popups, one below the other. Each comes when there is something behind it.</summary>
static class HudButtonsTemplate
{
    private const float Width = 64, SignSize = 36;

    public static SceneObject Build(UIButtonController view)
    {
        var shop = BuildButton("Shop", view.ShopButton = new ButtonView(), "tab-shop", hasLabel: true);
        // Floats over the upper right corner; the negative margin lets it stick out by 6.
        shop.Children.Add(view.ShopAttention = new("New", Icons.Of("spark", 24)) { Box = { Anchors = Anchors.TopRight, Margin = -6, IsFloating = true } });
        return new("Buttons", new Column { Spacing = Theme.Grid, Align = Align.Start })
        {
            Children = { shop, BuildButton("Presents", view.YulbrightPresentButton = new ButtonView(), "present", hasLabel: false) },
        };
    }

    private static SceneObject BuildButton(string name, ButtonView view, string sign, bool hasLabel)
    {
        var label = Labels.Small();
        var face = new SceneObject("Face", new Column { Align = Align.Middle, Justify = Align.Middle, Spacing = -2 })
        {
            // The text object exists without a label, too, only inactive, so view.TextObject is
            // set for both buttons.
            Children = { new("Sign", Icons.Of(sign, SignSize)), (view.TextObject = new("Text", label) { Active = hasLabel }) },
        };
        label.Color = Theme.Text;
        var button = Buttons.Make(name, "button-secondary", view, face);
        button.Box.MinWidth = Width;
        return button;
    }
}
