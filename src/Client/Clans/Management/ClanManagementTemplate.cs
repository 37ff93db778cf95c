/*
 * Assembles the management screen from the members list, the join requests, the auto join checkbox
 * and two buttons. The subpanels are built first, because their objects are then placed in the
 * content column. Each builder stores the widgets it makes in its controller, which fills them
 * later.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Clans;

static class ClanManagementTemplate
{
    public static ClanManagementPanelController Build()
    {
        var view = new ClanManagementPanelController { membersPanel = BuildMembers(), pendingMembersPanel = BuildRequests() };
        // Starts empty; the panel's Refresh writes the sentence, and ShowClan shows it only when
        // there are no requests.
        var nobody = new SceneObject("NoRequests", view.noActiveRequests = Labels.Sentence("", TextAlign.Center))
        {
            Box = { Anchors = Anchors.Fill, Margin = new Edges(24, 20, 24, 0), IsFloating = true },
        };
        // Added to the requests panel after its list. It floats, so it covers the panel instead of
        // taking a place in the column.
        view.pendingMembersPanel.Object.Children.Add(nobody);
        // A separate object inside the screen, so the panel can hide all this while loading
        // without deactivating itself.
        view.content = new("Content", new Column { Spacing = Theme.Grid })
        {
            Box = { Grow = 1 },
            Children =
            {
                view.membersPanel.Object,
                view.pendingMembersPanel.Object,
                Buttons.Checkbox("AutoJoin", view.autoJoinCheckBoxDisplay = new CheckboxButtonView()),
                new("Buttons", new Row { Spacing = Theme.Grid })
                {
                    Children =
                    {
                        ClanLayout.Share(ClanLayout.Secondary("Disband", view.disbandButton = new ButtonView())),
                        ClanLayout.Share(ClanLayout.Secondary("AssignMaster", view.assignClanMasterButton = new ButtonView())),
                    },
                },
            },
        };
        return ClanLayout.Screen("ClanManagement", view, view.content);
    }

    private static ClanManageMembersPanelController BuildMembers()
    {
        var view = new ClanManageMembersPanelController();
        new SceneObject("Members", view, new Column { Spacing = 4 })
        {
            // Divides the height with the requests panel 3 to 2: of 500 units between them the
            // members get 300 and the requests 200.
            Box = { Grow = 3 },
            Children =
            {
                ClanLayout.Columns(view.memberHeader = Labels.Small(), view.sortHeader = Labels.Small()),
                ClanLayout.List("Members", out view.memberEntryHolder),
            },
        };
        return view;
    }

    private static ClanManagePendingMembersPanelController BuildRequests()
    {
        var view = new ClanManagePendingMembersPanelController();
        new SceneObject("Requests", view, new Column { Spacing = 4 })
        {
            Box = { Grow = 2 },
            Children = { ClanLayout.List("Requests", out view.requestEntryHolder) },
        };
        return view;
    }
}
