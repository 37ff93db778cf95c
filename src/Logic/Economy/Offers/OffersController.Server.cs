/*
 * Asks the offers server for products, offers and translations, and reports what the player does
 * with an offer. An offer goes from LoadOffer through the checks in OnOfferLoaded to Accept and
 * LoadOfferTranslations, and NewOfferLoaded is raised once the translations have come or failed.
 * Offers, events and translations have a loader each, so cancelling one request leaves the other
 * kinds alone. The product list, its loaded mark and the translations are static and so shared by
 * all instances.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>The talk with the offers server.</summary>
public sealed partial class OffersController
{
    public const string GAME_ID = "vellmoor";

    private const int MaxRetries = 3;

    private static readonly List<string> _offerSKUs = [];

    /// <summary>The texts of the current offer in the player's language.</summary>
    private static readonly Dictionary<string, string> _translations = [];

    private static bool _skusLoaded;

    private readonly DataLoader _loader = new();
    private readonly DataLoader _eventLoader = new();
    private readonly DataLoader _translationsLoader = new();

    private int _numRetries;

    public string GetGameId() => GAME_ID;

    /// <summary>Whether the list of products was loaded, or given up.</summary>
    public bool AreOfferSKUsLoaded() => _skusLoaded;

    /// <summary>The store's products that offers may sell.</summary>
    public string[] GetAvailableSKUs() => [.. _offerSKUs];

    /// <summary>
    /// Without a server, after success and after an error alike, the way ends in MarkSKUsLoaded, so
    /// that nobody waits for a list that won't come.
    /// </summary>
    private void LoadAvailableOfferSKUs()
    {
        if (!Platform.CanAcceptOffersFromServer())
        {
            MarkSKUsLoaded();
            return;
        }
        Dictionary<string, string?> parameters = new() { ["gameId"] = GAME_ID, ["platform"] = GetPlatform() };
        if (Platform.IsDebugMode())
            parameters["dev"] = "1";
        var loader = new DataLoader();
        loader.Load(URLs.AVAILABLE_OFFER_SKUS_URL, OnLoaded, OnError, parameters, "GET", 0);

        void OnLoaded()
        {
            foreach (string sku in loader.ResponseToModel<AvailableSKUsModel>()?.data.skus ?? [])
            {
                // The list is static and may still hold products from an earlier load, so those
                // are skipped.
                if (!_offerSKUs.Contains(sku))
                    _offerSKUs.Add(sku);
            }
            MarkSKUsLoaded();
        }

        void OnError(Exception? error)
        {
            Log.Write("Error loading skus: " + error?.Message);
            MarkSKUsLoaded();
        }
    }

    private static void MarkSKUsLoaded()
    {
        // Set before the event, so that a listener who asks AreOfferSKUsLoaded gets true.
        _skusLoaded = true;
        GameEvents.OfferSKUsLoaded();
    }

    private void LoadOffer()
    {
        if (Platform.CanAcceptOffersFromServer())
            LoadOffer(GetOfferRequestParams());
    }

    private void LoadOffer(Dictionary<string, string?> parameters)
    {
        // OnOfferLoaded reads the answer from this shared loader, so an older request is dropped
        // before a new one starts.
        _loader.Cancel();
        _loader.Load(URLs.OFFER_REQUEST_URL, OnOfferLoaded, OnOfferError, parameters, "GET", 0);
    }

    /// <summary>For developers: asks as a player in this state would who has bought nothing yet.</summary>
    public void RequestOffer(Dictionary<string, string> gameStateInfo)
    {
        // What isn't overwritten below, such as the offer history, stays the player's own.
        var parameters = GetOfferRequestParams();
        (parameters["lastOfferStartTime"], parameters["lastOfferEndTime"]) = ("1", "200");
        parameters["gameStateInfo"] = StringFuncs.SerializeJson(gameStateInfo);
        parameters["purchaseHistory"] = "null";
        parameters["dev"] = "1";
        LoadOffer(parameters);
    }

    public void OnOfferError(Exception? error)
    {
        // Starting from 0, one request and three retries make four at most. The count goes back to
        // 0 only when an answer arrives.
        if (_numRetries >= MaxRetries)
            return;
        _numRetries++;
        LoadOffer();
    }

    public void OnOfferLoaded()
    {
        _numRetries = 0;
        // An answer without success leaves this at 0; a successful one sets it below, from
        // seconds, even when it holds no offer.
        _millisecondsUntilNextOfferAvailable = 0;
        if (_loader.ResponseToModel<ServerOfferResponseModel<ServerOfferDataModel>>()?.data is not { success: true } answer)
            return;

        _userDataOffersModel.lastOfferTime = Now;
        _millisecondsUntilNextOfferAvailable = answer.nextOfferAvailable * 1000;
        var offer = answer.offer;
        if (string.IsNullOrEmpty(offer.id) || string.IsNullOrEmpty(offer.sku))
            return;
        // Nobody gets half a relic: 2.5 are 2, and 3.5 are 4.
        offer.rewards = offer.rewards.ToDictionary(reward => reward.Key, reward => Math.Round(reward.Value));
        // Checked after the rounding, so that CanGrant judges the amounts that a buyer would get.
        if (ShopPurchaseController.IsInShop(offer.sku) || !ShopPurchaseController.CanGrant(offer))
        {
            Log.Write($"The offer {offer.id} promises what its buyers would not get.");
            return;
        }
        // The server counts in seconds.
        offer.duration *= 1000;
        // Now is in milliseconds, so duration and start are converted before EndOf is compared
        // with it: 3600 becomes 3,600,000.
        offer.startTime *= 1000;
        // A wrong date would use up one offer after the other, unseen.
        if (Now < EndOf(offer))
            Accept(offer);
    }

    private void Accept(OfferModel offer)
    {
        _userDataOffersModel.currentOffer = offer;
        // Counts from the arrival of the answer, which OnOfferLoaded has just stored, and not from
        // the offer's startTime.
        _userDataOffersModel.lastOfferEndTime = _userDataOffersModel.lastOfferTime + offer.duration;
        if (!_userDataOffersModel.offerHistory.Contains(offer.id!))
            _userDataOffersModel.offerHistory.Add(offer.id!);
        // An offer that comes again replaces its older copy, so that its id stands in the list
        // once.
        _loadedOffers.RemoveAll(loaded => loaded.id == offer.id);
        _loadedOffers.Add(offer);
        PriceBook.RegisterSku(offer.sku!, offer.price);
        GameEvents.RegisterNewOffer(offer);
        LoadOfferTranslations(offer);
    }

    private void LoadOfferTranslations(OfferModel offer)
    {
        // The texts of the last offer go first. Then each new text maps to itself: GetTranslation
        // has the original until a translation comes, and the same table tells the server what to
        // translate.
        _translations.Clear();
        foreach (string? text in (string?[])[offer.name, offer.valueDescription])
        {
            if (!string.IsNullOrEmpty(text))
                _translations[text] = text;
        }
        Dictionary<string, string?> parameters = new()
        {
            ["gameId"] = GAME_ID,
            ["languageCode"] = Controllers.userDataController.GetLanguage(),
            ["textToTranslate"] = StringFuncs.SerializeJson(_translations),
        };
        _translationsLoader.Cancel();
        // Untranslated texts are better than no offer.
        _translationsLoader.Load(
            URLs.OFFER_TRANSLATIONS_URL, OnTranslationsLoaded, _ => GameEvents.NewOfferLoaded(), parameters, "GET", 0);
    }

    private void OnTranslationsLoaded()
    {
        var answer = _translationsLoader.ResponseToModel<ServerOfferResponseModel<OfferTranslationsModel>>();
        // Replaces the originals that the server has translated. A missing answer or text leaves
        // them as they are, and the event is raised all the same.
        foreach (var (text, translated) in answer?.data.translatedText ?? [])
            _translations[text] = translated;
        GameEvents.NewOfferLoaded();
    }

    /// <returns>The key itself when there is no translation.</returns>
    public string GetTranslation(string key) => _translations.GetValueOrDefault(key, key);

    public void LogOfferClicked(string offerId) => LogEvent("click", offerId);
    public void LogOfferPurchased(string offerId) => LogEvent("purchase", offerId);

    private void LogEvent(string eventKey, string offerId)
    {
        if (offerId == "" || !Platform.CanAcceptOffersFromServer())
            return;
        var parameters = GetOfferRequestParams();
        parameters["eventData"] = new OfferEventData { eventKey = eventKey, offerId = offerId }.ToJsonString();
        // A new event cancels one that is still under way, and without callbacks nothing here
        // learns whether it arrived.
        _eventLoader.Cancel();
        _eventLoader.Load(URLs.OFFER_LOG_EVENT_URL, null, null, parameters, "POST", 0);
    }
}
