using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;

namespace Engine.Layout;

/// <summary>
/// Layout runs only where something changed: a changed box marks itself, and above it either those that depend
/// on its size or just the way down to it.
/// </summary>
public sealed partial class Box
{
    private float _width;
    private float _height;
    private Measures _measures;
    private Vector2? _pinned;
    private bool _isDirty = true;
    private bool _isDirtyBelow;

    private Box? Parent => _object.Parent is { IsInCanvas: true } parent ? parent.Box : null;

    private LayoutGroup? Group => _object.Get<LayoutGroup>() is { Enabled: true } group ? group : null;

    private bool IsArranged => !_isFloating && Parent is { Group: not null };

    /// <summary>Does the layout that is due, at once. Reading a size or place does so by itself.</summary>
    public void RebuildNow()
    {
        Invalidate();
        Refresh();
    }

    /// <summary>What is inside, or a wish, has changed.</summary>
    internal void Invalidate()
    {
        _measures = default;
        if (_isDirty)
            return;
        _isDirty = true;
        if (Parent is not { } parent)
            return;
        if (IsArranged)
            parent.Invalidate();
        else
            parent.MarkBelow();
    }

    /// <summary>A text or picture changed. That matters only where its size does, and only if that differs.</summary>
    internal void ContentChanged()
    {
        if (_isDirty || HasWishedWidth && HasWishedHeight)
            return;
        var before = _measures;
        _measures = default;
        bool isSame = !before.IsIncomplete;
        for (int i = 0; i < before.Count && isSame; i++)
            isSame = Measure(before[i].Width) == before[i].Size;
        if (!isSame)
            Invalidate();
    }

    internal static void NoteChildren(SceneObject parent)
    {
        if (parent.HasBox)
            parent.Box.Invalidate();
    }

    internal static void NoteShown(SceneObject item)
    {
        if (item.Parent is { HasBox: true } parent && parent.Box.Group != null)
            parent.Box.Invalidate();
    }

    /// <summary>Someone put the object at a place in its parent's units.</summary>
    internal void MoveTo(Vector2 position)
    {
        var parent = Parent;
        if (parent == null || _isDirty || parent._isDirty)
        {
            // What the place means for anchors shows when the parent has its size.
            _pinned = position;
            if (parent != null)
                Invalidate();
        }
        else if (!IsArranged)
            _offset += position - _object.RawPosition;
    }

    /// <summary>Brings size and place up to date.</summary>
    internal void Refresh()
    {
        var top = this;
        while (top.Parent is { } parent)
            top = parent;
        top.RefreshTop();
    }

    internal void RefreshTop()
    {
        if (!_isDirty && !_isDirtyBelow)
            return;
        _object.StageOrNone?.Layout.CountRebuild();
        var size = Measure(_maxWidth);
        Arrange(size.X, size.Y);
    }

    /// <summary>The size that the box would take of its own accord, given so much width.</summary>
    internal Vector2 Measure(float availableWidth)
    {
        if (_measures.Find(availableWidth, out var measured))
            return measured;
        float limit = MathF.Min(HasWishedWidth ? _wishedWidth : availableWidth, _maxWidth);
        var natural = HasWishedWidth && HasWishedHeight ? default : Natural(limit);
        measured = new Vector2(
            HasWishedWidth ? _wishedWidth : MathF.Min(MathF.Max(natural.X, _minWidth), _maxWidth),
            HasWishedHeight ? _wishedHeight : MathF.Max(natural.Y, _minHeight));
        _measures.Add(availableWidth, measured);
        return measured;
    }

    /// <summary>Whether the width was set, instead of following from the anchors, the neighbours or what is inside.</summary>
    internal bool HasWishedWidth => !float.IsNaN(_wishedWidth);
    /// <inheritdoc cref="HasWishedWidth"/>
    internal bool HasWishedHeight => !float.IsNaN(_wishedHeight);

    /// <summary>The size as of now, without a look whether it is still right.</summary>
    internal Vector2 ArrangedSize => new(_width, _height);
    internal int ChildCount => _object.Children.Count;
    internal Box ChildAt(int index) => _object.Children[index].Box;
    internal bool TakesPart => _object.Active && !_isFloating;

    /// <summary>Puts a child at a rectangle counted from the top left of its parent. For layout groups.</summary>
    internal void PlaceIn(Box parent, float x, float y, float width, float height)
    {
        Arrange(width, height);
        _pinned = null;
        var pivot = Pivot;
        _object.Place(new Vector2(
            x + width * pivot.X - parent._width * parent.Pivot.X,
            parent._height - y - height * (1 - pivot.Y) - parent._height * parent.Pivot.Y));
    }

    private void Arrange(float width, float height)
    {
        bool isResized = width != _width || height != _height;
        if (!isResized && !_isDirty && !_isDirtyBelow)
            return;
        bool isWhole = isResized || _isDirty;
        (_width, _height) = (width, height);
        _isDirty = _isDirtyBelow = false;
        if (isResized)
            foreach (var component in _object.Components)
                (component as Graphic)?.Resized();
        if (!_object.IsInCanvas)
            return;

        var group = Group;
        if (isWhole)
            group?.Arrange(this);
        foreach (var item in _object.Children)
        {
            var child = item.Box;
            if (group != null && !child._isFloating)
            {
                if (!isWhole && item.Active)
                    child.Arrange(child._width, child._height);
            }
            else if (isWhole || child._isDirty)
                child.PlaceFreely(this);
            else
                child.Arrange(child._width, child._height);
        }
    }

    private void PlaceFreely(Box parent)
    {
        float left = parent._width * _anchors.Left, right = parent._width * _anchors.Right;
        float bottom = parent._height * _anchors.Bottom, top = parent._height * _anchors.Top;
        bool isWide = !HasWishedWidth && left != right, isHigh = !HasWishedHeight && bottom != top;
        float width = right - left - _margin.Width, height = top - bottom - _margin.Height;
        if (!isWide || !isHigh)
        {
            var size = Measure(isWide ? width : parent._width - _margin.Width);
            if (!isWide)
                width = size.X;
            if (!isHigh)
                height = size.Y;
        }
        Arrange(MathF.Max(0, width), MathF.Max(0, height));

        if (_pinned is { } pinned)
        {
            _pinned = null;
            _offset = Vector2.Zero;
            _offset = pinned - FreePosition(parent);
        }
        _object.Place(FreePosition(parent));
    }

    private Vector2 FreePosition(Box parent)
    {
        var pivot = Pivot;
        return _offset - parent.Pivot * parent.ArrangedSize + new Vector2(
            Hold(parent._width, _anchors.Left, _anchors.Right, _margin.Left, _margin.Right, pivot.X),
            Hold(parent._height, _anchors.Bottom, _anchors.Top, _margin.Bottom, _margin.Top, pivot.Y));
    }

    /// <summary>Where between two anchors the pivot goes; at a single anchor the margins push away from the edges.</summary>
    private static float Hold(float size, float low, float high, float marginLow, float marginHigh, float pivot)
    {
        if (low == high)
            return size * low + marginLow * (1 - low) - marginHigh * low;
        float start = size * low + marginLow, end = size * high - marginHigh;
        return start + (end - start) * pivot;
    }

    private Vector2 Natural(float availableWidth)
    {
        if (Group is { } group)
            return group.Measure(this, availableWidth);
        var size = Vector2.Zero;
        foreach (var component in _object.Components)
            if (component is Graphic graphic)
                size = Vector2.Max(size, NaturalSizeOf(graphic, availableWidth));
        return size;
    }

    private Vector2 NaturalSizeOf(Graphic graphic, float availableWidth)
    {
        try
        {
            return graphic.GetNaturalSize(availableWidth);
        }
        catch (Exception failure) when (_object.StageOrNone is { } stage)
        {
            stage.Report($"{_object.Path}: {graphic.GetType().Name} does not know its size.", failure);
            return Vector2.Zero;
        }
    }

    private void MarkBelow()
    {
        for (var box = this; box is { _isDirty: false, _isDirtyBelow: false }; box = box.Parent)
            box._isDirtyBelow = true;
    }
}
