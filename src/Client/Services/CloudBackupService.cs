namespace Client.Services;

/// <summary>Keeps copies of the save in the cloud. It does not yet.</summary>
public static class CloudBackupService
{
    public static void OnAppPaused() { }
}
