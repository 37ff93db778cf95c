/*
 * Loads the day's raid and keeps the page in step with the clock. Refresh hides the sections, asks
 * for the raid info, stores _raidState and _tomorrow, shows the raid and the player, and then asks
 * for last week's results, which open the reward box. OnUpdate renews the countdown and calls
 * Refresh when the start of tomorrow's raid has moved. _raidState ties the parts of the class
 * together: it sets the action button's text, price, visibility and effect.
 */
using System.Globalization;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>Today's immortal, the player's class, and the rewards that wait.</summary>
public sealed partial class ClanFightImmortalsPanelController : ClanSubpanelController
{
    private const int MillisecondsBetweenTimes = 250;

    private bool _isMobile;
    /// <summary>
    /// The clan clock at the last countdown update, in milliseconds.
    /// </summary>
    private long _lastTimeChecked;
    /// <summary>
    /// The start of the next raid as of the last successful load. OnUpdate compares it with the
    /// present answer to notice a new day.
    /// </summary>
    private long _tomorrow;
    /// <summary>
    /// Set by a successful load. While it is Unknown, OnUpdate does nothing.
    /// </summary>
    private ImmortalRaidState _raidState;

    public Label raidTitleTF = null!;
    public Label timeRemainingTF = null!;
    public Label weaknessTF = null!;
    public Label nameTF = null!;
    public Label rubyPriceTagTF = null!;
    public Label currentLifeTF = null!;
    public Label allRaidsCompletedTF = null!;

    /// <summary>The only text when the immortal is not known.</summary>
    public Label failureTF = null!;

    public Image raidPortrait = null!;
    public SceneObject raidFightInfo = null!;
    public SceneObject rubyCost = null!;
    public ButtonView actionButton = null!;

    /// <summary>For a layout that buys the bonus fight with a button of its own. Neither of ours does.</summary>
    public ButtonView? retryButton;
    public ButtonView damageListButton = null!;
    public ButtonView bonusDamageButton = null!;

    private static GuildController Clan => Controllers.guildController;

    public override void Refresh()
    {
        Tooltip.Hide(null);
        // Everything stays hidden until its own data has arrived, so no old figures are seen
        // during the load.
        raidFightInfo.Active = bannerPanel.Active = rewardBox.Active = failureTF.Object.Active = false;
        Clan.LoadNewRaidInfo(success =>
        {
            // The answer can come after the page is gone, and is then dropped.
            if (!this.Exists())
                return;
            failureTF.Object.Active = !success;
            TextFuncs.SetText(failureTF, CTexts.connection_error);
            if (!success)
                return;
            // The state must be stored before the calls below, since ShowRaid and UpdateTime
            // choose by it.
            _raidState = Clan.GetImmortalRaidState();
            _tomorrow = Clan.GetTomorrowsRaidStartTime();
            ShowRaid();
            ShowBanner();
            UpdateTime();
            // This is a second question with its own wait, so the page's existence is checked
            // again in its answer.
            Clan.LoadNewRaidResultsForLastWeek(areKnown =>
            {
                if (this.Exists())
                    ShowRewards(areKnown);
            });
        });
    }

    protected override void OnCreated()
    {
        // Read here because OnStarted and the later refreshes depend on it.
        _isMobile = Platform.IsMobileDisplay();
        levelUpAnim.Hide();
    }

    protected override void OnStarted()
    {
        // The handler looks up the state at each press, so the callback need not change along with
        // the raid.
        actionButton.SetCallback(OnActionButtonPressed);
        retryButton?.SetCallback(OnActionButtonPressed);
        damageListButton.SetCallback(() => ClanPanelEvents.ShowImmortalDamageScores());
        bonusDamageButton.SetCallback(() => ClanPanelEvents.ShowImmortalBonusDamageScores());
        levelUpButton.SetCallback(OnLevelUp);
        collectButton.SetCallback(OnCollectReward);
        raidLockButton.SetCallback(OnRaidLockClicked);
        if (!_isMobile)
            ExplainButtons();
    }

    protected override void OnUpdate()
    {
        long now = Clan.GetCurrentTime();
        // More than 250 ms must have passed: a gap of 250 is skipped, one of 251 goes on.
        if (_raidState == ImmortalRaidState.Unknown || now - _lastTimeChecked <= MillisecondsBetweenTimes)
            return;
        _lastTimeChecked = now;
        if (Clan.GetTomorrowsRaidStartTime() == _tomorrow)
        {
            UpdateTime();
            return;
        }
        // A new day has brought another immortal.
        _raidState = ImmortalRaidState.Unknown;
        // With the state at Unknown, OnUpdate rests until the answer is in. Otherwise it would ask
        // again about four times a second, because _tomorrow keeps its old value until then.
        Refresh();
    }

    private void ShowRaid()
    {
        raidFightInfo.Active = true;
        TextFuncs.SetText(raidTitleTF, TTexts.todays_raid);
        TextFuncs.SetText(nameTF, ITexts.immortal_lvl_s.Localize(Clan.GetRaidLevel()));
        // Fitting depends on the text, so it follows the line that sets it.
        TextFuncs.FitWidth(nameTF, Theme.DisplaySize, ClanFightImmortalsTemplate.NameWidth);
        TextFuncs.SetText(allRaidsCompletedTF, ATexts.all_raids_completed_come_back_tomorrow);
        TextFuncs.SetText(weaknessTF, WTexts.weak_to_s.Localize(GetWeakness()));
        // Chooses between the two life texts, and helps to decide below whether the bonus list is
        // offered.
        bool isBonusFight = _raidState is ImmortalRaidState.RetryBonusFight or ImmortalRaidState.BonusFight;
        TextFuncs.SetText(currentLifeTF, isBonusFight ? Clan.GetFormattedCurrentBonusFightLifeText() : Clan.GetFormattedCurrentLifeText());
        allRaidsCompletedTF.Object.Active = _raidState == ImmortalRaidState.Completed;
        bonusDamageButton.SetText(TTexts.todays_bonus_raid);
        damageListButton.SetText(DTexts.damage_done);
        // The bonus list stays within reach at the bonus check-in and after completion, when no
        // bonus fight is offered.
        bonusDamageButton.Object.Active = isBonusFight || _raidState is ImmortalRaidState.CheckInBonus or ImmortalRaidState.Completed;
        // A phone shows one list button at a time, and the bonus list goes first. This reads the
        // flag set just above, so the order matters.
        damageListButton.Object.Active = !_isMobile || !bonusDamageButton.Object.Active;
        // Without a portrait the picture becomes null, and yesterday's does not linger.
        raidPortrait.Picture = Sprites.GetTitanPortrait(Controllers.monsterController.GetTodaysNewImmortal())?.At(ClanFightImmortalsTemplate.PictureWidth);
        ShowAction();
        ShowRaidLock();
    }

    private void ShowAction()
    {
        var (text, price) = GetAction();
        // A price of -1 hides the tag, while a price of 0 would still be shown.
        rubyCost.Active = price >= 0;
        rubyPriceTagTF.Text = price.ToString(CultureInfo.InvariantCulture);
        // False when there is no retryButton; the purchase then falls to actionButton like the
        // other actions.
        bool isForRetryButton = retryButton != null && _raidState == ImmortalRaidState.PurchaseBonusFight;
        retryButton?.Object.Active = isForRetryButton;
        // A completed raid leaves no action button, and allRaidsCompletedTF speaks in its place.
        actionButton.Object.Active = !isForRetryButton && _raidState != ImmortalRaidState.Completed;
        (isForRetryButton ? retryButton! : actionButton).SetText(text);
    }

    /// <returns>What the button says, and its price in rubies: -1 for none.</returns>
    private (string Text, long Price) GetAction() => _raidState switch
    {
        ImmortalRaidState.Fight => (FTexts.fight, -1),
        ImmortalRaidState.RetryFight => (RTexts.retry_fight, Clan.GetRetryFightRubyCost()),
        ImmortalRaidState.CheckIn or ImmortalRaidState.CheckInBonus => (CTexts.check_in, -1),
        ImmortalRaidState.PurchaseBonusFight => (PTexts.purchase_bonus_fight, Clan.GetNewImmortalBonusFightRubyCost()),
        ImmortalRaidState.RetryBonusFight => (RTexts.retry_bonus_fight, Clan.GetRetryFightRubyCost()),
        ImmortalRaidState.BonusFight => (BTexts.bonus_fight, -1),
        _ => ("", -1),
    };

    /// <summary>
    /// Needs a loaded raid model, as null would throw here; ShowRaid calls it only after a
    /// successful load. The weakness is a class id, so the mage's id gives arcane, and an unknown
    /// id gives an empty word.
    /// </summary>
    private static string GetWeakness() => Clan.GetNewRaidModel()!.weakness switch
    {
        GuildController.ROGUE_CLASS_ID => PTexts.physical,
        GuildController.MAGE_CLASS_ID => ATexts.arcane,
        GuildController.PRIEST_CLASS_ID => HTexts.holy,
        _ => "",
    };

    /// <summary>No fight starts in the last second of a raid day. Checking in is no fight.</summary>
    private void UpdateTime()
    {
        long timeLeft = Clan.GetRemainingTimeForRaidInMS();
        TextFuncs.SetText(timeRemainingTF, TTexts.time_left_s.Localize(TimeFormatter.FormatTimeMS(timeLeft)));
        // With 1000 ms left a fight can no longer be pressed, with 1001 it can; the two check-in
        // states pass at any time.
        bool canPress = timeLeft > 1000 || _raidState is ImmortalRaidState.CheckIn or ImmortalRaidState.CheckInBonus;
        actionButton.Toggle(canPress);
        retryButton?.Toggle(canPress);
    }
}
