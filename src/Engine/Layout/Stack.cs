/*
 * Lays children over one another. Measure reports the room the largest child needs with margin and
 * padding; once the box has its size, Arrange measures each child in what is left and hands the
 * rectangle to PlaceIn. Both skip inactive and floating children.
 */
using System.Numerics;

namespace Engine.Layout;

/// <summary>Children on top of each other, each filling the padded box: a frame that fits what is inside.</summary>
public sealed class Stack : LayoutGroup
{
    protected internal override Vector2 Measure(Box box, float availableWidth)
    {
        var largest = Vector2.Zero;
        for (int i = 0; i < box.ChildCount; i++)
        {
            var child = box.ChildAt(i);
            if (!child.TakesPart)
                continue;
            var margin = new Vector2(child.Margin.Width, child.Margin.Height);
            // Taken per axis, so width and height may come from different children.
            largest = Vector2.Max(largest, child.Measure(availableWidth - Padding.Width - margin.X) + margin);
        }
        return largest + new Vector2(Padding.Width, Padding.Height);
    }

    protected internal override void Arrange(Box box)
    {
        var inner = box.ArrangedSize - new Vector2(Padding.Width, Padding.Height);
        for (int i = 0; i < box.ChildCount; i++)
        {
            var child = box.ChildAt(i);
            if (!child.TakesPart)
                continue;
            var margin = child.Margin;
            var size = child.Measure(inner.X - margin.Width);
            if (!child.HasWishedWidth)
                size.X = inner.X - margin.Width;
            if (!child.HasWishedHeight)
                size.Y = inner.Y - margin.Height;
            // Only a set size leaves room to centre in: 100 inside, margins of 10 and a width of
            // 40 leave 40, so 20 on each side.
            var free = inner - size - new Vector2(margin.Width, margin.Height);
            child.PlaceIn(box, Padding.Left + margin.Left + free.X / 2, Padding.Top + margin.Top + free.Y / 2, size.X, size.Y);
        }
    }
}
