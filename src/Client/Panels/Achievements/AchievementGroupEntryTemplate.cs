/*
 * Builds the row for a group of achievements and returns its controller, through whose Object the
 * caller reaches the scene object. Build creates the widgets, stores them in the controller's
 * fields and arranges them in one tree. Stars are the exception: their number depends on the
 * group, so the controller gets BuildStar as a factory and calls it in SetId.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Panels;

static class AchievementGroupEntryTemplate
{
    private const float StarSize = 14, Height = 100;

    public static AchievementGroupEntryController Build()
    {
        var view = new AchievementGroupEntryController
        {
            icon = new Sprite(),
            descriptionText = Labels.Body(align: TextAlign.Left),
            rewardText = Labels.Small(),
            rewardBesideRubiesText = Labels.Small(),
            progressText = Labels.Outlined(size: Theme.SmallSize),
            slider = Bars.Gold(),
            starIcon = BuildStar,
            starSprite = UiPictures.Sign("star-lit", StarSize),
            noStarSprite = UiPictures.Sign("star-dull", StarSize),
            starHolder = new("Stars", new Row { Spacing = 1 }),
        };
        // Fills view.claimButton in passing. The controller's OnCreated uses that field without a
        // null check, so it must be set before then.
        var claim = Buttons.Primary("Claim", view.claimButton = new ButtonView());
        claim.Box.Area = EntryRows.PurchaseArea;
        new SceneObject("AchievementGroup", view, Frames.Of("row"))
        {
            Box = { Height = Height },
            Children =
            {
                EntryRows.Portrait(view.icon),
                new("About", new Column { Spacing = 2, Justify = Align.Middle })
                {
                    // Starts at 4 and is 90 high, which leaves 6 free at the bottom of a row of
                    // 100.
                    Box = { Area = (82, 4, EntryRows.TextWidth, Height - 10) },
                    Children =
                    {
                        new("Description", view.descriptionText),
                        view.starHolder,
                        (view.rewards = new("Rewards", new Row { Spacing = 2, Align = Align.Middle })
                        {
                            Children =
                            {
                                new("Text", view.rewardText),
                                new("Ruby", Icons.Of("ruby", 16)),
                                new("BesideRubies", view.rewardBesideRubiesText) { Box = { Margin = new Edges(4, 0, 0, 0) } },
                            },
                        }),
                    },
                },
                (view.progressBar = new("Progress", view.slider)
                {
                    Box = { Area = (300, 30, 128, 20) },
                    Children = { new("Count", view.progressText) { Box = { Anchors = Anchors.Center } } },
                }),
                claim,
            },
        };
        return view;
    }

    private static Image BuildStar()
    {
        var star = new Sprite();
        // The scene object isn't lost by being discarded: the star refers to it as star.Object,
        // which the controller adds to the holder.
        _ = new SceneObject("Star", star);
        return star;
    }
}
