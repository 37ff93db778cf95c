/*
 * Builds the screen for a found clan together with its controller. Each widget is put into a field
 * of the controller in the same expression that places it, so both hold the same object. The
 * member rows are missing here, because the controller's Refresh adds them to membersHolder.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Clans;

static class ClanFoundTemplate
{
    public static ClanFoundPanelController Build()
    {
        // The scroll area has to exist before the list below, which takes it as an argument.
        var view = new ClanFoundPanelController { scrollArea = new ScrollArea() };
        return ClanLayout.Screen("ClanFound", view,
            // A phone has the name in the heading above.
            new("Name", view.headerTF = ClanLayout.Name(Labels.Title("", TextAlign.Center))) { Active = !Platform.IsMobileDisplay() },
            ClanLayout.Columns(view.memberNameTF = Labels.Small(), view.highestZoneTF = Labels.Small()),
            ClanLayout.List("Members", out view.membersHolder, view.scrollArea),
            new("Buttons", new Row { Spacing = Theme.Grid })
            {
                Children =
                {
                    ClanLayout.Share(ClanLayout.Secondary("Cancel", view.cancelButton = new ButtonView())),
                    ClanLayout.Share(ClanLayout.Primary("Join", view.joinButton = new ButtonView())),
                },
            });
    }
}
