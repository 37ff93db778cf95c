using System.Diagnostics.CodeAnalysis;
using System.Runtime.ExceptionServices;
using Logic.Core;
using Logic.Economy;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Gameplay;

/// <summary>Finds a save that can be played. One that can't stays in its file, and the player is told.</summary>
public sealed partial class Game
{
    private long _paidUntil;

    /// <summary>
    /// The stored game is at hand, but what the heroes did since its date is not paid yet. Whoever saves it keeps that date.
    /// </summary>
    public bool owesTimeAway { get; private set; }

    /// <summary>Pays what the heroes did since the game was last open.</summary>
    public void DoResumeFromPrevLogin()
    {
        var save = Controllers.userDataController.GetUserDataModel();
        if (!CanGoOn(out var failure) && !GoOnWithout(save, CanTakeItsPlace))
            failure.Throw();
        owesTimeAway = false;
        _paidUntil = ServerTimeKeeper.instance.timestamp;

        bool CanTakeItsPlace(UserDataModel other)
        {
            // A new game has no time away, and without any it would not be tried out.
            if (other.prevLoginTimestamp == 0)
                other.prevLoginTimestamp = save.prevLoginTimestamp;
            return CanPlay(other) && CanGoOn(out _);
        }
    }

    /// <summary>Pays the time away, and asks for what every frame will ask: a save that fails here would leave a dead window.</summary>
    private static bool CanGoOn([NotNullWhen(false)] out ExceptionDispatchInfo? failure)
    {
        failure = null;
        try
        {
            Controllers.timelapseController.DoOfflineProgress();
            Controllers.damageController.GetDPS();
            Controllers.damageController.GetClickDamage();
        }
        catch (Exception thrown)
        {
            Log.WriteError("The game can't go on from this save: " + thrown);
            failure = ExceptionDispatchInfo.Capture(thrown);
        }
        return failure is null;
    }

    /// <summary>The save with more play in it; the second when both have as much.</summary>
    public UserDataModel? DetermineWhichDataToUse(UserDataModel? a, UserDataModel? b) =>
        a is not null && (b is null || a.activityCount > b.activityCount) ? a : b;

    private void LoadUserData()
    {
        owesTimeAway = true;
        var local = SaveManager.Load(new UserDataModel());
        if (SaveManager.loadError)
        {
            Log.Write("Error in loading local save...");
            SetUserData(local, null);
        }
        else if (Platform.IsIOS() && !local.syncedGameServices)
        {
            SetUserData(local, null);
        }
        else
        {
            CloudManager.LoadAndCheck(cloud =>
            {
                cloud?.isCloudData = true;
                cloud?.offers.KeepPurchasesOf(local.offers);
                SetUserData(local, cloud);
            });
        }
    }

    private void SetUserData(UserDataModel local, UserDataModel? cloud)
    {
        InitEventListeners();
        var best = DetermineWhichDataToUse(local, cloud)!;
        if (!CanPlay(best) && (best == local || !CanPlay(local)))
            GoOnWithout(local, CanPlay);
        if (!LanguageManager.IsInEnglish())
            GameEvents.LanguageChanged(Controllers.userDataController.GetUserDataModel().language ?? "");

        UpdateSkillAvailability();
        CheckUpdateSettings();
        GameEvents.GameReady();
        _saveDelay = _saveInterval = SecondsBetweenSaves;
        eventTracker = new EventTracker();

        if (Controllers.userDataController.IsNewPlayer())
        {
            GameEvents.NewPlayer();
            return;
        }
        Controllers.guildController.SetClanNeedsUpdating();
        GameEvents.ReturningPlayer();
        ReportAchievements();
    }

    /// <returns>False when the save is none for this build.</returns>
    private static bool CanPlay(UserDataModel save)
    {
        save.sessionCount++;
        Localizer.LoadJSONTranslation(save.language);
        return save is { IsWhole: true, IsFromNewerBuild: false } && Controllers.Init(save, true, false);
    }

    /// <summary>The copy takes the place of a save that can't be played, or else a new game that is never saved.</summary>
    /// <returns>False when neither can be played: then the save is not to blame, and it is at hand again.</returns>
    private static bool GoOnWithout(UserDataModel save, Func<UserDataModel, bool> canPlay)
    {
        if (SaveManager.OpenCopy(CanPlayInstead))
            return true;
        if (!CanPlayInstead(new() { language = save.language }))
        {
            CanPlay(save);
            return false;
        }
        // The save's file stays for a build that can play it, until the player imports another save or starts over.
        SaveManager.KeepStoredSave();
        SaveTrouble.TellUntouched(TTexts.this_version_of_the_game_cant_play_your_save);
        return true;

        bool CanPlayInstead(UserDataModel other)
        {
            other.offers.KeepPurchasesOf(save.offers);
            return canPlay(other);
        }
    }
}
