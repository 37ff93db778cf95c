/*
 * Builds the phone's clan menu, a column of equal buttons, and hangs a mark for waiting rewards on
 * the two raid buttons.
 */
using Client.Panels;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Clans;

static class ClanMenuTemplate
{
    private const float Width = 300;

    /// <summary>
    /// The order here is the order on the screen. Both raid types and ClanManagement must stay,
    /// once each, because they are looked up with Single.
    /// </summary>
    private static readonly ClanSubpanelType[] _screens =
    [
        ClanSubpanelType.ClanMessages, ClanSubpanelType.ClanRoster, ClanSubpanelType.ImmortalRaids,
        ClanSubpanelType.LegacyRaids, ClanSubpanelType.ClanOptions, ClanSubpanelType.ClanManagement,
    ];

    public static ClanSubpanelController Build()
    {
        // The spread runs the query once and keeps its six buttons in an array. A lazy query would
        // make new buttons on each pass, and the tree, the marks and the controller would hold
        // different ones.
        var view = new ClanMenuController
        {
            buttons = [.. _screens.Select(type => (type, new ButtonView()))],
            attentions = new()
            {
                [ClanSubpanelType.ImmortalRaids] = TabAttentionTemplate.Build(TabButtonType.ImmortalsRaidTab),
                [ClanSubpanelType.LegacyRaids] = TabAttentionTemplate.Build(TabButtonType.LegacyRaidTab),
            },
        };
        new SceneObject("Menu", view)
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                new("Buttons", new Column { Spacing = 12 })
                {
                    Box = { Anchors = Anchors.TopMiddle, Width = Width, Margin = new Edges(0, 40, 0, 0) },
                    Children = { view.buttons.Select(entry => ClanLayout.Secondary(entry.Type.ToString(), entry.Button)) },
                },
            },
        };
        // As a child of its button, a mark moves and hides with it.
        foreach (var (type, mark) in view.attentions)
            view.buttons.Single(entry => entry.Type == type).Button.Object.Children.Add(mark.Object);
        return view;
    }
}
