using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Draws a picture stretched to a rectangle, its borders unstretched.</summary>
public static class NineSlice
{
    /// <param name="borderScale">Thickness of the borders against the picture's own.</param>
    public static void Draw(SKCanvas canvas, Picture picture, SKRect area, SKPaint? paint = null, float borderScale = 1)
    {
        float density = picture.Image.Width / picture.Width;
        float scale = borderScale / density;
        var border = picture.Border;
        var middle = new SKRectI(
            (int)(border.Left * density),
            (int)(border.Top * density),
            picture.Image.Width - (int)(border.Right * density),
            picture.Image.Height - (int)(border.Bottom * density));
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(scale);
        canvas.DrawImageNinePatch(picture.Image, middle, SKRect.Create(area.Width / scale, area.Height / scale), SKFilterMode.Linear, paint);
        canvas.Restore();
    }
}
