/*
 * Builds the advanced help as a column, two sentences with the soul counter between them, and
 * hands the three labels to AdvancedHelpPopupView, which fills them when it is created.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Logic.Machine;

namespace Client.Panels;

static class AdvancedHelpPopupTemplate
{
    /// <summary>
    /// Worked out again at each read, so a popup gets the width that fits when it is built.
    /// </summary>
    private static float Width => PopupSizes.FitWidth(560);

    public static SceneObject Build()
    {
        var view = new AdvancedHelpPopupView();
        return new("AdvancedHelp", view, new Column { Spacing = 16, Align = Align.Middle })
        {
            Children =
            {
                new("First", view.messageA = Labels.Sentence()) { Box = { Width = Width } },
                Counters.Build("Souls", "hero-soul", view.heroSoulsAmount = Labels.Body(align: TextAlign.Right), width: Platform.IsMobileDisplay() ? 250 : 500),
                new("Second", view.messageB = Labels.Sentence()) { Box = { Width = Width } },
            },
        };
    }
}
