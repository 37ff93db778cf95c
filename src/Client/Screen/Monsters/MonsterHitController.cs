/*
 * Turns presses on the monster into user clicks or placed autoclickers, and keeps the shown number
 * of autoclickers in step with the real count. OnStarted picks the event that leads to
 * OnLeftClick, which places an autoclicker in controller mode and otherwise fires Click in the
 * game's input context. OnUpdate does nothing until Controllers is initialized; then it redraws
 * the number when it has changed. On mobile displays it also watches the start time that
 * OnLeftClick stores, to tell a long press from a tap.
 */
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>The area that the player clicks to hit the monster. Autoclickers are dropped on it, too.</summary>
public sealed class MonsterHitController : Component
{
    private const float LongPressSeconds = 0.75f;
    private const float NoPress = -1;

    /// <summary>Where the autoclickers of the monster are shown.</summary>
    public SceneObject autoclickHolder = null!;

    /// <summary>
    /// The count last shown. -1 matches no real count, so the next frame draws anew, even for 0.
    /// </summary>
    private long _numAutoZararids = -1;
    /// <summary>
    /// Real time when the press began. Both 0, before the first press, and NoPress fail the test
    /// for &gt; 0 in CheckLongPress.
    /// </summary>
    private float _clickStart;
    private AutoclickTarget _autoclickTarget = null!;

    public bool IsMouseWithinBounds()
    {
        var pointer = Stage.Pointer.World;
        return Object.Box.Contains(new(pointer.X, pointer.Y));
    }

    /// <summary>Places one autoclicker, or with Shift all that are free.</summary>
    public bool AddAutoclicker()
    {
        var zone = Game.Instance.currentZone;
        return InputChecker.isShiftDown
            ? Controllers.autoClickController.AddRemainingAutoclickersToMonster(zone)
            : Controllers.autoClickController.AddAutoclickerToMonster(zone);
    }

    public void OnLeftClick(UIEvent uiEvent)
    {
        if (InputModeManager.IsControllerMode)
        {
            // The monster can be selected only to place autoclickers.
            AddAutoclicker();
            return;
        }
        InputContext.FireAction(GameContext.GAME, Click);
        _clickStart = (float)Time.RealNow;
    }

    /// <summary>A game controller hits the monster.</summary>
    public void OnControllerClick() => InputContext.FireAction(GameContext.GAME, Click);

    protected override void OnStarted()
    {
        Object.GetOrAdd<UIEventHandler>().AddListener(Platform.IsDesktopDisplay() ? UIEventType.LeftClick : UIEventType.LeftButtonDown, OnLeftClick);
        UIFuncs.ShowFingerCursorOnMouseOver(this);

        // The target must exist before the minigame events are hooked up, since their handlers use
        // it.
        _autoclickTarget = autoclickHolder.Add<AutoclickTarget>()
            .SetAddCallback(() => AddAutoclicker())
            .SetRemoveCallback(() => Controllers.autoClickController.RemoveAutoclickerFromMonster(Game.Instance.currentZone));
        _autoclickTarget.processMouseEvents = false;
        _autoclickTarget.isTargetForMonster = true;

        MinigameEvents.MinigameStarted += OnMinigameStarted;
        MinigameEvents.MinigameEnded += OnMinigameEnded;
        Controllers.AddInitListener(CountAnew, invokeIfAlreadyInitialized: true);
    }

    protected override void OnDestroyed()
    {
        MinigameEvents.MinigameStarted -= OnMinigameStarted;
        MinigameEvents.MinigameEnded -= OnMinigameEnded;
        Controllers.RemoveInitListener(CountAnew);
    }

    protected override void OnUpdate()
    {
        if (!Controllers.initialized)
            return;
        ShowAutoclickers();
        if (Platform.IsMobileDisplay())
            CheckLongPress();
    }

    private void OnMinigameStarted() => _autoclickTarget.ToggleAutoclicker(false);
    private void OnMinigameEnded() => _autoclickTarget.ToggleAutoclicker(true);
    private void CountAnew() => _numAutoZararids = -1;

    private void Click()
    {
        // With C held, a placed autoclicker replaces the hit. If AddAutoclicker returns false, the
        // press still counts as an ordinary click.
        if (InputChecker.isCDown && AddAutoclicker())
            return;
        Controllers.clickCounter.AddUserClick(Game.Instance.currentZone, 1);
    }

    private void ShowAutoclickers()
    {
        long count = Controllers.autoClickController.NumAutoclickersOnMonster();
        if (count == _numAutoZararids)
            return;
        _numAutoZararids = count;
        // Only the display follows the count here. The remove callback from OnStarted would ask
        // the controller to take an autoclicker off the monster.
        if (count <= 0)
            _autoclickTarget.RemoveAutoclicker(invokeCallback: false);
        else
            _autoclickTarget.ShowAutoclicker(count);
    }

    /// <summary>
    /// A press begun at 10 s and still held places all free autoclickers in the first frame after
    /// 10.75 s. The start is then cleared, so one press does this once. Letting go, an open popup
    /// or a minigame zone cancels it.
    /// </summary>
    private void CheckLongPress()
    {
        var zone = Game.Instance.currentZone;
        if (OpenPopups.Count > 0 || !Stage.Pointer.IsHeld(PointerButton.Left) || zone.isMiniGameZone)
            _clickStart = NoPress;
        else if (_clickStart > 0 && Time.RealNow - _clickStart > LongPressSeconds)
        {
            _clickStart = NoPress;
            Controllers.autoClickController.AddRemainingAutoclickersToMonster(zone);
        }
    }
}
