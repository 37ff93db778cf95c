using Logic.Gameplay;
using Logic.Persistence;
using Logic.Texts;
using TallowmereSdk;
using static Client.Services.CloudBackupStatus;

namespace Client.Services;

/// <summary>One backup from its beginning to its end. Whoever signs in or out meanwhile, or imports a game, makes it void.</summary>
public static partial class CloudBackupService
{
    private const string FileName = "auto-backup.txt", RowHasChanged = "cloud-save:changed";

    /// <param name="isAsked">Whether the player has asked for the backup, and may want to keep any game.</param>
    private static async Task UploadAsync(bool isAsked)
    {
        _uploading = true;
        var hasContextChanged = WatchContext();
        SetStatus(Uploading);
        try
        {
            // One more try, as another machine may have saved between the look and the upload.
            if (!await TryBackUpAsync(isAsked, hasContextChanged) && !await TryBackUpAsync(isAsked, hasContextChanged))
                ScheduleRetry("Another device keeps saving.");
        }
        catch (Exception failure)
        {
            _checkedRow = null;
            // What was refused to the last account or game says nothing about this one.
            if (!hasContextChanged())
                HandleFailure(failure);
        }
        _uploading = false;
        TryShowPendingConflict();
        if (!_forceRequested)
            return;
        _forceRequested = false;
        RequestBackup(true, false);
    }

    /// <returns>Answers whether another account or game has come since.</returns>
    private static Func<bool> WatchContext()
    {
        string token = Tallowmere.AuthToken!, uniqueId = Player.GetUniqueId();
        int imports = _imports; // A newer copy of the game has the same id.
        return () => Tallowmere.AuthToken != token || !Controllers.initialized || Player.GetUserDataModel().uniqueId != uniqueId || _imports != imports;
    }

    /// <returns>False when another machine was faster.</returns>
    private static async Task<bool> TryBackUpAsync(bool isAsked, Func<bool> hasContextChanged)
    {
        string uniqueId = Player.GetUniqueId();
        // Before any waiting: a game that has just been opened is still the one that was closed.
        bool isUnchanged = Player.GetAutoBackupCloudSaveId() != 0 && GetSignature() == _lastSignature;
        bool isVerified = CurrentUser is { IsEmailVerified: true } || await FetchUserAsync(hasContextChanged);
        if (!isVerified || hasContextChanged())
            return true;

        var found = _checkedRow is { } known ? new(known, null) : await FindRowsAsync(uniqueId);
        if (hasContextChanged())
            return true;
        _checkedRow = found.Own;
        if (found.Own != null)
            Track(found.Own.Id);
        int newerId = found.Newer?.Id ?? 0;
        if (newerId != 0 && !_conflictsNotified.Contains(newerId))
            _pendingConflictRowId = newerId;
        if (isUnchanged && (found.Own ?? found.Newer) != null)
        {
            // What is here lies in the cloud already, or did until another machine went on from it.
            Write("Nothing changed since last backup, skipping.");
            if (newerId != 0)
                _nextAllowedAtMs = NowMs + IntervalMs; // Whoever is about to load the newer game needs no copy of this one.
            Finish();
            return true;
        }
        if (found is (null, null) && !isAsked && HasHardlyBegun())
        {
            // Whoever signs in on a new machine is about to load the game of another one.
            _nextAllowedAtMs = NowMs + IntervalMs;
            SetStatus(Pending);
            return true;
        }
        if (newerId != 0)
            Write($"Cloud save {newerId} went on elsewhere: keeping it and backing up separately.");

        var info = MakeSaveInfo(uniqueId, found);
        // What the player does from now on is not on its way.
        string progress = GetProgress();
        CloudSave result;
        try
        {
            result = (await Tallowmere.CloudSaves.UpdateOrCreateAsync(found.Own?.Id, info))!;
        }
        catch (TallowmereConflictException failure) when (failure.Reason == RowHasChanged)
        {
            _checkedRow = null;
            return false;
        }
        if (hasContextChanged())
        {
            Write($"Context changed during upload of cloud save {result.Id}; result discarded.");
            return true;
        }
        Record(result, progress);
        Write($"Backup {(result.Id == found.Own?.Id ? "updated" : "created")} (cloud save {result.Id}).");
        Finish();
        return true;
    }

    private static bool HasHardlyBegun() => Player.GetTotalTimePlayed().TotalSeconds < IntervalSeconds && Player.GetTotalInAppPurchases() == 0;

    /// <returns>Whether the player may keep saves in the cloud.</returns>
    private static async Task<bool> FetchUserAsync(Func<bool> hasContextChanged)
    {
        _nextEmailCheckMs = NowMs + IntervalMs;
        var user = await Tallowmere.Auth.GetProfileAsync() ?? throw new InvalidDataException("The server answered without a profile.");
        if (hasContextChanged())
            return false;
        SetUser(user);
        if (!user.IsEmailVerified)
            SetStatus(NeedsEmailVerification);
        return user.IsEmailVerified;
    }

    private static CloudSaveInfo MakeSaveInfo(string uniqueId, CloudRows rows)
    {
        long state = NowMs, replaced = rows.Own?.GetState() ?? 0;
        Player.AddCloudState(state, replaced);
        string alias = ChooseAlias(isSeparate: rows.Own == null && rows.Newer != null);

        // The state is on the disk before it is on its way: the next start knows it even if the answer gets lost.
        string saveData = SaveManager.Save(false).saveData;
        if (saveData.Length == 0)
            throw new InvalidOperationException("The game can't be saved right now.");
        long created = Player.GetCreationTimestamp();
        var info = new CloudSaveInfo
        {
            File = CloudHandler.EncodeToBytes(saveData),
            FileName = FileName,
            PlayTime = Player.GetTotalTimePlayed(),
            StartedPlayingAt = created > 0 ? DateTimeOffset.FromUnixTimeMilliseconds(created) : null,
        };
        CloudHandler.GetSetMetadata(info.Metadata, alias, info);
        info.Metadata["auto_backup"] = true;
        info.Metadata[CloudSaveNotes.UniqueId] = uniqueId;
        info.Metadata["activity_count"] = Player.GetActivityCount();
        info.Metadata["platform"] = CloudHandler.GetPlatform();
        info.Metadata[CloudSaveNotes.State] = state;
        info.Metadata["highest_finished_zone"] = Player.GetHighestFinishedZonePersist();
        info.Metadata["ancient_souls"] = Controllers.ancientSoulsController.GetCurrentAncientSouls();
        if (replaced != 0)
            info.Metadata[CloudSaveNotes.BuildsOn] = replaced;
        return info;
    }

    /// <param name="isSeparate">Whether the new copy lies beside one that went on elsewhere.</param>
    private static string ChooseAlias(bool isSeparate)
    {
        string alias = Player.GetAutoBackupAlias(), suffix = $" ({TallowmereConfig.GetCurrentPlatform()})";
        if (alias.Length == 0)
        {
            long created = Player.GetCreationTimestamp();
            var since = DateTimeOffset.FromUnixTimeMilliseconds(created > 0 ? created : NowMs);
            alias = GTexts.game_from_s.Localize(since.ToString("MMM d, yyyy"));
        }
        if (isSeparate && !alias.EndsWith(suffix, StringComparison.Ordinal))
            alias += suffix;
        Player.SetAutoBackupAlias(alias);
        return alias;
    }

    private static void Record(CloudSave result, string progress)
    {
        _checkedRow = result;
        bool isElsewhere = result.Id != Player.GetAutoBackupCloudSaveId();
        Player.SetAutoBackupCloudSave(result.Id, CurrentUser!.Id);
        if (isElsewhere)
            SaveManager.Save(false); // The window may be about to close.
        _lastSignature = Sign(result.Id, progress);
        _lastError = null;
        _lastUploadedAtMs = NowMs;
        _nextAllowedAtMs = _lastUploadedAtMs + IntervalMs;
        _failedAttempts = 0;
        SavePrefs();
    }

    private static void Finish()
    {
        SetPending(false);
        SetStatus(Idle);
    }
}
