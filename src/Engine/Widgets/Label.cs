using System.Numerics;
using Engine.Typography;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>
/// A text. Without a wished size the box fits it; in a narrower box lines break, or end with "…" when the style says so.
/// Understands colour tags and links unless the style turns them off.
/// </summary>
public class Label : Graphic
{
    private TextBlock? _block;
    private float _blockWidth;

    public string Text
    {
        get;
        set
        {
            value ??= "";
            if (field == value)
                return;
            field = value;
            Renew();
        }
    } = "";

    public TextStyle Style
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Renew();
        }
    } = new();

    /// <summary>Height of the letters in canvas pixels.</summary>
    public float Size { get => Style.Size; set => Style = Style with { Size = value }; }
    public int Weight { get => Style.Weight; set => Style = Style with { Weight = value }; }
    public Font Font { get => Style.Font; set => Style = Style with { Font = value }; }

    public SKColor OutlineColor { get; set; }

    /// <summary>How far the outline reaches beyond the letters.</summary>
    public float OutlineWidth { get; set; }

    /// <summary>Size of the text in the box that it has now.</summary>
    public Vector2 TextSize => Block(Object.Box.Width) is { } block ? new Vector2(block.Width, block.Height) : Vector2.Zero;

    /// <summary>Where the letters stand, in the units of the box from its top left corner.</summary>
    public SKRect TextArea
    {
        get
        {
            var box = Object.Box.Size;
            return Block(box.X) is { } block
                ? SKRect.Create(TextLayout.Indent(Style, box.X, block.Width), Top(block, box.Y), block.Width, block.Height)
                : SKRect.Empty;
        }
    }

    /// <summary>Letters are left out, since the box is too small.</summary>
    public bool IsCut => Block(Object.Box.Width) is { IsTruncated: true };

    /// <summary>The id of the link at a world point.</summary>
    public string? LinkAt(Vector3 world)
    {
        var box = Object.Box;
        if (Block(box.Width) is not { } block)
            return null;
        var point = box.PointAt(world);
        return block.LinkAt(point.X, point.Y - Top(block, box.Height));
    }

    protected internal override Vector2 GetNaturalSize(float availableWidth)
    {
        // A line that just fits must not break again when it is drawn.
        var block = Block(availableWidth);
        return block == null ? Vector2.Zero : new Vector2(MathF.Ceiling(block.Width), MathF.Ceiling(block.Height));
    }

    protected internal override void Draw(Painter painter, SKRect area)
    {
        if (Block(area.Width) is not { } block)
            return;
        var ink = new Ink((SKColor)ShownColor.WithAlpha(1)) { Outline = OutlineColor, OutlineWidth = OutlineWidth };
        block.Draw(painter.Canvas, area.Left, area.Top + Top(block, area.Height), ink, ShownColor.Alpha * painter.GroupAlpha);
    }

    /// <summary>The lines stand in the middle of a higher box.</summary>
    private static float Top(TextBlock block, float height) => (height - block.Height) / 2;

    private TextBlock? Block(float width)
    {
        if (Text.Length == 0)
            return null;
        if (_block != null && (_blockWidth == width || IsSameIn(_block, width)))
            return _block;
        _blockWidth = width;
        return _block = TextBlock.Get(Text, Style, width);
    }

    /// <summary>A line that was measured with all the room in the world stands the same in any box that it fits, if it begins on the left.</summary>
    private bool IsSameIn(TextBlock block, float width) =>
        _blockWidth == float.PositiveInfinity && block.LineCount == 1 && block.Width <= width && TextLayout.Indent(Style, width, block.Width) == 0;

    private void Renew()
    {
        _block = null;
        SizeChanged();
    }
}
