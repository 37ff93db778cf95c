using Client.Panels;
using Client.Ui;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>What a game controller has buttons of its own for: hitting the monster, and turning over the tabs.</summary>
public sealed class ControllerHud : Component
{
    public required MonsterHitController monster;
    public required MainPanelController panel;

    protected override void OnUpdate()
    {
        if (!InputModeManager.IsControllerMode || OpenPopups.Count > 0 || AutoclickerSelector.isActive)
            return;
        if (ControllerInput.WentDown(ControllerAction.ClickMonster))
            monster.OnControllerClick();
        if (ControllerInput.WentDown(ControllerAction.PreviousTab))
            panel.ShowNeighbour(-1);
        if (ControllerInput.WentDown(ControllerAction.NextTab))
            panel.ShowNeighbour(1);
    }
}
