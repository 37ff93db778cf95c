/*
 * Starts crash reporting once and attaches the installation id and machine details to it.
 * Initialize does both in that order; SetUserContext can also be called alone to refresh them, but
 * does nothing before the start.
 */
using System.Runtime.InteropServices;
using Logic.Core;
using Logic.Machine;
using TallowmereSdk;

namespace Client.Services;

/// <summary>Says on which machine a crash has happened.</summary>
public static class SentryHandler
{
    private static bool _initialized;

    static SentryHandler() => FreshProcess.OnReset(() => _initialized = false);

    /// <summary>To be called only for players who have agreed.</summary>
    public static void Initialize()
    {
        // Where there is no crash kit the flag stays false, which turns SetUserContext off as
        // well.
        if (_initialized || !Kits.Crashes.IsThere)
            return;
        _initialized = true;
        Kits.Crashes.Start("production", Platform.GetVersion());
        SetUserContext();
    }

    public static void SetUserContext()
    {
        // Without an id no tags are set either; a later call can supply both.
        string id = AnalyticsHandler.GetAtomicId();
        if (!_initialized || id.Length == 0)
            return;
        Dictionary<string, string> tags = new()
        {
            ["platform"] = RuntimeInformation.RuntimeIdentifier,
            ["engine_version"] = RuntimeInformation.FrameworkDescription,
            ["device_model"] = Platform.bridge.GetDeviceModel(),
            ["os_version"] = RuntimeInformation.OSDescription,
        };
        // The tag is left out, not sent empty, if no storefront is configured.
        if (Tallowmere.Config.GameStorefront is { } storefront)
            tags["storefront"] = storefront.ToString();
        Kits.Crashes.SetContext(id, tags);
    }
}
