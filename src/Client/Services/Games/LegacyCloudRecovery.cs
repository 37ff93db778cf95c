/*
 * Works in two stages that the player sets off. Start signs in, searches the old keys and shows
 * the result; the button there leads to OnRestore, which tries to back up the running game before
 * the import is offered. The stages are joined by _cloudData, and each has a flag that keeps it
 * from running twice at once. Both show their progress through ShowWait and CloseWait, and both
 * end in Fail when something throws.
 */
using Client.Popups;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>
/// Finds the games that earlier phone editions kept under the player's id of the games service. Before one of them takes
/// the place of the running game, that one goes to the maker's account.
/// </summary>
public static partial class LegacyCloudRecovery
{
    private const int SignInWaitSeconds = 60;

    private static bool _running;
    private static bool _restoring;
    private static PopupView? _waitPopup;
    private static UserDataModel? _cloudData;
    private static string? _foundKey;

    static LegacyCloudRecovery() => FreshProcess.OnReset(() => (_running, _restoring, _waitPopup, _cloudData, _foundKey) = (false, false, null, null, null));

    /// <summary>
    /// Goes by the id that SocialHandler.TellCloud hands to CloudManager, which can come later than
    /// the sign-in itself.
    /// </summary>
    private static bool IsSignedIn => !string.IsNullOrEmpty(CloudManager.GetUserPlatformId());
    private static UserDataModel Local => Controllers.userDataController.GetUserDataModel();

    public static void Start()
    {
        if (_running || !Platform.IsMobileDisplay())
            return;
        _running = true;
        // FindAsync leaves this field alone when it has no key to try, so an earlier find would
        // otherwise show up again.
        _cloudData = null;
        Stage.Current.Tasks.Forget(RunAsync());
    }

    private static async Task RunAsync()
    {
        try
        {
            ShowWait(CTexts.checking_your_game_services_sign_in);
            if (!await WaitForPlatformSignInAsync())
            {
                CloseWait();
                Popup.ShowMessage(CTexts.could_not_sign_in_to_game_services);
                return;
            }
            ShowWait(STexts.searching_for_old_cloud_save);
            await FindAsync();
            CloseWait();
            ShowResult();
        }
        catch (Exception failure)
        {
            Fail(failure);
        }
        finally
        {
            _running = false;
        }
    }

    private static async Task<bool> WaitForPlatformSignInAsync()
    {
        if (IsSignedIn)
            return true;
        bool isAnswered = false;
        // May answer before SignIn returns, so the loop looks at the flag before its first delay.
        SocialHandler.SignIn(() => isAnswered = true);
        for (int second = 0; second < SignInWaitSeconds && !IsSignedIn; second++)
        {
            // A time-out counts as open, because SocialHandler still accepts a late answer. It
            // gives up after 5 seconds, while this loop goes on for up to 60 rounds.
            bool isOpen = SocialHandler.status is SocialHandler.AuthenticationStatus.Pending or SocialHandler.AuthenticationStatus.TimedOut;
            // A settled answer that brought no id ends the wait early.
            if (isAnswered && !isOpen)
                return false;
            await Stage.Current.Tasks.Delay(1);
        }
        // Asks once more, as the id may have come during the last delay.
        return IsSignedIn;
    }

    /// <summary>The present id comes first, and the first save that is found counts.</summary>
    private static async Task FindAsync()
    {
        _foundKey = null;
        foreach (string? key in (string?[])[CloudManager.GetGameServicesId(), .. CloudManager.GetLegacyGameServicesIds()])
        {
            if (string.IsNullOrEmpty(key))
                continue;
            // Turns the callback into something to await. LoadWithKey has to answer exactly once
            // per key: without an answer the search would hang, and a second SetResult throws.
            var answer = new TaskCompletionSource<UserDataModel?>();
            CloudManager.LoadWithKey(key, answer.SetResult);
            _cloudData = await answer.Task;
            if (_cloudData == null)
                continue;
            _foundKey = key;
            Log.Write("[LegacyCloudRecovery] Found a cloud save.");
            return;
        }
    }

    private static void ShowResult()
    {
        var found = _cloudData;
        string message = found == null
            ? NTexts.no_old_cloud_save_was_found
            : ATexts.an_old_cloud_save_was_found.Localize(FormatDate(found.prevLoginTimestamp), GetHighestZone(found), found.activityCount, Local.activityCount);
        // After a find the first button restores and closes the popup. Without one it copies the
        // support text and the popup stays open.
        Popup.ShowNotification(new()
        {
            PopupMessage = $"{message}\n\n{BuildSupportInfo(Local)}",
            ButtonAText = found == null ? CTexts.copy_support_info : RTexts.restore,
            ButtonACallback = found == null ? CopySupportInfo : OnRestore,
            CloseOnButtonAInvoked = found != null,
            ButtonBText = CTexts.close,
        });
    }

    private static void OnRestore()
    {
        if (_restoring || _cloudData is not { } game || !SaveImport.ValidateUserDataModel(game))
            return;
        _restoring = true;
        Stage.Current.Tasks.Forget(RestoreAsync(game));
    }

    private static async Task RestoreAsync(UserDataModel game)
    {
        try
        {
            ShowWait(BTexts.backing_up_your_current_game);
            // Without a session no upload is tried, and that counts as not backed up.
            bool isBackedUp = CloudBackupService.HasSession() && await CloudBackupService.UploadNowAsync();
            // Must follow the upload, which is for the running game, while the adopted cloud save
            // is for the one about to replace it.
            if (isBackedUp)
                await AdoptRowAsync(game);
            CloseWait();
            // With a backup the import is offered at once. An unverified email leads to its own
            // prompt, as the player can mend that, and any other refusal to a warning with the
            // choice to go on anyway.
            if (isBackedUp)
                Import();
            else if (CloudBackupService.HasSession() && CloudBackupService.IsEmailUnverified)
                AuthHandler.ShowVerifyEmailPrompt();
            else
                WarnOfLoss();
        }
        catch (Exception failure)
        {
            Fail(failure);
        }
        finally
        {
            _restoring = false;
        }

        void Import() => Popup.ShowSaveDataImportInfo(game, noRedirectOnCancel: true);

        // Cancel is selected beforehand, so a hasty press doesn't give up the running game.
        void WarnOfLoss() => Popup.ShowNotification(new()
        {
            PopupMessage = YTexts.your_current_game_could_not_be_backed_up_to_the_cloud.Localize(CloudBackupService.GetRefusal()),
            ButtonAText = RTexts.restore_anyway,
            ButtonACallback = Import,
            ButtonBText = CTexts.cancel,
            IsSecondButtonSelected = true,
        });
    }

    /// <summary>The game that was found goes on in the cloud save that it already had in the account.</summary>
    private static async Task AdoptRowAsync(UserDataModel game)
    {
        // Caught here instead of in RestoreAsync, because the running game is already backed up by
        // now. A failed lookup is only logged, and the import goes on.
        try
        {
            var rows = await Tallowmere.CloudSaves.GetAllAsync();
            // Of several copies with the same unique id the latest counts. Without any, MaxBy
            // gives null, and that is passed on.
            var own = rows.Where(row => row.Read(CloudSaveNotes.UniqueId, "") == game.uniqueId).MaxBy(row => row.UpdatedAt);
            CloudBackupService.AdoptCloudSave(own, game);
        }
        catch (Exception failure)
        {
            Log.Write("[LegacyCloudRecovery] Could not look up the restored save's cloud row: " + failure.Message);
        }
    }

    private static void Fail(Exception failure)
    {
        CloseWait();
        Log.WriteError($"[LegacyCloudRecovery] {failure}");
        Popup.ShowMessage(UTexts.unexpected_error);
    }

    private static void ShowWait(string message)
    {
        // Closes the one before, so two wait popups never stand over each other when the message
        // changes.
        CloseWait();
        _waitPopup = Popup.ShowWaitMessage(message);
    }

    private static void CloseWait()
    {
        // The popup may be gone already, and there may not have been one.
        if (_waitPopup.Exists())
            _waitPopup.TriggerClose();
        _waitPopup = null;
    }
}
