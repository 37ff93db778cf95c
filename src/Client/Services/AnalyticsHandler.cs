namespace Client.Services;

/// <summary>Counts how the game is played. It does not yet.</summary>
public static class AnalyticsHandler
{
    public static void Stop() { }
}
