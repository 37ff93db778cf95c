using Logic.Core;
using Logic.Gameplay;

namespace Logic.Economy;

/// <summary>What a purchase has brought.</summary>
public record struct PurchaseResult(string itemId)
{
    /// <summary>The item exists, and the player has received its goods.</summary>
    public bool itemConsumed;

    /// <summary>The item was paid for with real money.</summary>
    public bool isIAP;

    /// <summary>A phone shows the message, too.</summary>
    public bool showIfMobile;

    /// <summary>The text that tells the player of the purchase.</summary>
    public string? message;

    public BigNumber numPurchased = 1;
    public TimelapseInfo? timelapseInfo;

    public void GrantGildedHeroes(int amount, bool dispatchPurchaseEvent)
    {
        numPurchased += amount;
        var gilds = Controllers.heroesController.GetRandomPurchasedGoldenHeroes(amount);
        Controllers.heroesController.AddGildLevels(gilds);

        var save = Controllers.userDataController.GetUserDataModel();
        save.extraGildsAwarded += gilds.Values.Sum();
        save.purchasedGilds += gilds.Values.Sum();
        if (dispatchPurchaseEvent)
            HeroEvents.EpicHeroesPurchased(gilds);
    }

    public void GrantRelics(int totalRelics, bool dispatchPurchaseEvents)
    {
        numPurchased += totalRelics;
        Controllers.itemsController.BuyAscensionItems(totalRelics, dispatchPurchaseEvents);
    }

    public void HandleTimelapse(float hours)
    {
        timelapseInfo = Controllers.timelapseController.BuyTimelapse(hours);
        numPurchased = timelapseInfo.goldGained;
        message = Controllers.timelapseController.DescribeTimelapse(timelapseInfo);
    }

    /// <summary>Who had none is spared looking for the button that switches them on.</summary>
    public readonly void HandleFasterMonsterRespawn(int value)
    {
        var respawn = Controllers.fasterMonsterRespawnController;
        if (respawn.GetFasterRespawnsCounter() == 0 && !respawn.FasterRespawnIsActive)
            respawn.ToggleFasterRespawn();
        respawn.AddFasterRespawns(value);
    }
}
