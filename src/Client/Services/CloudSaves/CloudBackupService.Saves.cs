using Logic.Gameplay;
using Logic.Saves;
using TallowmereSdk;

namespace Client.Services;

/// <summary>What the player does with cloud saves, where the game's own one needs care.</summary>
public static partial class CloudBackupService
{
    /// <summary>What became of a new name for a cloud save.</summary>
    public enum RenameResult
    {
        Renamed,
        NotUploaded,
        ChangedElsewhere,
    }

    private static UserDataController Player => Controllers.userDataController;

    public static string GetAlias(CloudSave save) => save.Read(CloudSaveNotes.Alias, "");

    /// <summary>Whether the running game is backed up in this cloud save.</summary>
    public static bool IsLiveCloudSave(CloudSave? save) =>
        save != null && Controllers.initialized && save.Id == Player.GetAutoBackupCloudSaveId() && OwnCopy.IsOwn(save);

    public static async Task<RenameResult> RenameAsync(CloudSave save, string alias)
    {
        if (IsLiveCloudSave(save))
        {
            Player.SetAutoBackupAlias(alias);
            save.Metadata[CloudSaveNotes.Alias] = alias;
            return await UploadNowAsync() ? RenameResult.Renamed : RenameResult.NotUploaded;
        }
        byte[] file = await Tallowmere.CloudSaves.DownloadAsync(save.Id);
        var current = await Tallowmere.CloudSaves.GetAsync(save.Id);
        if (current?.UpdatedAt != save.UpdatedAt)
            return RenameResult.ChangedElsewhere;
        // Some networks answer with a page of their own, which must not take the place of the game. A server may leave out the size.
        if (save.FileSize > 0 && file.Length != save.FileSize)
            throw new InvalidDataException($"The cloud save has {save.FileSize} bytes, but {file.Length} have arrived.");
        try
        {
            await Tallowmere.CloudSaves.UpdateAsync(save.Id, new()
            {
                File = file,
                FileName = save.Filename,
                PlayTime = save.PlayTime,
                StartedPlayingAt = save.StartedPlayingAt,
                Metadata = new(save.Metadata) { [CloudSaveNotes.Alias] = alias, [CloudSaveNotes.BuildsOn] = save.GetState() },
            });
            return RenameResult.Renamed;
        }
        catch (TallowmereConflictException failure) when (failure.Reason == CloudSaveNotes.HasChanged)
        {
            return RenameResult.ChangedElsewhere;
        }
    }

    /// <summary>A game that was loaded from the cloud is backed up in the same cloud save from then on.</summary>
    public static void AdoptCloudSave(CloudSave? save, UserDataModel? model)
    {
        if (save == null || model == null)
            return;
        model.autoBackupCloudSaveId = save.Id;
        model.autoBackupAccountId = _session.User?.Id ?? 0;
        model.autoBackupAlias = GetAlias(save);
    }

    /// <summary>The next backup looks for a place anew.</summary>
    public static void ResetTrackedCloudSave()
    {
        if (Controllers.initialized)
            Player.SetAutoBackupCloudSave(0, 0);
        _copy = new();
    }

    internal static void OnDeleted(int saveId)
    {
        _session.IsHalted = false; // There is room now.
        _copy.OnDeleted(saveId);
    }
}
