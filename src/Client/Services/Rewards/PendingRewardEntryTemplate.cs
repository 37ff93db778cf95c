/*
 * Lays out one waiting reward as a row of icon, texts, claim button and claimed mark. Build
 * returns the controller with its widgets set but without content; the caller adds its Object to
 * the list and calls Init.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Services;

static class PendingRewardEntryTemplate
{
    private const float ButtonHeight = 40, ButtonWidth = 96;

    public static PendingRewardEntryController Build()
    {
        var view = new PendingRewardEntryController { icon = new Image { IsHitTarget = false } };
        // The assignment inside the call gives the controller the same ButtonView that the button
        // is built with.
        var claim = Buttons.Primary("Claim", view.claimButton = new ButtonView());
        (claim.Box.Height, claim.Box.MinWidth) = (ButtonHeight, ButtonWidth);
        // The new object is not kept here, since the caller reaches it through the Object of the
        // view.
        new SceneObject("Reward", view, Frames.Of("row"), new Row { Spacing = 10, Padding = new Edges(12, 8), Align = Align.Middle })
        {
            Children =
            {
                new("Icon", view.icon) { Box = { Size = new(PendingRewardEntryController.IconSize, PendingRewardEntryController.IconSize) } },
                new("About", new Column { Spacing = 1 })
                {
                    // The texts take the width that is left over, which pushes the button to the
                    // end of the row.
                    Box = { Grow = 1 },
                    Children =
                    {
                        new("Label", view.label = Labels.Body()),
                        new("Message", view.message = Labels.Sentence()),
                        new("Since", view.pendingSince = Labels.Small()),
                    },
                },
                claim,
                new("Claimed", view.claimedText = Labels.Body()),
            },
        };
        return view;
    }
}
