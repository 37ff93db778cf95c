using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>
/// Offers for real money, made by a server to suit this player and open for a while. The current one lives in the save;
/// the rest is kept for the whole run.
/// </summary>
public sealed partial class OffersController : BaseController
{
    private const int POLL_INTERVAL = 300_000;

    private static readonly List<OfferModel> _loadedOffers = [];
    private static readonly List<IOffersListener> _listeners = [];

    private static long _nextPollTime;
    private static long _millisecondsUntilNextOfferAvailable;
    private static string? _lastUid;

    private readonly OffersModel _userDataOffersModel;

    /// <summary>Offers end in real time, also while the game catches up.</summary>
    private readonly ServerTimeKeeper _timeKeeper = ServerTimeKeeper.instance.Clone();

    static OffersController() => FreshProcess.OnReset(() =>
    {
        _nextPollTime = _millisecondsUntilNextOfferAvailable = 0;
        _skusLoaded = false;
        _lastUid = null;
        _offerSKUs.Clear();
        _loadedOffers.Clear();
        _listeners.Clear();
        _translations.Clear();
    });

    public OffersController(OffersModel offersModel)
    {
        _userDataOffersModel = offersModel;
        if (!_skusLoaded)
            LoadAvailableOfferSKUs();
    }

    private long Now => _timeKeeper.timestamp;

    public override void Init()
    {
        var offer = _userDataOffersModel.currentOffer;
        string uid = Controllers.userDataController.GetUniqueId();
        bool isOtherPlayer = uid != _lastUid;
        if (isOtherPlayer)
        {
            _lastUid = uid;
            _nextPollTime = _millisecondsUntilNextOfferAvailable = 0;
            _loadedOffers.Clear();
            // The store must know the offers that are being bought, or it can't report them.
            _loadedOffers.AddRange(_userDataOffersModel.offersBeingBought);
        }
        if (string.IsNullOrEmpty(offer?.sku))
            return;
        if (!_loadedOffers.Exists(loaded => loaded.id == offer.id))
            _loadedOffers.Add(offer);
        if (isOtherPlayer)
        {
            PriceBook.RegisterSku(offer.sku, offer.price);
            GameEvents.NewOfferLoaded();
        }
    }

    /// <summary>No offer is asked for before all listeners are ready.</summary>
    public void AddListener(IOffersListener? listener)
    {
        if (listener is not null && !_listeners.Contains(listener))
            _listeners.Add(listener);
    }

    /// <summary>Asks for an offer when it is time. Runs with every frame.</summary>
    public void Update()
    {
        foreach (var listener in _listeners)
        {
            if (!listener.IsReady())
                return;
        }
        if (IsTimeForNewOffer())
            GetNewestOffer();
    }

    private bool IsTimeForNewOffer()
    {
        if (_userDataOffersModel.currentOffer is { } offer)
            return Now >= EndOf(offer);
        bool isWaitOver = _millisecondsUntilNextOfferAvailable > 0
            && Now >= _userDataOffersModel.lastOfferTime + _millisecondsUntilNextOfferAvailable;
        return isWaitOver || Now >= _nextPollTime;
    }

    public void ForceOffer() => GetNewestOffer();

    private void GetNewestOffer()
    {
        _nextPollTime = Now + POLL_INTERVAL;
        _millisecondsUntilNextOfferAvailable = 0;
        _userDataOffersModel.currentOffer = null;
        LoadOffer();
    }

    private static long EndOf(OfferModel offer) => offer.startTime + offer.duration;

    public OfferModel? GetCurrentOffer() => _userDataOffersModel.currentOffer;
    public OfferModel[] GetLoadedOffers() => [.. _loadedOffers];

    public OffersModel GetOffersModel()
    {
        var copy = new OffersModel();
        Model.CopyTo(_userDataOffersModel, copy);
        return copy;
    }

    public bool HasActiveOffer() => GetCurrentOffer() is { } offer && offer.startTime < Now && Now <= EndOf(offer);

    /// <returns>-1 without an offer.</returns>
    public long GetSecondsUntilCurrentOfferExpires() => GetCurrentOffer() is { } offer ? (EndOf(offer) - Now) / 1000 : -1;

    /// <summary>
    /// The offer that the player is buying or sees comes before others that the store sells as the same product.
    /// </summary>
    public OfferModel? GetOfferWithMatchingSKU(string sku) =>
        _userDataOffersModel.offersBeingBought.FindLast(offer => offer.sku == sku) ?? FindOnSale(sku);

    private OfferModel? FindOnSale(string sku) =>
        GetCurrentOffer() is { } current && current.sku == sku ? current : _loadedOffers.FindLast(offer => offer.sku == sku);

    /// <summary>
    /// To be called before the store is asked for the player's money. From then on the save keeps the offer, whatever
    /// else happens to it, until <see cref="EndPurchase"/> tells how the purchase went. An offer that is bought again
    /// before the store has answered is kept once for each time.
    /// </summary>
    /// <returns>False, with everything as it was, when nothing can be saved.</returns>
    public bool BeginPurchase(string sku)
    {
        var offer = FindOnSale(sku) ?? GetOfferWithMatchingSKU(sku);
        if (offer is not null)
            _userDataOffersModel.offersBeingBought.Add(offer);
        bool isSaved = SaveManager.SaveAndWait().status == SaveDataResult.SUCCESS;
        if (!isSaved)
            EndPurchase(sku);
        return isSaved;
    }

    /// <summary>The latest purchase of this product was granted, canceled or refused. Older ones can still be paid.</summary>
    public void EndPurchase(string sku)
    {
        int latest = _userDataOffersModel.offersBeingBought.FindLastIndex(offer => offer.sku == sku);
        if (latest >= 0)
            _userDataOffersModel.offersBeingBought.RemoveAt(latest);
    }

    public void ClearCurrentOffer()
    {
        _userDataOffersModel.currentOffer = null;
        GameEvents.OfferCleared();
    }

    public void ClearOfferTimes()
    {
        _userDataOffersModel.lastOfferTime = _userDataOffersModel.lastOfferEndTime = 0;
        _nextPollTime = _millisecondsUntilNextOfferAvailable = 0;
    }

    /// <summary>For developers: the server sees a player who never had an offer.</summary>
    public void ClearOfferHistory()
    {
        _userDataOffersModel.offerHistory.Clear();
        Controllers.adController.ClearSpendingStatus();
        ClearOfferTimes();
        ClearCurrentOffer();
        foreach (string sku in _offerSKUs)
            Controllers.userDataController.RemoveFromPurchaseHistory(sku);
    }
}
