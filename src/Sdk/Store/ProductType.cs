/*
 * Tells what kind of product a PurchaseInfo reports; General, being zero, is its default.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum ProductType
{
    [JsonStringEnumMemberName("general")] General,
    [JsonStringEnumMemberName("bundle")] Bundle,
}
