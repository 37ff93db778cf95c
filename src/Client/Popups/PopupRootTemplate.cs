using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Popups;

/// <summary>Every scene has one. Coins and messages of the game pass below; tooltips, and what a popup's own rewards say, above.</summary>
public static class PopupRootTemplate
{
    public const int Order = 200;

    public static SceneObject Build(bool allowPrompts = true)
    {
        var root = new PopupAssets { allowPrompts = allowPrompts, tweens = new Tweens() };
        return new("Popups", new Canvas { Order = Order }, root, root.tweens)
        {
            Children =
            {
                (root.selectionRing = new("Selection", new SelectionRing()) { Active = false, Children = { (root.submitGlyph = ControllerGlyphTemplate.Build(ControllerAction.Submit)) } }),
                new("Veil", root.veil = new Veil(), new Group(), new Shape { Color = Theme.Veil }) { Active = false, Box = { Anchors = Anchors.Fill } },
            },
        };
    }
}
