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

        var fresh = CreateFreshFrom(live);
        fresh.offers.KeepPurchasesOf(live.offers);
        // Views and controllers hold the live save, so it stays the same object.
        Model.CopyTo(fresh, live);
        if (!Controllers.Reset(live))
        {
            Model.CopyTo(before, live);
            Controllers.Init(live, true, false);
            return;
        }
        ClearLoadError();
        Save(true);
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
