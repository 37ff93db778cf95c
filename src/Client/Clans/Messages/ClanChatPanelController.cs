namespace Client.Clans;

/// <summary>The messages of a clan beside its members.</summary>
public sealed class ClanChatPanelController : ClanSubpanelController
{
    public ClanMembersPanel _membersPanel = null!;
    public ClanMessagesPanel _messagesPanel = null!;

    public override void Refresh()
    {
        _messagesPanel.Refresh();
        _membersPanel.Refresh();
    }
}
