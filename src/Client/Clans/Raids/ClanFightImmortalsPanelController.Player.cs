/*
 * Shows the player's raid class with its level, damage and souls, and the rewards that wait to be
 * collected. Refresh calls ShowBanner once the raid info has loaded, and ShowRewards once the
 * results of last week have answered. Collecting and levelling up go through the guild controller
 * and then run Refresh, so the figures are read anew and not adjusted here.
 */
using Client.Panels;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Texts;

namespace Client.Clans;

/// <summary>The player's class and its next level, and the box with the rewards.</summary>
public sealed partial class ClanFightImmortalsPanelController
{
    public SceneObject bannerPanel = null!;
    public ClanSpriteController banner = null!;
    public Label userNameTF = null!;
    public Label userClassTF = null!;
    public Label classLevelTF = null!;
    public Label damageHeaderTF = null!;
    public Label damageAmountTF = null!;
    public Label? immortalSoulsHeaderTF;
    public Label immortalSoulsAmountTF = null!;
    public Label immortalSoulsFooterTF = null!;
    public Label levelButtonCostTF = null!;
    public ButtonView levelUpButton = null!;
    public LevelUpAnimationController levelUpAnim = null!;

    public SceneObject rewardBox = null!;
    public Label rewardHeaderTF = null!;
    public Label rewardTF = null!;
    public Label emptyMessageTF = null!;
    public ButtonView collectButton = null!;

    private void ShowBanner()
    {
        // One level feeds the price, the level text and the damage, so the three agree.
        uint classId = Clan.GetUserClanRaidClassId(), level = Clan.GetNewClanRaidClassLevel();
        double price = Clan.GetImmortalSoulsToLevelUp(level), souls = Clan.GetCurrentImmortalSoulsCount();
        bannerPanel.Active = true;
        banner.SetClassType(classId);
        // The full numbers are compared, not their shortened texts, and an equal amount is enough:
        // at a price of 100, 100 souls enable the button and 99 do not.
        levelUpButton.SetText(LTexts.LVL_UP).Toggle(souls >= price);
        levelButtonCostTF.Text = NumericFuncs.Shorten(price);
        TextFuncs.SetText(userNameTF, Clan.GetMyNickname());
        TextFuncs.SetText(userClassTF, Clan.GetClassData(classId).name);
        TextFuncs.SetText(classLevelTF, LTexts.lvl_s.Localize(level));
        TextFuncs.SetText(damageHeaderTF, DTexts.damage_per_click);
        TextFuncs.SetText(damageAmountTF, NumericFuncs.Shorten(Clan.GetNewImmortalDamagePerClick(level)));
        TextFuncs.SetText(immortalSoulsHeaderTF, YTexts.you_have);
        immortalSoulsAmountTF.Text = NumericFuncs.Shorten(souls);
        TextFuncs.SetText(immortalSoulsFooterTF, ITexts.immortal_souls);
    }

    /// <summary>
    /// The flag decides only whether the box is seen; its contents are filled in either case.
    /// </summary>
    private void ShowRewards(bool areKnown)
    {
        rewardBox.Active = areKnown;
        double souls = Clan.GetPendingImmortalSouls(), rubies = Clan.GetPendingRaidRubies();
        bool hasAny = Clan.HasPendingRaidRewards();
        TextFuncs.SetText(rewardHeaderTF, RTexts.reward_box);
        TextFuncs.SetText(emptyMessageTF, ETexts.EMPTY);
        // An amount of zero drops out of the text: 5 souls and 0 rubies give the souls and a line
        // break, 0 souls and 5 rubies just the rubies.
        TextFuncs.SetText(rewardTF,
            (souls > 0 ? PTexts.plus_s_immortal_souls.Localize(NumericFuncs.Shorten(souls)) + "\n" : "")
            + (rubies > 0 ? PTexts.plus_s_rubies.Localize(NumericFuncs.Shorten(rubies)) : ""));
        collectButton.SetText(CTexts.collect);
        // The rewards with their button and the empty message exclude each other, which lets them
        // share one place in the row.
        rewardTF.Object.Active = collectButton.Object.Active = hasAny;
        emptyMessageTF.Object.Active = !hasAny;
    }

    private void OnCollectReward()
    {
        Clan.CollectPendingRaidRewards();
        Refresh();
    }

    private void OnLevelUp()
    {
        // The button was enabled by the figures of the last refresh, so the attempt itself has the
        // last word. A refusal shows a message and leaves the page as it is.
        if (!Clan.AttemptRaidClassUpgrade())
        {
            GameEvents.ShowRaidMessage(NTexts.not_enough_souls, 0, 30);
            return;
        }
        levelUpAnim.Play(1);
        Refresh();
    }
}
