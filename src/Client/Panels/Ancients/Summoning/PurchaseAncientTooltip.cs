using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Panels;

/// <summary>Explains an ancient that the player does not have yet.</summary>
public sealed class PurchaseAncientTooltip : Component
{
    public uint ancientId;

    /// <summary>The explanation stands beside this object, or over it on a phone: the other ancients stay in view.</summary>
    public SceneObject tooltipTarget = null!;

    protected override void OnStarted()
    {
        var pointer = Object.GetOrAdd<UIEventHandler>();
        if (Platform.IsDesktopDisplay())
            pointer.AddListener(UIEventType.MouseEnter, _ => Show()).AddListener(UIEventType.MouseExit, _ => Tooltip.Hide(null));
        else
            pointer.AddListener(UIEventType.LeftClick, _ => Show());
        // The ancient may have been selected before this component was there.
        if (InputModeManager.IsControllerMode && Stage.Selection.Current == Object)
            Show();
    }

    private void Show()
    {
        var ancient = Controllers.ancientsController.GetAncient(ancientId);
        string header = Controllers.ancientsController.GetAncientName(ancient), body = AncientTooltipText.GetOffer(ancientId);
        if (Platform.IsDesktopDisplay())
            Tooltip.ShowTooltip(header, body, tooltipTarget);
        else
            Tooltip.ShowTooltipAt(header, body, tooltipTarget, TooltipHorizontalPosition.Center, TooltipVerticalPosition.Match);
    }
}
