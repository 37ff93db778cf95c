/*
 * Lists the clan's members except its master, and promotes the one that is chosen. Refresh drops
 * the choice, hides the rows and has the clan loaded; OnLoaded then builds the rows anew. A tick
 * leads to SelectMember, which keeps the choice, the button and the heading in step. Assign sends
 * the choice and returns to the clan menu if it succeeds.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>The master chooses the next one.</summary>
public sealed class AssignClanMasterPanelController : ClanSubpanelController
{
    private readonly List<AssignClanMasterEntryController> _entries = [];
    private GuildMemberModel? _selectedMember;

    public Label headerText = null!;
    public ButtonView assignButton = null!;

    /// <summary>Holds the rows; hidden while they are loaded.</summary>
    public SceneObject contentHolder = null!;

    private static GuildController Clan => Controllers.guildController;

    public override void Refresh()
    {
        SelectMember(null);
        assignButton.SetText(ATexts.assign_clan_master);
        contentHolder.Active = false;
        Clan.LoadGuildInfo(_ => OnLoaded());
    }

    /// <summary>
    /// Null means that nobody is chosen, and turns the button off. Change _selectedMember only
    /// through here, since Assign relies on the button being on only with a member.
    /// </summary>
    public void SelectMember(GuildMemberModel? member)
    {
        _selectedMember = member;
        assignButton.Toggle(member != null);
        TextFuncs.SetText(headerText, TTexts.to_s.Localize(member?.nickname ?? ""));
    }

    /// <summary>
    /// The rows ask this instead of keeping a tick of their own. After choosing A and then B, the
    /// row of A gets false, so only one can be ticked.
    /// </summary>
    public bool IsMemberSelected(GuildMemberModel member) => member == _selectedMember;

    protected override void OnStarted() => assignButton.SetCallback(Assign);

    protected override void OnEnabled()
    {
        // A choice doesn't outlast the panel being disabled: it has to be made again.
        if (_selectedMember != null)
            SelectMember(null);
    }

    private void OnLoaded()
    {
        // Loading may end after the panel is gone.
        if (!this.Exists())
            return;
        SelectMember(null);
        contentHolder.Active = true;
        _entries.ForEach(entry => entry.Object.Destroy());
        _entries.Clear();
        // This comes after the old rows are cleared, so without a clan the list stays empty.
        if (Clan.GetGuildInfo() == null)
            return;
        foreach (var member in Clan.GetCurrentGuildMembers())
        {
            if (!Clan.IsGuildMaster(member.uid))
                AddEntry(member);
        }
    }

    private void AddEntry(GuildMemberModel member)
    {
        var entry = AssignClanMasterTemplate.BuildEntry();
        contentHolder.Children.Add(entry.Object);
        entry.SetMember(member);
        entry.checkBox.Setup(() => SelectMember(member), () => IsMemberSelected(member));
        _entries.Add(entry);
    }

    private void Assign()
    {
        // Turned off before the request, so that a second click can't send another while the first
        // is under way. Choosing a member turns it on again.
        assignButton.Disable();
        Clan.PromoteMember(_selectedMember!.uid!, success =>
        {
            if (success)
                ClanPanelEvents.ReturnToMainClanMenu();
        });
    }
}
