using System.Numerics;
using Engine.Animation;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Ui;

/// <summary>A flash over what was just bought. It hides itself after a while.</summary>
public sealed class LevelUpAnimationController : Component
{
    public const string LEVEL_UP_1_TRIGGER = "LevelUp1";
    public const string LEVEL_UP_10_TRIGGER = "LevelUp10";
    public const string LEVEL_UP_25_TRIGGER = "LevelUp25";
    public const string LEVEL_UP_100_TRIGGER = "LevelUp100";

    private const float SecondsAwake = 5;
    private static readonly string[] _triggers = [LEVEL_UP_1_TRIGGER, LEVEL_UP_10_TRIGGER, LEVEL_UP_25_TRIGGER, LEVEL_UP_100_TRIGGER];

    private float _awakeTimer;
    private Animator _animator => field ??= Object.Require<Animator>();

    /// <summary>The flash is about to hide itself.</summary>
    public event Action<LevelUpAnimationController>? animationComplete;

    /// <param name="levelUpType">The larger the purchase, the higher: 1 to 4.</param>
    public void Play(uint levelUpType)
    {
        if (!Controllers.settingsController.AreLevelUpAnimationsEnabled())
            return;
        Object.LocalPosition = Vector3.Zero;
        _awakeTimer = SecondsAwake;
        Object.Active = true;
        ResetTriggers();
        _animator.SetTrigger(TriggerFor(levelUpType));
    }

    public void Hide() => Object.Active = false;

    protected override void OnUpdate()
    {
        _awakeTimer -= Time.Delta;
        if (_awakeTimer > 0)
            return;
        // The end is told before the flash is hidden: pools take back only what is active.
        animationComplete?.Invoke(this);
        Hide();
    }

    protected override void OnDisabled()
    {
        _awakeTimer = 0;
        ResetTriggers();
    }

    private static string TriggerFor(uint levelUpType) =>
        Platform.IsDesktopDisplay() && levelUpType is >= 1 and <= 4 ? _triggers[levelUpType - 1] : LEVEL_UP_1_TRIGGER;

    private void ResetTriggers()
    {
        foreach (string trigger in _triggers)
            _animator.ResetTrigger(trigger);
    }
}
