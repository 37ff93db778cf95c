namespace Logic.Persistence;

public sealed class OffersModel : Model
{
    [Saved] public long lastOfferTime;
    [Saved] public long lastOfferEndTime;
    [Saved] public OfferModel? currentOffer;
    [Saved] public List<string> offerHistory = [];

    /// <summary>The store has not said yet whether the player has paid for them.</summary>
    [Saved] public List<OfferModel> offersBeingBought = [];
}
