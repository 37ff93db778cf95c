/*
 * Reads and toggles the player's options directly in the save model, so a change is there as soon
 * as a toggle returns. Where something must react, the toggle passes the new value to an event.
 * Some questions have a fixed answer on one layout and use the saved option only on the other. The
 * static modes share one reset handler, registered here.
 */
using Logic.Core;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>
/// The player's options, kept in the save. Each has a question, which may also depend on the layout, and a toggle.
/// </summary>
public sealed partial class SettingsController : BaseController
{
    /// <summary>
    /// Asked once for each instance, so a later change of layout isn't noticed.
    /// </summary>
    private readonly bool isMobile = Platform.IsMobileDisplay();
    private readonly UserDataModel userDataModel;

    /// <summary>
    /// Static fields outlive an instance, so each one added to this class needs its default here
    /// too, or its value survives the reset.
    /// </summary>
    static SettingsController() => FreshProcess.OnReset(() =>
    {
        _backgroundModeEnabled = false;
        _gameLogicBackgroundModeEnabled = false;
        disableVideoWhenMinimized = true;
    });

    public SettingsController(UserDataModel userDataModel) => this.userDataModel = userDataModel;

    private PersistentVarsModel persistentVars => userDataModel.persistentVars;

    public bool IsDisableSleepWhileActiveEnabled() => userDataModel.disableSleepWhileActive;
    public void ToggleDisableSleepWhileActive() =>
        UserDataEvents.DeviceSleepSettingsChanged(Flip(ref userDataModel.disableSleepWhileActive));

    /// <summary>
    /// Outside the phone layout the ancients are always sorted by name, so the toggle does nothing
    /// there and leaves the saved option as it is.
    /// </summary>
    public bool IsSortAncientByNameEnabled() => !isMobile || userDataModel.sortAncientsByName;
    public void ToggleSortAncientByName()
    {
        if (isMobile)
            UserDataEvents.ToggleSortAncientsById(Flip(ref userDataModel.sortAncientsByName));
    }

    public bool IsLevelToNthEnabled() => userDataModel.levelToNth;
    public void ToggleLevelToNth() => UserDataEvents.RestrictToNthLevelToggled(Flip(ref userDataModel.levelToNth));

    public bool IsBuyExactQuantityEnabled() => userDataModel.buyExactQuantity;
    public void ToggleBuyExactQuantity() => Flip(ref userDataModel.buyExactQuantity);

    public bool IsShowScientificNotationOn() => userDataModel.numberDisplayMode;
    public void ToggleShowScientificNotation() =>
        UserDataEvents.DisplayScientificNotationToggled(Flip(ref userDataModel.numberDisplayMode));

    public bool IsHideRelicPopupsEnabled() => userDataModel.hideRelicPopups;
    public void ToggleHideRelicPopups() => Flip(ref userDataModel.hideRelicPopups);

    /// <summary>
    /// The phone layout always shows it; there the toggle changes the saved option and raises the
    /// event, but not this answer.
    /// </summary>
    public bool IsShowHeroDPSEnabled() => isMobile || userDataModel.shouldShowHeroDps;
    public void ToggleShowHeroDPS() => UserDataEvents.ShowHeroDPSToggled(Flip(ref userDataModel.shouldShowHeroDps));

    public bool IsControllerRumbleEnabled() => userDataModel.controllerRumbleEnabled;
    public void ToggleControllerRumble() => Flip(ref userDataModel.controllerRumbleEnabled);

    public bool ShouldAppendTimestampToFiles() => userDataModel.appendTimestampToFiles;
    public void ToggleAppendTimestampToFiles() => Flip(ref userDataModel.appendTimestampToFiles);

    public bool CanPreloadAds() => persistentVars.preloadAds;
    public void TogglePreloadAds() => Flip(ref persistentVars.preloadAds);

    /// <summary>
    /// Returns the value after the change. It takes a reference, so the options must be fields: a
    /// property can't be passed this way.
    /// </summary>
    private static bool Flip(ref bool option) => option = !option;
}
