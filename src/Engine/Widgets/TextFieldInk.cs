/*
 * Lays the field's text out as a single line and paints it with selection, unsettled input and
 * caret. Draw reads the field anew and first adjusts the scroll offset so that the caret stays
 * visible; IndexAt adds the same offset to turn a pointer's position into an index. ShowCaret
 * restarts the blinking that Draw times.
 */
using System.Numerics;
using Engine.Layout;
using Engine.Typography;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Draws the text of a field with its caret and selection, and moves it along when it is wider than the field.</summary>
public sealed class TextFieldInk : Graphic
{
    /// <summary>
    /// How far the text is pushed left, from 0 to what does not fit: text 300 wide in a space of
    /// 140 gives at most 160.
    /// </summary>
    private float _shift;
    private double _caretSince;

    internal TextFieldInk(TextField field) => Field = field;

    internal TextField Field { get; }

    public TextStyle Style { get; set; } = new() { Wraps = false, ReadsTags = false };
    public Edges Padding { get; set; } = new(10, 6);
    public SKColor SelectionColor { get; set; } = new(0x6F, 0x8F, 0xFF, 0x90);
    public SKColorF CaretColor { get; set; } = SKColors.White;

    internal bool IsSecret { get => Style.IsSecret; set => Style = Style with { IsSecret = value }; }

    internal TextBlock BlockOf(string text) => TextBlock.Get(text, Style with { Wraps = false, ReadsTags = false });

    /// <summary>The caret rests from blinking while one types.</summary>
    internal void ShowCaret() => _caretSince = Stage.Time.RealNow;

    internal int IndexAt(Vector3 world)
    {
        var point = Object.Box.PointAt(world);
        return BlockOf(Field.Text).IndexAt(point.X - Padding.Left + _shift, 0); // There is only one line.
    }

    /// <summary>
    /// The height comes from a sample letter, so an empty field is as tall as a filled one.
    /// </summary>
    protected internal override Vector2 GetNaturalSize(float availableWidth) =>
        new(160, MathF.Ceiling(BlockOf("X").Height) + Padding.Height);

    protected internal override void Draw(Painter painter, SKRect area)
    {
        var canvas = painter.Canvas;
        bool isActive = Field.IsTakingInput;
        string text = Field.Text;
        int caret = Field.Caret;
        if (isActive && Field.Composing.Length > 0)
        {
            // Changes a local copy, not the field: "abcd" with the caret at 2 and "xy" composing
            // is drawn as "abxycd" with the caret at 4.
            text = text.Insert(caret, Field.Composing);
            caret += Field.Composing.Length;
        }
        var block = BlockOf(text);
        var inner = new SKRect(area.Left + Padding.Left, area.Top, area.Right - Padding.Right, area.Bottom);
        var place = block.CaretAt(caret);
        KeepInView(place.Left, block.Width, inner.Width);
        // An empty text has no height, but its caret has.
        float x = inner.Left - _shift, y = area.MidY - Math.Max(block.Height, place.Height) / 2;

        canvas.Save();
        // The margin of 2 keeps a caret at either edge from losing half its width.
        canvas.ClipRect(new SKRect(inner.Left - 2, inner.Top, inner.Right + 2, inner.Bottom));
        var (start, end) = Field.SelectedRange;
        if (isActive && start < end)
            foreach (var part in block.AreasOf(start, end))
                canvas.DrawRect(SKRect.Create(x + part.Left, y + part.Top, part.Width, part.Height), painter.Fill(SelectionColor));
        if (isActive && Field.Composing.Length > 0)
            foreach (var part in block.AreasOf(caret - Field.Composing.Length, caret))
                canvas.DrawRect(SKRect.Create(x + part.Left, y + part.Bottom - 2, part.Width, 1.5f), painter.Fill(Color));

        block.Draw(canvas, x, y, new Ink((SKColor)Color.WithAlpha(1)), Alpha * painter.GroupAlpha);
        // Counted from the last ShowCaret, each second begins with 0.55 seconds of visible caret.
        if (isActive && (Stage.Time.RealNow - _caretSince) % 1 < 0.55)
            canvas.DrawRect(SKRect.Create(x + place.Left - 0.75f, y + place.Top, 1.5f, place.Height), painter.Fill(CaretColor));
        canvas.Restore();
    }

    private void KeepInView(float caret, float textWidth, float width)
    {
        if (caret - _shift > width)
            _shift = caret - width;
        if (caret - _shift < 0)
            _shift = caret;
        // Pulls the text back when it got shorter: shift 30, text 110 and width 100 give 10.
        // Without Max the upper bound could fall below 0, and Clamp would throw.
        _shift = Math.Clamp(_shift, 0, Math.Max(0, textWidth - width));
    }
}
