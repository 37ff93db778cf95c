using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>The ancients on offer. The offer stays the same, reloads included, until one is taken or it is rerolled.</summary>
public sealed partial class AncientsController
{
    private const int AncientsOnOffer = 4;

    /// <summary>The price of the next ancient, by how many the player has.</summary>
    private static readonly uint[] ANCIENT_COST_PROGRESSION =
    [
        1, 2, 4, 8, 16, 35, 70, 125, 250, 500, 800, 1200, 1700, 2200, 2750, 3400, 4100, 5000, 6000, 7500, 10000, 12500,
        16000, 25000, 35000, 50000, 70000, 100000, 150000, 250000, 400000, 750000, 1400000, 2700000, 5200000,
    ];

    /// <summary>The first ancients on offer: those that help a beginner most come first.</summary>
    private static readonly uint[] DEFAULT_ANCIENCT_CHOICES = [29, 5, 19, 4, 15, 8, 32, 9, 14, 13, 28];

    /// <summary>The first ancients on offer for somebody without autoclickers.</summary>
    private static readonly uint[] AUTOZARARID_ANCIENCT_CHOICES = [29, 32, 19, 4, 5, 15, 8, 9, 14, 13, 28];

    public BigNumber GetPriceToPurchase() => (double)ANCIENT_COST_PROGRESSION[NumAncients()];

    public BigNumber GetPriceOfAllAncients()
    {
        double price = 0;
        foreach (uint next in ANCIENT_COST_PROGRESSION.AsSpan(NumAncients(), (int)GetNumAncientsRemaining()))
            price += next;
        return price;
    }

    public bool CanAffordAllAncients() => Controllers.heroSoulsController.GetCurrentHeroSouls() >= GetPriceOfAllAncients();

    /// <returns>False, and nothing is bought, when the souls don't suffice.</returns>
    public bool PurchaseAncient(uint ancientID)
    {
        if (Has(ancientID))
            throw new InvalidOperationException($"Already bought ancient '{ancientID}'");

        var price = GetPriceToPurchase();
        if (!Controllers.heroSoulsController.DeductHeroSouls(price))
            return false;
        var ancient = GetAncientByID(ancientID);
        ancient.purchaseTime = ServerTimeKeeper.instance.timestamp;
        ancient.spentHeroSouls = price;
        ancient.level = 1;

        ChangeOffer(3);
        _model.ancients[ancientID] = ancient;
        _purchasedOrder.Add(ancient);
        Controllers.ancientSoulsController.UpdateHighestHistoricAncients((uint)NumAncients());
        ApplyChange();
        AncientEvents.AncientPurchased(ancient);
        return true;
    }

    /// <returns>False, and nothing is bought, when the souls don't suffice for all.</returns>
    public bool PurchaseAllRemainingAncients()
    {
        if (!CanAffordAllAncients())
            return false;
        foreach (var ancient in GetSummonable())
            PurchaseAncient(ancient.id);
        return true;
    }

    public Dictionary<uint, AncientModel> GetAncientsToChooseFrom()
    {
        // Looking at the offer doesn't change it.
        var roller = new Random().SRand(GetAncientsRoller().seed);
        var pool = GetSummonable().Select(ancient => ancient.id).ToList();
        var offer = new Dictionary<uint, AncientModel>();
        if (!Save.transcendent && _model.numRerolls == 0)
        {
            foreach (uint id in GetFirstChoices().Where(id => !Has(id)).Take(AncientsOnOffer))
                Offer(id);
        }
        while (offer.Count < AncientsOnOffer && pool.Count > 0)
            Offer(pool[roller.Range(0, pool.Count - 1)]);
        return offer;

        void Offer(uint id)
        {
            offer[id] = GetAncientByID(id);
            pool.Remove(id);
        }
    }

    /// <summary>Counts all ancients that the player doesn't have, the retired ones included.</summary>
    public int GetAncientsToChooseFromCount() => _ancients.All.Count(ancient => !Has(ancient.id));

    private AncientData[] GetSummonable() => [.. _ancients.All.Where(ancient => !ancient.nonTranscendent && !Has(ancient.id))];

    private static uint[] GetFirstChoices() => Save.iapAutoZararids + Save.autoclickers + Save.dlcAutoclickers > 0
        ? DEFAULT_ANCIENCT_CHOICES
        : AUTOZARARID_ANCIENCT_CHOICES;

    public BigNumber GetRerollAncientsCost() => (GetPriceToPurchase() / 3).Ceiling();

    /// <summary>Offers other ancients, all of them new where enough are left.</summary>
    /// <returns>False, and nothing is paid, when the souls don't suffice or there are no others.</returns>
    public bool RerollAncients()
    {
        var price = GetRerollAncientsCost();
        int others = (int)GetNumAncientsRemaining() - AncientsOnOffer;
        if (others < 1 || Controllers.heroSoulsController.GetCurrentHeroSouls() < price)
            return false;

        _model.numRerolls += 1;
        var before = GetAncientsToChooseFrom();
        do
            ChangeOffer(4);
        while (GetAncientsToChooseFrom().Keys.Count(id => !before.ContainsKey(id)) < Math.Min(AncientsOnOffer, others));

        _model.rerollSoulsSpent += price;
        Controllers.heroSoulsController.DeductHeroSouls(price);
        UIEvents.AncientsRerolled(price);
        return true;
    }

    private void ChangeOffer(int draws)
    {
        for (int draw = 0; draw < draws; draw++)
            GetAncientsRoller().Rand();
    }

    /// <summary>Decides which ancients are on offer. Each transcension starts it anew.</summary>
    public Random GetAncientsRoller()
    {
        if (!_model.ancientsRoller.IsSeeded)
            _model.ancientsRoller.SRand(GetNewSeed());
        return _model.ancientsRoller;
    }

    private static uint GetNewSeed()
    {
        var player = Controllers.userDataController;
        uint seed = unchecked((uint)player.GetNumTranscensions() * (uint)player.GetCreationTimestamp()) % Random.RAND_MAX;
        return seed == 0 ? Rnd.ToUnisgnedInteger(1, Random.RAND_MAX) : seed;
    }
}
