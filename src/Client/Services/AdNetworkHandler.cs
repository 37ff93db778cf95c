namespace Client.Services;

/// <summary>The networks that show adverts. There are none yet.</summary>
public static class AdNetworkHandler
{
    public static void Update() { }
}
