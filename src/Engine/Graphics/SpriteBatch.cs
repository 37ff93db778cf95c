using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Many small parts of one picture, each turned, scaled and tinted, drawn by one call.</summary>
public sealed class SpriteBatch(SKImage atlas, int capacity)
{
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear);

    private readonly SKRect[] _sources = new SKRect[capacity];
    private readonly SKRotationScaleMatrix[] _places = new SKRotationScaleMatrix[capacity];
    private readonly SKColor[] _colors = new SKColor[capacity];
    private readonly SKPaint _paint = new();
    private SKColor _filtered = SKColors.White;
    private int _count;
    private int _drawnBefore;

    /// <summary>What does not fit is left out.</summary>
    /// <param name="anchor">The point of the part that lies at x, y.</param>
    public void Add(SKRect part, float x, float y, float scale, float radians, SKColor tint, SKPoint anchor)
    {
        if (_count == capacity)
            return;
        _sources[_count] = part;
        _places[_count] = SKRotationScaleMatrix.Create(scale, radians, x, y, anchor.X, anchor.Y);
        _colors[_count++] = tint;
    }

    /// <summary>Draws what was added since the last call.</summary>
    public void Draw(SKCanvas canvas)
    {
        if (canvas.Context != null && _count * 4 > capacity)
            DrawAtOnce(canvas);
        else
            DrawOneByOne(canvas);
        _drawnBefore = _count;
        _count = 0;
    }

    private void DrawAtOnce(SKCanvas canvas)
    {
        // The call takes whole arrays only: entries left from the frame before are made invisible.
        for (int i = _count; i < _drawnBefore; i++)
        {
            _places[i] = default;
            _colors[i] = default;
        }
        if (_count > 0)
            canvas.DrawAtlas(atlas, _sources, _places, _colors, SKBlendMode.Modulate, _sampling, _paint);
    }

    /// <summary>The processor draws single pictures faster than an atlas.</summary>
    private void DrawOneByOne(SKCanvas canvas)
    {
        for (int i = 0; i < _count; i++)
        {
            Tint(_colors[i]);
            canvas.Save();
            canvas.Concat(_places[i].ToMatrix());
            canvas.DrawImage(atlas, _sources[i], SKRect.Create(_sources[i].Width, _sources[i].Height), _sampling, _paint);
            canvas.Restore();
        }
    }

    private void Tint(SKColor color)
    {
        _paint.Color = color;
        var hue = color.WithAlpha(255);
        if (hue == _filtered)
            return;
        _filtered = hue;
        _paint.ColorFilter = hue == SKColors.White ? null : SKColorFilter.CreateBlendMode(hue, SKBlendMode.Modulate);
    }
}
