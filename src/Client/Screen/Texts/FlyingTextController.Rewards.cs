/*
 * Turns purchases, souls, rubies and other rewards into flying texts. ListenToRewards and
 * LeaveRewards have to name the same handlers, though two of them are subscribed on mobile
 * displays only. Most handlers just make a localized text and choose a place for ShowGeneral; the
 * rewards of clickables use a separate dispatcher on mobile displays. Amounts that can grow large
 * are shortened before they are put into the text.
 */
using System.Numerics;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Screen;

/// <summary>Upgrades, souls, rubies and whatever else the player gets.</summary>
public sealed partial class FlyingTextController
{
    private void ListenToRewards()
    {
        UpgradeEvents.UpgradePurchased += OnUpgradePurchased;
        UserDataEvents.PrimalSoulsAmountChanged += OnPrimalSoulsAmountChanged;
        UIEvents.AncientsRerolled += OnAncientsRerolled;
        GuildEvents.ImmortalRaidRewardsCollected += OnRaidRewardsCollected;
        ClickableEvents.NoRewardFromFloater += OnNoRewardFromFloater;
        SkillEvents.SkillActivatedByClickable += OnSkillActivatedByClickable;
        ClickableEvents.ClickableRewardedRubies += OnClickableRewardedRubies;
        ClickableEvents.ClickableRewardGranted += OnClickableRewardGranted;
        // What follows is for mobile displays only. A subscription meant for all displays has to
        // stand above this line.
        if (!Platform.IsMobileDisplay())
            return;
        AncientEvents.AncientPurchased += OnAncientPurchased;
        AchievementEvents.AchievementRewardCollected += OnAchievementRewardCollected;
    }

    /// <summary>
    /// Removes the two mobile handlers as well without asking for the display, which does nothing
    /// where they were not added.
    /// </summary>
    private void LeaveRewards()
    {
        UpgradeEvents.UpgradePurchased -= OnUpgradePurchased;
        UserDataEvents.PrimalSoulsAmountChanged -= OnPrimalSoulsAmountChanged;
        UIEvents.AncientsRerolled -= OnAncientsRerolled;
        GuildEvents.ImmortalRaidRewardsCollected -= OnRaidRewardsCollected;
        ClickableEvents.NoRewardFromFloater -= OnNoRewardFromFloater;
        SkillEvents.SkillActivatedByClickable -= OnSkillActivatedByClickable;
        ClickableEvents.ClickableRewardedRubies -= OnClickableRewardedRubies;
        ClickableEvents.ClickableRewardGranted -= OnClickableRewardGranted;
        AncientEvents.AncientPurchased -= OnAncientPurchased;
        AchievementEvents.AchievementRewardCollected -= OnAchievementRewardCollected;
    }

    /// <summary>
    /// Upgrades have their own origin, colour and uid, so that ShowGeneral can tell their texts
    /// from others.
    /// </summary>
    private void OnUpgradePurchased(UpgradeData upgrade) =>
        ShowGeneral(upgradesOrigin.Position, GTexts.gained_s.Localize(StringFuncs.Localize(upgrade.name)), 0x00F462, uid: "upgrade");

    /// <summary>
    /// The souls are spent here, so the minus is put before the shortened number: a cost of 20 is
    /// passed on as "-20". The place is a fixed point, not one of the origins.
    /// </summary>
    private void OnAncientsRerolled(BigNumber cost) =>
        ShowGeneral(new(0, 3.25f, 0), MiscTexts.s_hero_souls.Localize("-" + NumericFuncs.Shorten(cost)));

    private void OnNoRewardFromFloater() => ShowGeneral(UsualPlace, TTexts.TRICK_EXCL);

    /// <summary>
    /// The skill's name is localized by itself and set between the cheer and an exclamation mark.
    /// </summary>
    private void OnSkillActivatedByClickable(SkillData skill) =>
        ShowGeneral(UsualPlace, $"{YTexts.yay_excl} {StringFuncs.Localize(skill.name)}!");

    /// <summary>
    /// Heard on mobile displays only, like the achievement rewards below.
    /// </summary>
    private void OnAncientPurchased(AncientModel ancient) =>
        ShowGeneral(UsualPlace, YTexts.you_summoned_ + Controllers.ancientsController.GetAncientName(ancient), uid: "ancient");

    private void OnAchievementRewardCollected(AchievementData achievement) =>
        ShowPopupText(AtPointer(), PTexts.plus_s_rubies.Localize(achievement.premiumCurrency));

    /// <summary>
    /// Shows what was added and not the new total: with an amount of 120 and a delta of 5, the text
    /// begins with "+ 5".
    /// </summary>
    private void OnPrimalSoulsAmountChanged(BigNumber amount, BigNumber delta)
    {
        if (!Controllers.settingsController.ArePrimalSoulNotificationsEnabled())
            return;
        ShowGeneral(primalSoulsTextOrigin.Position, $"+ {TextManager.ShortenNumber(delta)} {HTexts.hero_soul_next_ascend}");
    }

    private void OnRaidRewardsCollected(double immortalSouls, double rubies)
    {
        // The two rewards are checked apart, so one event can show two texts, one or none. The
        // rubies are moved by 30, so that the two do not lie on top of each other.
        if (immortalSouls > 0)
            ShowGeneral(AtPointer(), PTexts.plus_s_immortal_souls.Localize(NumericFuncs.Shorten(immortalSouls)));
        if (rubies > 0)
            ShowGeneral(AtPointer(0, 30), PTexts.plus_s_rubies.Localize(NumericFuncs.Shorten(rubies)));
    }

    /// <summary>
    /// The text and the place are the same on all displays; only the way it is shown differs.
    /// </summary>
    private void OnClickableRewardedRubies(long rubies)
    {
        string text = PTexts.plus_s_ruby_excl.Localize(rubies);
        if (Platform.IsMobileDisplay())
            ShowClickablesText(AtPointer(), text);
        else
            ShowGeneral(AtPointer(), text);
    }

    private void OnClickableRewardGranted(BigNumber gold)
    {
        // A mobile display names the amount of gold, 100 away from the pointer's place so that it
        // keeps clear of a ruby text shown there. Elsewhere a cheer without the amount is enough.
        if (Platform.IsMobileDisplay())
            ShowClickablesText(AtPointer(0, -100), PTexts.plus_s_gold.Localize(NumericFuncs.Shorten(gold)));
        else
            ShowGeneral(UsualPlace, YTexts.yay_excl_excl);
    }

    /// <summary>
    /// Both callers have checked for a mobile display before they come here, so the dispatcher is
    /// needed only there.
    /// </summary>
    private void ShowClickablesText(Vector3 position, string message) =>
        _clickablesTextDispatcher.Show(position, message, GENERIC_MSG_COLOR, 1, 1.8f, "");
}
