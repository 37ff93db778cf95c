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

/// <summary>Children in one line. Those with a <see cref="Box.Grow"/> share the room that is left over, or give way when there is too little.</summary>
public abstract class Line(bool isRow) : LayoutGroup
{
    /// <summary>Across the line.</summary>
    public Align Align { get; set => Change(ref field, value); } = Align.Stretch;

    /// <summary>Along the line, when no child grows.</summary>
    public Align Justify { get; set => Change(ref field, value); } = Align.Start;

    /// <summary>Last child first.</summary>
    public bool IsReversed { get; set => Change(ref field, value); }

    protected internal override Vector2 Measure(Box box, float availableWidth)
    {
        float inner = availableWidth - Padding.Width;
        var total = isRow ? MeasureRow(box, inner) : MeasureColumn(box, inner);
        return total + new Vector2(Padding.Width, Padding.Height);
    }

    protected internal override void Arrange(Box box)
    {
        var inner = box.InnerSize - new Vector2(Padding.Width, Padding.Height);
        var total = isRow ? MeasureRow(box, inner.X) : MeasureColumn(box, inner.X);
        float free = isRow ? inner.X - total.X : inner.Y - total.Y;
        float grow = SumGrow(box);
        float at = grow > 0 || free < 0 ? 0 : Justify switch { Align.Middle => free / 2, Align.End => free, _ => 0 };

        int count = box.ChildCount;
        for (int i = 0; i < count; i++)
        {
            var child = box.ChildAt(IsReversed ? count - 1 - i : i);
            if (!child.TakesPart) continue;
            var margin = child.Margin;
            var size = SizeIn(child, inner, free, grow);
            float across = Across(child, isRow ? inner.Y - margin.Height - size.Y : inner.X - margin.Width - size.X);
            float x = Padding.Left + margin.Left + (isRow ? at : across);
            float y = Padding.Top + margin.Top + (isRow ? across : at);
            child.PlaceIn(box, x, y, size.X, size.Y);
            at += Spacing + (isRow ? size.X + margin.Width : size.Y + margin.Height);
        }
    }

    Vector2 SizeIn(Box child, Vector2 inner, float free, float grow)
    {
        var margin = child.Margin;
        if (isRow)
        {
            float width = child.Measure(inner.X).X + (grow > 0 ? free * child.Grow / grow : 0);
            float height = Align == Align.Stretch && !child.HasWishedHeight ? inner.Y - margin.Height : child.Measure(width).Y;
            return new Vector2(MathF.Max(0, width), MathF.Max(0, height));
        }
        var size = child.Measure(inner.X - margin.Width);
        if (Align == Align.Stretch && !child.HasWishedWidth) size.X = inner.X - margin.Width;
        if (grow > 0) size.Y += free * child.Grow / grow;
        return Vector2.Max(size, Vector2.Zero);
    }

    float Across(Box child, float free) => Align switch { Align.Middle => free / 2, Align.End => free, _ => 0 };

    Vector2 MeasureColumn(Box box, float inner)
    {
        var total = Vector2.Zero;
        int taken = 0;
        for (int i = 0; i < box.ChildCount; i++)
        {
            var child = box.ChildAt(i);
            if (!child.TakesPart) continue;
            var size = child.Measure(inner - child.Margin.Width);
            total.X = MathF.Max(total.X, size.X + child.Margin.Width);
            total.Y += size.Y + child.Margin.Height + (taken++ > 0 ? Spacing : 0);
        }
        return total;
    }

    Vector2 MeasureRow(Box box, float inner)
    {
        float width = 0;
        int taken = 0;
        for (int i = 0; i < box.ChildCount; i++)
        {
            var child = box.ChildAt(i);
            if (child.TakesPart) width += child.Measure(inner).X + child.Margin.Width + (taken++ > 0 ? Spacing : 0);
        }
        float grow = SumGrow(box), missing = float.IsFinite(inner) ? MathF.Min(0, inner - width) : 0, height = 0;
        for (int i = 0; i < box.ChildCount; i++)
        {
            var child = box.ChildAt(i);
            if (!child.TakesPart) continue;
            // A text that must give way breaks into more lines.
            float own = child.Measure(inner).X + (grow > 0 ? missing * child.Grow / grow : 0);
            height = MathF.Max(height, child.Measure(own).Y + child.Margin.Height);
        }
        return new Vector2(width, height);
    }

    static float SumGrow(Box box)
    {
        float sum = 0;
        for (int i = 0; i < box.ChildCount; i++)
            if (box.ChildAt(i) is { TakesPart: true } child) sum += child.Grow;
        return sum;
    }
}

/// <summary>Children side by side, from left to right.</summary>
public sealed class Row() : Line(isRow: true);

/// <summary>Children below each other, from the top.</summary>
public sealed class Column() : Line(isRow: false);
