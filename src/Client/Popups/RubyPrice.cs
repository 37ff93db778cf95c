using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Popups;

/// <summary>A ruby with the number of them that something costs.</summary>
public static class RubyPrice
{
    public static SceneObject Build(Label cost) => new("Price", new Row { Spacing = 4, Align = Align.Middle })
    {
        Children = { new("Ruby", Icons.Of("ruby", 20)), new("Cost", cost) },
    };
}
