using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Draws pictures stretched to a rectangle, their borders unstretched.</summary>
public static class NineSlice
{
    public static void Draw(SKCanvas canvas, Picture picture, SKRect area, SKPaint? paint = null, float borderScale = 1) => throw new NotImplementedException();
}
