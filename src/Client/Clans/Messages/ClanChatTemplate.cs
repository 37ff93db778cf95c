/*
 * Builds the clan chat in the shape the display calls for. A mobile display gets the messages
 * alone, with BuildRoster making the members as a separate screen; others get both side by side
 * from Build. The same private builders serve all these cases, and the callers decide on size and
 * anchors.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Machine;

namespace Client.Clans;

static class ClanChatTemplate
{
    /// <summary>
    /// Widths of the members column beside the messages and of the send button.
    /// </summary>
    private const float MembersWidth = 168, SendWidth = 56;

    /// <summary>A phone shows the members on a screen of their own.</summary>
    public static ClanSubpanelController BuildForDisplay() => Platform.IsMobileDisplay() ? Fill(BuildMessages()) : Build();

    public static ClanSubpanelController BuildRoster() => Fill(BuildMembers());

    public static ClanChatPanelController Build()
    {
        var view = new ClanChatPanelController { _messagesPanel = BuildMessages(), _membersPanel = BuildMembers() };
        // The messages take the width that the fixed members column leaves over.
        view._messagesPanel.Object.Box.Grow = 1;
        view._membersPanel.Object.Box.Width = MembersWidth;
        new SceneObject("ClanChat", view, new Row { Spacing = Theme.Grid })
        {
            Box = { Anchors = Anchors.Fill },
            Children = { view._messagesPanel.Object, view._membersPanel.Object },
        };
        return view;
    }

    /// <summary>
    /// For a panel that stands alone. In Build the surrounding row fills the space instead and
    /// places both panels.
    /// </summary>
    private static ClanSubpanelController Fill(ClanSubpanelController screen)
    {
        screen.Object.Box.Anchors = Anchors.Fill;
        return screen;
    }

    private static ClanMessagesPanel BuildMessages()
    {
        // The scroll area is made here because the panel itself scrolls it to the end, and the
        // list below must use the same one. The field stops at the guild controller's own limit
        // for a message.
        var view = new ClanMessagesPanel { _scrollRect = new ScrollArea(), _messageField = new TextField { MaxLength = GuildController.LongestMessage } };
        var field = Fields.Text("Message", view._messageField);
        // The field takes what the fixed width of the send button leaves of the line.
        field.Box.Grow = 1;
        var send = Buttons.Make("Send", "button-primary", view._sendButton = new ButtonView(), new SceneObject("Sign", Icons.Of("arrow-right", 18)));
        send.Box.Width = SendWidth;
        new SceneObject("Messages", view, new Column { Spacing = Theme.Grid })
        {
            Children =
            {
                ClanLayout.List("Board", out view._messageList, view._scrollRect),
                new("Write", new Row { Spacing = 6 }) { Box = { Height = Platform.IsMobileDisplay() ? Buttons.TouchSize : 40 }, Children = { field, send } },
            },
        };
        return view;
    }

    /// <summary>
    /// Headers and list start empty; the panel writes both when it shows the members.
    /// </summary>
    private static ClanMembersPanel BuildMembers()
    {
        var view = new ClanMembersPanel();
        new SceneObject("Members", view, new Column { Spacing = 4 })
        {
            Children =
            {
                ClanLayout.Columns(view._nameHeader = Labels.Small(), view._sortHeader = Labels.Small()),
                ClanLayout.List("Roster", out view._membersList),
            },
        };
        return view;
    }
}
