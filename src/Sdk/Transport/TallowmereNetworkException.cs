using System.Text.Json.Nodes;

namespace TallowmereSdk;

/// <summary>A request that the server refused, or that it never answered.</summary>
public class TallowmereNetworkException(TallowmereResponse response) : Exception($"HTTP error ({response.StatusCode})")
{
    public TallowmereResponse Response => response;

    /// <summary>0 when there was no answer.</summary>
    public int Status => response.StatusCode;

    /// <summary>Whether the same request may succeed later.</summary>
    public bool ShouldRetry => Status is 0 or 429 or (>= 500 and <= 599);

    /// <summary>What the server wants the player to read.</summary>
    public virtual string? LocalizedDisplayMessage => ResponseData.GetText("message");

    /// <summary>Without a connection many requests fail at once. One line of the log is enough for each.</summary>
    public override string ToString() => Status == 0 ? $"{Response.Request.Url.AbsolutePath}: {Response.ErrorMessage}" : base.ToString();

    protected JsonObject? ResponseData { get; } = Json.ParseObject(response.Body);

    /// <summary>The server's own reason says more than the status.</summary>
    internal static TallowmereNetworkException FromResponse(TallowmereResponse response) => Json.ParseObject(response.Body).GetText("reason") switch
    {
        "client:outdated" => new TallowmereClientOutdatedException(response),
        "auth:email-not-verified" => new TallowmereEmailNotVerifiedException(response),
        "reward:incompatible" => new TallowmereRewardIncompatibleException(response),
        _ => response.StatusCode switch
        {
            401 => new TallowmereUnauthorizedException(response),
            403 => new TallowmereForbiddenException(response),
            409 => new TallowmereConflictException(response),
            422 => new TallowmereValidationException(response),
            429 => new TallowmereTooManyRequestsException(response),
            503 => new TallowmereMaintenanceException(response),
            _ => new TallowmereNetworkException(response),
        },
    };
}
