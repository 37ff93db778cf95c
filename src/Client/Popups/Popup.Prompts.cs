using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Persistence;
using Logic.Texts;

namespace Client.Popups;

/// <summary>What opens by itself: notices at once, prompts one by one in calm moments.</summary>
public static partial class Popup
{
    private static bool _showUnifiedRubyExperiencePopup;

    /// <summary>Nothing is open and no boss is being fought.</summary>
    public static bool CanShowPrompt()
    {
        if (!_assets.Exists() || !_assets.allowPrompts || !Controllers.initialized || GetNumOpenPopups() > 0 || OpenPopups.MustWait)
            return false;
        var game = Game.Instance;
        return !game.started || game.currentZone.isNormalZone && !Controllers.zoneController.IsBossZone(game.currentZone);
    }

    private static void OnNewPromptsAvailable()
    {
        if (!CanShowPrompt())
            return;
        var notices = Controllers.sessionNotificationsController;
        if (notices.PromptOtherGamePromos())
        {
            notices.ClearGamePromoPrompt();
            ShowPromos();
        }
        else if (notices.PromptOtherPlatforms())
        {
            notices.ClearPromptOtherPlatforms();
            ShowOtherPlatformsPopup();
        }
        else if (notices.PromptEmailSubscription())
        {
            notices.ClearEmailSubscriptionPrompt();
            ShowEmailSubscriptionPrompt();
        }
        else if (notices.PromptOfferwallPromo())
        {
            notices.ClearPromptOfferwallPromo();
            ShowOfferwallPromoPopup();
        }
        GetTopMostPopup()?.OpenedByItself();
    }

    private static void OnNewNotificationsAvailable()
    {
        if (OpenPopups.MustWait)
            return;
        var notices = Controllers.sessionNotificationsController;
        if (notices.ShowCBR200())
            ShowMessage(WTexts.welcome_back_you_gained_200_rubies)?.OpenedByItself();
        if (notices.ShowCBR500())
            ShowMessage(WTexts.welcome_back_you_gained_500_rubies)?.OpenedByItself();
        if (notices.ShowForcedTranscension())
            CreatePopup(PopupAssets.ForcedTranscensionPopupPrefab?.Invoke(notices.GetForcedTranscensionRubies()))?.HideCloseButton().OpenedByItself();
        if (notices.ShowPatchNotes())
            ShowPatchNotesPopup()?.OpenedByItself();
        notices.ClearNotifications();
    }

    private static void OnShowWelcomePopup(TimelapseInfo progress)
    {
        if (Platform.IsDesktopDisplay() || progress.didPlayerProgress)
            CreatePopup(PopupAssets.WelcomeScreenPopupPrefab?.Invoke(progress))?.OpenedByItself();
        if (_showUnifiedRubyExperiencePopup)
            CreatePopup(PopupAssets.UnifiedRubyExperiencePopup?.Invoke())?.HideCloseButton().OpenedByItself();
    }
}
