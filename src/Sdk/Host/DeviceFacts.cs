using System.Net.NetworkInformation;
using System.Runtime.InteropServices;

namespace TallowmereSdk;

/// <summary>
/// What there is to know about this machine. The host adds what only it knows: screen and graphics.
/// "n/a" stands for a text that the system doesn't tell.
/// </summary>
public class DeviceFacts
{
    protected const string Unknown = "n/a";

    public virtual string? OperatingSystemName =>
        OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : OperatingSystem.IsLinux() ? "Linux" : null;

    /// <summary>The operating system with its version.</summary>
    public virtual string OperatingSystemDescription => RuntimeInformation.OSDescription;

    /// <summary>The name that the owner gave to this machine.</summary>
    public virtual string Name => Environment.MachineName;

    /// <summary>Like "Alpha 5 (Beta Corp)": the product, and who made it.</summary>
    public virtual string Model
    {
        get
        {
            string product = ReadLine("/sys/class/dmi/id/product_name"), maker = ReadLine("/sys/class/dmi/id/sys_vendor");
            return product == "" ? Unknown : maker == "" ? product : $"{product} ({maker})";
        }
    }

    public virtual DeviceKind Kind => DeviceKind.Desktop;

    public virtual int ProcessorCount => Environment.ProcessorCount;
    public virtual int ProcessorMHz => int.TryParse(ReadLine("/sys/devices/system/cpu/cpu0/cpufreq/cpuinfo_max_freq"), out int kHz) ? kHz / 1000 : 0;
    public virtual int MemoryMB => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    public virtual GraphicsDevice Graphics => GraphicsDevice.Unknown;
    public virtual string GraphicsName => Unknown;
    public virtual int GraphicsMemoryMB => 0;

    public virtual int ScreenWidth => 0;
    public virtual int ScreenHeight => 0;
    public virtual float ScreenDpi => 0;
    public virtual int ScreenCount => 1;

    public virtual NetworkKind Network => NetworkInterface.GetIsNetworkAvailable() ? NetworkKind.Local : NetworkKind.None;

    private static string ReadLine(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllText(path).Trim() : "";
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }
}
