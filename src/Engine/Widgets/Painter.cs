using System.Numerics;
using Engine.Graphics;
using Engine.Scenes;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Draws the stage by its draw order, in which a canvas has one place, and each canvas in the order of its tree.</summary>
public sealed class Painter : IDisposable
{
    private static readonly SKColorFilter Grey = SKColorFilter.CreateColorMatrix(
    [
        0.3f, 0.5f, 0.2f, 0, 0,
        0.3f, 0.5f, 0.2f, 0, 0,
        0.3f, 0.5f, 0.2f, 0, 0.03f,
        0, 0, 0, 1, 0,
    ]);

    private readonly FieldOrder _field = new();
    private readonly SKPaint _paint = new() { IsAntialias = true };
    private Projection _projection;
    private Matrix3x2 _matrix;
    private LetterAtlas? _letters;
    private int _letterCount;
    private bool _isGrey;
    private float _alpha;
    private SKRect _clip;
    private int _saved;

    /// <summary>Set up so that 0, 0 is the top left of the box that is drawn, in canvas pixels with y down.</summary>
    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>Real pixels to a canvas pixel where nothing else is scaled.</summary>
    public float Density { get; private set; } = 1;

    /// <summary>Opacity that the groups above the current graphic leave to it.</summary>
    public float GroupAlpha => _alpha;

    /// <summary>The one paint that widgets share, reset to a plain fill in this colour, faded with its group.</summary>
    public SKPaint Fill(SKColorF color)
    {
        _paint.ColorF = color.WithAlpha(color.Alpha * _alpha);
        _paint.Style = SKPaintStyle.Fill;
        _paint.Shader = null;
        _paint.IsAntialias = true;
        _paint.ColorFilter = _isGrey ? Grey : null;
        return _paint;
    }

    /// <summary>For pictures: their own edges are smooth already, and weak graphics draw them in half the time.</summary>
    public SKPaint FillPicture(float alpha)
    {
        var paint = Fill(new SKColorF(1, 1, 1, alpha));
        paint.IsAntialias = false;
        return paint;
    }

    public SKPaint Stroke(SKColorF color, float width)
    {
        var paint = Fill(color);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        return paint;
    }

    /// <summary>Writes ready-made letters around a point of the area. Texts that follow each other are drawn at once.</summary>
    public void Write(LetterAtlas letters, ReadOnlySpan<char> text, float x, float y, float alpha)
    {
        if (_letters != letters || _letterCount + text.Length > letters.Capacity)
            FlushLetters();
        _letters = letters;
        _letterCount += text.Length;
        if (_matrix.M12 == 0 && _matrix.M21 == 0)
        {
            var at = Vector2.Transform(new Vector2(x, y), _matrix);
            letters.Add(text, at.X, at.Y, _matrix.M11, alpha * _alpha);
            return;
        }
        // Turned texts are drawn alone, as the letters of a batch stand upright.
        FlushLetters();
        Canvas.SetMatrix(ToSkia(_matrix));
        letters.Add(text, x, y, 1, alpha * _alpha);
        letters.Draw(Canvas);
        _letters = null;
    }

    /// <summary>Where an area lies on the screen, in real pixels; nowhere when it is turned or scaled.</summary>
    internal SKRect? PlaceOf(SKRect area)
    {
        const float Tolerance = 0.0005f;
        if (_matrix.M12 != 0 || _matrix.M21 != 0
            || MathF.Abs(_matrix.M11 - Density) > Tolerance || MathF.Abs(_matrix.M22 - Density) > Tolerance)
            return null;
        return SKRect.Create(_matrix.M31 + area.Left * Density, _matrix.M32 + area.Top * Density, area.Width * Density, area.Height * Density);
    }

    /// <summary>Copies a picture to the screen, pixel by pixel.</summary>
    internal void Copy(SKImage image, SKPoint to, SKPaint paint)
    {
        Canvas.SetMatrix(SKMatrix.Identity);
        Canvas.DrawImage(image, MathF.Round(to.X), MathF.Round(to.Y), new SKSamplingOptions(SKFilterMode.Nearest), paint);
        Canvas.SetMatrix(ToSkia(_matrix));
    }

    public void Dispose() => _paint.Dispose();

    internal void Draw(Stage stage, SKCanvas canvas, int pixelWidth, int pixelHeight)
    {
        var camera = stage.Camera;
        stage.FitView();
        stage.Layout.Flush();

        Canvas = canvas;
        var rect = camera.PixelRect;
        float scale = rect.Height / camera.Height;
        Density = camera.Density;
        Rasters.Follow(Density);
        _projection = new(new Matrix3x2(scale, 0, 0, -scale,
            rect.X + rect.Width / 2 - camera.Position.X * scale,
            pixelHeight - rect.Y - rect.Height / 2 + camera.Position.Y * scale));

        canvas.Save();
        _saved = canvas.SaveCount;
        canvas.Clear(SKColors.Black);
        _clip = SKRect.Create(rect.X, pixelHeight - rect.Y - rect.Height, rect.Width, rect.Height);
        if (rect.Width < pixelWidth || rect.Height < pixelHeight)
            canvas.ClipRect(_clip);
        var field = _field.Collect(stage.Root);
        foreach (var (_, _, item, graphic, alpha) in field)
        {
            _alpha = alpha;
            if (graphic != null)
                DrawGraphic(graphic);
            else
                DrawTree(item);
        }
        FlushLetters();
        field.Clear();
        canvas.Restore();
    }

    /// <summary>What an object and all below it look like, in real pixels from its top left corner.</summary>
    internal SKPicture Record(SceneObject item)
    {
        const float Reach = 64;
        item.Stage.Layout.Flush();
        Density = item.Stage.Camera.Density;
        var corners = new Vector3[4];
        item.Box.GetWorldCorners(corners);
        float scale = Camera.PixelsPerUnit * Density;
        _projection = new(new Matrix3x2(scale, 0, 0, -scale, -corners[1].X * scale, corners[1].Y * scale));
        var size = item.Box.Size * Density;
        _clip = SKRect.Create(size.X, size.Y);
        _clip.Inflate(Reach * Density, Reach * Density);
        using var recorder = new SKPictureRecorder();
        Canvas = recorder.BeginRecording(_clip);
        _saved = Canvas.SaveCount;
        _alpha = 1;
        DrawTree(item);
        FlushLetters();
        return recorder.EndRecording();
    }

    private void DrawTree(SceneObject item)
    {
        if (!item.Active)
            return;
        float alphaBefore = _alpha;
        var clipBefore = _clip;
        int saved = -1;
        _alpha *= item.Pose.Alpha;
        foreach (var component in item.ComponentList)
        {
            if (!component.Enabled)
                continue;
            if (component is Graphic graphic)
                DrawGraphic(graphic);
            else if (component is Group group)
                _alpha = group.IgnoresParents ? group.Alpha : _alpha * group.Alpha;
            else if (component is Mask mask)
                saved = Clip(item, mask);
        }
        if (_alpha > 0 && !_clip.IsEmpty)
            foreach (var child in item.Children)
                DrawTree(child);
        if (saved >= 0)
        {
            FlushLetters();
            Canvas.RestoreToCount(saved);
            _saved = saved;
        }
        _alpha = alphaBefore;
        _clip = clipBefore;
    }

    private void DrawGraphic(Graphic graphic)
    {
        if (graphic.Alpha * _alpha <= 0)
            return;
        var size = graphic.Object.Box.Size;
        if (!Enter(graphic.Object, size))
            return;
        if (graphic is not NumberLabel)
        {
            FlushLetters();
            Canvas.SetMatrix(ToSkia(_matrix));
        }
        _isGrey = graphic.IsGrey;
        try
        {
            graphic.Draw(this, new SKRect(0, 0, size.X, size.Y));
        }
        catch (Exception failure)
        {
            Canvas.RestoreToCount(_saved);
            graphic.Enabled = false;
            graphic.Stage.Report($"{graphic.Object.Path}: {graphic.GetType().Name} could not be drawn and is switched off.", failure);
        }
    }

    private void FlushLetters()
    {
        if (_letters == null)
            return;
        Canvas.SetMatrix(SKMatrix.Identity);
        _letters.Draw(Canvas);
        _letters = null;
        _letterCount = 0;
    }

    private int Clip(SceneObject item, Mask mask)
    {
        FlushLetters();
        int saved = Canvas.Save();
        _saved = saved + 1;
        var size = item.Box.Size;
        var area = new SKRect(0, 0, size.X, size.Y);
        var matrix = _projection.MatrixOf(item, size);
        Canvas.SetMatrix(ToSkia(matrix));
        if (mask.Radius > 0)
        {
            using var round = new SKRoundRect(area, mask.Radius);
            Canvas.ClipRoundRect(round, antialias: true);
        }
        else
            Canvas.ClipRect(area);
        _clip.Intersect(Projection.BoundsOf(matrix, size));
        return saved;
    }

    /// <summary>Finds where a box lies. False when nothing of it would show.</summary>
    private bool Enter(SceneObject item, Vector2 size)
    {
        _matrix = _projection.MatrixOf(item, size);
        // Outlines may reach a little beyond the box.
        var bounds = Projection.BoundsOf(_matrix, size);
        bounds.Inflate(16 * Density, 16 * Density);
        return bounds.IntersectsWith(_clip);
    }

    internal static SKMatrix ToSkia(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
