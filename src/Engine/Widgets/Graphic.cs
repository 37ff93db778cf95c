using System.Numerics;
using Engine.Scenes;
using SkiaSharp;

namespace Engine.Widgets;

/// <summary>Something to see. It draws into its object's box.</summary>
public abstract class Graphic : Component
{
    private SKColorF _color = SKColors.White;

    /// <summary>Colour of the thing, or tint of its picture, with its opacity.</summary>
    public SKColorF Color
    {
        get => _color;
        set
        {
            if (_color == value)
                return;
            _color = value;
            Mix();
        }
    }

    public float Alpha
    {
        get => _color.Alpha;
        set => Color = _color.WithAlpha(value);
    }

    /// <summary>The colour as it is drawn: darker or lighter while a button is pressed, pointed at or disabled.</summary>
    public SKColorF ShownColor { get; private set; } = SKColors.White;

    /// <summary>Multiplied with <see cref="Color"/> by the <see cref="Selectable"/> that this graphic shows the state of.</summary>
    internal SKColorF Shade
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Mix();
        }
    } = SKColors.White;

    /// <summary>Drawn without its colours, as things are that can't be used.</summary>
    public bool IsGrey { get; set; }

    /// <summary>Whether the pointer hits it. What the pointer hits hides what lies behind.</summary>
    public bool IsHitTarget { get; set; }

    /// <summary>
    /// On the play field, higher numbers are drawn above lower ones; among equals the one with the smaller z, then the
    /// later one in the tree. Below a canvas the order of the tree alone counts.
    /// </summary>
    public int Order { get; set; }

    /// <summary>The size that the graphic has of its own accord, given so much width.</summary>
    protected internal virtual Vector2 GetNaturalSize(float availableWidth) => Vector2.Zero;

    /// <summary>Draws into the area, in canvas pixels with y down.</summary>
    protected internal abstract void Draw(Painter painter, SKRect area);

    /// <summary><see cref="ShownColor"/> changed.</summary>
    protected virtual void OnColorChanged() { }

    /// <summary>The box got another size.</summary>
    protected virtual void OnResized() { }

    /// <summary>Another colour of the thing, as transparent as the whole.</summary>
    protected SKColorF Faded(SKColorF color) => color.WithAlpha(color.Alpha * Alpha);

    private void Mix()
    {
        ShownColor = new SKColorF(
            _color.Red * Shade.Red, _color.Green * Shade.Green, _color.Blue * Shade.Blue, _color.Alpha * Shade.Alpha);
        OnColorChanged();
    }

    internal void Resized() => OnResized();

    /// <summary>Call when the natural size may have changed.</summary>
    protected void SizeChanged()
    {
        if (IsAttached)
            Object.Box.ContentChanged();
    }
}
