namespace Client.Services;

/// <summary>Reports crashes. It does not yet.</summary>
public static class SentryHandler
{
    public static void SetUserContext() { }
}
