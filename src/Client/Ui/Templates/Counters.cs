using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>A sign with a number beside it, on a ground of its own.</summary>
public static class Counters
{
    private const float SignSize = 30, SignReach = 6;

    /// <param name="value">A <see cref="NumberLabel"/> or <see cref="Label"/> that stands at the right.</param>
    public static SceneObject Build(string name, string sign, Graphic value, float width = 88) => new(name, Frames.Inner())
    {
        Box = { Width = width, Height = 28 },
        Children =
        {
            new("Sign", Icons.Of(sign, SignSize)) { Box = { Anchors = Anchors.MiddleLeft, Margin = new(-SignReach, 0, 0, 0) } },
            new("Value", value) { Box = { Anchors = Anchors.Fill, Margin = new(SignSize - SignReach, 0, 10, 0) } },
        },
    };
}
