/*
 * Links the code that spawns and pays out bonus objects with the code that shows them. Some events
 * ask for something, such as spawning a clickable or removing them all, and others report what has
 * happened, such as a floater clicked or a reward granted. Each has a static wrapper of its own,
 * and no order between them is enforced here. A handler that throws stops those added after it,
 * and the exception reaches the code that raised the event.
 */
using System.Diagnostics.CodeAnalysis;

namespace Logic.Core;

/// <summary>The bonus objects and the floater: come, clicked, gone, paid out.</summary>
public static class ClickableEvents
{
    public delegate void SpawnClickableDelegate(uint clickableId);
    /// <summary>
    /// This is a delegate type, not a method, though its name reads like one. Rubies are counted in
    /// a long, while gold goes out as a BigNumber.
    /// </summary>
    public delegate void CollectRubiesFromClickable(long numRubies);

    [AllowNull]
    public static CollectRubiesFromClickable ClickableRewardedRubies { get => _onClickableRewardedRubies.value; set => _onClickableRewardedRubies.value = value; }
    private static readonly EventWrapper<CollectRubiesFromClickable> _onClickableRewardedRubies = new(_ => { });

    /// <summary>Carries the gold granted.</summary>
    [AllowNull]
    public static Action<BigNumber> ClickableRewardGranted { get => _onClickableRewardedGranted.value; set => _onClickableRewardedGranted.value = value; }
    /// <summary>
    /// BigNumber is a struct passed by value, so a handler that normalises or changes its argument
    /// leaves the other handlers' amount alone.
    /// </summary>
    private static readonly EventWrapper<Action<BigNumber>> _onClickableRewardedGranted = new(_ => { });

    /// <summary>
    /// The only spawn event with an id; those for the minigame and the promo clickable stand for
    /// one kind each.
    /// </summary>
    [AllowNull]
    public static SpawnClickableDelegate SpawnClickable { get => _onSpawnClickable.value; set => _onSpawnClickable.value = value; }
    private static readonly EventWrapper<SpawnClickableDelegate> _onSpawnClickable = new(_ => { });

    [AllowNull]
    public static Action SpawnMinigameClickable { get => _onSpawnMinigameClickable.value; set => _onSpawnMinigameClickable.value = value; }
    private static readonly EventWrapper<Action> _onSpawnMinigameClickable = new(() => { });

    [AllowNull]
    public static Action SpawnPromoClickable { get => _onSpawnPromoClickable.value; set => _onSpawnPromoClickable.value = value; }
    private static readonly EventWrapper<Action> _onSpawnPromoClickable = new(() => { });

    [AllowNull]
    public static Action PromoClickableRewarded { get => _onPromoClickableRewarded.value; set => _onPromoClickableRewarded.value = value; }
    private static readonly EventWrapper<Action> _onPromoClickableRewarded = new(() => { });

    [AllowNull]
    public static Action RemoveAllClickables { get => _onRemoveAllClickables.value; set => _onRemoveAllClickables.value = value; }
    private static readonly EventWrapper<Action> _onRemoveAllClickables = new(() => { });

    /// <summary>
    /// Passes neither floater nor reason, so a listener learns only that nothing was paid.
    /// </summary>
    [AllowNull]
    public static Action NoRewardFromFloater { get => _onNoRewardFromFloater.value; set => _onNoRewardFromFloater.value = value; }
    private static readonly EventWrapper<Action> _onNoRewardFromFloater = new(() => { });

    [AllowNull]
    public static Action FloaterSpawned { get => _onFloaterSpawned.value; set => _onFloaterSpawned.value = value; }
    private static readonly EventWrapper<Action> _onFloaterSpawned = new(() => { });

    [AllowNull]
    public static Action FloaterRemoved { get => _onFloaterRemoved.value; set => _onFloaterRemoved.value = value; }
    private static readonly EventWrapper<Action> _onFloaterRemoved = new(() => { });

    [AllowNull]
    public static Action FloaterClicked { get => _onFloaterClicked.value; set => _onFloaterClicked.value = value; }
    private static readonly EventWrapper<Action> _onFloaterClicked = new(() => { });
}
