using System.Numerics;
using Engine.Scenes;
using SkiaSharp;

namespace Client.Ui;

/// <summary>Rectangles between an object's own units and the world. Left and top hold the smaller x and y; y points upwards.</summary>
public static class RectExtensions
{
    public static SKRect TransformRectToWorldSpace(this SceneObject item)
    {
        var (low, high) = item.Box.LocalBounds;
        return Between(item.LocalToWorld(new Vector3(low, 0)), item.LocalToWorld(new Vector3(high, 0)));
    }

    public static SKRect InverseTransformRectToLocal(this SKRect rect, SceneObject item) => Between(
        item.WorldToLocal(new Vector3(rect.Left, rect.Top, 0)),
        item.WorldToLocal(new Vector3(rect.Right, rect.Bottom, 0)));

    private static SKRect Between(Vector3 low, Vector3 high) => new(low.X, low.Y, high.X, high.Y);
}
