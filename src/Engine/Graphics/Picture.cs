using SkiaSharp;

namespace Engine.Graphics;

/// <summary>A picture ready to draw, with the size it is meant to have on the canvas, however finely it was rendered.</summary>
public sealed class Picture : IDisposable
{
    private static readonly SKImage _blank = MakeBlank();

    private readonly Drawing? _drawing;
    private SKImage _image;
    private SKImage? _rendered;
    private float _density;
    private Dictionary<float, Picture>? _sizes;
    private Dictionary<string, Picture>? _reduced;
    private Dictionary<SKColor, Picture>? _dyed;
    private StretchedCopies? _stretched;

    public Picture(string name, SKImage image, float width, float height) => (Name, _image, Width, Height) = (name, image, width, height);

    /// <summary>A picture that is rendered when it is first shown, and again when <see cref="Rasters.Density"/> changes.</summary>
    /// <param name="width">Size on the canvas; the height follows.</param>
    public Picture(Drawing drawing, float width)
    {
        (Name, _drawing, _image, Width, Height) = (drawing.Name, drawing, _blank, width, width * drawing.Height / drawing.Width);
    }

    public string Name { get; }

    /// <summary>Blank while a drawing is still being rendered. To be asked in every frame that shows the picture.</summary>
    public SKImage Image
    {
        get
        {
            if (_drawing != null)
                Refresh(_drawing);
            return _image;
        }
    }

    /// <summary>False while a drawing has not been rendered for the first time.</summary>
    public bool IsReady => Image != _blank;

    /// <summary>Size in canvas pixels; a hundred of them are one world unit.</summary>
    public float Width { get; }
    public float Height { get; }

    /// <summary>The point that is placed at an object's position: 0, 0 is the bottom left, 1, 1 the top right.</summary>
    public (float X, float Y) Pivot { get; init; } = (0.5f, 0.5f);

    /// <summary>Edges that keep their size when the picture is stretched (left, top, right, bottom), in canvas pixels.</summary>
    public (float Left, float Top, float Right, float Bottom) Border { get; init; }

    /// <summary>Reads a PNG, JPEG or WebP file completely, so that the first frame that shows it does no work for it.</summary>
    /// <param name="density">Pixels of the file to a canvas pixel.</param>
    public static Picture Decode(string name, byte[] file, float density = 1)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        using var bitmap = (codec == null ? null : SKBitmap.Decode(codec)) ?? throw new InvalidDataException($"\"{name}\" is no picture that can be read.");
        return new(name, SKImage.FromBitmap(bitmap), bitmap.Width / density, bitmap.Height / density);
    }

    /// <summary>The same picture for another size on the canvas, as sharp as this one. It is made once and kept.</summary>
    /// <param name="width">The height follows.</param>
    public Picture At(float width)
    {
        if (width == Width || _drawing == null)
            return this;
        _sizes ??= [];
        if (!_sizes.TryGetValue(width, out var other))
            _sizes[width] = other = new(_drawing, width) { Pivot = Pivot };
        _ = other.Image; // Begins to render it.
        return other;
    }

    /// <summary>The same picture without a group of its drawing, if it has that. It is made once and kept, as frames ask for it.</summary>
    public Picture Without(string group)
    {
        if (_drawing == null)
            return this;
        _reduced ??= [];
        if (!_reduced.TryGetValue(group, out var other))
            _reduced[group] = other = _drawing.Has(group) ? new(_drawing.With(hidden: [group]), Width) { Pivot = Pivot } : this;
        return other;
    }

    /// <summary>The same picture as if seen in coloured light. It is made once and kept.</summary>
    public Picture Dyed(SKColor light)
    {
        if (_drawing == null)
            return this;
        _dyed ??= [];
        if (!_dyed.TryGetValue(light, out var other))
            _dyed[light] = other = new(_drawing.Dyed(light), Width) { Pivot = Pivot };
        return other;
    }

    /// <summary>Renders the drawing now, so that not even the first frame that shows it is blank. For the background: it takes milliseconds.</summary>
    public Picture Prepare()
    {
        if (_drawing == null)
            return this;
        _density = Rasters.Density;
        _image = _drawing.ToImage(Width, _density);
        return this;
    }

    /// <summary>The picture as it looks in other sizes.</summary>
    internal StretchedCopies Stretched
    {
        get
        {
            _ = Image; // A fresh rendering drops what was made of the old one.
            return _stretched ??= new(this);
        }
    }

    /// <summary>
    /// Also disposes of the picture in other sizes and of its reduced copies. Whoever still shows a drawing gets it rendered
    /// anew; other pictures stay blank. To be called on the thread that draws.
    /// </summary>
    public void Dispose()
    {
        _density = 0;
        DropImage();
        Interlocked.Exchange(ref _rendered, null)?.Dispose();
        DisposeAll(_sizes?.Values);
        DisposeAll(_reduced?.Values);
        DisposeAll(_dyed?.Values);
    }

    /// <summary>Without a group that it doesn't have, a picture is its own copy.</summary>
    private void DisposeAll(IEnumerable<Picture>? copies)
    {
        foreach (var copy in copies ?? [])
            if (copy != this)
                copy.Dispose();
    }

    private void DropImage()
    {
        if (_image != _blank)
            _image.Dispose();
        _image = _blank;
        _stretched?.Clear();
    }

    private void Refresh(Drawing drawing)
    {
        if (Interlocked.Exchange(ref _rendered, null) is { } fresh)
        {
            DropImage();
            _image = fresh;
        }
        float density = Rasters.Density;
        if (_density == density)
            return;
        _density = density;
        Render(drawing, density);
    }

    /// <summary>Stands apart from <see cref="Refresh"/>, which runs in every frame and must not make the closures.</summary>
    private void Render(Drawing drawing, float density) => Rasters.Render(() => drawing.ToImage(Width, density), image =>
    {
        if (_density == density)
            Interlocked.Exchange(ref _rendered, image)?.Dispose();
        else
            image.Dispose();
    });

    private static SKImage MakeBlank()
    {
        using var bitmap = new SKBitmap(1, 1);
        bitmap.Erase(SKColors.Transparent);
        return SKImage.FromBitmap(bitmap);
    }
}
