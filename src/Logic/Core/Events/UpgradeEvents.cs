/*
 * Reports upgrades at two scales, a single change or many at once. The bulk delegates carry no
 * argument, so their listeners must read again all they show. Raising a bulk delegate does not
 * raise the single one, so a listener that must miss nothing subscribes to both.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Content;

namespace Logic.Core;

/// <summary>Upgrades bought, and the heroes they made stronger.</summary>
public static class UpgradeEvents
{
    public delegate void UpgradeEventDelegate(UpgradeData upgradeData);

    [AllowNull]
    public static UpgradeEventDelegate UpgradePurchased { get => _onUpgradePurchased.value; set => _onUpgradePurchased.value = value; }
    private static readonly EventWrapper<UpgradeEventDelegate> _onUpgradePurchased = new(_ => { });

    /// <summary>
    /// Lets a sender announce a batch with one call instead of one UpgradePurchased for each
    /// upgrade.
    /// </summary>
    [AllowNull]
    public static Action MultipleUpgradesPurchased { get => _onMultipleUpgradesPurchased.value; set => _onMultipleUpgradesPurchased.value = value; }
    private static readonly EventWrapper<Action> _onMultipleUpgradesPurchased = new(() => { });

    [AllowNull]
    public static HeroEventDelegate HeroUpgraded { get => _onHeroUpgraded.value; set => _onHeroUpgraded.value = value; }
    private static readonly EventWrapper<HeroEventDelegate> _onHeroUpgraded = new(_ => { });

    [AllowNull]
    public static Action AllHeroesUpgraded { get => _onAllHeroesUpgraded.value; set => _onAllHeroesUpgraded.value = value; }
    private static readonly EventWrapper<Action> _onAllHeroesUpgraded = new(() => { });
}
