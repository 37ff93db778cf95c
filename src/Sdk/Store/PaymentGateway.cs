/*
 * Names the payment gateways of a purchase, as sent in PurchaseInfo and read back in Purchase. The
 * attribute holds the text used in JSON, so renaming a member is harmless while changing that text
 * breaks the exchange.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum PaymentGateway
{
    [JsonStringEnumMemberName("steam")] Steam,
    [JsonStringEnumMemberName("google_play")] GooglePlay,
    [JsonStringEnumMemberName("app_store")] AppStore,
    [JsonStringEnumMemberName("paypal")] PayPal,
    [JsonStringEnumMemberName("stripe")] Stripe,
    [JsonStringEnumMemberName("veskara")] Veskara,
    [JsonStringEnumMemberName("amazon_appstore")] AmazonAppstore,
}
