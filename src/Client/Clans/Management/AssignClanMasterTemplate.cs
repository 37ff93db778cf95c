/*
 * Builds the widgets for choosing a new clan master: a screen with header, list and button, and a
 * row for one member. Both methods return the controller that holds the created parts.
 */
using Client.Ui;

namespace Client.Clans;

static class AssignClanMasterTemplate
{
    public static AssignClanMasterPanelController Build()
    {
        var view = new AssignClanMasterPanelController();
        return ClanLayout.Screen("AssignClanMaster", view,
            new("Header", view.headerText = ClanLayout.Name(Labels.Title())),
            ClanLayout.List("Members", out view.contentHolder),
            ClanLayout.Primary("Assign", view.assignButton = new ButtonView()));
    }

    internal static AssignClanMasterEntryController BuildEntry()
    {
        var view = new AssignClanMasterEntryController();
        var row = Buttons.Checkbox("Member", view.checkBox = new CheckboxButtonView());
        // The checkbox's own label carries the member's name, so the row needs no second label.
        view.memberName = ClanLayout.Name(view.checkBox._label!);
        row.Box.Height = ClanLayout.RowHeight;
        row.Add(view);
        return view;
    }
}
