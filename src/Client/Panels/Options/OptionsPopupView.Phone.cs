/*
 * Gives the options menu its phone side: switches, doors to the phone's services, and marks drawn
 * through what is off. OnStarted calls SetUpPhone, which wires the buttons through SetupButton,
 * and SetText calls ShowPlayer. UpdateDisabledUI redraws the marks at setup, after the two toggles
 * that act on the spot, and when the sound and effects events fire that OnStarted subscribes to.
 * The tap count is static, so it outlives a closed menu.
 */
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What only phones have: switches in place of the settings, and the doors to the services of a phone.</summary>
public sealed partial class OptionsPopupView
{
    private const int TapsUntilGold = 30;
    private const int GoldForTaps = 1500;

    /// <summary>
    /// Closing and reopening the menu goes on with the same count; it returns to 0 through the
    /// reset registered in the static constructor.
    /// </summary>
    private static int _tapCount;

    public Label? UsernameText;
    public ButtonView? MusicToggleButton;
    public ButtonView? SoundToggleButton;
    public ButtonView? NotificationsToggleButton;
    public ButtonView? EffectsToggleButton;
    public ButtonView? PreloadAdsButton;
    public ButtonView? StatsButton;
    public ButtonView? LeaderboardButton;

    /// <summary>The achievements as the games service shows them. The button bears its name.</summary>
    public ButtonView? GamesServiceButton;
    public ButtonView? EarnRubiesButton;
    public ButtonView? PrivacyOptionsButton;

    // Drawn through what is off.
    public SceneObject? musicStrikeThrough;
    public SceneObject? soundStrikeThrough;
    public SceneObject? effectsStrikeThrough;
    public SceneObject? preloadAdsStrikeThrough;

    static OptionsPopupView() => FreshProcess.OnReset(() => _tapCount = 0);

    /// <summary>The maker of these phones asks that saves are neither replaced nor deleted.</summary>
    private static bool AreSavesLocked => Platform.IsIOS() && !Platform.IsDebugMode();

    /// <summary>
    /// Asked again on every update, because the answer can change while the menu is open and the
    /// value given at setup would go stale.
    /// </summary>
    protected override void OnUpdate() =>
        EarnRubiesButton?.Object.Active = Controllers.adController.CanShowEventAdType(AdRewardType.PermaRubies);

    private void SetUpPhone()
    {
        SetupButton(MusicToggleButton, MTexts.music, ToggleMusic);
        SetupButton(SoundToggleButton, STexts.sound, () => Popup.ShowSoundSettingsPopup());
        SetupButton(NotificationsToggleButton, NTexts.notifications, () => Popup.ShowNotificationSettings(), Kits.Notices.IsThere);
        SetupButton(EffectsToggleButton, VTexts.visual_effects, () => Popup.ShowVFXSettingsPopup());
        SetupButton(StatsButton, STexts.stats, () => Popup.ShowStatsPopup());
        SetupButton(LeaderboardButton, LTexts.leaderboard, SocialHandler.ShowLeaderboard, Kits.Games.IsThere);
        // The label follows the platform, but the button is offered on the games kit alone, as the
        // leaderboard is.
        SetupButton(GamesServiceButton, Platform.IsIOS() ? GTexts.game_center : Platform.IsAndroid() ? GTexts.google_play : ATexts.achievements,
            SocialHandler.ShowAchievements, Kits.Games.IsThere);
        SetupButton(PreloadAdsButton, PTexts.preload_ads, TogglePreloadAds, Kits.Videos.IsThere);
        SetupButton(EarnRubiesButton, FTexts.free_rubies, () => Popup.ShowPermaRubyAdPrompt(), Controllers.adController.CanShowEventAdType(AdRewardType.PermaRubies));
        SetupButton(PrivacyOptionsButton, MTexts.manage_privacy_settings, () => AdEvents.ShowPrivacyForm(), Controllers.userDataController.IsPrivacyConsentRequired());
        // The version is a plain label, so the click listener goes on its object; GetOrAdd uses a
        // handler that is already there.
        VersionText.Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => CountTap());
        UpdateDisabledUI();
    }

    private void ShowPlayer()
    {
        string name = CloudManager.GetUserName();
        // An empty name hides the label, so no line with a gap in place of the player is seen.
        UsernameText?.Object.Active = name.Length > 0;
        TextFuncs.SetText(UsernameText, CTexts.current_player_s.Localize(name));
    }

    private void ToggleMusic()
    {
        Controllers.audioController.music.TogglePlayerSetting();
        // No event reports a change of music to this view, so the mark has to be redrawn here.
        UpdateDisabledUI();
    }

    private void TogglePreloadAds()
    {
        Controllers.settingsController.TogglePreloadAds();
        UpdateDisabledUI();
    }

    private void UpdateDisabledUI()
    {
        // The marks show the opposite of the setting: music on means no line through it. Each one
        // is optional and is skipped when null.
        musicStrikeThrough?.Active = !Controllers.audioController.music.IsEnabled();
        soundStrikeThrough?.Active = !Controllers.audioController.sfx.IsEnabled();
        effectsStrikeThrough?.Active = !Controllers.settingsController.AreVFXEnabled();
        preloadAdsStrikeThrough?.Active = !Controllers.settingsController.CanPreloadAds();
    }

    /// <summary>A small find for the very curious, once in each run.</summary>
    private static void CountTap()
    {
        // The display is checked first, so clicks elsewhere do not count. Taps 1 to 29 return, tap
        // 30 gives the 1500 gold, and from tap 31 on the count no longer equals 30, so the gift
        // comes once.
        if (!Platform.IsMobileDisplay() || ++_tapCount != TapsUntilGold)
            return;
        Controllers.goldController.AddGold(GoldForTaps);
        Popup.ShowMessage($"DEBUG: Added {GoldForTaps} gold");
    }
}
