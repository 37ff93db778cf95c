using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Many small parts of one picture, each turned, scaled and tinted, drawn by one call.</summary>
public sealed class SpriteBatch(SKImage atlas, int capacity)
{
    private static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear);

    private readonly SKRect[] sources = new SKRect[capacity];
    private readonly SKRotationScaleMatrix[] places = new SKRotationScaleMatrix[capacity];
    private readonly SKColor[] colors = new SKColor[capacity];
    private readonly SKPaint paint = new();
    private SKColor filtered = SKColors.White;
    private int count;
    private int drawnBefore;

    /// <summary>What does not fit is left out.</summary>
    /// <param name="anchor">The point of the part that lies at x, y.</param>
    public void Add(SKRect part, float x, float y, float scale, float radians, SKColor tint, SKPoint anchor)
    {
        if (count == capacity) return;
        sources[count] = part;
        places[count] = SKRotationScaleMatrix.Create(scale, radians, x, y, anchor.X, anchor.Y);
        colors[count++] = tint;
    }

    /// <summary>Draws what was added since the last call.</summary>
    public void Draw(SKCanvas canvas)
    {
        if (canvas.Context != null) DrawAtOnce(canvas);
        else DrawOneByOne(canvas);
        drawnBefore = count;
        count = 0;
    }

    private void DrawAtOnce(SKCanvas canvas)
    {
        // The call takes whole arrays only: entries left from the frame before are made invisible.
        for (int i = count; i < drawnBefore; i++)
        {
            places[i] = default;
            colors[i] = default;
        }
        if (count > 0) canvas.DrawAtlas(atlas, sources, places, colors, SKBlendMode.Modulate, Sampling, paint);
    }

    /// <summary>The processor draws single pictures faster than an atlas.</summary>
    private void DrawOneByOne(SKCanvas canvas)
    {
        for (int i = 0; i < count; i++)
        {
            var place = places[i];
            Tint(colors[i]);
            canvas.Save();
            canvas.Concat(new SKMatrix(place.SCos, -place.SSin, place.TX, place.SSin, place.SCos, place.TY, 0, 0, 1));
            canvas.DrawImage(atlas, sources[i], SKRect.Create(sources[i].Width, sources[i].Height), Sampling, paint);
            canvas.Restore();
        }
    }

    private void Tint(SKColor color)
    {
        paint.Color = color;
        var hue = color.WithAlpha(255);
        if (hue == filtered) return;
        filtered = hue;
        paint.ColorFilter = hue == SKColors.White ? null : SKColorFilter.CreateBlendMode(hue, SKBlendMode.Modulate);
    }
}
