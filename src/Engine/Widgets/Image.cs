using System.Numerics;
using Engine.Graphics;
using SkiaSharp;

namespace Engine.Widgets;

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

    /// <summary>Keeps the picture's proportions and leaves the rest of the box free.</summary>
    public bool KeepsAspect { get; set; }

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
        _tint = color == SKColors.White ? null : SKColorFilter.CreateBlendMode((SKColor)color, SKBlendMode.Modulate);
    }

    protected internal override void Draw(Painter painter, SKRect area)
    {
        if (Picture is not { } picture)
            return;
        var paint = painter.FillPicture(ShownColor.Alpha);
        if (!IsGrey)
            paint.ColorFilter = _tint;
        if (KeepsAspect)
            area = FitIn(area, picture);

        if (painter.PlaceOf(area) is { } place && FindCopy(picture, place, painter.Density) is { } copy)
        {
            painter.Copy(copy, place.Location, paint);
            return;
        }
        if (IsSliced(picture, area))
            NineSlice.Draw(painter.Canvas, picture, area, paint);
        else
            painter.Canvas.DrawImage(picture.Image, area, SamplingFor(picture, area, painter.Density), paint);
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
            return picture.Stretched.Get(size, density);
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
}
