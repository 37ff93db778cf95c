/*
 * Builds the scene objects of one outsider row and hands back its controller with the fields
 * filled in. The portrait, the texts, the button and the holder of the flash sit in one content
 * object, which EntryContentEnabler also gets. The last step picks the level-up animation: the
 * phone gets a controller of its own inside the row, the desktop a prefab to build per purchase.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

static class OutsiderEntryTemplate
{
    public static OutsiderEntryController Build()
    {
        var view = new OutsiderEntryController
        {
            background = Frames.Of("row"),
            icon = new Image(),
            outsiderName = Labels.Body(align: TextAlign.Left),
            outsiderTitle = Labels.Small(align: TextAlign.Left),
            outsiderLevel = Labels.Outlined(size: Theme.SmallSize),
            outsiderDescription = Labels.Sentence(align: TextAlign.Left),
        };
        view.outsiderLevel.Color = Theme.TextGold;
        view.outsiderDescription.Color = Theme.TextSoft;
        var button = Buttons.LevelUp("Feed", view.button = new LevelUpButtonView(), "ancient-soul");
        button.Box.Area = EntryRows.PurchaseArea;
        // Looked up by name, so the button must hold a child named Currency; the controller sets
        // its Active on each cost update.
        view.buttonIcon = button.Find("Currency")!;

        var content = new SceneObject("Content", view.background)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                // Name and title need the whole line.
                EntryRows.Portrait(view.icon, new SceneObject("Level", view.outsiderLevel) { Box = { Anchors = Anchors.BottomMiddle } }),
                EntryRows.About(new("Description", view.outsiderDescription), new("Name", view.outsiderName), new("Title", view.outsiderTitle)),
                button,
                (view.levelUpAnimationHolder = new("Flash") { Box = { Area = EntryRows.PortraitArea } }),
            },
        };
        new SceneObject("OutsiderEntry", view, new EntryContentEnabler { content = content })
        {
            Box = { Height = EntryRows.Height },
            Children = { content },
        };
        // Only one of the two is set, and OnButtonClick chooses by whether the prefab is null.
        if (Platform.IsMobileDisplay())
            content.Children.Add(BuildGrowing(view, button));
        else
            view.outsiderLevelUpAnimationPrefab = OutsiderLevelUpTemplate.Build;
        return view;
    }

    /// <summary>Shows an outsider growing on a phone.</summary>
    private static SceneObject BuildGrowing(OutsiderEntryController view, SceneObject button)
    {
        // The animation starts at the middle of the purchase area and ends at the middle of the
        // portrait.
        SceneObject start = MiddleOf(EntryRows.PurchaseArea), end = MiddleOf(EntryRows.PortraitArea), flashes = new("Flashes") { Box = { Anchors = Anchors.Fill } };
        return new("Growing", view.mobileLevelUpAnimationController = new OutsiderLevelUpAnimationControllerMobile
        {
            animPrefab = BuildSoul,
            animOrigin = start,
            animDestination = end,
            levelUpAnimHolder = flashes,
            levelUpAnimPrefab = () => LevelUpTemplate.Build(EntryRows.Width, EntryRows.Height),
        })
        {
            Box = { Anchors = Anchors.Fill },
            Children = { start, end, flashes },
        };
    }

    /// <summary>
    /// Top counts downwards while the offset counts upwards, hence the minus signs: an area at left
    /// 10, top 20, 40 wide and 60 high has its middle at (30, -50).
    /// </summary>
    private static SceneObject MiddleOf((float Left, float Top, float Width, float Height) area) => new("Place")
    {
        Box = { Anchors = Anchors.TopLeft, Pivot = new(0.5f), Offset = new(area.Left + area.Width / 2, -area.Top - area.Height / 2), Size = new(1, 1) },
    };

    private static Image BuildSoul()
    {
        var soul = Icons.Of("ancient-soul", 26);
        // Gives the image its scene object, which is then reached through the image.
        new SceneObject("Soul", soul);
        return soul;
    }
}
