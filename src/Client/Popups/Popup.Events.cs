/*
 * Ties the events of the game to the popups they open. ListenToGame subscribes once and chooses
 * some handlers by platform, with ListenOnPhone adding those for mobile displays. Popups that come
 * without the player's asking are often marked with OpenedByItself, and some are held back through
 * ShowWhenCalm. Reports of trouble with saving or loading are kept from closing automatically.
 */
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Popups;

/// <summary>What the game tells, and which popups that opens.</summary>
public static partial class Popup
{
    private static bool _isListening;

    /// <summary>Once, for as long as the program runs.</summary>
    private static void ListenToGame()
    {
        // A second round of subscriptions would run each handler twice and open its popup twice.
        if (_isListening)
            return;
        _isListening = true;
        Controllers.AddInitListener(OnNewWorld, false);

        CodeRedeemEvents.CodeSuccessfullyRedeemed += (_, message) => ShowIfAny(TextFuncs.AsWritten(message));
        TallowmereSDKEvents.ShowAnnouncement += OnShowAnnouncement;
        UIEvents.ShowWelcomePopup += OnShowWelcomePopup;
        UIEvents.ShowMessagePopup += message => ShowMessage(message);
        UIEvents.AdShown += OnAdShown;
        UIEvents.NewNotificationsAvailable += OnNewNotificationsAvailable;
        UIEvents.NewPromptsAvailable += OnNewPromptsAvailable;
        // The offer is not urgent, so it goes through ShowWhenCalm instead of opening over
        // whatever is going on.
        UIEvents.ShowEmailSubscriptionPrompt += () => ShowWhenCalm(OfferEmails);
        UIEvents.ShowPurchaseConfirmation += message => ShowMessage(TTexts.thank_you_for_your_purchase + message);
        GameEvents.PurchasedItemWithMoney += (itemId, _) => OnIAPPurchaseConfirmed(itemId);
        GameEvents.PlayerRequestedAscension += ShowAscensionPopup;
        GameEvents.PlayerRequestedTranscension += () => ShowTranscensionPopup();
        GameEvents.ShowRubyIAP += () => ShowRubyIAPPopup();
        // Also for whoever has closed the newsletter's popup meanwhile.
        GameEvents.EmailSubmissionAccepted += () => ShowMessage(TTexts.thanks_for_signing_up)?.OpenedByItself();
        GameEvents.EmailSubmissionRejected += () => ShowMessage(PTexts.please_enter_a_valid_email_address)?.OpenedByItself();
        GameEvents.EmailSubmissionFailed += () => ShowMessage(CTexts.connection_error)?.OpenedByItself();
        ItemEvents.AscensionItemRewarded += OnGetAscensionItem;
        ItemEvents.ItemsPurchased += relics => ShowRelicsToOpen(relics, null);
        HeroEvents.EpicHeroesGiftsCollected += OnEpicHeroesGifted;
        HeroEvents.EpicHeroesPurchased += OnEpicHeroesPurchased;
        HeroEvents.EpicHeroesRerolled += OnEpicHeroesRerolled;
        UserDataEvents.InsufficientRubiesForTransaction += ShowBuyRubiesPrompt;
        // Opens nothing yet and only sets a mark.
        UserDataEvents.RubiesConvertedForDesktop += () => _showUnifiedRubyExperiencePopup = true;
        GuildEvents.FightFinishedAfterRaidEnded += () => ShowMessage(YTexts.your_score_could_not_be_submitted_because)?.OpenedByItself();
        ClickableEvents.PromoClickableRewarded += OnPromoClickableRewarded;
        ZoneEvents.ZoneFailed += OnZoneFailed;
        ZoneEvents.ZoneFinished += OnZoneFinished;
        // A reset and an import both lead to a game whose player may not have read the hints, so
        // they count as not given.
        GameEvents.GameReset += ForgetHints;
        GameEvents.GameImported += ForgetHints;

        SaveTrouble.Told += OnSaveTrouble;
        if (Platform.IsMobileDisplay())
            ListenOnPhone();
        // In the browser, errors in loading or in starting the controllers open no popup from
        // here.
        if (!Platform.IsWeb())
        {
            GameEvents.LoadSaveDataError += OnLoadError;
            GameEvents.ControllerInitializationError += OnLoadError;
        }
        if (Platform.IsSteamVersion())
            AutoclickerEvents.DlcGranted += RequestAutoclickerSelectPopup;
    }

    private static void ListenOnPhone()
    {
        // The raid needs the screen, so whatever is open makes way for it.
        GuildEvents.StartRaidFight += _ => CloseAllPopups();
        GuildEvents.RaidFightEnded += fight =>
        {
            if (!fight.isTestFight)
                ShowClanPopup(fight)?.OpenedByItself(); // Its buttons come under fingers that still fight.
        };
        // Leaving a zone makes its boss hint possible again on a phone: who fails at 105, goes
        // back to 104 and fails at 105 once more is not held off by the stored height. Elsewhere
        // this reset is missing, and the height stays until a boss hint is due in another zone.
        ZoneEvents.ZoneChanged += _ => _lastZoneFailHeight = 0;
        UIEvents.ShowExtendClickstormPopup += () => CreatePopup(PopupAssets.ExtendClickstormPopupPrefab?.Invoke())?.OpenedByItself();
    }

    /// <summary>
    /// What still waits to be shown belongs to the game just left, so it is dropped along with the
    /// popups that are open.
    /// </summary>
    private static void OnNewWorld()
    {
        _waiting.Clear();
        _calm = 0;
        CloseAllPopups();
    }

    private static void ShowIfAny(string message)
    {
        // An empty message means that there is nothing to tell, and a popup without text would
        // only be in the way.
        if (message.Length > 0)
            ShowMessage(message)?.OpenedByItself(); // The return key that sent the code may be pressed twice.
    }

    /// <summary>
    /// The player may be away when saving fails, so the message stays until it is closed. If no
    /// popup was created, there is nothing to mark.
    /// </summary>
    private static void OnSaveTrouble(string message)
    {
        if (ShowMessage(message)?.OpenedByItself() is { } popup)
            popup.doNotAutoClose = true;
    }

    private static void OnLoadError(string report)
    {
        // The report is handed to the prefab, which builds the popup around it.
        if (CreatePopup(PopupAssets.LoadErrorPopupPrefab?.Invoke(report)) is { } popup)
            popup.doNotAutoClose = true;
    }

    private static void RequestAutoclickerSelectPopup()
    {
        // The DLC can be granted before the game has started. The choice is then put off until
        // GameStarted, and otherwise opens at once.
        if (Game.Instance.started)
            ShowAutoclickerSelectPopup();
        else
            GameEvents.GameStarted += () => ShowAutoclickerSelectPopup();
    }
}
