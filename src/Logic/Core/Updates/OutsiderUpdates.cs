/*
 * Marks which parts of an outsider's entry need a redraw. Levelling an outsider marks the level
 * and cost of that entry, while changes of language, level scaling, ancient souls or the nth-level
 * restriction mark the whole list, mostly for the cost alone.
 */
using Logic.Content;

namespace Logic.Core;

public sealed class OutsiderUpdates : RefreshTracker
{
    public const int UPDATE_NAME = 1;
    public const int UPDATE_LEVEL = 2;
    public const int UPDATE_COST = 4;
    public const int REFRESH_OUTSIDER = 16;
    public const int UPDATE_ALL = 0xFFFFFF;

    public OutsiderUpdates() : base(new FlagHandler(StaticData.GetAllIDs<OutsiderData>()), UPDATE_ALL)
    {
        GameEvents.LanguageChanged += _ => _flagHandler.AddFlagsToAll(UPDATE_ALL);
        OutsiderEvents.OutsiderLeveledUp += outsider => _flagHandler.AddFlags(outsider.id, UPDATE_LEVEL | UPDATE_COST);
        GameEvents.OutsiderLevelScalingChanged += () => _flagHandler.AddFlagsToAll(UPDATE_COST);
        UserDataEvents.AncientSoulsAmountChanged += _ => _flagHandler.AddFlagsToAll(UPDATE_COST);
        UserDataEvents.RestrictToNthLevelToggled += _ => _flagHandler.AddFlagsToAll(UPDATE_COST);
    }
}
