using System.Text.Json.Serialization;

namespace TallowmereSdk;

public record ResendEmailVerificationResponse
{
    public string Message { get; set; } = "";

    /// <summary>Unlike everywhere else, the server spells this member without underscores.</summary>
    [JsonPropertyName("EmailVerifiedAt")] public DateTime? EmailVerifiedAt { get; set; }
}
