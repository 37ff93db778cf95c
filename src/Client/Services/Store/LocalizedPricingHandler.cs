/*
 * Fetches local prices for products that PriceBook has none for yet. Init hooks OnUpdate into the
 * frame cycle, except on mobile displays; OnUpdate waits for static data, SDK and server time,
 * then starts a fetch whenever unlocalized products turn up. The state keeps two fetches from
 * overlapping. Each fetch ends by listing its products and raising NewPricesLocalized, after which
 * listeners can collect the list with GetNewlyLocalizedSkus.
 */
using Client.App;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using TallowmereSdk;

namespace Client.Services;

/// <summary>Asks the maker what the prices are in the player's money. Phones learn that from their store.</summary>
public static class LocalizedPricingHandler
{
    /// <summary>
    /// Runs from Uninitialized through WaitingForSystems to Idle, then back and forth between Idle
    /// and WaitingForResponse. Inactive is left only by a reset. Uninitialized must stay first, as
    /// it is the value an unset state starts with.
    /// </summary>
    public enum HandlerState
    {
        Uninitialized,
        WaitingForSystems,
        WaitingForResponse,
        Idle,
        Inactive,
    }

    private static readonly List<string> _newlyLocalizedSkus = [];
    private static HandlerState _state;

    static LocalizedPricingHandler() => FreshProcess.OnReset(Clear);

    /// <summary>Raised after each answer.</summary>
    public static event Action? NewPricesLocalized;

    /// <summary>When this is off, all prices stay in US dollars.</summary>
    public static bool isEnabled { get; set; } = true;

    /// <summary>
    /// Server time at the end of the last fetch, failed ones included; 0 before the first.
    /// </summary>
    public static long lastTimePricesUpdated { get; private set; }

    public static void Init()
    {
        // A second call changes nothing, so OnUpdate is hooked in only once.
        if (_state != HandlerState.Uninitialized)
            return;
        _state = Platform.IsMobileDisplay() ? HandlerState.Inactive : HandlerState.WaitingForSystems;
        if (_state != HandlerState.Inactive)
            FrameCycle.Update += OnUpdate;
    }

    /// <param name="purge">Whether the next call starts with an empty list.</param>
    public static string[] GetNewlyLocalizedSkus(bool purge)
    {
        // Copied before the list is cleared, so the caller's array keeps its entries.
        string[] skus = [.. _newlyLocalizedSkus];
        if (purge)
            _newlyLocalizedSkus.Clear();
        return skus;
    }

    private static void OnUpdate()
    {
        if (_state == HandlerState.WaitingForSystems && Game.isStaticDataLoaded && Tallowmere.IsInitialized && ServerTimeKeeper.isInitialized)
            _state = HandlerState.Idle;
        else if (_state == HandlerState.Idle && PriceBook.HasUnlocalizedSkus())
            Engine.Scenes.Stage.Current.Tasks.Forget(FetchLocalizedPrices());
    }

    private static async Task FetchLocalizedPrices()
    {
        var prices = PriceBook.GetUnlocalizedSkus();
        // Set before the first await, which is still within the call from OnUpdate, so the next
        // update can't start a second fetch.
        _state = HandlerState.WaitingForResponse;
        try
        {
            // When switched off, nothing is asked and the loop below puts all these prices into US
            // dollars.
            if (isEnabled)
                Register(prices, await Tallowmere.Prices.LocalizeManyAsync(new() { Prices = [.. prices.Select(price => new Money(price.priceUSD, "USD"))] }));
        }
        catch (Exception failure)
        {
            Log.WriteError(failure.ToString());
        }
        // Prices that got no answer aren't asked for again.
        foreach (var price in prices.Where(price => !price.isLocalized))
            PriceBook.ForceUSD(price);
        // Only now, after the leftovers were forced to dollars: going idle while some were still
        // unlocalized would let OnUpdate ask for them over and over.
        _state = HandlerState.Idle;
        lastTimePricesUpdated = ServerTimeKeeper.instance.unmodifiedTimestamp;
        // Products forced to dollars are listed as well. Except skips what is already there: with
        // a in the list, a fetch of a and b adds only b.
        _newlyLocalizedSkus.AddRange(prices.Select(price => price.sku!).Except(_newlyLocalizedSkus));
        NewPricesLocalized?.Invoke();
    }

    private static void Register(SkuPricing[] prices, LocalizationResult[] results)
    {
        foreach (var result in results)
        {
            // An answer is matched by its dollar amount, not by product, so two products at 4.99
            // both take the local price given for 4.99.
            foreach (var price in prices.Where(price => price.priceUSD == result.Requested.Amount))
            {
                var local = result.Localized;
                PriceBook.RegisterLocalizedPrice(
                    price.sku!, local.Amount, (uint)local.MinorUnits, local.Formatted, local.Currency, result.PriceLocalizationId);
            }
        }
    }

    private static void Clear()
    {
        _state = HandlerState.Uninitialized;
        _newlyLocalizedSkus.Clear();
        isEnabled = true;
        lastTimePricesUpdated = 0;
        // Drops the listeners too; whoever still wants to hear of prices must subscribe again.
        NewPricesLocalized = null;
    }
}
