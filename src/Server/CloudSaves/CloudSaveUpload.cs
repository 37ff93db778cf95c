using System.Globalization;
using System.Text.Json.Nodes;
using Logic.Texts;
using Server.Hosting;

namespace Server.CloudSaves;

/// <summary>A save as the game sends it: the file, byte for byte, and what the game notes about it.</summary>
internal sealed record CloudSaveUpload(
    byte[] File, string Filename, long PlayTime, long? StartedPlayingAt, JsonObject Metadata, string Platform, string GameVersion)
{
    private const int LargestNotes = 16 * 1024;

    /// <summary>When the uploaded game was played last, by its own machine's clock. It names that state of the game.</summary>
    public string? State => GetText(Metadata, "local_timestamp");

    /// <summary>The state that the uploading machine knows to be the newest in this cloud save.</summary>
    public string? BuildsOn => GetText(Metadata, "builds_on");

    public static string? GetText(JsonNode metadata, string name) => metadata[name]?.ToString();

    public static async Task<CloudSaveUpload> ReadAsync(HttpRequest request)
    {
        var form = await request.ReadFieldsAsync();
        var file = form.Files["file"];
        if (file is null || file.Length == 0)
            throw Refusal.WrongInput("file", "There is no game in this upload.");
        if (file.Length > Transfers.LargestSave)
            throw Refusal.WrongInput("file", TTexts.this_game_is_too_large_for_the_cloud);

        byte[] bytes = new byte[file.Length];
        await using (var content = file.OpenReadStream())
            await content.ReadExactlyAsync(bytes);

        return new CloudSaveUpload(
            bytes, file.FileName.Length is > 0 and <= 200 ? file.FileName : "save.dat", ReadPlayTime(form["play_time"]),
            ReadStart(form["started_playing_at"]), ReadMetadata(form["metadata"]),
            request.GetPlatform(), request.GetGameHeader("Game-Version"));
    }

    private static long ReadPlayTime(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return 0;
        return int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int seconds)
            ? seconds
            : throw Refusal.WrongInput("play_time", "The time played is no number of seconds.");
    }

    private static long? ReadStart(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return null;
        // A date at the very edge of the calendar is none any more in some time zones.
        return DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var start)
            && start.Year is > 1 and < 9999
            ? start.ToUnixTimeMilliseconds()
            : throw Refusal.WrongInput("started_playing_at", "The beginning of the game is no date.");
    }

    private static JsonObject ReadMetadata(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return [];
        return (text.Length <= LargestNotes ? JsonText.TryParse(text) : null)
            ?? throw Refusal.WrongInput("metadata", "The notes about this game cannot be read.");
    }
}
