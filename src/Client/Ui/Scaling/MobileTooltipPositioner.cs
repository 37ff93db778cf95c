using Engine.Scenes;

namespace Client.Ui;

/// <summary>Phone layout: tooltips of list entries stand at one place above the bottom panel.</summary>
public sealed class MobileTooltipPositioner : Component
{
    public SceneObject? bottomPanelTooltipTarget;

    protected override void OnCreated() =>
        HeroTooltip.ShowTooltip = AncientTooltip.ShowTooltip = OutsiderTooltip.ShowTooltip = MercenaryTooltip.ShowTooltip = Show;

    private void Show(string headerText, string bodyText, SceneObject? anchor) => Tooltip.ShowTooltipAt(
        headerText, bodyText, bottomPanelTooltipTarget, TooltipHorizontalPosition.Center, TooltipVerticalPosition.Above);
}
