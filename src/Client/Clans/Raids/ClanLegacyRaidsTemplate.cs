/*
 * Builds the raid page: a framed box for today, one for yesterday below it, and the hunt log
 * button at the bottom. The controller is made first, and each label or button is put into its
 * field by the same expression that places it in the tree, so the fields are filled before Build
 * hands the controller back. Lines for different outcomes stand in the tree together, and the
 * controller switches them on and off.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Clans;

static class ClanLegacyRaidsTemplate
{
    /// <summary>
    /// Shared with the controller, which asks for the titan's picture at this size, so that picture
    /// and box agree.
    /// </summary>
    internal const float PortraitSize = 120;
    private const float ActionWidth = 240;

    public static ClanLegacyRaidsPanelController Build()
    {
        var view = new ClanLegacyRaidsPanelController();
        var huntLog = ClanLayout.Secondary("HuntLog", view.huntLog = new ButtonView());
        return ClanLayout.Screen("LegacyRaids", view, BuildToday(view), BuildYesterday(view), huntLog);
    }

    private static SceneObject BuildToday(ClanLegacyRaidsPanelController view)
    {
        // Made ahead of the tree because its width is still to be set; Primary sets only the
        // height.
        var action = ClanLayout.Primary("Action", view.actionButton = new ButtonView());
        action.Box.Width = ActionWidth;
        // Must come before the tree, which takes helpButton.Object while it is being built.
        view.helpButton = HelpButtonTemplate.Build(22);
        return new("Today", Frames.Inner(), new Column { Padding = 14, Spacing = 6, Align = Align.Middle })
        {
            // Keeps the box from shrinking below this height while its lines are hidden and the
            // answers are awaited.
            Box = { MinHeight = 246 },
            Children =
            {
                new("Title", view.todaysRaidTF = Labels.Body()),
                new("Titan", view.immortalLevelTF = Labels.Display()),
                BuildPortrait(view),
                new("Life", view.currentLifeTF = Labels.Title("", TextAlign.Center)),
                new("Strength", new Row { Spacing = 6, Align = Align.Middle })
                {
                    Children = { new("Damage", view.immortalDamageTF = Labels.Body()), view.helpButton.Object },
                },
                new("Reward", view.rewardsTF = Labels.Body()),
                new("Press", new Row { Spacing = Theme.Grid, Align = Align.Middle })
                {
                    // rubyCost holds the label of the price, so hiding it hides the number too and
                    // leaves the button alone in the row.
                    Children = { action, (view.rubyCost = ClanSelectTemplate.Price(view.rubyCostTF = Labels.Body())) },
                },
                new("NextFight", view.nextFightTF = Labels.Small()),
                new("Wait", view.allRaidsCompletedMessageTF = Labels.Sentence()),
                new("Day", new Row { Spacing = 12, Align = Align.Middle })
                {
                    Children =
                    {
                        new("Time", view.timeRemainingTF = Labels.Small()),
                        Buttons.Secondary("DamageList", view.todaysDamageList = new ButtonView()),
                    },
                },
            },
        };
    }

    /// <summary>Only a phone has room for the portrait.</summary>
    private static SceneObject[] BuildPortrait(ClanLegacyRaidsPanelController view) => Platform.IsMobileDisplay()
        ? [new("Portrait", view.portrait = new Image { KeepsAspect = true }) { Box = { Size = new(PortraitSize, PortraitSize) } }]
        : [];

    private static SceneObject BuildYesterday(ClanLegacyRaidsPanelController view)
    {
        var collect = ClanLayout.Primary("Collect", view.yesterdaysActionButton = new ButtonView());
        // As wide as today's button, so the two main buttons of the page match.
        collect.Box.Width = ActionWidth;
        return new("Yesterday", Frames.Inner(), new Column { Padding = 14, Spacing = 6, Align = Align.Middle })
        {
            // Takes the height that today's box and the hunt log button leave over.
            Box = { Grow = 1 },
            Children =
            {
                new("Title", view.yesterdaysRaidTF = Labels.Body()),
                new("Nobody", view.yesterdaysNotCompletedTF = Labels.Sentence()),
                new("Collected", view.yesterdaysCollectedTF = Labels.Body()),
                new("Reward", view.yesterdaysRewardTF = Labels.Title()),
                new("Press", new Row { Spacing = 12, Align = Align.Middle })
                {
                    // The two are switched separately: once the reward is collected, the scores
                    // can still be opened.
                    Children = { collect, Buttons.Secondary("DamageList", view.yesterdaysDamageList = new ButtonView()) },
                },
            },
        };
    }
}
