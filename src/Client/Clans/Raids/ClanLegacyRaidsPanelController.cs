/*
 * Shows the titan of the day and the outcome of the day before, and lets the player fight, buy
 * another fight or collect souls. Refresh blanks the page and starts a chain of server questions:
 * guild info, today's raid, its health, yesterday's raid, its health. The handler of each raid
 * answer fills its part of the page and asks the next question. _state, read once today's health
 * is there, decides what the action button says and does. Buying a fight or collecting a reward
 * runs the chain again, so the page follows what the server then knows.
 */
using System.Globalization;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>Today's titan, and what is left of yesterday's.</summary>
public sealed partial class ClanLegacyRaidsPanelController : ClanSubpanelController
{
    private bool _isMobile;
    /// <summary>
    /// Unknown until today's health has arrived. Meanwhile OnActionButtonClicked has no case for
    /// it, so a click does nothing, and Then reports a failed answer.
    /// </summary>
    private LegacyRaidState _state;

    public Label todaysRaidTF = null!;
    public Label timeRemainingTF = null!;
    public Label immortalLevelTF = null!;
    public Label currentLifeTF = null!;
    public Label immortalDamageTF = null!;
    public Label allRaidsCompletedMessageTF = null!;
    public Label nextFightTF = null!;
    public Label rewardsTF = null!;
    public Label yesterdaysRaidTF = null!;
    public Label yesterdaysNotCompletedTF = null!;
    public Label yesterdaysCollectedTF = null!;
    public Label yesterdaysRewardTF = null!;
    public Label rubyCostTF = null!;

    /// <summary>For phones only.</summary>
    public Image? portrait;
    public ButtonView todaysDamageList = null!;
    public ButtonView yesterdaysDamageList = null!;
    public ButtonView actionButton = null!;
    public ButtonView yesterdaysActionButton = null!;
    public ButtonView? huntLog;
    public HelpButtonView helpButton = null!;

    /// <summary>The price of a fight with its ruby.</summary>
    public SceneObject rubyCost = null!;

    private static GuildController Clan => Controllers.guildController;

    public override void Refresh()
    {
        // Set back before the questions go out, or Then would take a failure of today's answers
        // for one of yesterday's and stay silent.
        _state = LegacyRaidState.Unknown;
        HideEverything();
        TextFuncs.SetText(todaysRaidTF, TTexts.todays_raid);
        TextFuncs.SetText(yesterdaysRaidTF, YTexts.yesterdays_raid);
        todaysDamageList.SetText(DTexts.damage_done);
        yesterdaysDamageList.SetText(DTexts.damage_done);
        huntLog?.SetText(HTexts.hunt_log);
        Clan.LoadGuildInfo(_ =>
        {
            if (IsActive) // Otherwise the next page waits for its answers, which these questions would take away.
                LoadRaids();
        });
    }

    protected override void OnStarted()
    {
        _isMobile = Platform.IsMobileDisplay();
        actionButton.SetCallback(OnActionButtonClicked);
        yesterdaysActionButton.SetCallback(() => ShowCollectedRewards(Clan.CollectYesterdaysLegacyRaidRewards()));
        // The delegate is read at the click and not here, so a panel that subscribes later still
        // hears it.
        todaysDamageList.SetCallback(() => ClanPanelEvents.ShowTodaysTitanDamageScores());
        yesterdaysDamageList.SetCallback(() => ClanPanelEvents.ShowYestdaysTitanDamageScores());
        huntLog?.SetCallback(() => ClanPanelEvents.ShowTitanHuntLog());
        helpButton.SetTooltipCallbacks(
            () => TTexts.this_is_how_much_damage_you_deal_to_the_immortal_per_click, () => ITexts.immortal_damage);
    }

    /// <summary>Each question waits for the answer before it. What is known by then stays.</summary>
    private void LoadRaids() => Clan.LoadTodaysLegacyRaidInfo(Then(OnTodaysRaid));

    /// <summary>
    /// ShowTitan and ShowPortrait read today's raid info without a null check, so they may run only
    /// after this answer.
    /// </summary>
    private void OnTodaysRaid()
    {
        // The day may end before the other answers are there.
        _tomorrowsRaidStartTime = Clan.GetTomorrowsRaidStartTime();
        ShowTitan();
        Clan.LoadLegacyImmortalHealth(Then(() =>
        {
            // Comes before ShowToday, which chooses texts and buttons by it, and before
            // yesterday's questions, whose failure must not put an error over a page that already
            // shows today.
            _state = Clan.GetTodaysLegacyRaidState();
            ShowToday();
            Clan.LoadYesterdaysLegacyRaidInfo(Then(OnYesterdaysRaid));
        }));
    }

    /// <summary>
    /// Wraps a step as the callback of a server question. The page may be gone when the answer
    /// comes, so that is checked first. A failure ends the chain: if today's health fails, _state
    /// is still Unknown and the connection error appears below the titan's level; if yesterday's
    /// raid fails, _state is, say, Fight, and the page stays as it is.
    /// </summary>
    private GuildServerResult Then(Action next) => success =>
    {
        if (!this.Exists())
            return;
        if (success)
            next();
        else if (_state == LegacyRaidState.Unknown) // What is known of today stays, whatever becomes of yesterday's answers.
            Show(allRaidsCompletedMessageTF, CTexts.connection_error);
    };

    /// <summary>
    /// The two headings and the hunt log button are left out, so they stay while the answers are
    /// awaited. A new label or button that depends on an answer belongs in these lists, or it keeps
    /// showing what the last load left.
    /// </summary>
    private void HideEverything()
    {
        Label[] texts =
        [
            timeRemainingTF, immortalLevelTF, currentLifeTF, immortalDamageTF, allRaidsCompletedMessageTF, nextFightTF, rewardsTF,
            yesterdaysNotCompletedTF, yesterdaysCollectedTF, yesterdaysRewardTF,
        ];
        foreach (var text in texts)
            text.Object.Active = false;
        Component[] buttons = [todaysDamageList, yesterdaysDamageList, actionButton, yesterdaysActionButton, helpButton];
        foreach (var button in buttons)
            button.Object.Active = false;
        rubyCost.Active = false;
        portrait?.Object.Active = false;
    }

    private static void Show(Label label, string text)
    {
        label.Object.Active = true;
        TextFuncs.SetText(label, text);
    }

    private void ShowTitan()
    {
        Show(immortalLevelTF, ITexts.immortal_lvl_s.Localize(Clan.GetTodaysLegacyRaidInfo()!.level));
        // Only the text is set here. Whether the line is visible depends on the titan being alive,
        // which ShowToday learns from the health.
        TextFuncs.SetText(immortalDamageTF, ITexts.immortal_damage_s.Localize(NumericFuncs.Shorten(Clan.GetTitanDamage())));
    }

    private void ShowToday()
    {
        // A remaining health of exactly 0 counts as defeated.
        bool isAlive = Clan.GetCurrentLegacyImmortalHealthRemaining() > 0;
        var souls = Clan.GetCurrentLegacyImmortalRewards().heroSouls;
        Show(currentLifeTF, isAlive ? CTexts.current_life_s.Localize(Clan.GetFormattedLegacyImmortalHealthText()) : DTexts.defeated_excl);
        todaysDamageList.Object.Active = true;
        // The strength and its help matter only while there is something to hit, so they come and
        // go together.
        immortalDamageTF.Object.Active = helpButton.Object.Active = isAlive;
        string action = _state switch
        {
            LegacyRaidState.Fight => FTexts.fight_excl,
            LegacyRaidState.PurchaseRefight => FTexts.fight_again_instantly_excl,
            LegacyRaidState.CollectRewards => CTexts.collect_reward,
            _ => "",
        };
        // An empty text stands for no button: WaitForNextRaid falls to the default "", its length
        // is 0, and the button goes off.
        actionButton.SetText(action).Object.Active = action.Length > 0;
        rubyCost.Active = _state == LegacyRaidState.PurchaseRefight;
        // The price is written in every state, but it can be seen only while rubyCost is active,
        // that is, when a refight is for sale.
        rubyCostTF.Text = Clan.GetAnotherRaidRubyCost().ToString(CultureInfo.InvariantCulture);
        if (_state == LegacyRaidState.WaitForNextRaid)
            Show(allRaidsCompletedMessageTF, WTexts.wait_until_tomorrow_for_the_next_raid_excl);
        // A living titan shows no souls. For a defeated one CollectRewards words them as a reward
        // to take, and other states as already collected.
        if (souls > 0 && !isAlive)
            Show(rewardsTF, (_state == LegacyRaidState.CollectRewards ? RTexts.reward_s_souls : CTexts.collected_s_souls).Localize(NumericFuncs.Shorten(souls)));
        ShowPortrait();
        UpdateButtonState();
    }

    private void ShowPortrait()
    {
        // The template makes a portrait on phones only, so elsewhere there is nothing to fill.
        if (portrait == null)
            return;
        portrait.Object.Active = true;
        uint titanId = Controllers.monsterController.GetTitanIdForLevel(Clan.GetTodaysLegacyRaidInfo()!.level);
        portrait.Picture = Sprites.GetTitanPortrait(titanId)?.At(ClanLegacyRaidsTemplate.PortraitSize);
    }

    private void OnYesterdaysRaid()
    {
        // A level of 0 or less means there was no raid. The message then replaces the heading
        // itself and the chain ends here; the next Refresh writes the heading again.
        if (Clan.GetYesterdaysLegacyRaidInfo()!.level <= 0)
            Show(yesterdaysRaidTF, NTexts.no_raid_completed);
        else
            Clan.LoadYesterdaysLegacyImmortalHealth(Then(ShowYesterday));
    }

    private void ShowYesterday()
    {
        if (Clan.NumMembersInYesterdaysLegacyRaid() <= 0)
        {
            Show(yesterdaysNotCompletedTF, NTexts.no_raid_completed);
            return;
        }
        yesterdaysDamageList.Object.Active = true;
        var souls = Clan.GetYesterdaysLegacyImmortalRewards().heroSouls;
        // Without souls the list of damage stays as the only thing to open.
        if (souls <= 0)
            return;
        // Collected souls are only stated. The button appears just for those still waiting, so it
        // is switched on last, after both early returns.
        if (Clan.GotYesterdaysRaidRewards())
        {
            Show(yesterdaysCollectedTF, CTexts.collected_s_souls.Localize(NumericFuncs.Shorten(souls)));
            return;
        }
        Show(yesterdaysRewardTF, RTexts.reward_s_souls.Localize(NumericFuncs.Shorten(souls)));
        yesterdaysActionButton.SetText(CTexts.collect_reward).Object.Active = true;
    }

    private void OnActionButtonClicked()
    {
        switch (_state)
        {
            case LegacyRaidState.Fight:
                Clan.FightTitan(useRubiesIfNeeded: false);
                break;
            // The guarded case must stand above the plain one. On phones a popup asks first and
            // calls BuyFight on consent; other displays fall to the next case and buy at once.
            case LegacyRaidState.PurchaseRefight when _isMobile:
                Popup.ShowRubyItemPurchaseConfirmation(
                    RubyItemIds.TITAN_FIGHT, BuyFight, FTexts.fight_again_instantly_excl, showCurrentRubyBalance: true, completePurchaseFromPopup: false);
                break;
            case LegacyRaidState.PurchaseRefight:
                BuyFight();
                break;
            case LegacyRaidState.CollectRewards:
                ShowCollectedRewards(Clan.CollectTodaysLegacyRaidRewards());
                break;
        }
    }

    /// <summary>Others may have felled the titan since the page was opened, so the server is asked before anything is paid.</summary>
    private void BuyFight()
    {
        // Makes further clicks do nothing, and lets Then show the connection error if the server
        // can't be asked.
        _state = LegacyRaidState.Unknown;
        HideEverything(); // The next click must not buy another fight.
        Clan.LoadTodaysLegacyRaidInfo(Then(() =>
        {
            if (IsActive) // Whoever has left pays nothing.
                Controllers.shopPurchaseController.PurchaseItem(RubyItemIds.TITAN_FIGHT, save: true);
            // Runs whether or not the fight was bought, since it brings back what HideEverything
            // took away, with the health and state asked for anew.
            OnTodaysRaid();
        }));
    }

    /// <summary>
    /// Serves today's and yesterday's rewards alike. With 0 souls there is no sound or message, but
    /// the page is still refreshed, so the button doesn't stay on an outdated state.
    /// </summary>
    private void ShowCollectedRewards(TitanReward reward)
    {
        if (reward.heroSouls > 0)
        {
            AudioEvents.PlaySFX(SoundIds.Reward);
            GameEvents.ShowRaidMessage(PTexts.plus_s_hero_souls.Localize(NumericFuncs.Shorten(reward.heroSouls)), 0, 0);
        }
        Refresh();
    }
}
