using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

public static class ControllerGlyphTemplate
{
    private const float Size = 22;

    /// <summary>A glyph is round, or as long as its name. Place it with the anchors of its box.</summary>
    /// <param name="beside">What the button acts on. The glyph hides while this does.</param>
    public static SceneObject Build(ControllerAction action, SceneObject? beside = null)
    {
        var view = new ControllerGlyph { action = action, beside = beside, name = Labels.Small(), shape = new ButtonShape() };
        view.name.Style = view.name.Style with { Wraps = false };
        var ground = new Shape { Color = Theme.Ink, EdgeColor = Theme.Text, EdgeWidth = 2, Radius = Size / 2, IsHitTarget = false };
        return new("Glyph " + action, view)
        {
            Box = { Size = new(Size, Size), IsFloating = true },
            Children =
            {
                (view.plate = new("Plate", ground, new Stack { Padding = new Edges(6, 0) })
                {
                    Box = { Anchors = Anchors.Center, Height = Size, MinWidth = Size },
                    Children = { new("Name", view.name), new("Shape", view.shape) { Box = { Anchors = Anchors.Fill, IsFloating = true } } },
                }),
            },
        };
    }
}
