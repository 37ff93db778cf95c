/*
 * Static front that game code calls: a question goes to the installed IPlatformBridge, gets a
 * constant, or is combined from other answers, as in IsMobileHardware. Whatever reads the bridge
 * throws until Install has run, whereas the store and notification handlers start with defaults
 * and can be swapped at any time. This state is shared by the whole process, and Clear drops it
 * together when FreshProcess resets.
 */
using Logic.Core;

namespace Logic.Machine;

/// <summary>
/// The one door from the game's rules to the machine. The host installs its bridge before anything else runs, and
/// its notifications and store when they are ready.
/// </summary>
public static partial class Platform
{
    /// <summary>
    /// Null before Install and again after Clear; read it through the bridge property, which turns
    /// null into a clear message.
    /// </summary>
    private static IPlatformBridge? _bridge;

    /// <summary>
    /// Runs once, before the first use of any member, so Clear is registered before there is state
    /// to drop.
    /// </summary>
    static Platform() => FreshProcess.OnReset(Clear);

    public static IPlatformBridge bridge =>
        _bridge ?? throw new InvalidOperationException("No platform bridge is installed: call Platform.Install first.");

    /// <summary>
    /// Never null. IsStoreOpen tests for the default type to tell whether a real store has been
    /// set.
    /// </summary>
    public static IInAppPurchaseHandler inAppPurchases { get; private set; } = new DefaultIAPInterface();

    /// <summary>Whether anything is sold for money. Where there is no store, only developers get what they ask for.</summary>
    public static bool IsStoreOpen() => inAppPurchases is DefaultIAPInterface ? IsDebugMode() : inAppPurchases.IsActive();

    /// <summary>
    /// A later call replaces the earlier bridge; callers see the new one at once, since each call
    /// reads the property afresh.
    /// </summary>
    public static void Install(IPlatformBridge platformBridge) => _bridge = platformBridge;

    /// <summary>
    /// Null brings the default back, after which IsStoreOpen follows debug mode again.
    /// </summary>
    public static void SetInAppPurchaseHandler(IInAppPurchaseHandler? handler) =>
        inAppPurchases = handler ?? new DefaultIAPInterface();

    public static bool IsSavingEnabled() => bridge.IsSavingEnabled();
    public static bool HasArg(string arg) => bridge.HasArg(arg);
    public static string GetArg(string arg) => bridge.GetArg(arg);
    public static string GetBuildNumber() => bridge.GetBuildNumber();
    public static string GetVersion() => bridge.GetVersion();
    public static string? GetStaticDataJson(string fileName) => bridge.GetStaticDataJson(fileName);
    public static string GetTranslationFilePath(string fileName) => bridge.GetTranslationFilePath(fileName);
    public static string GetFileContent(string filePath) => bridge.GetFileContent(filePath);
    public static Stream OpenFile(string filePath) => bridge.OpenFile(filePath);
    public static string GetPreference(string key) => bridge.GetPreference(key);
    public static void SetPreference(string key, string value) => bridge.SetPreference(key, value);
    public static long GetMillisecondsSinceAppStarted() => bridge.GetMillisecondsSinceAppStarted();

    public static bool IsAndroid() => bridge.IsAndroid();
    public static bool IsIOS() => bridge.IsIOS();
    public static bool IsWeb() => bridge.IsWeb();
    public static bool IsPS4() => bridge.IsPS4();
    public static bool IsDesktopHardware() => bridge.IsDesktop();
    /// <summary>
    /// About the device, not the layout: a desktop bridge showing the phone display answers false
    /// here and true to IsMobileDisplay.
    /// </summary>
    public static bool IsMobileHardware() => IsAndroid() || IsIOS();
    public static bool IsWindows() => false;
    public static bool IsMac() => false;

    public static bool IsMobileDisplay() => bridge.IsMobileDisplay();
    /// <summary>
    /// Everything that is not mobile counts as desktop, the web display too: with --display web
    /// both this and IsWebDisplay are true.
    /// </summary>
    public static bool IsDesktopDisplay() => !IsMobileDisplay();
    public static bool IsWebDisplay() => bridge.IsWebDisplay();
    public static bool CanGoFullscreen() => bridge.CanGoFullscreen();

    public static bool IsDebugMode() => bridge.IsDebugMode();
    public static bool IsKidFriendlyModeEnabled() => false;
    public static bool IsKidFriendlyTranslationEnabled() => true;
    public static bool IsSteamVersion() => false;
    public static bool IsSteamRestartDisabled() => false;
    public static bool IsStatsigEnabled() => false;
    public static bool AreAdsReady() => false;
    public static bool CanConnectToPlatformServices() => true;
    public static bool CanAcceptOffersFromServer() => bridge.CanAcceptOffersFromServer();
    /// <summary>
    /// The mobile display rules the popup out before the bridge is asked.
    /// </summary>
    public static bool CanShowEmailSubscriptionPopup() => !IsMobileDisplay() && bridge.CanShowEmailSubscriptionPopup();
    public static string GetHostSite() => bridge.GetHostSite();

    public static void LoadFromWeb(DataLoader loader, int loadNumber, int timeoutMS) =>
        bridge.LoadFromWeb(loader, loadNumber, timeoutMS);

    /// <summary>
    /// Builds a new dictionary on each call, with numbers as text. The version comes from the
    /// runtime, not from the bridge's GetDeviceOSVersion, which FileBridge leaves empty.
    /// </summary>
    public static Dictionary<string, string> GetDeviceInfo() => new()
    {
        ["model"] = bridge.GetDeviceModel(),
        ["os"] = bridge.GetDeviceOS(),
        ["osVersion"] = Environment.OSVersion.VersionString,
        ["screenWidth"] = bridge.GetScreenWidth().ToString(),
        ["screenHeight"] = bridge.GetScreenHeight().ToString(),
    };

    /// <summary>
    /// Must cover each mutable static of this class, including the notification and folder-opening
    /// state; one left out would carry over into the next fresh start. Afterwards Install has to
    /// run again before the bridge is used.
    /// </summary>
    private static void Clear()
    {
        _bridge = null;
        inAppPurchases = new DefaultIAPInterface();
        OpenDirectoryOverride = null;
        _notificationsHandler = new DefaultNotificationsHandler();
        _scheduledNotificationCount = 0;
    }
}
