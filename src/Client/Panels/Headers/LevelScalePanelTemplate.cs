/*
 * Builds the row of step buttons for one tab. Build first gives the controller five empty views,
 * then Step wraps each of them in a scene object, so the controller works on the very buttons in
 * the row.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

public static class LevelScalePanelTemplate
{
    /// <summary>
    /// The controller fits its captions to this width, 10 less than the button's 47.
    /// </summary>
    internal const float TextWidth = 37;

    private const float StepWidth = 47;

    public static SceneObject Build(TabButtonType tabType)
    {
        var view = new LevelScalePanelController { tabType = tabType, buttons = [new(), new(), new(), new(), new()] };
        return new("LevelScale", view, new Row { Spacing = 1, Align = Align.Stretch })
        {
            Children =
            {
                view.buttons.Select(Step),
            },
        };
    }

    private static SceneObject Step(ButtonView button, int index)
    {
        var text = Labels.Small(align: TextAlign.Center);
        text.Color = Theme.Text;
        // TextObject is set in passing, and the controller relies on it when it writes the
        // captions.
        var step = Buttons.Make($"Step_{index}", "button-secondary", button, button.TextObject = new SceneObject("Text", text));
        step.Box.Width = StepWidth;
        return step;
    }
}
