/*
 * Builds the popup in which a quest is picked for a mercenary: a title, an empty holder for the
 * quest buttons, and a foot for rerolling and confirming. The view's fields are filled while the
 * tree is built, and only then does Setup receive the mercenary.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Saves;

namespace Client.Panels;

static class QuestChoicePopupTemplate
{
    public static SceneObject Build(MercenaryModel mercenary)
    {
        var view = new QuestChoicePopupView { title = Labels.Speech(), rerollButtonCost = Labels.Body() };
        var confirm = Buttons.Primary("Okay", view.confirmButton = new ButtonView());
        (confirm.Box.MinWidth, confirm.Box.Height) = (150, 46);
        var root = new SceneObject("Quests", view, new Column { Spacing = 14, Align = Align.Middle })
        {
            Children =
            {
                new("Title", view.title) { Box = { Width = QuestButtonTemplate.Width } },
                (view.questButtonHolder = new("List", new Column { Spacing = 6 })),
                new("Foot", new Row { Align = Align.Middle, Spacing = 12 })
                {
                    // The growing gap takes up the spare width, so reroll and its price stay left
                    // and confirm goes to the right edge.
                    Box = { Width = QuestButtonTemplate.Width, Height = 48 },
                    Children =
                    {
                        Buttons.Secondary("Reroll", view.rerollButton = new ButtonView()),
                        RubyPrice.Build(view.rerollButtonCost),
                        new("Gap") { Box = { Grow = 1 } },
                        confirm,
                    },
                },
            },
        };
        // Must stay last, because the holder and the buttons are assigned in the lines above.
        view.Setup(mercenary);
        return root;
    }
}
