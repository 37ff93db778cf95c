using Client.Popups;
using Logic.Gameplay;
using Logic.Persistence;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>
/// Which cloud save belongs to this game. A copy may be replaced only while it holds a state that this game comes from;
/// when another machine went on with it, the player is told, and this game gets a copy of its own once it goes on, too.
/// </summary>
public static partial class CloudBackupService
{
    private static readonly HashSet<int> _conflictsNotified = [];

    /// <summary>The game's own copy, as this machine last saw it.</summary>
    private static CloudSave? _checkedRow;
    private static int _pendingConflictRowId;

    /// <summary>What became of a new name for a cloud save.</summary>
    public enum RenameResult
    {
        Renamed,
        NotUploaded,
        ChangedElsewhere,
    }

    public static string GetAlias(CloudSave save) => save.Read(CloudSaveNotes.Alias, "");

    /// <summary>Whether the running game is backed up in this cloud save.</summary>
    public static bool IsLiveCloudSave(CloudSave? save) =>
        save != null && Controllers.initialized && save.Id == Player.GetAutoBackupCloudSaveId() && IsOwn(save);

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
        catch (TallowmereConflictException failure) when (failure.Reason == RowHasChanged)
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
        model.autoBackupAccountId = CurrentUser?.Id ?? 0;
        model.autoBackupAlias = GetAlias(save);
        _checkedRow = null;
    }

    /// <summary>The next backup looks for a place anew.</summary>
    public static void ResetTrackedCloudSave()
    {
        if (Controllers.initialized)
            Player.SetAutoBackupCloudSave(0, 0);
        ForgetRow();
        SavePrefs();
    }

    internal static void OnDeleted(int saveId)
    {
        _haltedForSession = false; // There is room now.
        if (saveId == _pendingConflictRowId)
            _pendingConflictRowId = 0;
    }

    private static void ForgetRow() => (_lastSignature, _checkedRow, _pendingConflictRowId) = (null, null, 0);

    private static async Task<CloudRows> FindRowsAsync(string uniqueId)
    {
        int trackedId = Player.GetAutoBackupCloudSaveId();
        var tracked = trackedId == 0 ? null : await GetRowAsync(trackedId);
        if (tracked != null && IsOwn(tracked))
            return new(tracked, null);

        // The answer to an earlier upload may have been lost, or somebody else was signed in for a while.
        var copies = (await Tallowmere.CloudSaves.GetAllAsync())
            .Where(save => save.Read(CloudSaveNotes.UniqueId, "") == uniqueId).OrderByDescending(save => save.UpdatedAt).ToList();
        var own = copies.Find(IsOwn);
        if (own != null)
            Write($"Found existing cloud save row {own.Id} for this save.");
        return new(own, tracked ?? (own == null ? copies.FirstOrDefault() : null));
    }

    private static bool IsOwn(CloudSave save) => Player.ComesFromCloudState(save.GetState());

    /// <returns>Null when the cloud save was deleted or belongs to another account.</returns>
    private static async Task<CloudSave?> GetRowAsync(int id)
    {
        try
        {
            return await Tallowmere.CloudSaves.GetAsync(id);
        }
        catch (TallowmereNetworkException failure) when (failure.Status == 404 || failure is TallowmereForbiddenException and not TallowmereEmailNotVerifiedException)
        {
            return null;
        }
    }

    private static void ApplyAccountOwnership(User user)
    {
        if (!Controllers.initialized)
            return;
        int rowId = Player.GetAutoBackupCloudSaveId(), accountId = Player.GetAutoBackupAccountId();
        if (rowId != 0 && accountId == 0)
            Player.SetAutoBackupCloudSave(rowId, user.Id);
        else if (accountId != 0 && accountId != user.Id)
        {
            Write("Different account than the tracked cloud row, will search or create a new one.");
            Player.SetAutoBackupCloudSave(0, 0);
            ForgetRow();
        }
    }

    /// <summary>Tells the player of the other machine's game in a calm moment, once for each copy.</summary>
    private static void TryShowPendingConflict()
    {
        if (_pendingConflictRowId == 0 || _isQuitting || !Popup.CanShowPrompt())
            return;
        _conflictsNotified.Add(_pendingConflictRowId);
        Popup.ShowMessage(ATexts.a_newer_version_of_this_save_exists_in_the_cloud)?.OpenedByItself();
        _pendingConflictRowId = 0;
    }

    /// <summary>A start looks first at the cloud save that the game was last in. So it finds the one that the player was not told of.</summary>
    private static void LeaveConflictToNextStart()
    {
        if (_pendingConflictRowId == 0)
            return;
        Track(_pendingConflictRowId);
        SavePrefs();
        SaveManager.Save(false);
    }

    /// <summary>A game that is backed up stays so.</summary>
    private static void Track(int rowId)
    {
        bool isBackedUp = GetSignature() == _lastSignature;
        Player.SetAutoBackupCloudSave(rowId, Player.GetAutoBackupAccountId());
        if (isBackedUp)
            _lastSignature = GetSignature();
    }
}
