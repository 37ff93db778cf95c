using Engine.Scenes;

namespace Client.Services;

/// <summary>Links that a server sent. Only those open that nobody on the way can have changed.</summary>
static class WebLinks
{
    public static bool Open(string? link) => IsSafe(link) && Stage.Current.Device.Open(link!);

    public static bool IsSafe(string? link) => Uri.TryCreate(link, UriKind.Absolute, out var address)
        && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback);
}
