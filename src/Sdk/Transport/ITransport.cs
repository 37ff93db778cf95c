namespace TallowmereSdk;

/// <summary>Carries a request to the server. A refusal or a lost connection is an answer, too, and no exception.</summary>
public interface ITransport
{
    Task<TallowmereResponse> SendJsonAsync(TallowmereRequest request);
    Task<TallowmereResponse> SendMultipartAsync(TallowmereRequest request, IReadOnlyList<FormSection> sections);
}
