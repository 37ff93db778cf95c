/*
 * Holds the builders through which Popup gets its contents without knowing the screens themselves.
 * The properties are static and are read anew at each opening, so a builder must be set before its
 * popup is asked for, and a later one counts from the next opening. Popup calls them with ?. and
 * gives the result to CreatePopup, which adds the frame; a builder returns only the inside.
 * Popup.Clear leaves these properties alone.
 */
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Saves;
using TallowmereSdk;

namespace Client.Popups;

/// <summary>
/// Builds what stands in each popup, from the data that it shows. Each folder above fills in those of its own
/// (<see cref="GameClient"/>). While one is missing its popup doesn't open; neither does it when the
/// builder answers null.
/// </summary>
public sealed partial class PopupAssets
{
    // Heroes, ancients, mercenaries
    public static Func<HeroModel, SceneObject?>? HeroDetailsPopuPrefab { get; set; }
    public static Func<SceneObject?>? GildedHeroesPopupPrefab { get; set; }
    public static Func<GildedHeroesFound, SceneObject?>? OpenGildedHeroesPopupPrefab { get; set; }
    public static Func<SceneObject?>? SummonAncientPopupPrefab { get; set; }
    public static Func<AncientModel, Action, SceneObject?>? EnterLevelPopup { get; set; }
    public static Func<MercenaryModel, SceneObject?>? MercQuestChoicePopupPrefab { get; set; }
    public static Func<SceneObject?>? AutoclickerSelectPopup { get; set; }

    // Relics
    public static Func<SceneObject?>? ItemsPopupPrefab { get; set; }
    /// <summary>
    /// Gets a relic that is there: ShowItemUpgradePopup turns null away before it.
    /// </summary>
    public static Func<ItemModel, SceneObject?>? UpgradeItemPopupPrefab { get; set; }
    /// <summary>
    /// Gets the relics to open and an optional message. For found relics the array is a copy, since
    /// ShowAscensionItems clears its list before the call. The frame starts without its cross.
    /// </summary>
    public static Func<ItemModel[], string?, SceneObject?>? OpenPurchasedRelicsPopup { get; set; }

    // Starting over
    public static Func<SceneObject?>? AscensionPopupPrefab { get; set; }
    public static Func<SceneObject?>? TranscensionPopupPrefab { get; set; }
    /// <summary>
    /// Gets the rubies from GetForcedTranscensionRubies. The frame has no cross.
    /// </summary>
    public static Func<long, SceneObject?>? ForcedTranscensionPopupPrefab { get; set; }
    public static Func<SceneObject?>? HardResetPopupPrefab { get; set; }

    // Shop and videos
    public static Func<SceneObject?>? StorePopupPrefab { get; set; }
    public static Func<SceneObject?>? TimelapsePurchasePopupPrefab { get; set; }
    /// <summary>
    /// Not called by ShowRubyIAPPopup in kid friendly mode.
    /// </summary>
    public static Func<SceneObject?>? RubyBundlePopupPrefab { get; set; }
    /// <summary>
    /// ShowBuyRubiesPrompt calls it only when CanBuyRubies holds; in the other cases the player
    /// gets a plain message.
    /// </summary>
    public static Func<SceneObject?>? RubyPurchasePromptPopupPrefab { get; set; }
    public static Func<SceneObject?>? YulbrightPresentPopupPrefab { get; set; }
    public static Func<SceneObject?>? OfferPopup { get; set; }
    /// <summary>
    /// When it is missing or answers null, OnIAPPurchaseConfirmed falls back to a plain message of
    /// thanks.
    /// </summary>
    public static Func<SceneObject?>? OfferConfirmationPopupPrefab { get; set; }
    /// <summary>
    /// OnShowWelcomePopup calls it after the welcome screen, so when both open this one lies on
    /// top.
    /// </summary>
    public static Func<SceneObject?>? UnifiedRubyExperiencePopup { get; set; }
    public static Func<AdPrompt, SceneObject?>? AdPromptPopupPrefab { get; set; }
    public static Func<SceneObject?>? OfferwallPromoPopupPrefab { get; set; }
    public static Func<SceneObject?>? ExtendClickstormPopupPrefab { get; set; }

    // Options and saves
    public static Func<SceneObject?>? OptionsPopupPrefab { get; set; }
    public static Func<SceneObject?>? SettingsPopupPrefab { get; set; }
    public static Func<SceneObject?>? ControlRemappingPopupPrefab { get; set; }
    public static Func<SceneObject?>? LanguageSelectPopupPrefab { get; set; }
    public static Func<SceneObject?>? NotificationSettingsPopupPrefab { get; set; }
    public static Func<SceneObject?>? SoundSettingsPopupPrefab { get; set; }
    public static Func<SceneObject?>? VisualEffectsPopupPrefab { get; set; }
    public static Func<SceneObject?>? ImportSaveDataPopupPrefab { get; set; }
    /// <summary>
    /// The flag is noRedirectOnCancel: true when cancelling shall not lead back to the import.
    /// </summary>
    public static Func<UserDataModel, bool, SceneObject?>? SaveImportInfoPopupPrefab { get; set; }
    public static Func<SceneObject?>? StatsPopupPrefab { get; set; }
    public static Func<StatTableType, SceneObject?>? StatsTablePopupPrefab { get; set; }
    public static Func<SceneObject?>? AchievementsPopup { get; set; }

    // What the player is told
    public static Func<TimelapseInfo, SceneObject?>? WelcomeScreenPopupPrefab { get; set; }
    public static Func<HintType, SceneObject?>? HintPopupPopupPrefab { get; set; }
    public static Func<SceneObject?>? HelpPopupPrefab { get; set; }
    public static Func<SceneObject?>? AdvancedHelpPopupPopupPrefab { get; set; }
    /// <summary>
    /// Gets the message to show. ShowWaitMessage hides the cross, so whoever asked for the popup
    /// must keep the returned view and close it.
    /// </summary>
    public static Func<string, SceneObject?>? WaitPopupPrefab { get; set; }
    public static Func<string, SceneObject?>? LoadErrorPopupPrefab { get; set; }
    /// <summary>
    /// The string is the additional information about the error and may be null.
    /// </summary>
    public static Func<Exception, string?, SceneObject?>? ReportErrorMessagePopupPrefab { get; set; }
    public static Func<SceneObject?>? PatchNotesPopupPrefab { get; set; }
    /// <summary>
    /// Called through UnlessKidFriendly. OfferEmails asks for it only while the player has not
    /// answered the email prompt or not seen the second one.
    /// </summary>
    public static Func<SceneObject?>? EmailSubscriptionPopup { get; set; }
    public static Func<SceneObject?>? OtherPlatformsPopup { get; set; }

    /// <summary>True when it comes with a reward.</summary>
    public static Func<bool, SceneObject?>? PromoPopupPrefab { get; set; }
    /// <summary>
    /// Its frame has no cross, and the same goes for the privacy and terms popup below.
    /// </summary>
    public static Func<SceneObject?>? GDPRPopupPrefab { get; set; }
    public static Func<SceneObject?>? PrivacyAndTermsOfServicePopupPrefab { get; set; }

    // Accounts, rewards, clans
    public static Func<SceneObject?>? TallowmereAccountPopupPrefab { get; set; }
    public static Func<SceneObject?>? CloudSavesPopupPrefab { get; set; }
    /// <summary>
    /// Optional, and asked for only on a mobile display. While it is null, CloudSavesPopupPrefab
    /// serves there too.
    /// </summary>
    public static Func<SceneObject?>? CloudSavesPopupMobilePrefab { get; set; }
    public static Func<Announcement, SceneObject?>? AnnouncementPopup { get; set; }
    /// <summary>
    /// The action is to be called with the name that the player chose; the string is the text to
    /// begin with.
    /// </summary>
    public static Func<Action<string>, string, SceneObject?>? CloudSaveEnterNamePopup { get; set; }
    public static Func<SceneObject?>? RewardsHubPopupPrefab { get; set; }
    public static Func<SceneObject?>? PendingRewardsPopupPrefab { get; set; }
    public static Func<SceneObject?>? RedeemCodePopupPrefab { get; set; }
    /// <summary>
    /// Gets null when the player doesn't come from a raid, so the builder must cope without a
    /// fight.
    /// </summary>
    public static Func<FightModel?, SceneObject?>? ClanPopupPrefab { get; set; }
    /// <summary>
    /// Gets the title, then the damage by member name. The damage comes as text, so a builder that
    /// wants to sort by it has to parse it first.
    /// </summary>
    public static Func<string, Dictionary<string, string>, SceneObject?>? RaidDamagePopupPrefab { get; set; }
}
