using System.Numerics;

namespace Engine.Layout;

/// <summary>Where children stand when there is more room than they need.</summary>
public enum Align
{
    Start,
    Middle,
    End,
    /// <summary>Children without a size of their own take all the room; the others stand at the start.</summary>
    Stretch,
}

/// <summary>Children in one line. Those with a <see cref="Box.Grow"/> share the room that the others leave, whatever they hold.</summary>
public abstract class Line(bool isRow) : LayoutGroup
{
    /// <summary>Where children stand across the line.</summary>
    public Align Align { get; set => Change(ref field, value); } = Align.Stretch;

    /// <summary>Where children stand along the line, when none of them grows.</summary>
    public Align Justify { get; set => Change(ref field, value); } = Align.Start;

    /// <summary>Whether the last child comes first.</summary>
    public bool IsReversed { get; set => Change(ref field, value); }

    protected internal override Vector2 Measure(Box box, float availableWidth)
    {
        float inner = availableWidth - Padding.Width;
        var total = isRow ? MeasureRow(box, inner) : MeasureColumn(box, inner);
        return total + new Vector2(Padding.Width, Padding.Height);
    }

    protected internal override void Arrange(Box box)
    {
        var inner = box.ArrangedSize - new Vector2(Padding.Width, Padding.Height);
        var (taken, grow) = Sum(box, inner.X);
        float free = MathF.Max(0, (isRow ? inner.X : inner.Y) - taken);
        float at = grow > 0 ? 0 : RoomBefore(Justify, free);

        int count = box.ChildCount;
        for (int i = 0; i < count; i++)
        {
            var child = box.ChildAt(IsReversed ? count - 1 - i : i);
            if (!child.TakesPart)
                continue;
            var margin = child.Margin;
            var size = isRow ? SizeInRow(child, inner, free, grow) : SizeInColumn(child, inner, free, grow);
            float across = RoomBefore(Align, isRow ? inner.Y - margin.Height - size.Y : inner.X - margin.Width - size.X);
            float x = Padding.Left + margin.Left + (isRow ? at : across);
            float y = Padding.Top + margin.Top + (isRow ? across : at);
            child.PlaceIn(box, x, y, size.X, size.Y);
            at += Spacing + (isRow ? size.X + margin.Width : size.Y + margin.Height);
        }
    }

    private Vector2 SizeInRow(Box child, Vector2 inner, float free, float grow)
    {
        float width = child.Grow > 0 ? free * child.Grow / grow : child.Measure(inner.X).X;
        bool isStretched = Align == Align.Stretch && !child.HasWishedHeight;
        return new Vector2(width, isStretched ? MathF.Max(0, inner.Y - child.Margin.Height) : child.Measure(width).Y);
    }

    private Vector2 SizeInColumn(Box child, Vector2 inner, float free, float grow)
    {
        float room = MathF.Max(0, inner.X - child.Margin.Width);
        var size = child.Measure(room);
        return new Vector2(
            Align == Align.Stretch && !child.HasWishedWidth ? room : size.X,
            child.Grow > 0 ? free * child.Grow / grow : size.Y);
    }

    private static float RoomBefore(Align align, float free) => align switch { Align.Middle => free / 2, Align.End => free, _ => 0 };

    private Vector2 MeasureColumn(Box box, float inner)
    {
        var total = Vector2.Zero;
        int taken = 0;
        for (int i = 0; i < box.ChildCount; i++)
        {
            var child = box.ChildAt(i);
            if (!child.TakesPart)
                continue;
            var size = child.Measure(inner - child.Margin.Width);
            total.X = MathF.Max(total.X, size.X + child.Margin.Width);
            total.Y += size.Y + child.Margin.Height + (taken++ > 0 ? Spacing : 0);
        }
        return total;
    }

    private Vector2 MeasureRow(Box box, float inner)
    {
        var (taken, grow) = Sum(box, inner);
        bool isLimited = float.IsFinite(inner);
        float width = taken, height = 0;
        for (int i = 0; i < box.ChildCount; i++)
        {
            var child = box.ChildAt(i);
            if (!child.TakesPart)
                continue;
            var size = child.Measure(inner);
            if (child.Grow > 0)
            {
                width += size.X;
                // A text that gets less room than it likes breaks into more lines.
                if (isLimited)
                    size = child.Measure(MathF.Min(size.X, MathF.Max(0, inner - taken) * child.Grow / grow));
            }
            height = MathF.Max(height, size.Y + child.Margin.Height);
        }
        return new Vector2(isLimited ? MathF.Min(width, MathF.Max(inner, taken)) : width, height);
    }

    /// <summary>What is taken along the line by spacing, margins and the children that don't grow, and all shares of the others.</summary>
    private (float Taken, float Grow) Sum(Box box, float room)
    {
        float taken = 0, grow = 0;
        int count = 0;
        for (int i = 0; i < box.ChildCount; i++)
        {
            var child = box.ChildAt(i);
            if (!child.TakesPart)
                continue;
            if (count++ > 0)
                taken += Spacing;
            taken += isRow ? child.Margin.Width : child.Margin.Height;
            if (child.Grow > 0)
                grow += child.Grow;
            else
                taken += isRow ? child.Measure(room).X : child.Measure(room - child.Margin.Width).Y;
        }
        return (taken, grow);
    }
}

/// <summary>Children side by side, from left to right.</summary>
public sealed class Row() : Line(isRow: true);

/// <summary>Children below each other, from the top.</summary>
public sealed class Column() : Line(isRow: false);
