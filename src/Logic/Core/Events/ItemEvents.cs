/*
 * Announces changes to relics through static delegates, so the code that makes a change need not
 * know who listens. Each property reads and writes the `value` of a private EventWrapper that is
 * created with a do-nothing handler, so it can be invoked before anyone has subscribed. These are
 * properties and not C# events: outside code can invoke them, and a plain = replaces the handlers
 * that += has gathered.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Saves;

namespace Logic.Core;

/// <summary>Relics found, worn, upgraded and salvaged.</summary>
public static class ItemEvents
{
    public delegate void ItemEventDelegate(ItemModel itemModel);
    /// <summary>
    /// Passes the slot beside the model, so a handler need not work out where the relic was.
    /// </summary>
    public delegate void ItemSalvageEventDelegate(ItemModel itemModel, int slot);
    /// <summary>
    /// Handlers of one call share the same array instance, so a change one of them makes to it is
    /// seen by the next.
    /// </summary>
    public delegate void ItemArrayEventDelegate(ItemModel[] itemModel);
    /// <summary>
    /// Both slots are ints, so a handler that swaps them still compiles; the order is from, then
    /// to.
    /// </summary>
    public delegate void ItemMoveEventDelegate(ItemModel itemModel, int fromSlot, int toSlot);

    /// <summary>
    /// The setter takes null because -= yields null when it removes the last handler in the list.
    /// </summary>
    [AllowNull]
    public static ItemSalvageEventDelegate ItemSalvaged { get => _onItemSalvaged.value; set => _onItemSalvaged.value = value; }
    /// <summary>
    /// Readonly fixes the wrapper and not its handlers: subscribing replaces the delegate held
    /// inside it.
    /// </summary>
    private static readonly EventWrapper<ItemSalvageEventDelegate> _onItemSalvaged = new((_, _) => { });

    [AllowNull]
    public static ItemEventDelegate ItemAdded { get => _onItemAdded.value; set => _onItemAdded.value = value; }
    private static readonly EventWrapper<ItemEventDelegate> _onItemAdded = new(_ => { });

    [AllowNull]
    public static ItemEventDelegate ItemUpgraded { get => _onItemUpgraded.value; set => _onItemUpgraded.value = value; }
    private static readonly EventWrapper<ItemEventDelegate> _onItemUpgraded = new(_ => { });

    [AllowNull]
    public static ItemEventDelegate AscensionItemRewarded { get => _onAscensionItemRewarded.value; set => _onAscensionItemRewarded.value = value; }
    private static readonly EventWrapper<ItemEventDelegate> _onAscensionItemRewarded = new(_ => { });

    [AllowNull]
    public static LongEventDelegate SalvagePointAmountChanged { get => _onSalvagePointsChanged.value; set => _onSalvagePointsChanged.value = value; }
    private static readonly EventWrapper<LongEventDelegate> _onSalvagePointsChanged = new(_ => { });

    [AllowNull]
    public static ItemMoveEventDelegate ItemMoved { get => _onItemMoved.value; set => _onItemMoved.value = value; }
    private static readonly EventWrapper<ItemMoveEventDelegate> _onItemMoved = new((_, _, _) => { });

    /// <summary>
    /// Names no relics, so a handler has to read again whatever it shows of them.
    /// </summary>
    [AllowNull]
    public static Action AllJunkSalvaged { get => _onAllJunkSalvaged.value; set => _onAllJunkSalvaged.value = value; }
    private static readonly EventWrapper<Action> _onAllJunkSalvaged = new(() => { });

    [AllowNull]
    public static ItemArrayEventDelegate ItemsPurchased { get => _onItemsPurchased.value; set => _onItemsPurchased.value = value; }
    private static readonly EventWrapper<ItemArrayEventDelegate> _onItemsPurchased = new(_ => { });

    [AllowNull]
    public static ItemEventDelegate ItemNoLongerNew { get => _onItemNoLongerNew.value; set => _onItemNoLongerNew.value = value; }
    private static readonly EventWrapper<ItemEventDelegate> _onItemNoLongerNew = new(_ => { });
}
