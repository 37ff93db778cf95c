/*
 * Reports faults in the goods sold for rubies and in the orders sold for money. The public Check
 * tests premiumItems once, then calls the private Check for each store with the names of those
 * goods. That one loads the store's own order table and tests its fixed ids and the uniqueness of
 * its item ids, also against the goods.
 */
using Logic.Content;
using Logic.Machine;

namespace ContentCheck.Rules;

/// <summary>Goods for rubies, goods for money.</summary>
internal static class ShopRules
{
    /// <summary>
    /// Each name is the end of a table's name, so "IOS" leads to ordersIOS.json, and the spelling
    /// has to match the file.
    /// </summary>
    public static readonly string[] Stores = ["Amazon", "Android", "Desktop", "IOS"];

    private const int Bundles = 6;
    /// <summary>
    /// The id of an order, the one right after the bundles 1 to 6.
    /// </summary>
    private const uint Autotapper = 7;

    /// <summary>The goods that both shops ask for by name.</summary>
    private static readonly string[] _goods = ["1autoclicker", "2xdamage", "heropack1", "soulpack1", "3relics", "timelapse"];

    public static void Check(Findings findings)
    {
        var items = StaticData.GetAllData<PremiumItemData>();
        foreach (string name in _goods)
        {
            // Counting instead of asking whether one exists also catches a second record with the
            // same name.
            findings.Require(items.Count(item => item.internalName == name) == 1, "StaticData/premiumItems.json",
                $"there must be one record with the internalName {name}.");
        }
        findings.Require(StaticData.GetData<PremiumItemData>(4)?.internalName == "soulpack1", "premiumItems", 4, "must be soulpack1.");
        findings.Require(StaticData.GetData<PremiumItemData>(8)?.internalName == "timelapse", "premiumItems", 8, "must be timelapse.");
        foreach (var item in items)
        {
            // The count includes the item itself, so 1 means that no other item has this place.
            findings.Require(items.Count(other => other.mobileDisplayOrder == item.mobileDisplayOrder) == 1, "premiumItems", item.id,
                "mobileDisplayOrder must differ from that of all others.");
            // The pattern reads as "is 4 or is 8". Items without the placeholder pass whatever
            // their id.
            findings.Require(!item.description.Contains("%1%") || item.id is 4 or 8, "premiumItems", item.id, "only items 4 and 8 can show an amount.");
        }
        foreach (string store in Stores)
            Check(findings, store, [.. items.Select(item => item.internalName)]);
    }

    private static void Check(Findings findings, string store, string[] goods)
    {
        string table = "orders" + store;
        // All stores use the type OrderData with the same low ids, so each store gets a database
        // of its own and its orders don't mix with those of the next.
        var orders = new LocalStaticDatabase();
        orders.BuildTable<OrderData>(Platform.GetStaticDataJson(table + ".json")!, autoKey: false, null, liveOnly: true);
        foreach (uint id in ContentRules.Range(1, Bundles))
        {
            // An order that doesn't exist is null and matches no property pattern, so this one
            // condition covers absence, wrong type and amounts of 0.
            findings.Require(orders.GetData<OrderData>(id) is { purchaseType: "ruby", credits: > 0, priceUsdCents: > 0 }, table, id,
                $"orders 1 to {Bundles} are bundles of rubies, with credits and a price.");
        }
        findings.Require(orders.GetData<OrderData>(Autotapper)?.purchaseType == "autotapper", table, Autotapper, "must be the autotapper.");
        var all = orders.GetAllData<OrderData>();
        findings.Require(all.Any(order => order.itemId == "rubiespack240"), $"StaticData/{table}.json", "one itemId must be rubiespack240.");
        foreach (var order in all)
        {
            // The order counts itself, hence 1. The second half keeps an itemId from meaning both
            // an order and an item of premiumItems.
            findings.Require(all.Count(other => other.itemId == order.itemId) == 1 && !goods.Contains(order.itemId), table, order.id,
                $"the itemId {order.itemId} is taken; no other order and nothing in premiumItems.json may have it.");
        }
    }
}
