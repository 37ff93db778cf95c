/*
 * Turns an item id and an amount into goods for the player. ConsumeItem starts a PurchaseResult,
 * lets FindGrant choose a delegate and runs it; the delegate acts through the other controllers
 * and may fill in the result. GetRoomFor answers separately how many of an item are of use.
 * ConsumeItem does not ask it, so a caller who wants that limit kept must do so beforehand.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Logic.Economy;

/// <summary>What each item of the shop brings.</summary>
public sealed partial class ShopPurchaseController
{
    private const int FasterRespawnsInPack = 100_000;

    /// <param name="dispatchEvents">Whether gilds and relics are announced; the goods of an offer are shown together.</param>
    private delegate void Grant(ref PurchaseResult result, int amount, bool dispatchEvents);

    /// <summary>
    /// PurchaseResult is a struct, so grants take it by ref; changes to a copy would be lost. Packs
    /// multiply the amount: 2 of heropack1 ask for 6 gilded heroes.
    /// </summary>
    private static readonly Dictionary<string, Grant> _goods = new()
    {
        [IAPItemIds.RUBIES] = GrantRubies,
        [RubyItemIds.HIRE_MERCENARY] = HireMercenaries,
        [RubyItemIds.GILDED_HERO_X_1] = (ref result, amount, events) => result.GrantGildedHeroes(amount, events),
        [RubyItemIds.HERO_PACK_1] = (ref result, amount, events) => result.GrantGildedHeroes(3 * amount, events),
        [RubyItemIds.RELIC_X_1] = (ref result, amount, events) => result.GrantRelics(amount, events),
        [RubyItemIds.RELICS_X_3] = (ref result, amount, events) => result.GrantRelics(3 * amount, events),
        [RubyItemIds.TITAN_FIGHT] = (ref _, _, _) => Controllers.guildController.GetAnotherRaid(),
        [RubyItemIds.AUTOZARARID_2] = (ref _, amount, _) => Controllers.autoClickController.PurchaseAutoclickers(amount),
        [RubyItemIds.HERO_SOUL_X_1] = GrantHeroSouls,
        [RubyItemIds.SOUL_PACK_1] = GrantQuickAscensions,
        [RubyItemIds.DAMAGE_X_2] = GrantDoubleDamage,
        [RubyItemIds.TIMELAPSE] = (ref result, hours, _) => result.HandleTimelapse(hours),
        [RubyItemIds.TIMELAPSE_8_HRS] = (ref result, amount, _) => result.HandleTimelapse(8 * amount),
        [RubyItemIds.TIMELAPSE_24_HRS] = (ref result, amount, _) => result.HandleTimelapse(24 * amount),
        [RubyItemIds.TIMELAPSE_48_HRS] = (ref result, amount, _) => result.HandleTimelapse(48 * amount),
        [RubyItemIds.TIMELAPSE_168_HRS] = (ref result, amount, _) => result.HandleTimelapse(168 * amount),
        [RubyItemIds.FASTER_MONSTER_RESPAWN] = (ref result, amount, _) => result.HandleFasterMonsterRespawn(FasterRespawnsInPack * amount),
        [RubyItemIds.REROLL_QUESTS_FOR_MERCENARY] = (ref _, _, _) => Controllers.mercenaryController.HandleRerollQuests(),
    };

    /// <summary>Services that are only paid for here. Whoever sells one also performs it.</summary>
    private static readonly Dictionary<string, Grant> _services = new()
    {
        [RubyItemIds.MULTIPLY_OFFLINE_GOLD] = ConfirmOfflineGold,
        [RubyItemIds.RETRY_IMMORTAL_FIGHT] = (ref _, _, _) => { },
        [RubyItemIds.BONUS_IMMORTAL_FIGHT] = (ref _, _, _) => { },
        [RubyItemIds.REVIVE_MERCENARY] = (ref _, _, _) => { },
        [RubyItemIds.CREATE_GUILD] = (ref _, _, _) => GuildEvents.GuildCreated(),
    };

    /// <summary>
    /// A missing key gives null, which passes the search on from goods to services to skins. An id
    /// in a table is therefore never taken for a skin, and null means that nothing matches.
    /// </summary>
    private static Grant? FindGrant(string itemId) =>
        _goods.GetValueOrDefault(itemId) ?? _services.GetValueOrDefault(itemId) ?? (FindSkin(itemId) is null ? null : GrantSkin);

    /// <summary>Whether the shop sells this product of the store. Buyers get what it gives, whatever an offer says.</summary>
    internal static bool IsInShop(string sku) =>
        FindGrant(sku) is not null || Controllers.shopPurchaseController.GetOrderForItemId(sku) is not null;

    private static AutoZararidSkinData? FindSkin(string itemId) =>
        itemId == "" ? null : Controllers.autoClickController.GetAutoclickerWithItemId(itemId);

    private static PurchaseResult ConsumeItem(string itemId, int numToConsume, bool dispatchPurchaseEvents)
    {
        var result = new PurchaseResult(itemId);
        // An unknown id grants nothing and comes back with itemConsumed still false, which is how
        // the caller can tell.
        if (FindGrant(itemId) is not { } grant)
            return result;
        grant(ref result, numToConsume, dispatchPurchaseEvents);
        // Reached only when the grant has returned. If it throws, the caller gets no result, even
        // if some goods were already given.
        result.itemConsumed = true;
        return result;
    }

    /// <summary>How many of the item would be of any use to the player now.</summary>
    private static int GetRoomFor(string itemId)
    {
        // A skin is owned or not, so there is room for one at most. Without this step skins would
        // fall to the default below and count as unlimited.
        if (FindSkin(itemId) is { } skin)
            return Controllers.autoClickController.HasAutoclickerSkin(skin.id) ? 0 : 1;
        // The default also covers ids that do not exist, so a large answer does not prove that the
        // item can be granted.
        return itemId switch
        {
            RubyItemIds.HIRE_MERCENARY => MercenaryController.MAX_MERCENARIES - Controllers.mercenaryController.GetEffectiveMercCount(),
            RubyItemIds.DAMAGE_X_2 => Save.paidForRubyMultiplier ? 0 : 1,
            RubyItemIds.TITAN_FIGHT => Controllers.guildController.CanBuyTitanFight() ? 1 : 0,
            RubyItemIds.REROLL_QUESTS_FOR_MERCENARY => Save.mercenaries.questOptions.Count > 0 ? 1 : 0,
            _ => int.MaxValue,
        };
    }

    private static void GrantRubies(ref PurchaseResult result, int amount, bool dispatchEvents)
    {
        // PurchaseRubies also adds to the count of recently purchased rubies, which AddRubies
        // alone would not. Listeners see OfferPurchase as the origin whatever led here.
        Controllers.rubiesController.PurchaseRubies(amount, RubiesOrigin.OfferPurchase);
        result.numPurchased = amount;
        result.isIAP = true;
    }

    private static void HireMercenaries(ref PurchaseResult result, int amount, bool dispatchEvents)
    {
        // Each call hires one, and an amount of 0 hires nobody. The maximum is not checked here;
        // GetRoomFor works out the places left.
        for (int i = 0; i < amount; i++)
            Controllers.mercenaryController.HireMercenary();
        result.numPurchased = amount;
    }

    private static void GrantHeroSouls(ref PurchaseResult result, int amount, bool dispatchEvents)
    {
        Controllers.heroSoulsController.BuySouls(amount);
        result.numPurchased = amount;
    }

    private static void GrantQuickAscensions(ref PurchaseResult result, int amount, bool dispatchEvents)
    {
        // The number is what the quick ascension returns, shown below as hero souls gained, and
        // not the amount bought.
        result.numPurchased = Controllers.ascensionController.BuyQuickAscension(amount);
        result.message = YTexts.you_gained_s_hero_souls.Localize(NumericFuncs.Shorten(result.numPurchased));
    }

    private static void GrantDoubleDamage(ref PurchaseResult result, int amount, bool dispatchEvents)
    {
        // Set first, so that the recalculation runs with the flag on. The amount plays no part,
        // and once the flag is set GetRoomFor answers 0.
        Save.paidForRubyMultiplier = true;
        Controllers.attributes.RecalculateAllDamage();
        result.message = YTexts.you_gained_double_damage;
    }

    /// <summary>
    /// Only prepares the message, for phones too; no gold is given here.
    /// </summary>
    private static void ConfirmOfflineGold(ref PurchaseResult result, int amount, bool dispatchEvents)
    {
        result.message = YTexts.you_multiplied_your_offline_gold_excl;
        result.showIfMobile = true;
    }

    private static void GrantSkin(ref PurchaseResult result, int amount, bool dispatchEvents)
    {
        Controllers.autoClickController.BuyAutoclickerSkin(result.itemId);
        // FindGrant chooses this grant only after FindSkin has found the id, which is why the
        // result is used without a null check. One price is logged, whatever the amount.
        Controllers.tracker.LogRevenue(FindSkin(result.itemId)!.priceInCents, result.itemId);
    }
}
