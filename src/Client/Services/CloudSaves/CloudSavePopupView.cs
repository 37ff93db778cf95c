/*
 * Shows the account's cloud saves as rows in a popup and lets the player act on the chosen one.
 * Requests go out through CloudHandler and CloudBackupService. The answers to a fetch, an import
 * or a deletion come back through the static TallowmereAuthEvents, which OnStarted listens to
 * before it asks for the list and OnDestroyed lets go of. Rename, import and delete share the
 * chosen entry: SetCurrentSelectedSave sets it, and a new list clears it. After a successful
 * rename, deletion or backup the whole list is fetched again instead of being patched.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Services;

/// <summary>All cloud saves of the account: load one, rename it, delete it, or back up the running game now.</summary>
public sealed class CloudSavePopupView : Component
{
    /// <summary>
    /// Null until a row is chosen and again after each new list, so whatever reads it has to check
    /// first.
    /// </summary>
    private CloudSaveEntryController? currentSelectedSave;
    private bool _isImporting;

    public Label description = null!;
    public Label stateOfList = null!;
    public SceneObject cloudSaveHolder = null!;
    public ButtonView newSaveButton = null!;
    public ButtonView exportButton = null!;
    public ButtonView importButton = null!;

    public void SetCurrentSelectedSave(CloudSaveEntryController entry)
    {
        currentSelectedSave?.OnSaveDeselected();
        currentSelectedSave = entry;
        newSaveButton.Enable();
        // Choosing another row during a download must not open the button again.
        // SetImporting(false) does that once the answer is there.
        importButton.Toggle(!_isImporting);
    }

    protected override void OnStarted()
    {
        Popup.FrameOf(this)?.SetTitle(CTexts.cloud_saves);
        TextFuncs.SetText(stateOfList, LTexts.loading_dot_dot_dot);
        newSaveButton.SetText(RTexts.rename).SetCallback(OnRenameClicked).Disable();
        exportButton.SetText(BTexts.back_up_now).SetCallback(OnBackupNowClicked).Toggle(CloudBackupService.HasSession());
        importButton.SetText(ITexts.import).SetCallback(OnImportClicked).Disable();
        ShowStatus();
        CloudBackupService.StatusChanged += ShowStatus;

        // The listeners are in place before RetrieveAll, so that even an immediate answer is
        // heard.
        TallowmereAuthEvents.CloudSavesMultipleFetched += OnSaveEntriesLoaded;
        TallowmereAuthEvents.CloudSavesMultipleFetchFailed += OnSaveEntriesFailed;
        TallowmereAuthEvents.CloudSaveImported += OnImportSucceeded;
        TallowmereAuthEvents.CloudSaveImportFailed += OnImportFailed;
        TallowmereAuthEvents.CloudSaveDeleted += OnDeleteSucceeded;
        TallowmereAuthEvents.CloudSaveDeletionFailed += ShowError;
        CloudHandler.RetrieveAll();
    }

    protected override void OnDestroyed()
    {
        // These events are static and outlive the popup. A handler left behind would keep this
        // view in memory and call it after its end.
        CloudBackupService.StatusChanged -= ShowStatus;
        TallowmereAuthEvents.CloudSavesMultipleFetched -= OnSaveEntriesLoaded;
        TallowmereAuthEvents.CloudSavesMultipleFetchFailed -= OnSaveEntriesFailed;
        TallowmereAuthEvents.CloudSaveImported -= OnImportSucceeded;
        TallowmereAuthEvents.CloudSaveImportFailed -= OnImportFailed;
        TallowmereAuthEvents.CloudSaveDeleted -= OnDeleteSucceeded;
        TallowmereAuthEvents.CloudSaveDeletionFailed -= ShowError;
    }

    private static void ShowError(string error) => Popup.ShowMessage(error);

    private void ShowStatus()
    {
        string status = CloudBackupService.HasSession() ? CloudBackupService.GetLocalizedStatus() + "\n" : "";
        TextFuncs.SetText(description, status + STexts.select_a_save_to_load_rename_or_delete);
    }

    /// <summary>Makes the list anew in its place, as the player may have opened something above it. No save is chosen then.</summary>
    private void OnSaveEntriesLoaded(IReadOnlyList<CloudSave> saves)
    {
        TextFuncs.SetText(stateOfList, saves.Count == 0 ? TTexts.there_are_no_saves_yet : "");
        // The old entry isn't told that it was deselected, as its row is destroyed just below.
        currentSelectedSave = null;
        newSaveButton.Disable();
        importButton.Disable();
        // Walks a copy, because destroying a row may change Children during the loop.
        foreach (var row in cloudSaveHolder.Children.ToArray())
            row.Destroy();
        SceneObject? first = null;
        // True sorts above false here, so the live save comes first and the others follow from
        // newest to oldest. A live save of Monday stands above another one of Friday.
        foreach (var save in saves.OrderByDescending(CloudBackupService.IsLiveCloudSave).ThenByDescending(save => save.UpdatedAt))
        {
            var entry = CloudSaveEntryTemplate.Build();
            cloudSaveHolder.Children.Add(entry.Object);
            entry.Init(save, this);
            if (!entry.locked)
                first ??= entry.Object;
        }
        // While there was no list, a game controller stood at the first button, which needs a save. Whoever has moved on stays there.
        if (first != null && InputModeManager.IsControllerMode && Stage.Selection.Current == newSaveButton.Object)
            Stage.Selection.Select(first);
    }

    private void OnSaveEntriesFailed(string error)
    {
        TextFuncs.SetText(stateOfList, "");
        ShowError(error);
    }

    private static void Reload(string message)
    {
        CloudHandler.RetrieveAll();
        Popup.ShowMessage(message);
    }

    private void OnRenameClicked()
    {
        // The save is taken now, so a new list or another choice while the name popup is open
        // doesn't change which one is renamed.
        if (currentSelectedSave?.Save is { } save)
            Popup.ShowCloudSaveEnterNamePopup(alias => Stage.Tasks.Forget(RenameAsync(save, alias)), CloudBackupService.GetAlias(save));
    }

    private async Task RenameAsync(CloudSave save, string alias)
    {
        try
        {
            var result = await CloudBackupService.RenameAsync(save, alias);
            // The popup may have been closed while the server was busy. Then nothing is shown or
            // fetched.
            if (!this.Exists())
                return;
            // Nothing changed in the cloud here, so the list stays. A conflict with another device
            // does reload it, so that the player sees the present state before trying again.
            if (result == CloudBackupService.RenameResult.NotUploaded)
                Popup.ShowMessage(CloudBackupService.GetRefusal());
            else
                Reload(result == CloudBackupService.RenameResult.Renamed ? STexts.success : TTexts.this_cloud_save_changed_on_another_device_please_try_again);
        }
        catch (Exception failure)
        {
            string message = Refusals.Tell(failure);
            if (this.Exists())
                Popup.ShowMessage(message);
        }
    }

    private void OnBackupNowClicked()
    {
        // Stays off until the upload has ended, so a second click can't start another one.
        exportButton.Disable();
        Stage.Tasks.Forget(BackUpAsync());
    }

    private async Task BackUpAsync()
    {
        bool isDone = await CloudBackupService.UploadNowAsync();
        if (!this.Exists())
            return;
        exportButton.Enable();
        if (isDone)
            CloudHandler.RetrieveAll();
        else
            Popup.ShowMessage(CloudBackupService.GetRefusal());
    }

    private void OnImportClicked()
    {
        if (currentSelectedSave == null)
            return;
        // Comes before the request. The other way round, an immediate answer would be overwritten
        // and the button would stay off.
        SetImporting(true);
        CloudHandler.Import(currentSelectedSave.Save.Id);
    }

    /// <summary>One download at a time.</summary>
    private void SetImporting(bool isImporting)
    {
        _isImporting = isImporting;
        importButton.Toggle(!isImporting && currentSelectedSave != null);
    }

    private void OnImportSucceeded(CloudSave save, byte[] file)
    {
        // Ends the download before the file is looked at, so the button works again even when the
        // file is turned down below.
        SetImporting(false);
        var game = SaveImport.GetUserDataFromSaveData(CloudHandler.DecodeToUTF8(file));
        // A game that fails the check goes no further: no cloud save is adopted and no import is
        // offered.
        if (!SaveImport.ValidateUserDataModel(game))
            return;
        CloudBackupService.AdoptCloudSave(save, game);
        Popup.ShowSaveDataImportInfo(game, noRedirectOnCancel: true);
    }

    private void OnImportFailed(string error)
    {
        SetImporting(false);
        ShowError(error);
    }

    /// <summary>
    /// Deletes only after the player confirms, and refuses for the save that the running game uses.
    /// The entry is held in a local, so the confirmation still means the same save if the choice
    /// changes meanwhile.
    /// </summary>
    internal void OnDeleteClicked()
    {
        if (currentSelectedSave is not { } entry)
            return;
        if (entry.IsCurrent)
            Popup.ShowMessage(TTexts.the_cloud_save_your_game_is_currently_using_cannot_be_deleted);
        else
            Popup.ShowConfirmation(ATexts.are_you_sure_you_want_to_delete_this_cloud_save, () => CloudHandler.Delete(entry.Save.Id), destroysProgress: true);
    }

    private void OnDeleteSucceeded() => Reload(CTexts.cloud_save_deleted_succesfully);
}
