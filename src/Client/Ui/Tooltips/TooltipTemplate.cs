/*
 * Builds the tooltip window and returns its view. The two labels are fields of the view and also
 * children of the window, so what the view writes into them appears in this layout.
 */
using Engine.Layout;
using Engine.Scenes;
using Logic.Machine;

namespace Client.Ui;

/// <summary>The tooltip window. It stands last below the topmost canvas.</summary>
public static class TooltipTemplate
{
    private const float LongestLine = 280;

    public static TooltipView Build()
    {
        var view = new TooltipView { header = Labels.Body(), body = Labels.Small() };
        view.header.Color = Theme.TextInk;
        view.body.Color = Theme.TextInkSoft;
        var ground = Frames.Tooltip();
        // The window may lie over other things; its ground must not catch the pointer meant for
        // them.
        ground.IsHitTarget = false;
        var tooltip = new SceneObject("Tooltip", view, ground, new Column { Padding = new Edges(14, 10, 14, 12), Spacing = 4 })
        {
            // The pivot is the top left corner, which is the point that TooltipView.FindPosition
            // calculates. Another pivot would shift the window.
            Box = { Pivot = new(0, 1), IsFloating = true },
            Children =
            {
                new("Header", view.header) { Box = { MaxWidth = LongestLine } },
                new("Body", view.body) { Box = { MaxWidth = LongestLine } },
            },
        };
        if (Platform.IsMobileDisplay()) // It stands where a phone's panel sends its messages.
            tooltip.Add(new KeepsClear());
        return view;
    }
}
