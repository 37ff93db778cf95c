using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Draws a picture stretched to a rectangle, its borders unstretched.</summary>
public static class NineSlice
{
    private static readonly SKPaint _plain = new();

    /// <param name="borderScale">Thickness of the borders against the picture's own.</param>
    public static void Draw(SKCanvas canvas, Picture picture, SKRect area, SKPaint? paint = null, float borderScale = 1)
    {
        var image = picture.Image;
        var slices = picture.Slices is { } known && known.Image == image ? known : picture.Slices = new Slices(picture, image);
        slices.Draw(canvas, area, paint ?? _plain, borderScale * picture.Width / image.Width);
    }

    /// <summary>The parts of one rendering.</summary>
    internal sealed class Slices
    {
        private readonly SKRectI _middle;

        /// <summary>Most frames are of one colour inside. Weak graphics paint that in a fraction of the time that a picture takes.</summary>
        private readonly SKColor? _color;

        public Slices(Picture picture, SKImage image)
        {
            Image = image;
            float density = image.Width / picture.Width;
            var border = picture.Border;
            _middle = new SKRectI(
                (int)(border.Left * density),
                (int)(border.Top * density),
                image.Width - (int)(border.Right * density),
                image.Height - (int)(border.Bottom * density));
            _color = FindColor(image, _middle);
        }

        public SKImage Image { get; }

        /// <param name="scale">Canvas pixels to a pixel of the image.</param>
        public void Draw(SKCanvas canvas, SKRect area, SKPaint paint, float scale)
        {
            var middle = new SKRect(
                area.Left + _middle.Left * scale,
                area.Top + _middle.Top * scale,
                area.Right - (Image.Width - _middle.Right) * scale,
                area.Bottom - (Image.Height - _middle.Bottom) * scale);
            if (middle.Width < 0 || middle.Height < 0)
            {
                DrawSqueezed(canvas, area, paint, scale);
                return;
            }
            var sampling = Sampling.For(canvas, Image, SKRect.Create(area.Left, area.Top, Image.Width * scale, Image.Height * scale));
            bool isPlain = _color != null && paint.Color.Alpha == 255;
            if (isPlain) Fill(canvas, middle, paint, _color!.Value);
            Span<float> fromX = [0, _middle.Left, _middle.Right, Image.Width], fromY = [0, _middle.Top, _middle.Bottom, Image.Height];
            Span<float> toX = [area.Left, middle.Left, middle.Right, area.Right], toY = [area.Top, middle.Top, middle.Bottom, area.Bottom];
            for (int y = 0; y < 3; y++)
                for (int x = 0; x < 3; x++)
                {
                    if (isPlain && x == 1 && y == 1) continue;
                    canvas.DrawImage(Image, new SKRect(fromX[x], fromY[y], fromX[x + 1], fromY[y + 1]), new SKRect(toX[x], toY[y], toX[x + 1], toY[y + 1]), sampling, paint);
                }
        }

        private static void Fill(SKCanvas canvas, SKRect middle, SKPaint paint, SKColor color)
        {
            // A little below the borders, so that no gap shows between them.
            middle.Inflate(0.5f, 0.5f);
            var before = paint.ColorF;
            paint.Color = color;
            canvas.DrawRect(middle, paint);
            paint.ColorF = before;
        }

        private void DrawSqueezed(SKCanvas canvas, SKRect area, SKPaint paint, float scale)
        {
            canvas.Save();
            canvas.Translate(area.Left, area.Top);
            canvas.Scale(scale);
            canvas.DrawImageNinePatch(Image, _middle, SKRect.Create(area.Width / scale, area.Height / scale), SKFilterMode.Linear, paint);
            canvas.Restore();
        }

        /// <summary>Null where the middle has several colours, or is not opaque.</summary>
        private static SKColor? FindColor(SKImage image, SKRectI middle)
        {
            using var pixels = image.PeekPixels();
            if (pixels == null || middle.Width <= 0 || middle.Height <= 0) return null;
            var color = pixels.GetPixelColor(middle.Left, middle.Top);
            if (color.Alpha < 255) return null;
            for (int y = middle.Top; y < middle.Bottom; y++)
                for (int x = middle.Left; x < middle.Right; x++)
                    if (pixels.GetPixelColor(x, y) != color) return null;
            return color;
        }
    }
}
