using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;
using TallowmereSdk;
using static Client.Services.CloudBackupStatus;

namespace Client.Services;

/// <summary>One backup from its beginning to its end. Whoever signs in or out meanwhile, or begins another game, makes it void.</summary>
/// <param name="isAsked">Whether the player has asked for the backup, and may want to keep any game.</param>
sealed class CloudBackup(BackupSession session, OwnCopy copy, bool isAsked)
{
    private static UserDataController Player => Controllers.userDataController;

    /// <returns>How the backups are getting on now.</returns>
    public async Task<CloudBackupStatus> RunAsync()
    {
        try
        {
            return await TryAsync();
        }
        catch (TallowmereConflictException failure) when (failure.Reason == CloudSaveNotes.HasChanged)
        {
            // Another machine has saved between the look and the upload.
            copy.Row = null;
            return await TryAsync();
        }
    }

    private async Task<CloudBackupStatus> TryAsync()
    {
        // Before any waiting: a game that has just been opened is still the one that was closed.
        bool isUnchanged = copy.IsUpToDate;
        if (session.User is not { IsEmailVerified: true })
            session.User = await AskAsync(Tallowmere.Auth.GetProfileAsync()) ?? throw new InvalidDataException("The server answered without a profile.");
        if (!session.User.IsEmailVerified)
        {
            session.Pause();
            return NeedsEmailVerification;
        }

        copy.Row ??= await AskAsync(copy.FindAsync());
        if (copy.Row != null)
            Player.SetAutoBackupCloudSave(copy.Row.Id, session.User.Id);
        if (isUnchanged && copy.Signature.StartsWith($"{(copy.Row ?? copy.Newer)?.Id}|", StringComparison.Ordinal))
        {
            // What is here lies in the cloud already, or did until another machine went on from it.
            Log.Write("[CloudBackup] Nothing changed since last backup, skipping.");
            if (copy.Row == null)
                session.Pause(); // Whoever is about to load the newer game needs no copy of this one.
            return Idle;
        }
        if ((copy.Row ?? copy.Newer) == null && !isAsked && (HasHardlyBegun() || session.IsNew && CloudBackupService.IsLeftByAnother))
        {
            // Whoever signs in on a new machine, or on one that others use, too, is about to load another game.
            session.Pause();
            return Pending;
        }
        if (copy is { Row: null, Newer: { } newer })
            Log.Write($"[CloudBackup] Cloud save {newer.Id} went on elsewhere: keeping it and backing up separately.");

        var info = MakeSaveInfo();
        // What the player does from now on is not on its way.
        string progress = OwnCopy.GetProgress();
        var row = (await AskAsync(Tallowmere.CloudSaves.UpdateOrCreateAsync(copy.Row?.Id, info)))!;
        Log.Write($"[CloudBackup] Backup {(row.Id == copy.Row?.Id ? "updated" : "created")} (cloud save {row.Id}).");
        bool isElsewhere = row.Id != Player.GetAutoBackupCloudSaveId();
        Player.SetAutoBackupCloudSave(row.Id, session.User.Id);
        if (isElsewhere)
            SaveManager.Save(false); // The window may be about to close.
        (copy.Row, copy.Signature) = (row, $"{row.Id}|{progress}");
        BackupSession.LastBackupMs = BackupSession.NowMs;
        session.Pause();
        return Idle;
    }

    /// <summary>Waits for an answer of the server, good or bad, and gives up when another account or game has come by then.</summary>
    private async Task<T> AskAsync<T>(Task<T> request)
    {
        await Task.WhenAny(request);
        return CloudBackupService.IsCurrent(copy) ? await request : throw new OperationCanceledException("Context changed; result discarded.");
    }

    private static bool HasHardlyBegun() =>
        Player.GetTotalTimePlayed().TotalSeconds < CloudBackupService.IntervalSeconds && Player.GetTotalInAppPurchases() == 0;

    private CloudSaveInfo MakeSaveInfo()
    {
        long state = BackupSession.NowMs, replaced = copy.Row?.GetState() ?? 0;
        Player.AddCloudState(state, replaced);
        string alias = ChooseAlias(isSeparate: copy.Row == null && copy.Newer != null);

        // The state is saved before it is on its way: the next start knows it even if the answer gets lost.
        string saveData = SaveManager.Save(false).saveData;
        if (saveData.Length == 0)
            throw new InvalidOperationException("The game can't be saved right now.");
        long created = Player.GetCreationTimestamp();
        var info = new CloudSaveInfo
        {
            File = CloudHandler.EncodeToBytes(saveData),
            FileName = "auto-backup.txt",
            PlayTime = Player.GetTotalTimePlayed(),
            StartedPlayingAt = created > 0 ? DateTimeOffset.FromUnixTimeMilliseconds(created) : null,
        };
        CloudHandler.GetSetMetadata(info.Metadata, alias, info);
        info.Metadata["auto_backup"] = true;
        info.Metadata[CloudSaveNotes.UniqueId] = Player.GetUniqueId();
        info.Metadata[CloudSaveNotes.ActivityCount] = Player.GetActivityCount();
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
            var since = DateTimeOffset.FromUnixTimeMilliseconds(created > 0 ? created : BackupSession.NowMs);
            alias = GTexts.game_from_s.Localize(since.ToString("MMM d, yyyy"));
        }
        if (isSeparate && !alias.EndsWith(suffix, StringComparison.Ordinal))
            alias += suffix;
        Player.SetAutoBackupAlias(alias);
        return alias;
    }
}
