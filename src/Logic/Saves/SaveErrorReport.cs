using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Logic.Machine;

namespace Logic.Saves;

/// <summary>What a player can send to the support when a save cannot be used.</summary>
internal sealed class SaveErrorReport(Exception error, string message)
{
    private static readonly JsonSerializerOptions _format = new()
    {
        WriteIndented = true,
        NewLine = "\n",
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <param name="saveData">The save in any of its forms; null leaves it out.</param>
    public string ToJson(string? saveData)
    {
        var report = new JsonObject { ["message"] = message };
        if (WithoutSecrets(saveData) is string save)
            report["save"] = save;
        report["error"] = error.Message;
        report["stackTrace"] = error.StackTrace;
        report["buildNumber"] = Platform.GetBuildNumber();
        report["platform"] = PlatformName();
        if (Platform.IsMobileDisplay())
            report["gameCenterId"] = CloudManager.GetGameServicesId();
        return report.ToJsonString(_format);
    }

    /// <summary>
    /// The report travels by clipboard and mail, and the password hash opens the player's clan account. A save that
    /// can't be decoded may hide one, so it stays out.
    /// </summary>
    private static string? WithoutSecrets(string? saveData)
    {
        try
        {
            if (SaveManager.SaveDataToJsonString(saveData) is not string json || JsonNode.Parse(json) is not JsonObject save)
                return null;
            if (save.ContainsKey("passwordHash"))
                save["passwordHash"] = "";
            return save.ToJsonString(new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        }
        catch (Exception failure) when (failure is JsonException or ArgumentException or InvalidOperationException)
        {
            return null;
        }
    }

    private static string PlatformName() =>
        Platform.IsWeb() ? "web"
        : Platform.bridge.IsAmazonApp() ? "amazon"
        : Platform.IsAndroid() ? "android"
        : Platform.IsIOS() ? "ios"
        : Platform.IsDesktopHardware() ? "steam"
        : "unknown";
}
