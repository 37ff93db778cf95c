/*
 * Plays a store whose purchases outlive the process. `Buy` shows a page; paying writes a receipt
 * to the file, and `Deliver` hands it to the listener and removes it once the listener returns
 * true. Receipts left over are delivered again by the next successful `Initialize`, under the same
 * transaction id. The listener must therefore cope with hearing of one purchase more than once.
 */
using System.Text.Json;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Services;

/// <summary>
/// Sells for no money at all. A receipt lies on the disk from the moment the player has paid until the game has closed the
/// purchase, so the game can be killed at any point in between.
/// </summary>
public sealed class SimulatedStore(string file) : IStoreKit
{
    private const float AnswerSeconds = 10;
    private const decimal PriceOfOffers = 4.99m;

    /// <summary>
    /// Maps transaction id to product id, and is written to the file after each change.
    /// </summary>
    private readonly Dictionary<string, string> _receipts = Read(file);
    /// <summary>
    /// Stays empty until `Initialize` has succeeded, so buying before that is refused as
    /// `ProductUnavailable`.
    /// </summary>
    private string[] _productIds = [];
    private IStoreListener? _listener;

    public bool IsThere => true;

    /// <summary>Off: no purchase begins.</summary>
    public bool IsOnline { get; set; } = true;

    public IReadOnlyList<StoreProduct> Products => [.. _productIds.Select(Describe)];

    /// <summary>The products that were paid and not closed yet, by transaction.</summary>
    public IReadOnlyDictionary<string, string> Receipts => _receipts;

    public void Initialize(IReadOnlyList<string> productIds, IStoreListener listener)
    {
        _listener = listener;
        Stage.Current.Tasks.NextFrame(() =>
        {
            if (!IsOnline)
            {
                listener.OnInitializeFailed("PurchasingUnavailable", "simulated: offline");
                return;
            }
            _productIds = [.. productIds];
            // The listener hears that the store is ready before it gets the purchases left from
            // earlier.
            listener.OnInitialized();
            // Goes over a copy of the keys, because `Deliver` removes closed receipts from the
            // dictionary.
            foreach (string transactionId in _receipts.Keys.ToArray())
                Deliver(transactionId);
        });
    }

    public void Buy(string productId)
    {
        if (!IsOnline)
            Refuse(PurchaseFailureReason.PurchasingUnavailable);
        else if (!_productIds.Contains(productId))
            Refuse(PurchaseFailureReason.ProductUnavailable);
        else
        {
            var product = Describe(productId);
            // Closing the page without an answer counts as cancelling. Paying without telling
            // leaves only the receipt, which the next successful `Initialize` delivers.
            SimulatedPage.Show($"{product.Title}\n{product.PriceText}", () => Refuse(PurchaseFailureReason.UserCancelled),
                ("Pay", () => Deliver(Pay(productId))),
                ("Pay, and tell the game after its next start", () => Pay(productId)),
                ("Cancel", () => Refuse(PurchaseFailureReason.UserCancelled)),
                ("Refuse the card", () => Refuse(PurchaseFailureReason.PaymentDeclined)),
                ($"Answer nothing for {AnswerSeconds} s", () => Stage.Current.Tasks.After(AnswerSeconds, () => Refuse(PurchaseFailureReason.TimedOut))));
        }

        void Refuse(PurchaseFailureReason reason) => _listener?.OnPurchaseFailed(productId, reason);
    }

    /// <summary>
    /// The receipt is on the disk before the id is returned, hence before the listener can hear of
    /// the purchase.
    /// </summary>
    private string Pay(string productId)
    {
        string transactionId = Guid.NewGuid().ToString();
        _receipts[transactionId] = productId;
        Write();
        return transactionId;
    }

    private void Deliver(string transactionId)
    {
        // Without a listener the comparison fails as well, and the receipt stays for later.
        if (_listener?.ProcessPurchase(_receipts[transactionId], transactionId) != true)
            return;
        // Removed only after the listener has agreed. If the game dies before the file is written,
        // the purchase is reported again.
        _receipts.Remove(transactionId);
        Write();
    }

    /// <summary>
    /// Looks among the shop's orders first, then the autoclicker skins, then the offers; the first
    /// match gives title and price. Prices in cents are divided as decimals, so 499 becomes 4.99
    /// and `$4.99`. An id that nothing matches is its own title and costs `PriceOfOffers`.
    /// </summary>
    private static StoreProduct Describe(string id)
    {
        if (Controllers.shopPurchaseController.GetOrderForItemId(id) is { } order)
            return Price(StringFuncs.Localize(order.name), order.priceUsdCents / 100m);
        if (Controllers.autoClickController.GetAutoclickerWithItemId(id) is { } skin)
            return Price(skin.name, skin.priceInCents / 100m);
        var offer = Controllers.offersController.GetOfferWithMatchingSKU(id);
        return Price(offer?.name ?? id, offer?.price / 100m ?? PriceOfOffers);

        StoreProduct Price(string title, decimal dollars) => new(id, title, FormattableString.Invariant($"${dollars:0.00}"), dollars, "USD");
    }

    private void Write() => SafeFile.Replace(file, JsonSerializer.Serialize(_receipts));

    /// <summary>
    /// A missing file, or one that holds a JSON null, gives no receipts.
    /// </summary>
    private static Dictionary<string, string> Read(string file) =>
        File.Exists(file) ? JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(file)) ?? [] : [];
}
