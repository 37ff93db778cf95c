/*
 * Builds the popup that lists waiting rewards: account card, scrolling list, update notice and
 * dismiss button. The holder of the rows starts empty, and PendingRewardsPopupView fills it when
 * the list arrives.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Services;

static class PendingRewardsPopupTemplate
{
    private const float ListHeight = 232, ButtonHeight = 46;

    private static float Width => PopupSizes.FitWidth(480);

    public static SceneObject Build()
    {
        var view = new PendingRewardsPopupView { entryHolder = new("Rewards", new Column { Spacing = 6, Padding = new Edges(0, 2) }) };
        var list = ScrollLists.Build("RewardList", new ScrollArea(), new ScrollBar(ScrollZero.Start), view.entryHolder);
        // A fixed height keeps the popup the same size however many rewards there are.
        list.Box.Height = ListHeight;
        view.stateOfList = Labels.Sentence(align: TextAlign.Center);
        // Hangs on the list and not on entryHolder, so the text stays out of the column of rows
        // and survives when they are replaced.
        list.Children.Add(new("State", view.stateOfList) { Box = { Anchors = Anchors.Center, Width = Width - 80 } });
        var dismiss = Buttons.Secondary("Dismiss", view.dismissButton = new ButtonView());
        dismiss.Box.Height = ButtonHeight;
        return new("PendingRewards", view, new Column { Spacing = 12, Padding = new Edges(0, 16, 0, 0) })
        {
            Box = { Width = Width },
            Children = { AccountCardTemplate.Build(), list, new("Update", view.updatePrompt = Labels.Sentence(align: TextAlign.Center)), dismiss },
        };
    }
}
