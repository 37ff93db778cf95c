namespace Logic.Machine;

/// <summary>Everything the game asks of the machine it runs on: facts, files, requests.</summary>
public interface IPlatformBridge
{
    bool IsSavingEnabled();
    bool HasArg(string arg);
    string GetArg(string arg);
    string GetBuildNumber();
    bool IsAndroid();
    bool IsAmazonApp();
    bool CanShowEmailSubscriptionPopup();
    bool IsIOS();
    bool IsDesktop();
    bool IsPS4();
    bool IsWeb();
    bool IsWebDisplay();
    bool IsDebugMode();
    bool IsMobileDisplay();

    /// <summary>Monotonic; the same for every reader within one frame.</summary>
    long GetMillisecondsSinceAppStarted();

    /// <summary>The text of a file shipped with the game, empty when there is none.</summary>
    string GetFileContent(string filePath);

    /// <summary>A table of the static data, null when there is none.</summary>
    string? GetStaticDataJson(string fileName);

    /// <summary>Where <see cref="GetFileContent"/> finds a translation.</summary>
    string GetTranslationFilePath(string fileName);

    Stream OpenFile(string filePath);

    /// <summary>The local save, empty when there is none.</summary>
    string LoadUserData();

    string? GetFlashSaveData();

    /// <summary>A slightly older save that was whole when it was written, empty when there is none.</summary>
    string LoadSaveCopy();

    /// <summary>Puts a damaged save aside and answers its new name, which is empty when there was none.</summary>
    string KeepDamagedSave();

    /// <summary>
    /// Puts aside the save in whose place the player wants another game. Damaged or not, it can be taken back.
    /// </summary>
    void KeepReplacedSave();

    /// <summary>Writes the save. It can fail at once, or later on its way to the disk.</summary>
    Task SaveUserData(string saveData);

    /// <summary>Writes an export and answers the message to show.</summary>
    string ExportUserData(string saveData, string fileName);

    string ExportAscensionsCSV(string csvData, string fileName);
    string ExportTranscensionsCSV(string csvData, string fileName);

    /// <summary>A small fact that belongs to this device and not to the save, empty when there is none.</summary>
    string GetPreference(string key);

    /// <summary>Writes the value at once; an empty one is forgotten.</summary>
    void SetPreference(string key, string value);

    /// <summary>
    /// Performs the loader's request and afterwards calls exactly one of its two handlers, on the frame thread and
    /// never before this call has returned.
    /// </summary>
    void LoadFromWeb(DataLoader loader, int loadNumber, int timeoutMS);

    bool HasFlashSaveData();
    string GetVersion();
    bool CanGoFullscreen();
    bool CanAcceptOffersFromServer();
    string GetDeviceManufacturer();
    string GetDeviceModel();
    string GetDeviceOS();
    string GetDeviceOSVersion();
    int GetScreenWidth();
    int GetScreenHeight();
    string GetHostSite();
    bool CanSystemHandleAds();
    bool IsRunningInDeviceSimulator();
    bool CanSignInOnPlatform();
}
