using Client.Panels;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>What a game controller has buttons of its own for: hitting the monster, turning over the tabs, and travelling.</summary>
public sealed class ControllerHud : Component
{
    /// <summary>In a new world the heroes of the old one still stand in their list for a moment.</summary>
    private const int FramesToWait = 5;

    private bool _hasBegun;
    private int _framesUntilBegin;

    public required MonsterHitController monster;
    public required MainPanelController panel;
    public required ZoneSelectorUIController zones;

    protected override void OnCreated() => Controllers.AddInitListener(BeginAnew, invokeIfAlreadyInitialized: false);
    protected override void OnDestroyed() => Controllers.RemoveInitListener(BeginAnew);

    protected override void OnUpdate()
    {
        if (!_hasBegun && OpenPopups.Count == 0 && --_framesUntilBegin < 0)
            Begin();
        if (!InputModeManager.IsControllerMode || OpenPopups.Count > 0 || AutoclickerSelector.isActive)
            return;
        if (ControllerInput.WentDown(ControllerAction.ClickMonster))
        {
            monster.OnControllerClick();
            Tooltip.Hide(null); // The selection stays, and its tooltip would lie over the fight.
        }
        if (ControllerInput.WentDown(ControllerAction.PreviousTab))
            TurnOver(-1);
        if (ControllerInput.WentDown(ControllerAction.NextTab))
            TurnOver(1);
        if (zones.Object.IsActiveInScene && ControllerInput.WentDown(ControllerAction.PreviousZone))
            zones.NavLeftAndSelect();
        if (zones.Object.IsActiveInScene && ControllerInput.WentDown(ControllerAction.NextZone))
            zones.NavRightAndSelect();
        LeadIntoPanel();
    }

    private void BeginAnew() => (_hasBegun, _framesUntilBegin) = (false, _hasBegun ? FramesToWait : 0);

    /// <summary>The first thing to do in every world is to hire somebody.</summary>
    private void Begin()
    {
        var first = panel.FindFirstButton();
        _hasBegun = first != null;
        if (_hasBegun && InputModeManager.IsControllerMode)
            Stage.Selection.Select(first);
    }

    private void TurnOver(int step)
    {
        panel.ShowNeighbour(step);
        Stage.Selection.Select(panel.OpenTab);
    }

    /// <summary>From the open tab, down goes to what one most likely wants of its panel.</summary>
    private void LeadIntoPanel()
    {
        if (panel.OpenTab is { } tab && tab == Stage.Selection.Current)
            tab.GetOrAdd<NavLinks>().Down = panel.FindFirstButton();
    }
}
