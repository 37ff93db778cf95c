/*
 * Carries out the player's own requests on cloud saves: listing, downloading, deleting and
 * storing. Each request goes through Do, which starts it without waiting, so callers return before
 * the outcome is known and learn it from TallowmereAuthEvents. An exception in a request becomes
 * the text given to its failure events. Export also gathers the notes beside the save with
 * GetSetMetadata, and CloudSaveEntryController reads some of them back to fill and lock its row.
 */
using System.Globalization;
using System.Text;
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
using TallowmereSdk;

namespace Client.Services;

/// <summary>
/// What the player does with the cloud saves of the account. Outcomes are told by <see cref="TallowmereAuthEvents"/>.
/// </summary>
public static class CloudHandler
{
    public const int cloudSaveVersion = 1;

    /// <summary>Makes a new cloud save instead of replacing one.</summary>
    public const int NewSave = -1;

    public static void RetrieveAll() => Do(
        async () => TallowmereAuthEvents.CloudSavesMultipleFetched(await Tallowmere.CloudSaves.GetAllAsync()),
        error => TallowmereAuthEvents.CloudSavesMultipleFetchFailed(error));

    /// <summary>Downloads a cloud save for whoever asks the player whether to go on with it.</summary>
    public static void Import(int saveId) => Do(
        async () =>
        {
            // An answer of null is thrown as an exception, so it reaches both failure events by
            // the same way as a failed call.
            var save = await Tallowmere.CloudSaves.GetAsync(saveId) ?? throw new InvalidDataException("The server answered without a cloud save.");
            TallowmereAuthEvents.CloudSavesFetched(save);
            TallowmereAuthEvents.CloudSaveImported(save, await Tallowmere.CloudSaves.DownloadAsync(saveId));
        },
        error =>
        {
            TallowmereAuthEvents.CloudSavesFetchFailed(error);
            TallowmereAuthEvents.CloudSaveImportFailed(error);
        });

    public static void Delete(int saveId) => Do(
        async () =>
        {
            await Tallowmere.CloudSaves.DeleteAsync(saveId);
            // Runs only once the server call has succeeded, and before the success event, so
            // listeners find the backup service already told.
            CloudBackupService.OnDeleted(saveId);
            TallowmereAuthEvents.CloudSaveDeleted();
        },
        error => TallowmereAuthEvents.CloudSaveDeletionFailed(error));

    public static void Export(string saveString, string? fileName, string? saveAlias, Dictionary<string, object?>? metadata, int targetSaveId)
    {
        var info = new CloudSaveInfo
        {
            File = EncodeToBytes(saveString),
            FileName = fileName ?? "",
            PlayTime = Controllers.userDataController.GetTotalTimePlayed(),
        };
        // Set after the initializer because the alias may come from info.FileName. Without a
        // saveAlias, the file name "Run 2" becomes the alias; if that is empty too,
        // GetDefaultSaveName supplies one.
        info.Metadata = GetSetMetadata(metadata, saveAlias, info);
        if (targetSaveId == NewSave)
            Do(async () => TallowmereAuthEvents.CloudSaveExported((await Tallowmere.CloudSaves.CreateAsync(info))!),
                error => TallowmereAuthEvents.CloudSaveExportFailed(error));
        else
            Do(async () => TallowmereAuthEvents.CloudSaveUpdated((await Tallowmere.CloudSaves.UpdateAsync(targetSaveId, info))!),
                error => TallowmereAuthEvents.CloudSaveUpdateFailed(error));
    }

    public static byte[] EncodeToBytes(string saveString) => Encoding.UTF8.GetBytes(saveString);
    public static string DecodeToUTF8(byte[] saveBytes) => Encoding.UTF8.GetString(saveBytes);
    public static string GetPlatform() => TallowmereConfig.GetCurrentPlatform().ToString().ToLowerInvariant();
    public static string GetDefaultSaveName() => "Save " + Controllers.userDataController.GetUnixTimestamp();

    /// <summary>Adds what every cloud save tells about its game. Other games read it by these names.</summary>
    public static Dictionary<string, object?> GetSetMetadata(Dictionary<string, object?>? metadata, string? saveAlias, CloudSaveInfo? cloudSaveInfo)
    {
        var player = Controllers.userDataController;
        var save = player.GetUserDataModel();
        // A dictionary passed in is written to directly, and what it holds under the names below
        // is replaced.
        metadata ??= [];
        metadata["alias"] = saveAlias ?? (string.IsNullOrEmpty(cloudSaveInfo?.FileName) ? GetDefaultSaveName() : cloudSaveInfo.FileName);
        metadata["version"] = cloudSaveVersion;
        metadata["internal_version"] = save.latestBuildLoaded;
        // The timestamp counts milliseconds. Zero becomes 1970-01-01T00:00:00.0000000+00:00, which
        // CloudSaveEntryController shows as an empty line. The invariant culture keeps the text
        // readable on machines with other settings.
        metadata["last_played_at"] = DateTimeOffset.FromUnixTimeMilliseconds(player.GetUnixTimestamp()).ToString("o", CultureInfo.InvariantCulture);
        metadata["rubies"] = Controllers.rubiesController.GetCurrentRubies();
        metadata["current_zone"] = save.currentZoneHeight;
        // Stored as a percentage: 0.25 is written as 25.
        metadata["transcendent_power"] = (Controllers.ancientSoulsController.GetTranscendentPower() * 100).ToFloat();
        metadata["in_app_purchases"] = player.GetTotalInAppPurchases() > 0;
        metadata["save_duration_in_seconds"] = player.GetSecondsSincePlayerCreated();
        return metadata;
    }

    private static void Do(Func<Task> action, Action<string> fail) => Stage.Current.Tasks.Forget(DoAsync(action, fail));

    /// <summary>
    /// Nobody awaits the outcome, so the exception has to be caught here to reach the player. One
    /// thrown while success is being reported also ends in fail.
    /// </summary>
    private static async Task DoAsync(Func<Task> action, Action<string> fail)
    {
        try
        {
            await action();
        }
        catch (Exception failure)
        {
            fail(Refusals.Tell(failure));
        }
    }
}
