/*
 * Stands for status 409, and is the base for conflicts with a known reason.
 */
using System.Text.Json.Nodes;

namespace TallowmereSdk;

public class TallowmereConflictException(TallowmereResponse response) : TallowmereNetworkException(response)
{
    public string Reason => ResponseData.GetText("reason") ?? "";

    /// <summary>
    /// Null unless "meta" is an object, which GetText tolerates.
    /// </summary>
    protected JsonObject? Meta => ResponseData?["meta"] as JsonObject;
}
