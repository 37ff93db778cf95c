/*
 * Builds the button for a quest: the icon at the left, the texts in the remaining width and an
 * overlay across the whole. Both background pictures are made here, so that the controller only
 * has to swap them.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Panels;

static class QuestButtonTemplate
{
    /// <summary>
    /// QuestChoicePopupTemplate gives its title and foot this width too, which keeps them in line
    /// with the quests.
    /// </summary>
    public static float Width => PopupSizes.FitWidth(460);

    public static QuestButtonController Build()
    {
        var view = new QuestButtonController
        {
            icon = QuestRewardIconTemplate.Build(40),
            normalBG = UiPictures.Frame("row"),
            specialBG = UiPictures.Frame("row-hover"),
            background = Frames.Of("row"),
            specialMessage = Labels.Small(align: TextAlign.Left),
        };
        view.specialMessage.Color = Theme.TextGold;
        new SceneObject("Quest", view, view.background, new Row { Padding = new Edges(14, 8), Spacing = 14, Align = Align.Middle })
        {
            // A minimum, not a fixed height, so the button can grow when the seasonal line joins
            // the message.
            Box = { Width = Width, MinHeight = 62 },
            Children =
            {
                view.icon.Object,
                new("Texts", new Column())
                {
                    Box = { Grow = 1 },
                    Children = { new("Special", view.specialMessage), new("Message", view.message = Labels.Body(align: TextAlign.Left)) },
                },
                (view.overlay = new("Dim", new Shape { Color = Theme.PanelInner.WithAlpha(0x48), Radius = Theme.Radius, IsHitTarget = false })
                {
                    // Floating keeps the overlay from taking a place in the row beside the texts.
                    // It is no hit target either, so a dimmed quest can still be clicked.
                    Box = { Anchors = Anchors.Fill, IsFloating = true },
                }),
            },
        };
        return view;
    }
}
