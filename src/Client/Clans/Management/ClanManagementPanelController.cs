/*
 * Coordinates the members list, the join requests and the clan-wide buttons. Refresh hides the
 * content, resets texts and both lists, and asks for the guild info; the answer leads to ShowClan,
 * which fills everything from the guild controller. The two subpanels load nothing themselves and
 * depend on that order. Changing auto join ends in a request to refresh the guild info.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>Where the master runs the clan.</summary>
public sealed class ClanManagementPanelController : ClanSubpanelController
{
    /// <summary>Everything on the screen; hidden while it is loaded.</summary>
    public SceneObject content = null!;
    public Label? noActiveRequests;
    public ButtonView disbandButton = null!;
    public ButtonView assignClanMasterButton = null!;
    public CheckboxButtonView autoJoinCheckBoxDisplay = null!;
    public ClanManageMembersPanelController membersPanel = null!;
    public ClanManagePendingMembersPanelController pendingMembersPanel = null!;

    private static GuildController Clan => Controllers.guildController;

    public override void Refresh()
    {
        content.Active = false;
        autoJoinCheckBoxDisplay.SetLabel(ATexts.allow_auto_join);
        disbandButton.SetText(DTexts.disband);
        TextFuncs.SetText(noActiveRequests, YTexts.you_have_no_requests_to_join_your_clan);
        assignClanMasterButton.SetText(ATexts.assign_clan_master);
        membersPanel.Refresh();
        pendingMembersPanel.Refresh();
        // Stays disabled until ShowClan knows whether the clan can be disbanded.
        disbandButton.Disable();
        // The result is ignored on purpose: ShowClan also runs after a failed load and decides by
        // the guild info that is there.
        Clan.LoadGuildInfo(_ => ShowClan());
    }

    protected override void OnCreated()
    {
        disbandButton.SetCallback(OnDisband);
        assignClanMasterButton.SetCallback(() => ClanPanelEvents.PlayerSelectChooseNewClanMaster());
        autoJoinCheckBoxDisplay.Setup(ToggleAutoJoin, () => Clan.CanAutoJoinClan());
    }

    protected override void OnStarted()
    {
        // The explanation is a function, empty while disbanding is possible, so it follows the
        // state of the clan.
        if (Platform.IsDesktopDisplay())
            ClanLayout.Explain(disbandButton, () => Clan.CanDisbandGuild() ? "" : YTexts.you_can_only_disband_the_clan_if_you_kick_everyone);
    }

    /// <summary>Without an answer of the server it is the clan as it was last known.</summary>
    private void ShowClan()
    {
        // The answer can arrive after the panel was destroyed, and its widgets must not be touched
        // then.
        if (!this.Exists())
            return;
        // Comes before the check for guild info, so that without any the screen appears with empty
        // lists and a disabled disband button instead of staying hidden.
        content.Active = true;
        if (Clan.GetGuildInfo() == null)
            return;
        membersPanel.ShowMemberEntries();
        pendingMembersPanel.ShowPendingMemberEntries();
        disbandButton.Toggle(Clan.CanDisbandGuild());
        autoJoinCheckBoxDisplay.Refresh();
        noActiveRequests?.Object.Active = Clan.GetNumMembersRequestingToBeInClan() == 0;
    }

    private void ToggleAutoJoin()
    {
        // The current setting decides the direction. Both callbacks ignore the result, so the
        // guild info is refreshed after a failure too.
        if (Clan.CanAutoJoinClan())
            Clan.DisallowAutoJoinClan(_ => GuildEvents.RefreshGuildInfo());
        else
            Clan.AllowAutoJoinClan(_ => GuildEvents.RefreshGuildInfo());
    }

    private static void OnDisband()
    {
        // Asked again at the click, because the clan may have changed since ShowClan last toggled
        // the button.
        if (Clan.CanDisbandGuild())
            Popup.ShowConfirmation(ATexts.are_you_sure_you_want_to_disband_clan, () => Clan.DisbandClan(null), destroysProgress: true);
    }
}
