/*
 * Builds one row of a damage list, with both grounds lying behind the name and the amount until
 * Init picks one of them.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Clans;

static class RaidDamageEntryTemplate
{
    public static RaidDamageEntryController Build()
    {
        var view = new RaidDamageEntryController();
        (view.normalBackground, view.playerBackground) = ClanLayout.RowGrounds();
        // The object isn't kept in a variable: it takes view as its component, and callers reach
        // it through view.Object.
        new SceneObject("Damage", view, new Row { Padding = new Edges(12, 0), Spacing = Theme.Grid, Align = Align.Middle, IsReversed = Fonts.IsRightToLeft })
        {
            Box = { Height = ClanLayout.RowHeight },
            Children =
            {
                view.normalBackground,
                view.playerBackground,
                new("Name", view.nameField = ClanLayout.Name(Labels.Body())) { Box = { Grow = 1 } },
                new("Amount", view.damageField = Labels.Body()),
            },
        };
        return view;
    }
}
