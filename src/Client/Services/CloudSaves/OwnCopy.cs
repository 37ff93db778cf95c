using Client.App;
using Client.Popups;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>
/// Which cloud save belongs to this game. A copy may be replaced only while it holds a state that this game comes from;
/// when another machine went on with it, the player is told, and this game gets a copy of its own once it goes on, too.
/// Another account or game begins with a new object.
/// </summary>
sealed class OwnCopy
{
    private const string PrefSignature = "cloudBackup_lastSignature";

    private int _toldRowId;
    private PopupView? _notice;

    /// <summary>The cloud save as this machine last saw it. Null when it has to be looked for.</summary>
    public CloudSave? Row { get; set; }

    /// <summary>The cloud save in which another machine went on with this game.</summary>
    public CloudSave? Newer { get; private set; }

    /// <summary>The last backup: the id of its cloud save, then what the game was like. Empty when that doesn't matter any more.</summary>
    public string Signature
    {
        get;
        set => DevicePreferences.Keep(PrefSignature, field = value);
    } = "";

    /// <summary>Whether the last backup holds the game as it is now.</summary>
    public bool IsUpToDate => Signature.EndsWith('|' + GetProgress(), StringComparison.Ordinal);

    private static UserDataController Player => Controllers.userDataController;

    /// <summary>A notice that nobody has closed yet may stand in a window that nobody sees.</summary>
    private bool HasNews => Newer != null && (Newer.Id != _toldRowId || _notice is { IsDestroyed: false, IsClosing: false });

    /// <summary>A new process knows what the last one has backed up.</summary>
    public static OwnCopy Resume() => new() { Signature = DevicePreferences.Get(PrefSignature) };

    public static bool IsOwn(CloudSave save) => Player.ComesFromCloudState(save.GetState());

    /// <summary>Tells apart any two moments of a game that was played in between.</summary>
    public static string GetProgress()
    {
        var save = Player.GetUserDataModel();
        return string.Join('|', Player.GetActivityCount(), Player.GetHighestFinishedZonePersist(), Player.GetCurrentZoneHeight(),
            Player.GetTotalInAppPurchases(), Controllers.rubiesController.GetCurrentRubies(), Controllers.ancientSoulsController.GetCurrentAncientSouls(),
            save.totalKills, save.heroSouls, save.numberOfTranscensions, save.uniqueId, save.autoBackupAlias);
    }

    /// <summary>Looks for <see cref="Newer"/>, too.</summary>
    /// <returns>The cloud save that this game may replace, if there is one.</returns>
    public async Task<CloudSave?> FindAsync()
    {
        string uniqueId = Player.GetUniqueId();
        int trackedId = Player.GetAutoBackupCloudSaveId();
        var tracked = trackedId == 0 ? null : await GetRowAsync(trackedId);
        if (tracked != null && IsOwn(tracked))
            return tracked;
        if (tracked?.Read(CloudSaveNotes.UniqueId, "") != uniqueId)
            tracked = null; // Another game, perhaps on another server.
        else if (Player.HasForgottenCloudState(tracked.GetState()) && !IsAhead(tracked))
            tracked = null; // The server was put back to a backup of long ago.

        // The answer to an earlier upload may have been lost, or somebody else was signed in for a while.
        var copies = (await Tallowmere.CloudSaves.GetAllAsync())
            .Where(save => save.Read(CloudSaveNotes.UniqueId, "") == uniqueId).OrderByDescending(save => save.UpdatedAt).ToList();
        var own = copies.Find(IsOwn);
        if (own != null)
            Log.Write($"[CloudBackup] Found existing cloud save row {own.Id} for this save.");
        // An older copy may be left from a time on another account, or from before the own one was deleted.
        Newer = tracked ?? (own == null ? copies.Find(IsAhead) : null);
        return own;
    }

    /// <summary>Tells the player of the other machine's game in a calm moment, once for each copy.</summary>
    public void TryTellOfNewer()
    {
        if (!HasNews || !Popup.CanShowPrompt())
            return;
        _toldRowId = Newer!.Id;
        _notice = Popup.ShowMessage(ATexts.a_newer_version_of_this_save_exists_in_the_cloud)?.OpenedByItself();
    }

    /// <summary>A look begins with the cloud save that the game was last in. So the next one finds what the player was not told of.</summary>
    /// <returns>Whether there was such a thing.</returns>
    public bool LeaveNewsToNextLook()
    {
        if (HasNews)
            Player.SetAutoBackupCloudSave(Newer!.Id, Player.GetAutoBackupAccountId());
        return HasNews;
    }

    public void OnDeleted(int rowId)
    {
        if (rowId == Newer?.Id)
            Newer = null;
    }

    /// <summary>Whether more was done there than in this game, or for longer.</summary>
    private static bool IsAhead(CloudSave save) =>
        save.Read(CloudSaveNotes.ActivityCount, 0.0) > Player.GetActivityCount() || save.PlayTime > Player.GetTotalTimePlayed();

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
}
