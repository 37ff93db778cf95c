/*
 * Holds one SkuPricing per product id in a static dictionary and works out which price applies.
 * RegisterSku enters the dollar price, and a localized price or ForceUSD later marks the entry as
 * settled. The overloads for orders and offers pass on their id and their own dollar price, which
 * serves as the fallback for an id that is not in the book.
 */
using Logic.Content;
using Logic.Core;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>The prices of everything sold for real money, by the store's product id.</summary>
public static class PriceBook
{
    private const string Dollars = "USD";

    private static readonly Dictionary<string, SkuPricing> _skuPrices = [];

    /// <summary>
    /// The delegate is bound to this one dictionary, so the field has to stay readonly: it is
    /// emptied, not replaced.
    /// </summary>
    static PriceBook() => FreshProcess.OnReset(_skuPrices.Clear);

    public static bool HasUnlocalizedSkus() => _skuPrices.Values.Any(price => !price.isLocalized);
    public static SkuPricing[] GetUnlocalizedSkus() => [.. _skuPrices.Values.Where(price => !price.isLocalized)];

    public static SkuPricing GetSkuPricing(OrderData orderData) => GetSkuPricing(orderData.itemId, orderData.priceUsdCents);
    public static SkuPricing GetSkuPricing(OfferModel offerModel) => GetSkuPricing(offerModel.sku, offerModel.price);

    public static decimal GetPrice(OrderData orderData) => GetSkuPricing(orderData).chosenPrice;
    public static decimal GetPrice(OfferModel offerModel) => GetSkuPricing(offerModel).chosenPrice;

    public static uint GetPriceMinorUnits(OrderData orderData) => GetSkuPricing(orderData).chosenPriceMinorUnits;
    public static uint GetPriceMinorUnits(OfferModel offerModel) => GetSkuPricing(offerModel).chosenPriceMinorUnits;

    public static string? GetPriceString(OrderData orderData) => GetPriceString(orderData.itemId, orderData.priceUsdCents);
    public static string? GetPriceString(OfferModel offerModel) => GetPriceString(offerModel.sku, offerModel.price);

    /// <summary>The price to show; null when only the phone's store knows it.</summary>
    public static string? GetPriceString(string? sku, uint defaultPriceUSDCents)
    {
        // A null or unregistered id falls back on the caller's own price, so 499 gives "$4.99".
        if (Find(sku) is not { } price)
            return PriceToUSDString(defaultPriceUSDCents);
        return price.isLocalized ? price.localizedPriceString : PriceToUSDString(price.priceUSDCents);
    }

    /// <summary>The first price given for a product stays.</summary>
    internal static void RegisterSku(string sku, uint priceUSDCents) => _skuPrices.TryAdd(sku, new SkuPricing
    {
        sku = sku,
        priceUSDCents = priceUSDCents,
        priceUSD = priceUSDCents / 100m,
        currencyCode = Dollars,
    });

    public static void RegisterLocalizedPrice(
        string sku, decimal localizedPrice, uint localizedPriceMinorUnits, string localizedPriceString, string currencyCode, Guid? localizationId)
    {
        // A price for an unregistered id is dropped; unlike the mobile variant, this one creates
        // no entry.
        if (Find(sku) is not { } price)
            return;
        price.isLocalized = true;
        price.localizedPrice = localizedPrice;
        price.localizedPriceMinorUnits = localizedPriceMinorUnits;
        price.localizedPriceString = localizedPriceString;
        price.currencyCode = currencyCode;
        price.localizationId = localizationId;
    }

    public static void RegisterMobileLocalizedPrice(string sku, decimal localizedPrice, string currencyCode)
    {
        var price = Find(sku) ?? (_skuPrices[sku] = new SkuPricing { sku = sku });
        price.isLocalized = true;
        price.mobileLocalizedPrice = localizedPrice;
        price.mobileCurrencyCode = currencyCode;
    }

    public static void ForceUSD(string sku)
    {
        if (Find(sku) is { } price)
            ForceUSD(price);
    }

    /// <summary>
    /// Copies the dollar price into the localized fields, so the entry leaves GetUnlocalizedSkus
    /// while queries still yield dollars. For an object that is not in the book, only that object
    /// changes.
    /// </summary>
    public static void ForceUSD(SkuPricing price)
    {
        price.isLocalized = true;
        price.localizedPrice = price.priceUSD;
        price.localizedPriceMinorUnits = price.priceUSDCents;
        price.localizedPriceString = PriceToUSDString(price.priceUSDCents);
        price.currencyCode = Dollars;
    }

    private static SkuPricing? Find(string? sku) => sku is null ? null : _skuPrices.GetValueOrDefault(sku);

    /// <summary>
    /// The chosen fields are set anew at each call, on the stored object itself, so a price that
    /// arrives between two calls shows in the second. The object made for an unknown id is not
    /// stored and has no sku.
    /// </summary>
    public static SkuPricing GetSkuPricing(string? sku, uint defaultPriceUSDCents)
    {
        var price = Find(sku) ?? new SkuPricing
        {
            priceUSD = defaultPriceUSDCents / 100m,
            priceUSDCents = defaultPriceUSDCents,
        };
        if (price.isLocalized)
        {
            price.chosenPrice = price.localizedPrice;
            price.chosenPriceMinorUnits = price.localizedPriceMinorUnits;
        }
        else
        {
            // An object made just above has no currency yet, so it is set here.
            price.currencyCode = Dollars;
            price.chosenPrice = price.priceUSD;
            price.chosenPriceMinorUnits = price.priceUSDCents;
        }
        return price;
    }

    /// <summary>
    /// Whole dollars come from the integer division and cents from the remainder, padded to two
    /// digits: 1005 splits into 10 and 5 and becomes "$10.05".
    /// </summary>
    private static string PriceToUSDString(uint cents) => $"${cents / 100}.{cents % 100:00}";
}
