/*
 * Fills a Session with what is known of the device and the game. Identifiers and the game's locale
 * are copied from the CollectionContext, the rest comes from DeviceFacts, the current culture and
 * the clock. Small helpers translate the host's values into the ones that are sent, and give null
 * where the host's value says nothing usable. Nothing is cached, so each call of Collect reads the
 * facts anew.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace TallowmereSdk;

/// <summary>Describes the device by the host's <see cref="DeviceFacts"/>.</summary>
public partial class EngineDataCollector(DeviceFacts device, TimeProvider clock) : IDataCollector
{
    public void Collect(Session session, CollectionContext context)
    {
        session.GameLocale = context.GameLocale;
        session.SteamId = context.SteamId;
        session.DeviceIdfa = context.DeviceIdfa;
        session.DeviceGaid = context.DeviceGaid;
        session.DeviceIdfv = context.DeviceIdfv;
        session.DeviceAndroidId = context.DeviceAndroidId;

        // The network and the time zone can change during play, so these hold for the moment of
        // collection.
        session.ConnectionType = GetConnectionType();
        session.OsName = device.OperatingSystemName;
        session.OsVersion = GetOsVersion();
        (session.DeviceModel, session.DeviceManufacturer) = GetProductAndManufacturer();
        session.DeviceType = GetDeviceType();
        session.DeviceLocale = CultureInfo.CurrentUICulture.Name;
        session.DeviceTimezone = GetDeviceTimezone();

        session.DeviceRamMb = device.MemoryMB;
        session.DeviceCpuCores = device.ProcessorCount;
        session.DeviceCpuMhz = device.ProcessorMHz;
        session.DeviceVramMb = device.GraphicsMemoryMB;
        session.DeviceGpuName = SystemInfoString(device.GraphicsName);
        session.GameGraphicsApi = GetGameGraphicsApi();

        session.ScreenWidth = device.ScreenWidth;
        session.ScreenHeight = device.ScreenHeight;
        session.ScreenDpi = (int)device.ScreenDpi;
        session.ScreenCount = device.ScreenCount;
    }

    /// <summary>
    /// The host writes "n/a" for a fact it lacks; null keeps that text out of the session.
    /// </summary>
    private static string? SystemInfoString(string value) => value == "n/a" ? null : value;

    private string? GetOsVersion()
    {
        // Takes the first number in the description, with its dotted parts: "Linux 6.1.0" gives
        // "6.1.0". A missing description becomes empty text, which matches nothing and gives null.
        var match = VersionPattern().Match(SystemInfoString(device.OperatingSystemDescription) ?? "");
        return match.Success ? match.Value : null;
    }

    private (string? Product, string? Manufacturer) GetProductAndManufacturer()
    {
        string? model = SystemInfoString(device.Model);

        // What boards say whose makers left the field as they found it.
        if (model == null || model.Contains("System Product Name") || model.Contains("System Manufacturer"))
            return (null, null);

        // "Board X (Maker Y)" splits into "Board X" and "Maker Y". Without such brackets the whole
        // text is the model and the manufacturer stays null.
        var match = ProductPattern().Match(model);
        return match.Success ? (match.Groups["model"].Value, match.Groups["manufacturer"].Value) : (model, null);
    }

    /// <summary>
    /// A kind not listed gives null rather than a guess.
    /// </summary>
    private DeviceType? GetDeviceType() => device.Kind switch
    {
        DeviceKind.Handheld => DeviceType.Mobile,
        DeviceKind.Console => DeviceType.Console,
        DeviceKind.Desktop => DeviceType.Desktop,
        _ => null,
    };

    private string GetDeviceTimezone()
    {
        // The offset in force now, so daylight saving counts.
        var offset = clock.LocalTimeZone.GetUtcOffset(clock.GetUtcNow());
        // The custom format drops the sign of a TimeSpan, so it is put in front by hand: minus
        // three and a half hours gives "-03:30", zero gives "+00:00".
        return (offset < TimeSpan.Zero ? "-" : "+") + offset.ToString(@"hh\:mm", CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// OpenGL and OpenGLES3 are reported as one API; devices not listed give null.
    /// </summary>
    private GraphicsApi? GetGameGraphicsApi() => device.Graphics switch
    {
        GraphicsDevice.Direct3D11 => GraphicsApi.DirectX11,
        GraphicsDevice.Direct3D12 => GraphicsApi.DirectX12,
        GraphicsDevice.OpenGL or GraphicsDevice.OpenGLES3 => GraphicsApi.OpenGL,
        GraphicsDevice.Metal => GraphicsApi.Metal,
        GraphicsDevice.Vulkan => GraphicsApi.Vulkan,
        _ => null,
    };

    /// <summary>
    /// A local network is reported only as Online, since NetworkKind.Local doesn't tell Wifi from
    /// Ethernet.
    /// </summary>
    private ConnectionType? GetConnectionType() => device.Network switch
    {
        NetworkKind.None => ConnectionType.Offline,
        NetworkKind.Carrier => ConnectionType.Mobile,
        NetworkKind.Local => ConnectionType.Online,
        _ => null,
    };

    [GeneratedRegex(@"\d+(\.\d+)*")]
    private static partial Regex VersionPattern();

    /// <summary>
    /// The model part is greedy, so the last bracket wins: "A (B) (C)" gives model "A (B)" and
    /// manufacturer "C".
    /// </summary>
    [GeneratedRegex(@"(?<model>.+)\s\((?<manufacturer>.+)\)")]
    private static partial Regex ProductPattern();
}
