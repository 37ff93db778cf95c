using Engine.Scenes;

namespace Engine.Widgets;

/// <summary>Below a canvas, cuts off what its children draw outside of the box; the pointer does not hit it there either.</summary>
public sealed class Mask : Component
{
    /// <summary>Rounds the corners, in canvas pixels.</summary>
    public float Radius { get; set; }
}
