/*
 * Builds the phone's damage screen, a centred total above a scrolling list, and fills the two
 * fields that its controller writes to.
 */
using Client.Ui;
using Engine.Typography;

namespace Client.Clans;

static class ClanRaidDamageScoresTemplate
{
    public static ClanRaidDamageScoresPanelController Build()
    {
        var view = new ClanRaidDamageScoresPanelController();
        return ClanLayout.Screen("RaidDamage", view,
            new("Total", view.header = Labels.Title("", TextAlign.Center)),
            ClanLayout.List("Scores", out view.entryHolder));
    }
}
