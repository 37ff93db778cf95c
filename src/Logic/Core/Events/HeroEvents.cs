/*
 * Announces changes to heroes, their gilds and their list entries to whoever subscribed, using
 * static EventWrapper chains that start with an empty handler. The hub changes no hero: the
 * arguments describe the change, and the code that raises the event is responsible for them.
 * Handlers outlive the screens that add them unless they are removed or EventHubs.Clear runs, so a
 * listener that goes away should unsubscribe.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Saves;

namespace Logic.Core;

/// <summary>Levels, gilds and list entries of the heroes.</summary>
public static class HeroEvents
{
    /// <summary>
    /// Gives both levels so that handlers can work out the step: 10 before and 35 after means 25
    /// levels. Nothing in the signature forces the second to be larger; 5 before and 3 after gives
    /// -2.
    /// </summary>
    public delegate void HeroLevelUpEventDelegate(HeroModel heroModel, long levelBefore, long levelAfter);
    /// <summary>
    /// The dictionary maps an unsigned key to an int, and is shared by all handlers of one raise,
    /// so treat it as read-only.
    /// </summary>
    public delegate void EpicHeroesGiftedDelegate(Dictionary<uint, int> heroes, double numPurchasedGildsRestored);
    public delegate void EpicHeroesPurchasedDelegate(Dictionary<uint, int> heroes);
    /// <summary>
    /// Takes the hero that lost the gild apart from the dictionary, so a display has to update
    /// both.
    /// </summary>
    public delegate void EpicHeroesRerolledDelegate(HeroModel degildedHero, Dictionary<uint, int> heroes);

    [AllowNull]
    public static HeroLevelUpEventDelegate HeroLeveledUp { get => _onLevelUpHero.value; set => _onLevelUpHero.value = value; }
    private static readonly EventWrapper<HeroLevelUpEventDelegate> _onLevelUpHero = new((_, _, _) => { });

    [AllowNull]
    public static HeroLevelUpEventDelegate HeroEpicLevelChanged { get => _onEpicLevelChanged.value; set => _onEpicLevelChanged.value = value; }
    /// <summary>
    /// Uses the delegate of HeroLeveledUp, but on its own chain. A handler subscribed to both
    /// cannot tell from its arguments which kind of level changed.
    /// </summary>
    private static readonly EventWrapper<HeroLevelUpEventDelegate> _onEpicLevelChanged = new((_, _, _) => { });

    [AllowNull]
    public static EpicHeroesGiftedDelegate EpicHeroesGiftsCollected { get => _onEpicHeroesGiftCollected.value; set => _onEpicHeroesGiftCollected.value = value; }
    private static readonly EventWrapper<EpicHeroesGiftedDelegate> _onEpicHeroesGiftCollected = new((_, _) => { });

    [AllowNull]
    public static EpicHeroesPurchasedDelegate EpicHeroesPurchased { get => _onEpicHeroesPurchased.value; set => _onEpicHeroesPurchased.value = value; }
    private static readonly EventWrapper<EpicHeroesPurchasedDelegate> _onEpicHeroesPurchased = new(_ => { });

    [AllowNull]
    public static EpicHeroesRerolledDelegate EpicHeroesRerolled { get => _onEpicHeroesRerolled.value; set => _onEpicHeroesRerolled.value = value; }
    private static readonly EventWrapper<EpicHeroesRerolledDelegate> _onEpicHeroesRerolled = new((_, _) => { });

    [AllowNull]
    public static HeroEventDelegate HeroEntryMinimized { get => _onMinimizeHeroEntry.value; set => _onMinimizeHeroEntry.value = value; }
    private static readonly EventWrapper<HeroEventDelegate> _onMinimizeHeroEntry = new(_ => { });

    [AllowNull]
    public static HeroEventDelegate HeroEntryMaximized { get => _onMaximizeHeroEntry.value; set => _onMaximizeHeroEntry.value = value; }
    private static readonly EventWrapper<HeroEventDelegate> _onMaximizeHeroEntry = new(_ => { });

    [AllowNull]
    public static HeroEventDelegate HeroOrangeFishRewardInitialized { get => _onHeroOrangeFishRewardInitialized.value; set => _onHeroOrangeFishRewardInitialized.value = value; }
    private static readonly EventWrapper<HeroEventDelegate> _onHeroOrangeFishRewardInitialized = new(_ => { });

    [AllowNull]
    public static HeroEventDelegate HeroOrangeFishRewardClaimed { get => _onHeroOrangeFishRewardClaimed.value; set => _onHeroOrangeFishRewardClaimed.value = value; }
    /// <summary>
    /// Has the same type as the initialized event and the two list entry events, so check which
    /// field a copied property uses.
    /// </summary>
    private static readonly EventWrapper<HeroEventDelegate> _onHeroOrangeFishRewardClaimed = new(_ => { });

    [AllowNull]
    public static Action RecalculateAllHeroLevelCosts { get => _onRecalculateAllHeroLevelCosts.value; set => _onRecalculateAllHeroLevelCosts.value = value; }
    /// <summary>
    /// A command without arguments: the costs are recalculated only if a subscriber does it, and
    /// all of them before the raise returns, unless a handler defers its work.
    /// </summary>
    private static readonly EventWrapper<Action> _onRecalculateAllHeroLevelCosts = new(() => { });
}
