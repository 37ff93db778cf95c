/*
 * Builds the compact row of the roster beside the chat: class icon, name, and zone or level.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Clans;

static class ClanRosterEntryTemplate
{
    public static ClanRosterEntryView Build()
    {
        var view = new ClanRosterEntryView { _classIcon = ClanClassIconTemplate.Build(20) };
        // Mirrored for right-to-left fonts, so the icon then stands at the right. The name grows
        // and pushes the rank to the far end.
        new SceneObject("Member", view, Frames.Of("row"),
            new Row { Padding = new Edges(6, 0, 8, 0), Spacing = 4, Align = Align.Middle, IsReversed = Fonts.IsRightToLeft })
        {
            Box = { Height = 30 },
            Children =
            {
                view._classIcon.Object,
                new("Name", view._nameField = ClanLayout.Name(Labels.Small())) { Box = { Grow = 1 } },
                new("Rank", view._sortField = Labels.Small()),
            },
        };
        return view;
    }
}
