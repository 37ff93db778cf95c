/*
 * Ties each storefront to the text that stands for it when enums are written to JSON by name. The
 * attribute fixes that text, so a member can be renamed without changing it. The three Microsoft
 * entries are separate values.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum GameStorefront
{
    [JsonStringEnumMemberName("tallowmere_web")] TallowmereWeb,
    [JsonStringEnumMemberName("steam")] Steam,
    [JsonStringEnumMemberName("app_store")] AppStore,
    [JsonStringEnumMemberName("google_play")] GooglePlay,
    [JsonStringEnumMemberName("amazon_appstore")] AmazonAppstore,
    [JsonStringEnumMemberName("tindlewood")] Tindlewood,
    [JsonStringEnumMemberName("veskara")] Veskara,
    [JsonStringEnumMemberName("quorbit")] Quorbit,
    [JsonStringEnumMemberName("microsoft")] Microsoft,
    [JsonStringEnumMemberName("microsoft_store")] MicrosoftStore,
    [JsonStringEnumMemberName("microsoft_start")] MicrosoftStart,
}
