/*
 * The player's purchases as a list, in the order they were added.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class PurchaseHistoryModel : Model
{
    [Saved] public List<PurchaseModel> purchases = [];
}
