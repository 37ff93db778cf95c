using Engine.Scenes;
using Logic.Core;

namespace Client.Ui;

/// <summary>Whether the player is placing autoclickers with a game controller, and what can be selected meanwhile.</summary>
public static class AutoclickerSelector
{
    private static Predicate<SceneObject>? _isTarget;

    public enum SelectorState
    {
        Inactive,
        ArrowSelection,
        MonsterSubSelection,
        HeroSubSelection,
        SkillSubSelection,
    }

    static AutoclickerSelector() => FreshProcess.OnReset(() => Enter(SelectorState.Inactive, null));

    public static SelectorState State { get; private set; }

    /// <summary>The next confirmed button gets an autoclicker instead of being pressed.</summary>
    public static bool isPlacingAutoclicker => State is SelectorState.HeroSubSelection or SelectorState.SkillSubSelection;

    public static bool isActive => State != SelectorState.Inactive;

    /// <summary>Whether the selection may go to the item. Popups can always be answered.</summary>
    public static bool Allows(SceneObject item) => _isTarget == null || OpenPopups.Count > 0
        ? item.Get<IgnoreControllerNavigation>() is not { Enabled: true }
        : _isTarget(item);

    /// <param name="isTarget">What the selection can go to; everything when left out.</param>
    public static void Enter(SelectorState state, Predicate<SceneObject>? isTarget) => (State, _isTarget) = (state, isTarget);
}
