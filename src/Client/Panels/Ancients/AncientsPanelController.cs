using Logic.Gameplay;

namespace Client.Panels;

/// <summary>Remembers that the player has found the ancients.</summary>
public sealed class AncientsPanelController : PanelController
{
    protected override void OnEnabled() => Controllers.userDataController.LogClickOnAncientsTab();
}
