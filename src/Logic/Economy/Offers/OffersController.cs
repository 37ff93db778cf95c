using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Economy;

/// <summary>Offers of the offers server. None is ever asked for yet.</summary>
public sealed class OffersController : BaseController
{
    public OffersController(OffersModel offersModel) { }

    public bool AreOfferSKUsLoaded() => true;
    public string[] GetAvailableSKUs() => [];
    public OfferModel? GetOfferWithMatchingSKU(string sku) => null;
    public OfferModel[] GetLoadedOffers() => [];
    public bool HasActiveOffer() => false;
    public long GetSecondsUntilCurrentOfferExpires() => -1;
    public OfferModel? GetCurrentOffer() => null;
    public void Update() { }

    public string GetPlatform() => "";
    public Dictionary<string, string> GetGameStateInfo() => [];
    public void LogOfferClicked(string offerId) { }
    public void LogOfferPurchased(string offerId) { }
    public string GetTranslation(string key) => key;
    public string GetGameId() => "vellmoor";
    public void ClearCurrentOffer() { }
    public void ClearOfferTimes() { }
    public void ClearOfferHistory() { }
    public void ForceOffer() { }
}
