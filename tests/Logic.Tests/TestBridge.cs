/*
 * Stands in for the platform under the game, so that a test decides what the machine is, what it
 * has stored and how its servers behave. The settable properties feed the query methods, and what
 * the game writes ends up in Save, Preferences and Exports for the test to read. Content is looked
 * up before the real files, which come from an inner FileBridge. Web requests are collected in
 * Requests, where a test answers or fails them by hand unless HasNetwork is set.
 */
using System.Text;
using Logic.Machine;

namespace Logic.Tests;

/// <summary>A machine to a test's liking: its clock stands still, its save is a string, its servers are the test.</summary>
public sealed class TestBridge : IPlatformBridge
{
    /// <summary>1 January 2026, noon.</summary>
    public const long StartTime = 1_767_268_800_000;

    private readonly FileBridge _files = new(new LaunchArguments(), new HostServices());

    /// <summary>
    /// Independent of Android and IOS: a Phone display alone makes IsMobileDisplay true while
    /// IsDesktop stays true as well. A test that wants a whole phone has to set both.
    /// </summary>
    public DisplayKind Display { get; set; } = DisplayKind.Desktop;
    public bool Android { get; set; }
    public bool IOS { get; set; }
    public bool Debug { get; set; }
    public bool SavingEnabled { get; set; } = true;
    public bool HasOffers { get; set; }
    public bool EmailPopupAllowed { get; set; } = true;
    /// <summary>
    /// Moves only when a test sets it, so time measured by the game stays at zero until then.
    /// </summary>
    public long Milliseconds { get; set; } = 1000;

    /// <summary>Files that take the place of the game's content.</summary>
    public Dictionary<string, string> Content { get; } = [];

    public string Save { get; set; } = "";

    /// <summary>What lies beside the save.</summary>
    public string SaveCopy { get; set; } = "";

    public Dictionary<string, string> Preferences { get; } = [];

    /// <summary>
    /// Null means there is no Flash save; an empty text counts as one that is there.
    /// </summary>
    public string? FlashSave { get; set; }

    /// <summary>Thrown by every attempt to write the save.</summary>
    public Exception? WriteFailure { get; set; }

    /// <summary>A failure that is found out only when the disk is done.</summary>
    public Exception? LateWriteFailure { get; set; }

    /// <summary>What was exported, by file name.</summary>
    public Dictionary<string, string> Exports { get; } = [];

    /// <summary>Every request so far. Unless there is a network, nobody answers it but the test.</summary>
    public List<Request> Requests { get; } = [];

    public bool HasNetwork { get; set; }

    /// <summary>
    /// One load as the game asked for it. The load number goes back to the loader with the answer,
    /// so a test can also answer an older load after a newer one has begun.
    /// </summary>
    public sealed record Request(DataLoader Loader, int LoadNumber, int TimeoutMS)
    {
        /// <summary>
        /// Address and form are taken from the loader once, when the request is recorded.
        /// </summary>
        public string Url { get; } = Loader.url;
        public Dictionary<string, string?> Form { get; } = Loader.GetParameters();

        public void Answer(string text, bool hasErrorStatus = false) =>
            Loader.HandleServerResponse(LoadNumber, text, hasErrorStatus);

        public void Fail(bool timedOut = false) =>
            Loader.HandleServerError(LoadNumber, new HttpRequestException("no route"), timedOut);
    }

    /// <summary>
    /// Records the request before passing it on, so it is in the list even if the real load fails
    /// at once. Without a network the timeout is just noted: nothing runs out until the test calls
    /// Fail with timedOut.
    /// </summary>
    public void LoadFromWeb(DataLoader loader, int loadNumber, int timeoutMS)
    {
        Requests.Add(new Request(loader, loadNumber, timeoutMS));
        if (HasNetwork)
            _files.LoadFromWeb(loader, loadNumber, timeoutMS);
    }

    public bool IsSavingEnabled() => SavingEnabled;
    public string LoadUserData() => Save;
    public string LoadSaveCopy() => SaveCopy;

    /// <summary>
    /// Takes the save away and keeps it as an export. The right side is read before Save is
    /// emptied, so the old text survives; with no save there is no export and the name returned is
    /// empty.
    /// </summary>
    public string KeepDamagedSave()
    {
        (string damaged, Save) = (Save, "");
        if (damaged.Length == 0)
            return "";
        Exports["damaged.txt"] = damaged;
        return "damaged.txt";
    }

    /// <summary>
    /// Unlike a damaged save, an empty one is exported here too. A second call overwrites the first
    /// export.
    /// </summary>
    public void KeepReplacedSave() => (Exports["replaced.txt"], Save) = (Save, "");

    public Task SaveUserData(string saveData)
    {
        // With a WriteFailure the throw comes before the assignment and straight from the call,
        // not through the task, so the earlier save stays in place.
        Save = WriteFailure is null ? saveData : throw WriteFailure;
        // By now Save already holds the new text; a late failure shows only when the task is
        // awaited.
        return LateWriteFailure is null ? Task.CompletedTask : Task.FromException(LateWriteFailure);
    }

    public bool HasFlashSaveData() => FlashSave is not null;
    public string? GetFlashSaveData() => FlashSave;
    public string ExportUserData(string saveData, string fileName) => Export(saveData, fileName);
    public string ExportAscensionsCSV(string csvData, string fileName) => Export(csvData, fileName);
    public string ExportTranscensionsCSV(string csvData, string fileName) => Export(csvData, fileName);

    public string GetPreference(string key) => Preferences.GetValueOrDefault(key, "");
    public void SetPreference(string key, string value) => Preferences[key] = value;

    /// <summary>
    /// Falls back to the real file only on null, so an empty text in Content stands for an empty
    /// file.
    /// </summary>
    public string GetFileContent(string filePath) => Content.GetValueOrDefault(filePath) ?? _files.GetFileContent(filePath);
    public string? GetStaticDataJson(string fileName) => Content.GetValueOrDefault(fileName) ?? _files.GetStaticDataJson(fileName);
    public string GetTranslationFilePath(string fileName) => _files.GetTranslationFilePath(fileName);
    public Stream OpenFile(string filePath) =>
        Content.TryGetValue(filePath, out string? text) ? new MemoryStream(Encoding.UTF8.GetBytes(text)) : _files.OpenFile(filePath);

    public bool HasArg(string arg) => false;
    public string GetArg(string arg) => "";
    public string GetBuildNumber() => _files.GetBuildNumber();
    public string GetVersion() => "1.2.3";
    public bool IsDebugMode() => Debug;

    /// <summary>
    /// What is neither Android nor iOS is a desktop; there is no flag for it that could contradict
    /// the others.
    /// </summary>
    public bool IsDesktop() => !Android && !IOS;
    public bool IsAndroid() => Android;
    public bool IsIOS() => IOS;
    public bool IsPS4() => false;
    public bool IsWeb() => false;
    public bool IsAmazonApp() => false;
    public bool IsMobileDisplay() => Display == DisplayKind.Phone;
    public bool IsWebDisplay() => Display == DisplayKind.Web;
    public bool CanGoFullscreen() => !IsMobileDisplay();
    public bool CanShowEmailSubscriptionPopup() => EmailPopupAllowed;
    public bool CanAcceptOffersFromServer() => HasOffers;
    public bool CanSystemHandleAds() => true;
    public bool CanSignInOnPlatform() => Android || IOS;
    public bool IsRunningInDeviceSimulator() => false;
    public string GetDeviceManufacturer() => "";
    public string GetDeviceModel() => "model";
    public string GetDeviceOS() => "system";
    public string GetDeviceOSVersion() => "";
    public string GetHostSite() => "";
    public int GetScreenWidth() => 1136;
    public int GetScreenHeight() => 640;
    public long GetMillisecondsSinceAppStarted() => Milliseconds;

    /// <summary>
    /// Shared by the three export methods. An export under the same name replaces the earlier one,
    /// and the answer is a fixed word instead of a path.
    /// </summary>
    private string Export(string text, string fileName)
    {
        Exports[fileName] = text;
        return "exported";
    }
}
