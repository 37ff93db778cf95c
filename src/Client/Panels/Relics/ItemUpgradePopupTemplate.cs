/*
 * Builds the popup that compares a relic as it is with what an upgrade makes of it. Build makes
 * the labels, buttons and relic entry, stores them in an ItemUpgradePopupView and hangs them into
 * the tree. Setup comes last, because it writes into those fields.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Panels;

static class ItemUpgradePopupTemplate
{
    private const float Gap = 12;

    private static float Width => PopupSizes.FitWidth(540);
    /// <summary>
    /// At a width of 540 this gives (540 - 36) / 2 = 252. Two columns and the gap between them then
    /// take 516, which leaves 24 of the popup's width free.
    /// </summary>
    private static float ColumnWidth => (Width - 3 * Gap) / 2;

    public static SceneObject Build(ItemModel relic)
    {
        var view = new ItemUpgradePopupView { entry = ItemEntryTemplate.Build(), headerText = Labels.Speech() };
        var root = new SceneObject("RelicUpgrade", view, new Column { Spacing = 16, Align = Align.Middle })
        {
            Box = { Width = Width },
            Children =
            {
                view.entry.Object,
                BuildForgeCores(),
                new("Question", view.headerText) { Box = { Width = Width } },
                new("Comparison", new Row { Spacing = Gap, Align = Align.Stretch })
                {
                    // The arrow is 24 wide and the gap only 12, so it floats over the middle
                    // instead of taking a place in the row, and reaches 6 into each column.
                    Children =
                    {
                        BuildColumn("Now", view.currentLevelText = Labels.Body(), view.currentStatsText = Labels.Sentence()),
                        new("Arrow", Icons.Of("arrow-right", 24)) { Box = { Size = new(24, 24), IsFloating = true, Anchors = Anchors.Center } },
                        BuildColumn("Then", view.upgradedLevelText = Labels.Body(), view.upgradedStatsText = Labels.Sentence()),
                    },
                },
                new("Buttons", new Row { Spacing = 16 })
                {
                    Children =
                    {
                        BuildButton(Buttons.Primary("Yes", view.okayButton = new ButtonView())),
                        BuildButton(Buttons.Secondary("No", view.cancelButton = new ButtonView())),
                    },
                },
            },
        };
        view.upgradedLevelText.Color = Theme.TextGood;
        // The same upgrade data serves the texts and, on a yes, the upgrade itself, so the player
        // gets what was shown.
        view.Setup(relic, Controllers.itemsController.GetUpgradeData(relic));
        return root;
    }

    private static SceneObject BuildForgeCores()
    {
        // This label belongs to a controller of its own; Setup does not fill it.
        var view = new PlayerForgeCoreCountController { _label = Numbers.Body(TextAlign.Left) };
        return new("ForgeCores", view, new Row { Spacing = 6, Align = Align.Middle })
        {
            // Floats in the corner, so that the relic keeps the middle of the column to itself.
            Box = { IsFloating = true, Anchors = Anchors.TopLeft },
            Children = { new("Core", Icons.Of("forge-core", 22)), new("Amount", view._label) },
        };
    }

    private static SceneObject BuildColumn(string name, Label level, Label stats) => new(name, Frames.Inner(), new Column { Padding = 14, Spacing = Theme.Grid })
    {
        Box = { Width = ColumnWidth },
        Children = { new("Level", level), new("Stats", stats) },
    };

    private static SceneObject BuildButton(SceneObject button)
    {
        (button.Box.MinWidth, button.Box.Height) = (150, 46);
        // Handed back so that the call can stand right in the list of children.
        return button;
    }
}
