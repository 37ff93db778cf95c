/*
 * Shows or hides the row of skills and passes digit keys on to its buttons. Once the controllers
 * are initialized it looks for a learnt skill and, while there is none, keeps looking from
 * OnUpdate; zone changes switch the whole object on and off.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>The row of skills: there as soon as the player has learnt one, and fired by the keys 1 to 9.</summary>
public sealed class SkillBarController : Component
{
    private const float SecondsUntilFirstLook = 0.1f;

    private float _delay;
    private bool _checkForSkills;
    private bool _canAccessSkills;

    public SceneObject skillBar = null!;

    /// <summary>The first button answers the key 1, and so on.</summary>
    public SkillButtonController[] buttons = [];

    protected override void OnStarted()
    {
        ZoneEvents.ZoneChanged += OnZoneChanged;
        Controllers.AddInitListener(OnControllersInitialized, invokeIfAlreadyInitialized: true);
    }

    protected override void OnDestroyed()
    {
        ZoneEvents.ZoneChanged -= OnZoneChanged;
        Controllers.RemoveInitListener(OnControllersInitialized);
    }

    protected override void OnUpdate()
    {
        if (_checkForSkills)
        {
            // The delay is not reset after a failed look, so once 0.1 seconds have passed the
            // check runs on every update until a skill is found.
            _delay += Time.Delta;
            if (_delay >= SecondsUntilFirstLook)
                UpdateVisibility();
        }
        if (_canAccessSkills)
            FireByKeys();
    }

    private void FireByKeys()
    {
        for (int i = 0; i < buttons.Length; i++)
            if (InputChecker.IsDigitDown(i + 1))
                buttons[i].Activate();
    }

    private void UpdateVisibility()
    {
        skillBar.Active = Controllers.skillsController.HasAnySkills();
        _checkForSkills = !skillBar.Active;
    }

    private void OnControllersInitialized()
    {
        _delay = 0;
        UpdateVisibility();
    }

    /// <summary>
    /// The subscription lasts until OnDestroyed and not just until the object is disabled, so the
    /// next normal zone can bring the bar back.
    /// </summary>
    private void OnZoneChanged(ZoneModel zone) => Object.Active = _canAccessSkills = zone.isNormalZone;
}
