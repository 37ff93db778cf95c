using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>The panel at the left of the play field and its tabs. So far there are only the heroes.</summary>
public static class SidePanelTemplate
{
    private const int TabWidth = 46, TabHeight = 56, TabIcon = 32;

    public static SceneObject Build() => new("SidePanel")
    {
        Box = { Anchors = Anchors.Fill },
        Children =
        {
            new("Panel", Frames.Panel())
            {
                Box = { Area = (8, 52, 496, 580) },
                Children = { HeroesPanelTemplate.Build() },
            },
            // Drawn after the panel, into which it opens.
            new("HeroesTab", Frames.Of("tab-active"))
            {
                Box = { Area = (20, 6, TabWidth, TabHeight) },
                Children = { new("Sign", Icons.Of("tab-heroes", TabIcon)) { Box = { Anchors = Anchors.TopMiddle, Margin = new Edges(0, 9, 0, 0) } } },
            },
            PanelHeaderTemplate.Build(),
        },
    };
}
