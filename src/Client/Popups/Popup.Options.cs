/*
 * Opens the popups for options, saves, statistics, news and legal notices. Each method runs a
 * builder from PopupAssets and hands the result to CreatePopup, which puts a frame around it. A
 * missing builder yields null, CreatePopup passes the null on, and the ?. calls behind it are
 * skipped, so callers must expect null from each of the public methods.
 */
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Popups;

/// <summary>Options, saves and what the player is told.</summary>
public static partial class Popup
{
    public static PopupView? ShowOptionsPopup() => CreatePopup(PopupAssets.OptionsPopupPrefab?.Invoke())?.SetTitle(OTexts.options);
    public static PopupView? ShowSettingsPopup() => CreatePopup(PopupAssets.SettingsPopupPrefab?.Invoke())?.SetTitle(STexts.settings);
    public static PopupView? ShowControlRemappingPopup() => CreatePopup(PopupAssets.ControlRemappingPopupPrefab?.Invoke())?.SetTitle(CTexts.controller_bindings);
    public static PopupView? ShowLanguageSelectPopup() => CreatePopup(PopupAssets.LanguageSelectPopupPrefab?.Invoke())?.SetTitle(LTexts.language);
    public static PopupView? ShowNotificationSettings() => CreatePopup(PopupAssets.NotificationSettingsPopupPrefab?.Invoke());
    public static PopupView? ShowSoundSettingsPopup() => CreatePopup(PopupAssets.SoundSettingsPopupPrefab?.Invoke());
    public static PopupView? ShowVFXSettingsPopup() => CreatePopup(PopupAssets.VisualEffectsPopupPrefab?.Invoke());
    public static PopupView? ShowImportSaveDataPopup() => CreatePopup(PopupAssets.ImportSaveDataPopupPrefab?.Invoke())?.SetTitle(ITexts.import);

    /// <param name="noRedirectOnCancel">Whether cancelling doesn't lead back to the import.</param>
    public static PopupView? ShowSaveDataImportInfo(UserDataModel model, bool noRedirectOnCancel) =>
        CreatePopup(PopupAssets.SaveImportInfoPopupPrefab?.Invoke(model, noRedirectOnCancel))?.SetTitle(ITexts.import);

    /// <summary>
    /// CreatePopup lets the frame fill the screen only on a mobile display. Elsewhere Fullscreen
    /// gives the same frame as the default.
    /// </summary>
    public static PopupView? ShowStatsPopup() => CreatePopup(PopupAssets.StatsPopupPrefab?.Invoke(), PopupType.Fullscreen);
    public static PopupView? ShowAchievementPopup() => CreatePopup(PopupAssets.AchievementsPopup?.Invoke(), PopupType.Fullscreen)?.DisableBackground();

    public static PopupView? ShowStatsTablePopup(StatTableType kind)
    {
        var popup = CreatePopup(PopupAssets.StatsTablePopupPrefab?.Invoke(kind), PopupType.Fullscreen);
        // Only on a mobile display does the frame fill the screen, so only there does it go
        // without the background.
        return Platform.IsMobileDisplay() ? popup?.DisableBackground() : popup;
    }

    /// <summary>
    /// Hands over the builder itself, not its result, so in kid friendly mode the content isn't
    /// even built. The title depends on the display, the content's builder doesn't.
    /// </summary>
    public static PopupView? ShowPatchNotesPopup() => UnlessKidFriendly(PopupAssets.PatchNotesPopupPrefab)?.SetTitle(Platform.IsDesktopDisplay() ? NTexts.news : PTexts.patch_notes);
    public static PopupView? ShowEmailSubscriptionPrompt() => UnlessKidFriendly(PopupAssets.EmailSubscriptionPopup);
    public static PopupView? ShowOtherPlatformsPopup() => CreatePopup(PopupAssets.OtherPlatformsPopup?.Invoke());
    /// <summary>
    /// False asks for the promos without a reward; OnPromoClickableRewarded opens the same template
    /// with true.
    /// </summary>
    public static PopupView? ShowPromos() => CreatePopup(PopupAssets.PromoPopupPrefab?.Invoke(false));
    public static PopupView? ShowGDPRPolicyPopup() => CreatePopup(PopupAssets.GDPRPopupPrefab?.Invoke())?.HideCloseButton();

    public static PopupView? ShowPrivacyAndTermsOfServicePopup() =>
        CreatePopup(PopupAssets.PrivacyAndTermsOfServicePopupPrefab?.Invoke())?.HideCloseButton();

    /// <param name="additionalInfo">For those who look into the error.</param>
    public static PopupView? ShowReportErrorPopup(Exception failure, string? additionalInfo) =>
        CreatePopup(PopupAssets.ReportErrorMessagePopupPrefab?.Invoke(failure, additionalInfo));

    /// <summary>
    /// Checks kid friendly mode itself, because UnlessKidFriendly takes only builders without
    /// arguments and this one needs its true.
    /// </summary>
    private static void OnPromoClickableRewarded()
    {
        if (Platform.IsDesktopDisplay() && !Platform.IsKidFriendlyModeEnabled())
            CreatePopup(PopupAssets.PromoPopupPrefab?.Invoke(true));
    }
}
