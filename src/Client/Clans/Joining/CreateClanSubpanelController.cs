/*
 * Takes a name for a new clan and has the guild controller create it. On a desktop display the
 * click or the submitted field leads straight to Create. Elsewhere the name is checked first, and
 * Create becomes the callback of a purchase confirmation. Create keeps its outcome in _results,
 * and ShowError derives the text from it, so that a Refresh can write it again.
 */
using System.Globalization;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>Names a new clan and pays for it.</summary>
public sealed class CreateClanSubpanelController : ClanSubpanelController
{
    private CreateGuildResult _results;

    public Label? messageTF;
    public Label errorTF = null!;
    public Label descriptionTF = null!;
    public Label rubyCostTF = null!;
    public TextField clanName = null!;
    public ButtonView createClanButton = null!;
    public ButtonView closeButton = null!;

    private static GuildController Clan => Controllers.guildController;

    public override SceneObject? FirstStop => clanName.Object;
    public override TextField? FirstField => clanName;

    public override void Refresh()
    {
        TextFuncs.SetText(messageTF, CTexts.create_clan);
        createClanButton.SetText(OTexts.ok);
        TextFuncs.SetText(descriptionTF, CTexts.clan_name);
        rubyCostTF.Text = Clan.GetGuildCreationCost().ToString(CultureInfo.InvariantCulture);
        TextFuncs.Refresh(clanName);
        ShowError();
    }

    protected override void OnStarted()
    {
        createClanButton.SetCallback(OnCreateClicked);
        RubyPriceLook.Follow(createClanButton, RubyItemIds.CREATE_GUILD);
        // Submitting the field takes the same way as the button, confirmation included.
        clanName.Submitted += _ => OnCreateClicked();
        closeButton.SetCallback(OnClosedByPlayer);
    }

    /// <summary>Phones ask before they spend rubies.</summary>
    private void OnCreateClicked()
    {
        if (Platform.IsDesktopDisplay())
        {
            Create();
            return;
        }
        // Checked before the popup opens, so that nobody has to confirm a purchase for a name that
        // is refused anyway.
        var name = Clan.ValidateName(clanName.Text);
        TextFuncs.SetText(errorTF, Clan.GetTextForClanNameResults(name));
        if (name == ClanNameResults.Valid)
            Popup.ShowRubyItemPurchaseConfirmation(RubyItemIds.CREATE_GUILD, Create, CTexts.create_clan,
                showCurrentRubyBalance: false, completePurchaseFromPopup: false);
    }

    private void Create()
    {
        // The outcome is returned by the call itself, so the error can be shown right after it.
        _results = Clan.CreateGuild(clanName.Text, null);
        ShowError();
    }

    /// <summary>
    /// The order counts. Unknown is tested first, so a panel without a verdict doesn't complain
    /// about rubies. A lack of rubies then goes before the verdict on the name: a valid name with
    /// canAfford false reads not_enough_rubies.
    /// </summary>
    private void ShowError() => TextFuncs.SetText(errorTF,
        _results.nameResults == ClanNameResults.Unknown ? ""
        : !_results.canAfford ? NTexts.not_enough_rubies
        : Clan.GetTextForClanNameResults(_results.nameResults));
}
