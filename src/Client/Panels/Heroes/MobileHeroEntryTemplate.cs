/*
 * Builds the phone row of a hero and wires its parts into the MobileHeroEntryController it
 * returns. The root carries that controller and the EntryContentEnabler, while what is drawn sits
 * in the Content child, whose background is the clickableBG that opens the details when tapped.
 * About adds the text column and fills fields of the view as it goes.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>A hero's row without what is pointed at: a tap on it tells the rest, and sells the upgrades.</summary>
public static class MobileHeroEntryTemplate
{
    public static MobileHeroEntryController Build()
    {
        var view = new MobileHeroEntryController { levelUpAnimationPrefab = () => LevelUpTemplate.Build(EntryRows.Width, EntryRows.Height) };
        var content = new SceneObject("Content", view.clickableBG = Frames.Of("row"))
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                HeroEntryTemplate.Portrait(view),
                About(view),
                HeroEntryTemplate.Purchase(view),
                (view.levelUpAnimHolder = new("Flash") { Box = { Anchors = Anchors.Fill } }),
            },
        };
        view.portraits = [view.clickablePortrait];
        new SceneObject("HeroEntry", view, new EntryContentEnabler { content = content })
        {
            // The height belongs to the root, so the row keeps its place in the list while its
            // content is hidden.
            Box = { Height = EntryRows.Height },
            Children = { content },
        };
        return view;
    }

    private static SceneObject About(MobileHeroEntryController view)
    {
        // The view takes arrays of labels; this row has one of each, and the controller measures
        // levelText[0].
        Label name = Labels.Body(align: TextAlign.Left), level = Labels.Small();
        (view.nameText, view.levelText) = ([name], [level]);
        // The upgrades only show what is bought: each alone is too small for a thumb.
        view.upgradeButtonContainer = new("Upgrades", new Group { IsInteractable = false, BlocksPointer = false }, new Row { Spacing = 3 })
        {
            Box = { Height = UpgradeButtonTemplate.Size },
        };
        return new("About", new Column { Spacing = 1, Justify = Align.Middle })
        {
            Box = { Area = EntryRows.TextArea },
            Children =
            {
                new("Name", name),
                new("Numbers", new Row { Spacing = Theme.Grid, Align = Align.Middle })
                {
                    // The Theme.Grid gap of this row is also subtracted in
                    // MobileHeroEntryController.UpdateDisplay, which fits the damage text into
                    // what the level leaves of TextWidth, so the two must change together.
                    Children = { new("Level", level), new("Damage", view.damageText = Labels.Small()) },
                },
                view.upgradeButtonContainer,
            },
        };
    }
}
