/*
 * Builds the computer's panel around one MainPanelController: tabs, panel holder, raid banner,
 * header and the two glyphs for changing tabs. The tabs carry functions that the controller calls
 * when a panel is first opened. The controller gets no close button and no step button here, and
 * skips its work on them while they are null. The tab ids are those of this layout alone: 4 is the
 * clans here but the shop on the phone.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>The panel at the left of the play field, its tabs, and the counters beside it.</summary>
public static class SidePanelTemplate
{
    /// <summary>The tab of the outsiders. The land gives way to their realm while it is open.</summary>
    public const int OutsidersTab = 7, OutsidersTabOnPhone = 5;

    /// <summary>
    /// Unlike on the phone, these are the full measures of a tab, with nothing added to the height.
    /// </summary>
    private const int TabWidth = 46, TabHeight = 56, TabIcon = 32;

    /// <param name="buildClans">Builds the panel of the clans. It comes from outside, since the clans know this panel.</param>
    public static SceneObject Build(Func<PanelController>? buildClans = null)
    {
        var view = new MainPanelController { tabsBehind = Layer("Tabs"), tabInFront = Layer("OpenTab") };
        (int Id, TabButtonType Type, string Sign, Func<PanelController>? Panel)[] tabs =
        [
            (0, TabButtonType.HeroesTab, "heroes", HeroesPanelTemplate.Build),
            (1, TabButtonType.AncientsTab, "ancients", AncientsPanelTemplate.Build),
            (OutsidersTab, TabButtonType.OutsidersTab, "outsiders", OutsidersPanelTemplate.Build),
            (2, TabButtonType.RelicsTab, "relics", RelicsPanelTemplate.Build),
            (3, TabButtonType.MercenariesTab, "mercenaries", MercenariesPanelTemplate.Build),
            (4, TabButtonType.ClansTab, "clans", buildClans),
            (5, TabButtonType.AchievementsTab, "achievements", AchievementsPanelTemplate.Build),
            (6, TabButtonType.StatsTab, "statistics", StatsPanelTemplate.Build),
        ];
        foreach (var (id, type, sign, panel) in tabs)
        {
            // Without a builder for the clans their tab is left out. The other ids stay as they
            // are, as the controller finds tabs by id and a gap at 4 does no harm.
            if (panel != null)
                view.tabsBehind.Children.Add(MainTabTemplate.Build(id, type, "tab-" + sign, panel, new(TabWidth, TabHeight), TabIcon));
        }
        // The banner has to exist before the tree below, which puts it into the panel holder.
        // There it takes the place of the open panel, which the controller hides during a raid.
        view.raidBanner = RaidBannerTemplate.Build();
        return new("SidePanel", view)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                view.tabsBehind,
                (view.panelHolder = new("Panel", Frames.Panel()) { Box = { Area = (8, 52, 496, 580) }, Children = { view.raidBanner } }),
                view.tabInFront,
                PanelHeaderTemplate.Build(),
                TabGlyph(ControllerAction.PreviousTab, 434),
                TabGlyph(ControllerAction.NextTab, 470),
            },
        };
    }

    private static SceneObject TabGlyph(ControllerAction action, float left)
    {
        // Both glyphs share the top margin of 22 and differ only in the left one, 434 and 470.
        var glyph = ControllerGlyphTemplate.Build(action);
        (glyph.Box.Anchors, glyph.Box.Margin) = (Anchors.TopLeft, new Edges(left, 22, 0, 0));
        return glyph;
    }

    private static SceneObject Layer(string name) => new(name) { Box = { Anchors = Anchors.Fill } };
}
