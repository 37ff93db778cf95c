namespace Client.Services;

/// <summary>Whether the game reaches its servers. Nobody looks yet.</summary>
public static class InternetConnectivityChecker
{
    public static bool IsConnected { get; internal set; } = true;
}
