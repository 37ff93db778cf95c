/*
 * The gender choices of a User, each tied to the exact string used in JSON.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

public enum Gender
{
    [JsonStringEnumMemberName("male")] Male,
    [JsonStringEnumMemberName("female")] Female,
    [JsonStringEnumMemberName("non_binary_other")] NonBinaryOther,
    [JsonStringEnumMemberName("prefer_not_to_say")] PreferNotToSay,
}
