/*
 * Holds the switches for notifications and help hints, some stored directly in the save and some
 * in its persistentVars. Each toggle inverts its saved field at once through Flip. The gold, boss
 * failure and mercenary toggles then also update a lasting record of what was ever turned off,
 * which HasToggledOffAllMobileNotifications reads.
 */
using Logic.Core;

namespace Logic.Gameplay;

public sealed partial class SettingsController
{
    public bool CanShowNotifications() => userDataModel.showNotifications;
    /// <summary>
    /// Flip returns the new value, so listeners are told the state after the change.
    /// </summary>
    public void ToggleShowNotifications() =>
        UserDataEvents.ShowNotificationsChanged(Flip(ref userDataModel.showNotifications));

    /// <summary>
    /// The save holds the opposite, whether to suppress them, hence the negation. On the phone
    /// layout the master switch for visual effects must be on as well.
    /// </summary>
    public bool ArePrimalSoulNotificationsEnabled() => CheckVisualSetting(!userDataModel.suppressPrimalSoulNotifications);
    public void TogglePrimalSoulNotifications() => Flip(ref userDataModel.suppressPrimalSoulNotifications);

    public bool AreClanTabRewardNotificationsEnabled() => userDataModel.showClanTabRewardNotification;
    public void ToggleClanTabRewardNotifications() => Flip(ref userDataModel.showClanTabRewardNotification);

    public bool AreGoldNotificationsEnabled() => persistentVars.goldNotificationsEnabled;
    public void ToggleGoldNotifications()
    {
        // The flip has to come first, because the record is taken from the current values.
        Flip(ref persistentVars.goldNotificationsEnabled);
        UpdateWhichNotificationsWereToggledOff();
    }

    public bool AreBossFailedNotificationsEnabled() => persistentVars.bossFailureNotificationsEnabled;
    public void ToggleBossFailedNotifications()
    {
        Flip(ref persistentVars.bossFailureNotificationsEnabled);
        UpdateWhichNotificationsWereToggledOff();
    }

    public bool AreMercenaryNotificationsEnabled() => persistentVars.mercenaryNotificationsEnabled;
    public void ToggleMercenaryNotifications()
    {
        Flip(ref persistentVars.mercenaryNotificationsEnabled);
        UpdateWhichNotificationsWereToggledOff();
    }

    /// <summary>
    /// Whether the player has ever turned off each of the three kinds of notifications, even if they are on again.
    /// </summary>
    public bool HasToggledOffAllMobileNotifications() =>
        userDataModel.hasToggledOffGoldNotifications
        && userDataModel.hasToggledOffBossFailureNotifications
        && userDataModel.hasToggledOffMercenaryNotifications;

    public bool CanShowBossDefeatHelp() => persistentVars.showBossDefeatHelp;
    public void ToggleShowBossDefeatHelp() => Flip(ref persistentVars.showBossDefeatHelp);

    public bool CanShowAscensionHint() => persistentVars.showAscensionHint;
    public void ToggleShowAscensionHint() => Flip(ref persistentVars.showAscensionHint);

    public bool CanShowGildedHeroHelp() => persistentVars.showGildedHeroHelp;
    public void ToggleShowGildedHeroHelp() => Flip(ref persistentVars.showGildedHeroHelp);

    public bool CanShowLevel100Help() => persistentVars.showLevel100Help;
    public void ToggleShowLevel100Help() => Flip(ref persistentVars.showLevel100Help);

    public bool CanShowPrimalBossHelp() => persistentVars.showPrimalBossHelp;
    public void ToggleShowPrimalBossHelp() => Flip(ref persistentVars.showPrimalBossHelp);

    /// <summary>
    /// The |= only ever sets a record: gold turned off and on again leaves
    /// hasToggledOffGoldNotifications true. All three kinds are looked at on each call, so one that
    /// was already off is recorded when another is toggled.
    /// </summary>
    private void UpdateWhichNotificationsWereToggledOff()
    {
        userDataModel.hasToggledOffGoldNotifications |= !persistentVars.goldNotificationsEnabled;
        userDataModel.hasToggledOffBossFailureNotifications |= !persistentVars.bossFailureNotificationsEnabled;
        userDataModel.hasToggledOffMercenaryNotifications |= !persistentVars.mercenaryNotificationsEnabled;
    }
}
