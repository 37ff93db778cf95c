/*
 * Tells listeners that damage values have changed. The events for damage per second and per click
 * hand over an amount, while the one for critical clicks is only a signal, after which listeners
 * fetch the value themselves.
 */
using System.Diagnostics.CodeAnalysis;

namespace Logic.Core;

/// <summary>Damage per second and per click, computed anew.</summary>
public static class DamageEvents
{
    /// <summary>
    /// Serves both amounts, so a handler shared between them can't tell which it got.
    /// </summary>
    public delegate void DamageAmountDelegate(BigNumber amountOfDamage);

    [AllowNull]
    public static DamageAmountDelegate DPSUpdated { get => _onDPSUpdated.value; set => _onDPSUpdated.value = value; }
    private static readonly EventWrapper<DamageAmountDelegate> _onDPSUpdated = new(_ => { });

    [AllowNull]
    public static DamageAmountDelegate ClickDamageUpdated { get => _onClickDamageUpdated.value; set => _onClickDamageUpdated.value = value; }
    private static readonly EventWrapper<DamageAmountDelegate> _onClickDamageUpdated = new(_ => { });

    [AllowNull]
    public static Action CritClickDamageChanged { get => _onCritClickDamageUpdated.value; set => _onCritClickDamageUpdated.value = value; }
    private static readonly EventWrapper<Action> _onCritClickDamageUpdated = new(() => { });
}
