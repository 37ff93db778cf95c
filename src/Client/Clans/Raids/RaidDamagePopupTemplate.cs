/*
 * Builds the damage popup for displays other than phones, from the heading down to the total, and
 * returns it already filled.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Clans;

static class RaidDamagePopupTemplate
{
    private const float Width = 380;

    public static SceneObject Build(string title, Dictionary<string, string> scores)
    {
        var view = new RaidDamagePopupView();
        var popup = new SceneObject("RaidDamage", view, new Column { Spacing = 12 })
        {
            Box = { Width = Width },
            Children =
            {
                new("Header", view.header = Labels.Title("", TextAlign.Center)),
                ClanLayout.Columns(view.nameField = Labels.Small(), view.damageField = Labels.Small()),
                (view.holder = new("Scores", new Column { Spacing = 4 })),
                new("Total", view.footer = Labels.Body("", TextAlign.Center)),
            },
        };
        // Comes last, since it writes to the labels and adds rows to holder, which are null until
        // the tree above has been built.
        view.Init(title, scores);
        return popup;
    }
}
