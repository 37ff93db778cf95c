/*
 * Builds the row for one cloud save and wires its labels, buttons and markers to a
 * CloudSaveEntryController. The texts stay unset here; the controller's Init fills them and
 * decides whether the lock, the selection frame and the delete button show.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Services;

static class CloudSaveEntryTemplate
{
    private const float DeleteSize = 36, LockSize = 24;

    public static CloudSaveEntryController Build()
    {
        var view = new CloudSaveEntryController { button = new ButtonView() };
        // The controller, the button and the row layout sit on the same object, so the entire row
        // is what the player clicks; the delete button is a child with a view of its own.
        new SceneObject("Save", view, Frames.Of("row"), new Button(), view.button, new Row { Spacing = 10, Padding = new Edges(14, 8), Align = Align.Middle })
        {
            Children =
            {
                new("About", new Column { Spacing = 1 })
                {
                    Box = { Grow = 1 },
                    Children =
                    {
                        new("Name", view.saveName = Labels.Body()),
                        new("Origin", Platform.IsMobileDisplay() ? new Column() : new Row { Spacing = 20 })
                        {
                            Children = { new("From", view.savedFrom = Labels.Small()), new("Duration", view.saveDuration = Labels.Small()) },
                        },
                        new("Played", view.lastTimePlayed = Labels.Small()),
                        new("Update", view.updateHint = Labels.Small()),
                    },
                },
                Buttons.Sign("Delete", view.deleteButton = new ButtonView(), "cross", DeleteSize),
                (view.bgLocked = new("Locked", Icons.Of("lock", LockSize))),
                (view.bgSelected = new("Selected", new FocusFrame())
                {
                    Box = { IsFloating = true, Anchors = Anchors.Fill },
                }),
            },
        };
        // Returns the controller instead of the scene object because the caller still has to call
        // Init; the object is reached through its Object property.
        return view;
    }
}
