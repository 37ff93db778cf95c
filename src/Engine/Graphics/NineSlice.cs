/*
 * Scales the canvas so that one unit is one image pixel, then draws a nine-patch in those units.
 * With two image pixels to a canvas pixel, a border of 10 is 20 image pixels, drawn at scale 0.5
 * as 10 again.
 */
using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Draws a picture stretched to a rectangle, its borders unstretched.</summary>
public static class NineSlice
{
    /// <param name="borderScale">Thickness of the borders against the picture's own.</param>
    public static void Draw(SKCanvas canvas, Picture picture, SKRect area, SKPaint? paint = null, float borderScale = 1)
    {
        // Read once, as each read may swap in a fresh rendering of another size.
        var image = picture.Image;
        float density = image.Width / picture.Width;
        float scale = borderScale / density;
        var border = picture.Border;
        var middle = new SKRectI(
            (int)(border.Left * density),
            (int)(border.Top * density),
            image.Width - (int)(border.Right * density),
            image.Height - (int)(border.Bottom * density));
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(scale);
        canvas.DrawImageNinePatch(image, middle, SKRect.Create(area.Width / scale, area.Height / scale), SKFilterMode.Linear, paint);
        canvas.Restore();
    }
}
