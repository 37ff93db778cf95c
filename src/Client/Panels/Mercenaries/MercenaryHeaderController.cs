/*
 * Marks the mercenaries' news as checked in each update while the tab is open, and watches the
 * modifier keys. Only a change between held and released is passed on to PanelUpdates, so the rows
 * needn't redo their dismiss buttons in every frame.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>Whoever opens the mercenaries has seen their news. Held keys show how to send them away.</summary>
public sealed class MercenaryHeaderController : PanelController
{
    private bool _buttonPressed;

    /// <summary>
    /// Null when there is no row to enter.
    /// </summary>
    public override SceneObject? FirstStop => Object.GetInChildren<MercenaryEntryController>()?.FirstStop;

    protected override void OnEnabled() => Controllers.userDataController.LogClickOnMercenaryTab();

    protected override void OnUpdate()
    {
        Controllers.mercenaryController.MarkUpdatesAsChecked();
        bool isPressed = InputChecker.isShiftDown || InputChecker.isControlDown || ControllerInput.IsHeld(ControllerAction.Modifier);
        if (isPressed == _buttonPressed)
            return;
        _buttonPressed = isPressed;
        PanelUpdates.mercenaries.UpdateDismissButton();
    }
}
