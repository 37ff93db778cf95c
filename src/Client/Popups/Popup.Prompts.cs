using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Popups;

/// <summary>What opens by itself: notices at once, prompts one by one in calm moments.</summary>
public static partial class Popup
{
    /// <summary>A moment is calm when for so long there was no boss, nothing else to be read and nobody writing.</summary>
    private const float CalmSeconds = 2;

    private static readonly Queue<Action> _waiting = new();
    private static float _calm;
    private static bool _showUnifiedRubyExperiencePopup;

    /// <summary>Nothing is open, nobody is writing and no boss is being fought.</summary>
    public static bool CanShowPrompt()
    {
        if (!_assets.Exists() || !_assets.allowPrompts || !Controllers.initialized || GetNumOpenPopups() > 0 || OpenPopups.MustWait || IsWriting)
            return false;
        var game = Game.Instance;
        return !game.started || game.currentZone.isNormalZone && !Controllers.zoneController.IsBossZone(game.currentZone);
    }

    private static bool IsCalm => _calm > CalmSeconds;

    /// <summary>A popup would swallow what the player types.</summary>
    private static bool IsWriting =>
        _assets?.Stage.Selection.Current?.Get<TextField>() is { Text.Length: > 0 } or { Composing.Length: > 0 };

    internal static void ShowNextWaiting(float seconds)
    {
        _calm = !CanShowPrompt() || FieldMessages.AreShown ? 0 : _calm + seconds;
        if (IsCalm && _waiting.TryDequeue(out var show))
            show();
    }

    /// <summary>For what the player shall read, but not on top of something else.</summary>
    private static void ShowWhenCalm(Action show)
    {
        _calm = 0;
        if (!_waiting.Contains(show))
            _waiting.Enqueue(show);
    }

    private static void OnNewPromptsAvailable()
    {
        if (!CanShowPrompt() || !IsCalm)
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
            ShowWhenCalm(OfferEmails);
        }
        else if (notices.PromptOfferwallPromo())
        {
            notices.ClearPromptOfferwallPromo();
            ShowOfferwallPromoPopup();
        }
        GetTopMostPopup()?.OpenedByItself();
    }

    /// <summary>Opens the popup once: two occasions may come at the same time.</summary>
    private static void OfferEmails()
    {
        var player = Controllers.userDataController;
        if (!player.HasRespondedToEmailPrompt() || !player.HasSeenSecondEmailPrompt())
            ShowEmailSubscriptionPrompt()?.OpenedByItself();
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
