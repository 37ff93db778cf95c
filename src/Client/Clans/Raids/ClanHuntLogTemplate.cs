/*
 * Builds the hunt log's screen with its list, and separately the rows that the panel controller
 * adds on each refresh.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Clans;

static class ClanHuntLogTemplate
{
    internal const float PortraitSize = 56;

    public static ClanHuntLogPanelController Build()
    {
        var view = new ClanHuntLogPanelController();
        // The out argument hands the view the object that receives the rows.
        return ClanLayout.Screen("HuntLog", view, ClanLayout.List("Titans", out view.scrollContent));
    }

    internal static ClanHuntLogEntryController BuildEntry()
    {
        // The portrait must exist before the tree below, which places it.
        var view = new ClanHuntLogEntryController { portrait = new Sprite() };
        new SceneObject("Titan", view, Frames.Of("row"), new Row { Padding = new Edges(12, 4), Spacing = 16, Align = Align.Middle })
        {
            // The row is 56 + 12 = 68 high, leaving room around the portrait.
            Box = { Height = PortraitSize + 12 },
            Children =
            {
                new("Portrait", view.portrait) { Box = { Size = new(PortraitSize, PortraitSize) } },
                new("Text", view.label = Labels.Body()) { Box = { Grow = 1 } },
            },
        };
        return view;
    }
}
