using Logic.Gameplay;

namespace Logic.Persistence;

public static partial class SaveManager
{
    /// <summary>Starts over with a new save that keeps the player's options.</summary>
    public static void Reset()
    {
        var live = Controllers.userDataController.GetUserDataModel();
        var before = new UserDataModel();
        Model.CopyTo(live, before);

        bool isNew = Replace(() =>
        {
            var fresh = CreateFreshFrom(live);
            fresh.offers.KeepPurchasesOf(live.offers);
            // Views and controllers hold the live save, so it stays the same object.
            Model.CopyTo(fresh, live);
            if (Controllers.Reset(live))
                return true;
            Model.CopyTo(before, live);
            Controllers.Init(live, true, false);
            return false;
        });
        if (isNew)
            Save(true);
    }

    /// <summary>
    /// Lets another game take the running one's place. What was played until now is saved first, and its file then stays
    /// beside the new one under a name of its own.
    /// </summary>
    /// <param name="replace">False when the running game goes on.</param>
    internal static bool Replace(Func<bool> replace)
    {
        _hasToldFailure = false;
        // Before the game has started there is nothing new to save.
        if (Game.Instance.started && !loadError && SaveAndWait().status == SaveDataResult.SAVE_ERROR)
            return false;
        _isReplacing = true;
        try
        {
            if (!replace())
                return false;
            if (Platform.IsSavingEnabled())
                Platform.KeepReplacedSave();
            loadError = false;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // What can't be put aside must not be written over.
            loadError = true;
            Fail(failure, "");
        }
        finally
        {
            _isReplacing = false;
        }
        return true;
    }

    private static UserDataModel CreateFreshFrom(UserDataModel live) => new()
    {
        debug = live.debug,
        animatedAutoclickers = live.animatedAutoclickers,
        animatedLevelUps = live.animatedLevelUps,
        animatedMonsters = live.animatedMonsters,
        buyExactQuantity = live.buyExactQuantity,
        critShakeEnabled = live.critShakeEnabled,
        damageFloatersDisabled = live.damageFloatersDisabled,
        hideRelicPopups = live.hideRelicPopups,
        numberDisplayMode = live.numberDisplayMode,
        showEnteringZoneText = live.showEnteringZoneText,
        shouldShowHeroDps = live.shouldShowHeroDps,
        clickSFXEnabled = live.clickSFXEnabled,
        uiSFXEnabled = live.uiSFXEnabled,
        monsterSFXEnabled = live.monsterSFXEnabled,
        clickableSFXEnabled = live.clickableSFXEnabled,
        soundsEnabled = live.soundsEnabled,
        musicEnabled = live.musicEnabled,
        goldFloatersDisabled = live.goldFloatersDisabled,
        transparentAutoclickerMode = live.transparentAutoclickerMode,
        language = live.language,
        levelToNth = live.levelToNth,
        showNotifications = live.showNotifications,
        disableSleepWhileActive = live.disableSleepWhileActive,
        totalPlayTime = live.totalPlayTime,
        iapAutoZararids = live.iapAutoZararids,
        autoclickerSkins = new(live.autoclickerSkins),
        activityCount = live.activityCount + 1,
        controllerBindings = new(live.controllerBindings ?? []),
    };
}
