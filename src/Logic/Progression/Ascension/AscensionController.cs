using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>
/// The resets that pay souls. An ascension starts the world anew for hero souls; a transcension also gives these up, and
/// what they bought, for ancient souls.
/// </summary>
public sealed partial class AscensionController : BaseController
{
    private const int RubiesForForcedTranscension = 500;

    private readonly UserDataModel _userDataModel;
    private bool _shouldForceTranscension;
    private bool _wasTranscensionForced;

    public AscensionController(UserDataModel userDataModel) => _userDataModel = userDataModel;

    public bool CanAscend() => Controllers.upgradesController.CanDoUpgrade(UpgradesController.ASCENSION_ID);

    /// <summary>False when relics in the junk pile would be lost.</summary>
    public bool PassesSalvageCheck() => Controllers.itemsController.GetSalvageLength() <= 0;

    /// <returns>False when nothing has changed.</returns>
    public bool Ascend(bool playSound)
    {
        if (!PassesSalvageCheck() || !CanAscend())
            return false;
        if (playSound)
            AudioEvents.PlaySFX(SoundIds.Deal);
        return ChangeWorld(NextWorld.Ascend, AchievementFlags.RESETS, before => GameEvents.PlayerAscended(before));
    }

    /// <summary>The caller has made sure that the player may transcend.</summary>
    /// <param name="respec">Whether the ancient souls that outsiders took come back.</param>
    public void Transcend(bool respec) => TryTranscend(respec);

    private bool TryTranscend(bool respec) => ChangeWorld(
        save =>
        {
            Controllers.achievementsController.PayWaitingRubies();
            if (respec)
                Controllers.outsidersController.RespecOutsiders();
            NextWorld.Ascend(save);
            NextWorld.Transcend(save);
        },
        AchievementFlags.RESETS | AchievementFlags.ANCIENT_SOULS,
        before => GameEvents.PlayerTranscended(before));

    /// <summary>Changes the save wholly or not at all: whatever fails, the game goes on as it was.</summary>
    /// <param name="announce">Gets the save with the values from before.</param>
    private bool ChangeWorld(Action<UserDataModel> change, int achievementFlags, Action<UserDataModel> announce)
    {
        string kept = _userDataModel.ToJsonString();
        var before = new UserDataModel();
        Model.CopyTo(_userDataModel, before);
        GameEvents.HaultUpdates();
        try
        {
            if (!TryChange(change))
            {
                Restore(kept);
                return false;
            }
            Controllers.achievementsController.CheckAchievements(achievementFlags);
            Controllers.guildController.SetClanNeedsUpdating();
            announce(before);
            return true;
        }
        finally
        {
            GameEvents.ResumeUpdates();
        }
    }

    private bool TryChange(Action<UserDataModel> change)
    {
        try
        {
            change(_userDataModel);
            return Controllers.Init(_userDataModel, dispatchInitializationEvent: true, isAscending: false);
        }
        catch (Exception failure)
        {
            Log.WriteError("The next world could not be made: " + failure);
            return false;
        }
    }

    private void Restore(string kept)
    {
        _userDataModel.SetValuesFromJsonString(kept, raiseErrorOnFieldsMissingInJson: false);
        if (!Controllers.Init(_userDataModel, dispatchInitializationEvent: true, isAscending: false))
            SaveManager.KeepStoredSave();
    }

    /// <summary>For saves from before transcensions worked as they do now: the next start transcends them.</summary>
    public void QueueForceTranscension() => _shouldForceTranscension = true;

    public bool ShouldForceTranscension() => _shouldForceTranscension;

    /// <summary>The player has just been made to transcend.</summary>
    public bool WasTranscensionForced() => _wasTranscensionForced;

    /// <summary>Transcends when that is queued, and pays rubies for it.</summary>
    public void ForceTranscension()
    {
        if (!_shouldForceTranscension)
            return;
        _shouldForceTranscension = false;
        if (!TryTranscend(respec: true))
            return;
        // This controller has been replaced; the question goes to the new one.
        Controllers.ascensionController._wasTranscensionForced = true;
        Controllers.rubiesController.AddRubies(RubiesForForcedTranscension, RubiesOrigin.Transcension);
        Controllers.sessionNotificationsController.LogForcedTranscension(RubiesForForcedTranscension);
    }

    public double GetNumAscensionsThisTranscension() => _userDataModel.numAscensionsThisTranscension;
    public int GetNumTranscensions() => _userDataModel.numberOfTranscensions;

    /// <summary>Counts ascensions as far back as the history goes.</summary>
    public double GetTotalAscensions() => _userDataModel.numberOfTranscensions == 0
        ? _userDataModel.numWorldResets
        : _userDataModel.stats.transcensions.Values.Sum(transcension => transcension.numAscensions);
}
