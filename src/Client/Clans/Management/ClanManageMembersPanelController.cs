/*
 * Fills a list of clan members with pooled rows and asks for confirmation before a promotion or a
 * kick. Refresh only empties the headers and rows; ShowMemberEntries reads the members the guild
 * controller currently holds and is called once they are loaded. A roster event only sets a flag,
 * and the next OnUpdate rebuilds the list.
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

/// <summary>The members, with buttons to promote and kick them. The screen around it asks the server.</summary>
public sealed class ClanManageMembersPanelController : ClanSubpanelController
{
    private PrefabCache<ClanManagementRosterEntryController> _memberEntryCache = null!;
    /// <summary>
    /// Set by the roster event and cleared by OnUpdate, so several events between two updates cost
    /// one rebuild.
    /// </summary>
    private bool _sortMembers;

    public Label memberHeader = null!;
    public Label sortHeader = null!;
    public SceneObject memberEntryHolder = null!;

    public override void Refresh()
    {
        memberHeader.Text = sortHeader.Text = "";
        _memberEntryCache.StowAll();
    }

    public void ShowMemberEntries()
    {
        _memberEntryCache.StowAll();
        var clan = Controllers.guildController;
        // One flag picks the header, the sort key and the value in each row, so the three must
        // keep using it together. A desktop shows zones whatever the roster setting says.
        bool showsZone = Platform.IsDesktopDisplay() || clan.ShouldShowHZERoster();
        TextFuncs.SetText(memberHeader, MTexts.member);
        TextFuncs.SetText(sortHeader, showsZone ? HTexts.HZE : LTexts.level);
        // The player's own row is recognised by this id; it gets another background and no promote
        // or kick button.
        string player = Controllers.userDataController.GetUniqueId();
        foreach (var member in clan.GetCurrentGuildMembers().OrderByDescending(member => showsZone ? member.highestZone : member.classLevel))
            _memberEntryCache.Get(memberEntryHolder).Setup(member, member.uid == player, showsZone, clan.IsPlayerGuildMaster());
    }

    protected override void OnCreated()
    {
        _memberEntryCache = new PrefabCache<ClanManagementRosterEntryController>(Object, ClanManagementRosterEntryTemplate.Build);
        // Handlers are attached when a row is instantiated and receive the row's current member,
        // so a reused row needs no new ones.
        _memberEntryCache.SetPrefabInstantiationFunc(entry => (entry.PromoteMember, entry.KickMember) = (OnPromote, OnKick));
        GuildEvents.HZEOnRosterChanged += OnHZEOnRosterChanged;
    }

    protected override void OnUpdate()
    {
        if (!_sortMembers)
            return;
        _sortMembers = false;
        ShowMemberEntries();
    }

    protected override void OnDestroyed()
    {
        _memberEntryCache.Dispose();
        // The event belongs to GuildEvents and not to this panel, so without this it would go on
        // calling a destroyed panel.
        GuildEvents.HZEOnRosterChanged -= OnHZEOnRosterChanged;
    }

    private void OnHZEOnRosterChanged(bool isShown) => _sortMembers = true;

    private static void OnPromote(GuildMemberModel member) => Popup.ShowConfirmation(
        ATexts.are_you_sure_you_would_like_to_promote_this_member_to_clan_leader,
        () => Controllers.guildController.PromoteMember(member.uid!, null), destroysProgress: true);

    /// <summary>On phones the question names the member.</summary>
    private static void OnKick(GuildMemberModel member) => Popup.ShowConfirmation(
        ATexts.are_you_sure_you_would_like_to_kick_this_member.Localize(TextFuncs.AsWritten(member.nickname ?? "")),
        () => Controllers.guildController.KickMember(member.uid!, null), destroysProgress: true);
}
