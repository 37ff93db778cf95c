using Logic.Gameplay;

namespace Logic.Core;

/// <summary>
/// Remembers for each entry of a list which of its parts have changed. Whoever draws the entry reads the bits,
/// redraws these parts and clears them. Made once, after the content has loaded.
/// </summary>
public abstract class RefreshTracker
{
    private protected readonly FlagHandler _flagHandler;

    /// <param name="everything">The bits that draw an entry in full, as it must be once there are new controllers.</param>
    private protected RefreshTracker(FlagHandler flagHandler, int everything)
    {
        _flagHandler = flagHandler;
        Controllers.AddInitListener(() => _flagHandler.AddFlagsToAll(everything), true);
    }

    public int GetUpdates(int id) => _flagHandler.GetFlags(id);
    public void ClearUpdates(int id) => _flagHandler.ClearFlags(id);

    /// <summary>Whether a relic works from this slot; a relic without a slot has a number below 1.</summary>
    private protected static bool IsEquipmentSlot(int slot) =>
        slot >= 1 && Controllers.itemsController.IsEquipmentSlot(slot);
}
