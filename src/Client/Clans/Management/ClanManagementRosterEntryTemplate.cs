/*
 * Builds a member's row for the management list and connects its parts to the controller. The row
 * has the class icon, the name, promote and kick buttons, and the zone or level at the end.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Clans;

static class ClanManagementRosterEntryTemplate
{
    public static ClanManagementRosterEntryController Build()
    {
        var view = new ClanManagementRosterEntryController { classIcon = ClanClassIconTemplate.Build(ClanLayout.EmblemSize) };
        (view.normalBG, view.playerBG) = ClanLayout.RowGrounds();
        // Both backgrounds become children here, and the controller's Setup leaves just one of
        // them active. Right-to-left fonts reverse the order of the row.
        new SceneObject("Member", view, new Row { Padding = new Edges(8, 0), Spacing = 6, Align = Align.Middle, IsReversed = Fonts.IsRightToLeft })
        {
            Box = { Height = ClanLayout.RowHeight },
            Children =
            {
                view.normalBG,
                view.playerBG,
                view.classIcon.Object,
                new("Name", view.nameText = ClanLayout.Name(Labels.Body())) { Box = { Grow = 1 } },
                ClanLayout.Sign("Promote", view.promoteButton = new ButtonView(), "star-lit"),
                ClanLayout.Sign("Kick", view.kickButton = new ButtonView(), "cross"),
                new("HighestZone", view.highestZoneText = Labels.Body("", TextAlign.End)) { Box = { MinWidth = ClanLayout.ZoneWidth } },
            },
        };
        return view;
    }
}
