using Logic.Core;

namespace Logic.Saves;

public sealed class OffersModel : Model
{
    [Saved] public long lastOfferTime;
    [Saved] public long lastOfferEndTime;
    [Saved] public OfferModel? currentOffer;
    [Saved] public List<string> offerHistory = [];

    /// <summary>
    /// Offers for which the store has not said yet whether the player has paid. Each stands here once for each attempt.
    /// </summary>
    [Saved] public List<OfferModel> offersBeingBought = [];

    /// <summary>For a save that takes the place of another: what the player may have paid for there is granted here.</summary>
    public void KeepPurchasesOf(OffersModel replaced)
    {
        foreach (var attempts in replaced.offersBeingBought.GroupBy(offer => offer.id).ToArray())
            offersBeingBought.AddRange(attempts.Skip(offersBeingBought.Count(offer => offer.id == attempts.Key)));
    }
}
