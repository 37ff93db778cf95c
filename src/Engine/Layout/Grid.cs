using System.Numerics;

namespace Engine.Layout;

/// <summary>Children in cells of equal size, row by row from the top left.</summary>
public sealed class Grid : LayoutGroup
{
    /// <summary>Cells side by side; 0 takes as many as fit.</summary>
    public int Columns { get; set => Change(ref field, value); }

    /// <summary>Size of a cell. A width or height of 0 is found: the columns share the room, the largest child sets the height.</summary>
    public Vector2 Cell { get; set => Change(ref field, value); }

    /// <summary>Room between the rows, where it differs from <see cref="LayoutGroup.Spacing"/>.</summary>
    public float? RowSpacing { get; set => Change(ref field, value); }

    private float BetweenRows => RowSpacing ?? Spacing;

    protected internal override Vector2 Measure(Box box, float availableWidth)
    {
        int count = CountChildren(box);
        var (columns, cell) = Divide(box, availableWidth - Padding.Width, count);
        int rows = (count + columns - 1) / columns, wide = Math.Min(columns, count);
        return new Vector2(
            Padding.Width + wide * cell.X + Math.Max(0, wide - 1) * Spacing,
            Padding.Height + rows * cell.Y + Math.Max(0, rows - 1) * BetweenRows);
    }

    protected internal override void Arrange(Box box)
    {
        var (columns, cell) = Divide(box, box.ArrangedSize.X - Padding.Width, CountChildren(box));
        int taken = 0;
        for (int i = 0; i < box.ChildCount; i++)
        {
            var child = box.ChildAt(i);
            if (!child.TakesPart)
                continue;
            float x = Padding.Left + taken % columns * (cell.X + Spacing);
            float y = Padding.Top + taken / columns * (cell.Y + BetweenRows);
            child.PlaceIn(box, x, y, cell.X, cell.Y);
            taken++;
        }
    }

    private (int Columns, Vector2 Cell) Divide(Box box, float inner, int count)
    {
        var largest = Vector2.Zero;
        if (Cell.X == 0 || Cell.Y == 0)
            for (int i = 0; i < box.ChildCount; i++)
                if (box.ChildAt(i) is { TakesPart: true } child)
                    largest = Vector2.Max(largest, child.Measure(inner));

        float width = Cell.X > 0 ? Cell.X : largest.X;
        int columns = Columns;
        if (columns == 0)
            columns = float.IsFinite(inner) ? (int)((inner + Spacing) / MathF.Max(1, width + Spacing)) : count;
        columns = Math.Max(1, columns);
        if (Cell.X == 0 && Columns > 0 && float.IsFinite(inner))
            width = (inner - (columns - 1) * Spacing) / columns;
        return (columns, new Vector2(width, Cell.Y > 0 ? Cell.Y : largest.Y));
    }

    private static int CountChildren(Box box)
    {
        int count = 0;
        for (int i = 0; i < box.ChildCount; i++)
            if (box.ChildAt(i).TakesPart)
                count++;
        return count;
    }
}
