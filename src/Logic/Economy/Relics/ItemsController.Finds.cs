using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>Where relics come from: one waits in a zone of each ascension, others are bought or brought by mercenaries.</summary>
public sealed partial class ItemsController
{
    private const int NoZone = -1;

    /// <summary>Each ascension and each purchase takes this many draws, so that the relic waits in another zone.</summary>
    private const int DrawsToNextZone = 4;

    private static readonly List<uint> _mostRecentItemsPurchased = [];
    private static long _salvagePointsPurchased;

    /// <summary>The zone where the relic waits is kept, as it is asked for whenever a monster comes or falls.</summary>
    private (ZoneRoll Roll, int Zone)? _bonusZone;

    static ItemsController() => FreshProcess.OnReset(ForgetPurchases);

    private readonly record struct ZoneRoll(long Seed, int FirstZone, int HighestZoneEver);

    /// <summary>The zone where this ascension's relic waits.</summary>
    /// <returns>-1 when there is none.</returns>
    public int GetBonusItemZone()
    {
        var player = Controllers.userDataController;
        if (_model.gotAscensionItem || player.GetNumAscensionsThisTranscension() == 0)
            return NoZone;

        var roll = new ZoneRoll(
            _model.bonusZoneRoller.seed,
            Controllers.ancientsController.GetStartingAscensionLevel().ToInt(),
            player.GetHighestFinishedZonePersist());
        if (_bonusZone?.Roll != roll)
            _bonusZone = (roll, RollBonusZone(roll));
        return _bonusZone.Value.Zone;
    }

    private static int RollBonusZone(ZoneRoll roll)
    {
        int last = (int)Math.Ceiling(0.66 * roll.HighestZoneEver);
        int leastDistance = (int)Math.Ceiling(0.3 * last);
        if (leastDistance >= last - roll.FirstZone)
            last = roll.FirstZone + leastDistance;
        int first = Math.Max(99, roll.FirstZone);
        // One of two neighbours at least has no boss.
        last = Math.Max(Math.Max(101, last), first + 1);

        // Asking must not move the zone, so a copy draws.
        var roller = new Random().SRand(roll.Seed);
        int zone;
        do
            zone = roller.Range(first, last);
        while (Controllers.zoneController.IsBossZone(zone));
        return zone;
    }

    /// <summary>The player has found this ascension's relic.</summary>
    public ItemModel OnGetAscensionItem()
    {
        _model.gotAscensionItem = true;
        var item = GetNextAscensionItem(false);
        AddItem(item);
        ItemEvents.AscensionItemRewarded(item);
        return item;
    }

    /// <summary>Gives a relic that was bought or brought along.</summary>
    public ItemModel GrantAscensionItem()
    {
        var item = GetNextAscensionItem(true);
        AddItem(item);
        MoveBonusZone();
        return item;
    }

    public void BuyAscensionItems(int amount, bool dispatchPurchaseEvents)
    {
        var items = new ItemModel[Math.Max(0, amount)];
        for (int i = 0; i < items.Length; i++)
        {
            items[i] = GrantAscensionItem();
            if (IsKept(items[i]))
                _mostRecentItemsPurchased.Add(items[i].uid);
        }
        _salvagePointsPurchased += GetPointsInsteadOf(items);
        if (dispatchPurchaseEvents)
            ItemEvents.ItemsPurchased(items);
    }

    /// <summary>The uids of the relics that were bought last, as far as there were slots for them.</summary>
    public uint[] GetMostRecentItemPurchases() => [.. _mostRecentItemsPurchased];

    /// <summary>The salvage points that came instead of relics without a free slot.</summary>
    public long GetMostRecentSalvagePointPurchases() => _salvagePointsPurchased;

    public void ClearItemPurchaseLog() => ForgetPurchases();

    /// <summary>Salvages the junk pile, but no relic for which there is an equipment slot.</summary>
    public void OnAscend()
    {
        MoveBonusZone();
        _model.gotAscensionItem = false;
        foreach (var item in GetJunk())
        {
            int slot = GetFreeSlot(false);
            if (slot == NoSlot || !IsEquipmentSlot(slot))
                break;
            MoveItem(item.uid, slot);
        }
        SalvageAllJunk();
    }

    private static void ForgetPurchases()
    {
        _mostRecentItemsPurchased.Clear();
        _salvagePointsPurchased = 0;
    }

    private void MoveBonusZone()
    {
        for (int i = 0; i < DrawsToNextZone; i++)
            _model.bonusZoneRoller.Rand();
    }
}
