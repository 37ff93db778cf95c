using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;

namespace Engine.Layout;

/// <summary>
/// The rectangle of an object: what is wished for it, and what layout made of that. Sizes are canvas pixels.
/// A size that was never set is the natural one: that of the text, picture or children inside.
/// On the play field a box is only a size around the object's own position; below a canvas it is anchored to
/// its parent, or placed by the parent's <see cref="LayoutGroup"/>.
/// </summary>
public sealed partial class Box
{
    private readonly SceneObject _object;
    private Anchors _anchors = Anchors.Center;
    private Vector2? _pivot;
    private Vector2 _offset;
    private Edges _margin;
    private float _wishedWidth = float.NaN;
    private float _wishedHeight = float.NaN;
    private float _minWidth;
    private float _minHeight;
    private float _maxWidth = float.PositiveInfinity;
    private float _grow;
    private bool _isFloating;

    internal Box(SceneObject owner)
    {
        _object = owner;
        if (owner.RawPosition != Vector2.Zero)
            _pinned = owner.RawPosition;
    }

    public Anchors Anchors { get => _anchors; set => Set(ref _anchors, value); }

    /// <summary>
    /// The point of the box that stands at the object's position, around which it turns and grows. Follows the
    /// anchors unless it is set; on the play field it follows the picture.
    /// </summary>
    public Vector2 Pivot
    {
        get => _pivot ?? (Parent == null ? PicturePivot ?? _anchors.Middle : _anchors.Middle);
        set
        {
            if (_pivot == value)
                return;
            _pivot = value;
            Invalidate();
        }
    }

    /// <summary>Distance of the pivot from where the anchors alone would put it; y upwards.</summary>
    public Vector2 Offset
    {
        get
        {
            if (_pinned != null)
                Refresh();
            return _offset;
        }
        set
        {
            if (_offset == value && _pinned == null)
                return;
            _offset = value;
            _pinned = null;
            if (_isDirty || Parent is not { } parent || parent._isDirty || parent.Group != null)
                Invalidate();
            else
                _object.Place(FreePosition(parent));
        }
    }

    /// <summary>Room kept between the box and the edges that it holds on to, or its neighbours in a row or column.</summary>
    public Edges Margin { get => _margin; set => Set(ref _margin, value); }

    /// <summary>The width on screen. Once set it holds, whatever the anchors; <see cref="float.NaN"/> gives it back to layout.</summary>
    public float Width
    {
        get
        {
            Refresh();
            return _width;
        }
        set => Set(ref _wishedWidth, value);
    }

    public float Height
    {
        get
        {
            Refresh();
            return _height;
        }
        set => Set(ref _wishedHeight, value);
    }

    public Vector2 Size
    {
        get
        {
            Refresh();
            return new Vector2(_width, _height);
        }
        set
        {
            Width = value.X;
            Height = value.Y;
        }
    }

    /// <summary>Place and size at once: left, top, width and height, counted from the parent's top left corner with y down.</summary>
    public (float Left, float Top, float Width, float Height) Area
    {
        get
        {
            Refresh();
            var place = _object.RawPosition / _object.UnitsPerPixel - Pivot * ArrangedSize + (Parent is { } parent ? parent.Pivot * parent.ArrangedSize : default);
            return (place.X, (Parent?._height ?? 0) - place.Y - _height, _width, _height);
        }
        set
        {
            Anchors = Anchors.TopLeft;
            Offset = new Vector2(value.Left, -value.Top);
            Size = new Vector2(value.Width, value.Height);
        }
    }

    public float MinWidth { get => _minWidth; set => Set(ref _minWidth, value); }
    public float MinHeight { get => _minHeight; set => Set(ref _minHeight, value); }

    /// <summary>Makes the box at least so wide and high, also where a smaller size was set.</summary>
    public void GrowTo(float size)
    {
        MinWidth = Math.Max(MinWidth, size);
        MinHeight = Math.Max(MinHeight, size);
        // What was set, not what there is on screen: that may not be laid out yet.
        if (_wishedWidth < size)
            Width = size;
        if (_wishedHeight < size)
            Height = size;
    }

    /// <summary>Where a text of natural width breaks its lines at the latest.</summary>
    public float MaxWidth { get => _maxWidth; set => Set(ref _maxWidth, value); }

    /// <summary>Share of the room that the other children of a row or column leave. With 0 the box keeps its size.</summary>
    public float Grow { get => _grow; set => Set(ref _grow, value); }

    /// <summary>Held by its anchors although the parent arranges its other children.</summary>
    public bool IsFloating { get => _isFloating; set => Set(ref _isFloating, value); }

    /// <summary>The size that text, picture or children would like to have.</summary>
    public Vector2 NaturalSize => Natural(_maxWidth);

    /// <summary>World points of the corners: bottom left, top left, top right, bottom right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var (low, high) = LocalBounds;
        var toWorld = _object.ToWorld;
        float z = _object.RawZ;
        corners[0] = new Vector3(Vector2.Transform(low, toWorld), z);
        corners[1] = new Vector3(Vector2.Transform(new Vector2(low.X, high.Y), toWorld), z);
        corners[2] = new Vector3(Vector2.Transform(high, toWorld), z);
        corners[3] = new Vector3(Vector2.Transform(new Vector2(high.X, low.Y), toWorld), z);
    }

    /// <summary>Bottom left and top right in the object's own units.</summary>
    public (Vector2 Low, Vector2 High) LocalBounds
    {
        get
        {
            var size = Size * _object.UnitsPerPixel;
            var low = -Pivot * size;
            return (low, low + size);
        }
    }

    /// <summary>Where a world point lies in the box: canvas pixels from the top left, y down.</summary>
    internal Vector2 PointAt(Vector3 world)
    {
        var (low, high) = LocalBounds;
        var local = _object.WorldToLocal(world);
        return new Vector2(local.X - low.X, high.Y - local.Y) / _object.UnitsPerPixel;
    }

    public bool Contains(Vector2 worldPoint)
    {
        var (low, high) = LocalBounds;
        if (!Matrix3x2.Invert(_object.ToWorld, out var toLocal))
            return false;
        var point = Vector2.Transform(worldPoint, toLocal);
        return point.X >= low.X && point.X < high.X && point.Y >= low.Y && point.Y < high.Y;
    }

    private Vector2? PicturePivot => _object.Get<Image>()?.Picture is { } picture ? new(picture.Pivot.X, picture.Pivot.Y) : null;

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Invalidate();
        // Whoever arranges this box must look again, even where its natural size does not count.
        if (Parent is { Group: not null } parent)
            parent.Invalidate();
    }
}
