using System.Numerics;
using Engine.Scenes;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Where boxes come to lie on the screen, in real pixels with y down.</summary>
internal readonly struct Projection(Matrix3x2 worldToScreen)
{
    /// <summary>The way to the screen from an object's box, counted from the box's top left corner.</summary>
    public Matrix3x2 MatrixOf(SceneObject item, Vector2 size)
    {
        float unit = item.UnitsPerPixel;
        var pivot = item.Box.Pivot;
        var matrix = new Matrix3x2(unit, 0, 0, -unit, -pivot.X * size.X * unit, (1 - pivot.Y) * size.Y * unit);
        return WithoutDust(matrix * item.Matrix * worldToScreen);
    }

    /// <summary>A picture that lies exactly on the screen's pixels is drawn several times faster. Rounding errors must not hide that it does.</summary>
    private static Matrix3x2 WithoutDust(in Matrix3x2 m)
    {
        if (m.M12 != 0 || m.M21 != 0)
            return m;
        const float Scales = 1 << 16, Places = 1 << 8;
        return new(MathF.Round(m.M11 * Scales) / Scales, 0, 0, MathF.Round(m.M22 * Scales) / Scales,
            MathF.Round(m.M31 * Places) / Places, MathF.Round(m.M32 * Places) / Places);
    }

    public static SKRect BoundsOf(in Matrix3x2 matrix, Vector2 size)
    {
        var right = new Vector2(matrix.M11, matrix.M12) * size.X;
        var down = new Vector2(matrix.M21, matrix.M22) * size.Y;
        var low = matrix.Translation + Vector2.Min(Vector2.Zero, right) + Vector2.Min(Vector2.Zero, down);
        var high = matrix.Translation + Vector2.Max(Vector2.Zero, right) + Vector2.Max(Vector2.Zero, down);
        return new SKRect(low.X, low.Y, high.X, high.Y);
    }
}
