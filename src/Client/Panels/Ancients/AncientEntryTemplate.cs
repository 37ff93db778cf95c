/*
 * Builds the row of an ancient in two forms, a full one and a folded one, and returns its
 * controller. Each form has its own picture, name and level; the controller gets them as arrays
 * and writes the same content to both, so switching forms needs no redraw. The description and the
 * level button exist only in the full form.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

static class AncientEntryTemplate
{
    public static AncientEntryController Build()
    {
        // Passed as a function so that the animation is built only when the controller first needs
        // it.
        var view = new AncientEntryController { levelUpAnimationPrefab = () => LevelUpTemplate.Build(EntryRows.Width, EntryRows.Height) };
        Image ground = Frames.Of("row"), picture = new(), smallPicture = new();
        Label name = Labels.Body(align: TextAlign.Left), level = Labels.Small(), smallName = Labels.Body(align: TextAlign.Left), smallLevel = Labels.Small();
        (view.backgrounds, view.icons, view.nameTexts, view.levelTexts) = ([ground], [picture, smallPicture], [name, smallName], [level, smallLevel]);
        level.Color = smallLevel.Color = Theme.TextGold;
        view.ancientDescription = Labels.Sentence(align: TextAlign.Left);
        view.ancientDescription.Color = Theme.TextSoft;

        var button = Buttons.LevelUp("LevelUp", view.levelUpButton = new LevelUpButtonView(), "hero-soul");
        button.Box.Area = EntryRows.PurchaseArea;
        // The soul is made inside Buttons.LevelUp, so it has to be found by name; the name must
        // match the one used there.
        view.buttonIcon = button.Find("Currency")!;

        // The content is a child of its own, so that EntryContentEnabler can be given it apart
        // from the row that carries the controller. The holder for the flash lies outside both
        // forms and therefore isn't switched off with either.
        var content = new SceneObject("Content", ground)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                (view.maximizedDisplay = new("Maximized")
                {
                    Box = { Anchors = Anchors.Fill },
                    Children =
                    {
                        EntryRows.Portrait(picture, view.minimizeButton = EntryRows.MinimizeButton()),
                        EntryRows.About(new("Description", view.ancientDescription), new("Name", name) { Box = { Grow = 1 } }, new("Level", level)),
                        button,
                    },
                }),
                (view.minimizedDisplay = EntryRows.Minimized(smallPicture, smallName, smallLevel, out view.maximizeButton)),
                (view.levelUpAnimationHolder = new("Flash") { Box = { Anchors = Anchors.Fill } }),
            },
        };
        // Only keys fold rows.
        if (Platform.IsMobileDisplay())
            view.minimizedDisplay.Active = view.minimizeButton.Active = false;
        // The entry itself is 's only reached through view.Object later, so no variable keeps it.
        new SceneObject("AncientEntry", view, new EntryContentEnabler { content = content })
        {
            Box = { Height = EntryRows.Height },
            Children = { content },
        };
        return view;
    }
}
