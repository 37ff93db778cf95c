/*
 * Builds two views: the tray button with its picture and amount, and the picture that is dragged.
 * In both, one widget instance goes to the component's field and to a child object, so what the
 * component changes is what the player sees.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

static class AutoclickerTrayTemplate
{
    public static AutoclickerButton Build()
    {
        var view = new AutoclickerButton { amountText = Labels.Outlined(size: Theme.BodySize), _image = new Sprite() };
        // The new object isn't kept in a variable. It takes the view as its component, and callers
        // reach it from there.
        new SceneObject("AutoclickerTray", Frames.Inner(), view)
        {
            Box = { Size = new(64, 56) },
            Children =
            {
                new("Helper", view._image)
                {
                    Box = { Anchors = Anchors.TopMiddle, Margin = new(0, -8, 0, 0), Size = new(AutoclickerButton.PictureWidth, AutoclickerButton.PictureWidth) },
                },
                new("Amount", view.amountText) { Box = { Anchors = Anchors.BottomMiddle, Margin = new(0, 0, 0, 1) } },
            },
        };
        return view;
    }

    /// <summary>The autoclicker that follows the pointer, above panels and field.</summary>
    public static SceneObject BuildDragged(MonsterHitController monster)
    {
        var drag = new AutoclickerDragController { monsterHitArea = monster, dragItem = new Sprite { Order = FieldPlaces.FloaterOrder } };
        return new("DraggedAutoclicker", drag) { Children = { new("Helper", drag.dragItem) } };
    }
}
