using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

public static class LevelScalePanelTemplate
{
    private const float StepWidth = 46;

    public static SceneObject Build(TabButtonType tabType)
    {
        var view = new LevelScalePanelController { tabType = tabType, buttons = [new(), new(), new(), new(), new()] };
        return new("LevelScale", view, new Row { Spacing = 2, Align = Align.Stretch })
        {
            Children =
            {
                view.buttons.Select((button, i) =>
                {
                    var step = Buttons.Secondary($"Step_{i}", button);
                    step.Box.Width = StepWidth;
                    return step;
                }),
            },
        };
    }
}
