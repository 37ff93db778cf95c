using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Many small parts of one picture, each turned, scaled and tinted, drawn by one call.</summary>
public sealed class SpriteBatch(SKImage atlas, int capacity)
{
    private readonly SKRect[] sources = new SKRect[capacity];
    private readonly SKRotationScaleMatrix[] places = new SKRotationScaleMatrix[capacity];
    private readonly SKColor[] colors = new SKColor[capacity];
    private readonly SKPaint paint = new();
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
        var sampling = new SKSamplingOptions(SKFilterMode.Linear);
        if (canvas.Context != null) DrawAtOnce(canvas, sampling);
        else DrawOneByOne(canvas, sampling);
        drawnBefore = count;
        count = 0;
    }

    private void DrawAtOnce(SKCanvas canvas, SKSamplingOptions sampling)
    {
        // The call takes whole arrays only: entries left from the frame before are made invisible.
        for (int i = count; i < drawnBefore; i++)
        {
            places[i] = default;
            colors[i] = default;
        }
        if (count > 0) canvas.DrawAtlas(atlas, sources, places, colors, SKBlendMode.Modulate, sampling, paint);
    }

    /// <summary>The processor draws single pictures faster than an atlas.</summary>
    private void DrawOneByOne(SKCanvas canvas, SKSamplingOptions sampling)
    {
        for (int i = 0; i < count; i++)
        {
            var place = places[i];
            canvas.Save();
            canvas.Concat(new SKMatrix(place.SCos, -place.SSin, place.TX, place.SSin, place.SCos, place.TY, 0, 0, 1));
            paint.Color = colors[i];
            canvas.DrawImage(atlas, sources[i], SKRect.Create(sources[i].Width, sources[i].Height), sampling, paint);
            canvas.Restore();
        }
    }
}
