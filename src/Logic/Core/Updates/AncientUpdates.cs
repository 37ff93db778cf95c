/*
 * Turns game events into redraw bits for the list of ancients. The constructor subscribes, and the
 * handlers do no more than add bits to the inherited flag handler, so several events before a
 * redraw merge until the reader clears the entry. Events that name an ancient mark that entry
 * alone; the others mark the whole list.
 */
using Logic.Content;

namespace Logic.Core;

public sealed class AncientUpdates : RefreshTracker
{
    public const int UPDATE_NAME = 1;
    public const int UPDATE_LEVEL = 2;
    public const int UPDATE_COST = 4;
    public const int UPDATE_SIZE = 8;
    public const int REFRESH_ANCIENT = 1024;
    /// <summary>
    /// The low 24 bits, which take in REFRESH_ANCIENT and bits that have no name here.
    /// </summary>
    public const int UPDATE_ALL = 0xFFFFFF;

    public AncientUpdates() : base(new FlagHandler(StaticData.GetAllIDs<AncientData>()), UPDATE_ALL)
    {
        GameEvents.LanguageChanged += _ => _flagHandler.AddFlagsToAll(UPDATE_ALL);
        AncientEvents.AncientRespeced += () => _flagHandler.AddFlagsToAll(UPDATE_ALL);
        UserDataEvents.ToggleSortAncientsById += _ => _flagHandler.AddFlagsToAll(UPDATE_ALL);

        AncientEvents.AncientPurchased += ancient => _flagHandler.AddFlags(ancient.id, UPDATE_ALL);
        AncientEvents.AncientLeveledUp += ancient => _flagHandler.AddFlags(ancient.id, UPDATE_LEVEL | UPDATE_COST);
        AncientEvents.MaximizeAncientEntry += ancient => _flagHandler.AddFlags(ancient.id, UPDATE_SIZE);
        AncientEvents.MinimizeAncientEntry += ancient => _flagHandler.AddFlags(ancient.id, UPDATE_SIZE);

        OutsiderEvents.OutsiderLeveledUp += _ => _flagHandler.AddFlagsToAll(UPDATE_LEVEL | UPDATE_COST);
        GameEvents.AncientLevelScalingChanged += () => _flagHandler.AddFlagsToAll(UPDATE_LEVEL | UPDATE_COST);
        UserDataEvents.DisplayScientificNotationToggled += _ => _flagHandler.AddFlagsToAll(UPDATE_LEVEL | UPDATE_COST);
        UserDataEvents.HeroSoulsAmountChanged += _ => _flagHandler.AddFlagsToAll(UPDATE_COST);
        UserDataEvents.RestrictToNthLevelToggled += _ => _flagHandler.AddFlagsToAll(UPDATE_COST);

        ItemEvents.ItemUpgraded += _ => _flagHandler.AddFlagsToAll(UPDATE_LEVEL);
        // A move counts if either end is an equipment slot, because equipping and taking off both
        // matter. A move between two other slots marks nothing.
        ItemEvents.ItemMoved += (_, from, to) =>
        {
            if (IsEquipmentSlot(from) || IsEquipmentSlot(to))
                _flagHandler.AddFlagsToAll(UPDATE_LEVEL);
        };
    }
}
