/*
 * Builds the three counters and wires them to PanelHeaderController. Each label is assigned to its
 * field in the same expression that places it, so the controller has them all when Build returns.
 * The souls counter is kept as a whole in heroSoulsHover, because the controller hides it and
 * hangs the tooltip on it.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>Damage, clicks and souls, one below the other beside the side panel. Each is as wide as its text.</summary>
public static class PanelHeaderTemplate
{
    public static SceneObject Build()
    {
        var view = new PanelHeaderController();
        return new("PanelHeader", view, new CountersBesideList(), new Column { Spacing = 6, Align = Align.Start })
        {
            Box = { Anchors = Anchors.TopLeft, Margin = new Edges(520, 140, 0, 0) },
            Children =
            {
                Counter("DPS", "dps", view.dpsText = Labels.Small()),
                Counter("ClickDamage", "click", view.clickDamageText = Labels.Small()),
                (view.heroSoulsHover = Counter("HeroSouls", "hero-soul", view.heroSoulsText = Labels.Small(), view.nextHeroSoulsText = Labels.Small())),
            },
        };
    }

    /// <summary>
    /// The sign is 30 wide and starts 6 left of the frame, so it reaches 24 into it; the left
    /// padding of 28 keeps the text 4 away.
    /// </summary>
    private static SceneObject Counter(string name, string sign, params Label[] texts) =>
        new(name, Frames.Inner(), new KeepsClear(), new Row { Padding = new Edges(28, 0, 12, 0), Spacing = Theme.Grid, Align = Align.Middle })
        {
            Box = { Height = 28 },
            Children =
            {
                new("Sign", Icons.Of(sign, 30)) { Box = { Anchors = Anchors.MiddleLeft, Offset = new(-6, 0), IsFloating = true } },
                texts.Select(text => new SceneObject("Text", text)),
            },
        };
}
