/*
 * Builds the fight page from a failure text and three framed boxes: the raid, the player and the
 * rewards. Each helper creates its widgets and stores them in the controller's fields on the way,
 * so the controller needs no search through the tree. The texts start empty and are set after
 * loading, when the controller also switches the boxes on through the objects kept in
 * raidFightInfo, bannerPanel and rewardBox.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Clans;

static class ClanFightImmortalsTemplate
{
    /// <summary>
    /// Shared by the raid portrait, the player's class picture and the controller, which asks for
    /// the titan's picture at this size.
    /// </summary>
    internal const float PictureWidth = 84;

    /// <summary>So wide the immortal's name stays beside its picture.</summary>
    internal const float NameWidth = 240;

    /// <summary>
    /// BannerHeight goes to both the player's box and the level-up animation, so the two stay
    /// equally high. PanelWidth goes to the animation alone and does not follow the layout by
    /// itself.
    /// </summary>
    private const float LockSize = 36, ActionWidth = 210, SideWidth = 130, PanelWidth = 464, BannerHeight = 136;

    public static ClanFightImmortalsPanelController Build()
    {
        // Made first, because the helpers below write into it.
        var view = new ClanFightImmortalsPanelController();
        return ClanLayout.Screen("FightImmortals", view,
            new("Failure", view.failureTF = Labels.Sentence("", TextAlign.Center)), BuildRaid(view), BuildPlayer(view), BuildRewards(view));
    }

    private static SceneObject BuildRaid(ClanFightImmortalsPanelController view)
    {
        // Built ahead of the tree, since its width is set on the finished object.
        var action = ClanLayout.Primary("Action", view.actionButton = new ButtonView());
        action.Box.Width = ActionWidth;
        // The lock, the lists and the portrait are inside this object too, so hiding raidFightInfo
        // hides them all.
        return view.raidFightInfo = new("Raid", Frames.Inner(), new Column { Padding = 12, Spacing = 4, Align = Align.Middle })
        {
            Children =
            {
                new("Title", view.raidTitleTF = Labels.Body()),
                new("Immortal", view.nameTF = Labels.Display()),
                new("Weakness", view.weaknessTF = Labels.Body()),
                new("State", new Row { Spacing = 20, Align = Align.Middle })
                {
                    // The price is a row member of its own: ShowAction switches off the whole
                    // object that Price returns, not just the label in it.
                    Children =
                    {
                        new("Life", view.currentLifeTF = Labels.Title("", TextAlign.Center)),
                        action,
                        (view.rubyCost = ClanSelectTemplate.Price(view.rubyPriceTagTF = Labels.Body())),
                    },
                },
                new("Completed", view.allRaidsCompletedTF = Labels.Sentence("", TextAlign.Center)),
                new("Time", view.timeRemainingTF = Labels.Small()),
                new("Lists", new Row { Spacing = Theme.Grid })
                {
                    // On a phone ShowRaid leaves one of these two active.
                    Children =
                    {
                        Buttons.Secondary("DamageList", view.damageListButton = new ButtonView()),
                        Buttons.Secondary("BonusDamageList", view.bonusDamageButton = new ButtonView()),
                    },
                },
                BuildLock(view),
                new("Portrait", view.raidPortrait = new Image { KeepsAspect = true })
                {
                    // Floating keeps the portrait out of the column, in the corner; NameWidth is
                    // what keeps a long name clear of it.
                    Box = { IsFloating = true, Anchors = Anchors.TopLeft, Size = new(PictureWidth, PictureWidth), Margin = 10 },
                },
            },
        };
    }

    private static SceneObject BuildLock(ClanFightImmortalsPanelController view)
    {
        // Both signs are created here and ShowRaidLock activates exactly one. At half of LockSize,
        // 36 / 2 = 18, they leave a border inside the button.
        var signs = new SceneObject("Signs")
        {
            Box = { Size = new(LockSize / 2, LockSize / 2) },
            Children =
            {
                (view.lockedSign = new("Locked", Icons.Of("lock", LockSize / 2))),
                (view.unlockedSign = new("Unlocked", Icons.Of("lock-open", LockSize / 2))),
            },
        };
        var button = Buttons.Make("RaidLock", "button-secondary", view.raidLockButton = new ButtonView(), signs);
        button.Box.Size = new(LockSize, LockSize);
        // Floating again, so that the lock takes no line of the column and its absence for most
        // members moves nothing.
        button.Box.IsFloating = true;
        button.Box.Anchors = Anchors.TopRight;
        button.Box.Margin = new Edges(0, 12, 12, 0);
        return button;
    }

    private static SceneObject BuildPlayer(ClanFightImmortalsPanelController view)
    {
        // Kept in a variable to set its width before it joins the souls column below.
        var levelUp = BuildLevelUp(view);
        levelUp.Box.Width = SideWidth;
        // The animation is a child of this box, so it is hidden along with bannerPanel.
        return view.bannerPanel = new("Player", Frames.Inner(), new Row { Padding = 12, Spacing = 12, Align = Align.Middle })
        {
            Box = { Height = BannerHeight },
            Children =
            {
                ClanClassSelectionTemplate.Picture(view.banner = new(), PictureWidth),
                new("Class", new Column { Spacing = 2 })
                {
                    // The class column alone grows, taking the width that the picture and the
                    // souls leave over.
                    Box = { Grow = 1 },
                    Children =
                    {
                        new("Name", view.userNameTF = ClanLayout.Name(Labels.Title())),
                        new("Class", view.userClassTF = Labels.Body()),
                        new("Level", view.classLevelTF = Labels.Body()),
                        new("DamageHeader", view.damageHeaderTF = Labels.Small()),
                        new("Damage", view.damageAmountTF = Labels.Body()),
                    },
                },
                new("Souls", new Column { Spacing = 2 })
                {
                    Children =
                    {
                        new("Header", view.immortalSoulsHeaderTF = Labels.Small("", TextAlign.Center)),
                        new("Amount", view.immortalSoulsAmountTF = Labels.Title("", TextAlign.Center)),
                        new("Footer", view.immortalSoulsFooterTF = Labels.Small("", TextAlign.Center)),
                        levelUp,
                    },
                },
                (view.levelUpAnim = LevelUpTemplate.Build(PanelWidth, BannerHeight)).Object,
            },
        };
    }

    private static SceneObject BuildLevelUp(ClanFightImmortalsPanelController view)
    {
        // The button carries two lines: its own text, passed as TextObject, and the cost, which
        // ShowBanner writes straight into levelButtonCostTF.
        var text = Labels.Small("", TextAlign.Center);
        view.levelButtonCostTF = Labels.Body("", TextAlign.Center);
        text.Color = view.levelButtonCostTF.Color = Theme.TextInk;
        view.levelUpButton = new ButtonView { TextObject = new("Text", text) };
        return Buttons.Make("LevelUp", "button-primary", view.levelUpButton, new SceneObject("Lines", new Column { Align = Align.Middle, Justify = Align.Middle })
        {
            // TextObject has to be placed here as well, or the label would belong to the button
            // without being part of the tree.
            Children = { view.levelUpButton.TextObject, new("Cost", view.levelButtonCostTF) },
        });
    }

    private static SceneObject BuildRewards(ClanFightImmortalsPanelController view)
    {
        var collect = ClanLayout.Primary("Collect", view.collectButton = new ButtonView());
        collect.Box.Width = SideWidth;
        return view.rewardBox = new("Rewards", Frames.Inner(), new Row { Padding = 12, Spacing = 12, Align = Align.Middle })
        {
            // The reward text and the empty message both grow, and ShowRewards activates one of
            // them, so they fill the same space. The message has the height of a button, which
            // keeps the box from shrinking when the collect button is hidden.
            Children =
            {
                new("Header", view.rewardHeaderTF = Labels.Body()),
                new("Rewards", view.rewardTF = Labels.Body()) { Box = { Grow = 1 } },
                new("Empty", view.emptyMessageTF = Labels.Body()) { Box = { Grow = 1, Height = ClanLayout.ButtonHeight } },
                collect,
            },
        };
    }
}
