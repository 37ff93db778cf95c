using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Persistence;

namespace Client.Ui;

/// <summary>A sunk ground with entries that scroll, and its bar.</summary>
public static class ScrollLists
{
    /// <param name="content">Holds the entries in a <see cref="Column"/>; it grows with them.</param>
    public static SceneObject Build(string name, ScrollArea area, ScrollBar bar, SceneObject content)
    {
        area.Content = content;
        area.Bar = bar;
        area.CanDrag = Platform.IsMobileDisplay();
        bar.Thickness = 10;
        bar.Color = Theme.GoldEdge;
        bar.TrackColor = Theme.Ink;
        return new(name, Frames.Inner())
        {
            Children =
            {
                new("Viewport", new Mask { Radius = Theme.Radius }, area, new HitArea())
                {
                    Box = { Anchors = Anchors.Fill, Margin = new(6, 4, 22, 4), Pivot = new(0, 1) },
                    Children = { content },
                },
                new("Scroll bar", bar) { Box = { Anchors = Anchors.RightEdge, Width = 22, Margin = new(0, 8, 0, 8) } },
            },
        };
    }
}
