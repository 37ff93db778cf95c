/*
 * Hands clicks on the floater to the rules and plays its animation. OnClick doesn't animate by
 * itself: the flinch comes when FloaterClicked is raised. Rest returns to idle and sets the speed
 * after initialization, on enabling and when the setting is toggled.
 */
using Engine.Animation;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>The floater bobs along and flinches when it is clicked.</summary>
public sealed class FloatingClickableAnimationController : Component
{
    internal const string Idle = "idle", Clicked = "MonsterClicked";

    public Animator _animator = null!;

    public void OnClick() => Controllers.clickablesController.HandleFloaterClicked();

    protected override void OnCreated()
    {
        ClickableEvents.FloaterClicked += Flinch;
        UserDataEvents.AnimatedMonstersToggled += OnToggled;
        Controllers.AddInitListener(Rest, invokeIfAlreadyInitialized: true);
    }

    protected override void OnEnabled()
    {
        // The settings can't be asked before initialization; until then the init listener takes
        // care of Rest.
        if (Controllers.initialized)
            Rest();
    }

    protected override void OnDestroyed()
    {
        ClickableEvents.FloaterClicked -= Flinch;
        UserDataEvents.AnimatedMonstersToggled -= OnToggled;
        Controllers.RemoveInitListener(Rest);
    }

    private void Rest()
    {
        // A flinch still waiting from before would otherwise play right after the return to idle.
        _animator.ResetTrigger(Clicked);
        if (Object.IsActiveInScene)
            _animator.Play(Idle);
        // Speed 0 freezes the floater in its pose when animated monsters are off.
        _animator.Speed = Controllers.settingsController.AreAnimatedMonstersEnabled() ? 1 : 0;
    }

    private void Flinch()
    {
        if (Controllers.settingsController.AreAnimatedMonstersEnabled())
            _animator.SetTrigger(Clicked);
    }

    private void OnToggled(bool isOn) => Rest();
}
