using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>The ruby shop: what things cost, and buying them. Nothing is charged that the player does not get.</summary>
public sealed partial class ShopPurchaseController : BaseController
{
    public const long BASE_RUBY_COST = 1000;

    /// <summary>Each autoclicker makes the next one dearer.</summary>
    public const long RUBIES_PER_EXISTING_AUTOZARARID = 500;

    private static readonly Dictionary<string, long> _rubyCosts = new()
    {
        [RubyItemIds.TIMELAPSE_8_HRS] = 100,
        [RubyItemIds.TIMELAPSE_24_HRS] = 200,
        [RubyItemIds.TIMELAPSE_48_HRS] = 300,
        [RubyItemIds.TIMELAPSE_168_HRS] = 500,
        [RubyItemIds.SOUL_PACK_1] = 500,
        [RubyItemIds.HERO_PACK_1] = 300,
        [RubyItemIds.GOLD_PACK_1] = 200,
        [RubyItemIds.RELICS_X_3] = 400,
        [RubyItemIds.DAMAGE_X_2] = 500,
        [RubyItemIds.FASTER_MONSTER_RESPAWN] = 100,
        [RubyItemIds.HIRE_MERCENARY] = 400,
        [RubyItemIds.REROLL_QUESTS_FOR_MERCENARY] = 30,
        [RubyItemIds.MULTIPLY_OFFLINE_GOLD] = 30,
        [RubyItemIds.CREATE_GUILD] = 500,
        [RubyItemIds.TITAN_FIGHT] = 100,
        [RubyItemIds.RETRY_IMMORTAL_FIGHT] = 100,
    };

    public ShopPurchaseController() => SetShopItemSequence();

    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    /// <returns>0 for whatever is not sold for rubies on this machine.</returns>
    public long GetItemRubyCost(string itemId) => itemId switch
    {
        RubyItemIds.AUTOZARARID_2 =>
            BASE_RUBY_COST + RUBIES_PER_EXISTING_AUTOZARARID * Controllers.autoClickController.GetNumRegularAutoclickers(),
        RubyItemIds.BONUS_IMMORTAL_FIGHT => 400 + 100 * Controllers.guildController.GetRaidLevel(),
        _ when FindSkin(itemId) is { } skin => Platform.IsMobileDisplay() ? skin.mobileRubyPrice : 0,
        _ => _rubyCosts.GetValueOrDefault(itemId),
    };

    public bool CanAffordItem(string itemId) => Save.rubies >= GetItemRubyCost(itemId);

    /// <summary>Buys one of the item for rubies.</summary>
    /// <param name="save">Whether to write the save at once.</param>
    /// <returns>False when nothing has changed.</returns>
    public bool PurchaseItem(string itemID, bool save)
    {
        long cost = GetItemRubyCost(itemID);
        if (cost == 0 || FindGrant(itemID) is null || GetRoomFor(itemID) <= 0)
            return false;
        if (!Controllers.rubiesController.DeductRubies(cost))
        {
            UserDataEvents.InsufficientRubiesForTransaction();
            return false;
        }
        Controllers.ClearSessionPurchaseHistory();
        ProcessConsumeItem(itemID, cost, save);
        return true;
    }

    /// <summary>The welcome offers twice the gold on top of what the heroes have earned.</summary>
    public int GetOfflineGoldMultiplier() => 2;

    public bool BuyOfflineGoldMultiplier(BigNumber goldAmount)
    {
        if (goldAmount <= 0 || !PurchaseItem(RubyItemIds.MULTIPLY_OFFLINE_GOLD, false))
            return false;
        Controllers.goldController.AddGold(goldAmount * GetOfflineGoldMultiplier());
        SaveManager.Save(false);
        return true;
    }

    /// <summary>Only takes the rubies. Whoever calls it revives the mercenary and then saves.</summary>
    internal bool ReviveMercenary(long rubyCost) => Charge(rubyCost, RubyItemIds.REVIVE_MERCENARY, save: false);

    internal bool RerollQuestsForMercenary(long rubyCost) =>
        Charge(rubyCost, RubyItemIds.REROLL_QUESTS_FOR_MERCENARY, save: true);

    private bool Charge(long rubyCost, string itemId, bool save)
    {
        if (!Controllers.rubiesController.DeductRubies(rubyCost))
            return false;
        ProcessConsumeItem(itemId, rubyCost, save);
        return true;
    }

    private void ProcessConsumeItem(string itemId, long rubyCost, bool save)
    {
        var result = ConsumeItem(itemId, 1, true);
        AnnounceRubyPurchase(result, rubyCost);
        if (save)
            SaveManager.Save(false);
        ShowConfirmation(result);
    }

    private static void AnnounceRubyPurchase(PurchaseResult result, long rubyCost)
    {
        // What souls and hours bring varies with the player, so they count as one.
        bool isCountedOnce = result.itemId == RubyItemIds.SOUL_PACK_1 || result.timelapseInfo is not null;
        GameEvents.PurchasedItemWithRubies(result.itemId, isCountedOnce ? 1 : result.numPurchased, rubyCost);
        AudioEvents.PlaySFX(SoundIds.LevelUp);
    }

    private static void ShowConfirmation(PurchaseResult result)
    {
        if (!string.IsNullOrEmpty(result.message) && (result.showIfMobile || !Platform.IsMobileDisplay()))
            UIEvents.ShowPurchaseConfirmation(result.message);
    }
}
