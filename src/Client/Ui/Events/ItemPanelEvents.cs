/*
 * Announces through two static delegates that a relic was picked up or released, each time by the
 * id of a slot.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Ui;

/// <summary>A relic taken from its slot, and let go.</summary>
public static class ItemPanelEvents
{
    [AllowNull]
    public static ItemSlotDelegate PickupItem { get => _pickupItem.value; set => _pickupItem.value = value; }
    private static readonly EventWrapper<ItemSlotDelegate> _pickupItem = new(_ => { });

    /// <summary>
    /// Has the same type as PickupItem, so the compiler won't notice a handler on the wrong one.
    /// </summary>
    [AllowNull]
    public static ItemSlotDelegate ReleaseItem { get => _releaseItem.value; set => _releaseItem.value = value; }
    private static readonly EventWrapper<ItemSlotDelegate> _releaseItem = new(_ => { });
}
