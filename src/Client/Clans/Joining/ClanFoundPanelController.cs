/*
 * Shows the clan that a search has found, with its members, and lets the player ask to join it.
 * Refresh reads the clan from the guild controller, keeps it for Join and builds the roster anew,
 * while OnStarted connects the buttons. Join sends one of two requests, depending on the clan's
 * autoJoin flag.
 */
using System.Globalization;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>A clan that the player may ask to join.</summary>
public sealed class ClanFoundPanelController : ClanSubpanelController
{
    private readonly List<SceneObject> _entries = [];
    private GuildInfoModel? _foundGuildInfo;

    public Label? headerTF;
    public Label memberNameTF = null!;
    public Label highestZoneTF = null!;
    public ScrollArea scrollArea = null!;
    public SceneObject membersHolder = null!;
    public ButtonView joinButton = null!;
    public ButtonView cancelButton = null!;

    public override SceneObject? FirstStop => joinButton.Object;

    public override void Refresh()
    {
        var clan = Controllers.guildController;
        _foundGuildInfo = clan.GetFoundGuildInfo();
        // The rows are destroyed before the list forgets them. Otherwise a second Refresh would
        // leave the old rows standing among the new ones.
        _entries.ForEach(entry => entry.Destroy());
        _entries.Clear();
        // The highest zone comes first: members at 45, 300 and 120 are listed as 300, 120, 45.
        foreach (var member in clan.GetMembersInFoundGuild().OrderByDescending(member => member.highestZone))
            AddEntry(member);

        TextFuncs.SetText(headerTF, _foundGuildInfo?.guild?.name);
        TextFuncs.SetText(memberNameTF, MTexts.member);
        TextFuncs.SetText(highestZoneTF, HTexts.highest_zone);
        joinButton.SetText(RTexts.request_to_join);
        cancelButton.SetText(CTexts.cancel);
        bool isFull = clan.IsGuildFull(_foundGuildInfo);
        // A full clan can still be looked at, but not asked. The message comes with each Refresh
        // that finds it full.
        joinButton.Toggle(!isFull);
        if (isFull)
            Popup.ShowMessage(TTexts.that_guild_is_full_try_another_one);
        scrollArea.Scrolled = 0;
    }

    protected override void OnStarted()
    {
        joinButton.SetCallback(Join);
        cancelButton.SetCallback(OnClosedByPlayer);
    }

    /// <summary>Phones write long numbers short.</summary>
    private void AddEntry(GuildMemberModel member)
    {
        var entry = ClanManagementRosterEntryTemplate.Build();
        membersHolder.Children.Add(entry.Object);
        _entries.Add(entry.Object);
        entry.Setup(member, isPlayer: false, showHZE: true, isPlayerGuildmaster: false);
        // This follows Setup, so that the full number is what stays in the label.
        if (Platform.IsDesktopDisplay())
            entry.highestZoneText.Text = member.highestZone.ToString(CultureInfo.InvariantCulture);
    }

    private void Join()
    {
        // Without a found clan, or without a name for it, a click does nothing. Past this line
        // both name and guild are known not to be null.
        if (_foundGuildInfo?.guild is not { name: { } name } guild)
            return;
        if (guild.autoJoin)
            Controllers.guildController.RequestToAutoJoinGuild(name, null);
        else
            Controllers.guildController.RequestToJoinGuild(name, null);
    }
}
