namespace Logic.Persistence;

public sealed class OffersModel : Model
{
    [Saved] public long lastOfferTime;
    [Saved] public long lastOfferEndTime;
    [Saved] public OfferModel? currentOffer;
    [Saved] public List<string> offerHistory = [];
}
