/*
 * Saves the list of purchases, which is empty rather than null at first.
 */
namespace Logic.Persistence;

public sealed class PurchaseHistoryModel : Model
{
    [Saved] public List<PurchaseModel> purchases = [];
}
