/*
 * Builds two bonus buttons, each a sign with a view component and small number labels floating
 * over it. The same label object goes into the view, which writes its text, and into the sign's
 * children, which place it, so both must share one instance. DoorTemplate calls both methods.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>Buttons of the play field that show how much is left of what they stand for.</summary>
static class BonusButtons
{
    public static SceneObject BuildSpikedNog(string name, ButtonView button, float size)
    {
        var view = new SpikedNogView { stacksText = Numbers.Outlined(Theme.SmallSize), durationText = Numbers.Outlined(Theme.SmallSize) };
        var item = Buttons.Sign(name, button, "gift-spikedNog", size);
        item.Add(view);
        item.Children.Add(Note("Stacks", view.stacksText, Anchors.TopLeft, new(14, -10)));
        item.Children.Add(Note("TimeLeft", view.durationText, Anchors.BottomMiddle, new(0, 11)));
        return item;
    }

    public static SceneObject BuildFasterRespawn(string name, ButtonView button, float size)
    {
        var view = new FasterRespawnView { counter = Numbers.Outlined(Theme.SmallSize) };
        var item = Buttons.Sign(name, button, "shop-fastermonsterrespawn", size);
        item.Add(view);
        item.Children.Add(Note("Monsters", view.counter, Anchors.BottomMiddle, new(0, 11)));
        return item;
    }

    /// <summary>
    /// The pivot of 0.5 puts the label's middle, not a corner, at the anchor plus the offset, so a
    /// text that grows from "x9" to "x10" stays centred there.
    /// </summary>
    private static SceneObject Note(string name, NumberLabel text, Anchors anchors, System.Numerics.Vector2 offset) => new(name, text)
    {
        Box = { IsFloating = true, Anchors = anchors, Offset = offset, Pivot = new(0.5f) },
    };
}
