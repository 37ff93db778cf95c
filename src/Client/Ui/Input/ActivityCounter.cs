/*
 * Compares input and pointer position in each frame once the game has started, and reports
 * activity to the user data controller, with true only for a pointer press.
 */
using System.Numerics;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Ui;

/// <summary>Notes when the player was last seen to do something.</summary>
public sealed class ActivityCounter : Component
{
    /// <summary>
    /// Compared with a squared distance, so it stands for a movement of 0.00001.
    /// </summary>
    private const float SmallestWay = 1e-10f;

    private Vector2 _prevMousePos;

    protected override void OnUpdate()
    {
        if (!Game.Instance.started)
            return;
        var mouse = Stage.Pointer.Screen;
        if (Stage.Pointer.WentDown())
            Controllers.userDataController.UpdateActiveTime(true);
        else if (Stage.Keyboard.WentAnyDown || ControllerInput.IsTouched
            || Platform.IsDesktopDisplay() && Vector2.DistanceSquared(mouse, _prevMousePos) >= SmallestWay)
            Controllers.userDataController.UpdateActiveTime(false);
        _prevMousePos = mouse;
    }
}
