/*
 * Assembles a scrolling list: a sunk frame with a masked viewport around the content, a scroll bar
 * at the right edge and, off mobile displays, an arrow above and below the bar. Build ties the
 * caller's area, bar and content together before it makes the arrows, because BuildArrow reads the
 * bar from the area. The caller keeps its references to area and bar and can go on steering the
 * list through them.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Ui;

/// <summary>A sunk ground with entries that scroll, and its bar.</summary>
public static class ScrollLists
{
    private const float ArrowRoom = 22;

    /// <param name="content">Holds the entries in a <see cref="Column"/>; it grows with them.</param>
    public static SceneObject Build(string name, ScrollArea area, ScrollBar bar, SceneObject content)
    {
        area.Content = content;
        area.Bar = bar;
        area.CanDrag = Platform.IsMobileDisplay();
        bar.Thickness = 10;
        bar.Color = Theme.GoldEdge;
        bar.TrackColor = Theme.Ink;
        bool hasArrows = !Platform.IsMobileDisplay(); // Fingers drag.
        var list = new SceneObject(name, Frames.Inner())
        {
            Children =
            {
                new("Viewport", new Mask { Radius = Theme.Radius }, area, new HitArea())
                {
                    // The 22 on the right equals the width of the bar, so the entries end where
                    // the bar begins. Change both together.
                    Box = { Anchors = Anchors.Fill, Margin = new(6, 4, 22, 4), Pivot = new(0, 1) },
                    Children = { content },
                },
                new("Scroll bar", bar) { Box = { Anchors = Anchors.RightEdge, Width = 22, Margin = new(0, hasArrows ? ArrowRoom : 8, 0, hasArrows ? ArrowRoom : 8) } },
            },
        };
        if (hasArrows)
        {
            list.Children.Add(BuildArrow(ScrollbarDirection.Up, area, Anchors.TopRight));
            list.Children.Add(BuildArrow(ScrollbarDirection.Down, area, Anchors.BottomRight));
        }
        return list;
    }

    private static SceneObject BuildArrow(ScrollbarDirection direction, ScrollArea area, Anchors corner)
    {
        var sign = Icons.Of("arrow-right", 14);
        var view = new ScrollbarArrowController { image = sign, scrollbar = area.Bar, scrollRect = area, direction = direction };
        // The sign points right, so a turn of 90 degrees makes it point up and -90 down.
        return new("Scroll" + direction, view, new HitArea())
        {
            Box = { Anchors = corner, Size = new(22, ArrowRoom) },
            Children = { new("Sign", sign) { LocalAngles = new(0, 0, direction == ScrollbarDirection.Up ? 90 : -90) } },
        };
    }
}
