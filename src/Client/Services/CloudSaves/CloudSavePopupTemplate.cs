/*
 * Builds the window that lists the cloud saves, with a description above and three buttons below.
 * It creates the widgets and hands them to a CloudSavePopupView; the rows are not made here, only
 * the holder for them.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Services;

static class CloudSavePopupTemplate
{
    private const float ListHeight = 290, ButtonHeight = 46;

    /// <summary>
    /// Asked for anew at each Build, so the width follows what FitWidth answers then.
    /// </summary>
    private static float Width => PopupSizes.FitWidth(560);

    public static SceneObject Build()
    {
        var view = new CloudSavePopupView { cloudSaveHolder = new("Saves", new Column { Spacing = 6, Padding = new Edges(0, 2) }) };
        var list = ScrollLists.Build("SaveList", new ScrollArea(), new ScrollBar(ScrollZero.Start), view.cloudSaveHolder);
        list.Box.Height = ListHeight;
        view.stateOfList = Labels.Sentence(align: TextAlign.Center);
        // The label hangs on the list and not on cloudSaveHolder, so it neither scrolls among the
        // rows nor goes away when the holder is emptied.
        list.Children.Add(new("State", view.stateOfList) { Box = { Anchors = Anchors.Center } });
        return new("CloudSaves", view, new Column { Spacing = 12, Padding = new Edges(0, 12, 0, 0) })
        {
            Box = { Width = Width },
            Children =
            {
                new("Description", view.description = Labels.Sentence(align: TextAlign.Center)),
                list,
                new("Buttons", new Row { Spacing = 12 })
                {
                    Children =
                    {
                        BuildButton(Buttons.Secondary("Rename", view.newSaveButton = new ButtonView())),
                        BuildButton(Buttons.Secondary("BackUp", view.exportButton = new ButtonView())),
                        BuildButton(Buttons.Primary("Import", view.importButton = new ButtonView())),
                    },
                },
            },
        };
    }

    /// <summary>
    /// An equal Grow gives the three buttons equal shares of the spare width.
    /// </summary>
    private static SceneObject BuildButton(SceneObject button)
    {
        (button.Box.Height, button.Box.Grow) = (ButtonHeight, 1);
        return button;
    }
}
