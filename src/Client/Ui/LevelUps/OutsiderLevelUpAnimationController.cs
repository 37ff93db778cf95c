/*
 * Starts one of six animations by its trigger and destroys its own object once the animator has
 * run past the end. Play and PlayMulti both go through PlayAnim, which wakes the object; OnUpdate
 * then waits for the end.
 */
using Engine.Animation;
using Engine.Scenes;

namespace Client.Ui;

/// <summary>Shows once how an outsider grows, and is gone.</summary>
public sealed class OutsiderLevelUpAnimationController : Component
{
    public const string ALT_1_TRIGGER = "Alt1";
    public const string ALT_2_TRIGGER = "Alt2";
    public const string ALT_3_TRIGGER = "Alt3";
    public const string ALT_4_TRIGGER = "Alt4";
    public const string ALT_5_TRIGGER = "Alt5";
    public const string MULTI_TRIGGER = "Multi";

    /// <summary>
    /// Play takes its trigger from here by position: alt is clamped to 1 to 5 and lowered by one,
    /// so 0 gives "Alt1" and 9 gives "Alt5". The Multi trigger must therefore stay behind those
    /// five.
    /// </summary>
    private static readonly string[] _triggers = [ALT_1_TRIGGER, ALT_2_TRIGGER, ALT_3_TRIGGER, ALT_4_TRIGGER, ALT_5_TRIGGER, MULTI_TRIGGER];

    private Animator _animator => field ??= Object.Require<Animator>();
    private bool _finished;

    /// <param name="alt">Which of the five ways.</param>
    public void Play(int alt) => PlayAnim(_triggers[Math.Clamp(alt, 1, 5) - 1]);

    /// <summary>Shows several levels at once.</summary>
    public void PlayMulti() => PlayAnim(MULTI_TRIGGER);

    protected override void OnUpdate()
    {
        if (_finished || _animator.NormalizedTime <= 1)
            return;
        // Set before the object is destroyed, so that a further update does not ask for it again.
        _finished = true;
        Object.Destroy();
    }

    private void PlayAnim(string trigger)
    {
        Object.Active = true;
        _finished = false;
        // A trigger still waiting from an earlier call would otherwise compete with the new one.
        foreach (string other in _triggers)
            _animator.ResetTrigger(other);
        _animator.SetTrigger(trigger);
    }
}
