/*
 * Builds the row for one join request: name, accept, deny and highest zone, each handed to the
 * controller that is returned.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Clans;

static class ClanManagementRequestEntryTemplate
{
    public static ClanManagementRequestEntryController Build()
    {
        var view = new ClanManagementRequestEntryController();
        // The new object needs no variable, since the controller is attached to it and leads back
        // to it. The order of the children is reversed for right-to-left fonts.
        new SceneObject("Request", view, Frames.Of("row"),
            new Row { Padding = new Edges(8, 0), Spacing = 6, Align = Align.Middle, IsReversed = Fonts.IsRightToLeft })
        {
            Box = { Height = ClanLayout.RowHeight },
            Children =
            {
                new("Name", view.nameText = ClanLayout.Name(Labels.Body())) { Box = { Grow = 1 } },
                ClanLayout.Sign("Accept", view.acceptButton = new ButtonView(), "check"),
                ClanLayout.Sign("Deny", view.denyButton = new ButtonView(), "cross"),
                new("HighestZone", view.highestZoneText = Labels.Body("", TextAlign.End)) { Box = { MinWidth = ClanLayout.ZoneWidth } },
            },
        };
        return view;
    }
}
