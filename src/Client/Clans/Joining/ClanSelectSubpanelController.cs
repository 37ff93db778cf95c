/*
 * Offers a player without a clan the ways to get one, and shows the nickname and the price of a
 * new clan. Refresh writes the texts from the guild controller. The buttons only report the choice
 * to ClanPanelEvents; this panel does not open the next one itself.
 */
using System.Globalization;
using Client.Ui;
using Engine.Widgets;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>For players without a clan: find one, found one, or take another name.</summary>
public sealed class ClanSelectSubpanelController : ClanSubpanelController
{
    public Label rubyPriceTF = null!;
    public Label nickNameTF = null!;
    public ButtonView findClanButton = null!;
    public ButtonView createClanButton = null!;
    public ButtonView changeNicknameButton = null!;
    public HelpButtonView helpButton = null!;

    public override void Refresh()
    {
        // Only the wording depends on the display; the button does the same on both.
        findClanButton.SetText(Platform.IsMobileDisplay() ? JTexts.join_a_clan : FTexts.find_clan);
        createClanButton.SetText(CTexts.create_clan);
        changeNicknameButton.SetText(CTexts.change_nickname);
        TextFuncs.SetText(nickNameTF, YTexts.your_name_is.Localize(Controllers.guildController.GetMyNickname()));
        // The invariant culture keeps the number's form independent of the machine's regional
        // settings.
        rubyPriceTF.Text = Controllers.guildController.GetGuildCreationCost().ToString(CultureInfo.InvariantCulture);
    }

    protected override void OnStarted()
    {
        // These lambdas look the event up at the click, not while the button is being connected.
        findClanButton.SetCallback(() => ClanPanelEvents.PlayerSelectFindClan());
        createClanButton.SetCallback(() => ClanPanelEvents.PlayerSelectCreateClan());
        RubyPriceLook.Follow(createClanButton, RubyItemIds.CREATE_GUILD);
        changeNicknameButton.SetCallback(() => ClanPanelEvents.PlayerSelectChangeNickname());
        helpButton.SetTooltipCallbacks(() => CTexts.clans_can_participate_in_daily_titan_raids_to_earn_rewards, null);
    }
}
