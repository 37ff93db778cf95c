using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>A heading on a ribbon that lies over the upper edge of a popup.</summary>
public static class Ribbon
{
    private const float Height = 46, Tails = 44;

    public static SceneObject Build(Label heading) => new("Ribbon", Frames.Of("ribbon"), new Stack { Padding = new Edges(Tails, 8, Tails, 14) })
    {
        Box = { IsFloating = true, Anchors = Anchors.TopMiddle, Offset = new(0, Height / 2), MinWidth = 220, Height = Height },
        Children = { new("Heading", heading) },
    };
}
