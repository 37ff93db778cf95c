using System.Numerics;
using Engine.Graphics;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>How much of a picture shows, from nothing to all of it.</summary>
public enum Fill
{
    Whole,
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,
    Clockwise,
    CounterClockwise,
}

/// <summary>
/// A picture, tinted by <see cref="Graphic.Color"/>. A picture with borders is stretched between them.
/// Without a wished size the box takes the picture's own.
/// </summary>
public class Image : Graphic
{
    private SKColorFilter? _tint;
    private SKRect _placeBefore;

    public Image() => IsHitTarget = true;

    public Picture? Picture
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            SizeChanged();
        }
    }

    /// <summary>Left and right exchanged.</summary>
    public bool IsMirrored { get; set; }

    /// <summary>
    /// Only the picture's shape is seen, all in the one <see cref="Graphic.Color"/>, with pale ink in it, so that pictures of the
    /// same outline can be told apart.
    /// </summary>
    public bool IsStencil { get; init; }

    /// <summary>Keeps the picture's proportions and leaves the rest of the box free.</summary>
    public bool KeepsAspect { get; set; }

    public Fill Fill { get; set; }

    /// <summary>0 to 1, the part that shows.</summary>
    public float FillAmount { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>Makes the unstretched borders thicker or thinner.</summary>
    public float BorderScale { get; set; } = 1;

    /// <summary>Gives the box the picture's own size, whatever was wished before.</summary>
    public void SetNativeSize()
    {
        if (Picture != null)
            Object.Box.Size = new Vector2(Picture.Width, Picture.Height);
    }

    protected internal override Vector2 GetNaturalSize(float availableWidth) =>
        Picture == null ? Vector2.Zero : new Vector2(Picture.Width, Picture.Height);

    protected override void OnColorChanged()
    {
        _tint?.Dispose();
        var color = ShownColor.WithAlpha(1);
        _tint = IsStencil ? CreateStencil((SKColor)color)
            : color == SKColors.White ? null
            : SKColorFilter.CreateBlendMode((SKColor)color, SKBlendMode.Modulate);
    }

    /// <summary>Ink is pale, and whatever has half of the light or more is full.</summary>
    private static SKColorFilter CreateStencil(SKColor color) => SKColorFilter.CreateColorMatrix(
    [
        0, 0, 0, 0, color.Red / 255f,
        0, 0, 0, 0, color.Green / 255f,
        0, 0, 0, 0, color.Blue / 255f,
        0.72f, 1.37f, 0.26f, 0.35f, -0.49f,
    ]);

    protected internal override void Draw(Painter painter, SKRect area)
    {
        if (Picture is not { } picture || Fill != Fill.Whole && FillAmount <= 0)
            return;
        var canvas = painter.Canvas;
        var paint = painter.FillPicture(ShownColor.Alpha);
        if (!IsGrey)
            paint.ColorFilter = _tint;
        if (KeepsAspect)
            area = FitIn(area, picture);

        bool isCut = Fill != Fill.Whole && FillAmount < 1;
        if (isCut && picture.Border != default && Shorten(area) is { } shorter && HoldsBorders(shorter, picture))
            (area, isCut) = (shorter, false);
        if (!isCut && !IsMirrored && painter.PlaceOf(area) is { } place && FindCopy(picture, place, painter.Density) is { } copy)
        {
            painter.Copy(copy, place.Location, paint);
            return;
        }
        int saved = isCut || IsMirrored ? canvas.Save() : -1;
        if (isCut)
            Cut(canvas, area);
        if (IsMirrored)
            canvas.Scale(-1, 1, area.MidX, 0);
        if (IsSliced(picture, area))
            NineSlice.Draw(canvas, picture, area, paint, BorderScale);
        else
            canvas.DrawImage(picture.Image, area, SamplingFor(picture, area, painter.Density), paint);
        if (saved >= 0)
            canvas.RestoreToCount(saved);
        paint.ColorFilter = null;
    }

    private static bool IsSliced(Picture picture, SKRect area) =>
        picture.Border != default && (area.Width != picture.Width || area.Height != picture.Height);

    /// <summary>
    /// The picture as it has to look on the screen, ready to be copied to whole pixels. There is none while its size changes,
    /// nor while it moves on the play field, where it shall glide.
    /// </summary>
    private SKImage? FindCopy(Picture picture, SKRect place, float density)
    {
        var before = _placeBefore;
        _placeBefore = place;
        if (place.Size != before.Size || place != before && !Object.IsInCanvas || !picture.IsReady)
            return null;
        var size = new SKSizeI((int)MathF.Round(place.Width), (int)MathF.Round(place.Height));
        if (size.Width <= 0 || size.Height <= 0)
            return null;
        if (picture.Border != default)
            return picture.Stretched.Get(size, density, BorderScale);
        var image = picture.Image;
        return Math.Abs(image.Width - size.Width) <= 1 && Math.Abs(image.Height - size.Height) <= 1 ? image : null;
    }

    private static SKRect FitIn(SKRect area, Picture picture)
    {
        float scale = Math.Min(area.Width / picture.Width, area.Height / picture.Height);
        float width = picture.Width * scale, height = picture.Height * scale;
        return SKRect.Create(area.MidX - width / 2, area.MidY - height / 2, width, height);
    }

    /// <summary>A picture that is far finer than the screen needs its smaller copies, or it glitters.</summary>
    private static SKSamplingOptions SamplingFor(Picture picture, SKRect area, float density) =>
        picture.Image.Width > area.Width * density * 1.7f
            ? new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
            : new SKSamplingOptions(SKFilterMode.Linear);

    private void Cut(SKCanvas canvas, SKRect area)
    {
        if (Shorten(area) is { } shorter)
        {
            canvas.ClipRect(shorter);
            return;
        }
        using var slice = Slice(area, Fill == Fill.Clockwise ? FillAmount : -FillAmount);
        canvas.ClipPath(slice, antialias: true);
    }

    /// <summary>The part of the area that is filled; none when it is filled around the middle.</summary>
    private SKRect? Shorten(SKRect area)
    {
        switch (Fill)
        {
            case Fill.FromLeft:
                area.Right = area.Left + area.Width * FillAmount;
                break;
            case Fill.FromRight:
                area.Left = area.Right - area.Width * FillAmount;
                break;
            case Fill.FromTop:
                area.Bottom = area.Top + area.Height * FillAmount;
                break;
            case Fill.FromBottom:
                area.Top = area.Bottom - area.Height * FillAmount;
                break;
            default:
                return null;
        }
        return area;
    }

    /// <summary>A picture with borders keeps its round ends while it is filled; only when it is too short for them it is cut.</summary>
    private bool HoldsBorders(SKRect area, Picture picture) =>
        area.Width >= (picture.Border.Left + picture.Border.Right) * BorderScale && area.Height >= (picture.Border.Top + picture.Border.Bottom) * BorderScale;

    private static SKPath Slice(SKRect area, float turns)
    {
        float radius = area.Width + area.Height;
        var circle = SKRect.Create(area.MidX - radius, area.MidY - radius, radius * 2, radius * 2);
        using var builder = new SKPathBuilder();
        builder.MoveTo(area.MidX, area.MidY);
        builder.ArcTo(circle, -90, turns * 360, false);
        builder.Close();
        return builder.Detach();
    }
}
