/*
 * Connects the code that raises game-wide events with the code that listens, so neither needs to
 * know the other. Every property passes its get and set to a private EventWrapper, so `+=` reads
 * the chain, adds a handler and stores the result. A wrapper starts with a handler that does
 * nothing, so an event can be raised without a null check. Setting null brings that handler back,
 * and EventHubs.Clear empties the hub this way. It finds events by reflection: a new one must be a
 * public static property of a delegate type. Handlers stay until removed or cleared.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Core;

/// <summary>What concerns the whole game: its life and loop, saves, ascension, messages, ads and the store.</summary>
public static class GameEvents
{
    /// <summary>
    /// Used by both OfflineProgressPerformed and TimelapsePerformed, so one method can handle both,
    /// but nothing in the signature tells it which of the two was raised.
    /// </summary>
    public delegate void TimelapseInfoDelegate(TimelapseInfo timelapseInfo);
    /// <summary>
    /// All handlers get the same dictionary object, so one that adds or removes an entry changes
    /// what the handlers after it see. Copy it before altering it.
    /// </summary>
    public delegate void TrackEventDelegate(string eventName, Dictionary<string, object> eventParams);
    /// <summary>
    /// Fits the started and finished events of both video ads and the offerwall. The values are
    /// strings here, unlike those of TrackEventDelegate, so numbers must be turned into text before
    /// the event is raised.
    /// </summary>
    public delegate void AdEventDelegate(string eventName, Dictionary<string, string> adDetails);
    /// <summary>
    /// Both parameters are strings, so the compiler does not notice when they are swapped: the
    /// source comes first, the message second.
    /// </summary>
    public delegate void AdErrorDelegate(string source, string errorMessage);
    /// <summary>
    /// The hub neither waits nor calls the callback. Whoever subscribes has to keep it and run it
    /// after the delay.
    /// </summary>
    public delegate void DelayedActionDelegate(Action callback, float delay);
    /// <summary>
    /// Has no price. A handler that needs one has to look it up by the item id.
    /// </summary>
    public delegate void ShopItemPurchaseDelegate(string itemId, BigNumber amountPurchased);
    /// <summary>
    /// Needs no currency parameter, because the price is in rubies.
    /// ShopItemCurrencyPurchaseDelegate has to name its currency.
    /// </summary>
    public delegate void ShopItemPurchaseWithRubiesDelegate(string itemId, BigNumber amountPurchased, double price);
    /// <summary>
    /// The price means something only together with the currency: 4.99 alone could be dollars or
    /// euros. Decimal holds such an amount exactly, which double does not. The elapsed time is in
    /// milliseconds, so 1500 stands for 1.5 seconds.
    /// </summary>
    public delegate void ShopItemCurrencyPurchaseDelegate(string itemId, decimal price, string currency, long elapsedTimeInMs);
    /// <summary>
    /// Scores are whole numbers within the range of long, so whoever raises the event converts a
    /// BigNumber or a fraction first.
    /// </summary>
    public delegate void ReportScoreDelegate(string scoreBoard, long score);
    /// <summary>
    /// Takes the same argument as the Action&lt;OfferModel&gt; of RegisterNewOffer but is another
    /// type. A method name can be added to either event; a delegate already stored in a variable of
    /// one type cannot be added to the other.
    /// </summary>
    public delegate void OfferInfoDelegate(OfferModel offer);

    // Lifecycle and game loop

    [AllowNull]
    public static Action GameStarted { get => _onGameStarted.value; set => _onGameStarted.value = value; }
    /// <summary>
    /// The chain starts as [nothing]. Adding A gives [nothing, A], removing A gives [nothing]
    /// again, and so does assigning null. The field is readonly because only the chain inside the
    /// wrapper changes, never the wrapper.
    /// </summary>
    private static readonly EventWrapper<Action> _onGameStarted = new(() => { });

    /// <summary>
    /// The attribute lets callers write `GameReady = null` without a nullable warning, while
    /// readers still see a type that is not null. Both hold because the wrapper swaps null for its
    /// default handler.
    /// </summary>
    [AllowNull]
    public static Action GameReady { get => _onGameReady.value; set => _onGameReady.value = value; }
    private static readonly EventWrapper<Action> _onGameReady = new(() => { });

    [AllowNull]
    public static Action NewPlayer { get => _onNewPlayer.value; set => _onNewPlayer.value = value; }
    /// <summary>
    /// Handlers run in the order in which they subscribed. If one throws, those after it are not
    /// called and the exception reaches the code that raised the event.
    /// </summary>
    private static readonly EventWrapper<Action> _onNewPlayer = new(() => { });

    [AllowNull]
    public static Action ReturningPlayer { get => _onReturningPlayer.value; set => _onReturningPlayer.value = value; }
    /// <summary>
    /// Past raises are not kept, so a handler that subscribes after the event was raised hears
    /// nothing of it. Subscribe before the code that raises it runs.
    /// </summary>
    private static readonly EventWrapper<Action> _onReturningPlayer = new(() => { });

    [AllowNull]
    public static Action FrameStarted { get => _onNewFrameStarted.value; set => _onNewFrameStarted.value = value; }
    /// <summary>
    /// A chain is immutable, and a raise works on the one it read. A handler added while the event
    /// is being raised is first called at the next raise, and one removed meanwhile still gets the
    /// current call.
    /// </summary>
    private static readonly EventWrapper<Action> _onNewFrameStarted = new(() => { });

    [AllowNull]
    public static Action FrameEnded { get => _onNewFrameEnded.value; set => _onNewFrameEnded.value = value; }
    /// <summary>
    /// Use `+=` to subscribe. A plain `=` throws out the handlers of everybody else, without any
    /// error.
    /// </summary>
    private static readonly EventWrapper<Action> _onNewFrameEnded = new(() => { });

    [AllowNull]
    public static FloatEventDelegate UpdateCycleStarted { get => _onUpdateCycleStarted.value; set => _onUpdateCycleStarted.value = value; }
    private static readonly EventWrapper<FloatEventDelegate> _onUpdateCycleStarted = new(_ => { });

    /// <summary>
    /// Passes no value, unlike UpdateCycleStarted. A handler that needs the value at the end of the
    /// cycle has to keep it from the start.
    /// </summary>
    [AllowNull]
    public static Action UpdateCycleEnded { get => _onUpdateCycleEnded.value; set => _onUpdateCycleEnded.value = value; }
    private static readonly EventWrapper<Action> _onUpdateCycleEnded = new(() => { });

    /// <summary>
    /// Works as a command together with ResumeUpdates. The hub does not remember whether updates
    /// are halted and does not count: two halts and one resume are just three calls, and the
    /// subscriber decides what they add up to.
    /// </summary>
    [AllowNull]
    public static Action HaultUpdates { get => _onHaultUpdates.value; set => _onHaultUpdates.value = value; }
    private static readonly EventWrapper<Action> _onHaultUpdates = new(() => { });

    [AllowNull]
    public static Action ResumeUpdates { get => _onResumeUpdates.value; set => _onResumeUpdates.value = value; }
    private static readonly EventWrapper<Action> _onResumeUpdates = new(() => { });

    [AllowNull]
    public static DelayedActionDelegate QueueAction { get => _onQueueAction.value; set => _onQueueAction.value = value; }
    /// <summary>
    /// With no subscriber the default handler ignores both arguments, so the callback is dropped
    /// and never runs. With two subscribers both receive it, and it may run twice.
    /// </summary>
    private static readonly EventWrapper<DelayedActionDelegate> _onQueueAction = new((_, _) => { });

    [AllowNull]
    public static Action ShowCatchupNotice { get => _onShowCatchupNotice.value; set => _onShowCatchupNotice.value = value; }
    private static readonly EventWrapper<Action> _onShowCatchupNotice = new(() => { });

    [AllowNull]
    public static Action HideCatchupNotice { get => _onHideCatchupNotice.value; set => _onHideCatchupNotice.value = value; }
    /// <summary>
    /// Nothing ties this to ShowCatchupNotice: a handler should cope with a hide that had no show
    /// before it.
    /// </summary>
    private static readonly EventWrapper<Action> _onHideCatchupNotice = new(() => { });

    [AllowNull]
    public static Action PlayMinigame { get => _onPlayMinigame.value; set => _onPlayMinigame.value = value; }
    private static readonly EventWrapper<Action> _onPlayMinigame = new(() => { });

    /// <summary>Carries the new language code.</summary>
    [AllowNull]
    public static Action<string> LanguageChanged { get => _onLanguageChanged.value; set => _onLanguageChanged.value = value; }
    /// <summary>
    /// Add a method or a lambda, not a stored Action&lt;object&gt;. The compiler accepts the
    /// latter, but joining it to a chain of Action&lt;string&gt; throws an ArgumentException, even
    /// for the first subscriber, since the default handler is already in the chain.
    /// </summary>
    private static readonly EventWrapper<Action<string>> _onLanguageChanged = new(_ => { });

    [AllowNull]
    public static Action<bool> VFXToggled { get => _onVFXToggled.value; set => _onVFXToggled.value = value; }
    private static readonly EventWrapper<Action<bool>> _onVFXToggled = new(_ => { });

    [AllowNull]
    public static BoolEventDelegate FasterRespawnModeUpdated { get => _onFasterRespawnModeUpdated.value; set => _onFasterRespawnModeUpdated.value = value; }
    /// <summary>
    /// BoolEventDelegate and the Action&lt;bool&gt; of VFXToggled are different types, so a stored
    /// delegate does not fit both events, though one method can.
    /// </summary>
    private static readonly EventWrapper<BoolEventDelegate> _onFasterRespawnModeUpdated = new(_ => { });

    /// <summary>
    /// The three scaling events carry no value, so a handler has to read the new setting itself. It
    /// must therefore be stored before the event is raised.
    /// </summary>
    [AllowNull]
    public static Action HeroLevelScalingChanged { get => _onHeroLevelScalingChanged.value; set => _onHeroLevelScalingChanged.value = value; }
    private static readonly EventWrapper<Action> _onHeroLevelScalingChanged = new(() => { });

    [AllowNull]
    public static Action AncientLevelScalingChanged { get => _onAncientLevelScalingChanged.value; set => _onAncientLevelScalingChanged.value = value; }
    private static readonly EventWrapper<Action> _onAncientLevelScalingChanged = new(() => { });

    [AllowNull]
    public static Action OutsiderLevelScalingChanged { get => _onOutsiderLevelScalingChanged.value; set => _onOutsiderLevelScalingChanged.value = value; }
    private static readonly EventWrapper<Action> _onOutsiderLevelScalingChanged = new(() => { });

    // Saves

    [AllowNull]
    public static Action GameSaved { get => _onGameSaved.value; set => _onGameSaved.value = value; }
    private static readonly EventWrapper<Action> _onGameSaved = new(() => { });

    [AllowNull]
    public static Action GameReset { get => _onGameReset.value; set => _onGameReset.value = value; }
    /// <summary>
    /// Removing takes the same method or the same stored delegate that was added. A lambda written
    /// anew in the `-=` matches nothing, and the old handler stays.
    /// </summary>
    private static readonly EventWrapper<Action> _onGameReset = new(() => { });

    [AllowNull]
    public static Action GameImported { get => _onGameImported.value; set => _onGameImported.value = value; }
    private static readonly EventWrapper<Action> _onGameImported = new(() => { });

    [AllowNull]
    public static Action GameExported { get => _onGameExported.value; set => _onGameExported.value = value; }
    private static readonly EventWrapper<Action> _onGameExported = new(() => { });

    [AllowNull]
    public static Action ExitFullscreen { get => _onExitFullscreen.value; set => _onExitFullscreen.value = value; }
    private static readonly EventWrapper<Action> _onExitFullscreen = new(() => { });

    /// <summary>Carries the error report.</summary>
    [AllowNull]
    public static Action<string> LoadSaveDataError { get => _onLoadSaveDataError.value; set => _onLoadSaveDataError.value = value; }
    /// <summary>
    /// Without a subscriber the report is lost silently, so the handler has to be in place before
    /// loading starts.
    /// </summary>
    private static readonly EventWrapper<Action<string>> _onLoadSaveDataError = new(_ => { });

    /// <summary>Carries the error report.</summary>
    [AllowNull]
    public static Action<string> ControllerInitializationError { get => _onControllerInitializationError.value; set => _onControllerInitializationError.value = value; }
    private static readonly EventWrapper<Action<string>> _onControllerInitializationError = new(_ => { });

    [AllowNull]
    public static Action<string> RuntimeError { get => _onRuntimeError.value; set => _onRuntimeError.value = value; }
    /// <summary>
    /// An exception thrown by a handler goes back to the code that is just reporting an error, so
    /// handlers here should deal with their own failures.
    /// </summary>
    private static readonly EventWrapper<Action<string>> _onRuntimeError = new(_ => { });

    // Ascension, transcension and time away

    [AllowNull]
    public static Action PlayerRequestedAscension { get => _onPlayerRequestAscension.value; set => _onPlayerRequestAscension.value = value; }
    /// <summary>
    /// Only asks for the ascension; PlayerAscended is the one that tells of it. Raising the request
    /// changes nothing by itself, and with no subscriber nothing happens.
    /// </summary>
    private static readonly EventWrapper<Action> _onPlayerRequestAscension = new(() => { });

    [AllowNull]
    public static Action PlayerRequestedTranscension { get => _onPlayerRequestTranscension.value; set => _onPlayerRequestTranscension.value = value; }
    private static readonly EventWrapper<Action> _onPlayerRequestTranscension = new(() => { });

    [AllowNull]
    public static UserDataModelDelegate PlayerAscended { get => _onPlayerAscended.value; set => _onPlayerAscended.value = value; }
    private static readonly EventWrapper<UserDataModelDelegate> _onPlayerAscended = new(_ => { });

    [AllowNull]
    public static UserDataModelDelegate PlayerTranscended { get => _onPlayerTranscended.value; set => _onPlayerTranscended.value = value; }
    /// <summary>
    /// Has the same type as PlayerAscended, and raising one does not raise the other. Code that
    /// must react to both has to subscribe twice.
    /// </summary>
    private static readonly EventWrapper<UserDataModelDelegate> _onPlayerTranscended = new(_ => { });

    [AllowNull]
    public static TimelapseInfoDelegate OfflineProgressPerformed { get => _onOfflineProgressPerformed.value; set => _onOfflineProgressPerformed.value = value; }
    private static readonly EventWrapper<TimelapseInfoDelegate> _onOfflineProgressPerformed = new(_ => { });

    [AllowNull]
    public static TimelapseInfoDelegate TimelapsePerformed { get => _onTimelapsePerformed.value; set => _onTimelapsePerformed.value = value; }
    private static readonly EventWrapper<TimelapseInfoDelegate> _onTimelapsePerformed = new(_ => { });

    // Messages and shop screens

    [AllowNull]
    public static MessageEventDelegate ShowGeneralMessage { get => _onShowGenericMessage.value; set => _onShowGenericMessage.value = value; }
    /// <summary>
    /// The default handler takes one argument, while those of the two events at the mouse take
    /// three, so handlers cannot be shared between the two kinds.
    /// </summary>
    private static readonly EventWrapper<MessageEventDelegate> _onShowGenericMessage = new(_ => { });

    [AllowNull]
    public static MessageEventDelegateAtMouse ShowGeneralMessageAtMouse { get => _onShowGenericMessageAtMouse.value; set => _onShowGenericMessageAtMouse.value = value; }
    private static readonly EventWrapper<MessageEventDelegateAtMouse> _onShowGenericMessageAtMouse = new((_, _, _) => { });

    [AllowNull]
    public static MessageEventDelegateAtMouse ShowRaidMessage { get => _onShowRaidMessage.value; set => _onShowRaidMessage.value = value; }
    /// <summary>
    /// Same type as ShowGeneralMessageAtMouse, but a separate chain, so raid messages reach only
    /// those who subscribed here.
    /// </summary>
    private static readonly EventWrapper<MessageEventDelegateAtMouse> _onShowRaidMessage = new((_, _, _) => { });

    [AllowNull]
    public static Action ShowRubyIAP { get => _onShowRubyIAP.value; set => _onShowRubyIAP.value = value; }
    private static readonly EventWrapper<Action> _onShowRubyIAP = new(() => { });

    [AllowNull]
    public static Action RubyIAPOpened { get => _onOpenRubyIAP.value; set => _onOpenRubyIAP.value = value; }
    /// <summary>
    /// Both this and _onShowRubyIAP hold a plain Action, so a property wired to the wrong one of
    /// the two still compiles. Check the pair when copying an event.
    /// </summary>
    private static readonly EventWrapper<Action> _onOpenRubyIAP = new(() => { });

    /// <summary>Carries the shop tab, always "default".</summary>
    [AllowNull]
    public static Action<string> ShopOpened { get => _onShopOpened.value; set => _onShopOpened.value = value; }
    private static readonly EventWrapper<Action<string>> _onShopOpened = new(_ => { });

    // E-mail, scores and analytics

    [AllowNull]
    public static Action EmailSubmissionAccepted { get => _onEmailSubmissionAccepted.value; set => _onEmailSubmissionAccepted.value = value; }
    private static readonly EventWrapper<Action> _onEmailSubmissionAccepted = new(() => { });

    [AllowNull]
    public static Action EmailSubmissionRejected { get => _onEmailSubmissionRejected.value; set => _onEmailSubmissionRejected.value = value; }
    /// <summary>
    /// Accepted, rejected and failed are separate chains. Code that waits for the outcome of a
    /// submission needs all three, or it may wait for ever.
    /// </summary>
    private static readonly EventWrapper<Action> _onEmailSubmissionRejected = new(() => { });

    /// <summary>The server was away, or out of order.</summary>
    [AllowNull]
    public static Action EmailSubmissionFailed { get => _onEmailSubmissionFailed.value; set => _onEmailSubmissionFailed.value = value; }
    private static readonly EventWrapper<Action> _onEmailSubmissionFailed = new(() => { });

    [AllowNull]
    public static Action FirstEmailRegistered { get => _onFirstEmailRegistered.value; set => _onFirstEmailRegistered.value = value; }
    private static readonly EventWrapper<Action> _onFirstEmailRegistered = new(() => { });

    [AllowNull]
    public static ReportScoreDelegate ReportScore { get => _onReportScore.value; set => _onReportScore.value = value; }
    private static readonly EventWrapper<ReportScoreDelegate> _onReportScore = new((_, _) => { });

    [AllowNull]
    public static TrackEventDelegate TrackEvent { get => _onTrackEvent.value; set => _onTrackEvent.value = value; }
    /// <summary>
    /// The dictionary is built before the call, so whoever raises the event pays for it even when
    /// nobody listens.
    /// </summary>
    private static readonly EventWrapper<TrackEventDelegate> _onTrackEvent = new((_, _) => { });

    // Advertisements

    /// <summary>Carries the ad source.</summary>
    [AllowNull]
    public static Action<string> VideoAdRequested { get => _onVideoAdRequested.value; set => _onVideoAdRequested.value = value; }
    /// <summary>
    /// Returns nothing, so the code that asks cannot tell whether anybody took the request. It
    /// learns more only from the started, finished and error events.
    /// </summary>
    private static readonly EventWrapper<Action<string>> _onVideoAdRequested = new(_ => { });

    [AllowNull]
    public static AdEventDelegate VideoAdStarted { get => _onVideoAdStarted.value; set => _onVideoAdStarted.value = value; }
    private static readonly EventWrapper<AdEventDelegate> _onVideoAdStarted = new((_, _) => { });

    [AllowNull]
    public static AdEventDelegate VideoAdFinished { get => _onVideoAdFinished.value; set => _onVideoAdFinished.value = value; }
    private static readonly EventWrapper<AdEventDelegate> _onVideoAdFinished = new((_, _) => { });

    [AllowNull]
    public static AdErrorDelegate VideoAdError { get => _onVideoAdError.value; set => _onVideoAdError.value = value; }
    private static readonly EventWrapper<AdErrorDelegate> _onVideoAdError = new((_, _) => { });

    [AllowNull]
    public static Action AdWatched { get => _onAdWatched.value; set => _onAdWatched.value = value; }
    /// <summary>
    /// Carries neither source nor details; a handler that needs them listens to VideoAdFinished.
    /// </summary>
    private static readonly EventWrapper<Action> _onAdWatched = new(() => { });

    /// <summary>Carries the ad source.</summary>
    [AllowNull]
    public static Action<string> OfferwallRequested { get => _onOfferwallRequested.value; set => _onOfferwallRequested.value = value; }
    private static readonly EventWrapper<Action<string>> _onOfferwallRequested = new(_ => { });

    [AllowNull]
    public static AdEventDelegate OfferwallAdStarted { get => _onOfferwallAdStart.value; set => _onOfferwallAdStart.value = value; }
    private static readonly EventWrapper<AdEventDelegate> _onOfferwallAdStart = new((_, _) => { });

    [AllowNull]
    public static AdEventDelegate OfferwallAdFinished { get => _onOfferwallAdFinished.value; set => _onOfferwallAdFinished.value = value; }
    private static readonly EventWrapper<AdEventDelegate> _onOfferwallAdFinished = new((_, _) => { });

    [AllowNull]
    public static AdErrorDelegate OfferwallError { get => _onOfferwallError.value; set => _onOfferwallError.value = value; }
    private static readonly EventWrapper<AdErrorDelegate> _onOfferwallError = new((_, _) => { });

    [AllowNull]
    public static Action OfferwallOpened { get => _onOfferwallOpened.value; set => _onOfferwallOpened.value = value; }
    private static readonly EventWrapper<Action> _onOfferwallOpened = new(() => { });

    [AllowNull]
    public static Action OfferwallEnabled { get => _onOfferwallEnabled.value; set => _onOfferwallEnabled.value = value; }
    private static readonly EventWrapper<Action> _onOfferwallEnabled = new(() => { });

    [AllowNull]
    public static Action OfferwallDisabled { get => _onOfferwallDisabled.value; set => _onOfferwallDisabled.value = value; }
    /// <summary>
    /// A listener that mirrors the state in a flag needs both this event and OfferwallEnabled, and
    /// has to get the starting value elsewhere.
    /// </summary>
    private static readonly EventWrapper<Action> _onOfferwallDisabled = new(() => { });

    /// <summary>Carries the rubies granted.</summary>
    [AllowNull]
    public static Action<long> OfferwallRewardReceived { get => _onOfferwallRewardReceived.value; set => _onOfferwallRewardReceived.value = value; }
    /// <summary>
    /// The rubies are a whole number here, whereas the raid rewards in GuildEvents give them as
    /// double.
    /// </summary>
    private static readonly EventWrapper<Action<long>> _onOfferwallRewardReceived = new(_ => { });

    [AllowNull]
    public static Action UpdateAdSegment { get => _onUpdateAdSegment.value; set => _onUpdateAdSegment.value = value; }
    private static readonly EventWrapper<Action> _onUpdateAdSegment = new(() => { });

    /// <summary>Carries the revenue in dollars.</summary>
    [AllowNull]
    public static Action<double> AdRevenueEarned { get => _onAdRevenueEarned.value; set => _onAdRevenueEarned.value = value; }
    private static readonly EventWrapper<Action<double>> _onAdRevenueEarned = new(_ => { });

    /// <summary>Carries the revenue in dollars.</summary>
    [AllowNull]
    public static Action<double> RevenueEarned { get => _onRevenueEarned.value; set => _onRevenueEarned.value = value; }
    /// <summary>
    /// Has the same type and unit as AdRevenueEarned, but the hub does not link them. A handler
    /// that adds up both counts an amount twice if it is raised on both.
    /// </summary>
    private static readonly EventWrapper<Action<double>> _onRevenueEarned = new(_ => { });

    // Offers and purchases

    [AllowNull]
    public static Action NewOfferLoaded { get => _onNewOfferLoaded.value; set => _onNewOfferLoaded.value = value; }
    private static readonly EventWrapper<Action> _onNewOfferLoaded = new(() => { });

    [AllowNull]
    public static Action OfferSKUsLoaded { get => _onOfferSkusLoaded.value; set => _onOfferSkusLoaded.value = value; }
    private static readonly EventWrapper<Action> _onOfferSkusLoaded = new(() => { });

    [AllowNull]
    public static Action OfferCleared { get => _onOfferCleared.value; set => _onOfferCleared.value = value; }
    private static readonly EventWrapper<Action> _onOfferCleared = new(() => { });

    /// <summary>Carries the new offer.</summary>
    [AllowNull]
    public static Action<OfferModel> RegisterNewOffer { get => _onRegisterNewOffer.value; set => _onRegisterNewOffer.value = value; }
    private static readonly EventWrapper<Action<OfferModel>> _onRegisterNewOffer = new(_ => { });

    /// <summary>Carries the parameters of the offer request.</summary>
    [AllowNull]
    public static Action<Dictionary<string, string>> AddPlatformSpecificOfferData { get => _onAddPlatformSpecificOfferData.value; set => _onAddPlatformSpecificOfferData.value = value; }
    /// <summary>
    /// Handlers answer by writing into the dictionary they are given, as the event has no return
    /// value. They run one after another on the same object, so for an equal key the last one to
    /// set it wins.
    /// </summary>
    private static readonly EventWrapper<Action<Dictionary<string, string>>> _onAddPlatformSpecificOfferData = new(_ => { });

    [AllowNull]
    public static OfferInfoDelegate OfferSKUViewed { get => _onOfferSKUViewed.value; set => _onOfferSKUViewed.value = value; }
    private static readonly EventWrapper<OfferInfoDelegate> _onOfferSKUViewed = new(_ => { });

    [AllowNull]
    public static ShopItemPurchaseWithRubiesDelegate PurchasedItemWithRubies { get => _onPurchasedItemWithRubies.value; set => _onPurchasedItemWithRubies.value = value; }
    private static readonly EventWrapper<ShopItemPurchaseWithRubiesDelegate> _onPurchasedItemWithRubies = new((_, _, _) => { });

    [AllowNull]
    public static ShopItemPurchaseDelegate PurchasedItemWithMoney { get => _onInAppPurchase.value; set => _onInAppPurchase.value = value; }
    /// <summary>
    /// Reached through PurchasedItemWithMoney, despite the different name. EventHubs goes through
    /// the public properties, so field names may differ freely.
    /// </summary>
    private static readonly EventWrapper<ShopItemPurchaseDelegate> _onInAppPurchase = new((_, _) => { });

    [AllowNull]
    public static ShopItemPurchaseDelegate FirstIAPCompleted { get => _onFirstIAPCompleted.value; set => _onFirstIAPCompleted.value = value; }
    /// <summary>
    /// The hub does not check that the purchase is the first: each raise calls the handlers again,
    /// so the code that raises it has to make sure.
    /// </summary>
    private static readonly EventWrapper<ShopItemPurchaseDelegate> _onFirstIAPCompleted = new((_, _) => { });

    [AllowNull]
    public static ShopItemCurrencyPurchaseDelegate IAPCanceled { get => _onIAPCanceled.value; set => _onIAPCanceled.value = value; }
    private static readonly EventWrapper<ShopItemCurrencyPurchaseDelegate> _onIAPCanceled = new((_, _, _, _) => { });

    [AllowNull]
    public static Action<SkuPricing, SteamPurchaseType, string> LogSteamPurchase { get => _logSteamPurchase.value; set => _logSteamPurchase.value = value; }
    /// <summary>
    /// Action gives its parameters no names, so the order is all there is to go by: pricing,
    /// purchase type, then the string.
    /// </summary>
    private static readonly EventWrapper<Action<SkuPricing, SteamPurchaseType, string>> _logSteamPurchase = new((_, _, _) => { });
}
