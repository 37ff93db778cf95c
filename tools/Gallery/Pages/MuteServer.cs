using System.Net;
using System.Net.Sockets;
using Client.App;
using Client.Services;
using Logic.Core;
using TallowmereSdk;

namespace Gallery.Pages;

/// <summary>A server that takes every request and says nothing: what is shown comes from the pages.</summary>
static class MuteServer
{
    private static readonly TcpListener _listener = new(IPAddress.Loopback, 0);

    public static void Connect(string language)
    {
        _listener.Start();
        if (!Tallowmere.IsInitialized)
        {
            Tallowmere.Initialize(new()
            {
                GameSlug = "gallery",
                Endpoint = $"http://{_listener.LocalEndpoint}/api",
                Host = SdkHost.Create(DevicePreferences.Folder),
            });
        }
        Tallowmere.Locale = Localizer.ValidateLanguage(language);
    }

    public static void Disconnect() => _listener.Stop();
}
