using System.Numerics;
using Client.Ui;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>
/// What turns up on the field is too quick for a selection. A game controller has a button of its own for it, whose sign
/// stands beside whatever it would click.
/// </summary>
public sealed class ClickableCatcher : Component
{
    /// <summary>Most of what turns up is small and shall stay in view.</summary>
    private static readonly Vector3 _beside = new(0.3f, -0.25f, 0);

    public required SceneObject glyph;

    /// <summary>Where things turn up.</summary>
    public required SceneObject clickables;
    public required FloatingClickableAnimationController floater;

    protected override void OnUpdate()
    {
        if (!InputModeManager.IsControllerMode || OpenPopups.Count > 0 || !ControllerInput.WentDown(ControllerAction.ClickSpecial))
            return;
        var target = FindTarget();
        if (target?.Get<ClickableItemController>() is { } clickable)
            clickable.OnControllerClick();
        else if (target != null)
            floater.OnClick();
    }

    protected override void OnLateUpdate()
    {
        var target = InputModeManager.IsControllerMode ? FindTarget() : null;
        glyph.Active = target != null;
        if (target != null)
            glyph.Position = target.Position + _beside;
    }

    private SceneObject? FindTarget()
    {
        foreach (var item in clickables.Children)
            if (item.IsActiveInScene)
                return item;
        return floater.Object.IsActiveInScene ? floater.Object : null;
    }
}
