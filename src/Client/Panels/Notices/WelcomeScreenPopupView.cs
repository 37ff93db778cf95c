/*
 * Fills the welcome popup and handles its buttons. SetTimelapseInfo comes first, with the labels
 * already in place, and writes either one sentence for the desktop or separate lines for a phone.
 * OnStarted then wires the closing button, and each update checks whether a video can be shown.
 * The gold can be multiplied through an advertisement prompt or a ruby purchase, and either closes
 * the popup when it goes through. Fields that the desktop tree lacks stay null, so the phone code
 * reaches them through null checks.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What the heroes did while the player was away. On a phone more gold can be had for a video or for rubies.</summary>
public sealed class WelcomeScreenPopupView : Component
{
    private const string AmountColor = "#FF9900";
    /// <summary>
    /// Names the shop item whose price is shown and followed, so both lookups must use the same id.
    /// </summary>
    private const string MultiplierId = "multiplyOfflineGold";

    private TimelapseInfo _timelapseInfo = null!;
    /// <summary>
    /// Null until the first check. Null equals neither true nor false, so the first UpdateAdButton
    /// always sets the button and the hourglass.
    /// </summary>
    private bool? _areAdsAvailable;
    /// <summary>
    /// True once the advertisement prompt has come up. Closing with the plain button or after a
    /// ruby purchase leaves it false.
    /// </summary>
    private bool _yesClicked;

    public Label progressText = null!;
    public ButtonView closeButton = null!;

    // Phones only.
    public Label? adText;
    public Label? zonesBeatenText;
    public Label? heroSoulsGainedText;
    public Label? youEarned;
    public Label? goldAmountEarned;
    public Label? whileYouWereAway;
    public Label? watchAdCostText;
    public Label? useRubiesCostText;
    public SceneObject? goldEarnedDisplay;
    public SceneObject? adOffer;

    /// <summary>The button with its price.</summary>
    public SceneObject? watchAdChoice;
    public ButtonView? watchAdButton;

    /// <summary>Turns on <see cref="watchAdButton"/> until there is a video.</summary>
    public SceneObject? adLoadingAnimation;
    public ButtonView? useRubiesButton;

    /// <summary>
    /// Writes to the labels straight away, so they must exist by now. The info is kept because both
    /// purchase paths need its goldGained later.
    /// </summary>
    public void SetTimelapseInfo(TimelapseInfo info)
    {
        _timelapseInfo = info;
        if (Platform.IsDesktopDisplay())
            ShowDesktopInfo();
        else
            ShowMobileInfo();
    }

    protected override void OnStarted()
    {
        closeButton.SetText(OTexts.okay).SetCallback(() => Popup.ClosePopup(this));
        Popup.FrameOf(this)?.FirstSelection = closeButton.Object;
        UpdateAdButton();
    }

    /// <summary>
    /// Availability is asked for anew on each update, since a video may become ready or be lost
    /// while the popup is open.
    /// </summary>
    protected override void OnUpdate() => UpdateAdButton();

    protected override void OnDestroyed()
    {
        // Counts the popup as passed over unless the player took the video, so the ruby path
        // counts here too.
        if (!_yesClicked)
            Controllers.adController.IncrementAdSegment();
    }

    /// <summary>The amounts are put in afterwards, as a translation may name them in another order.</summary>
    private void ShowDesktopInfo()
    {
        // One beaten zone is not enough for the long text: with 1 the player reads only about
        // gold, with 2 about zones, gold and souls. The placeholders pass through the translation
        // as its arguments and are replaced afterwards.
        string text = _timelapseInfo.zonesBeaten > 1
            ? WTexts.welcome_back_while_you_were_away_your_heroes_beat_s_zones.Localize("{zones}", "{gold}", "{souls}")
                .Replace("{zones}", Highlight(TextManager.ShortenNumber(_timelapseInfo.zonesBeaten)))
                .Replace("{souls}", Highlight(TextManager.ShortenNumber(_timelapseInfo.soulsGained)))
            : WTexts.welcome_back_while_you_were_away_your_heroes_farmed_s_gold.Localize("{gold}");
        // Gold occurs in both texts and is therefore replaced here, once for both. Darken comes
        // last, so that it also gets the colored amounts.
        TextFuncs.SetText(progressText, ParchmentInk.Darken(text.Replace("{gold}", Highlight(NumericFuncs.Shorten(_timelapseInfo.goldGained)))));
    }

    private void ShowMobileInfo()
    {
        // Decides the heading, the line under the gold and whether there is an offer. Any other
        // timelapse type is congratulated instead of welcomed back.
        bool isOffline = _timelapseInfo.type == TimelapseType.OfflineProgress;
        TextFuncs.SetText(progressText, isOffline ? WTexts.welcome_back_excl : CTexts.congratulations_excl);
        TextFuncs.SetText(zonesBeatenText, ZTexts.zones_beaten_s.Localize(Highlight(_timelapseInfo.zonesBeaten.ToString())));
        TextFuncs.SetText(heroSoulsGainedText, HTexts.hero_souls_gained_s.Localize(Highlight(NumericFuncs.Shorten(_timelapseInfo.soulsGained))));
        TextFuncs.SetText(youEarned, YTexts.you_earned);
        TextFuncs.SetText(goldAmountEarned, NumericFuncs.Shorten(_timelapseInfo.goldGained));
        TextFuncs.SetText(whileYouWereAway, isOffline ? WTexts.while_you_were_away : DTexts.during_this_timelapse);
        TextFuncs.SetText(adText, MiscTexts.s_gold_earned.Localize(Highlight(MTexts.multiply)));
        watchAdButton?.SetText("x2").SetCallback(OnYesClicked);
        TextFuncs.SetText(watchAdCostText, FTexts.FREE);
        // The label shows one more than the shop's multiplier: a multiplier of 4 would read "x5".
        useRubiesButton?.SetText($"x{Controllers.shopPurchaseController.GetOfflineGoldMultiplier() + 1}").SetCallback(OnWatchWithRubiesClicked);
        if (useRubiesButton != null)
            RubyPriceLook.Follow(useRubiesButton, MultiplierId);
        TextFuncs.SetText(useRubiesCostText, Controllers.shopPurchaseController.GetItemRubyCost(MultiplierId).ToString());
        // Read once, when the info is set. If advertisements are initialized later, this choice
        // does not appear in a popup that is already open.
        watchAdChoice?.Active = Controllers.adController.WereAdsInitialized();
        // Lines with nothing to report are hidden, so a timelapse that brought only gold shows
        // neither zones nor souls.
        zonesBeatenText?.Object.Active = _timelapseInfo.zonesBeaten > 0;
        heroSoulsGainedText?.Object.Active = _timelapseInfo.soulsGained > 0;
        goldEarnedDisplay?.Active = _timelapseInfo.goldGained > 0;
        adOffer?.Active = isOffline;
    }

    private static string Highlight(string amount) => TextManager.Colorize(amount, AmountColor);

    private void UpdateAdButton()
    {
        // There is no such button on the desktop, so the advertisement controller is not asked
        // there.
        if (watchAdButton == null)
            return;
        bool areAvailable = Controllers.adController.CanShowEventAdType(AdRewardType.DoubleOfflineGold);
        // Touches the button and the hourglass only when the answer has changed, as this runs on
        // each update.
        if (areAvailable == _areAdsAvailable)
            return;
        _areAdsAvailable = areAvailable;
        watchAdButton.Toggle(areAvailable);
        adLoadingAnimation?.Active = !areAvailable;
    }

    /// <summary>Without an advertisement the offer stays open.</summary>
    private void OnYesClicked()
    {
        if (Popup.ShowOfflineGoldAdPrompt(_timelapseInfo.goldGained) == null)
            return;
        // Set before closing, because OnDestroyed reads it to decide whether to count the popup as
        // passed over.
        _yesClicked = true;
        Popup.ClosePopup(this);
    }

    private void OnWatchWithRubiesClicked()
    {
        // Closes only if the purchase reports success. Otherwise the popup stays, and the player
        // can still choose the video or take the plain gold.
        if (Controllers.shopPurchaseController.BuyOfflineGoldMultiplier(_timelapseInfo.goldGained))
            Popup.ClosePopup(this);
    }
}
