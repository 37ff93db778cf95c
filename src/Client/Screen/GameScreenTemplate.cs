using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>Everything that is to be seen while the game runs.</summary>
public static class GameScreenTemplate
{
    public static SceneObject Build()
    {
        var gold = GoldCounterTemplate.Build(out var coin);
        return new("GameScreen", new InputChecker())
        {
            Children =
            {
                PlayFieldTemplate.Build(coin),
                new("Hud", new Canvas())
                {
                    Children =
                    {
                        new("SidePanel", Frames.Panel()) { Box = { Anchors = Anchors.LeftEdge, Width = 496, Margin = new Edges(8, 52, 0, 8) } },
                        gold.AtLeftEdge(32, 72),
                        ZoneStripTemplate.Build().OverMonster(8),
                        ZoneInfoTemplate.Build().OverMonster(78),
                        SkillBarTemplate.Build().AtRightEdge(8, 88),
                        TooltipTemplate.Build().Object,
                    },
                },
            },
        };
    }
}
