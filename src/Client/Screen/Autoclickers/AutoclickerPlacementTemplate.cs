/*
 * Builds the objects that AutoclickerPlacement shows and hides, and fills its view fields on the
 * way. The assignments stand inside the child lists, so the component and the tree hold the same
 * instances. Build must therefore have run before the component's OnStarted reads them.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>An arrow over each area that autoclickers can work in, and a line at the lower edge.</summary>
static class AutoclickerPlacementTemplate
{
    private const float ArrowSize = 72;

    public static SceneObject Build(AutoclickerPlacement view) => new("Placement", new Canvas(), view)
    {
        Children =
        {
            (view.arrowContainer = new("Arrows")
            {
                Box = { Anchors = Anchors.Fill },
                Children =
                {
                    Buttons.Sign("PlaceOnHeroes", view.heroArrow = new ButtonView(), "tab-heroes", ArrowSize).AtLeftEdge(220, 270),
                    Buttons.Sign("PlaceOnMonster", view.monsterArrow = new ButtonView(), "click", ArrowSize).OverMonster(270),
                    Buttons.Sign("PlaceOnSkills", view.skillArrow = new ButtonView(), "spark", ArrowSize).AtRightEdge(8, 270),
                },
            }),
            (view.placementBar = BuildBar(view).OverMonster(586)),
            (view.removeGlyph = ControllerGlyphTemplate.Build(ControllerAction.ClickMonster)),
        },
    };

    private static SceneObject BuildBar(AutoclickerPlacement view)
    {
        var glyph = ControllerGlyphTemplate.Build(ControllerAction.Cancel);
        // The glyph shall take its place in the row, between the two labels, rather than float.
        glyph.Box.IsFloating = false;
        return new("Bar", Frames.Of("panel-small"), new Row { Spacing = Theme.Grid, Padding = new Edges(16, 10), Align = Align.Middle })
        {
            // The order of the children makes the sentence: "press", the button's sign, "to exit".
            // StartSelection fills in both labels.
            Children = { new("Press", view.leftText = Labels.Body()), glyph, new("ToExit", view.rightText = Labels.Body()) },
        };
    }
}
