using System.Globalization;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Core;

public static class Funcs
{
    /// <summary>
    /// Runs the action and hands a failure of the given kind to the catcher. In debug mode the failure reaches the
    /// host instead.
    /// </summary>
    public static void Execute<TFailure>(Action? action, Action<TFailure>? catcher)
        where TFailure : Exception
    {
        try
        {
            action?.Invoke();
        }
        catch (TFailure failure) when (!Platform.IsDebugMode())
        {
            catcher?.Invoke(failure);
        }
    }

    /// <summary>The report that a player can send when a save cannot be used. It holds no password hash.</summary>
    public static string GenerateSaveDataErrorJsonMessage(Exception error, string message, string? saveData)
    {
        var report = new SaveErrorReport(error, message);
        Log.Write(report.ToJson(saveData: null));
        return report.ToJson(saveData);
    }

    public static long GetCurrentUTCInMilliseconds() => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    public static float MillisecondsToMinutes(long ms) => ms / 60000f;

    /// <summary>999, 1.23K, 12.3K, 123K, 1.23M.</summary>
    public static string GetFormattedZone(long zone) => zone switch
    {
        >= 1_000_000 => Shorten(zone / 1_000_000f, 2) + "M",
        >= 100_000 => zone / 1000 + "K",
        >= 10_000 => Shorten(zone / 1000f, 1) + "K",
        >= 1000 => Shorten(zone / 1000f, 2) + "K",
        _ => zone.ToString(CultureInfo.InvariantCulture),
    };

    private static string Shorten(float value, int decimals)
    {
        // A decimal takes on the seven digits that a float is good for, so that 1.005 rounds up.
        decimal rounded = NumericFuncs.Round((decimal)value, decimals);
        return rounded.ToString("N" + decimals, CultureInfo.InvariantCulture);
    }
}
