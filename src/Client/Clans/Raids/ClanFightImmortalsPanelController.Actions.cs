/*
 * Turns presses into raid requests and shows the state of the raid lock. The action button does
 * what _raidState says at the moment of the press: it fights, checks in, or asks for a
 * confirmation first where rubies are to be spent. The lock button asks the guild controller for
 * the opposite of the present lock. Checking in, buying a bonus fight and changing the lock end in
 * RefreshClan, which has the guild info refreshed.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>The button whose meaning follows the raid, and the master's lock.</summary>
public sealed partial class ClanFightImmortalsPanelController
{
    /// <summary>On a phone nothing but a press explains the lock, and that changes it first: to this.</summary>
    private bool? _lockToExplain;

    public ButtonView raidLockButton = null!;

    /// <summary>The two faces of the lock button.</summary>
    public SceneObject lockedSign = null!;
    public SceneObject unlockedSign = null!;

    /// <summary>
    /// Serves actionButton and retryButton alike. Unknown and Completed have no case, so a press
    /// then does nothing.
    /// </summary>
    private void OnActionButtonPressed()
    {
        switch (_raidState)
        {
            case ImmortalRaidState.Fight:
                Clan.FightImmortal(useRubiesToRetryIfNeeded: false);
                break;
            case ImmortalRaidState.RetryFight:
                // Rubies may be spent on a fight only behind this confirmation or the one for the
                // bonus retry; first fights pass false.
                AskForRetry(() => Clan.FightImmortal(useRubiesToRetryIfNeeded: true));
                break;
            case ImmortalRaidState.CheckIn or ImmortalRaidState.CheckInBonus:
                Clan.CheckInForNewImmortalRaid(RefreshClan);
                break;
            case ImmortalRaidState.PurchaseBonusFight:
                AskForBonusFight();
                break;
            case ImmortalRaidState.RetryBonusFight:
                AskForRetry(() => Clan.FightBonusImmortal(useRubiesToRetryIfNeeded: true));
                break;
            case ImmortalRaidState.BonusFight:
                Clan.FightBonusImmortal(useRubiesToRetryIfNeeded: false);
                break;
        }
    }

    /// <summary>
    /// Both kinds of retry quote the same cost; the delegate decides which fight follows.
    /// </summary>
    private static void AskForRetry(Action fight) => Popup.ShowConfirmation(
        WTexts.would_you_like_to_try_to_improve_your_score_for_s_rubies.Localize(Clan.GetRetryFightRubyCost())
            + "\n\n" + OTexts.only_your_best_score_will_count,
        fight);

    private void AskForBonusFight()
    {
        long price = Clan.GetNewImmortalBonusFightRubyCost();
        // Having exactly the price is enough: at a price of 50, 50 rubies lead to the confirmation
        // and 49 to the buy prompt.
        if (Controllers.rubiesController.GetCurrentRubies() < price)
            Popup.ShowBuyRubiesPrompt();
        else
            Popup.ShowConfirmation(
                WTexts.would_you_like_to_try_to_purchase_a_bonus_fight_for_your_clan_for_s_rubies.Localize(price),
                () => Clan.SendBonusFightRequest(RefreshClan));
    }

    /// <summary>Whatever page the player is on by now.</summary>
    private static void RefreshClan(bool success) => GuildEvents.RefreshGuildInfo();

    private void ShowRaidLock()
    {
        bool isLocked = Clan.IsNewRaidLocked(), isMaster = Clan.IsPlayerGuildMaster();
        // The master sees the button in both states, other members only while the lock is on.
        raidLockButton.Object.Active = isMaster || isLocked;
        (lockedSign.Active, unlockedSign.Active) = (isLocked, !isLocked);
        // Null equals neither true nor false, so a refresh without a preceding press opens no
        // tooltip. Refresh calls Tooltip.Hide as it starts, which is why the explanation waits
        // until here.
        if (_lockToExplain == isLocked)
            ShowLockTooltip();
        // Cleared even without a match, so that a later refresh does not explain an old press.
        _lockToExplain = null;
    }

    private void OnRaidLockClicked()
    {
        // This is the state to ask for, not the present one: a locked raid gives false.
        bool isLocked = !Clan.IsNewRaidLocked();
        bool isAllowed = Clan.RequestNewRaidLock(isLocked, success =>
        {
            // Whoever has left the page meanwhile asks for nothing.
            _lockToExplain = success && _isMobile && Object.IsActiveInScene ? isLocked : null;
            // Comes after the field is set, so that a refresh started here already finds the state
            // to explain.
            RefreshClan(success);
        });
        // A request turned down at once changes nothing, so the tooltip can be shown without
        // waiting.
        if (!isAllowed && _isMobile)
            ShowLockTooltip();
    }

    private void ExplainButtons()
    {
        // The loop skips a missing retryButton, and each tooltip is tied to the object of its own
        // button.
        foreach (var button in new[] { actionButton, retryButton })
            button?.Explain(() => ExplainAction(button.Object));
        raidLockButton.Explain(ShowLockTooltip);
    }

    /// <summary>
    /// The other states get no tooltip, as their button text stands alone.
    /// </summary>
    private void ExplainAction(SceneObject button)
    {
        if (_raidState is ImmortalRaidState.CheckIn or ImmortalRaidState.CheckInBonus)
            Tooltip.ShowTooltip(CTexts.check_in, YTexts.your_clan_completed_the_raid_without_you, button);
        else if (_raidState == ImmortalRaidState.PurchaseBonusFight)
            Tooltip.ShowTooltip(PTexts.purchase_bonus_fight, OTexts.once_per_day_an_individual_can_purchase_a_bonus_fight, button);
    }

    private void ShowLockTooltip()
    {
        string loss = " " + FTexts.failed_raids_will_still_cause_tomorrows_raid_level_to_decrease_a_level;
        // The lock is the reverse of auto progress: a locked raid is reported to the master as
        // off.
        var (header, body) = Clan.IsPlayerGuildMaster()
            ? (LTexts.lock_raid_progression,
                TTexts.this_button_will_toggle_whether_tomorrows_raid_will_auto_progress_on_success_or_not + loss
                + "\n\n" + ATexts.auto_progress_is_currently_s.Localize(Clan.IsNewRaidLocked() ? OTexts.off : OTexts.on))
            : (RTexts.raid_progress_is_locked, YTexts.your_clan_leader_has_locked_raid_progression + loss);
        if (_isMobile)
            Tooltip.ShowTooltipAt(header, body, raidLockButton.Object, TooltipHorizontalPosition.Center, TooltipVerticalPosition.Center);
        else
            Tooltip.ShowTooltip(header, body, raidLockButton.Object);
    }
}
