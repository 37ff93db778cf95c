/*
 * Shows the layout rules on small specimens, one method for each: anchors, row, grid and column.
 * Each starts from an empty Frame, adds a layout where it needs one, and fills it with labelled
 * blocks. Outside the grid, gold blocks take their size from the parent and violet ones have a
 * size of their own.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Gallery.Pages;

static class LayoutPage
{
    public static SceneObject Build() => Sheet.Page("Layout", "A box has the size of what is inside, unless it is told otherwise.",
        Sheet.Specimen("Anchors", "A box holds on to a corner, an edge or the whole of its parent; margins keep it away.", Anchored(), 1.1f),
        Sheet.Stack(16,
            Sheet.Specimen("Row", "Children side by side. Grow shares what is left.", Row()),
            Sheet.Specimen("Grid", "Equal cells, as many as fit.", Grid(), 1.3f)),
        Sheet.Specimen("Column", "The fitted ones keep their height, “Grow 1” and “Grow 2” share the rest.", Column(), 0.7f));

    private static SceneObject Anchored()
    {
        var frame = Frame();
        Hold("TopLeft", Anchors.TopLeft, 84, 34);
        Hold("TopMiddle", Anchors.TopMiddle, 84, 34);
        Hold("TopRight", Anchors.TopRight, 84, 34);
        Hold("MiddleLeft", Anchors.MiddleLeft, 84, 34);
        Hold("Center", Anchors.Center, 84, 34);
        Hold("MiddleRight", Anchors.MiddleRight, 84, 34);
        // The width is NaN, which leaves it open, so that the anchors stretch the block from side
        // to side less the margins.
        Hold("BottomEdge", Anchors.BottomEdge, float.NaN, 34);
        return frame;

        void Hold(string name, Anchors anchors, float width, float height)
        {
            var block = Sheet.Block(name, name == "BottomEdge" ? Sheet.Gold : Sheet.Violet, width, height);
            block.Box.Anchors = anchors;
            block.Box.Margin = 10;
            frame.Children.Add(block);
        }
    }

    private static SceneObject Row()
    {
        // Frame brings only the shape; the layout is added here. Without it the children would not
        // be put side by side.
        var row = Frame();
        row.Add(new Row { Padding = 10, Spacing = 8 });
        row.Children.Add(Sheet.Block("72", Sheet.Violet, 72));
        var wide = Sheet.Block("Grow 1", Sheet.Gold);
        wide.Box.Grow = 1;
        row.Children.Add(wide);
        row.Children.Add(Sheet.Block("48", Sheet.Violet, 48));
        return row;
    }

    private static SceneObject Grid()
    {
        var grid = Frame();
        // No number of columns is given, so the width decides. With this padding and spacing, n
        // cells need 60n + 12 pixels, 252 for four.
        grid.Add(new Grid { Padding = 10, Spacing = 8, Cell = new(52, 34) });
        for (int i = 1; i <= 11; i++)
            grid.Children.Add(Sheet.Block(i.ToString(), i % 2 == 0 ? Sheet.Sky : Sheet.Violet));
        return grid;
    }

    private static SceneObject Column()
    {
        var column = Frame();
        column.Add(new Column { Padding = 10, Spacing = 8 });
        column.Children.Add(Sheet.Block("32", Sheet.Violet, height: 32));
        // The fixed blocks, three gaps and the padding take 32 + 48 + 24 + 20 = 124 pixels. What
        // is left is shared one to two: a frame 424 high would give 100 and 200.
        foreach (int grow in (int[])[1, 2])
        {
            var block = Sheet.Block($"Grow {grow}", Sheet.Gold);
            block.Box.Grow = grow;
            column.Children.Add(block);
        }
        column.Children.Add(Sheet.Block("48", Sheet.Violet, height: 48));
        return column;
    }

    private static SceneObject Frame() =>
        new("Frame", new Shape { Color = Sheet.Paper, Radius = 8, EdgeColor = Sheet.Line, EdgeWidth = 1.5f });
}
