using Engine.Inputs;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Which end of a scroll bar is 0.</summary>
public enum ScrollZero { Start, End }

/// <summary>
/// Shows how far a <see cref="ScrollArea"/> is scrolled, and can be dragged. Name the end that counts as 0:
/// <see cref="ScrollZero.Start"/> is the top, <see cref="ScrollZero.End"/> the bottom.
/// </summary>
public sealed class ScrollBar : Graphic, IPressTarget, IDragTarget
{
    private float _grip;

    public ScrollBar(ScrollZero zero) => (Zero, IsHitTarget) = (zero, true);

    public ScrollZero Zero { get; }

    public event Action<float>? Changed;

    /// <summary>0 to 1, counted from <see cref="Zero"/>. Setting it scrolls.</summary>
    public float Value
    {
        get => Zero == ScrollZero.Start ? Part : 1 - Part;
        set => MoveTo(Zero == ScrollZero.Start ? value : 1 - value);
    }

    /// <summary>How broad the bar is drawn, in the middle of its box. The box may be broader, so that it can be hit.</summary>
    public float Thickness { get; set; } = float.PositiveInfinity;

    /// <summary>Part of the content that fits into the area; the length of the handle.</summary>
    public float HandleSize { get; internal set; } = 1;

    public SKColorF TrackColor { get; set; } = new SKColor(0, 0, 0, 0x30);

    /// <summary>Way from the top, 0 to 1.</summary>
    internal float Part { get; private set; }

    public float WayBeforeDrag => 0;

    internal void Show(float part, float handleSize)
    {
        HandleSize = handleSize;
        Part = part;
    }

    public void PointerPressed(PointerEvent pointer)
    {
        float at = PartAt(pointer);
        float start = Part * (1 - Handle);
        // Outside of the handle the bar jumps to the pointer.
        _grip = at >= start && at <= start + Handle ? at - start : Handle / 2;
        Follow(pointer);
    }

    public void PointerReleased(PointerEvent pointer) { }
    public void PointerClicked(PointerEvent pointer) { }
    public void DragStarted(PointerEvent pointer) { }
    public void Dragged(PointerEvent pointer) => Follow(pointer);
    public void DragEnded(PointerEvent pointer) { }

    protected internal override void Draw(Painter painter, SKRect area)
    {
        area.Inflate(-Math.Max(0, area.Width - Thickness) / 2, 0);
        float radius = Math.Min(area.Width, area.Height) / 2;
        painter.Canvas.DrawRoundRect(area, radius, radius, painter.Fill(Faded(TrackColor)));
        if (HandleSize >= 1)
            return;
        float start = Part * (1 - Handle);
        var handle = SKRect.Create(area.Left, area.Top + start * area.Height, area.Width, Handle * area.Height);
        painter.Canvas.DrawRoundRect(handle, radius, radius, painter.Fill(ShownColor));
    }

    /// <summary>Never too small to grab.</summary>
    private float Handle => Math.Clamp(HandleSize, 0.08f, 1);

    private void Follow(PointerEvent pointer)
    {
        if (Handle < 1)
            MoveTo((PartAt(pointer) - _grip) / (1 - Handle));
    }

    private void MoveTo(float part)
    {
        part = float.IsNaN(part) ? 0 : Math.Clamp(part, 0, 1);
        if (part == Part)
            return;
        Part = part;
        Changed?.Invoke(Value);
    }

    private float PartAt(PointerEvent pointer) => Object.Box.PointAt(pointer.World).Y / Object.Box.Height;
}
