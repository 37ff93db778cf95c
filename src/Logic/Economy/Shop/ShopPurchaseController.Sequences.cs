/*
 * Keeps the orders in which the shop's six entries can stand, each a permutation of the indices 0
 * to 5 under a string key. The controller's constructor fills the shared static table through
 * SetShopItemSequence, and the lookups read whatever table is current.
 */
using Logic.Core;
using Logic.Machine;

namespace Logic.Economy;

/// <summary>Ways to order the six entries of the shop.</summary>
public sealed partial class ShopPurchaseController
{
    public static Dictionary<string, List<int>> itemSequences { get; private set; } = [];

    static ShopPurchaseController() => FreshProcess.OnReset(() => itemSequences = []);

    /// <summary>
    /// Replaces the whole table, so the same key differs by display: "1" starts with entry 0 on a
    /// mobile one and with entry 2 elsewhere.
    /// </summary>
    public static Dictionary<string, List<int>> SetShopItemSequence() => itemSequences = Platform.IsMobileDisplay()
        ? new()
        {
            ["1"] = [0, 1, 4, 2, 3, 5],
            ["2"] = [0, 1, 3, 2, 4, 5],
            ["3"] = [2, 4, 1, 0, 5, 3],
        }
        : new()
        {
            ["1"] = [2, 3, 4, 0, 1, 5],
            ["2"] = [1, 0, 3, 2, 4, 5],
            ["3"] = [0, 1, 3, 2, 4, 5],
        };

    /// <returns>An empty pair for an unknown key.</returns>
    public static KeyValuePair<string, List<int>> GetShopItemSequence(string selectedSequence) =>
        itemSequences.TryGetValue(selectedSequence, out var sequence) ? new(selectedSequence, sequence) : default;

    public static string[] GetShopItemKeys() => [.. itemSequences.Keys];
}
