/*
 * Carries news about ancients from the game's rules to whoever listens, through one static wrapper
 * for each event. Subscribing reads the current delegate, combines it with the new handler and
 * writes the result back, so two threads doing this at once can lose a handler. The static
 * wrappers keep subscribers alive until they are removed.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Saves;

namespace Logic.Core;

/// <summary>Ancients summoned, levelled and given back, and their list entries.</summary>
public static class AncientEvents
{
    /// <summary>
    /// Shared by four of the events, so one handler can serve several of them but can't tell from
    /// its argument which one was raised.
    /// </summary>
    public delegate void AncientEventDelegate(AncientModel ancientModel);

    [AllowNull]
    public static AncientEventDelegate AncientLeveledUp { get => _onAncientLeveledUp.value; set => _onAncientLeveledUp.value = value; }
    private static readonly EventWrapper<AncientEventDelegate> _onAncientLeveledUp = new(_ => { });

    [AllowNull]
    public static AncientEventDelegate AncientPurchased { get => _onAncientPurchased.value; set => _onAncientPurchased.value = value; }
    private static readonly EventWrapper<AncientEventDelegate> _onAncientPurchased = new(_ => { });

    [AllowNull]
    public static AncientEventDelegate MinimizeAncientEntry { get => _onMinimizeAncientEntry.value; set => _onMinimizeAncientEntry.value = value; }
    private static readonly EventWrapper<AncientEventDelegate> _onMinimizeAncientEntry = new(_ => { });

    [AllowNull]
    public static AncientEventDelegate MaximizeAncientEntry { get => _onMaximizeAncientEntry.value; set => _onMaximizeAncientEntry.value = value; }
    private static readonly EventWrapper<AncientEventDelegate> _onMaximizeAncientEntry = new(_ => { });

    /// <summary>
    /// Carries no model, unlike the others: listeners have to look up for themselves what changed.
    /// </summary>
    [AllowNull]
    public static Action AncientRespeced { get => _onAncientsRespeced.value; set => _onAncientsRespeced.value = value; }
    private static readonly EventWrapper<Action> _onAncientsRespeced = new(() => { });
}
