/*
 * Answers the game's questions about its machine from the launch arguments, the host's services,
 * the runtime and fixed desktop facts. The constructor checks the arguments and settles the
 * display and the data folder once, so a bad option stops the start with an ArgumentException.
 * Hardware and display are separate answers: under --display phone, IsDesktop stays true while
 * IsMobileDisplay turns true as well. Web loads go on to WebRequest, which reports back to the
 * loader.
 */
using System.Runtime.InteropServices;
using Logic.Core;
using Logic.Saves;

namespace Logic.Machine;

/// <summary>
/// The game on a desktop machine: its content lies beside the program, what the player makes lies in the data folder.
/// Arguments: <c>--data DIR</c>, <c>--display desktop|phone|web</c>, <c>--server ADDRESS</c>, <c>--debug</c>.
/// </summary>
public sealed partial class FileBridge : IPlatformBridge
{
    /// <summary>
    /// 2 GiB, or 2,147,483,648 bytes. That is one more than an int can hold, so the L must stay on
    /// the first factor.
    /// </summary>
    private const long MIN_SYSTEM_MEMORY_FOR_ADS = 2048L * 1024 * 1024;

    /// <summary>
    /// Taken from the program's own folder, not the current directory, so the content is found
    /// wherever the program is started from.
    /// </summary>
    private static readonly string _contentFolder = Path.Combine(AppContext.BaseDirectory, "content");

    private readonly LaunchArguments _arguments;
    private readonly HostServices _host;
    private readonly DisplayKind _display;
    private readonly DesktopSaveDataHandler _handler;

    public FileBridge(LaunchArguments arguments, HostServices host)
    {
        _arguments = arguments;
        _host = host;
        // Get answers an empty string both for a missing --display and for one without a value;
        // either way the display is Desktop.
        _display = ReadDisplay(arguments.Get("display"));
        // Checked only when --server is given. Without a value, FindFault gets an empty string;
        // whatever fault it returns becomes the exception's message.
        if (arguments.Has("server") && URLs.FindFault(arguments.Get("server")) is { } fault)
            throw new ArgumentException(fault);
        string data = arguments.Get("data");
        // Made absolute now, so a relative --data keeps its meaning if the current directory
        // changes later. The handler below needs the finished path.
        DataFolder = Path.GetFullPath(data.Length > 0 ? data : GetDefaultDataFolder());
        _handler = new DesktopSaveDataHandler(DataFolder);
    }

    /// <summary>Where saves, exports and preferences lie.</summary>
    public string DataFolder { get; }

    public bool IsSavingEnabled() => true;
    public bool HasArg(string arg) => _arguments.Has(arg);
    public string GetArg(string arg) => _arguments.Get(arg);
    public string GetBuildNumber() => BuildInfo.BUILD.ToString();
    public string GetVersion() => typeof(FileBridge).Assembly.GetName().Version!.ToString(3);
    public bool IsDebugMode() => HasArg("debug");

    public bool IsDesktop() => true;
    public bool IsAndroid() => false;
    public bool IsIOS() => false;
    public bool IsPS4() => false;
    public bool IsWeb() => false;
    public bool IsAmazonApp() => false;

    public bool IsMobileDisplay() => _display == DisplayKind.Phone;
    public bool IsWebDisplay() => _display == DisplayKind.Web;
    public bool CanGoFullscreen() => !IsMobileDisplay();

    public bool CanShowEmailSubscriptionPopup() => true;
    public bool CanAcceptOffersFromServer() => URLs.OFFER_REQUEST_URL != "";
    /// <summary>
    /// Compares the memory the garbage collector may use, which a container limit can lower, not
    /// the memory free at the moment. Exactly 2 GiB is enough.
    /// </summary>
    public bool CanSystemHandleAds() => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >= MIN_SYSTEM_MEMORY_FOR_ADS;
    public bool CanSignInOnPlatform() => false;
    public bool IsRunningInDeviceSimulator() => false;

    public string GetDeviceManufacturer() => "";
    public string GetDeviceModel() => "";
    public string GetDeviceOS() => RuntimeInformation.OSDescription;
    public string GetDeviceOSVersion() => "";
    public string GetHostSite() => "";
    /// <summary>
    /// With the default HostServices, width and height are both -1.
    /// </summary>
    public int GetScreenWidth() => _host.GetScreenSize().Width;
    public int GetScreenHeight() => _host.GetScreenSize().Height;

    public string GetPreference(string key) => _host.GetPreference(key);
    public void SetPreference(string key, string value) => _host.SetPreference(key, value);

    public long GetMillisecondsSinceAppStarted() => _host.Clock.Milliseconds;

    public void LoadFromWeb(DataLoader loader, int loadNumber, int timeoutMS) =>
        WebRequest.Perform(loader, loadNumber, timeoutMS);

    /// <summary>
    /// Matching is case-sensitive: "phone" is accepted, "Phone" throws.
    /// </summary>
    private static DisplayKind ReadDisplay(string name) => name switch
    {
        "" or "desktop" => DisplayKind.Desktop,
        "phone" => DisplayKind.Phone,
        "web" => DisplayKind.Web,
        _ => throw new ArgumentException($"Unknown display \"{name}\": choose desktop, phone or web."),
    };

    /// <summary>
    /// DoNotVerify returns the path even where that folder does not exist yet. Without it the
    /// answer would be empty there, and the data would land under the current directory.
    /// </summary>
    private static string GetDefaultDataFolder() => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "vellmoor");
}
