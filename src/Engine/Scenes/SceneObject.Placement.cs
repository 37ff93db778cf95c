using System.Numerics;
using Engine.Animation;
using Engine.Layout;
using Engine.Widgets;

namespace Engine.Scenes;

/// <summary>
/// Where an object is. The world has y upwards. Below a canvas one local unit is a canvas pixel,
/// on the play field it is a world unit, which is a hundred canvas pixels.
/// </summary>
public sealed partial class SceneObject
{
    private Vector3 _position;
    private Vector3 _angles;
    private Vector3 _scale = Vector3.One;
    private Matrix3x2 _toWorld;
    private bool _isPlaced;
    private bool? _isInCanvas;
    private Box? _box;

    /// <summary>The rectangle that layout gives to the object, and the wishes it is made from.</summary>
    public Box Box => _box ??= new Box(this);

    internal bool HasBox => _box != null;

    public Vector3 LocalPosition
    {
        get
        {
            _box?.Refresh();
            return _position;
        }
        set
        {
            _box?.MoveTo(new Vector2(value.X, value.Y));
            if (value == _position)
                return;
            _position = value;
            PlacementChanged();
        }
    }

    /// <summary>Degrees against the clock around the z axis. Around x and y the object is seen turning away from the player.</summary>
    public Vector3 LocalAngles
    {
        get => _angles;
        set
        {
            if (value == _angles)
                return;
            _angles = value;
            PlacementChanged();
        }
    }

    /// <summary>Turn in the plane of the screen, in degrees against the clock.</summary>
    public float Rotation
    {
        get => _angles.Z;
        set => LocalAngles = _angles with { Z = value };
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            if (value == _scale)
                return;
            _scale = value;
            PlacementChanged();
        }
    }

    /// <summary>The same scale both ways.</summary>
    public float Scale
    {
        get => _scale.X;
        set => LocalScale = new Vector3(value, value, _scale.Z);
    }

    public Vector3 Position
    {
        get
        {
            _box?.Refresh();
            var place = Vector2.Transform(Vector2.Zero, ToWorld);
            return new Vector3(place, RawZ);
        }
        set
        {
            if (Parent == null)
            {
                LocalPosition = value;
                return;
            }
            Matrix3x2.Invert(Parent.ToWorld, out var toParent);
            var place = Vector2.Transform(new Vector2(value.X, value.Y), toParent);
            LocalPosition = new Vector3(place, value.Z - Parent.RawZ);
        }
    }

    public Vector3 Angles
    {
        get => _angles + (Parent?.Angles ?? Vector3.Zero);
        set => LocalAngles = value - (Parent?.Angles ?? Vector3.Zero);
    }

    public Vector3 WorldScale
    {
        get => _scale * (Parent?.WorldScale ?? Vector3.One);
        set
        {
            var above = Parent?.WorldScale ?? Vector3.One;
            LocalScale = new Vector3(
                above.X == 0 ? 0 : value.X / above.X,
                above.Y == 0 ? 0 : value.Y / above.Y,
                above.Z == 0 ? 0 : value.Z / above.Z);
        }
    }

    /// <summary>Turns local points into world points.</summary>
    public Matrix3x2 ToWorld
    {
        get
        {
            if (IsInCanvas)
                Box.Refresh();
            return Matrix;
        }
    }

    /// <summary>A small way beside the object's own place, in local units, that layout and tweens know nothing of.</summary>
    public Vector2 Shift
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            PlacementChanged();
        }
    }

    /// <summary>What an <see cref="Animator"/> adds to the placement.</summary>
    internal Pose Pose
    {
        get;
        set
        {
            field = value;
            PlacementChanged();
        }
    } = new();

    /// <summary>Below a canvas, where local units are canvas pixels.</summary>
    public bool IsInCanvas
    {
        get
        {
            if (_isInCanvas is { } known)
                return known;
            bool found = Get<Canvas>() != null || Parent is { IsInCanvas: true };
            _isInCanvas = found;
            return found;
        }
    }

    /// <summary>Local units that a canvas pixel takes.</summary>
    internal float UnitsPerPixel => IsInCanvas ? 1 : 1 / Camera.PixelsPerUnit;

    /// <summary>How far from the player, all parents together.</summary>
    internal float RawZ => _position.Z + (Parent?.RawZ ?? 0);

    internal float LocalZ => _position.Z;
    internal Vector2 RawPosition => new(_position.X, _position.Y);

    /// <summary><see cref="ToWorld"/> as of the last layout.</summary>
    internal Matrix3x2 Matrix
    {
        get
        {
            if (_isPlaced)
                return _toWorld;
            _toWorld = LocalMatrix();
            if (Parent != null)
                _toWorld *= Parent.Matrix;
            _isPlaced = true;
            return _toWorld;
        }
    }

    public Vector3 LocalToWorld(Vector3 point) =>
        new(Vector2.Transform(new Vector2(point.X, point.Y), ToWorld), point.Z + RawZ);

    public Vector3 WorldToLocal(Vector3 point)
    {
        Matrix3x2.Invert(ToWorld, out var toLocal);
        return new Vector3(Vector2.Transform(new Vector2(point.X, point.Y), toLocal), point.Z - RawZ);
    }

    /// <summary>Turns and scales a direction; where the object stands does not matter.</summary>
    public Vector3 DirectionToLocal(Vector3 direction)
    {
        Matrix3x2.Invert(ToWorld, out var toLocal);
        return new Vector3(Vector2.TransformNormal(new Vector2(direction.X, direction.Y), toLocal), direction.Z);
    }

    /// <summary>Layout has found the object's place.</summary>
    internal void Place(Vector2 position)
    {
        if (position.X == _position.X && position.Y == _position.Y)
            return;
        _position = new Vector3(position, _position.Z);
        PlacementChanged();
    }

    private Matrix3x2 LocalMatrix()
    {
        const float ToRadians = MathF.PI / 180;
        var matrix = Matrix3x2.CreateScale(_scale.X, _scale.Y);
        if (!Pose.IsRest)
            matrix = Pose.ToMatrix(Vector2.Zero, UnitsPerPixel, 1) * matrix;
        if (_angles.X != 0 || _angles.Y != 0)
            matrix *= Matrix3x2.CreateScale(MathF.Cos(_angles.Y * ToRadians), MathF.Cos(_angles.X * ToRadians));
        if (_angles.Z != 0)
            matrix *= Matrix3x2.CreateRotation(_angles.Z * ToRadians);
        matrix.Translation += new Vector2(_position.X, _position.Y) + Shift;
        return matrix;
    }

    /// <summary>What is below another parent, or below a canvas that came or went, counts in other units.</summary>
    private void ForgetCanvas()
    {
        if (_isInCanvas == null)
            return;
        _isInCanvas = null;
        foreach (var child in Children)
            child.ForgetCanvas();
    }

    private void PlacementChanged()
    {
        if (!_isPlaced)
            return;
        _isPlaced = false;
        foreach (var child in Children)
            child.PlacementChanged();
    }
}
