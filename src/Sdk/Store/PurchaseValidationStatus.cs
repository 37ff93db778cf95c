/*
 * Lists the states of a purchase's validation, under their JSON names. Pending must stay first,
 * since a Purchase without a status gets the zero value.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum PurchaseValidationStatus
{
    [JsonStringEnumMemberName("pending")] Pending,
    [JsonStringEnumMemberName("valid")] Valid,
    [JsonStringEnumMemberName("invalid")] Invalid,
    [JsonStringEnumMemberName("unverified")] Unverified,
    [JsonStringEnumMemberName("canceled")] Canceled,
    [JsonStringEnumMemberName("error")] Error,
}
