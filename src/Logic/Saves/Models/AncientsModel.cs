/*
 * The ancients by id, with the generator and counters of their rerolls.
 * UserDataModel.TakeIdsFromKeys copies each key into its record.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class AncientsModel : Model
{
    [Saved] public uint numPurchased;
    [Saved] public Random ancientsRoller = new();
    [Saved] public BigNumber numRerolls;
    [Saved] public BigNumber rerollSoulsSpent;
    [Saved] public Dictionary<uint, uint> artificiallyRaisedAncients = [];
    [Saved] public Dictionary<uint, AncientModel> ancients = [];
}
